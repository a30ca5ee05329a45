/*
 * Puts the halo picture named by the card's config row on four image parts and turns the whole
 * view by a repeating timer. ShowEffect starts that timer, turn is its tick, and onDispose removes
 * it.
 */
import { getInstance } from '../../../Common';
import { TimerManager } from '../../../Manager/TimerManager';
import * as ui from '../../../ui';
import { cards } from '../CardManager';

const stepSeconds = 0.05;
/**
 * At one tick per 0.05 seconds this makes 45 degrees a second, so a full turn takes 8 seconds.
 */
const stepDegrees = 2.25;

/** A light in the colour of a card's quality that turns behind it. */
export class HaloEffect extends ui.Card.EffectHaloUI {
  private timerId: number | null = null;

  ShowEffect(cardId: number, scale?: number, position?: [x: number, y: number]) {
    const row = cards().GetCardConfig(cardId);
    if (!row) return;
    for (const quarter of [this.img1, this.img2, this.img3, this.img4]) quarter.skin = `Card/${row.imgHalo}.png`;
    if (scale != null) this.scaleX = this.scaleY = scale;
    if (position) [this.x, this.y] = position;
    // Showing another card swaps the pictures but keeps the running timer; a second one would
    // double the speed.
    this.timerId ??= getInstance(TimerManager).SetTimer(this.turn, stepSeconds, this);
  }

  override onDispose() {
    if (this.timerId !== null) getInstance(TimerManager).RemoveTimer(this.timerId);
    this.timerId = null;
  }

  private turn() {
    this.rotation += stepDegrees;
  }
}
