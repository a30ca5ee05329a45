import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Sex } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { rowsOf } from '../../Config/rowsOf';
import type { vip as VipRow, vip_card } from '../../Config/Tables';
import type { p_vip } from '../../Net/Proto';
import { player } from '../../Player/PlayerManager';
import { cardFace, expPerPoint, superLevel, VipCard } from '../cards';
import { investments } from '../InvestManager';
import { VipManager, vips } from '../VipManager';
import { VipModel } from '../VipModel';
import { vipRow } from '../vipRow';
import { PanelSendVip } from './PanelSendVip';
import { PanelVipAward } from './PanelVipAward';
import { VipBottomItem, VipLevItem, VipMiddleItem, VipTopItem } from './vipCells';

const levelStep = 82;
/** Where the chosen level stands in its strip, from 1. */
const levelPlace = 4;
const giftStep = 125;
const giftRoom = 586;

const model = () => getInstance(VipModel);
const levelOf = (card: vip_card | null) => Math.min(card?.max_lv ?? 1, superLevel);

/** The lounge: the player's card or those on offer, and the privileges and the pack of one level at a time. */
export class PanelVip extends ui.Vip.Panel_VipUI {
  declare listVipLev: ListOf<VipLevItem>;
  declare listVipTop: ListOf<VipTopItem>;
  declare listVipMiddle: ListOf<VipMiddleItem>;
  declare listVipBottom: ListOf<VipBottomItem>;

  /** Seconds until the player may ask for super VIP again. */
  askLastTime = 0;

  static updateView() {
    investments().vipView?.update();
  }

  override onInit() {
    BaseItemRender.setListHandler(this.listVipLev, VipLevItem);
    BaseItemRender.setListHandler(this.listVipTop, VipTopItem);
    BaseItemRender.setListHandler(this.listVipMiddle, VipMiddleItem);
    BaseItemRender.setListHandler(this.listVipBottom, VipBottomItem);
    this.listVipLev.array = rowsOf('vip').filter(({ level }) => level !== 0);
    this.listVipTop.array = rowsOf('vip_card').filter(({ id }) => id === VipCard.Super || id === VipCard.Trial);

    this.closeBtn.on('click', this, this.close, [true]);
    for (const arrow of [this.vipbtnL, this.vipbtnL2]) arrow.on('click', this, this.turnBy, [-1]);
    for (const arrow of [this.vipbtnR, this.vipbtnR2]) arrow.on('click', this, this.turnBy, [1]);
    for (const button of [this.askBtn, this.askBtn2]) button.on('click', this, () => model().m_vip_ask_help_tos());
    this.vipBtn.on('click', this, this.buyCard);
    this.vipBtnExtend.on('click', this, this.onSuperVip);
    this.vipBtnItem.on('click', this, () => model().m_vip_buy_award_tos(vips().chooseLev));
    investments().vipView = this;
  }

  override onShow() {
    model().m_vip_info_tos();
    this.vipChooseLev(vips().NowVipLevel || levelOf(vips().chooseCard));
    this.showAskPause();
    this.askBtn.timer.every(1000, this, this.showAskPause);
    this.living.play(0, true);
    this.arrive.play();
  }

  override onHide() {
    this.askBtn.timer.stop(this, this.showAskPause);
    this.living.stop();
    player().ShowNextPop();
  }

  override onDispose() {
    if (investments().vipView === this) investments().vipView = null;
  }

  /** A level that doesn't exist changes nothing. */
  vipChooseLev(lev: number) {
    if (this.listVipLev.array.some(({ level }) => level === lev)) vips().chooseLev = lev;
    this.listVipLev.hScrollBar.value = levelStep * (vips().chooseLev - levelPlace);
    this.update();
  }

  vipChooseCard(vo: vip_card) {
    vips().chooseCard = vo;
    this.vipChooseLev(levelOf(vo));
  }

  update() {
    const { vip } = vips().info;
    const chosen = vips().getVipByLev(vips().chooseLev);
    if (!vip) return;
    const hasCard = vip.vip_card !== 0;
    this.listVipTop.visible = this.vipBuyBox.visible = !hasCard;
    this.boxVipInfo.visible = this.vipBoxLong.visible = hasCard;
    this.vipBox.y = hasCard ? 530 : 574;
    this.vipbg.height = hasCard ? 640 : 600;
    if (hasCard) this.showOwnCard(vip);
    else this.showOffer();
    if (chosen) this.showLevel(chosen, vip);
    this.showAskPause();
  }

  private showLevel(row: VipRow, { vip_lv }: p_vip) {
    const { level, right } = row;
    this.vipT1.text = `VIP${level}特权`;
    if (this.levelCard.skin !== cardFace(level)) {
      this.levelCard.skin = cardFace(level);
      this.listVipMiddle.scrollTo(0);
      this.flip.play();
    }
    this.listVipMiddle.array = right;
    this.listVipLev.refresh();
    this.showPack(row, vip_lv >= level);
  }

  private showPack({ level, buy_award_boy, buy_award_girl, buy_ori, buy_now }: VipRow, isReached: boolean) {
    const gifts = Global.role_base.sex === Sex.man ? buy_award_boy : buy_award_girl;
    const canBuy = vips().canBuyAward(level);
    const isBought = isReached && !canBuy;
    this.vipT2.text = `VIP${level}限购礼包`;
    this.listVipBottom.array = gifts;
    this.listVipBottom.width = Math.min(giftRoom, giftStep * gifts.length);
    this.vipOldPrice.text = buy_ori;
    this.vipBtnItem.label = isBought ? '已购买' : buy_now;
    this.vipBtnItem.disabled = !canBuy;
    this.ImageIcon.visible = !isBought;
    this.vipBtnItemRed.visible = canBuy;
  }

  private showOffer() {
    const card = vips().chooseCard;
    if (!card) return;
    const isTrial = card.id === VipCard.Trial;
    this.listVipTop.refresh();
    this.vipBtn.label = `开通${card.name}`;
    this.vipBtn.disabled = !VipManager.canBuy(card.id);
    this.askBtn.visible = !isTrial;
    this.vipBgImg.skin = isTrial ? 'res/Image/Vip/event_bg_vip1.jpg' : 'res/Image/Vip/event_bg_vip4.jpg';
  }

  private showOwnCard(vip: p_vip) {
    const face = cardFace(vip.vip_lv);
    if (this.ownCard.skin !== face) this.arrive.play();
    this.ownCard.skin = face;
    this.vipImgLev.skin = `Vip/enent_icon_vip${vip.vip_lv}.png`;
    this.holder.text = Global.role_name;
    this.showProgress(vip);
    this.showSuperVip(vip.vip_lv >= superLevel);
  }

  private showProgress({ vip_lv, vip_exp }: p_vip) {
    const [now, next] = [vip_lv, vip_lv + 1].map(vipRow);
    const points = (exp: number) => Math.floor((exp - (now?.exp ?? 0)) / expPerPoint);
    this.vipProTxt.text = next ? `${points(vip_exp)}/${points(next.exp)}` : '满级';
    this.vipPro.setValue(next ? points(vip_exp) / points(next.exp) : 1);
  }

  private showSuperVip(isSuper: boolean) {
    const hasGiven = isSuper && vips().getGiveVipTime() > 0;
    const isDone = hasGiven && vips().hasGetAllVipAward();
    this.imgVip4.visible = isSuper;
    this.imgVipUn4.visible = this.askBtn2.visible = !isSuper;
    if (hasGiven) this.vipBtnExtend.label = isDone ? '已赠送' : '领 取';
    else this.vipBtnExtend.label = isSuper ? '赠送至尊VIP' : '开通至尊VIP';
    this.vipBtnExtend.disabled = isDone;
    this.vipBtnExtend.x = isSuper ? 414 : 330;
    this.vipBtnExtendRed.x = isSuper ? 584 : 500;
    this.vipBtnExtendRed.visible = vips().vipGetShowRed();
  }

  /** By the server's clock, as timers stand still while the game is in the background. */
  private showAskPause() {
    this.askLastTime = vips().getAskVipLastTime();
    const mustWait = this.askLastTime > 0;
    for (const button of [this.askBtn, this.askBtn2]) {
      button.label = mustWait ? `求赠送(${TimeUtil.formatTime1(this.askLastTime)})` : '求赠送';
      button.disabled = mustWait;
    }
  }

  private turnBy(levels: number) {
    this.vipChooseLev(vips().chooseLev + levels);
  }

  private buyCard() {
    const card = vips().chooseCard;
    if (card) model().m_vip_buy_card_tos(card.id);
  }

  private onSuperVip() {
    if (vips().NowVipLevel < superLevel) model().m_vip_buy_card_tos(VipCard.Super);
    else if (vips().getGiveVipTime() > 0) views().popView(PanelVipAward);
    else views().popView(PanelSendVip);
  }
}
