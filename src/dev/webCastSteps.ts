/** The ways into the live rooms, for previews and tests. */
import { icons } from '../Modules/Common/links/icons';
import { PanelGiveGift } from '../Modules/WebCast/View/PanelGiveGift';
import { PanelwebCastMain } from '../Modules/WebCast/View/PanelwebCastMain';
import type { Visit } from './entry';
import { pass, see, touch, touchIcon } from './play';

/** Some of the cast, by what their rooms are like. */
export const hosts = { plain: 10002, fullBox: 10005, firePower: 10011, grand: 10014 };

export async function enterRoom() {
  await touchIcon(icons.Icon_Product);
  return see(PanelwebCastMain);
}

export function visitRoom({ server, role }: Visit, host = hosts.plain) {
  server.rules.commands.live_visit(role, host);
  return see(PanelwebCastMain);
}

/** Once the room has its data, no viewer says or gives anything any more. */
export async function hush({ role }: Visit) {
  await pass(0.2);
  // Each gift makes the room's screen ask for its givers, which would put it on air again.
  Object.defineProperty(role, 'isOnAir', { get: () => false, set() {} });
}

/** In a room where nobody else gives. */
export async function openGiving(game: Visit, host = hosts.plain) {
  const room = await visitRoom(game, host);
  await hush(game);
  await touch(room.giveGiftBtn);
  const dialog = await see(PanelGiveGift);
  await pass(0.4);
  return dialog;
}
