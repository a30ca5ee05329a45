import { set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { AwardState } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { showClaim } from '../../Common/nodes/claims';
import type { Award, gift_level, gift_seven } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { itemsOf } from '../gifts';
import { weal } from '../WealManager';
import type { PanelWeal } from './PanelWeal';
import { wealModel } from './shared';

const dayStatus = {
  [AwardState.canGet]: { text: '可领取', color: '#ffe184' },
  [AwardState.unFinish]: { text: '待解锁', color: '#d9c6ff' },
  [AwardState.got]: { text: '已领取', color: '#8bf0c9' },
};

/** One of the seven days, to choose. */
export class Weal71Item extends BaseItemRender<ui.Weal.Panel_WealUI.list71> {
  private view: PanelWeal;
  private day = 0;

  constructor(cell: ui.Weal.Panel_WealUI.list71, [[view]]: [[PanelWeal]]) {
    super(cell);
    this.view = view;
    cell.on('click', this, () => view.chooseDay(this.day));
  }

  SetData(gift: gift_seven, index: number) {
    const { t1, btn, imgLine, status, dot } = this.nodeItem;
    const state = weal().loginGiftState(gift);
    t1.text = this.day = gift.id;
    btn.selected = gift.id === this.view.d7ChooseId;
    t1.color = btn.selected ? '#c17602' : '#ffffff';
    imgLine.visible = index < this.view.list71.array.length - 1;
    set(status, dayStatus[state]);
    dot.visible = state === AwardState.canGet;
  }
}

/** An award of the chosen day. */
export class Weal72Item extends BaseItemRender<ui.Weal.Panel_WealUI.list72> {
  private item = this.nodeItem.box1.addChild(CommonItem.new80());

  SetData(award: Award) {
    this.item.setDataByArray(award);
  }
}

export class WealNoticeItem extends Weal72Item {}

export class WealLevItem extends BaseItemRender<ui.Weal.Panel_WealUI.listLev> {
  private gift: gift_level | null = null;

  constructor(cell: ui.Weal.Panel_WealUI.listLev) {
    super(cell);
    cell.btn1.on('click', this, this.claim);
  }

  SetData(gift: gift_level) {
    this.gift = gift;
    const { t1, t3, box1, btn1, t4Img, dot, lit } = this.nodeItem;
    const state = weal().levelGiftState(gift);
    const left = weal().getLevLeft(gift.id);
    box1.show(itemsOf(gift));
    t1.text = `${gift.level}级礼包`;
    t3.visible = left >= 0;
    t3.text = state === AwardState.got ? '' : `剩余${left}份`;
    showClaim({ button: btn1, stamp: t4Img, dot, lit }, state, { canGet: '领 取' });
    if (state === AwardState.canGet && left === 0) btn1.visible = dot.visible = lit.visible = false;
  }

  private claim() {
    if (!this.gift) return;
    if (Global.level < this.gift.level) Tips.ShowTip('等级不足');
    else wealModel().m_gift_level_tos(this.gift.id);
  }
}
