import { bus, getInstance } from '../../../Common';
import type { Button, Label } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { GoodsType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import type { invest } from '../../Config/Tables';
import { player } from '../../Player/PlayerManager';
import { Alert } from '../../TipAlert/Alert';
import { investments, payoutOf } from '../InvestManager';
import { InvestModel } from '../InvestModel';
import { monthPlan } from '../plans';
import { MonthItem, MulItem, TopItem } from './investCells';

/** The bank: a page for the month plan, and one for the level plan that is on offer. */
export class PanelInvest extends ui.Vip.Panel_InvestUI {
  declare listTop: ListOf<TopItem>;
  declare listMonth: ListOf<MonthItem>;
  declare listMul: ListOf<MulItem>;

  /** The buy rows of the group of level plans that the player is at, and the plan that shows. */
  mulArr: invest[] = [];
  mulId = 1;

  override onInit() {
    investments().view = this;
    BaseItemRender.setListHandler(this.listTop, TopItem);
    BaseItemRender.setListHandler(this.listMonth, MonthItem);
    BaseItemRender.setListHandler(this.listMul, MulItem);
    this.listTop.array = ['月卡投资', '等级投资'];
    this.listTop.selectedIndex = 0;
    this.listTop.selectHandler = () => this.update();
    this.mulTab.labels = investments().getTab()[0];
    this.mulTab.selectHandler = () => this.onTabMul();
    this.closeBtn.on('click', this, this.close, [true]);
    this.monthBtn.on('click', this, () => buy(monthPlan));
    this.mulBtn.on('click', this, () => buy(this.mulId));
    bus().on(CommonEnum.EventKey_RoleLevUp, this, () => {
      for (const list of [this.listTop, this.listMul]) list.refresh();
    });
  }

  override onShow() {
    this.mulTab.selectedIndex = investments().getMulChooseIndex();
    this.update();
    this.living.play(0, true);
  }

  override onHide() {
    this.living.stop();
    player().ShowNextPop();
  }

  override onDispose() {
    if (investments().view === this) investments().view = null;
  }

  update() {
    if (investments().buyDiamondId > 0) {
      this.mulTab.selectedIndex = investments().getMulChooseIndex();
      investments().buyDiamondId = -1;
    }
    this.onTabMul();
    this.boxMonth.visible = this.listTop.selectedIndex === 0;
    this.boxMul.visible = !this.boxMonth.visible;
    this.listTop.refresh();
    this.listMonth.array = investments().getMonthList();
    showOffer(monthPlan, !!investments().info.month, this.monthBtn, this.monthTxt, this.monthTotal);
  }

  private onTabMul() {
    this.mulArr = investments().getMulTabCfg();
    this.mulId = this.mulArr[this.mulTab.selectedIndex]?.id ?? this.mulId;
    this.mulUpdate();
  }

  private mulUpdate() {
    this.listMul.array = investments().getList(this.mulId);
    showOffer(this.mulId, investments().hasMulPlan(), this.mulBtn, this.mulTxt, this.mulTotal);
  }
}

function showOffer(plan: number, isHeld: boolean, button: Button, price: Label, total: Label) {
  button.label = isHeld ? '已投资' : '投资';
  button.disabled = isHeld;
  price.text = investments().getBuyInfo(plan)?.diamond ?? '';
  total.text = payoutOf(investments().getList(plan));
}

function buy(plan: number) {
  const offer = investments().getBuyInfo(plan);
  if (!offer) return;
  if (Global.IsMoneyEnough(GoodsType.Diamond, offer.diamond)) getInstance(InvestModel).m_invest_buy_tos(plan);
  else Alert.ShowDiamondAlert();
}
