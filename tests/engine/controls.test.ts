import { beforeEach, expect, test } from 'vitest';
import {
  Box,
  Button,
  CheckBox,
  clock,
  Label,
  List,
  Pages,
  Panel,
  pointer,
  RichText,
  type Sprite,
  stage,
  Tab,
  TextInput,
} from '../../src/engine';
import { fresh } from '../../src/engine/testing';

beforeEach(() => fresh());

/** The same numbers in every run. */
function dice(seed: number) {
  return (below: number) => {
    seed = (seed * 1103515245 + 12345) & 0x7fffffff;
    return Math.floor((seed / 0x80000000) * below);
  };
}

function on<T extends Sprite>(parent: Sprite, node: T, values: Partial<T> = {}): T {
  return parent.addChild(Object.assign(node, values));
}

class Row extends Box {
  drawn: any = null;
  constructor() {
    super();
    this.width = 300;
    this.height = 50;
  }
}

function drag(x: number, y: number, toX: number, toY: number, rest = 100) {
  pointer.down(x, y);
  for (let i = 1; i <= 5; i++) {
    pointer.move(x + ((toX - x) * i) / 5, y + ((toY - y) * i) / 5);
    clock.step();
  }
  if (rest) clock.run(rest);
  pointer.up(toX, toY);
}

test('a button takes taps all over its label, also without a set size', () => {
  const button = on(stage, new Button('', '领取'), { x: 100, y: 100 });
  expect([99, 101, 147, 149].map(x => pointer.hit(x, 110) === button)).toEqual([false, true, true, false]);
});

test.each([
  ['down', { vScrollBarSkin: '' }],
  ['down in two columns', { vScrollBarSkin: '', repeatX: 2, spaceX: 4 }],
  ['sideways', { hScrollBarSkin: '' }],
])('each cell in view shows its own element, whatever happens to a list of 500 (%s)', (_name, values) => {
  for (let seed = 1; seed <= 3; seed++) {
    const random = dice(seed);
    const list = on(stage, new List<unknown, Row>(), {
      width: 610,
      height: 400,
      spaceY: 5,
      itemRender: Row,
      ...values,
    });
    const draws: number[] = [];
    list.renderHandler = (cell: Row, index) => {
      cell.drawn = list.array[index];
      draws.push(index);
    };
    const fill = (length: number) => {
      list.array = Array.from({ length }, (_, id) => ({ id, round: random(1e6) }));
    };
    fill(500);
    for (let step = 0; step < 200; step++) {
      const action = random(10);
      if (action === 0) fill(random(500));
      else if (action === 1) list.height = 100 + random(600);
      else if (action === 2) list.changeItem(random(list.array.length), { id: -1 });
      else if (action === 3) list.addItem({ id: -2 });
      else if (action === 4 && list.array.length) list.removeItem(random(list.array.length));
      else if (action === 5) list.scrollTo(random(600));
      else if (action === 6) drag(100, 50, 100 + random(300) - 150, 50 + random(500), random(2) * 100);
      else list.scrollBar.value += random(4000) - 2000;
      draws.length = 0;
      clock.step();

      // Each cell once, in order.
      expect(draws).toEqual([...new Set(draws)].sort((a, b) => a - b));
      const shown = list.array.map((_, index) => list.getCell(index)!);
      const wrong = shown.findIndex((cell, index) => cell && (cell.drawn !== list.array[index] || !cell.visible));
      expect(wrong).toBe(-1);
      expect(list.cells).toEqual(shown.filter(Boolean));
      // No gap in the window.
      const page = Math.ceil((list.scrollBar.isVertical ? list.height / 55 : list.width / 300) - 1);
      expect(shown.slice(list.firstIndex, list.firstIndex + page)).not.toContain(null);
    }
    list.destroy();
  }
});

test('an array places the cells at once and draws them later; the selection stays while it can', () => {
  const list = on(stage, new List<unknown, Row>(), { repeatX: 1, repeatY: 3, itemRender: Row, selectEnable: true });
  expect(list.cells.map(cell => cell.visible)).toEqual([true, true, true]);

  const seen: any[] = [];
  const chosen: number[] = [];
  list.selectHandler = index => chosen.push(index);
  list.array = ['a', 'b'];
  expect([list.cells.length, list.height]).toEqual([2, 150]);
  list.getCell(1)!.visible = false;
  list.renderHandler = (cell: Row, index) => seen.push([cell.name, index]);
  expect(seen).toEqual([]);
  clock.step();
  expect(seen).toEqual([
    ['item0', 0],
    ['item1', 1],
  ]);
  expect(list.getCell(1)!.visible).toBe(false);

  pointer.tap(list.getCell(0)!);
  pointer.tap(list.getCell(0)!);
  list.selectedIndex = 1;
  list.array = ['c', 'd'];
  expect([list.selectedIndex, chosen]).toEqual([1, [0, 1]]);
  list.array = ['e'];
  expect([list.selectedIndex, chosen]).toEqual([-1, [0, 1]]);
});

test.each<[string, Partial<List>, number, string, string]>([
  // values, elements, places of the cells in use, size of the list
  ['one row without any size', {}, 3, '0,0 110,0 220,0', '320,50'],
  ['columns by count', { repeatX: 2 }, 3, '0,0 110,0 0,60', '210,110'],
  ['columns by width', { width: 220 }, 3, '0,0 110,0 0,60', '220,110'],
  ['what fits the size', { width: 220, height: 60 }, 5, '0,0 110,0', '220,60'],
  ['one column by height', { height: 110 }, 5, '0,0 0,60', '100,110'],
  ['scrolling down', { width: 220, height: 55, vScrollBarSkin: '' }, 9, '0,0 110,0 0,60 110,60', '220,55'],
  ['scrolling sideways', { repeatY: 2, width: 105, hScrollBarSkin: '' }, 9, '0,0 0,60 110,0 110,60', '105,110'],
  [
    'all of its counts',
    { repeatX: 1, repeatY: 4, height: 50, vScrollBarSkin: '' },
    9,
    '0,0 0,60 0,120 0,180',
    '100,50',
  ],
])('places of cells: %s', (_name, values, length, places, size) => {
  const list = Object.assign(new List(), { spaceX: 10, spaceY: 10, ...values });
  list.itemRender = { type: 'Box', props: { width: 100, height: 50 } };
  list.array = Array.from({ length });
  expect(list.cells.map(cell => `${cell.x},${cell.y}`).join(' ')).toBe(places);
  expect(`${list.width},${list.height}`).toBe(size);
});

test('a new template ends the cells of the old one before they are drawn', () => {
  const drawn: unknown[] = [];
  const list = new List<number, Row>();
  Object.assign(list, { width: 300, height: 150, itemRender: Row, array: [1, 2, 3] });
  list.renderHandler = (cell, index) => drawn.push([cell, index]);
  list.itemRender = { type: 'Box', props: { width: 300, height: 150 } };
  clock.step();
  expect(drawn).toEqual([[list.getCell(0), 0]]);
});

test('the innermost panel that can follow takes a drag; no click follows', () => {
  const outer = on(stage, new Panel(), { width: 400, height: 400, vScrollBarSkin: '' });
  const inner = on(outer, new Panel(), { width: 400, height: 100, hScrollBarSkin: '', vScrollBarSkin: '' });
  const button = on(inner, new Button(), { width: 900, height: 100 });
  on(outer, new Box(), { y: 100, width: 400, height: 900 });
  const heard: string[] = [];
  for (const type of ['press', 'release', 'click'] as const) button.on(type, heard, () => heard.push(type));

  drag(300, 50, 200, 55);
  expect(inner.hScrollBar.value).toBeGreaterThan(60);
  expect([outer.vScrollBar.value, heard]).toEqual([0, ['press', 'release']]);

  drag(200, 90, 205, 10);
  expect(outer.vScrollBar.value).toBeGreaterThan(40);
  expect(heard).not.toContain('click');

  // A flick rolls on; the next touch only holds it.
  drag(300, 350, 300, 150, 0);
  const left = outer.vScrollBar.value;
  clock.run(100);
  expect(outer.vScrollBar.value).toBeGreaterThan(left + 20);
  inner.y = outer.vScrollBar.value;
  heard.length = 0;
  pointer.down(300, 50);
  const held = outer.vScrollBar.value;
  clock.run(500);
  pointer.up(300, 50);
  expect([outer.vScrollBar.value, heard]).toEqual([held, ['press', 'release']]);
  pointer.down(300, 50);
  pointer.up(300, 50);
  expect(heard).toContain('click');
});

test('scroll values: held in range, told once, past the end only as far as the spring allows', () => {
  const panel = on(stage, new Panel(), { width: 300, height: 200, vScrollBarSkin: '' });
  const box = on(panel, new Box(), { width: 300, height: 1000 });
  const bar = panel.vScrollBar;
  const told: number[] = [];
  bar.changeHandler = value => told.push(value);
  expect(bar.max).toBe(800);
  bar.value = 5000;
  bar.value = 800;
  expect(told).toEqual([800]);

  // Lowered by code, the maximum leaves the value alone until the frame ends.
  bar.max = 300;
  expect(bar.value).toBe(800);
  clock.step();
  expect(bar.value).toBe(300);
  box.height = 600;
  expect(bar.max).toBe(300);
  panel.refresh();
  expect(bar.max).toBe(400);

  bar.value = 0;
  told.length = 0;
  drag(100, 20, 100, 190);
  expect(told).toEqual([]);
  bar.springDistance = 50;
  clock.run(1000);
  drag(100, 20, 100, 190);
  expect(Math.min(...told)).toBeLessThan(-20);
  expect(Math.min(...told)).toBeGreaterThanOrEqual(-50);
  clock.run(300);
  expect(bar.value).toBe(0);
});

test.each([
  // toggle, selected, what a tap does: handler calls, states seen
  [false, false, 1, [2, 0]],
  [false, true, 0, []],
  [true, false, 1, [2, 0]],
  [true, true, 1, []],
])('button with toggle %s and selected %s', (toggle, selected, calls, states) => {
  const sounds: number[] = [];
  Button.playSound = type => sounds.push(type);
  const button = on(stage, new Button(), { width: 100, height: 60, toggle, selected, clickSoundType: 7 });
  let handled = 0;
  let clicked = 0;
  const seen: number[] = [];
  button.clickHandler = () => handled++;
  button.on('click', button, () => clicked++);
  pointer.down(50, 30);
  if (button.state) seen.push(button.state);
  pointer.up(50, 30);
  if (seen.length) seen.push(button.state);
  expect({ handled, clicked, seen }).toEqual({ handled: calls, clicked: 1, seen: states });
  expect(button.selected).toBe(selected);
  expect(sounds).toEqual(calls ? [7] : []);

  button.disabled = true;
  pointer.down(50, 30);
  pointer.up(50, 30);
  expect([handled, clicked]).toEqual([calls, 1]);
  Button.playSound = null;
});

test('random rich text never throws, keeps to its width, and is laid out the same in any order of setting', () => {
  const random = dice(7);
  const bits = [
    '<font color="#f00">',
    "<font style = 'fontSize:40'>",
    '</font>',
    '<span',
    '</span>',
    '<br/>',
    '<br>',
    '<',
  ];
  bits.push(
    "<img src='Chat/1.png' width='30' height=50 />",
    '<img src=>',
    '<a href="x">',
    '</a>',
    '&lt;',
    '&',
    '&nbsp;',
  );
  bits.push(
    '小雨',
    '。',
    '“',
    'Star light',
    ' ',
    '12,345',
    '👨‍👩‍👧',
    '\ud83d',
    '\n',
    '>',
    "='",
    '"',
    'e\u0301',
    '\u200d',
    '<b>',
  );
  for (let i = 0; i < 3000; i++) {
    const innerHTML = Array.from({ length: random(20) }, () => bits[random(bits.length)]).join('');
    const width = 160 + random(300);
    const text = Object.assign(new RichText(), { innerHTML, wordWrap: true, width, leading: 3 });
    expect(text.contentWidth).toBeLessThanOrEqual(width);
    const other = Object.assign(new RichText(), { leading: 3, wordWrap: true, innerHTML: 'x' });
    expect(other.contentHeight).toBe(26);
    Object.assign(other, { width, innerHTML });
    expect([other.contentWidth, other.contentHeight]).toEqual([text.contentWidth, text.contentHeight]);
    expect(text.height).toBe(text.contentHeight);
  }
});

test('a tap on a link tells its address; texts without links let taps through', () => {
  const under = on(stage, new Box(), { width: 300, height: 100, solid: true });
  const text = on(stage, new RichText(), { innerHTML: '点击<a href="game://room">进入</a>一起' });
  const heard: string[] = [];
  text.on('link', heard, address => heard.push(address));
  for (const x of [20, 60, 110]) {
    pointer.down(x, 10);
    pointer.up(x, 10);
  }
  expect(heard).toEqual(['game://room']);
  text.innerHTML = '没有链接';
  expect(pointer.hit(60, 10)).toBe(under);
});

test.each([
  ['', 0, 0],
  ['星光', 48, 26],
  ['星光\n', 48, 57],
  ['a\n\nb', 12, 88],
])('the size of the label %j', (text, width, height) => {
  const label = Object.assign(new Label(text), { leading: 5 });
  expect([label.textWidth, label.textHeight]).toEqual([width, height]);
});

test.each([
  ['一二三四五六七八九十', ['一二三四五六', '七八九十']],
  ['一二三四五六七八九十。\n好。', ['一二三四五六七', '八九十。', '好。']],
  ['一二三四五六七八九十甲乙丙丁戊己', ['一二三四五六七八', '九十甲乙丙丁戊己']],
  ['一二三四五，六七八九十', ['一二三四五，', '六七八九十']],
  ['一二三四五！”六七八九十', ['一二三四五！”', '六七八九十']],
  ['一，二三四五六七八九十', ['一，二三四五六', '七八九十']],
  ['一二三四，五六，七八九十', ['一二三四，五六，', '七八九十']],
  ['一二三四五六，七八九十甲乙丙丁戊', ['一二三四五六，七', '八九十甲乙丙丁戊']],
  ['她提出了一个好建议给我们大家', ['她提出了一个好', '建议给我们大家']],
  ['她刚刚送出了《火箭》和玫瑰花', ['她刚刚送出了', '《火箭》和玫瑰花']],
])('the label %j breaks after a near stop, or else between words, and does not end with a lost word', (text, lines) => {
  expect(Object.assign(new Label(text), { width: 8 * 24, wordWrap: true }).lines).toEqual(lines);
});

test('a label may be as narrow as one character', () => {
  expect(Object.assign(new Label('推荐位'), { width: 30, wordWrap: true }).lines).toEqual(['推', '荐', '位']);
});

test('typing is filtered and heard; text set by code is not', () => {
  const input = on(stage, new TextInput(), { width: 200, height: 40, allow: '0-9', maxLength: 3 });
  const heard: string[] = [];
  input.on('input', heard, () => heard.push(input.text));
  input.on('enter', heard, () => heard.push('enter'));
  input.text = 'free';
  input.text = '';
  input.type('a1b2');
  input.type('x');
  input.type('345\n');
  expect(heard).toEqual(['12', '123', 'enter']);
  input.editable = false;
  input.type('4');
  pointer.tap(input);
  expect([input.text, input.focus]).toEqual(['123', false]);
});

test('tabs and pages tell changes only, and show one page', () => {
  const heard: number[] = [];
  const tab = on(stage, new Tab(), { labels: '道具,礼物,装备', selectHandler: (i: number) => heard.push(i) });
  const pages = on(stage, new Pages());
  const [first, second] = ['item0', 'item1'].map(name => on(pages, new Box(), { name }));
  pages.selectedIndex = 1;
  expect([first.visible, second.visible]).toEqual([false, true]);
  tab.selectedIndex = 0;
  pointer.tap(tab.findChild('item0'));
  pointer.tap(tab.findChild('item2'));
  tab.labels = '甲,乙,丙';
  tab.selectedIndex = -1;
  expect(heard).toEqual([0, 2, -1]);
  expect(new CheckBox().toggle).toBe(true);
});

test.each([
  ['一二三<b>四</b>，五', ['一二三', '四，五']],
  ['一二<b>star</b>！', ['一二', 'star！']],
  ['<b>一二三四</b>。', ['一二三', '四。']],
  ['一二三四<b>五六七八</b>', ['一二三四', '五六七八']],
])('a closing mark of another style than the word before it does not begin a line: %s', (html, lines) => {
  const innerHTML = html.replaceAll('<b>', "<font color='#ff0000'>").replaceAll('</b>', '</font>');
  const text = Object.assign(new RichText(), { innerHTML, wordWrap: true, width: 4 * 24 });
  expect(text.$lines.lines.map(({ pieces }) => pieces.map(piece => piece.text).join(''))).toEqual(lines);
});

test('a text is laid out that needs a line less where lines are narrower', () => {
  const innerHTML = "<font color='#ff0000'>一二。</font>！！三";
  expect(Object.assign(new RichText(), { innerHTML, wordWrap: true, width: 4 * 24 }).contentHeight).toBe(2 * 26);
});
