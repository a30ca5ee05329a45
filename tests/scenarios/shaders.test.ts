import { expect, test } from 'vitest';
import { Box, clock, type Sprite, stage, start, type Texture } from '../../src/engine';
import { countTimers, photograph, textureOf } from '../../src/engine/testing';
import { DissoloveShaderSprite } from '../../src/Shader/Dissolove/DissoloveShaderSprite';
import { EdgeLightSprite } from '../../src/Shader/EdgeLight/EdgeLightSprite';
import { FrozenShaderSprite } from '../../src/Shader/Frozen/FrozenShaderSprite';
import { GrayShaderSprite } from '../../src/Shader/Gray/GrayShaderSprite';
import { LogoLightSprite } from '../../src/Shader/LogoLight/LogoLightSprite';
import { PoisonShaderSprite } from '../../src/Shader/Poison/PoisonShaderSprite';
import { ShutterShaderSprite } from '../../src/Shader/Shutter/ShutterShaderSprite';
import { TransferShaderSprite } from '../../src/Shader/Transfer/TransferShaderSprite';
import { WaterShaderSprite } from '../../src/Shader/Water/WaterShaderSprite';

/** 100 × 100, in upright stripes. */
function picture(...colours: string[]): Texture {
  const canvas = new OffscreenCanvas(100, 100);
  const pen = canvas.getContext('2d')!;
  const width = 100 / colours.length;
  for (const [i, colour] of colours.entries()) {
    pen.fillStyle = colour;
    pen.fillRect(i * width, 0, width, 100);
  }
  return textureOf(canvas.transferToImageBitmap());
}

function made<Values extends unknown[], T extends Sprite>(
  kind: new () => T & { init(...values: Values): void },
  ...values: Values
): T {
  const sprite = new kind();
  sprite.init(...values);
  return sprite;
}

const frames = (count: number) => clock.run(33 * count);
const shutter = () => made(ShutterShaderSprite, picture('red'), 60, 45, 2, 4);

function colourAt(photo: ImageData, x: number, y: number) {
  const at = 4 * (y * photo.width + x);
  return [...photo.data.slice(at, at + 3)];
}

const [red, ground] = [
  [255, 0, 0],
  [0, 0, 255],
];

/** What shows along the line y = 22 after 25 frames, by x, on blue. */
const cases: [string, () => Sprite, Record<number, number[]>][] = [
  ['shutter', shutter, { 12: red, 16: ground, 44: ground, 48: red, 90: ground }],
  ['never begun', () => new ShutterShaderSprite(), { 50: ground }],
  ['gray', () => made(GrayShaderSprite, picture('red', '#0000')), { 20: [76, 76, 76], 80: ground }],
  ['frozen', () => made(FrozenShaderSprite, picture('white', '#0000')), { 20: [204, 255, 255], 80: ground }],
  ['poison', () => made(PoisonShaderSprite, picture('white', '#0000')), { 20: [224, 255, 204], 80: ground }],
  [
    'dissolve',
    () => made(DissoloveShaderSprite, picture('#700', '#850000', 'red')),
    { 15: ground, 50: [179, 179, 179], 85: red },
  ],
  ['wipe', () => made(TransferShaderSprite, picture('red')), { 25: ground, 40: [134, 0, 121], 60: red }],
  ['water', () => made(WaterShaderSprite, picture('red', 'lime')), { 44: red, 56: [0, 255, 0] }],
  ['rim light', () => made(EdgeLightSprite, picture('red', '#0000')), { 20: red, 80: ground }],
  [
    'sweep',
    () => made(LogoLightSprite, picture('red', 'red', 'red', '#0000'), picture('black', 'white')),
    { 25: red, 40: [255, 188, 0], 90: ground },
  ],
  [
    'a triangle of its own, tinted',
    () =>
      made(
        GrayShaderSprite,
        picture('white'),
        [0, 0, 100, 0, 0, 44].flatMap((value, i) => (i % 2 ? [value, 0, 0, 1, 0, 0, 1] : value)),
        [0, 1, 2],
      ),
    { 40: [76, 76, 76], 60: ground },
  ],
];

test.skipIf(typeof document === 'undefined')(
  'every effect is drawn; off the stage it rests, and goes on when it is back',
  async () => {
    const parent = document.body.appendChild(document.createElement('div'));
    parent.style.cssText = 'position:fixed;inset:0;width:720px;height:1280px';
    start({ width: 720, height: 1280, parent });
    Object.assign(stage, { background: '#0000ff', paused: true });
    await expect.poll(() => parent.querySelector('canvas')).toBeTruthy();
    const timers = countTimers();
    const page = stage.addChild(new Box());
    for (const [i, [, make]] of cases.entries()) Object.assign(page.addChild(make()), { x: 200, y: i * 110 });

    frames(10);
    page.removeFromParent();
    frames(40);
    expect(countTimers()).toBe(timers);
    stage.addChild(page);
    frames(1 + 15);

    const photo = photograph();
    const wrong = cases.flatMap(([name, , colours], i) =>
      Object.entries(colours).flatMap(([x, colour]) => {
        const shown = colourAt(photo, 200 + Number(x), i * 110 + 22);
        return shown.every((value, n) => Math.abs(value - colour[n]) < 6) ? [] : `${name} at ${x}: ${shown}`;
      }),
    );
    expect(wrong).toEqual([]);
  },
);
