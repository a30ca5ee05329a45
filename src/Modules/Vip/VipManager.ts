import { getInstance, tell } from '../../Common';
import type { Picture, Sprite } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { CommonEnum } from '../Common/CommonEnum';
import { Global } from '../Common/Global';
import { MathUtil } from '../Common/MathUtil';
import { TimeUtil } from '../Common/time/TimeUtil';
import { config } from '../Config/ConfigManager';
import type { vip as VipRow, vip_card } from '../Config/Tables';
import { m_vip_info_toc, type p_vip } from '../Net/Proto';
import { superLevel, VipCard } from './cards';
import { PanelVip } from './View/PanelVip';

/** Who has given super VIP to a friend is rewarded on each of these days. */
const rewardDays = [1, 2, 3, 4, 5, 6, 7];

/** The player's VIP record, and what follows from it. */
export class VipManager extends BaseManager {
  static readonly cardIdSuper = VipCard.Super;
  static readonly cardIdExp1 = VipCard.Trial;
  static readonly cardIdExp2 = VipCard.SecondTrial;

  /** Its `vip` is null until the server has answered. */
  info = new m_vip_info_toc();
  /** The levels whose packs were asked for and not answered yet, oldest first: the replies name none. */
  askedPacks: number[] = [];
  /** The level and the card that the VIP screen shows. */
  chooseLev = 1;
  chooseCard: vip_card | null = config().GetConfigByIdAync('vip_card', VipCard.Super);

  /** Whether a card may be obtained now; with `red`, whether it is worth a red point. */
  static canBuy(id: number, red = false): 0 | 1 {
    if (id === VipCard.Super) return red ? 0 : 1;
    if (id !== VipCard.Trial || vips().NowVipLevel >= superLevel) return 0;
    const openLevel = config().GetConfigByIdAync('vip_card', id)?.open_lv ?? Infinity;
    // Who holds a card has had this one.
    return red && (Global.level < openLevel || vips().info.vip?.vip_card) ? 0 : 1;
  }

  // Levels

  get NowVipLevel(): number {
    return this.info.vip?.vip_lv ?? 0;
  }

  /** Null above the top level. */
  getVipByLev(lv: number): VipRow | null {
    return config().GetConfigByIdAync('vip', lv, 'level');
  }

  /** The level that so much experience has reached. */
  getVip(exp: number): VipRow | null {
    return this.levels.findLast(row => row.exp <= exp) ?? null;
  }

  /** The market's tax, in percent. */
  GetTax(): number {
    return (this.getVipByLev(this.NowVipLevel) ?? this.getVipByLev(0))?.rate ?? 0;
  }

  /** Shows a badge with this level, and none without VIP. */
  SetVipImg(node: Sprite | null | undefined, vipLev: number) {
    if (!node) return;
    node.visible = vipLev > 0;
    const image: Picture | null = node.childIfAny('ImageVip');
    if (image && vipLev > 0) image.skin = `MainUI/vip_0${TimeUtil.addZero(vipLev)}.png`;
  }

  SetSelfVipImg(node: Sprite | null | undefined) {
    this.SetVipImg(node, this.NowVipLevel);
  }

  /** Whether the pack of a level is still to be had. */
  canBuyAward(level: number): boolean {
    const { vip } = this.info;
    return !!vip && level > 0 && vip.vip_lv >= level && !MathUtil.getState(level, vip.buy_state);
  }

  vipShowRed(): boolean {
    const cards = config().GetConfigSync('vip_card') ?? [];
    return (
      this.levels.some(({ level }) => this.canBuyAward(level)) || cards.some(({ id }) => VipManager.canBuy(id, true))
    );
  }

  // Giving, and asking for it

  getGiveVipTime(): number {
    return this.info.vip?.give_time ?? 0;
  }

  /** Which day it is since the player gave super VIP, from 1; 0 for who hasn't. */
  canGetVipDay(): number {
    const given = this.getGiveVipTime();
    return given > 0 ? TimeUtil.getDayCount(given, Global.GetServerTime()) : 0;
  }

  /** Whether a day's reward is unclaimed, be that day there or not. */
  canGetAward(day: number): boolean {
    const { vip } = this.info;
    return !!vip && day > 0 && !MathUtil.getState(day, vip.get_give_state);
  }

  hasGetAllVipAward(): boolean {
    return !!this.info.vip && !rewardDays.some(day => this.canGetAward(day));
  }

  vipGetShowRed(): boolean {
    const today = this.canGetVipDay();
    return rewardDays.some(day => day <= today && this.canGetAward(day));
  }

  /** Seconds until the player may ask again; negative once that time has passed. */
  getAskVipLastTime(): number {
    const { vip } = this.info;
    return vip ? vip.next_ask_help_time - Global.GetServerTime() : 0;
  }

  // The record

  vipUpdateData(vip: p_vip | null) {
    this.info.vip = vip;
    this.updateView();
  }

  updateView() {
    PanelVip.updateView();
    tell(CommonEnum.EventKey_VipUpdate);
  }

  override CleanData() {
    this.info = new m_vip_info_toc();
    this.askedPacks = [];
  }

  private get levels(): VipRow[] {
    return config().GetConfigSync('vip') ?? [];
  }
}

export const vips = () => getInstance(VipManager);
