/** The part of the measurement that runs in the browser. */
import { Debug, getInstance } from '../src/Common';
import { UIManager } from '../src/Core/View/UIManager';
import { pointer } from '../src/engine';
import { runFrame } from '../src/engine/clock';
import { PackageManager } from '../src/Modules/Package/PackageManager';
import { PanelPackage } from '../src/Modules/Package/View/PanelPackage';
import { tables } from '../tables';
import { enterAsSample } from '../tests/entry';
import { timed } from '../tools/benchMarks';

const stacks = 500;
const bag = () => getInstance(PackageManager).PackageView;

/** All of them lie on the first tab. */
async function enter() {
  const kinds = tables.goods.filter(({ menuType, filter }) => menuType === 1 && !filter);
  await enterAsSample(role => {
    role.goods = Array.from({ length: stacks }, (_, i) => ({
      id: 1000 + i,
      type_id: kinds[i % kinds.length].id,
      current_num: 2 + i,
    }));
  });
  // Players have no log, and it would spell out every stack.
  Debug.IsShowLog = false;
}

async function frame(name: string) {
  timed(name, () => runFrame(16));
  await new Promise(requestAnimationFrame);
}

async function openBag() {
  timed('opening', () => getInstance(UIManager).openView(PanelPackage));
  while (bag()?.itemList.array.length !== stacks) await frame('opening');
  await frame('opening');
}

/** So that it has to be built anew. */
async function forgetBag() {
  bag()?.close();
  getInstance(UIManager).CleanData();
  await frame('city');
}

async function fling() {
  for (let swipe = 0; swipe < 6; swipe++) {
    pointer.down(360, 1100);
    for (let y = 900; y >= 300; y -= 200) {
      pointer.move(360, y);
      await frame('frame');
    }
    pointer.up(360, 300);
    for (let i = 0; i < 10; i++) await frame('frame');
  }
  if ((bag()?.itemList.firstIndex ?? 0) < 50) throw new Error('The bag has hardly moved');
}

Object.assign(window, { enter, openBag, forgetBag, fling });
