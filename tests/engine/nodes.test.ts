import { beforeEach, describe, expect, test, vi } from 'vitest';
import {
  Box,
  Button,
  buildLayout,
  clock,
  createNode,
  eyes,
  Label,
  LayoutView,
  layouts,
  ObjectPool,
  Panel,
  pointer,
  Rect,
  register,
  Sprite,
  set,
  stage,
  TapEvent,
  Tween,
} from '../../src/engine';
import { fresh, testDate } from '../../src/engine/testing';

let log: string[] = [];
const note = (text: string) => log.push(text);
const me = {};

beforeEach(() => {
  fresh();
  log = [];
});

function put<T extends Sprite>(node: T, parent: Sprite, values: Partial<Box> = {}): T {
  return parent.addChild(Object.assign(node, values));
}

describe('a tap finds its target', () => {
  const size = { width: 100, height: 100 };
  /** Two siblings at one place, the upper with a child; who takes a tap at (50, 50)? */
  function scene() {
    const below = put(new Sprite(), stage, { name: 'below', solid: true, ...size });
    const above = put(new Box(), stage, { name: 'above', solid: true, ...size });
    const inner = put(new Sprite(), above, { name: 'inner', solid: true, x: 40, y: 40, width: 20, height: 20 });
    return { below, above, inner };
  }
  type Scene = ReturnType<typeof scene>;

  test.each<[string, (s: Scene) => void, string]>([
    ['the topmost node', () => {}, 'inner'],
    ['the parent of a hidden one', s => (s.inner.visible = false), 'above'],
    ['nothing below mouseEnabled false', s => (s.above.mouseEnabled = false), 'below'],
    ['children of one that lets taps through', s => (s.above.mouseThrough = true), 'inner'],
    [
      'what lies beneath one that lets taps through',
      s => {
        s.above.mouseThrough = true;
        s.inner.solid = false;
      },
      'below',
    ],
    ['nothing outside a clip', s => (s.above.clip = new Rect(0, 0, 45, 100)), 'below'],
    ['a disabled box, whatever is in it', s => (s.above.disabled = true), 'above'],
    ['the higher zOrder', s => (s.below.zOrder = 1), 'below'],
    ['a hit area', s => (s.inner.hitArea = new Rect(50, 50, 9, 9)), 'above'],
    [
      'a node by its listener',
      s => {
        s.inner.solid = s.above.solid = false;
        s.above.on('click', me, () => {});
      },
      'above',
    ],
    ['nobody but the stage', s => s.below.parent.removeChildren(), 'stage'],
    [
      'through turning, mirroring and scaling',
      s => {
        Object.assign(s.above, { x: 100, y: 30, skewY: 180, scaleX: 0.5, anchorX: 0.5, rotation: 90 });
        s.inner.x = 0;
      },
      'inner',
    ],
  ])('%s', (_what, change, expected) => {
    const nodes = scene();
    change(nodes);
    expect(pointer.hit(50, 50).name).toBe(expected);
  });

  test('a box without a size covers what is visible in it', () => {
    const box = put(new Box(), stage, { x: 100, y: 100 });
    put(new Sprite(), box, { x: 50, width: 20, height: 20 });
    put(new Sprite(), box, { x: 200, width: 20, height: 20, visible: false });
    box.on('click', me, () => {});
    expect([pointer.hit(160, 110), pointer.hit(110, 110), pointer.hit(310, 110)]).toEqual([box, stage, stage]);
    expect([box.width, box.height]).toEqual([70, 20]);
  });
});

test('the second half of a double tap clicks only what took the first', () => {
  const size = { width: 100, height: 100 };
  const behind = put(new Sprite(), stage, size);
  const shop = put(new Sprite(), stage, size);
  behind.on('click', me, () => note('behind'));
  shop.on('click', me, () => note('shop'));
  const tap = (time?: number) => {
    pointer.down(50, 50);
    pointer.up(52, 50, time);
    clock.step(100);
  };
  tap();
  tap();
  shop.visible = false;
  tap();
  expect(log).toEqual(['shop', 'shop']);
  clock.step(300);
  const { now } = clock;
  tap();
  expect(log).toEqual(['shop', 'shop', 'behind']);
  // A slow phone gets round to the second tap late.
  clock.step(1000);
  shop.visible = true;
  tap(now + 150);
  expect(log).toEqual(['shop', 'shop', 'behind']);
});

const rowFor = (...nodes: Sprite[]) => {
  const row = put(new Box(), stage, { width: 100, height: 100, isOneThing: true });
  for (const node of nodes) row.addChild(node);
  return row;
};

function tapHere() {
  // A page counts the time of its events from when it was opened.
  const time = clock.now - testDate + 5000;
  pointer.down(50, 50);
  pointer.up(52, 50, time);
}

const window = () => put(new Button(), stage, { width: 100, height: 100, zOrder: 1 });

test.each<[string, (shop: Button, row: Label) => void, number, boolean]>([
  ['a window has just come', window, 600, true],
  ['one has come and been seen', window, 1200, false],
  ['the button has got another word', shop => set(shop, { label: '刷新 20' }), 600, true],
  ['only its number has changed', shop => set(shop, { label: '免费刷新 2' }), 600, false],
  ['its price has come to 10000', shop => set(shop, { label: '免费刷新 1万' }), 600, false],
  ['a gain has risen beside it', (_, row) => put(new Label('+120'), row.parent, {}), 600, false],
  ['another row has moved up', (_, row) => set(row, { text: '糖糖' }), 600, true],
  ['a namesake has moved up', (_, row) => set(row.parent, { standsFor: 20002 }), 600, true],
  ['nothing has changed', () => {}, 600, false],
])('a tap where %s is blind: %#', (_, change, after, isBlind) => {
  eyes.amounts = /\d万?|[+\s]/g;
  const row = new Label('林夏');
  const shop = set(new Button('', '免费刷新 3'), { width: 100, height: 100 });
  set(rowFor(row, shop), { standsFor: 20001 });
  const blind: boolean[] = [];
  stage.on('click', me, () => blind.push(pointer.isBlind));
  tapHere();
  change(shop, row);
  clock.run(after);
  tapHere();
  expect(blind).toEqual([false, isBlind]);
});

test.each([0, 7000])(
  'what the player taps again is no news when it returns from beneath awards that came after %d ms',
  later => {
    const again = put(new Button('', '抓取'), stage, { width: 100, height: 100 });
    const heard: string[] = [];
    const hear = (name: string) => heard.push(pointer.isBlind ? '-' : name);
    again.on('click', me, () => {
      hear('again');
      clock.after(later, me, () => {
        const awards = window();
        awards.on('click', me, () => awards.destroy());
      });
    });
    for (let tap = 0; tap < 6; tap++, clock.run(tap % 2 ? later + 500 : 500)) tapHere();
    expect(heard).toEqual(['again', 'again', 'again']);
  },
);

test('a button in the next window of its kind is another one, unless it stands for the same', () => {
  const heard: boolean[] = [];
  const open = (standsFor: unknown) => {
    const button = put(new Button('', '使用'), stage, { width: 100, height: 100, standsFor });
    button.on('click', me, () => {
      heard.push(!pointer.isBlind);
      button.destroy();
    });
  };
  for (const standsFor of [1011, 1011, null]) {
    open(standsFor);
    tapHere();
    clock.run(500);
  }
  expect(heard).toEqual([true, true, false]);
});

test('what comes up by itself takes no yes from a finger that was on its way, however slowly it taps', () => {
  const blind: boolean[] = [];
  for (const type of ['press', 'click'] as const) stage.on(type, me, () => blind.push(pointer.isBlind));
  window().unseenUntil = clock.now + 300;
  for (const held of [150, 0]) {
    clock.run(200);
    pointer.down(50, 50);
    clock.run(held);
    pointer.up(50, 50);
  }
  expect(blind).toEqual([true, true, false, false]);
});

test.each([
  ['scrolled a list to a row', false],
  ['stopped a rolling list with a tap', true],
])('whoever has %s hits the row at once, and not what comes over it', (_, stops) => {
  const list = put(new Panel(), stage, { width: 100, height: 300 });
  list.vScrollBarSkin = '';
  for (let row = 0; row < 40; row++)
    put(new Button('', `购买${'甲乙丙丁戊'[row % 5]}`), list, { y: 60 * row, width: 100, height: 60 });
  clock.run(100);
  pointer.down(50, 250);
  for (const y of [220, 180, 140, 100]) {
    clock.step(16);
    pointer.move(50, y);
  }
  pointer.up(50, 100);
  const { value } = list.vScrollBar;
  clock.step(16);
  while (!stops && list.$rolls) clock.step(16);
  expect(list.vScrollBar.value).toBeGreaterThan(value);
  const blind: boolean[] = [];
  stage.on('click', me, () => blind.push(pointer.isBlind));
  const tap = () => {
    pointer.down(50, 100);
    pointer.up(50, 100);
    clock.run(450);
  };
  if (stops) tap();
  else clock.run(300);
  tap();
  put(new Button(), stage, { width: 100, height: 200 });
  tap();
  expect(blind).toEqual([false, true]);
});

test('whoever has just missed a button can try again at once', () => {
  put(new Sprite(), stage, { width: 100, height: 50, solid: true });
  const button = put(new Sprite(), stage, { x: 50, width: 50, height: 50 });
  button.on('click', me, () => note('button'));
  for (const x of [45, 60]) {
    pointer.down(x, 25);
    pointer.up(x, 25);
    clock.step(250);
  }
  expect(log).toEqual(['button']);
});

test('pointer events: order, bubbling, no click after leaving, and no trouble from destroyed nodes', () => {
  const outer = put(new Box(), stage, { name: 'outer', width: 200, height: 200 });
  const button = put(new Sprite(), outer, { name: 'button', width: 50, height: 50 });
  const types = ['press', 'release', 'click', 'over', 'out'] as const;
  for (const node of [button, outer]) {
    for (const type of types) node.on(type, me, (e: TapEvent) => note(`${node.name} ${e.type}`));
  }
  pointer.down(10, 10);
  pointer.up(20, 20);
  expect(log.join(', ')).toBe(
    'outer over, button over, button press, outer press, button release, outer release, button click, outer click',
  );
  log = [];
  pointer.down(10, 10);
  pointer.up(100, 100);
  expect(log.join(', ')).toBe('button press, outer press, button out, outer release');
  log = [];
  pointer.down(10, 10);
  pointer.leave();
  expect(log.slice(3)).toEqual(['button out', 'outer out']);
  log = [];
  button.on('click', me, () => button.destroy());
  pointer.tap(button);
  expect(log.at(-1)).toBe('outer click');
  clock.step();
});

test('a drag goes to the innermost node that scrolls along it, and no click follows', () => {
  class Scroller extends Box {
    constructor(private axis: 'x' | 'y') {
      super();
      Object.assign(this, { width: 300, height: 300, solid: true, name: axis });
    }
    override $takesDrag(x: number, y: number) {
      return Math.abs(x) > Math.abs(y) === (this.axis === 'x');
    }
    override $scroll() {
      note(`${this.axis} scrolls`);
    }
    override $endScroll() {
      note(`${this.axis} ends`);
    }
  }
  const page = put(new Scroller('y'), stage);
  const row = put(new Scroller('x'), page);
  row.on('click', me, note, ['click']);
  pointer.down(100, 100);
  pointer.move(100, 105);
  pointer.move(100, 120);
  pointer.move(130, 130);
  pointer.up(130, 130);
  expect(log).toEqual(['y scrolls', 'y ends']);
  pointer.down(100, 100);
  pointer.up(104, 104);
  expect(log.at(-1)).toBe('click');
});

test('places: conversions undo each other, the pivot follows the size, bounds hold the turned rectangle', () => {
  const group = put(new Box(), stage, { x: 30, y: 40, rotation: 30, scaleX: 2 });
  const node = put(new Sprite(), group, { x: 10, skewY: 180, anchorX: 0.5, width: 40, height: 20 });
  const there = node.toStage({ x: 7, y: 3 });
  const back = node.fromStage({ ...there });
  expect([back.x, back.y].map(v => Math.round(v * 1e6) / 1e6)).toEqual([7, 3]);
  node.width = 100;
  expect(node.pivotX).toBe(50);
  expect(node.bounds()).toMatchObject({ x: -40, width: 100 });
  node.rotation = 90;
  node.skewY = 0;
  expect(Math.round(node.bounds().height)).toBe(100);
});

test('what is destroyed stops, and can still be used', () => {
  const node = put(new Box(), stage);
  const child = put(new Sprite(), node, { name: 'child' });
  const start = (target: Sprite) => {
    target.timer.every(10, me, note, ['tick']);
    Tween.to(target, { x: 100 }, 1000);
  };
  start(child);
  ObjectPool.recover('test', child);
  node.destroy();
  start(child);
  child.on('click', me, note, ['click']);
  child.event('click', new TapEvent('click', child, 0, 0));
  stage.addChild(child);
  clock.run(100);
  expect(log).toEqual([]);
  expect(child.x).toBe(0);
  expect(child.displayed).toBe(false);
  expect(child.parent).toBeNull();
  expect(node.children).toHaveLength(0);
  expect(ObjectPool.getItemByClass('test', Sprite)).not.toBe(child);
});

describe('layouts', () => {
  class Rows extends Box {
    itemRender: any = null;
  }
  register('Sprite', () => Sprite);
  register('Box', () => Box);
  register('Rows', () => Rows);
  const cell = { type: 'Box', props: { name: 'render' }, child: [{ type: 'Sprite', props: { var: 'icon' } }] };
  const page = {
    type: 'View',
    props: { width: 300 },
    child: [
      { type: 'Rows', props: { var: 'rows', name: 'Rows' }, child: [cell] },
      {
        type: 'Box',
        props: { var: 'box', visible: false },
        child: [{ type: 'Sprite', props: { renderType: 'mask' } }],
      },
      { type: 'Sprite', props: { var: 'mover', name: 'mover', runtime: 'Box' }, compId: 3 },
    ],
    animations: [
      {
        name: 'ani1',
        frameRate: 10,
        nodes: [
          {
            target: 3,
            keyframes: {
              x: [
                { index: 0, value: 0, tween: true },
                { index: 10, value: 100 },
              ],
            },
          },
          {
            target: 3,
            keyframes: {
              visible: [
                { index: 0, value: false },
                { index: 5, value: true },
              ],
            },
          },
        ],
      },
    ],
  };

  class Page extends LayoutView {
    rows: Rows;
    box: Box;
    mover: Box;
    ani1: any;
    override createChildren() {
      buildLayout(this, 'Test/Page');
    }
  }

  test('are complete when the constructor returns, and descriptions stay as they are', () => {
    const before = JSON.stringify(page);
    layouts.install({ 'Test/Page': page });
    const view = new Page();
    expect(view.width).toBe(300);
    expect(view.rows.itemRender).toBe(cell);
    expect(view.box.mask).toBeInstanceOf(Sprite);
    expect([view.findChild('Rows'), view.mover instanceof Box]).toEqual([view.rows, true]);
    const copy = createNode<Sprite & { icon: Sprite }>(view.rows.itemRender);
    expect(copy.icon).toBe(copy.children[0]);
    view.ani1.on('complete', me, note, ['complete']);
    view.ani1.play();
    expect(view.mover.visible).toBe(false);
    clock.step(600);
    expect([view.mover.x, view.mover.visible]).toEqual([60, true]);
    clock.step(600);
    clock.step(600);
    expect([view.mover.x, log]).toEqual([100, ['complete']]);
    expect(JSON.stringify(page)).toBe(before);
  });

  test('name what is wrong with one line each, and build the rest', () => {
    const error = vi.spyOn(console, 'error').mockImplementation(() => {});
    const child = [
      { type: 'Nothing', props: {} },
      { type: 'Sprite', props: { var: 'parent' } },
      { type: 'Sprite', props: { var: 'good' } },
    ];
    layouts.install({ 'Test/Bad': { type: 'View', props: {}, child } });
    const view: any = new Box();
    buildLayout(view, 'Test/Bad');
    buildLayout(view, 'Test/Missing');
    expect(error.mock.calls.map(String)).toEqual([
      'Layout Test/Bad: unknown kind "Nothing"',
      'Layout Test/Bad: "parent" is already a member of its screen',
      'Layout Test/Missing is missing',
    ]);
    expect([view.good instanceof Sprite, view.parent]).toEqual([true, null]);
    error.mockRestore();
  });
});
