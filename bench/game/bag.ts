/** A bag of 500 stacks: its opening, and its costliest frame while it is scrolled fast. */
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { pointer } from '../../src/engine';
import { PackageManager } from '../../src/Modules/Package/PackageManager';
import { PanelPackage } from '../../src/Modules/Package/View/PanelPackage';
import { tables } from '../../tables';
import { enter, frame, row, times, title } from '../../tools/bench/inside';
import { timed } from '../../tools/bench/marks';
import { median } from '../../tools/bench/table';

const stacks = 500;
const bag = () => getInstance(PackageManager).PackageView;

async function openBag() {
  timed('opening', () => views().openView(PanelPackage));
  while (bag()?.itemList.array.length !== stacks) await frame('opening', 16);
  await frame('opening', 16);
}

/** Closes the bag for good, so that the next opening has to build it anew. */
async function forgetBag() {
  bag()?.close();
  views().CleanData();
  await frame('city');
}

async function fling() {
  for (let swipe = 0; swipe < 6; swipe++) {
    pointer.down(360, 1100);
    for (let y = 900; y >= 300; y -= 200) {
      pointer.move(360, y);
      await frame('frame', 16);
    }
    pointer.up(360, 300);
    for (let i = 0; i < 10; i++) await frame('frame', 16);
  }
  if ((bag()?.itemList.firstIndex ?? 0) < 50) throw new Error('The bag has hardly moved');
}

title('A bag of 500 stacks');
// All of them lie on the first tab.
const kinds = tables.goods.filter(({ menuType, filter }) => menuType === 1 && !filter);
await enter(role => {
  role.goods = Array.from({ length: stacks }, (_, i) => ({
    id: 1000 + i,
    type_id: kinds[i % kinds.length].id,
    current_num: 2 + i,
  }));
});
// The first visit loads the pictures.
await openBag();
await fling();
const [openings, flings]: number[][] = [[], []];
for (let run = 0; run < 9; run++) {
  await forgetBag();
  const { opening } = await times(openBag);
  openings.push(opening.reduce((sum, time) => sum + time));
  flings.push(Math.max(...(await times(fling)).frame));
}
row('script from the tap to the filled bag', median(openings), 'ms', { most: 30 });
row('dearest frame while it is flung', median(flings), 'ms', { most: 8 });
