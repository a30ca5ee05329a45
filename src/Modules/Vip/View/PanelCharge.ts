import { bus } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { AwardState } from '../../Common/enums';
import { showClaim } from '../../Common/nodes/claims';
import type { Award, Charge } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { player } from '../../Player/PlayerManager';
import { tellClosed } from '../../TipAlert/tellClosed';
import { diamondsForADay } from '../../Weal/enums';
import { weal } from '../../Weal/WealManager';

/** There is no request that claims these tiers. */
const cannotClaim = () => tellClosed();

/** The tiers for what is paid in one day, and for paying on several days. It only shows them. */
export class PanelCharge extends ui.Vip.Panel_ChargeUI {
  static ins: PanelCharge | null = null;
  /** The place of the tier that the next update selects; -1 for none. */
  static jumpPage = -1;

  declare listBtn: ListOf<ChargeItemBtn>;
  declare listItem: ListOf<ChargeItemList>;
  declare list: ListOf<ChargeItem>;

  chooseVo: Charge | null = null;
  /** The next update selects the first tier that waits. */
  private jumpRed = false;

  /** Links give the place as it is, or as a list of one. */
  static showPage(page?: number | number[] | null) {
    PanelCharge.jumpPage = [page].flat()[0] ?? -1;
    views().openView(PanelCharge);
  }

  override onInit() {
    PanelCharge.ins = this;
    BaseItemRender.setListHandler(this.listBtn, ChargeItemBtn);
    BaseItemRender.setListHandler(this.listItem, ChargeItemList);
    BaseItemRender.setListHandler(this.list, ChargeItem);
    this.closeBtn.on('click', this, this.close, [true]);
    this.btnGet.on('click', this, cannotClaim);
  }

  override onShow() {
    bus().on(CommonEnum.EventKey_RechargeAwardUpdate, this, this.showWaiting);
    this.showWaiting();
  }

  override onHide() {
    bus().off(CommonEnum.EventKey_RechargeAwardUpdate, this, this.showWaiting);
    player().ShowNextPop();
  }

  override onDispose() {
    if (PanelCharge.ins === this) PanelCharge.ins = null;
  }

  select(index: number) {
    this.listBtn.selectedIndex = index;
    this.update();
  }

  private showWaiting() {
    this.jumpRed = true;
    this.update();
  }

  private update() {
    const tiers = weal().oneDayTiers;
    this.listBtn.array = tiers;
    this.listItem.array = weal().manyDayTiers;
    if (tiers.length) this.listBtn.selectedIndex = this.nextSelection(tiers);
    this.chooseVo = tiers[this.listBtn.selectedIndex] ?? null;
    this.showTier(this.chooseVo);
  }

  private nextSelection(tiers: Charge[]) {
    const { jumpPage } = PanelCharge;
    const waiting = this.jumpRed ? tiers.findIndex(tier => weal().ChargeRed1(tier) === AwardState.canGet) : -1;
    const wanted = jumpPage > -1 ? jumpPage : waiting;
    PanelCharge.jumpPage = -1;
    this.jumpRed = false;
    return tiers[wanted] ? wanted : Math.max(0, this.listBtn.selectedIndex);
  }

  private showTier(tier: Charge | null) {
    this.mt1.text = tier?.diamond ?? '';
    this.paidToday.text = `今日已充${weal().rechargeData?.last_day_diamond ?? 0}钻石`;
    this.list.array = tier?.reward ?? [];
    const state = tier && weal().ChargeRed1(tier);
    this.btnGet.mouseEnabled = state === AwardState.canGet;
    if (state) showClaim({ button: this.btnGet, dot: this.getRed }, state, { canGet: '领取奖励' });
    this.btnGet.visible = state === AwardState.canGet || state === AwardState.got;
    this.btnPay.visible = state === AwardState.unFinish;
  }
}

/** A tier of one day, to choose. */
class ChargeItemBtn extends BaseItemRender<ui.Vip.Panel_ChargeUI.listBtn> {
  private index = 0;

  constructor(cell: ui.Vip.Panel_ChargeUI.listBtn) {
    super(cell);
    cell.on('click', this, () => PanelCharge.ins?.select(this.index));
  }

  SetData(tier: Charge, index: number) {
    const { btn, dot } = this.nodeItem;
    this.index = index;
    btn.label = `累计${tier.diamond}钻石`;
    btn.selected = index === PanelCharge.ins?.listBtn.selectedIndex;
    dot.visible = weal().ChargeRed1(tier) === AwardState.canGet;
  }
}

/** A tier of several days. */
class ChargeItemList extends BaseItemRender<ui.Vip.Panel_ChargeUI.listItem> {
  constructor(cell: ui.Vip.Panel_ChargeUI.listItem) {
    super(cell);
    cell.btn1.on('click', this, () => cell.lit.visible && cannotClaim());
  }

  SetData(tier: Charge, index: number) {
    const { t1, box1, btn1, gotImg, dot, lit } = this.nodeItem;
    box1.show(tier.reward);
    t1.text = `累计${tier.pos}天充值${diamondsForADay}钻石（${weal().paidDays.length}/${tier.pos}）`;
    showClaim({ button: btn1, stamp: gotImg, dot, lit }, weal().ChargeRed2(tier, index));
  }
}

class ChargeItem extends BaseItemRender {
  private item = this.nodeItem.addChild(CommonItem.new80());

  SetData(award: Award) {
    this.item.setDataByArray(award);
  }
}
