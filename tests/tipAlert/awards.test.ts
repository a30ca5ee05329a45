/*
 * Checks the pop-up of awards: its grid, its two effects, its queue, and which taps may close it.
 * One view serves all awards, so much depends on what a closed pop-up leaves behind for the next.
 * Awards that come while others show wait their turn. The later tests tap at set times after the
 * awards came, because a tap meant for something else must neither close them unseen nor open a
 * description.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { middleOf } from '../../src/Common';
import { clock, pointer } from '../../src/engine';
import { ItemTip } from '../../src/Modules/Package/View/ItemTip';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { begin } from './fixture';

beforeEach(begin);

const show = (...ids: number[]) => AwardsTip.ShowAward(ids.map(id => [id, 1]));
const view = () => AwardsTip.awardsView!;
const close = () => pointer.tap(view().imgBlackMask);
const effects = () => [view().ani!.visible, view().ani2!.visible];
/** The goods that the pop-up shows, or null. */
const shown = () => {
  // Reading moves the clock on by one step, which lets a view that has just been asked for appear.
  clock.step();
  return view().visible ? view().awardList.array.map(award => award.id) : null;
};

test('the grid grows with the awards; the same goods have one cell', () => {
  const dice = 1080510;
  show(1, dice, 2, 1);
  const { awardList, imgBg, bgHeight } = view();
  const one = awardList.height;
  // Item 1 was given twice and gets one cell with a count of 2; the item 1080510 gets none.
  expect([shown(), imgBg.height]).toEqual([[1, 2], bgHeight]);
  expect(awardList.array.map(({ count }) => count)).toEqual([2, 1]);
  close();
  show(1, 2, 3, 4, 5, 6);
  // The sixth cell stands under the first, so a row holds five, and the background must grow by
  // just what the second row adds to the list.
  expect([shown()!.length, awardList.cells[5].x]).toEqual([6, awardList.cells[0].x]);
  expect(imgBg.height - bgHeight).toBe(awardList.height - one);
});

test('awards that are closed at once shine in full the next time', () => {
  show(1);
  clock.run(200);
  close();
  expect([shown(), effects()]).toEqual([null, [false, false]]);
  show(2);
  clock.run(400);
  // The first effect ends between 400 and 600 ms. A timer left from the first awards, 200 ms
  // older, would have ended it by now.
  expect([shown(), effects()]).toEqual([[2], [true, true]]);
  clock.run(200);
  expect(effects()).toEqual([false, true]);
});

test('awards that come while others show follow these', () => {
  const closed: string[] = [];
  const award = (id: number) => [{ type: id, id, count: 1 }] as any;
  AwardsTip.ShowPanel(award(1), () => {
    closed.push('first');
    // Awards that are shown from the closing callback come before those that already wait: 2 is
    // seen ahead of 3 and 4.
    show(2);
  });
  AwardsTip.ShowPanel(award(3), () => closed.push('queued'));
  AwardsTip.ShowPanel(award(4));
  const seen = [shown()];
  for (let i = 0; i < 4; i++) {
    close();
    seen.push(shown());
    if (i === 0) expect(effects()).toEqual([true, true]);
  }
  expect(seen).toEqual([[1], [2], [3], [4], null]);
  expect(closed).toEqual(['first', 'queued']);
});

const tap = (x = 360, y = 1200) => {
  pointer.down(x, y);
  pointer.up(x, y);
};

test('the second half of a double tap leaves the next awards to be seen', () => {
  for (const id of [1, 2]) show(id);
  clock.run(500);
  tap();
  clock.run(150);
  tap();
  expect(shown()).toEqual([2]);
  clock.run(500);
  tap();
  expect(shown()).toBeNull();
});

test('a finger that rests for a moment closes one after the other, too', () => {
  for (const id of [1, 2, 3]) show(id);
  clock.run(300);
  // Each finger goes down 200 ms after the awards came and lifts at 500 ms. By then they have been
  // seen long enough, so three such taps close all three.
  for (let taps = 0; taps < 3; taps++) {
    clock.run(200);
    pointer.down(360, 1200);
    clock.run(300);
    pointer.up(360, 1200);
  }
  expect(shown()).toBeNull();
});

// With a line of 400 ms, a tap 100 ms after the awards came is too early, though the claim is 500
// ms back; at 300 ms it closes them.
test.each([
  [0, 450, false],
  [400, 100, true],
  [400, 300, false],
])(
  'whoever claims on a line of %i ms and taps again %i ms after the awards came: they stay: %s',
  (line, pause, stay) => {
    tap();
    clock.run(line);
    show(1);
    clock.run(pause);
    tap();
    expect(shown()).toEqual(stay ? [1] : null);
  },
);

test('whoever taps on where awards come up asks for no description, be they the same as before', () => {
  const { calls } = vi.spyOn(ItemTip, 'showTip').mock;
  show(1);
  clock.run(500);
  const { x, y } = middleOf(view().awardList.cells[0]);
  const asked: number[] = [];
  // The list of calls keeps growing over both rounds: 700 ms after the awards came a tap on the
  // cell still asks for nothing, and at 1500 ms it opens the description.
  for (const pause of [700, 1500]) {
    close();
    clock.run(2000);
    tap(x, y);
    clock.run(100);
    show(1);
    clock.run(pause);
    tap(x, y);
    asked.push(calls.length);
  }
  expect(asked).toEqual([0, 1]);
});
