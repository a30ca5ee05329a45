/*
 * Follows links in the running game and checks that each ends on the screen, tab or page where its
 * task is done. Those tests enter as the sample role, call OnLink and then look at the views,
 * which they share, so what one link left open has to be cleared or taken into account before the
 * next. The last test needs no game: it compares the links in the tips of goods with the shop
 * table.
 */
import { expect, test } from 'vitest';
import { row, tables } from '../../server/tables';
import { type ViewClass, views } from '../../src/Core/View/UIManager';
import type { Sprite } from '../../src/engine';
import { BillboardView } from '../../src/Modules/Billboard/View/BillboardView';
import { PanelCardView } from '../../src/Modules/Card/View/PanelCardView';
import { PanelChat } from '../../src/Modules/Chat/View/PanelChat';
import { links } from '../../src/Modules/Common/links/NavigateManager';
import { Panel_ConAndSoulMate } from '../../src/Modules/ConAndSoulMate/View/Panel_ConAndSoulMate';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { EnumViewType } from '../../src/Modules/Equipment/enums';
import { Panel_Equip } from '../../src/Modules/Equipment/View/Panel_Equip';
import { FriendView } from '../../src/Modules/Friend/View/FriendView';
import { PanelGrowMainView } from '../../src/Modules/GrowSys/View/PanelGrowMainView';
import { PanelGuild } from '../../src/Modules/Guild/View/PanelGuild';
import { CompanyView } from '../../src/Modules/JobAppointment/View/CompanyView';
import { NewPanelLuxuryCarView } from '../../src/Modules/LuxuryCar/View/NewPanelLuxuryCarView';
import { Mail_SystemMailView } from '../../src/Modules/Mail/View/Mail_SystemMailView';
import { PanelMarketView } from '../../src/Modules/Market/View/PanelMarketView';
import { PanelMatchSelect } from '../../src/Modules/Match/View/PanelMatchSelect';
import { PVEStageView } from '../../src/Modules/PVE/View/PVEStageView';
import { PanelRank } from '../../src/Modules/Rank/View/PanelRank';
import { PanelTalentFight } from '../../src/Modules/TalentFight/View/PanelTalentFight';
import { PanelTitlePromotion } from '../../src/Modules/Title/View/PanelTitlePromotion';
import { TrainView } from '../../src/Modules/Train/View/TrainView';
import { PanelWeal } from '../../src/Modules/Weal/View/PanelWeal';
import { PanelGiftBox } from '../../src/Modules/WebCast/View/PanelGiftBox';
import { PanelwebCastMain } from '../../src/Modules/WebCast/View/PanelwebCastMain';
import { PanelWebCastActivity } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivity';
import { PanelPrimp } from '../../src/Modules/WebCastPrimp/View/PanelPrimp';
import { mainLine } from '../../tables/road/mainLine';
import { enterAsSample } from '../entry';
import { pass, see } from '../game';

/** By link; those of the stages are played in the tests of the stages. */
const screens: Record<number, ViewClass> = {
  2: PanelWeal,
  3: PVEStageView,
  5: PanelCardView,
  7: Panel_ConAndSoulMate,
  8: NewPanelLuxuryCarView,
  9: PanelGrowMainView,
  10: Panel_Equip,
  11: Panel_Equip,
  12: Panel_Equip,
  13: Panel_Equip,
  14: Panel_Equip,
  15: PanelGuild,
  16: FriendView,
  19: TrainView,
  20: CompanyView,
  21: PanelPrimp,
  22: PanelwebCastMain,
  23: PanelWebCastActivity,
  28: BillboardView,
  29: PanelTalentFight,
  30: PanelMatchSelect,
  33: PanelTitlePromotion,
  60: PanelChat,
  61: PanelRank,
  62: PanelGiftBox,
  63: Mail_SystemMailView,
  64: PanelWeal,
  65: PanelCardView,
  66: Panel_Equip,
  67: Panel_Equip,
  68: Panel_Equip,
  70: PanelWebCastActivity,
  71: PanelMatchSelect,
  72: PanelMarketView,
};

test('the link of each main task opens the screen where it is done', async () => {
  await enterAsSample();
  const navigation = links();
  // The empty array drops links that are stages, and the Set has each remaining link followed
  // once, however many tasks share it.
  for (const link of new Set(mainLine.flatMap(({ link }) => (row('checkpoint', link) ? [] : link)))) {
    // Without a fresh start, a screen left by the link before could be taken for the result of
    // this one.
    views().closeAllPopViews();
    navigation.openScene('Scene_Main');
    await pass(1);
    navigation.OnLink(link);
    await pass(1);
    // Needed before the comparison below: with no entry and no view, undefined would equal
    // undefined and the link would pass.
    expect(screens, 'the links of main tasks and their screens').toHaveProperty(`${link}`);
    // A pop-up on top counts before the view beneath it. Comparing constructors accepts just the
    // listed class, not one derived from it.
    expect((views().popViewList.at(-1) ?? views().getCurrentView())?.constructor, `link ${link}`).toBe(screens[link]);
  }
});

test('a task for a certain show or contest opens the tab on which it is', async () => {
  await enterAsSample();
  const places = { showPlayed: ['live_type', PanelWebCastActivity], contestWon: ['match', PanelMatchSelect] } as const;
  for (const { deed, link } of mainLine) {
    // A deed such as "showPlayed:3" splits into the kind and the id of a row; one without an id
    // names no certain show or contest and is skipped.
    const [kind, id] = deed.split(':');
    if (!(kind in places && id)) continue;
    // The kind picks both the table in which the name is found and the screen that must show it.
    const [table, screen] = places[kind as keyof typeof places];
    links().OnLink(link);
    await see(row(table, Number(id))!.name, await see<Sprite>(screen));
    views().closeAllPopViews();
  }
});

test('a task to wear pieces opens their page, whichever was open last', async () => {
  await enterAsSample();
  // The order matters: link 11 leaves another page of the same panel open, so that link 10 has to
  // turn back to the pieces.
  for (const link of [11, 10]) {
    links().OnLink(link);
    await pass(1);
  }
  expect(equipment().curEquipViewType).toBe(EnumViewType.Equip);
});

test('goods whose tip leads to a shop are sold there', () => {
  /** By link: the shops of that screen. */
  const shops: Record<number, number[]> = { 50: [1, 2, 3, 40], 51: [3], 24: [11], 25: [27], 32: [10] };
  // Being sold for either sex is enough, since a row may hold different goods in id_boy and
  // id_girl.
  const isSold = (id: number, link: number) =>
    tables.shop.some(({ shop_id, id_boy, id_girl }) => shops[link].includes(shop_id) && [id_boy, id_girl].includes(id));
  // The link column holds a JSON list. Targets that aren't in shops are passed over, and one shop
  // that lacks the goods is enough to report them: with [50, 11] only 50 is looked at.
  const misled = tables.goods.filter(
    ({ id, type, link }) => type === 10 && JSON.parse(link || '[]').some((to: number) => shops[to] && !isSold(id, to)),
  );
  expect(misled.map(({ id, name, link }) => `${id} ${name} ${link}`)).toEqual([]);
});
