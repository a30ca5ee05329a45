/** Steps into a battle, for previews, tests and measurements. */
import { PanelBattle } from '../Modules/Battle/View/PanelBattle';
import { BillboardInfoView } from '../Modules/Billboard/View/BillboardInfoView';
import { BillboardView } from '../Modules/Billboard/View/BillboardView';
import { icons } from '../Modules/Common/links/icons';
import { see, touch, touchIcon } from './play';

export async function openWall(page = 1) {
  await touchIcon(icons.Icon_Billboard);
  const wall = await see(BillboardView);
  if (page > 1) await touch(String(page), wall.list3);
  return wall;
}

/** From the wall of posters. */
export async function openSlot(name: string) {
  await touch(name, await see(BillboardView));
  return see(BillboardInfoView);
}

/** From the wall of posters to the battle screen. */
export async function contestSlot(name: string) {
  await touch('争夺', await openSlot(name));
  return see(PanelBattle);
}
