/*
 * Stacks alert buttons upwards at the right edge and turns a click into the screen that the alert
 * is about. Callers go through the two static methods; adding opens the view if it isn't there,
 * and onShow then feeds the types into the same _addCornerAlert. itemList and curY describe one
 * stack and must change together, and the view closes itself when the last button goes.
 */
import { Dictionary } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { Tween } from '../../../engine';
import * as ui from '../../../ui';
import { banquets } from '../../Boss/BossManager';
import { CommonEnum, LayerType } from '../../Common/CommonEnum';
import { mainUi } from '../../MainUI/MainUiManager';
import { orders } from '../../Order/OrderManager';
import { CornerAlertType } from '../CornerAlertType';
import { CornerAlertItem } from './CornerAlertItem';

/** Buttons at the right edge that lead back to what happens elsewhere, one of each kind. */
export class CornerAlert extends ui.CornerAlert.CornerAlertUI {
  itemHeight = 87;
  space = 3;
  type2Res = new Dictionary<string>()
    .set(CornerAlertType.BossAttacked, 'CornerAlert/bt_hit.png')
    .set(CornerAlertType.BossRank, 'CornerAlert/bt_cooperation.png')
    .set(CornerAlertType.BossRoleDie, 'CornerAlert/bt_collapse.png')
    .set(CornerAlertType.OrderComplete, 'CornerAlert/bt_order.png');
  /** From the bottom up. */
  itemList: CornerAlertItem[] = [];
  /** Where the next one goes. */
  curY = 0;

  static addCornerAlert(type: CornerAlertType) {
    const view = views().getView(CornerAlert);
    if (view) view._addCornerAlert(type);
    else views().popView(CornerAlert, [type], LayerType.UIUpUIView);
  }

  static removeCornerAlert(type: CornerAlertType) {
    views().getView(CornerAlert)?._removeCornerAlert(type);
  }

  override onShow(...types: CornerAlertType[]) {
    for (const type of types) this._addCornerAlert(type);
  }

  _addCornerAlert(type: CornerAlertType) {
    if (this.itemList.some(item => item.curType === type)) return;
    const item = this.rootNode.addChild(new CornerAlertItem(type));
    loadPicture(item, this.type2Res.get(type));
    // Starts at 720 as measured from the parent of rootNode, then slides to 0.
    item.x = 720 - this.rootNode.x;
    item.y = this.curY;
    this.curY -= this.itemHeight + this.space;
    item.on('click', this, this.onClick, [type]);
    Tween.to(item, { x: 0 }, 200);
    this.itemList.push(item);
  }

  _removeCornerAlert(type: CornerAlertType) {
    const index = this.itemList.findIndex(item => item.curType === type);
    if (index < 0) return;
    this.itemList.splice(index, 1)[0].destroy();
    // One place is 87 + 3 = 90. With buttons at 0, -90 and -180, curY is -270; taking out the
    // middle one moves the last to -90 and curY to -180, so no gap stays.
    const step = this.itemHeight + this.space;
    for (const item of this.itemList.slice(index)) item.y += step;
    this.curY += step;
    if (!this.itemList.length) this.close();
  }

  onClick(type: CornerAlertType) {
    // The type is the index into this list, so the handlers must stand in the order of the
    // CornerAlertType numbers.
    [this.onBossAttacked, this.onBossRank, this.onBossRoleDie, this.onOrderComplete][type].call(this);
    this._removeCornerAlert(type);
  }

  onBossAttacked() {
    const boss = banquets();
    const { Icon_Boss, Icon_CrossService, Icon_TalentFight } = CommonEnum;
    // Paradise land is asked first, so it wins if both flags are set.
    const icon = boss.isParadiseLand ? Icon_CrossService : boss.isTalentFight ? Icon_TalentFight : Icon_Boss;
    mainUi().OnClickIcon(icon);
  }

  onBossRank() {
    this.onBossAttacked();
  }

  onBossRoleDie() {
    this.onBossAttacked();
  }

  onOrderComplete() {
    orders().ShowOrderCompleteWin();
  }
}
