/*
 * Checks the cell that shows one item and the row that lays out awards in such cells. Both are
 * refilled with changing contents, so the tests fill the same object again and look for leftovers
 * of the previous filling. `look` boils a cell down to the short list a player would see, taps are
 * recorded in `tips`, and the Loader's counters show whether pictures are given back.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import layout from '../../layouts/Package/CommonItem';
import { getInstance, Singleton } from '../../src/Common';
import { Loader } from '../../src/Core/Loader/Loader';
import { clock, pointer, type Sprite, stage } from '../../src/engine';
import { fresh } from '../../src/engine/testing';
import { Global } from '../../src/Modules/Common/Global';
import { p_award, p_awards } from '../../src/Modules/Net/Proto';
import { bag } from '../../src/Modules/Package/PackageManager';
import { AwardRow } from '../../src/Modules/Package/View/AwardRow';
import { CommonItem } from '../../src/Modules/Package/View/CommonItem';
import { ItemTip } from '../../src/Modules/Package/View/ItemTip';
import { useTables } from '../views/fixture';

useTables();

const tips: number[] = [];
vi.spyOn(ItemTip, 'showTip').mockImplementation(id => void tips.push(id));

const marks = { bindFlag_img: 'bound', ImgBan: 'banned', icon: 'icon' };

/** What a player sees of a cell: its frame, its texts and its marks. */
function look(cell: CommonItem) {
  const shown = Object.entries(marks).filter(([name]) => (cell as any)[name].visible);
  const stars = cell.StarNode.visible ? cell.StarNode.children.filter((star: Sprite) => star.visible).length : 0;
  const glow = cell.effectBox.children.some((effect: Sprite) => effect.visible);
  // The replace leaves of the frame's path just what follows `k_`, such as 4 or 00. Empty texts,
  // zero stars and a missing glow are falsy and drop out, while the count '0' is a non-empty
  // string and stays.
  return [
    cell.bg_img.skin!.replace(/.*k_|\.png/g, ''),
    cell.lab_num.text,
    cell.lab_name.text,
    ...shown.map(([, mark]) => mark),
    stars && '★'.repeat(stars),
    glow && 'glow',
  ].filter(Boolean);
}

beforeEach(() => {
  const atlas = { frames: {}, meta: { image: 'a.png' } };
  fresh({
    files: address => (address.endsWith('.atlas') ? atlas : { width: 8, height: 8 }),
    layouts: { 'Package/CommonItem': layout },
  });
  // Drops the loader with its counters, so pictures held by an earlier test do not distort the
  // counts of the next.
  Singleton.remove(Loader);
  Global.role_base = { sex: 1 } as any;
});

test('one cell shows one thing after the other', () => {
  const cell = new CommonItem();
  const item = (id: number) => bag().GetItemVo(id);
  cell.showSexBan = true;
  // The steps build on each other and cannot be reordered. The glow started for 1001002 stays
  // through two more fillings until showEffect is called again, for 1001001. The count 123456 is
  // shown in units of ten thousand, rounded to 12.35万.
  for (const [fill, seen] of [
    [() => cell.setDataByArray([1010, 1001002, 123456], true), ['4', '12.35万', '猎头券', 'icon']],
    [() => cell.showEffect(true), ['4', '12.35万', '猎头券', 'icon', 'glow']],
    [() => cell.setDataByArray([3, 0]), ['5', '0', 'bound', 'icon', 'glow']],
    [() => cell.setDataByTypeId(1001001), ['3', 'icon', 'glow']],
    [() => cell.showEffect(true), ['3', 'icon']],
    [() => cell.setDataByVo(item(2210153)), ['5', 'banned', 'icon', '★★★']],
    [() => cell.setDataByArray([1, 2, 3, 4]), ['00', '0', 'bound', 'banned']],
    [() => cell.setDataByVo(null), ['00']],
  ] as [() => void, string[]][]) {
    fill();
    expect(look(cell)).toEqual(seen);
  }
});

test('a tap anywhere on a cell tells what it shows; a released cell gives back its pictures', () => {
  const cell = stage.addChild(new CommonItem(true, 0.5));
  // The cell is still empty, so this first tap must add nothing to `tips`.
  pointer.down(3, 3);
  pointer.up(3, 3);
  cell.setDataByTypeId(1001002);
  cell.showEffect(true);
  clock.run(100);
  pointer.down(3, 3);
  pointer.up(3, 3);
  expect(tips).toEqual([1001002]);

  const held = () => getInstance(Loader).getUrlCounter('res/Image/goods/icon_1001002.png');
  expect(held()).toBe(1);
  // Disposed of twice and then destroyed, the cell must still give its icon back just once: the
  // count ends at 0, not below.
  for (const _twice of [1, 2]) cell.onDispose();
  cell.destroy();
  clock.run(100);
  expect(held()).toBe(0);
  expect(getInstance(Loader).getUrlCounter('res/atlas/Animation/Glow.atlas')).toBe(0);
});

test('an award row takes every form of award, uses its cells again, and scrolls only what does not fit', () => {
  const row = Object.assign(new AwardRow(), { width: 320, height: 100, cellSize: 100, space: 10, align: 'center' });
  const seen = () => row.cells.map(cell => [cell.x, cell.typeId, cell.lab_num.text, cell.getImg.visible]);
  const given = Object.assign(new p_awards(), { type: 10, id: 1001002, count: 3 });
  const attached = (type: number, param: number) => Object.assign(new p_award(), { type, param, count: 4 });

  // Three cells of 100 with gaps of 10 fill the width of 320 exactly. The fourth runs from 330 to
  // 430, so the row can scroll by 430 - 320 = 110.
  row.show([[10, 1001001, 2], given, attached(10, 1051001), attached(2, 0)], { claimed: true });
  expect(seen()).toEqual([
    [0, 1001001, '2', true],
    [110, 1001002, '3', true],
    [220, 1051001, '4', true],
    [330, 2, '4', true],
  ]);
  row.scrollTo(110);
  expect(row.content.x).toBe(-110);

  // A single cell fits and is centred at (320 - 100) / 2 = 110. The scroll offset and the claimed
  // marks of the first list must be gone.
  row.show([[2, 500]]);
  expect(seen()).toEqual([[110, 2, '500', false]]);
  // Adding 0 turns a possible -0 into 0, since toBe tells the two apart.
  expect(row.content.x + 0).toBe(0);
  expect(row.hScrollBar).toBeNull();
  // The cells of the longer list remain as children, although `row.cells` now holds one.
  expect(row.children).toHaveLength(4);
});
