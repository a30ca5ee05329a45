/*
 * Tests four small order widgets on nodes made by hand rather than on a loaded layout. `nodeWith`
 * builds a parent with named pictures, which is how the widgets find their parts, and `showing`
 * lists the names still visible. Each test sends data or click events straight to the widget and
 * reads the nodes again.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { pass, see } from '../../src/dev/play';
import { Picture, RichText, Sprite } from '../../src/engine';
import { orders } from '../../src/Modules/Order/OrderManager';
import { AtkOrderQueueView } from '../../src/Modules/Order/View/AtkOrderQueueView';
import { FacLvUpView } from '../../src/Modules/Order/View/FacLvUpView';
import { ListEmployeetem, ListItemData } from '../../src/Modules/Order/View/ListEmployeetem';
import { TabBtns } from '../../src/Modules/Order/View/TabBtns';
import { enterAsSample } from '../entry';

function nodeWith(...names: string[]) {
  const node = new Sprite();
  for (const name of names) node.addChild(Object.assign(new Picture(), { name }));
  return node;
}

const showing = (node: Sprite) => node.children.filter(({ visible }) => visible).map(({ name }) => name);

// The empty `then` drops the resolved value, because Vitest treats a function returned from
// beforeEach as a cleanup.
beforeEach(() => enterAsSample().then(() => {}));

test('the strip shows the idle order between its neighbours, where it has them', async () => {
  // Silences a single warning; a second one would still be printed.
  vi.spyOn(console, 'warn').mockImplementationOnce(() => {});
  const strip = nodeWith('1', '2', '3');
  const images = strip.children.map(item => item.addChild(Object.assign(new Picture(), { name: 'ImageOrder' })));
  // With 1 in the middle, the left place would need order 0, which does not exist, so its picture
  // is hidden.
  orders().records.orderQueueMidId = 1;
  new AtkOrderQueueView(strip).Show(true);
  await pass(0.5);
  expect(images.map(({ visible, skin }) => visible && skin.match(/\d+/)?.[0])).toEqual([false, '1', '2']);
});

test('an employee is masked until she is activated, and an empty slot shows its plus', () => {
  const node = nodeWith('ImageIcon', 'ImagePlus', 'ImageMask', 'BtnActivation', 'ImageRedPoint');
  const item = new ListEmployeetem();
  item.Init(node);
  const shownFor = (id: number, isActivated: boolean) => {
    item.SetData(new ListItemData(id, isActivated, 0));
    // The red point is ignored for a real employee, but an empty slot, id 0, must hide it.
    return showing(node).filter(name => !id || name !== 'ImageRedPoint');
  };
  expect(shownFor(2001, false)).toEqual(['ImageIcon', 'ImageMask', 'BtnActivation']);
  expect(shownFor(2001, true)).toEqual(['ImageIcon']);
  expect(shownFor(0, false)).toEqual(['ImagePlus']);
});

test('a tab tells every selection, also of the selected one, and none that it lacks', () => {
  const node = nodeWith('Image1', 'Image2', 'Text1', 'Text2');
  const [tabs, selected] = [new TabBtns(node), [] as number[]];
  tabs.SetClickCb(index => selected.push(index), null);
  // Clicks report indexes from 0, and the repeated click on the second tab is reported again.
  for (const label of ['Text1', 'Text2', 'Text2']) node.findChild<any>(label).event('click');
  // There are only tabs 0 and 1, so this must neither call back nor move the selection.
  tabs.SelectBtn(2);
  expect(selected).toEqual([0, 1, 1]);
  expect(tabs.SelectIndex).toBe(1);
  // Only the selected tab shows its image, while both labels stay.
  expect(showing(node)).toEqual(['Image2', 'Text1', 'Text2']);
});

test("the factory's box gets a cell for its price, and its button says that it is closed", async () => {
  const node = nodeWith('NodeItem', 'BtnLevelUp');
  node.addChild(Object.assign(new RichText(), { name: 'TextItemCount' }));
  new FacLvUpView(node);
  // The box starts empty, so the one cell found here was added by the view's constructor.
  expect(node.findChild<Sprite>('NodeItem').children.map(cell => cell.scaleX)).toEqual([0.65]);
  node.findChild<any>('BtnLevelUp').event('click');
  await see('功能暂未开放');
  node.destroy();
});
