/*
 * Drives the scrolling and drop-down lists through a simulated pointer and clock, and checks which
 * cells show, where they rest and what the callbacks are told. Lists are mostly built from small
 * layouts made here, then filled, and the clock is stepped before anything is read, since
 * positions are checked only after a frame. The drag helper moves the pointer and the clock
 * together, so the speed of a pull counts as well as its length.
 */
import { beforeEach, expect, test } from 'vitest';
import comboLayout from '../../layouts/Common/ComboList';
import { Box, buildLayout, clock, List, pointer, register, type Sprite, stage } from '../../src/engine';
import { fresh } from '../../src/engine/testing';
import { ListPageRender } from '../../src/Manager/ListPageRender';
import { ComboItemData, ComboList } from '../../src/Modules/CardFight/CommonUse/ComboList';
import { ScaleList } from '../../src/Modules/Common/lists/ScaleList';
import { type Row, VerticalListEx } from '../../src/Modules/Common/lists/VerticalListEx';
import { DropListHandler } from '../../src/Modules/Mammon/DropListHandler';
import { ComboListUI } from '../../src/ui/Common';

beforeEach(() => {
  fresh();
  register('ScaleList', () => ScaleList);
  register('VerticalListEx', () => VerticalListEx);
});

/** A list in a screen, from its layout. */
function build(type: string, props: object, cell: object): any {
  const render = { type: 'Box', props: { name: 'render', ...cell } };
  const screen = stage.addChild(new Box());
  buildLayout(screen, {
    type: 'View',
    props: {},
    child: [{ type, props: { var: 'list', ...props }, child: [render] }],
  });
  return (screen as any).list;
}

/** A finger that goes `distance` to the side within `ms`. */
function drag(distance: number, ms: number) {
  pointer.down(300, 50);
  // Ten equal moves with time passing between them give the list a steady speed. The finger is
  // lifted right after the last move, so a short quick drag still counts as a flick.
  for (let part = 1; part <= 10; part++) {
    clock.step(ms / 10);
    pointer.move(300 + (distance * part) / 10, 50);
  }
  pointer.up(300 + distance, 50);
}

const inView = (nodes: readonly Sprite[]) => nodes.filter(({ visible }) => visible);

function carousel() {
  const list: ScaleList = build(
    'ScaleList',
    { width: 600, height: 200, hScrollBarSkin: '', maxScale: 2, scaleIndex: 1 },
    { width: 100, height: 100 },
  );
  // The handler keeps hold of this very array, so tests must empty it in place by its length and
  // not assign a new one.
  const told: number[] = [];
  list.renderHandler = (cell: Sprite, index) => {
    cell.name = `${index}`;
  };
  list.onSelectIndexChange = index => told.push(index);
  list.array = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
  clock.step();
  const cells = () => inView(list.children[0].children).map(({ name, x, scaleX }) => [Number(name), x, scaleX]);
  return { list, told, cells, bar: list.hScrollBar };
}

test('cells of a carousel swell as they come into focus, and push the others on', () => {
  const { list, cells, bar } = carousel();
  // At rest the cell in focus stands at 100 with scale 2 and covers 200 pixels, so the next one
  // begins at 300 and the one after it at 400.
  expect(cells().slice(0, 3)).toEqual([
    [0, 100, 2],
    [1, 300, 1],
    [2, 400, 1],
  ]);
  // With cells 100 wide, 350 lies halfway between cells 3 and 4, so both have scale 1.5. Together
  // they still cover 300 pixels, from 50 to 350, as one cell of scale 2 and one of scale 1 would,
  // so the cells around them keep their places.
  bar.value = 350;
  clock.step();
  // In the view, from its left edge.
  expect(
    cells()
      .slice(0, 5)
      .map(([index, x, scale]) => [index, x - bar.value, scale]),
  ).toEqual([
    [2, -50, 1],
    [3, 50, 1.5],
    [4, 200, 1.5],
    [5, 350, 1],
    [6, 450, 1],
  ]);
  list.array = [];
  clock.step();
  expect(cells()).toEqual([]);
});

// All cases start at cell 3, where the bar stands at 300. The quick pull of 20 moves on although
// the slower one of 25 does not. The pull of 180 leads to 480, nearest to cell 5 at 500, and 600
// the other way would end below zero and stops at cell 0.
test.each([
  ['a flick moves on by one', -20, 300, 4],
  ['a short slow pull springs back', -25, 600, 3],
  ['a long one moves by whole cells', -180, 900, 5],
  ['nothing lies before the first', 600, 900, 0],
])('%s', (_case, distance, ms, index) => {
  const { list, told, bar } = carousel();
  list.jumpToIndex(3);
  told.length = 0;
  drag(distance, ms);
  clock.run(1500);
  expect([list.selectIndex, bar.value]).toEqual([index, index * 100]);
  // The callback is silent when the list springs back to the cell it came from.
  expect(told).toEqual(index === 3 ? [] : [index]);
});

test('a carousel rests on the chosen cell, whatever happens on its way', () => {
  const { list, told, bar } = carousel();
  list.selectIndex = 8;
  clock.run(500);
  // The data changes while the list is still on its way to cell 8, which six entries no longer
  // have. It ends at cell 0, and this reset is not told to the callback.
  list.array = [0, 1, 2, 3, 4, 5];
  clock.run(2000);
  expect([list.selectIndex, bar.value]).toEqual([0, 0]);
  // Dragging must be possible again once an interrupted move is over.
  expect(bar.touchScroll).toBe(true);
  expect(told).toEqual([8]);
  // An index past the end starts a move as well, and the jump that cuts it short must win.
  list.selectIndex = 99;
  clock.run(500);
  list.jumpToIndex(2);
  clock.run(2000);
  expect([list.selectIndex, bar.value]).toEqual([2, 200]);
  expect(bar.touchScroll).toBe(true);
  // A finger that comes down meanwhile and drags later.
  list.selectIndex = 3;
  drag(-150, 900);
  clock.run(2000);
  // Where the drag ends is left open. What counts is that the bar rests exactly on the selected
  // cell and not between two.
  expect(bar.value).toBe(list.selectIndex * 100);
});

test('rows of different heights follow the view past both ends', () => {
  let disposed = 0;
  // The least a row has to offer: the data entry is itself the height, and the node carries the
  // visibility and position that the test reads back.
  class HeightRow implements Row {
    constructor(public node: Sprite) {}
    calHeight = (height: number) => height;
    setVisible(visible: boolean) {
      this.node.visible = visible;
    }
    setPos(_x: number, y: number) {
      this.node.y = y;
    }
    onDispose() {
      disposed++;
    }
  }
  const list: VerticalListEx<number, HeightRow> = build(
    'VerticalListEx',
    { width: 600, height: 150, vScrollBarSkin: '', spaceY: 10 },
    { width: 600, height: 40 },
  );
  list.itemCreator = HeightRow;
  list.renderHandler = (row: HeightRow, height: number) => {
    row.node.name = `${height}`;
  };
  list.array = [100, 50, 200];
  clock.step();
  const rows = () => inView(list.children[0].children).map(({ name, y }) => [name, y]);
  const shown: any[] = [];
  // Heights 100, 50 and 200 with gaps of 10 put the rows at 0, 110 and 170 and make 370 in all. A
  // view of 150 can therefore scroll to 220 at most, so -500 becomes 0 and 9999 becomes 220. At 30
  // the view ends at 180 and shows a strip of all three rows.
  for (const value of [-500, 0, 120, 9999, 30]) {
    list.vScrollBar.value = value;
    clock.step();
    // Sorted by position, because the order of the child nodes need not be the order on the
    // screen.
    shown.push([list.vScrollBar.value, rows().sort(([, a], [, b]) => Number(a) - Number(b))]);
  }
  const [first, second, third] = [
    ['100', 0],
    ['50', 110],
    ['200', 170],
  ];
  expect(shown).toEqual([
    [0, [first, second]],
    [0, [first, second]],
    [120, [second, third]],
    [220, [third]],
    [30, [first, second, third]],
  ]);
  // Counted before the screen is destroyed. Hidden rows are included, as they have to be disposed
  // too.
  const made = list.children[0].children.length;
  list.parent.destroy();
  expect(disposed).toBe(made);
});

test('a paged list turns one page a pull, and only past 100 pixels', () => {
  class Cell extends Box {
    constructor() {
      super();
      this.width = this.height = 100;
    }
  }
  // Four columns of 100 pixels in two rows make 8 cells a page, so 24 entries give pages that
  // begin at 0, 8 and 16.
  const list = stage.addChild(Object.assign(new List(), { width: 400, height: 200, repeatY: 2, hScrollBarSkin: '' }));
  list.itemRender = Cell;
  list.array = Array.from({ length: 24 }, (_, i) => i);
  const turned: number[] = [];
  new ListPageRender(list, 8, null, index => turned.push(index));
  // A pull of 90 stays on the page, and one of 350 still turns a single page. The next pull on the
  // last page changes nothing and is not told.
  const places = [-90, -150, -350, -150, 150, -150].map(distance => {
    drag(distance, 300);
    clock.run(500);
    return list.firstIndex;
  });
  expect([places, turned]).toEqual([
    [0, 8, 16, 16, 8, 16],
    [8, 16, 8, 16],
  ]);
});

test('a drop-down tells of each choice, also of the same one, and is as high as its options need', () => {
  const node = (type: string, name: string, more = {}) => ({ type, props: { name, width: 100, height: 44, ...more } });
  const cell = { ...node('Box', 'render'), child: [node('Label', 'textItem'), node('Image', 'imgSelect')] };
  const root = stage.addChild(new Box());
  const parts = [node('Image', 'imgBase'), node('Image', 'ImgListBg'), node('Label', 'textSelected')];
  buildLayout(root, { type: 'Box', props: {}, child: [...parts, { ...node('List', 'filterList'), child: [cell] }] });
  const [base, background, selected, list] = root.children as any[];
  const chosen: [number, boolean][] = [];
  // The callback reads drop, so it must not run inside the constructor, where drop has no value
  // yet and reading it would throw.
  const drop = new DropListHandler(root, ['1', '10'], index => chosen.push([index, drop.listShow]), 294, 266, 44, 26);
  const look = () => {
    clock.step();
    const marked = list.cells.findIndex((row: Sprite) => row.findChild('imgSelect').visible);
    return { open: list.visible, text: selected.text, marked, height: background.height };
  };

  // Two options of 44 and a margin of 26 make 114. Seven options would need 334, so the background
  // stops at its limit of 294, and the list at 266 instead of 308.
  expect(look()).toEqual({ open: false, text: '1', marked: 0, height: 114 });
  pointer.tap(base);
  expect(look()).toEqual({ open: true, text: '1', marked: 0, height: 114 });
  pointer.tap(list.getCell(1));
  expect(look()).toEqual({ open: false, text: '10', marked: 1, height: 114 });
  drop.setSelected(1);
  drop.setList(['1', '10', '66', '188', '520', '1314', '更多数量']);
  expect(look()).toEqual({ open: false, text: '1', marked: 0, height: 294 });
  expect(list.height).toBe(266);
  // The first choice is told while the list is still open, the repeated one with the list already
  // closed. Setting new options goes back to the first without telling.
  expect(chosen).toEqual([
    [1, true],
    [1, false],
  ]);
});

test('a list that opens by a tap closes by the next one outside, and leaves nothing behind', () => {
  fresh({ layouts: { 'Common/ComboList': comboLayout } });
  const root = stage.addChild(Object.assign(new ComboListUI(), { x: 100, y: 600 }));
  const combo = new ComboList(root);
  const chosen: any[] = [];
  combo.SetItemDatas(['day', 'week', 'month'].map(text => new ComboItemData(text, `${text}!`)));
  combo.SetCallBack(null, value => chosen.push(value));
  const tap = (x: number, y: number) => {
    pointer.down(x, y);
    pointer.up(x, y);
    clock.run(100);
    return root.findChild('TipNode').visible;
  };
  // Opens, closes by a tap outside, opens again, and then picks the second entry, which closes the
  // list too.
  expect([tap(150, 620), tap(300, 300), tap(300, 620), tap(200, 530)]).toEqual([true, false, true, false]);
  expect(chosen).toEqual(['week!']);
  // The last tap left the list closed, so this opens it, and it is destroyed while open. The click
  // listener on the stage must go with it.
  combo.OnClickComboList();
  combo.Destroy();
  clock.run(100);
  expect(stage.hasListener('click')).toBe(false);
});
