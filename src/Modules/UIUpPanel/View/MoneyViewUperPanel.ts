/*
 * Keeps the written amounts of money in step with the role's data, and lets the numbers run while
 * they can be seen. Changes come by event or through `Update`; both lead to `refresh`, which reads
 * the amount from `Global.role_attr` and passes it to `count`. A place in the table `slots` is
 * also the index into `_nodeItem`, `_texts`, `_initScale` and `amounts`, so their order must
 * agree. `Show` steers the role head too, by way of the manager.
 */
import { bus, GetChildGlobalPos } from '../../../Common';
import { type Box, type Label, pointer, type Sprite, set, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { CardFightManager, fight } from '../../CardFight/CardFightManager';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumMoneyType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { icons } from '../../Common/links/icons';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { mainUi } from '../../MainUI/MainUiManager';
import { TopBarType } from '../TopBarType';
import { upperPanel } from '../UIUpperPanelManager';

const { CompanyFounds, MarketCost, Drills, Diamonds } = EnumMoneyType;

type Purse = 'gold' | 'assets' | 'diamond' | 'diamond_white';

const shorten = (amount: number) => GameStringUtil.GetMoneyFormatZh(amount);

/** The places of the bar, in order. Only diamonds are written in full. */
const slots: [type: EnumMoneyType, purse: Purse, write: (amount: number) => string][] = [
  [CompanyFounds, 'gold', shorten],
  [MarketCost, 'assets', shorten],
  [Drills, 'diamond', String],
  [Diamonds, 'diamond_white', String],
];
/**
 * Gives -1 for money that has no place here, which callers must catch before they index with it.
 */
const slotOf = (moneyType: EnumMoneyType) => slots.findIndex(([type]) => type === moneyType);

const moneyEffect = 214;
const countingTime = 500;
/** Longer numbers are written smaller: digits times their size. */
const [usualSize, room] = [20, 120];

/** The money at the top of the screen. */
export class MoneyViewUperPanel extends ui.Common.CommonMoneyViewUI {
  _nodeItem: Sprite[] = [];
  _texts: Label[] = [];
  _initScale: number[] = [];
  _nodeFx: Box = this.findChild('NodeFx');
  /** The company funds that show; -1 before the first time. */
  pre_gold = -1;
  eff: Animator | null = null;
  /** What the texts say while they count. */
  private amounts = slots.map(() => ({ amount: 0 }));

  constructor() {
    super();
    for (const number of [1, 2, 3, 4]) {
      const item = this.findChild(`MoneyItem${number}`);
      this._nodeItem.push(item);
      this._texts.push(item.findChild('TextMoney'));
      this._initScale.push(item.scaleX);
    }
    // The slot keeps its index and goes on being written, but doesn't show.
    this._nodeItem[slotOf(MarketCost)].visible = false;
    for (const button of [this.PlusBtn1, this.PlusBtn2]) button.on('click', this, this.openShop);
    bus().on(CommonEnum.EventKey_AllMoneyUpdt, this, this.onMoneyChange);
    bus().on(CardFightManager.EventHasFightEnd, this, this.Update);
    this.Update();
  }

  /** For effects that fly to the bar. */
  get NodeFx() {
    return this._nodeFx;
  }

  /**
   * Hiding the bar hides the role head as well. With `noChange` the head stays as it is, but `bg2`
   * is still picked, for `bg1` belongs to `showBack` alone.
   */
  Show(isShow: boolean, showType = TopBarType.noChange) {
    const hud = upperPanel();
    if (!isShow) hud.ShowUpHeadUI(false);
    else if (showType !== TopBarType.noChange) hud.ShowUpHeadUI(showType === TopBarType.showRole);
    this.bg1.visible = isShow && showType === TopBarType.showBack;
    this.bg2.visible = !this.bg1.visible;
    // Before it shows, so that amounts that have changed out of sight stand there at once.
    if (isShow) this.Update();
    this.visible = isShow;
  }

  Update() {
    for (const slot of [0, 3, 2, 1]) this.refresh(slot);
  }

  /** Where on the stage the amount of this money stands. */
  GetIconPos(moneyType: EnumMoneyType) {
    // Money without a place falls back to the first slot.
    return GetChildGlobalPos(this._texts[Math.max(0, slotOf(moneyType))]);
  }

  ShowNodeScaleAnim(scaleRate: number, time: number, moneyType: EnumMoneyType) {
    const slot = slotOf(moneyType);
    if (slot < 0) return;
    const item = this._nodeItem[slot];
    const size = (scale: number) => ({ scaleX: scale, scaleY: scale });
    // The scale of the layout and not the present one, so calls that overlap don't add up: with
    // 0.8 and a rate of 1.5 the item goes to 1.2 and back to 0.8.
    const usual = this._initScale[slot];
    Tween.to(item, size(usual * scaleRate), time, { done: () => Tween.to(item, size(usual), time) });
  }

  /** Not for a finger that taps on after closing what lay there. */
  private openShop() {
    if (!pointer.isBlind) mainUi().OnClickIcon(icons.Icon_Shop);
  }

  private onMoneyChange(...changed: boolean[]) {
    // Amounts stand still for that while; `Update` on `EventHasFightEnd` catches up.
    if (fight().isOpenEnded) return;
    changed.forEach((isChanged, type) => {
      if (isChanged && slotOf(type) >= 0) this.refresh(slotOf(type));
    });
  }

  private refresh(slot: number) {
    if (!Global.role_attr) return;
    const [type, purse, write] = slots[slot];
    const amount = Global.role_attr[purse];
    if (type === CompanyFounds) {
      // The first amount counts as no change. `pre_gold` follows even while the bar is hidden, so
      // a change made out of sight sets off no effect later.
      const isChange = this.pre_gold !== -1 && amount !== this.pre_gold;
      if (isChange && this.visible) this.showEffect();
      this.pre_gold = amount;
    }
    this.count(slot, amount, write);
  }

  /** Runs up or down to the amount, unless nobody looks. */
  private count(slot: number, amount: number, write: (amount: number) => string) {
    const counter = this.amounts[slot];
    const label = this._texts[slot];
    const step = () => {
      label.text = write(Math.round(counter.amount));
      // Up to six characters get 20; eight get 120 / 8 = 15.
      label.fontSize = Math.min(usualSize, Math.floor(room / label.text.length));
    };
    // A count still running would go on writing over the new one. The counter keeps the number it
    // had reached, and the next count starts from there.
    Tween.stopAll(counter);
    // An empty label has never been written, so its first amount stands there without counting.
    const isWatched = this.IsActive() && label.text;
    if (isWatched && amount !== counter.amount) {
      Tween.to(counter, { amount }, countingTime, { ease: 'quintOut', step });
      return;
    }
    counter.amount = amount;
    step();
  }

  private showEffect() {
    if (!this.eff) {
      this.eff = this.effectCon.addChild(Animator.showEffectById(moneyEffect, false, null, false));
      this.eff.on('complete', this, this.hideEffect, [this.eff]);
    }
    this.eff.visible = true;
    this.eff.play(0, false);
    const [text] = this._texts;
    // `Tween.from` ends at the values that stand when it starts, so these must be the usual ones
    // and not those of an effect half done.
    for (const node of [text, this.goldIcon]) set(node, { scaleX: 1, scaleY: 1 });
    text.color = '#ffffff';
    Tween.from(text, { color: '#ffff00' }, countingTime);
    for (const node of [text, this.goldIcon]) Tween.from(node, { scaleX: 1.5, scaleY: 1.5 }, countingTime);
  }

  private hideEffect(effect: Animator) {
    effect.visible = false;
  }
}
