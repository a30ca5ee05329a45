/** The tabs and rows of the bank. */
import { getInstance } from '../../../Common';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { AwardState, GoodsType } from '../../Common/enums';
import { showClaim } from '../../Common/nodes/claims';
import type { invest } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { investments } from '../InvestManager';
import { InvestModel } from '../InvestModel';
import { buyKey } from '../plans';

const tabs = [
  { plain: 'Vip/tzzx_002.png', chosen: 'Vip/tzzx_001.png', isRed: () => investments().getMonthRed() },
  { plain: 'Vip/tzzx_004.png', chosen: 'Vip/tzzx_003.png', isRed: () => investments().getMulRed() },
];

/** The goods whose pictures stand for the bound diamonds of the dearer plans: a chest, and a vault. */
const goodsByPlan: Record<number, number> = { 2: 13, 3: 14 };

export class TopItem extends BaseItemRender<ui.Vip.Panel_InvestUI.listTop> {
  SetData(label: string, index: number) {
    const { txt, img2, redImg, icon1, icon2 } = this.nodeItem;
    const { plain, chosen, isRed } = tabs[index];
    txt.text = label;
    img2.visible = index === investments().view?.listTop.selectedIndex;
    redImg.visible = isRed();
    icon1.skin = plain;
    icon2.skin = chosen;
  }
}

abstract class PlanItem extends BaseItemRender<ui.Vip.Panel_InvestUI.listMonth> {
  private readonly item = this.nodeItem.box1.addChild(CommonItem.new80());

  protected show({ id, key, diamond, des }: invest, state: AwardState, when: string) {
    const { t1, t3, btn1: button, gotImg: stamp, dot, lit } = this.nodeItem;
    t1.text = key === buyKey ? '投资立返' : when;
    t3.text = des ?? '';
    this.item.setDataByTypeId(goodsByPlan[id] ?? GoodsType.BidDiamond, diamond);
    showClaim({ button, stamp, dot, lit }, state);
    button.disabled = state !== AwardState.canGet;
    button.clickHandler = () => getInstance(InvestModel).m_invest_get_tos(key, id);
  }
}

export class MonthItem extends PlanItem {
  SetData(row: invest) {
    this.show(row, investments().getMonthState(row), `第${row.key}天可领`);
  }
}

export class MulItem extends PlanItem {
  SetData(row: invest) {
    this.show(row, investments().getMulState(row), `${row.level}级可领`);
  }
}
