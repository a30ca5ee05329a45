import { expect, test, vi } from 'vitest';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { takeClock } from '../../src/dev/play';
import { findFlaws } from '../../src/dev/preview/flaws';
import { Box, Button, Label, Panel, Picture, Rect, type Sprite, stage, start, Tween } from '../../src/engine';
import { hasScreen, photograph, textureOf } from '../../src/engine/testing';
import { drawWithFewTextures } from '../../tools/look/savings';

const at = { x: 100, y: 100 };
const text = (values: object = {}) => Object.assign(new Label('HELLO'), { ...at, fontSize: 30, bold: true }, values);
const button = (values: object = {}) => Object.assign(new Button(), { ...at, width: 100, height: 60 }, values);

function within(parent: Sprite, values: object, ...children: Sprite[]) {
  for (const child of children) parent.addChild(child);
  return Object.assign(parent, values);
}

function ground(color: string, values: object = {}) {
  const pen = new OffscreenCanvas(4, 4).getContext('2d')!;
  pen.fillStyle = color;
  pen.fillRect(0, 0, 4, 4);
  const node = new Picture();
  node.$show(textureOf(pen.canvas.transferToImageBitmap()));
  return Object.assign(node, { x: 80, y: 80, width: 200, height: 80 }, values);
}

const dialog = () => ground('#000000', { x: 0, y: 0, width: 720, height: 1280, alpha: 0.9, solid: true });
const list = (width: number, ...rows: Sprite[]) =>
  within(new Panel(), { width, height: 115, vScrollBarSkin: '' }, ...rows);

function flying(node: Sprite) {
  Tween.to(node, { x: -500 }, 5000);
  return node;
}

/** What lies on a white page, and the one flaw that it has, if any. */
const cases: [string, () => Sprite[], string?][] = [
  ['a plain text and a button', () => [text(), button({ y: 300 })]],
  ['a slip of the code', () => [text({ text: 'x{0}' })], 'shows "{0}"'],
  ['a text over the edge', () => [text({ x: 680 })], 'leaves the stage'],
  ['one that flies over the edge', () => [flying(text({ x: 680 }))]],
  ['a text too long for its place', () => [text({ width: 50 })], 'too long'],
  ['a text under a clip', () => [within(new Box(), { clip: new Rect(0, 0, 150, 200) }, text())], 'is cut off'],
  ['a row that is half scrolled away', () => [list(400, text())]],
  ['a row wider than its list', () => [list(150, text({ y: 20 }))], 'is cut off'],
  ['two texts in one place', () => [text(), text({ text: 'WORLD', x: 130 })], 'runs over'],
  ['the same, meant so', () => [text(), text({ text: 'WORLD', x: 130, overlaps: true })]],
  ['a text and its shadow', () => [text({ x: 102, y: 102, color: '#888888' }), text()]],
  ['a stamp on a text', () => [text(), ground('#ffff00'), text({ text: 'DONE' })]],
  ['a text half beneath a picture', () => [text(), ground('#ffff00', { x: 150 })], 'partly covered'],
  ['white on gold', () => [ground('#ffd76a'), text({ color: '#ffffff' })], 'from its ground'],
  ['the same with a dark rim', () => [ground('#ffd76a'), text({ color: '#ffffff', stroke: 4 })]],
  ['white on white', () => [text({ color: '#ffffff' })], 'from its ground'],
  ['dark in a dark rim', () => [text({ color: '#202060', stroke: 4 })], 'from its rim'],
  ['a small button', () => [button({ height: 40 })], 'a finger needs 44'],
  ['the same with room to touch', () => [button({ height: 40, hitArea: new Rect(0, -5, 100, 50) })]],
  ['a button beneath a card', () => [button(), ground('#ffff00', { solid: true })], 'is covered'],
  ['all that beneath a dialog', () => [text({ x: 680 }), button(), dialog()]],
  ['a picture that never came', () => [new Picture('Nowhere/lost.png')], 'lacks its picture'],
];

test.skipIf(typeof document === 'undefined')('flaws are named, and what only looks like one is not', async () => {
  const parent = document.body.appendChild(document.createElement('div'));
  parent.style.cssText = 'position:fixed;inset:0;width:360px;height:640px;visibility:hidden';
  drawWithFewTextures();
  // As on a fine screen: no smoothing of edges, which is slow in software.
  vi.stubGlobal('devicePixelRatio', 2);
  stage.paused = true;
  stage.background = '#ffffff';
  start({ parent });
  takeClock({ breathe: async () => {}, mostFrames: 600 });
  LayerManager.init();
  await expect.poll(hasScreen).toBe(true);
  for (const [title, make, flaw] of cases) {
    const page = LayerManager.UIView.addChild(within(new Box(), {}, ...make()));
    expect.soft(await findFlaws(photograph()), title).toEqual(flaw ? [expect.stringContaining(flaw)] : []);
    page.destroy();
  }
});
