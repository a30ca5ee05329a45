/** Opens and closes a screen of 300 nodes again and again: what it costs, and what it leaves behind. */
import { Caption, ItemCell, ListRow, Note, Price, SmallButton, Text, View, Window } from '../../layouts/kit';
import { bus, eventKey, getInstance } from '../../src/Common';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { Loader } from '../../src/Core/Loader/Loader';
import { BaseView } from '../../src/Core/View/BaseView';
import { views } from '../../src/Core/View/UIManager';
import { buildLayout, Sprite, Timers } from '../../src/engine';
import { pixi } from '../../src/engine/testing';
import { frame, reportLeft, row, startEngine, times, title } from '../../tools/bench/inside';
import { timed } from '../../tools/bench/marks';
import { median } from '../../tools/bench/table';

const giftRow = (i: number) =>
  ListRow({
    x: (i % 2) * 320,
    y: Math.floor(i / 2) * 88,
    width: 312,
    height: 84,
    children: [
      ItemCell({ quality: i % 7, icon: 'Common/token_diamond.png', count: i * 37, x: 6, y: 6, width: 72 }),
      Text({ text: `直播礼物 ${i}`, x: 86, y: 8 }),
      Note({ text: '送给喜欢的主播', x: 86, y: 44 }),
      Price({ money: 'gold', amount: 100 + i, x: 170, y: 8 }),
      SmallButton({ label: '领取', x: 210, y: 36, width: 96, height: 44 }),
    ],
  });

/**
 * Described once and shared: createChildren builds its nodes from this same object at each
 * opening, so nothing may alter it in between.
 */
const layout = View({
  width: 720,
  height: 1280,
  children: Window({
    title: '礼物',
    close: 'btnClose',
    children: [Array.from({ length: 25 }, (_, i) => giftRow(i)), Caption({ text: '今日剩余 3 次', y: 880 })],
  }),
});

class Screen extends BaseView {
  static UiRes = ['res/atlas/Common.atlas'];
  btnClose: Sprite;

  override createChildren() {
    buildLayout(this, layout);
  }

  override onInit() {
    this.cachTime = 0;
    this.btnClose.on('click', this, this.close, [true]);
    // This timer and the bus listener below are bound to the screen, and the class itself takes
    // neither back. One that outlived the close could hold the whole screen, which the count of
    // leftovers would then show.
    this.timer.every(1000, this, this.onHide);
    bus().on(eventKey('news'), this, this.onHide);
  }
}

const ui = views();

/** Milliseconds of script for each opening, until the screen is drawn. */
async function openings(count: number): Promise<number[]> {
  const parts = await times(async () => {
    for (let i = 0; i < count; i++) {
      // The call and the frames awaited after it share the opening's number as their name, so
      // their times can be added up below.
      timed(`${i}`, () => ui.openView(Screen, null, false));
      while (!ui.curView) await frame(`${i}`);
      ui.curView.close();
      // Frames after the close go under a name of their own, which keeps them out of the result.
      for (let rest = 0; rest < 2; rest++) await frame('closed');
    }
  });
  // Times of 4, 3 and 2 under one number give 9. The sum has no start value, so it needs at least
  // one time for each opening; the timed call provides it.
  return Array.from({ length: count }, (_, i) => parts[i].reduce((sum, part) => sum + part));
}

await startEngine();
LayerManager.init();
// The game keeps it in memory from the start.
getInstance(Loader).load('res/atlas/Common.atlas', 'start');
title('A screen of 300 nodes');
/**
 * Only the first of the eight is reported. The other seven warm things up before the leftovers are
 * counted.
 */
const [first] = await openings(8);
row('first opening, until it is drawn', first, 'ms');
const { Container, Texture } = pixi;
await reportLeft('fifty openings', { Sprite, Timers, Container, Texture }, async () => {
  row('each of fifty more', median(await openings(50)), 'ms', { most: 10 });
});
