import { getInstance } from '../../../Common';
import type { Sprite } from '../../../engine';
import { ShareResult } from '../../Common/enums';
import { shares } from '../../Share/ShareManager';
import { CardModel } from '../CardModel';
import { CardPart } from './CardPart';

/** Offers more levels for a share. */
export class CardMulLevelUpView extends CardPart {
  constructor(node: Sprite) {
    super(node);
    this.onTap('BtnShare', () => shares().doShare(this.onShareBack, this));
    this.onTap('BtnCancel', () => this.levelUp(false));
  }

  show() {
    this.OnEnable();
  }

  onShareBack(result: ShareResult) {
    if (result === ShareResult.success) this.levelUp(true);
  }

  levelUp(isMul: boolean) {
    this.ClosePanel();
    getInstance(CardModel).MulLevelUpCard(isMul);
  }
}
