/*
 * Shows the treasure hunts, their shop and what a hunt brings. `visit` opens a page, feeds it a
 * record if there is one and then runs a last step; `result` uses that step to show the finds.
 * Entries spread its result to change the delay or add a `before`.
 */
import { AwardType, EnumHuntType } from '../../Modules/HuntTreasure/enums';
import { hunts } from '../../Modules/HuntTreasure/HuntTreasureManager';
import type { TreasureRecord } from '../../Modules/HuntTreasure/TreasureRecord';
import type { HuntPage } from '../../Modules/HuntTreasure/View/HuntPage';
import { feedHunt, finds, openHunt, showFinds } from '../huntTreasureSteps';
import { previews, touch } from '../preview';

const { Equip, HuntPrivate, HuntSuper } = EnumHuntType;

/** Without a record, as players find it. */
const visit = (type: EnumHuntType, record: Partial<TreasureRecord> | null, then?: (page: HuntPage) => unknown) => ({
  after: 2,
  // The record is fed only once the page is open, and the last step is awaited after it.
  async show() {
    const page = await openHunt(type);
    if (record) feedHunt(type, record);
    await then?.(page);
  },
});

/**
 * The same count goes into the record and the finds: `result(Equip, 24)` feeds 24 times and shows
 * 24 finds.
 */
const result = (type: EnumHuntType, times: number, awardType?: AwardType) =>
  visit(type, { times }, () => showFinds(type, finds(type, times), awardType));

export default previews({
  empty: visit(Equip, null),
  shut: { ...visit(HuntSuper, null), after: 0.1 },
  equipment: visit(Equip, { times: 23, free: true }),
  pastTheTiers: visit(Equip, { times: 120, state: true }, () => touch('我的记录')),
  private: visit(HuntPrivate, { times: 73 }),
  super: visit(HuntSuper, { times: 108 }),
  locked: { as: 'newcomer', show: () => hunts().OpenHuntView() },
  rules: visit(Equip, null, page => touch(page.BtnIntro.findChild('ClickArea'))),
  shop: visit(Equip, null, () => touch('积分商店')),
  fewPoints: { ...visit(Equip, null, () => touch('积分商店')), before: ({ role }) => role.pay([5, 1130]) },
  once: result(Equip, 1),
  tenTimes: result(HuntPrivate, 10),
  twoDozen: result(Equip, 24),
  fiftyTimes: result(HuntSuper, 50),
  special: result(HuntSuper, 1, AwardType.Special),
});
