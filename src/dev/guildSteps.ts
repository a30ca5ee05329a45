/** A player's ways through the guild's storehouse and its kick challenge. */
import type { Role } from '../../server/Role';
import { PanelBattle } from '../Modules/Battle/View/PanelBattle';
import { icons } from '../Modules/Common/links/icons';
import { GuildKickView } from '../Modules/Guild/View/Kick/GuildKickView';
import { PanelGuild } from '../Modules/Guild/View/PanelGuild';
import type { EquipShelf } from '../Modules/Guild/View/Store/EquipShelf';
import { pass, see, touch, touchIcon, until } from './play';

/**
 * Starts where the guild icon can be touched, and returns the hall for further steps. The short
 * wait lets the tab's content settle.
 */
export async function openGuildTab(label: string) {
  await touchIcon(icons.Icon_Guild);
  const hall = await see(PanelGuild);
  await touch(label, hall.btnTab);
  await pass(0.2);
  return hall;
}

export async function openStorehouse() {
  const hall = await openGuildTab('仓库');
  // The view may not exist yet right after the tab is touched; until then the optional chain gives
  // undefined and the wait goes on.
  return { hall, store: await until(() => hall.guildInfoView?.storehouseView) };
}

/**
 * Places count from 0 and are touched strictly one after the other, in the order given.
 */
export async function touchPieces({ equipList }: EquipShelf, ...places: number[]) {
  await pass(0.1);
  for (const place of places) await touch(equipList.cells[place]);
}

export async function openKickChallenge() {
  const hall = await openGuildTab('活动');
  // The challenge is entered from the second cell of the list, so this step depends on the order
  // of the activities.
  await touch('进入', hall.festivalList.cells[1]);
  const gate = await see(GuildKickView);
  await pass(0.5);
  return gate;
}

/** Begins the fight against a defender, and settles how it will end. */
export async function challenge(role: Role, place: number, isWon: boolean) {
  const gate = await see(GuildKickView);
  await touch('挑战', gate.listView.cells[place]);
  // The battle appears on the role only after the touch has been handled, hence the wait. The
  // outcome is set on it before the battle panel is awaited.
  (await until(() => role.battle)).isWon = isWon;
  return see(PanelBattle);
}
