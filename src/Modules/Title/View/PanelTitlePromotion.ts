import { bus, getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { Cost } from '../../Config/Tables';
import { growth } from '../../GrowSys/GrowSysManager';
import { heldOf } from '../../Package/heldOf';
import { Alert } from '../../TipAlert/Alert';
import { promotions } from '../TitleManager';
import { TitleModel } from '../TitleModel';
import { titleInfoItem } from './titleInfoItem';

/** Of the titles to come, so many show. */
const titlesAhead = 2;
const weakWarning = '当前人气较低，极大概率导致晋升失败\n 建议提升实力后再前往晋升\n是否仍要继续晋升？';

/** The hall of titles, where the test for the next one begins. */
export class PanelTitlePromotion extends ui.Title.Panel_TitlePromotionUI {
  declare titleList: ListOf<titleInfoItem>;
  private level = 0;
  private isTooWeak = false;
  private lacksFee = false;

  override onInit() {
    BaseItemRender.setListHandler(this.titleList, titleInfoItem);
    this.btnClose.on('click', this, () => this.close());
    this.btnUpgrade.on('click', this, this.upgradeLevel);
    const { EventKey_renown, EventKey_UpdateRoleAttr, EventKey_PackageItem } = CommonEnum;
    for (const event of [EventKey_renown, EventKey_UpdateRoleAttr, EventKey_PackageItem]) {
      bus().on(event, this, this.redraw);
    }
  }

  override onShow() {
    this.showTitles();
    this.redraw();
  }

  private showTitles() {
    this.level = Global.role_base.prestige;
    this.titleList.array = growth().allTitles.filter(({ prestige }) => prestige <= this.level + titlesAhead);
    this.titleList.scrollTo(this.level - 1);
  }

  /** The result of a test can arrive while the hall is open. */
  private redraw() {
    if (this.level !== Global.role_base.prestige) this.showTitles();
    const { allTitles, fightPoint } = growth();
    const { level } = this;
    const next = growth().getRenownCfg(level + 1);
    this.isTooWeak = !!next && fightPoint < next.need_power;

    const { GetColorString, GetMoneyFormatZh } = GameStringUtil;
    this.nowFightNum.innerHTML =
      GetColorString(GetMoneyFormatZh(fightPoint), '#f6d96f', 24) +
      GetColorString(`/${next ? GetMoneyFormatZh(next.need_power) : '无限'}`, '#ffffff', 24);
    this.maxLevelLayer.visible = level === allTitles.length;
    this.upgradeLayer.visible = !this.maxLevelLayer.visible;
    this.readyDot.visible = growth().getRenownRed();
    this.showFee(growth().getRenownCfg(level)?.goods_list[0]);
  }

  private showFee(fee?: Cost) {
    this.feeBox.visible = !!fee;
    this.btnUpgrade.gray = this.lacksFee = !!fee && heldOf(fee[1]) < fee[2];
    if (!fee) return;
    const [, id, count] = fee;
    const held = heldOf(id);
    this.feeItem.show([[id, 1]]);
    this.feeText.text = `消耗 ${held}/${count}`;
    this.feeText.color = held < count ? '#ff8fa3' : '#8bf0c9';
  }

  private upgradeLevel() {
    const { level } = this;
    const start = () => {
      if (level !== this.level || !getInstance(TitleModel).m_prestige_start_tos()) return;
      promotions().titleLevel = level + 1;
      this.close();
    };
    // Without the fee the server refuses, whatever the player would answer.
    if (this.isTooWeak && !this.lacksFee) Alert.ShowAlert(weakWarning, start, '确定', null, '取消');
    else start();
  }
}
