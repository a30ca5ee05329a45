/*
 * Leads previews and tests through the treasure hunt, either by touching the real screens or by
 * feeding the manager made-up data. Prizes are picked from the hunt's own configuration by a fixed
 * rule, so the same call gives the same picks as long as the configuration stays the same. Those
 * picks also fill the history of a record, which is written straight into the manager and then
 * announced by an event. The result popup takes its awards from the caller and needs the points
 * from before the hunt to be set first.
 */
import { range } from '../../tables/make';
import { tell } from '../Common';
import { views } from '../Core/View/UIManager';
import { Global } from '../Modules/Common/Global';
import { icons } from '../Modules/Common/links/icons';
import { AwardType, EnumHuntType } from '../Modules/HuntTreasure/enums';
import { HuntTreasureManager, hunts } from '../Modules/HuntTreasure/HuntTreasureManager';
import type { TreasureRecord } from '../Modules/HuntTreasure/TreasureRecord';
import { Panel_huntTreasure } from '../Modules/HuntTreasure/View/Panel_huntTreasure';
import { PopView_Award } from '../Modules/HuntTreasure/View/PopView_Award';
import type { p_awards } from '../Modules/Net/Proto';
import { CommonItem } from '../Modules/Package/View/CommonItem';
import { see, touch, touchIcon, until } from './play';

const finders = ['小雨', '半糖去冰', '夜航星', '阿哲不熬夜', '桃桃'];

/** From the city to the page of a hunt. */
export async function openHunt(type = EnumHuntType.Equip) {
  await touchIcon(icons.Icon_HuntTreasure);
  const shell = await see(Panel_huntTreasure);
  await touch(hunts().huntBtns.get(type)?.btnName ?? '', shell.ListViewType);
  return until(() => shell.ChildView);
}

/** What so many hunts bring: all prizes in turn, mixed. */
export function finds(type: EnumHuntType, count: number) {
  const prizes = hunts().GetHuntCfg(type)?.items ?? [];
  // A stride of 3 mixes the prizes, and the added tenth shifts each further round of ten. With 10
  // prizes the picks run 0, 3, 6, 9, 2, 5, 8, 1, 4, 7, and the eleventh is 31 % 10 = 1.
  return CommonItem.getAwards(range(0, count - 1).map(i => prizes[(3 * i + Math.floor(i / 10)) % prizes.length]));
}

/** A record, as if a server had sent it. */
export function feedHunt(type: EnumHuntType, changes: Partial<TreasureRecord> = {}) {
  const now = Math.floor(Global.GetServerTime());
  // Newest first, each find 437 seconds older than the one before. There are eight finds but five
  // names, so the sixth find has the first name again.
  const history = finds(type, 8).map((awards, i) => ({
    time: now - 437 * i,
    name: finders[i % finders.length],
    awards,
  }));
  // The player's own history is the fourth to sixth entry of the world's. Changes come last and
  // replace any of these defaults.
  const record = { times: 0, free: false, state: false, world_his: history, my_his: history.slice(3, 6), ...changes };
  hunts()._p_treasures.set(type, record);
  hunts().UpdateEquipHuntMinAward();
  // Told last, so that listeners find the new record and the updated minimum award.
  tell(HuntTreasureManager.EventTreasureInfoUpdate, [type]);
}

/** The result of a hunt, with a point for each prize. */
export function showFinds(type: EnumHuntType, awards: p_awards[], awardType = AwardType.Hunt) {
  // Must precede the popup. With 50 points and 10 awards, the value from before the hunt becomes
  // 40.
  hunts().preIntegration = hunts().points - awards.length;
  views().popView(PopView_Award, [awards, awardType, type]);
  return see(PopView_Award);
}
