/*
 * Splits an amount of coins over six floating numbers that start one after another. A time
 * sequence built once in the constructor calls float for each slot, and the end of each rise calls
 * flash. Texts and images are made on first use and kept by slot, so a later kill takes them over.
 */
import { getInstance, Pool } from '../../../Common';
import { type Sprite, set, Tween } from '../../../engine';
import { TimeSequenceManager } from '../../../Manager/TimeSequenceManager';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { FloatImage, FloatText } from './FloatText';

const parts = 6;
/** Milliseconds. */
const pause = 150;
const rise = 300;

/** The coins of a kill: six numbers rise from the product, and each ends in a flash on the money bar. */
export class CoinTexts {
  private readonly _getCoinTimeSeq = getInstance(TimeSequenceManager).CreateTimeSequence();
  private readonly _getCoinTxts: FloatText[] = [];
  private readonly _getCoinFxs: FloatImage[] = [];
  private share = 0;

  constructor(private readonly layer: Sprite) {
    for (let slot = 0; slot < parts; slot++) {
      // The slots start at 0, 150, 300, 450, 600 and 750 milliseconds.
      this._getCoinTimeSeq.AddTimeNodeMilSecond(slot * pause, () => this.float(slot));
    }
  }

  MonsterKillGetCoinFX(coinNum: number) {
    // 100 coins give +16 on each number, and 3 coins still give +1, so a small kill never shows
    // +0.
    this.share = Math.max(1, Math.floor(coinNum / parts));
    this._getCoinTimeSeq.StartTimer();
  }

  rest() {
    // The sequence is stopped before the sprites are hidden, or a later slot would show its text
    // again.
    this._getCoinTimeSeq.RemoveTimer();
    for (const sprite of [...this._getCoinTxts, ...this._getCoinFxs]) {
      Tween.stopAll(sprite);
      sprite.visible = false;
    }
  }

  destroy() {
    this._getCoinTimeSeq.RemoveTimer();
    for (const sprite of [...this._getCoinTxts.splice(0), ...this._getCoinFxs.splice(0)]) sprite.destroy();
    // The pools are emptied too, so no spare sprites outlive the screen.
    for (const kind of [FloatText, FloatImage]) Pool.clearBySign(kind.PoolIdentityName);
  }

  private float(slot: number) {
    this._getCoinTxts[slot] ??= this.layer.addChild(FloatText.GetFromPool());
    const text = set(this._getCoinTxts[slot], { alpha: 1, scaleX: 1.2, scaleY: 1.2 });
    // A text that is still rising from the last kill must drop its old movement and fade before it
    // starts again.
    Tween.stopAll(text);
    text.InitText('1_Yellow', `+${this.share}`);
    text.TweenPos(0, -547, 20, -700, rise, () => this.flash(slot));
    Tween.to(text, { alpha: 0 }, rise);
  }

  private flash(slot: number) {
    this._getCoinFxs[slot] ??= FloatImage.GetFromPool();
    const image = set(this._getCoinFxs[slot], { x: 610, y: 27 });
    upperPanel().UpMoneyUI?.NodeFx.addChild(image);
    Tween.stopAll(image);
    image.InitImg('Order/GetCoinFx.png');
    image.TweenScale(1, 1, 0, 0, 500);
  }
}
