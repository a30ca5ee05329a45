import type { GameServer } from '../../server/GameServer';
import { Global } from '../Modules/Common/Global';
import { icons } from '../Modules/Common/links/icons';
import { PanelWeal } from '../Modules/Weal/View/PanelWeal';
import { pass, see, touch, touchIcon } from './play';

/** From the city to a tab of the welfare centre. */
export async function openWelfare(tab = '签到') {
  await touchIcon(icons.Icon_Weal);
  const centre = await see(PanelWeal);
  await turnTo(tab);
  return centre;
}

export async function turnTo(tab: string) {
  await touch(tab, (await see(PanelWeal)).tabNax);
  await pass(0.2);
}

/** Server and game go on at this time; the days count from 1 January 2026. */
export async function leapTo(server: GameServer, day: number, hour: number, minute = 0) {
  server.setDate(new Date(2026, 0, day, hour, minute).getTime());
  Global.SetServerTime(server.now);
  await pass(1.1);
}
