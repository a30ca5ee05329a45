/** The part of the measurement that runs in the browser. */
import { EventDispatcher, getInstance } from '../src/Common';
import { LayerManager } from '../src/Core/Layer/LayerManager';
import { Loader } from '../src/Core/Loader/Loader';
import { BaseView } from '../src/Core/View/BaseView';
import { UIManager } from '../src/Core/View/UIManager';
import { buildLayout, clock, files, type LayoutNode, Sprite, start, Timers } from '../src/engine';
import { pixi } from '../src/engine/screen';

let layout: LayoutNode;
let cachTime = 0;

class Screen extends BaseView {
  static UiRes = ['res/atlas/Common.atlas'];
  btnClose: Sprite;

  override createChildren() {
    buildLayout(this, layout);
  }

  override onInit() {
    this.cachTime = cachTime;
    this.btnClose.on('click', this, this.close, [true]);
    this.timer.every(1000, this, this.onShow);
    getInstance(EventDispatcher).on('news', this, this.onShow, []);
  }
}

/** What the frames have taken since the last time. */
let script = 0;
const nextFrame = window.requestAnimationFrame.bind(window);
window.requestAnimationFrame = step =>
  nextFrame(time => {
    const began = performance.now();
    step(time);
    script += performance.now() - began;
  });

async function frames(count: number) {
  const { frame } = clock;
  while (clock.frame < frame + count) await new Promise(nextFrame);
}

async function begin() {
  start({ width: 720, height: 1280 });
  LayerManager.init();
  await new Promise<void>(done => files.readManifest('version.json', () => done()));
  // The game keeps it in memory from the start.
  getInstance(Loader).load('res/atlas/Common.atlas', 'start');
  // PixiJS comes by itself.
  while (!pixi) await frames(1);
  await frames(10);
  Object.assign(window, { classes: { Sprite, Timers, Container: pixi.Container, Texture: pixi.Texture } });
}

let begun: Promise<void> | null = null;

async function open() {
  script = 0;
  const began = performance.now();
  getInstance(UIManager).openView(Screen, null, false);
  script += performance.now() - began;
  while (!getInstance(UIManager).curView) await frames(1);
  await frames(2);
  return script;
}

/** Opens and closes the screen: milliseconds of script for each opening, until it is drawn. */
export async function run(description: LayoutNode, count: number) {
  layout = description;
  begun ??= begin();
  await begun;
  const times: number[] = [];
  let nodes = 0;
  const close = async () => {
    getInstance(UIManager).curView!.close();
    await frames(2);
  };
  for (let i = 0; i < count; i++) {
    times.push(await open());
    nodes = 0;
    getInstance(UIManager).curView!.forEachChildren(() => nodes++);
    await close();
  }
  cachTime = 1000;
  await open();
  await close();
  const again = await open();
  await close();
  getInstance(UIManager).CleanData();
  cachTime = 0;
  return { times, nodes, again };
}

Object.assign(window, { run });
