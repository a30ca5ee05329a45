import { bus } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { type Button, type Label, type Sprite, set } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum, EnumEffectID } from '../../Common/CommonEnum';
import { EnumExpAddItemID } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { buttonSkins } from '../../Common/nodes/buttonSkins';
import { wholePercent } from '../../Common/texts/wholePercent';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { GrowSysManager, growth } from '../../GrowSys/GrowSysManager';
import { Tips } from '../../TipAlert/Tips';
import { heldOf } from '../heldOf';
import { bag } from '../PackageManager';
import { BatchUseView } from './BatchUseView';
import { CommonItem } from './CommonItem';

/** A line that tells one bonus. */
class TipItem {
  readonly word: Label;
  readonly value: Label;

  constructor(readonly node: Sprite) {
    this.word = node.findChild('Txt');
    this.value = node.findChild('TxtVal');
  }
}

/** Without the drink, the button leads to where it can be had. */
const faces = {
  use: { label: '使用', ...buttonSkins.main },
  get: { label: '获取', ...buttonSkins.other },
};

/** A drink, and how many of it the bag holds. */
class UseItem {
  constructor(
    private readonly node: Sprite,
    private readonly typeId: number,
  ) {
    node.findChild<Sprite>('Item').addChild(new CommonItem()).setDataByTypeId(typeId);
    node.findChild<Sprite>('BtnUse').on('click', this, this.use);
    const row = bag().GetGeneralBaseCfg(typeId);
    node.findChild<Label>('TxtName').text = row?.name ?? '';
    node.findChild<Label>('TxtGain').text = `经验+${row?.param?.[0] ?? 0}%`;
  }

  get BagCount() {
    return heldOf(this.typeId);
  }

  UpdateBagCount() {
    this.node.findChild<Label>('TxtLeftCount').text = `剩余: ${this.BagCount}`;
    set(this.node.findChild<Button>('BtnUse'), this.BagCount > 0 ? faces.use : faces.get);
  }

  private use() {
    if (this.BagCount > 0) views().showMessageUI(BatchUseView, [this.typeId]);
    else bag().ShowGoodsFromTip(this.typeId);
  }
}

/** Where the player's extra experience comes from, and the drinks that bring more. */
export class Popview_ExpAddUse extends ui.Package.Popview_ExpAddUseUI {
  private readonly vip = this.line('NodeVipExp');
  private readonly other = this.line('NodeOtherExp');
  private readonly drink = this.line('NodePillExp');
  private readonly drinkTime = this.line('NodePillTime');
  private readonly world = this.line('NodeWorldLvExp');
  private readonly top = this.vip.node.y;
  private readonly spacing = this.other.node.y - this.top;
  private readonly drinks = [this.ExpAddItem1, this.ExpAddItem2, this.ExpAddItem3].map(
    (node, index) => new UseItem(node, EnumExpAddItemID.Min + index),
  );
  /** The server time at which the drink wears off. */
  private drinkEnds = 0;

  override onInit() {
    this.BtnClose.on('click', this, this.close, [true]);
    this.vip.node.visible = false;
    Tips.standAsideFor(this.ExpAddInfo);
  }

  override onShow() {
    const { EventKey_VipUpdate, EventKey_RoleLevUp, EventKey_PackageItem } = CommonEnum;
    bus().on(GrowSysManager.EventExpAddChange, this, this.UpdateExpAddUI);
    bus().on(EventKey_VipUpdate, this, this.UpdateExpAddUI);
    bus().on(EventKey_RoleLevUp, this, this.UpdateExpAddUI);
    bus().on(EventKey_PackageItem, this, this.updateCounts);
    this.updateCounts();
    this.UpdateExpAddUI();
  }

  UpdateExpAddUI() {
    const effect = growth().GetEffectMulRateWithID(EnumEffectID.ExpAddPercent);
    const world = growth().GetWorldLvExpAdd(Global.level);
    this.other.value.text = `${wholePercent(effect)}%`;
    this.world.value.text = `${wholePercent(world)}%`;
    this.showDrink();
    const isDrunk = this.secondsLeft > 0;
    this.stack([this.other, effect > 0], [this.drink, isDrunk], [this.drinkTime, isDrunk], [this.world, world > 0]);
  }

  PerSecondTimer() {
    if (this.secondsLeft > 0) this.drinkTime.value.text = TimeUtil.toHHMMTime(this.secondsLeft);
    else this.UpdateExpAddUI();
  }

  private get secondsLeft() {
    return this.drinkEnds - Global.GetServerTime();
  }

  private showDrink() {
    const [percent, length, start] = growth().GetCurCommonExp();
    this.drinkEnds = percent > 0 ? start + length : 0;
    if (this.secondsLeft <= 0) return this.timer.stop(this, this.PerSecondTimer);
    const { word, value } = this.drinkTime;
    this.drink.value.text = `${Math.floor(percent)}%`;
    word.text = `${bag().GetGeneralBaseCfg(growth().GetExpMulToTypeID(percent))?.name ?? ''}剩余时间为`;
    value.x = word.x + word.textWidth + 10;
    this.PerSecondTimer();
    this.timer.every(1000, this, this.PerSecondTimer);
  }

  /** The lines that show follow each other without gaps. */
  private stack(...lines: [line: TipItem, isShown: boolean][]) {
    let y = this.top;
    for (const [{ node }, isShown] of lines) {
      set(node, { y, visible: isShown });
      if (isShown) y += this.spacing;
    }
    this.noBonus.visible = y === this.top;
  }

  private updateCounts() {
    for (const drink of this.drinks) drink.UpdateBagCount();
  }

  private line(name: string) {
    return new TipItem(this.ExpAddInfo.findChild(name));
  }
}
