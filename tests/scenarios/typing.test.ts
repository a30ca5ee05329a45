import { expect, test, vi } from 'vitest';
import { Box, stage, start, TextInput } from '../../src/engine';
import { toPage } from '../../src/engine/testing';

const press = (keyCode: number) =>
  document.activeElement!.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', keyCode }));

const inBrowser = test.skipIf(typeof document === 'undefined');

async function begin() {
  start();
  await expect.poll(() => document.querySelector('canvas')).toBeTruthy();
  return document.querySelector('canvas')!;
}

inBrowser('a tap that closes the keyboard hits what lies under the finger', async () => {
  const canvas = await begin();
  const field = stage.addChild(Object.assign(new TextInput(), { width: 300, height: 60 }));
  const dice = stage.addChild(Object.assign(new Box(), { x: 400, y: 300, width: 60, height: 60 }));
  const thrown = vi.fn();
  dice.on('click', dice, thrown);
  field.focus = true;
  // The keyboard moves the page.
  const below = document.body.appendChild(document.createElement('div'));
  below.style.cssText = 'position: absolute; top: 3000px; height: 1px; width: 1px';
  scrollTo(0, 100);
  expect(scrollY).toBe(100);
  const { x, y } = toPage(430, 330);
  const at = { clientX: x, clientY: y - scrollY, isPrimary: true, pointerType: 'touch', bubbles: true };
  canvas.dispatchEvent(new PointerEvent('pointerdown', at));
  canvas.dispatchEvent(new PointerEvent('pointerup', at));
  expect(thrown).toHaveBeenCalledOnce();
  await expect.poll(() => scrollY).toBe(0);
  for (const node of [field, dice]) node.destroy();
  below.remove();
});

inBrowser('a field beneath the keyboard comes into sight, and the page comes back', async () => {
  await begin();
  const field = stage.addChild(Object.assign(new TextInput(), { width: 300, height: 60 }));
  document.body.style.cssText = 'position: relative; top: 100vh';
  field.focus = true;
  expect(document.activeElement!.getBoundingClientRect().bottom).toBeLessThanOrEqual(innerHeight);
  field.focus = false;
  expect(scrollY).toBe(0);
  field.destroy();
  document.body.style.cssText = '';
});

inBrowser('a word that the keyboard still holds back is not lost', async () => {
  const canvas = await begin();
  const input = stage.addChild(Object.assign(new TextInput(), { width: 300, height: 60, maxLength: 3 }));
  const heard: string[] = [];
  for (const type of ['input', 'enter', 'blur'] as const) input.on(type, heard, () => heard.push(type + input.text));
  const write = (text: string) => {
    input.text = '';
    input.focus = true;
    const field = document.activeElement as HTMLInputElement;
    field.value = text;
    field.dispatchEvent(new InputEvent('input', { isComposing: true }));
  };

  write('星光直播');
  press(229);
  expect(heard).toEqual([]);
  // The player goes back to its beginning, and leaves.
  (document.activeElement as HTMLInputElement).setSelectionRange(1, 1);
  canvas.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
  write('小雨');
  press(13);
  expect(heard).toEqual(['input星光直', 'blur星光直', 'input小雨', 'enter小雨']);
});

inBrowser('what is typed into the middle of a full field has no room, and its end stays', async () => {
  await begin();
  const input = stage.addChild(Object.assign(new TextInput(), { width: 300, height: 60, maxLength: 6 }));
  input.text = '星光小雨天';
  input.focus = true;
  const field = document.activeElement as HTMLInputElement;
  field.setSelectionRange(2, 2);
  for (const letters of ['Li', 'na']) document.execCommand('insertText', false, letters);
  expect([input.text, field.value, field.selectionEnd]).toEqual(['星光L小雨天', '星光L小雨天', 3]);
  input.allow = '0-9';
  input.text = '123';
  field.setSelectionRange(1, 1);
  for (const letters of ['a', '4']) document.execCommand('insertText', false, letters);
  expect(input.text).toBe('1423');
  input.destroy();
});

inBrowser('a word that ends shorter than its letters leaves what stood before and after it', async () => {
  await begin();
  const input = stage.addChild(Object.assign(new TextInput(), { width: 300, height: 60, maxLength: 6 }));
  input.text = '星光夜';
  input.focus = true;
  const field = document.activeElement as HTMLInputElement;
  const write = (word: string) => {
    field.value = `星光${word}夜`;
    field.setSelectionRange(2 + word.length, 2 + word.length);
  };
  write('xiaoyutiankong');
  field.dispatchEvent(new InputEvent('input', { isComposing: true }));
  write('小雨天空');
  // Some browsers tell of the finished word only after this.
  field.dispatchEvent(new CompositionEvent('compositionend'));
  expect(input.text).toBe('星光小雨天夜');
  input.destroy();
});
