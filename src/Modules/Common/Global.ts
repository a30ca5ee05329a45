import { clock, storage } from '../../engine';
import type { p_role_attr, p_role_base } from '../Net/Proto';
import { GoodsType, Sex } from './enums';

/** What everyone needs to know of this run: the host, the server, the role and the time. */
export class Global {
  static IsWeiXin = false;
  static IsNative = false;
  static IsAndroidNative = false;
  static IsIosNative = false;
  static IsVerifyIosNative = false;
  /** The screen is as wide as a tablet's. */
  static IsPadRate = false;
  static IsIphoneX = false;
  static CodeVersion = '1.0.0101';
  /** 1: the layouts come from the archive "ui.zip". */
  static readonly UiLoadType = 1;

  static ServerId: number | null = null;
  /** Log in with a typed account name. */
  static AccLogin = false;

  static role_id = 0;
  static role_name = '';
  static level = 0;
  static role_base: p_role_base;
  static role_attr: p_role_attr;
  /** Remembered together with the server, before there is a role. */
  static roleSex = Sex.man;
  static readonly RoleMaxLev = 300;
  /** Characters in a chat message. */
  static readonly MAXSTRLING = 50;

  /** The names of gold, bound diamonds and diamonds. */
  static Money_1: string | null = null;
  static Money_2: string | null = null;
  static Money_3: string | null = null;

  /** Seconds, as last heard from the server. */
  static ServerTime = 0;
  /** How far the frame clock is ahead of the server's, in ms. */
  static TimeMinus = 0;
  /** Midnight of the day on which the server opened, in seconds. */
  static ServerOpenTime = 0;
  /** How far the server's clock is ahead of UTC, in seconds. Null: it is in the same time zone as the device. */
  private static zone: number | null = null;

  static SetServerTime(seconds: number) {
    Global.ServerTime = seconds;
    Global.TimeMinus = clock.now - seconds * 1000;
  }

  static GetServerTime() {
    return Math.floor(Global.GetServerTimeMs() / 1000);
  }

  static GetServerTimeMs() {
    return clock.now - Global.TimeMinus;
  }

  static ServerTimeToFrameTime(seconds: number) {
    return seconds * 1000 + Global.TimeMinus;
  }

  /** It is whole days of 24 hours before the server's last midnight, which tells its time zone. */
  static SetServerOpenTime(seconds: number) {
    Global.ServerOpenTime = seconds;
    const sinceMidnight = (Global.GetServerTime() - seconds) % day;
    Global.zone = zoneWithMidnight(Global.GetServerTime() - sinceMidnight);
  }

  /** The server's date and time of day, as local time: for all that it opens or renews by its own clock. */
  static GetServerDate(seconds = Global.GetServerTime()) {
    return new Date((seconds + (Global.zone === null ? 0 : Global.zone - deviceZone(seconds))) * 1000);
  }

  /** 1 on the day of the opening. */
  static getServerOpenDay() {
    return Math.ceil((Global.ServerTime - Global.ServerOpenTime) / day);
  }

  /** 1 on the day on which the role was created, by the server's calendar. */
  static getCreateDay() {
    const zone = Global.zone ?? deviceZone(Global.GetServerTime());
    const today = Math.ceil((Global.GetServerTime() + zone) / day);
    return today - Math.floor((Global.role_base.create_time + zone) / day);
  }

  static IsMoneyEnough(goodsType: number, amount: number) {
    return goodsType in purses && amount <= Global.MoneyByType(goodsType);
  }

  static MoneyByType(goodsType: number): number {
    const purse = purses[goodsType];
    return purse ? Global.role_attr[purse] : 0;
  }

  static SaveNativeWithRoleID(key: string, value: string | number) {
    storage.set(`${Global.role_id}#${key}`, String(value));
  }

  static GetNativeWithRoleID(key: string) {
    return storage.get(`${Global.role_id}#${key}`);
  }

  static get isMan() {
    return Global.role_base.sex == Sex.man;
  }
}

const day = 86400;

/** How far the device's clock is ahead of UTC at a time. It may have summer time. */
const deviceZone = (time: number) => -60 * new Date(time * 1000).getTimezoneOffset();

function zoneWithMidnight(midnight: number) {
  if ((midnight + deviceZone(midnight)) % day === 0) return null;
  const eastward = (day - (midnight % day)) % day;
  // Zones reach from 11 hours behind UTC to 13 ahead of it, but for a few islands.
  return eastward > 13 * 3600 ? eastward - day : eastward;
}

const purses: Record<number, 'diamond' | 'gold' | 'diamond_white' | 'score' | 'wish'> = {
  [GoodsType.BidDiamond]: 'diamond',
  [GoodsType.Gold]: 'gold',
  [GoodsType.Diamond]: 'diamond_white',
  [GoodsType.Score]: 'score',
  [GoodsType.Wish]: 'wish',
};
