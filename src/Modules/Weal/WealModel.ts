/*
 * Sends the player's requests and writes the replies into the state that `weal()` holds. The
 * request methods only build a message; stored state changes in the reply handlers. Info replies
 * replace a whole record, and most claim replies bring a new mask, which is compared with the
 * stored one to learn which awards to show. The record must therefore have come before a claim is
 * answered, or the reply is dropped. Gift replies end with `updateView`, recharge data is
 * announced by an event, and meals go through `SetEnergyStates`.
 */
import { tell } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { BaseModel } from '../../Manager/BaseModel';
import { CommonEnum } from '../Common/CommonEnum';
import { MathUtil } from '../Common/MathUtil';
import { commonValue } from '../Config/commonValue';
import { rowsOf } from '../Config/rowsOf';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, send, sendInTurn } from '../Net/send';
import { CommonItem } from '../Package/View/CommonItem';
import { player } from '../Player/PlayerManager';
import { AwardsTip } from '../TipAlert/AwardsTip';
import { Tips } from '../TipAlert/Tips';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { vips } from '../Vip/VipManager';
import { itemsOf } from './gifts';
import { PanelFirstRechargeView } from './View/PanelFirstRechargeView';
import { PanelWeal } from './View/PanelWeal';
import { weal } from './WealManager';

/** The row of `Common` with the words for a meal that was eaten. */
const mealTip = 168;

/** A reply brings the whole new mask: what it has claimed are the rows whose bits are new. */
function newlyClaimed<Row extends { id: number }>(rows: readonly Row[], before: number, after: number, idOfBit0 = 0) {
  // Holds the numbers of the bits that differ. From 1 to 3 that is bit 1: the row with id 1, or
  // with id 2 if `idOfBit0` is 1.
  const bits = MathUtil.getXOR(before, after);
  return rows.filter(({ id }) => bits.includes(id - idOfBit0));
}

/** Speaks to the server about sign-ins, gifts, recharge rewards, meals and gift codes. */
export class WealModel extends BaseModel {
  /**
   * Claims and codes are registered with `onSuccess`, plain data with `AddTocHandle`. No claim
   * handler below checks for a failure itself.
   */
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_gift_info_toc, this.m_gift_info_toc);
    this.AddTocHandle(ProtoId.m_gift_info_level_toc, this.m_gift_info_level_toc);
    this.onSuccess(ProtoId.m_gift_signin_toc, this.m_gift_signin_toc);
    this.onSuccess(ProtoId.m_gift_signin_total_toc, this.m_gift_signin_total_toc);
    this.onSuccess(ProtoId.m_gift_seven_day_toc, this.m_gift_seven_day_toc);
    this.onSuccess(ProtoId.m_gift_level_toc, this.m_gift_level_toc);
    this.onSuccess(ProtoId.m_gift_notice_toc, this.m_gift_notice_toc);
    this.AddTocHandle(ProtoId.m_pay_get_info_toc, this.getRechargeDataToc);
    this.onSuccess(ProtoId.m_pay_first_pay_toc, this.getFirstRechargeToc);
    this.onSuccess(ProtoId.m_pay_gain_pay_toc, this.getTotalRechargeToc);
    this.AddTocHandle(ProtoId.m_common_daily_energy_info_toc, this.dailyEnergyInfoToc);
    this.onSuccess(ProtoId.m_common_daily_energy_get_toc, this.dailyEnergyGetToc);
    this.onSuccess(ProtoId.m_party_cdkey_toc, this.partyCdkeyToc);
  }

  m_gift_info_tos() {
    send(new proto.m_gift_info_tos());
  }

  m_gift_info_level_tos() {
    send(new proto.m_gift_info_level_tos());
  }

  m_gift_signin_tos() {
    act(new proto.m_gift_signin_tos());
  }

  m_gift_signin_total_tos(id: number) {
    sendInTurn(new proto.m_gift_signin_total_tos(), { id });
  }

  m_gift_seven_day_tos(id: number) {
    sendInTurn(new proto.m_gift_seven_day_tos(), { id });
  }

  m_gift_level_tos(id: number) {
    sendInTurn(new proto.m_gift_level_tos(), { id });
  }

  m_gift_notice_tos() {
    act(new proto.m_gift_notice_tos());
  }

  getRechargeDataTos() {
    send(new proto.m_pay_get_info_tos());
  }

  getFirstRechargeTos() {
    act(new proto.m_pay_first_pay_tos());
  }

  /**
   * The tier is named by its `pos`, the value that `totalPayState` looks for among the claimed
   * flags, not by its row id.
   */
  getTotalRechargeTos(pos: number) {
    sendInTurn(new proto.m_pay_gain_pay_tos(), { pos });
  }

  DailyEnergyInfoTos() {
    send(new proto.m_common_daily_energy_info_tos());
  }

  /** `is_buy`: the meal was missed, and costs diamonds. */
  DailyEnergyGetTos(key: number, is_buy: boolean) {
    act(new proto.m_common_daily_energy_get_tos(), { key, is_buy });
  }

  partyCdkeyTos(cdkey: string) {
    act(new proto.m_party_cdkey_tos(), { cdkey });
  }

  // Gifts

  private m_gift_info_toc(info: proto.m_gift_info_toc) {
    // Goes through `setInfo` because the time of arrival must be kept too: `isInfoOutdated`
    // compares it with the server's present day.
    weal().setInfo(info);
    weal().updateView();
  }

  private m_gift_info_level_toc(level: proto.m_gift_info_level_toc) {
    // `ShowRedPoint` stays false until both this record and the gift info are there, so either
    // reply may come first.
    weal().level = level;
    weal().updateView();
  }

  private m_gift_signin_toc({ state }: proto.m_gift_signin_toc) {
    const { info } = weal();
    // Without a stored mask there is nothing to compare with.
    if (!info) return;
    // Bit 0 stands for day 1, hence the offset of 1: a mask going from 3 to 7 has bit 2 new, which
    // is the row with id 3.
    for (const { items, vip, mul } of newlyClaimed(rowsOf('signin'), info.signin, state, 1)) {
      const award = CommonItem.getAwardByArray(items);
      if (!award) continue;
      // A `vip` of 0 means that the day has no VIP bonus. With `vip` 2, `mul` 2 and a count of 50,
      // level 2 sees 100 and level 1 sees 50.
      if (vip > 0 && vips().NowVipLevel >= vip) award.count *= mul;
      AwardsTip.ShowPanel([award]);
    }
    // Stored only after the loop: set earlier, the mask would be compared with itself and no award
    // would show. The refresh comes last, as red points are counted from the stored mask.
    info.signin = state;
    weal().updateView();
  }

  private m_gift_signin_total_toc({ total }: proto.m_gift_signin_total_toc) {
    const { info } = weal();
    if (!info) return;
    for (const row of newlyClaimed(rowsOf('signin_total'), info.signin_total, total))
      AwardsTip.ShowAward(row.items, false);
    info.signin_total = total;
    weal().updateView();
  }

  private m_gift_seven_day_toc({ state }: proto.m_gift_seven_day_toc) {
    const { info } = weal();
    if (!info) return;
    for (const row of newlyClaimed(rowsOf('gift_seven'), info.seven_day, state)) AwardsTip.ShowAward(itemsOf(row));
    // The flag sits on the class, so it is raised even when no welfare centre is open.
    PanelWeal.next7 = true;
    info.seven_day = state;
    weal().updateView();
  }

  private m_gift_level_toc({ state, left }: proto.m_gift_level_toc) {
    const { level } = weal();
    if (!level) return;
    for (const row of newlyClaimed(rowsOf('gift_level'), level.state, state)) AwardsTip.ShowAward(itemsOf(row));
    level.state = state;
    // Stock must be renewed together with the mask, since `getRedLev` passes over gifts with 0
    // left.
    level.left = left;
    weal().updateView();
  }

  private m_gift_notice_toc({ state }: proto.m_gift_notice_toc) {
    const { info } = weal();
    if (!info) return;
    info.notice = state;
    // The notice has a single gift and no mask, so its award is shown without a comparison.
    AwardsTip.ShowAward(weal().notice?.items ?? []);
    weal().updateView();
  }

  private partyCdkeyToc({ awards }: proto.m_party_cdkey_toc) {
    if (awards.length) player().ShowAwardsTip(awards);
  }

  // Recharging

  private getRechargeDataToc({ data }: proto.m_pay_get_info_toc) {
    // A reply without data leaves the last known data in place.
    if (!data) return;
    weal().rechargeData = data;
    // Told only after storing, so that listeners find the new data.
    tell(CommonEnum.EventKey_RechargeAwardUpdate);
  }

  private getFirstRechargeToc({ awards }: proto.m_pay_first_pay_toc) {
    const { rechargeData } = weal();
    // Marked here without waiting for new recharge data: `firstChargeShow` is true only while the
    // flag is 0, so it is already false when the buttons are refreshed below.
    if (rechargeData) rechargeData.first_pay_reward_flag = 1;
    views().closeView2(PanelFirstRechargeView);
    player().ShowAwardsTip(awards);
    upperPanel().UpdateSystemBtnShow();
  }

  /** The tier's flag comes with the next recharge data. */
  private getTotalRechargeToc({ awards }: proto.m_pay_gain_pay_toc) {
    player().ShowAwardsTip(awards);
  }

  // Meals

  private dailyEnergyInfoToc({ states }: proto.m_common_daily_energy_info_toc) {
    weal().SetEnergyStates(states);
  }

  private dailyEnergyGetToc({ key, states }: proto.m_common_daily_energy_get_toc) {
    Tips.ShowTip(commonValue(mealTip) ?? '');
    // States are merged by key, so meals that the reply doesn't name keep theirs; `key` tells the
    // open screen which meal was eaten.
    weal().SetEnergyStates(states, key);
  }
}
