import { Label, Picture, Sprite, Tween } from '../../../engine';
import { GoodsType } from '../../Common/CommonEnum';
import { GameStringUtil } from '../../Common/GameStringUtil';

const iconSize = 40;
const gap = 10;
const look = { fontSize: 24, color: '#00ff00', bold: true, stroke: 6, strokeColor: '#17452c', valign: 'middle' };

/** An amount that the room has just earned. It rises once, and ends. */
export class earningsTips extends Sprite {
  private icon = this.addChild(Object.assign(new Picture(), { width: iconSize, height: iconSize }));
  private amount = this.addChild(Object.assign(new Label(), look, { x: iconSize + gap, height: iconSize }));

  /** The table names experience first, while gold rises first: so it is that type which gets the coin. */
  setInfo(type: GoodsType, amount: number) {
    this.icon.skin = type === GoodsType.Exp ? 'Common/token_goldcoin.png' : 'WebCast/jiangyan.png';
    this.amount.text = `+${GameStringUtil.GetMoneyFormatZh(amount)}`;
    this.width = this.amount.x + this.amount.width;
  }

  rise() {
    Object.assign(this, { x: 100 - this.width / 2, y: 80 });
    Tween.to(this, { scaleX: 1.2, scaleY: 1.2 }, 100);
    Tween.to(this, { scaleX: 1, scaleY: 1, y: -50 }, 1000, { delay: 100, done: () => this.destroy() });
    Tween.to(this, { alpha: 0 }, 250, { delay: 850 });
  }
}
