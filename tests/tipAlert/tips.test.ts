/*
 * Steps the engine's clock by hand to check where tips stand at a given moment, how they give way
 * to a celebration, and that a notice takes as long with few frames as with many.
 */
import { beforeEach, expect, test } from 'vitest';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { clock, Sprite, set } from '../../src/engine';
import { m_chat_notice_toc, p_msg } from '../../src/Modules/Net/Proto';
import { Tips } from '../../src/Modules/TipAlert/Tips';
import { TipsNotice } from '../../src/Modules/TipAlert/TipsNotice';
import { begin } from './fixture';

beforeEach(begin);

test('tips rise one after the other, each waiting text once', () => {
  // The first text shows at once, the second waits, and the third equals the waiting one and is
  // dropped, so "a" is seen twice. The hashes split the last text into a left and a right part.
  for (const text of ['a', 'a', 'a', 'b#c#d']) Tips.ShowTip(text);
  const seen: any[] = [];
  const look = (after: number) => {
    clock.step(after);
    const { visible, y, alpha, lab_msg, lab_left, lab_right } = Tips.TipGo!;
    const text = lab_msg.visible ? lab_msg.text : `${lab_left.text}|${lab_right.text}`;
    seen.push(visible && [text, Math.round(y), Number(alpha.toFixed(2))]);
  };
  // The steps add up to 1900 and 3800 ms where the next tip stands at 500 again. The split text
  // does not rise: 1700 ms later it is still at 500, fading.
  for (const after of [590, 410, 390, 300, 60, 150, 1900, 1700, 210]) look(after);
  expect(seen).toEqual([
    ['a', 500, 1],
    ['a', 300, 1],
    ['a', 105, 1],
    ['a', 105, 0.7],
    ['a', 105, 0.5],
    ['a', 500, 1],
    ['b|c', 500, 1],
    ['b|c', 500, 0.67],
    false,
  ]);
});

test('no tip lies across a celebration, be it the first or the last to come', () => {
  for (const text of ['a', 'b', 'c']) Tips.ShowTip(text);
  const places: number[] = [];
  const look = (after: number) => {
    clock.step(after);
    places.push(Math.round(Tips.TipGo!.y));
  };
  look(500);
  const feast = set(new Sprite(), { visible: false });
  const window = LayerManager.UIPop.addChild(new Sprite());
  window.addChild(feast);
  Tips.standAsideFor(feast);
  // One that has come and gone meanwhile.
  Tips.standAsideFor(new Sprite());
  look(10);
  feast.visible = true;
  look(10);
  look(500);
  // The next one begins there.
  look(1000);
  // Hiding the parent ends the celebration too. The tip under way stays at 1212, and the one after
  // it begins at 500.
  window.visible = false;
  look(1000);
  look(1000);
  expect(places).toEqual([500, 500, 1212, 1212, 1212, 1212, 500]);
});

test('a notice runs across in the same time on a slow phone', () => {
  const times = [33, 250].map(frame => {
    TipsNotice.showMsg(Object.assign(new m_chat_notice_toc(), { data: Object.assign(new p_msg(), { msg: '下午茶' }) }));
    const start = clock.now;
    while (TipsNotice.instance!.visible) clock.step(frame);
    return (clock.now - start) / 1000;
  });
  // With 0 digits the two times may differ by less than half a second.
  expect(times[1]).toBeCloseTo(times[0], 0);
});
