/*
 * Shows the VIP, investment and daily pay views for roles with different histories. `visit` joins
 * the parts: a function that prepares the role before the visit, the icon to touch, and the texts
 * to touch after it. The small functions below are those preparations, and some take numbers and
 * return the function.
 */
import type { Role } from '../../../server/Role';
import { set } from '../../engine';
import { GoodsType } from '../../Modules/Common/enums';
import { icons } from '../../Modules/Common/links/icons';
import { GiftViewData } from '../../Modules/Gift/GiftViewData';
import { PopViewGift } from '../../Modules/Gift/PopViewGift';
import { askingLevel } from '../../Modules/Vip/cards';
import { testView } from '../../Modules/Vip/View/testView';
import { type Preview, pass, previews, see, touch, touchIcon, views } from '../preview';

/**
 * In seconds, the unit of the role's times.
 */
const day = 86400;

/** Opens a feature for a role that `prepare` has changed, and touches these texts. */
const visit = (icon: string, prepare: (role: Role) => unknown, ...taps: string[]): Preview => ({
  before: ({ role }) => prepare(role),
  async show() {
    await touchIcon(icon);
    // One after another, as each text may appear only through the touch before it; without texts
    // the view is just opened.
    for (const text of taps) await touch(text);
  },
});

const asItIs = () => {};
const withoutCard = (role: Role) => set(role.vip, { exp: 0, card: 0 });
const paying = (diamonds: number) => (role: Role) => role.did('recharged', diamonds);

/**
 * Dates the gift back by whole days and marks the rewards from 1 to `claimed` as taken. With (2,
 * 1) the gift lies 172800 seconds back and only reward 1 is taken; with 0 claimed the loop would
 * mark none.
 */
function havingGiven(days: number, claimed: number) {
  return (role: Role) => {
    role.did('recharged', 6500);
    role.vip.gaveAt = role.now - days * day;
    for (let n = 1; n <= claimed; n++) role.did(`vipGiverReward:${n}`);
  };
}

function waitingToAsk(role: Role) {
  role.friends = [];
  // The last plea lies 3700 seconds back, just over an hour.
  role.vip.askedAt = role.now - 3700;
  role.did('vipPack:3');
}

function withoutFriends(role: Role) {
  role.friends = [];
  role.did('recharged', 1500);
}

function withLevelPlan(role: Role) {
  // All four low bits of `state` are set, which makes 15.
  role.plans.diamond = { type: 1, boughtAt: role.now, state: 0b1111 };
  role.give([GoodsType.BidDiamond, 1100]);
}

export default previews({
  offer: visit(icons.Icon_Vip, withoutCard),
  trial: visit(icons.Icon_Vip, withoutCard, 'VIP体验卡'),
  member: visit(icons.Icon_Vip, asItIs),
  asked: visit(icons.Icon_Vip, waitingToAsk),
  /** A friend has read the plea. */
  received: {
    before({ role }) {
      // Exactly the level the client's own constant asks for, so the entry follows if that
      // changes.
      role.base.level = askingLevel;
    },
    async show() {
      await touchIcon(icons.Icon_Vip);
      await touch('求赠送');
      // The friend's answer takes a while, so the thanks are looked for only after 31 seconds.
      await pass(31);
      await see(/快速答谢/);
    },
    after: 4,
  },
  giver: visit(icons.Icon_Vip, havingGiven(2, 1)),
  top: visit(icons.Icon_Vip, role => [havingGiven(9, 7)(role), role.did('recharged', 50000)]),
  give: visit(icons.Icon_Vip, paying(1500), '赠送至尊VIP'),
  giveToNobody: visit(icons.Icon_Vip, withoutFriends, '赠送至尊VIP'),
  thanks: visit(icons.Icon_Vip, havingGiven(5, 5), '领 取'),

  monthPlan: visit(icons.Icon_Invest, asItIs),
  levelPlan: visit(icons.Icon_Invest, asItIs, '等级投资'),
  levelPlanHeld: visit(icons.Icon_Invest, withLevelPlan, '等级投资'),
  dailyPacks: visit(icons.Icon_DailyPay, role => role.did('packBought:102')),

  async giftOffer() {
    views().popView(PopViewGift, [new GiftViewData()]);
    // The popup is opened with fresh gift data and told to draw itself once it is on screen.
    (await see(PopViewGift)).UpdateView();
  },
  async controls() {
    views().popView(testView);
    await touch('Tab_2');
  },
});
