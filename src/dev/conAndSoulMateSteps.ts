/** The ways from a soul mate's page to her wishes, her wardrobe and the claw machine, for previews and tests. */
import { CatchDollView } from '../Modules/CatchDoll/View/CatchDollView';
import { icons } from '../Modules/Common/links/icons';
import { PopViewSmFashion } from '../Modules/ConAndSoulMate/View/PopViewSmFashion';
import { PopViewSmWish } from '../Modules/ConAndSoulMate/View/PopViewSmWish';
import { SoulMateRoleView } from '../Modules/ConAndSoulMate/View/SoulMateRoleView';
import { see, touch, touchIcon } from './play';

export async function visit(name = '沈清歌') {
  await touchIcon(icons.Icon_SoulMate);
  await touch(name);
  return see(SoulMateRoleView);
}

export async function openWish(name?: string) {
  await touch((await visit(name)).BtnWish);
  return see(PopViewSmWish);
}

export async function openWardrobe(name?: string) {
  await touch((await visit(name)).BtnFashion);
  return see(PopViewSmFashion);
}

export async function openClawMachine() {
  await touch((await visit()).BtnCatchDoll);
  return see(CatchDollView);
}
