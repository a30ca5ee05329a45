import { expect, test } from 'vitest';
import { stage, start, TextInput } from '../../src/engine';

const press = (keyCode: number) =>
  document.activeElement!.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', keyCode }));

test.skipIf(typeof document === 'undefined')('a word that the keyboard still holds back is not lost', async () => {
  start();
  await expect.poll(() => document.querySelector('canvas')).toBeTruthy();
  const canvas = document.querySelector('canvas')!;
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
  canvas.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
  write('小雨');
  press(13);
  expect(heard).toEqual(['input星光直', 'blur星光直', 'input小雨', 'enter小雨']);
});
