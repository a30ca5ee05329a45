import { expect, test } from 'vitest';
import {
  Box,
  Button,
  ColorFilter,
  clock,
  GlowFilter,
  Label,
  Picture,
  Rect,
  runFrame,
  Sprite,
  stage,
  start,
  type Texture,
} from '../../src/engine';
import { keepBudget, painting, textureOf } from '../../src/engine/testing';
import { filters } from '../../src/Manager/FiltersManager';

/** 40 x 40: the left half red, the right half blue; `cut` leaves the right half empty. */
function picture(cut = false, values: object = {}) {
  const canvas = new OffscreenCanvas(40, 40);
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#ff0000';
  pen.fillRect(0, 0, 20, 40);
  pen.fillStyle = '#0000ff';
  if (!cut) pen.fillRect(20, 0, 20, 40);
  return showing(textureOf(canvas.transferToImageBitmap()), values);
}

/** The blue half alone, as an atlas keeps a picture whose left half is transparent. */
const trimmed = () =>
  picture().texture!.part({
    frame: { x: 20, y: 0, w: 20, h: 40 },
    spriteSourceSize: { x: 20, y: 0 },
    sourceSize: { w: 40, h: 40 },
  });

/** Only its file is there until it is drawn. */
function packed() {
  const { image } = picture().texture!.pixels;
  return showing(textureOf({ width: 40, height: 40, decode: () => createImageBitmap(image as ImageBitmap) }));
}

function showing(texture: Texture, values: object = {}) {
  const node = new Picture();
  node.$show(texture);
  return Object.assign(node, values);
}

function square(color: string, values: object = {}) {
  const node = new Sprite();
  node.graphics.rect(0, 0, 40, 40, color);
  return Object.assign(node, values);
}

function boxOf(children: Sprite[], values: object = {}) {
  const box = new Box();
  for (const child of children) box.addChild(child);
  return Object.assign(box, values);
}

/** Takes one look after the other. */
function buttonWith(...looks: Partial<Button>[]) {
  const button = new Button();
  button.$face.$show(picture().texture!);
  return Object.assign(button, ...looks);
}

const red = [255, 0, 0];
const blue = [0, 0, 255];
const white = [255, 255, 255];
const faded = (color: number[]) => color.map(value => (value + 255) / 2);

/** What shows at (10, 20) and at (30, 20) of each node, on white. */
const cases: [string, () => Sprite, number[], number[]][] = [
  ['a picture', () => picture(), red, blue],
  ['trimmed', () => showing(trimmed()), white, blue],
  ['trimmed, with margins', () => showing(trimmed(), { sizeGrid: '4,4,4,24' }), white, blue],
  [
    'trimmed, in a drawing',
    () => {
      const node = new Sprite();
      node.graphics.texture(trimmed(), 0, 0, 40, 40);
      return node;
    },
    white,
    blue,
  ],
  ['packed', packed, red, blue],
  ['mirrored', () => picture(false, { skewY: 180, anchorX: 0.5, x: 20 }), blue, red],
  [
    'stretched, its child not',
    () => {
      const node = picture(false, { width: 80 });
      node.addChild(picture(false, { y: 10 }));
      return node;
    },
    red,
    blue,
  ],
  ['a grey button that is pressed', () => buttonWith({ gray: true }, { state: 2 }), [77, 77, 77], [77, 77, 77]],
  ['a pressed button that turns grey', () => buttonWith({ state: 2 }, { gray: true }), [77, 77, 77], [77, 77, 77]],
  ['grey, within grey', () => boxOf([picture(false, { gray: true })], { gray: true }), [77, 77, 77], [77, 77, 77]],
  [
    'grey by the filter that screens share',
    () => picture(false, { filters: [filters().GrayFilter] }),
    [79, 79, 79],
    [21, 21, 21],
  ],
  [
    'darkened',
    () => {
      const dark = new ColorFilter([0.2, 0, 0, 0, 0, 0, 0.2, 0, 0, 0, 0, 0, 0.2, 0, 0, 0, 0, 0, 1, 0]);
      return picture(false, { filters: [dark] });
    },
    [51, 0, 0],
    [0, 0, 51],
  ],
  ['with a glow', () => picture(true, { filters: [new GlowFilter('#00ff00', 30)] }), red, [189, 255, 189]],
  [
    'masked by a hidden picture, and half faded',
    () => {
      return boxOf([picture(false, { mask: picture(true, { visible: false }) })], { alpha: 0.5 });
    },
    faded(red),
    white,
  ],
  ['masked by a picture beside it', () => picture(false, { mask: picture(false, { x: -40 }) }), white, white],
  ['masked by a picture without width', () => picture(false, { mask: picture(false, { scaleX: 0 }) }), white, white],
  ['masked by a drawing', () => picture(false, { mask: square('#000000', { x: 20 }) }), white, blue],
  [
    'masked by a rectangle',
    () => picture(false, { mask: Object.assign(new Sprite(), { width: 20, height: 40 }) }),
    red,
    white,
  ],
  [
    'masked, and made anew',
    () => picture(false, { name: 'remade', mask: picture(true), clip: new Rect(0, 0, 40, 40) }),
    red,
    white,
  ],
  [
    'masked by the child of a picture that is made anew',
    () => {
      const owner = picture(false, { name: 'remade' });
      const mask = owner.addChild(picture(true));
      owner.addChild(square('#00ff00', { mask }));
      return owner;
    },
    [0, 255, 0],
    blue,
  ],
  ['clipped', () => boxOf([picture()], { clip: new Rect(20, 0, 20, 40) }), white, blue],
  ['in the order of zOrder', () => boxOf([picture(true, { zOrder: 1 }), square('#0000ff')]), red, blue],
  ['shown after having been hidden', () => picture(false, { visible: false, name: 'hidden' }), red, blue],
];

test.skipIf(typeof document === 'undefined')('every look of a node is drawn', async () => {
  const parent = document.body.appendChild(document.createElement('div'));
  parent.style.cssText = 'position:fixed;inset:0;width:720px;height:1280px';
  start({ width: 720, height: 1280, parent });
  stage.background = '#ffffff';
  for (const [i, [, make]] of cases.entries()) {
    stage.addChild(boxOf([make()], { x: (i % 6) * 100 + 20, y: Math.floor(i / 6) * 100 + 20 }));
  }
  await expect.poll(() => parent.querySelector('canvas')).toBeTruthy();
  clock.step();
  for (const child of stage.children)
    for (const node of child.children) {
      node.visible = true;
      if (node.name === 'remade') (node as Picture).sizeGrid = '1,1,1,1';
    }
  const pictures = stage.children.flatMap(box => box.children).filter(node => node instanceof Picture);
  await expect.poll(() => pictures.some(node => node.texture?.pixels.isPacked)).toBe(false);
  // What still shows keeps its pixels.
  for (const node of pictures) node.texture?.pixels.rest();
  for (const ms of [1100, 33, 33, 33]) clock.step(ms);
  expect(pictures.some(node => node.texture?.pixels.isPacked)).toBe(false);

  // Where memory is short, what shows stays on the graphics card alone, and what is hidden is packed.
  const late = pictures.filter(node => node.texture?.pixels.image.decode);
  const covered = stage.addChild(packed());
  const all = [covered, ...late].flatMap(node => node.texture?.pixels ?? []);
  await all[0].decode();
  clock.step();
  covered.visible = false;
  await new Promise(next => setTimeout(next, 5));
  clock.step(3000);
  keepBudget(all, 0);
  expect(all[0].isPacked).toBe(true);
  expect(all[1].isPacked).toBe(false);
  expect(all[1].isDecoded).toBe(false);
  painting.stale = true;
  clock.step();

  const canvas = parent.querySelector('canvas')!;
  const copy = new OffscreenCanvas(720, 1280).getContext('2d')!;
  copy.drawImage(canvas, 0, 0, 720, 1280);
  const shown = (i: number, x: number) => {
    const at = stage.children[i];
    return [...copy.getImageData(at.x + x, at.y + 20, 1, 1).data].slice(0, 3);
  };
  const near = (a: number[], b: number[]) => a.every((value, i) => Math.abs(value - b[i]) < 24);
  const wrong = cases.flatMap(([name, , left, right], i) => {
    const got = [shown(i, 10), shown(i, 30)];
    return near(got[0], left) && near(got[1], right) ? [] : [`${name}: ${got.join(' | ')}`];
  });
  expect(wrong).toEqual([]);
});

// Goes on on the stage of the test before.
test.skipIf(typeof document === 'undefined')('all is drawn again after the graphics memory was lost', async () => {
  for (const child of [...stage.children]) child.destroy();
  const empty = Object.assign(new Picture(), { width: 40, height: 40 });
  stage.addChild(boxOf([picture(), empty]));
  const canvas = stage.snapshot()!;
  const memory = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
  const restored = new Promise(next => canvas.addEventListener('webglcontextrestored', next));
  memory.loseContext();
  // Not from within the event that tells of the loss.
  await new Promise(next => canvas.addEventListener('webglcontextlost', () => setTimeout(next)));
  memory.restoreContext();
  await restored;
  const copy = new OffscreenCanvas(720, 1280).getContext('2d')!;
  copy.drawImage(stage.snapshot()!, 0, 0, 720, 1280);
  expect([...copy.getImageData(10, 20, 1, 1).data].slice(0, 3)).toEqual(red);
});

test.skipIf(typeof document === 'undefined')('texts go on when the last one of their page makes room', async () => {
  for (const child of [...stage.children]) child.destroy();
  const write = (text: string, fontSize: number) => stage.addChild(Object.assign(new Label(text), { fontSize }));
  // More than a page has room for, beside a counter.
  const signs = [...'天地玄黄宇宙洪荒日月盈昃辰宿列张寒来暑往秋收冬藏闰余成岁律吕调阳云腾致雨露结为霜'].map(sign =>
    write(sign, 300),
  );
  const counter = write('0', 6);
  runFrame(33);
  for (const sign of signs) sign.text = '天';
  for (let count = 0; count < 500; count++) {
    counter.text = String(count);
    runFrame(33);
  }
  expect(counter.text).toBe('499');
});
