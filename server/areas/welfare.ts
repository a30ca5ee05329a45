import { set } from '../../src/engine';
import { GoodsType, Sex } from '../../src/Modules/Common/enums';
import type { gift_level, gift_seven } from '../../src/Modules/Config/Tables';
import { giftDays } from '../../src/Modules/Weal/enums';
import { area, refuse } from '../area';
import { playersIn } from '../players';
import type { Role } from '../Role';
import type { Realm } from '../realms';
import { row, tables } from '../tables';
import { daysBetween } from '../time';
import { payForDiamonds } from './charge';
import { vipOf } from './vip';

declare module '../Role' {
  interface Role {
    welfare: {
      /** The days of this month, and the rows of `signin_total` claimed in it. */
      signed: number[];
      signPrizes: number[];
      loginDays: number;
      /** Claimed rows of `gift_seven` and `gift_level`. */
      loginGifts: number[];
      levelGifts: number[];
      notice: boolean;
      codes: string[];
    };
  }
}

declare module '../deeds' {
  interface Deeds {
    signedIn: true;
  }
}

/** Each role can use each once, in capitals or not. */
const giftCodes = new Map<string, (role: Role) => ReturnType<Role['give']>>([
  ['STAR666', role => role.give([GoodsType.BidDiamond, 66], [GoodsType.Gold, 66666])],
  ['LIVE888', role => role.give([GoodsType.Prop, 1010001, 8])],
  // A browser can't pay.
  ['PAY30', role => payForDiamonds(role, 30)],
]);

/** The highest level gifts go to the first who get there. */
const stocks: Record<number, number | undefined> = { 4: 200, 5: 100, 6: 50 };
const unlimited = -1;

const mask = (bits: number[]) => bits.reduce((all, bit) => all | (1 << bit), 0);
const dateOf = (time: number) => new Date(time * 1000);
const monthOf = (time: number) => dateOf(time).getFullYear() * 12 + dateOf(time).getMonth();
const ageOf = (role: Role) => daysBetween(role.base.create_time ?? role.now, role.now);
const itemsOf = (role: Role, gift: gift_level | gift_seven) =>
  role.base.sex === Sex.girl ? gift.items_girl : gift.items_boy;

const info = (role: Role) => ({
  signin: mask(role.welfare.signed.map(day => day - 1)),
  signin_total: mask(role.welfare.signPrizes),
  seven_day: mask(role.welfare.loginGifts),
  open_day: ageOf(role),
  login_day: role.welfare.loginDays,
  notice: role.welfare.notice,
});

function stockOf(realm: Realm, id: number) {
  const stock = stocks[id];
  const takers = playersIn(realm).filter(role => role.welfare.levelGifts.includes(id));
  return stock === undefined ? unlimited : Math.max(0, stock - takers.length);
}

const levelInfo = (role: Role) => ({
  state: mask(role.welfare.levelGifts),
  left: tables.gift_level.map(({ id }) => ({ key: id, value: stockOf(role, id) })),
});

function claimLoginGifts(role: Role) {
  const { loginDays, loginGifts } = role.welfare;
  const gifts = tables.gift_seven.filter(({ id }) => id <= loginDays && !loginGifts.includes(id));
  loginGifts.push(...gifts.map(({ id }) => id));
  return gifts.flatMap(gift => itemsOf(role, gift));
}

function claimSignPrizes({ welfare: { signed, signPrizes } }: Role) {
  const prizes = tables.signin_total.filter(({ id, day }) => day <= signed.length && !signPrizes.includes(id));
  signPrizes.push(...prizes.map(({ id }) => id));
  return prizes.map(({ items }) => items);
}

/** Signing in, the gifts for logins and levels, and gift codes. */
export default area({
  begin(role) {
    const age = ageOf(role);
    const today = dateOf(role.now).getDate();
    role.welfare = {
      signed: tables.signin.map(({ id }) => id).filter(day => day < today && day >= today - age),
      signPrizes: [],
      loginDays: age + 1,
      loginGifts: tables.gift_seven.map(({ id }) => id).filter(day => day <= age),
      levelGifts: role.sample ? [1, 2, 3] : [],
      notice: false,
      codes: [],
    };
  },

  unclaimed: (role, before) => [
    ['七天登录', ageOf(role) < giftDays ? [] : claimLoginGifts(role)],
    ['签到', monthOf(before) === monthOf(role.now) ? [] : claimSignPrizes(role)],
  ],

  newDay(role, before) {
    if (ageOf(role) < giftDays) role.welfare.loginDays++;
    if (monthOf(before) !== monthOf(role.now)) set(role.welfare, { signed: [], signPrizes: [] });
    role.push('m_gift_info_toc', info(role));
  },

  m_gift_info_tos: info,
  m_gift_info_level_tos: levelInfo,

  m_gift_signin_tos(role) {
    const today = row('signin', dateOf(role.now).getDate());
    if (!today) return refuse('条件未达成');
    const { id, items, vip, mul } = today;
    if (role.welfare.signed.includes(id)) return refuse('今天已经签过到了');
    role.welfare.signed.push(id);
    const times = vip > 0 && vipOf(role).level >= vip ? mul : 1;
    role.give(items.with(-1, items[items.length - 1] * times));
    role.did('signedIn');
    return { state: info(role).signin };
  },

  m_gift_signin_total_tos(role, { id }) {
    const { signed, signPrizes } = role.welfare;
    const prize = row('signin_total', id);
    if (!prize || prize.day > signed.length) return refuse('条件未达成');
    if (signPrizes.includes(id)) return refuse('这份礼物已经领过了');
    signPrizes.push(id);
    role.give(prize.items);
    return { total: mask(signPrizes) };
  },

  m_gift_seven_day_tos(role, { id }) {
    const { loginDays, loginGifts } = role.welfare;
    const gift = row('gift_seven', id);
    if (ageOf(role) >= giftDays) return refuse('七天登录已经结束了');
    if (!gift || id > loginDays) return refuse('登录天数还不够');
    if (loginGifts.includes(id)) return refuse('这份礼物已经领过了');
    loginGifts.push(id);
    role.give(...itemsOf(role, gift));
    return { state: mask(loginGifts) };
  },

  m_gift_level_tos(role, { id }) {
    const gift = row('gift_level', id);
    if (!gift || role.base.level < gift.level) return refuse('等级不足');
    if (role.welfare.levelGifts.includes(id)) return refuse('这份礼物已经领过了');
    if (!stockOf(role, id)) return refuse('来晚一步，礼包已经领完了');
    role.welfare.levelGifts.push(id);
    role.give(...itemsOf(role, gift));
    return levelInfo(role);
  },

  m_gift_notice_tos(role) {
    if (role.welfare.notice) return refuse('这份礼物已经领过了');
    role.welfare.notice = true;
    role.give(...tables.gift_notice[0].items);
    return { state: true };
  },

  m_party_cdkey_tos(role, { cdkey }) {
    const code = cdkey.trim().toUpperCase();
    const redeem = giftCodes.get(code);
    if (!redeem) return refuse('兑换码无效');
    if (role.welfare.codes.includes(code)) return refuse('这个兑换码已经用过了');
    role.welfare.codes.push(code);
    return { awards: redeem(role) };
  },
});
