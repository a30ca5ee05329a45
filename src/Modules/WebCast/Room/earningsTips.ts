import { Label, Picture, Sprite, set, Tween } from '../../../engine';
import { GoodsType } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';

const iconSize = 44;
const gap = 10;
const look = { fontSize: 24, color: '#00ff00', bold: true, valign: 'middle' };
const plate = { sizeGrid: '13,16,13,16', x: iconSize / 2, y: 4, height: iconSize - 8, alpha: 0.85 };

/** An amount that the room has just earned. It rises once, and ends. */
export class earningsTips extends Sprite {
  private ground = this.addChild(set(new Picture('Common/name_plate.png'), plate));
  private icon = this.addChild(set(new Picture(), { width: iconSize, height: iconSize }));
  private amount = this.addChild(set(new Label(), look, { x: iconSize + gap, height: iconSize }));

  /** Gold rises first, but comes with the table's first type, experience: so that type gets the coin. */
  setInfo(type: GoodsType, amount: number) {
    this.icon.skin = type === GoodsType.Exp ? 'Common/token_goldcoin.png' : 'WebCast/jiangyan.png';
    this.amount.text = `+${GameStringUtil.GetMoneyFormatZh(amount)}`;
    this.width = this.amount.x + this.amount.width;
    this.ground.width = this.width - plate.x + gap;
  }

  rise() {
    this.x = 100 - this.width / 2;
    this.y = 80;
    Tween.to(this, { scaleX: 1.2, scaleY: 1.2 }, 100);
    Tween.to(this, { scaleX: 1, scaleY: 1, y: -50 }, 1000, { delay: 100, done: () => this.destroy() });
    Tween.to(this, { alpha: 0 }, 250, { delay: 850 });
  }
}
