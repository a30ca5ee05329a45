import { beforeEach, expect, test, vi } from 'vitest';
import { Loader } from '../../src/Core/Loader/Loader';
import { clock, files, host, Label, Picture, RichText, stage } from '../../src/engine';
import { fresh } from '../../src/engine/testing';
import { FontManager } from '../../src/Manager/FontManager';

const path = 'res/Image/photo.png';
let decoded: number;
let isBroken: boolean;
const fetched = vi.fn(() => ({
  width: 8,
  height: 8,
  async decode() {
    if (isBroken) throw new Error('broken');
    decoded++;
    return { close: () => decoded-- };
  },
}));

async function pass(seconds: number) {
  for (let i = 0; i < seconds * 10; i++) {
    await new Promise(setImmediate);
    clock.step(100);
  }
}

beforeEach(() => {
  fresh({ files: fetched });
  fetched.mockClear();
  decoded = 0;
  isBroken = false;
});

test('what is loaded ahead is fetched once, and decoded only while a screen has it', async () => {
  const loader = new Loader();
  const decodedAtOpening: number[] = [];
  const open = () => loader.load(path, 'screen', () => decodedAtOpening.push(decoded));
  loader.loadAhead(
    [path],
    'start',
    () => {},
    () => {},
  );
  await pass(1);
  expect([files.texture(path)?.width, decoded]).toEqual([8, 0]);

  open();
  await pass(1);
  // Closed and opened again at once, it keeps its pixels.
  loader.clearResByGroup('screen');
  open();
  await pass(3);
  expect(decoded).toBe(1);

  loader.clearResByGroup('screen');
  await pass(3);
  expect(decoded).toBe(0);
  open();
  await pass(1);
  expect(decodedAtOpening).toEqual([1, 1, 1]);
  expect(fetched).toHaveBeenCalledOnce();
});

test('a picture that cannot be decoded fails its load', async () => {
  isBroken = true;
  const done = vi.fn();
  files.load(path, { done });
  await pass(1);
  expect(done.mock.calls).toEqual([[null]]);
});

test.each([
  [1, 11, false],
  [15, 20, false],
  [15, 1, true],
])(
  'what failed while the net was weak for %i s comes by itself, unless nobody wants it any more',
  async (weak, wait, isTold) => {
    let isWeak = true;
    const atlas = { frames: { 'k.png': { frame: { x: 0, y: 0, w: 6, h: 4 } } }, meta: { image: 'K.png' } };
    const answers = (address: string) => (address.endsWith('.atlas') ? atlas : { width: 8, height: 8 });
    fresh({ files: address => (isWeak ? null : answers(address)) });
    const loader = new Loader();
    for (const name of ['Mail', 'Bag']) loader.load([`res/atlas/${name}.atlas`], name);
    const pictures = ['Mail/k.png', 'Bag/k.png', path].map(skin => stage.addChild(new Picture(skin)));
    await pass(weak);
    loader.clearResByGroup('Bag');
    isWeak = false;
    if (isTold) host.event('online');
    await pass(wait);
    expect(pictures.map(picture => picture.width)).toEqual([6, 0, 8]);
  },
);

test('so does a font of pictures; until then its texts stand in another one', async () => {
  let isWeak = true;
  const digits = { frames: { '7': { frame: { x: 0, y: 0, w: 30, h: 40 } } }, meta: { image: 'vip.png' } };
  fresh({ files: address => (isWeak ? null : address.endsWith('.fnt') ? digits : { width: 64, height: 64 }) });
  new FontManager().RegisterFont('vip');
  const text = stage.addChild(Object.assign(new Label('7'), { font: 'vip' }));
  await pass(1);
  expect([text.width, text.height]).toEqual([12, 26]);
  isWeak = false;
  await pass(11);
  expect([text.width, text.height]).toEqual([30, 40]);
});

const textWithPicture = () => {
  const text = stage.addChild(new RichText());
  text.innerHTML = `<img src='${path}'/>`;
  expect(text.contentWidth).toBe(8);
  return text;
};

test.each<[string, () => unknown, boolean]>([
  ['nothing else', () => {}, false],
  ['another node', () => stage.addChild(new Picture(path)), true],
  ['another node that shows something else by now', () => Object.assign(new Picture(path), { skin: 'A/b.png' }), false],
  ['a node that comes a little later', () => clock.after(5000, stage, () => stage.addChild(new Picture(path))), true],
  ['a screen', () => files.load(path), true],
  ['a text', textWithPicture, true],
  ['a text that is gone', () => textWithPicture().destroy(), false],
])('after the node that fetched it, a picture stays only for who needs it: %s', async (_, use, stays) => {
  const node = stage.addChild(new Picture(path));
  await pass(1);
  use();
  node.destroy();
  await pass(11);
  expect(files.texture(path) !== null).toBe(stays);
});
