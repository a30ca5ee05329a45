import { bus, getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { clock } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { billboard } from '../../Config/Tables';
import { growth } from '../../GrowSys/GrowSysManager';
import type { p_occupy_info } from '../../Net/Proto';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { slots } from '../BillboardManager';
import { BillboardModel } from '../BillboardModel';
import { SlotAward } from '../enums';
import { capOf, coinsIn, grown, heldFor, hourlyRate } from '../slots';
import { SlotCountdowns } from './SlotCountdowns';

/** Milliseconds between two claims. */
const claimPause = 700;

/** One slot: the player contests it here, or claims what their own has yielded. */
export class BillboardInfoView extends ui.Billboard.Panel_BillboardInfoUI {
  private info: p_occupy_info;
  private row: billboard;
  private toldIncome = 0;
  /** When the income was told, or claimed. */
  private incomeSince = 0;
  private lastClaim = 0;
  private countdowns = new SlotCountdowns(this.timer, () => this.showCountdowns());

  override onInit(info: p_occupy_info, row: billboard) {
    this.info = info;
    this.row = row;
    this.btn_close.on('click', this, this.close, [true]);
    this.okBtn.on('click', this, this.contest);
    this.getBtn.on('click', this, this.claim);
    if (this.isOwn) this.takeTheStage();
  }

  override onShow() {
    const { info, row, isOwn } = this;
    this.labTitle.text = row.name;
    this.getBtn.visible = this.incomeBox.visible = isOwn;
    this.okBtn.visible = this.costBox.visible = !isOwn;
    this.labWin.visible = !isOwn && !!info.role_id;
    this.labRule.visible = !info.role_id;
    this.coinName.text = isOwn ? '当前收益:' : '金币产率:';
    this.consumeTxt.text = `X${row.consume}`;
    this.showHolder();
    this.showChallenger();
    this.countdowns.start(isOwn ? null : info);
    if (!isOwn) this.labCoin.text = hourlyRate(row);
    else {
      this.countFrom(coinsIn(info.product));
      bus().on(CommonEnum.EventKey_BillboardGetAward, this, () => this.countFrom(0));
    }
    this.goOn();
    this.timer.every(1000, this, this.goOn);
  }

  /** What changes while it is open. */
  private goOn() {
    if (this.isOwn && slots().ownSlot !== this.row) return this.showTaker();
    const { role_id, capture } = this.info;
    this.captureTime.text = role_id ? heldFor(capture) : '尚未占领';
    this.showLoss();
    if (this.isOwn) this.showIncome();
  }

  /** The slot has just been lost. */
  private showTaker() {
    this.timer.stop(this, this.goOn);
    slots().getOccupyInfo(this.row.id, this);
  }

  private showHolder() {
    const { role_id, name, power, vip, head } = this.info;
    this.hasRoleBox.visible = !!role_id;
    this.noRoleBox.visible = !role_id;
    this.captureTime.color = role_id ? '#28fd87' : '#ffffff';
    this.needPower.text = this.row.power;
    this.labName.text = name;
    this.renqiTxt.text = power;
    this.vipLevel.text = vip > 0 ? `V${vip}` : '';
    loadPicture(this.imgHead, head);
  }

  private showChallenger() {
    loadPicture(this.myHead, Global.role_base.picture);
    this.myName.text = Global.role_name;
    this.myPower.text = growth().fightPoint;
    this.myPower.color = this.isStrongEnough ? '#6cf47f' : '#ff8a8a';
  }

  /** The slot is the player's own, so there is no opponent: the holder stands in the middle. */
  private takeTheStage() {
    this.hasRoleBox.x = (this.myBox.x + this.hasRoleBox.x) / 2;
    this.myBox.visible = this.versus.visible = false;
  }

  private get isOwn() {
    return this.info.role_id === Global.role_id;
  }

  private get isStrongEnough() {
    return growth().fightPoint >= (this.info.power || this.row.power);
  }

  private countFrom(income: number) {
    this.toldIncome = income;
    this.incomeSince = Global.GetServerTime();
    this.showIncome();
  }

  private get income() {
    return grown(this.toldIncome, this.incomeSince, this.row);
  }

  private showIncome() {
    const { income } = this;
    const cap = capOf(this.row);
    this.incomeBar.setValue(income / cap);
    this.labCoin.text = `${income}/${cap}`;
    this.labCoin.color = income >= cap ? '#ff0000' : '#ffffff';
    this.getBtn.gray = !income;
  }

  private showCountdowns() {
    const { contest, contestText, protection } = this.countdowns;
    this.labBattleTime.visible = contest > 0;
    this.labBattleTime.text = contestText;
    this.labTime.visible = protection > 0 && !contest;
    this.labTime.text = `保护时间：${TimeUtil.toTime(protection)}`;
    this.okBtn.disabled = contest > 0 || protection > 0;
  }

  /** Nobody holds two slots. */
  private showLoss() {
    const { ownSlot } = slots();
    this.labLeave.visible = !!ownSlot && !this.isOwn && !this.okBtn.disabled;
    if (ownSlot) this.labLeave.text = `争夺成功后，将让出${ownSlot.name}（${hourlyRate(ownSlot)}）`;
  }

  private contest() {
    const { row, countdowns } = this;
    if (countdowns.protection > 0) return Tips.ShowTip('正在保护时间内');
    if (countdowns.contest > 0) return Tips.ShowTip('正在争夺中');
    if (slots().GetActionErg() < row.consume) return Tips.ShowTip('推荐卡不足');
    if (this.isStrongEnough) return this.startContest();
    Alert.ShowAlert('当前人气较低，极大概率导致推荐位争夺失败\n建议提升实力再前往争夺。', () => this.startContest());
  }

  private startContest() {
    if (getInstance(BillboardModel).m_occupy_start_tos(this.row.id) && !this.destroyed) this.close();
  }

  private claim() {
    if (clock.now - this.lastClaim <= claimPause) return;
    this.lastClaim = clock.now;
    if (this.income) getInstance(BillboardModel).m_occupy_pick_tos(SlotAward.held, 0);
    else Tips.ShowTip('请稍后再来领取');
  }
}
