import { type Box, type Button, type Label, type List, type Picture, set } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import { AwardState } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { icons } from '../../Common/links/icons';
import type { Row } from '../../Common/lists/VerticalListEx';
import { showClaim } from '../../Common/nodes/claims';
import type { Award, pay_activity } from '../../Config/Tables';
import { mainUi } from '../../MainUI/MainUiManager';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { weal } from '../WealManager';
import { wealModel } from './shared';

interface Cell extends Box {
  card: Picture;
  lit: Picture;
  txt_payValue: Label;
  commonItemList: List<Award, Box>;
  btn_get: Button;
  img_redPoint: Picture;
  img_done: Picture;
}

const awardsInLine = 5;
const lineHeight = 104;
const headHeight = 50;

const awardsOf = (tier: pay_activity) => (Global.isMan ? tier.reward_boy : tier.reward_girl);

/** A tier of all that was ever paid. It is as high as its awards need. */
export class TotalPayItem implements Row<pay_activity> {
  private tier: pay_activity | null = null;

  constructor(private cell: Cell) {
    cell.btn_get.on('click', this, this.onClick);
    BaseItemRender.setListHandler(cell.commonItemList, (box, award) =>
      scriptOf(box, () => box.addChild(CommonItem.new80(true, 0.8))).setDataByArray(award),
    );
  }

  SetData(tier: pay_activity) {
    this.tier = tier;
    const { cell } = this;
    const face = { button: cell.btn_get, dot: cell.img_redPoint, stamp: cell.img_done, lit: cell.lit };
    showClaim(face, weal().totalPayState(tier), { canGet: '领取奖励', goTo: '前往充值' });
    cell.txt_payValue.text = `累计充值${tier.diamond}钻石(${weal().rechargeData?.diamond ?? 0}/${tier.diamond})`;
    cell.height = cell.card.height = cell.lit.height = this.calHeight(tier);
    cell.commonItemList.height = cell.height - headHeight;
    cell.commonItemList.array = awardsOf(tier);
  }

  calHeight(tier: pay_activity) {
    const lines = Math.max(1, Math.ceil(awardsOf(tier).length / awardsInLine));
    return headHeight + lines * lineHeight + (lines - 1) * this.cell.commonItemList.spaceY;
  }

  setVisible(visible: boolean) {
    this.cell.visible = visible;
  }

  setPos(x: number, y: number) {
    set(this.cell, { x, y });
  }

  onDispose() {}

  private onClick() {
    if (!this.tier) return;
    const state = weal().totalPayState(this.tier);
    if (state === AwardState.got) Tips.ShowTip('奖励已领取');
    else if (state === AwardState.canGet) wealModel().getTotalRechargeTos(this.tier.pos);
    else mainUi().OnClickIcon(icons.Icon_Shop);
  }
}
