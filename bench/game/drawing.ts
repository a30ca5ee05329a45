/** A frame with 3,000 sprites and 300 texts against bare PixiJS, and a list of 500 rows flung from end to end. */
import { Sprite as BareSprite, Container, Text, WebGLRenderer } from 'pixi.js';
import { files, Label, List, Picture, runFrame, stage } from '../../src/engine';
import * as ui from '../../src/ui';
import { row, startEngine, times, title } from '../../tools/bench/inside';
import { timed } from '../../tools/bench/marks';
import { median } from '../../tools/bench/table';

const spriteCount = 3000;
const textCount = 300;
const wordsOf = (i: number) => `主播小星星 ${i}`;
const skin = 'Common/token_diamond.png';

/** All sprites move at each frame; the texts stand still. */
function move(sprites: { x: number; y: number; rotation: number }[], frame: number) {
  for (let i = 0; i < sprites.length; i++) {
    const sprite = sprites[i];
    sprite.x = (i * 37 + frame * 3) % 720;
    sprite.y = (i * 91 + frame) % 1280;
    sprite.rotation = frame + i;
  }
}

/** The two take turns, also at being the first after a pause, which costs more: a busy machine troubles both alike. */
async function drawScene() {
  const pictures = Array.from({ length: spriteCount }, () => stage.addChild(new Picture(skin)));
  const labels = Array.from({ length: textCount }, (_, i) => {
    const label = stage.addChild(new Label(wordsOf(i)));
    return Object.assign(label, { x: (i % 5) * 140, y: (i / 5) * 20 });
  });

  const renderer = new WebGLRenderer();
  await renderer.init({ width: 90, height: 160, antialias: true });
  const world = new Container({ scale: 1 / 8 });
  const texture = files.texture(skin)!.pixi;
  const sprites = Array.from({ length: spriteCount }, () => world.addChild(new BareSprite(texture)));
  for (let i = 0; i < textCount; i++) {
    const text = world.addChild(new Text({ text: wordsOf(i), style: { fontSize: 24 } }));
    text.position.set((i % 5) * 140, (i / 5) * 20);
  }

  for (let frame = 0; frame < 200; frame++) {
    const own = () => {
      move(pictures, frame);
      runFrame(33);
    };
    const bare = () => {
      move(sprites, frame);
      renderer.render(world);
    };
    if (frame % 2) timed('own', own);
    timed('bare', bare);
    if (frame % 2 === 0) timed('own', own);
    await new Promise(requestAnimationFrame);
  }
  for (const node of [...pictures, ...labels]) node.destroy();
  renderer.destroy();
}

/** The same fling again and again. Its frames are timed by their number. */
async function flingList() {
  const list = stage.addChild(new List<unknown, ui.Package.CommonItemUI>());
  Object.assign(list, { width: 720, height: 1280, vScrollBarSkin: '', repeatX: 1, spaceY: 8 });
  list.itemRender = ui.Package.CommonItemUI;
  list.renderHandler = (cell: ui.Package.CommonItemUI, index: number) => {
    cell.icon.skin = index % 2 ? skin : 'Common/token_goldcoin.png';
    cell.lab_num.text = index;
    cell.lab_name.text = wordsOf(index);
  };
  list.array = Array.from({ length: 500 }, (_, i) => i);
  runFrame(33);
  const steps = 120;
  for (let i = 0; i < 15 * steps; i++) {
    const step = i % steps;
    timed(`${step}`, () => {
      list.scrollBar.value = (list.scrollBar.max * step) / (steps - 1);
      runFrame(33);
    });
  }
  list.destroy();
}

await startEngine();
title('A frame of 3,000 sprites and 300 texts');
const { own, bare } = await times(drawScene);
row('script', median(own), 'ms');
row('against bare PixiJS', median(own) / median(bare), 'times', { most: 1.5 });
title('A list of 500 rows, flung from end to end');
// Of each frame the median, so that chance does not count.
const fling = Object.values(await times(flingList)).map(median);
row('script of a frame', median(fling), 'ms');
row('of the longest frame', Math.max(...fling), 'ms', { most: 8 });
