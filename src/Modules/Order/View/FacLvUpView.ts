import { type RichText, set } from '../../../engine';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';
import { CommonItem } from '../../Package/View/CommonItem';
import { tellClosed } from '../../TipAlert/tellClosed';

/** The box in which the factory would be levelled up. That is closed, so it keeps what its layout shows. */
export class FacLvUpView extends CommonViewObj {
  protected override Init() {
    const root = this._rootNode;
    const count = root.findChild<RichText>('TextItemCount');
    set(count, { leading: 20 - count.fontSize, width: 100, align: 'right' });
    root.findChild('NodeItem').addChild(new CommonItem(true, 0.65));
    root.findChild('BtnLevelUp').on('click', this, tellClosed);
  }
}
