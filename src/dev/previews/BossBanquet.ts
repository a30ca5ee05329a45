/*
 * Shows the harbour with its islands, the picker of banquets, and the windows for plans,
 * purchases, records and teams. The states come in pairs: a page as it opens, and the same page
 * fed with chances, bosses, ships or logs that are told to the client. Such data is told after the
 * page is open and before the taps, so that the taps meet the filled page. What the server must
 * know, such as VIP experience, soul mates and items, is set in `before`.
 */
import type { Role } from '../../../server/Role';
import { tables } from '../../../tables';
import { items } from '../../../tables/make';
import { LayerType } from '../../Core/Layer/LayerType';
import { BanquetType } from '../../Modules/Boss/enums';
import { PanelBanquetInfoView } from '../../Modules/Boss/View/PanelBanquetInfoView';
import { PopBossLog } from '../../Modules/Boss/View/PopBossLog';
import { PopBossTeamInvite } from '../../Modules/Boss/View/PopBossTeamInvite';
import { PopBossTeamMenu } from '../../Modules/Boss/View/PopBossTeamMenu';
import { marina } from '../../Modules/LuxuryShip/LuxuryShipManager';
import * as fed from '../bossBanquet';
import { shipRecord } from '../luxuryShipRecord';
import { type Preview, pass, previews, see, touch, views } from '../preview';

const { normal, city, person, paradiseLand } = BanquetType;

/**
 * The pause comes before each touch, the first included, so that the page or window from the step
 * before has time to settle.
 */
async function tap(...words: string[]) {
  for (const one of words) {
    await pass(0.6);
    await touch(one);
  }
}

async function harbour(...taps: string[]) {
  await fed.openHarbour();
  await tap(...taps);
}

/** As if banquets were open. */
async function openIslands(...taps: string[]) {
  // The page is returned for callers that go on to touch a button of it, as `purchase` does with
  // btn_buy.
  const page = await fed.openHarbour();
  fed.tellChances(paradiseLand, 1);
  await tap(...taps);
  return page;
}

function withFleet(...taps: string[]) {
  // The fleet belongs to the client, so it is set in `show`, and before the harbour opens. Ships 1
  // and 4 get levels 6 and 4; ship 2 keeps what shipRecord gives it.
  marina().initShipList([shipRecord(1, { level: 6 }), shipRecord(2), shipRecord(4, { level: 4 })]);
  return harbour(...taps);
}

/**
 * Whatever the type, the chances told are 1 for normal and 2 for person; only the bosses depend on
 * the banquet. The state `picker` skips all this and calls fed.openPicker itself, to show the page
 * unfed.
 */
async function picker(type: BanquetType, banquetId: number, ...taps: string[]) {
  const view = await fed.openPicker(type, banquetId);
  fed.tellChances(normal, 1);
  fed.tellChances(person, 2);
  fed.tellBosses(banquetId);
  await tap(...taps);
  return view;
}

const withVip =
  (level: number) =>
  ({ role }: { role: Role }) => {
    // The role is given experience from the row of that level, not a level number, so the level
    // has to exist in the table.
    role.vip.exp = tables.vip[level].exp;
  };

/**
 * The same touch on the buy button for three VIP levels, to compare what the window offers at 0, 3
 * and 4.
 */
const purchase = (vip: number): Preview => ({
  before: withVip(vip),
  show: async () => touch((await openIslands()).btn_buy),
});

async function menu(isCaptain: boolean, target: number) {
  await fed.openPicker();
  // The team is the player, named first, and guest 0. So target 0 is a member of the captain's own
  // team, while `menuStranger` has no team told and points at guest 1.
  if (isCaptain) fed.tellTeam(fed.ownRole(), fed.guest(0));
  views().popView(PopBossTeamMenu, [fed.guest(target).role_id, 420, 300], LayerType.UIMessage);
}

export default previews({
  harbour: () => harbour(),
  coral: () => harbour('珊瑚岛'),
  closed: { show: () => harbour('椰风岛', '前往合作'), after: 0.5 },
  belowVip: { before: withVip(0), show: () => openIslands('月光岛', 'V3前往合作') },
  locked: () => harbour('火山岛'),
  async harbourFed() {
    await openIslands('珊瑚岛');
    // 501 is the island opened by the touch above; bosses and followers told for another id would
    // not belong to the page in view.
    fed.tellBosses(501);
    fed.tellFollowed(501, 1);
  },

  picker: () => fed.openPicker(),
  pickerFed: () => picker(normal, 101),
  pickerCity: () => picker(city, 201),
  pickerPerson: () => picker(person, 401),

  plan: () => harbour('方案'),
  planFleet: () => withFleet('方案'),
  planCar: () => picker(normal, 101, '方案'),
  // Opens the plan on its own, without the harbour or the picker beneath it.
  planAlone: () => views().popView(PanelBanquetInfoView, [401, null, 0]),
  mates: { before: ({ role }) => fed.befriendAll(role), show: () => harbour('方案', '选择知己') },
  noMates: { before: ({ role }) => role.soulMates.pop(), show: () => harbour('方案', '选择知己') },
  // The island is chosen before the plan is opened, so the plan is for that island; `mates` and
  // `noMates` go straight from the harbour.
  matesRefuse: () => harbour('火山岛', '方案', '选择知己'),
  noShips: () => harbour('方案', '选择游艇'),
  ships: () => withFleet('方案', '选择游艇'),

  purchaseVip0: purchase(0),
  purchaseVip3: purchase(3),
  purchaseVip4: purchase(4),
  chanceItem: {
    before: ({ role }) => role.give(items(1001004, 2)),
    show: async () => touch((await picker(normal, 101)).btn_buy),
  },

  record: () => harbour('记录'),
  async recordFed() {
    await harbour('珊瑚岛', '记录');
    // The log is told only when its window is there to take it; `record` leaves this out and shows
    // the window without entries from here.
    await see(PopBossLog);
    fed.tellLog(501);
  },
  menuStranger: () => menu(false, 1),
  menuCaptain: () => menu(true, 0),
  invitation: () => views().popView(PopBossTeamInvite, [fed.guest(2)]),
});
