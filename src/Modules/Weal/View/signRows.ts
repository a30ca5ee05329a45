import type { Box } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { AwardState } from '../../Common/enums';
import { Global } from '../../Common/Global';
import type { signin, signin_total } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { weal } from '../WealManager';
import { wealModel } from './shared';

/** A row of `Animation`. */
const claimGlow = 140;

/** An award that glows while a tap would claim it. Any other tap shows what it is. */
abstract class SignRow<Cell extends Box & { box1: Box; glow: Box }> extends BaseItemRender<Cell> {
  protected item: CommonItem;
  private effect: Animator | null = null;
  private claim: (() => void) | null = null;

  constructor(cell: Cell, scale: number) {
    super(cell);
    this.item = cell.box1.addChild(CommonItem.new80(false, scale));
    cell.on('click', this, this.onClick);
  }

  protected offer(claim: (() => void) | null) {
    this.claim = claim;
    if (claim) this.effect ??= this.nodeItem.glow.addChild(Animator.showEffectById(claimGlow, true, null, false));
    if (this.effect) this.effect.visible = !!claim;
  }

  private onClick() {
    if (this.claim) this.claim();
    else this.item.doShowTip();
  }
}

/** A day of the month. One that was missed stays missed. */
export class Sign1Item extends SignRow<ui.Weal.Panel_WealUI.listSign1> {
  constructor(cell: ui.Weal.Panel_WealUI.listSign1) {
    super(cell, 0.65);
    this.item.lab_num.fontSize = 30;
  }

  SetData({ items, vip }: signin, index: number) {
    const cell = this.nodeItem;
    const day = index + 1;
    const { today } = weal();
    const isSigned = weal().isSigned(day);
    const waits = day === today && !isSigned;
    this.item.setDataByArray(items);
    cell.alpha = day > daysOfMonth() ? 0.25 : 1;
    cell.day.text = day;
    cell.img1.visible = vip > 0;
    cell.v1.text = `V${vip}双倍`;
    cell.img2.visible = isSigned;
    cell.img4.visible = day <= today && !waits;
    cell.lit.visible = day === today;
    cell.dot.visible = waits;
    this.offer(waits ? () => wealModel().m_gift_signin_tos() : null);
  }
}

/** An award for a number of sign-ins in the month. */
export class Sign2Item extends SignRow<ui.Weal.Panel_WealUI.listSign2> {
  constructor(cell: ui.Weal.Panel_WealUI.listSign2) {
    super(cell, 0.82);
  }

  SetData(prize: signin_total) {
    const cell = this.nodeItem;
    const state = weal().signCountState(prize);
    this.item.setDataByArray(prize.items);
    cell.html.innerHTML = `签到${prize.day}天`;
    cell.img1.visible = cell.img4.visible = state === AwardState.got;
    cell.dot.visible = state === AwardState.canGet;
    this.offer(state === AwardState.canGet ? () => wealModel().m_gift_signin_total_tos(prize.id) : null);
  }
}

function daysOfMonth() {
  const now = Global.GetServerDate();
  return new Date(now.getFullYear(), now.getMonth() + 1, 0).getDate();
}
