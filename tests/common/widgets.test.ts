import { beforeEach, expect, test, vi } from 'vitest';
import { GainButton, MainButton, OtherButton, QuietButton } from '../../layouts/kit';
import { Debug } from '../../src/Common';
import { Box, clock, List, Panel, Picture, pointer, Sprite, stage, Tab } from '../../src/engine';
import { fresh } from '../../src/engine/testing';
import { ProgressCom } from '../../src/Modules/Common/bars/ProgressCom';
import { ProgressMaskBar } from '../../src/Modules/Common/bars/ProgressMaskBar';
import { ProgressProp } from '../../src/Modules/Common/bars/ProgressProp';
import { CustomListBase, CustomListItem } from '../../src/Modules/Common/lists/CustomListBase';
import { buttonSkins } from '../../src/Modules/Common/nodes/buttonSkins';
import { UIUtil } from '../../src/Modules/Common/nodes/UIUtil';
import { TabExComponet } from '../../src/Modules/Common/tabs/TabExComponet';
import { ParticleTrail } from '../../src/Modules/Common/trails/ParticleTrail';

beforeEach(() => fresh());

function on<T extends Sprite>(parent: Sprite, node: T, values: Partial<T> = {}): T {
  return parent.addChild(Object.assign(node, values));
}

class Cell extends Box {
  constructor() {
    super();
    Object.assign(this, { width: 300, height: 50 });
  }
}

class Item extends CustomListItem {
  data: any = null;
  shown: string[] = [];
  cleaned = 0;
  override SetData(data: any) {
    this.data = data;
  }
  override ChangeSelectState(isSelect: boolean) {
    super.ChangeSelectState(isSelect);
    this.shown.push(`${this.data}${isSelect ? '!' : ''}`);
  }
  override Clean() {
    this.cleaned++;
  }
}

test('items draw the cells of a list and follow its choice', () => {
  const node = on(stage, new List(), { width: 300, height: 200, itemRender: Cell });
  const list = new CustomListBase(node, Item, false, '');
  const clicks: [any, number][] = [];
  list.SetClickItemCB(function (this: any, index) {
    clicks.push([this, index]);
  });
  const last = () => list.ItemDict.getEntrys().map(({ value }) => value.shown.at(-1));

  list.ListArray = ['a', 'b', 'c'];
  clock.step();
  expect(last()).toEqual(['a', 'b', 'c']);
  pointer.tap(node.getCell(1)!);
  expect([list.SelectIndex, clicks]).toEqual([1, [[list, 1]]]);
  list.ForceUpdateAllItems();
  expect(last()).toEqual(['a', 'b!', 'c']);
  list.SelectIndex = 2;
  clock.step();
  expect(last()).toEqual(['a', 'b!', 'c!']);

  list.ListArray = Array.from({ length: 100 }, (_, i) => i);
  node.scrollTo(50);
  clock.step();
  expect(node.getCell(50) && list.ItemDict.getEntrys().find(({ value }) => value.Index === 50)!.value.data).toBe(50);
  expect(list.ItemDict.getCount()).toBe(node.cells.length);

  list.ListArray = ['z'];
  list.ForceUpdateAllItems();
  clock.step();
  const [{ value: item }] = list.ItemDict.getEntrys().filter(({ value }) => value.data === 'z');
  list.ClearItemDict();
  expect([item.cleaned, list.ItemDict.getCount()]).toEqual([1, 0]);
  node.refresh();
  clock.step();
  expect(last()).toEqual(['z']);
});

function tabStrip() {
  const node = on(stage, new Box());
  const content = on(node, new Panel(), { name: 'pl_content', width: 480, height: 60, hScrollBarSkin: '' });
  on(content, new Tab(), { name: 'tab_nav', height: 60, sizeGrid: '1,1,1,1' });
  for (const name of ['img_back', 'img_arrow']) on(node, new Picture(), { name, x: 490, width: 40, height: 60 });
  on(node, new Picture(), { name: 'img_arrowRedPoint' });
  return new TabExComponet(node, 130, 160, 3);
}

test('the arrow of a tab strip tells of tabs and red points to the right, and turns the page', () => {
  const tabs = tabStrip();
  const bar = tabs.pl_content.hScrollBar;
  const arrow = () => [tabs.rightIndex, tabs.img_arrow.visible, tabs.img_arrowRedPoint.visible];
  const chosen: number[] = [];
  tabs.selectHandler = index => chosen.push(index);

  tabs.labels = ['a', 'b', 'c'];
  expect(arrow()).toEqual([3, false, false]);
  tabs.labels = ['a', 'b', 'c', 'd', 'e'];
  expect(arrow()).toEqual([3, true, false]);
  tabs.showRedPoint(5, true);
  tabs.showRedPoint(4, true);
  expect(arrow()).toEqual([3, true, true]);

  pointer.tap(tabs.img_arrow);
  clock.run(600);
  expect([bar.value, bar.touchScroll, ...arrow()]).toEqual([320, true, 5, false, false]);
  tabs.selectedIndex = 1;
  clock.step();
  expect([bar.value, ...arrow()]).toEqual([0, 3, true, true]);
  tabs.selectedIndex = 4;
  clock.step();
  expect([bar.value, chosen]).toEqual([320, [1, 4]]);
  tabs.selectedIndex = -1;
  clock.step();
  expect([bar.value, chosen]).toEqual([320, [1, 4, -1]]);

  tabs.labels = ['a', 'b', 'c', 'd'];
  expect([bar.value, ...arrow()]).toEqual([0, 3, true, false]);
  pointer.tap(tabs.img_arrow);
  clock.run(100);
  tabs.labels = ['a', 'b', 'c', 'd', 'e'];
  clock.run(600);
  expect([bar.value, bar.touchScroll]).toEqual([0, true]);
});

test('at its end a tab strip leads back, but not whoever only taps on', () => {
  const tabs = tabStrip();
  const back = tabs.nodeItem.findChild('img_back');
  tabs.labels = ['a', 'b', 'c'];
  expect(back.visible).toBe(false);
  tabs.labels = ['a', 'b', 'c', 'd', 'e'];
  const tapAfter = (ms: number) => {
    clock.run(ms);
    pointer.down(510, 30);
    pointer.up(510, 30);
    clock.run(550);
    return [tabs.pl_content.hScrollBar.value, back.visible];
  };
  expect([tapAfter(0), tapAfter(50), tapAfter(1500)]).toEqual([
    [320, true],
    [320, true],
    [0, false],
  ]);
});

test('bars fill by mask or width', () => {
  const bar = on(stage, new Sprite(), { width: 200 });
  bar.mask = Object.assign(new Sprite(), { width: 50 });
  const masked = new ProgressMaskBar(bar);
  masked.setValue(0);
  expect(bar.mask.width).toBe(50);
  masked.tweenTo(0.5);
  clock.run(1500);
  expect([masked.getValue(), Math.round(bar.mask.width)]).toEqual([0.5, 75]);
  masked.setValue(2);
  clock.run(100);
  expect(bar.mask.width).toBe(200);

  const back = on(stage, new Sprite(), { width: 300 });
  const fill = on(back, new Sprite(), { name: 'bar', width: 7 });
  const stretched = new ProgressCom(back, 0, 20);
  const widths = [0, 0.01, 0.5, 1.5, 0 / 0].map(value => {
    stretched.SetValue(value);
    return fill.width;
  });
  expect(widths).toEqual([0, 20, 150, 300, 0]);
});

test('a row of children is laid out in its box', () => {
  const box = on(stage, new Box(), { width: 500, height: 60 });
  const all = [1, 2, 3, 4].map(() => on(box, new Sprite(), { width: 100, height: 20 }));
  all[0].visible = false;
  all[3].width = 7;
  const places = (align?: number) => {
    UIUtil.BoxAutoLayout(box, 10, align);
    return all.slice(1).map(child => child.x);
  };
  expect([places(1), places(), places(3), places(0)]).toEqual([
    [0, 110, 220],
    [90, 200, 310],
    [180, 290, 400],
    [90, 200, 310],
  ]);
  expect([all[0].x, all[1].y]).toEqual([0, 20]);
});

test('nodes are found by name, the last of several, and released from the leaves up', () => {
  const errors = vi.spyOn(Debug, 'logError').mockImplementation(() => {});
  const order: string[] = [];
  const add = (parent: Sprite, name: string, note: string) => {
    const node = on(parent, new Box(), { name });
    node.onDispose = () => order.push(`${note}${node.parent ? '' : ' alone'}`);
    return node;
  };
  const root = add(stage, 'root', 'root');
  const outer = add(root, 'a', 'outer');
  const inner = add(outer, 'a', 'inner');
  add(root, '', 'nameless');
  add(root, '', 'nameless');
  expect([UIUtil.get(root).get('a'), UIUtil.get(root, false).get('b')]).toEqual([inner, null]);
  expect(errors.mock.calls).toEqual([['警告：ui重名a'], ['a']]);
  UIUtil.ReleaseNode(outer);
  UIUtil.ReleaseNodeChilds(root);
  expect(order).toEqual(['inner', 'outer', 'nameless', 'nameless']);
  expect(root.children).toHaveLength(0);
  expect(root.parent).toBe(stage);
});

test('a trail needs a host that moves', () => {
  fresh({ files: { 'res/a.part': { rate: 0, speed: [0, 0] } } });
  const host = on(stage, new Sprite());
  const trail = new ParticleTrail();
  trail.init(host, 'res/a.part', 'res/dot.png');
  clock.run(100);
  const particles = stage.children[0] as any;
  const emit = vi.spyOn(particles, 'emit');
  for (const step of [2, 2, 2, 5]) {
    host.x += step;
    clock.step();
  }
  expect(emit.mock.calls).toEqual([[11, 0]]);
  trail.destroy();
  host.x += 50;
  clock.step();
  expect([emit.mock.calls.length, stage.children]).toEqual([1, [host]]);
});

test('a moving bar arrives, also when it is told the same value again on the way', () => {
  const bar = on(stage, new ProgressProp(), { width: 600, imgName: 'fill' });
  const fill = on(bar, new Picture(), { name: 'fill' });
  const widths = [0, 0.5, 0.2].map(value => {
    bar.setValue(value, true);
    clock.step(50);
    bar.setValue(value, true);
    for (let i = 0; i < 10; i++) clock.step(50);
    return fill.width;
  });
  expect(widths).toEqual([0, 300, 120]);
});

test('a button that changes its colour looks like those of the layouts', () => {
  const [main, gain, other, quiet] = [MainButton, GainButton, OtherButton, QuietButton].map(kind => kind({}).props);
  expect({ main, gain, other, quiet }).toMatchObject(buttonSkins);
});
