/*
 * Describes named states of the welfare centre and of the two recharge panels. An entry is a
 * function that takes the steps at once, or an object whose before changes the role and whose show
 * then opens the screen. Tabs are reached through openWelfare, the recharge panels mostly through
 * their icons.
 */
import type { Role } from '../../../server/Role';
import { set } from '../../engine';
import { icons } from '../../Modules/Common/links/icons';
import { p_kvi } from '../../Modules/Net/Proto';
import { WealType } from '../../Modules/Weal/enums';
import { PanelFirstRechargeView } from '../../Modules/Weal/View/PanelFirstRechargeView';
import { weal } from '../../Modules/Weal/WealManager';
import { previews, touch, touchIcon, views } from '../preview';
import { leapTo, openWelfare } from '../wealSteps';

const pay = (role: Role, yuan: number) => role.server.rules.commands.pay(role, yuan);
const openOffer = () => touchIcon(icons.Icon_FirstPay);
const openCharge = () => touchIcon(icons.Icon_Charge);

/**
 * The outer call only fixes the day; the steps run when the returned function is called.
 * loginGift(3) opens the tab and touches the text "3", looked for within list71.
 */
const loginGift = (day: number) => async () => touch(String(day), (await openWelfare('七天登录')).list71);

export default previews({
  signIn: {
    // Days 4 and 7 are missing from the list and show moves on to 11 January, so there are two
    // gaps before a day that is not signed yet.
    before: ({ role }) => set(role.welfare, { signed: [1, 2, 3, 5, 6, 8, 9, 10], signPrizes: [1] }),
    async show({ server }) {
      await leapTo(server, 11, 12);
      await openWelfare();
    },
  },
  signedIn: { before: ({ role }) => role.welfare.signed.push(1), show: () => openWelfare() },
  levels: () => openWelfare('等级礼包'),
  firstDay: {
    before: ({ role }) => set(role.welfare, { loginDays: 1, loginGifts: [] }),
    show: () => openWelfare('七天登录'),
  },
  fourthDay: () => openWelfare('七天登录'),
  takenDay: loginGift(3),
  lastDay: loginGift(7),
  totalPay: { before: ({ role }) => pay(role, 68), show: () => openWelfare('累计充值') },
  lunch: () => openWelfare('在线体力'),
  async eating() {
    await touch('领取', await openWelfare('在线体力'));
  },
  async supper({ role, server }) {
    // Recorded before the clock goes to 21:30 on 1 January, so the screen opens with this meal
    // already eaten.
    role.did('mealEaten:1');
    await leapTo(server, 1, 21, 30);
    await openWelfare('在线体力');
  },
  giftCode: () => openWelfare('礼包兑换'),
  /** No tab leads there. */
  async notice() {
    const centre = await openWelfare();
    // The slot has to hold the notice type before OnSwitch is called with that slot's index.
    centre.curPackType[0] = WealType.notice;
    centre.OnSwitch(0);
  },

  firstRecharge: openOffer,
  firstRechargePaid: { before: ({ role }) => pay(role, 6), show: openOffer },
  firstRechargeTaken: {
    before({ role }) {
      pay(role, 6);
      role.rechargeRewards.first = true;
    },
    show: () => views().popView(PanelFirstRechargeView),
  },

  charge: openCharge,
  chargePaid: { before: ({ role }) => pay(role, 30), show: openCharge },
  /** Our server sends the awards by letter at once; another may let them wait. */
  chargeWaiting() {
    // Makes two records with the values 1 and 0, in this order.
    const days = [1, 0].map(value => set(new p_kvi(), { value }));
    // Changes the client's own data, which must have arrived by now, and does so before the panel
    // is opened.
    set(weal().rechargeData!, { last_day_diamond: 500, acc3day_reward_flags: days });
    return openCharge();
  },
});
