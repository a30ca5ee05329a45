/** The part of the measurement that runs in the browser. */
import { EventDispatcher, eventKey, getInstance } from '../src/Common';
import { LayerManager } from '../src/Core/Layer/LayerManager';
import { Loader } from '../src/Core/Loader/Loader';
import { BaseView } from '../src/Core/View/BaseView';
import { UIManager } from '../src/Core/View/UIManager';
import { buildLayout, clock, files, type LayoutNode, Sprite, start, Timers } from '../src/engine';
import { pixi } from '../src/engine/screen';
import { timed } from '../tools/benchMarks';

/**
 * Set by begin and read whenever a Screen builds its children, so begin has to run before the
 * first opening.
 */
let layout: LayoutNode;
let cachTime = 0;
let nodes = 0;

/**
 * Ties itself to a button, a timer and the global dispatcher, and never undoes this itself. If
 * closing didn't release them, closed screens would stay alive and show up in the count of what is
 * left.
 */
class Screen extends BaseView {
  static UiRes = ['res/atlas/Common.atlas'];
  btnClose: Sprite;

  override createChildren() {
    // The name of this mark is the key under which the bench reads the time for making the nodes.
    timed('building', () => buildLayout(this, layout));
  }

  override onInit() {
    this.cachTime = cachTime;
    this.btnClose.on('click', this, this.close, [true]);
    this.timer.every(1000, this, this.onHide);
    getInstance(EventDispatcher).on(eventKey('news'), this, this.onHide);
  }
}

async function frames(count: number) {
  // Remembers where the engine's clock stood and waits until it has moved on by count. Browser
  // frames in which the clock stands still don't count.
  const { frame } = clock;
  while (clock.frame < frame + count) await new Promise(requestAnimationFrame);
}

async function begin(description: LayoutNode) {
  layout = description;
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

/** Ends when the screen is drawn. */
async function open() {
  getInstance(UIManager).openView(Screen, null, false);
  // Waits at least one frame, even if the view is there at once, so that it gets drawn.
  do await frames(1);
  while (!getInstance(UIManager).curView);
}

async function close() {
  nodes = 0;
  // Counted before closing, while the manager still has the view as its current one.
  getInstance(UIManager).curView!.forEachChildren(() => nodes++);
  getInstance(UIManager).curView!.close();
  await frames(2);
}

/** From now on a closed screen stays for a while. */
function keep(seconds: number) {
  // Reaches only screens initialised from now on, as they copy the value in onInit.
  cachTime = seconds;
}

async function openAndClose(times: number) {
  for (let i = 0; i < times; i++) await open().then(close);
}

const report = () => ({ nodes });

Object.assign(window, { begin, open, close, openAndClose, keep, report });
