/*
 * Shows one tier of cards as a grid and reports how much height it took, so that the caller can
 * stack several tiers. The ids go into the list, whose cells look up each card's configuration and
 * draw it. Position and visibility are left to the caller.
 */
import type { Box, Sprite } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import { cards } from '../../Card/CardManager';
import { CardItem } from '../../Card/View/CardItem';
import { fitList } from '../../Common/lists/fitList';

const columns = 4;

export class DrawCardRender extends BaseItemRender {
  /**
   * Made once per cell; `SetData` only changes which card it shows.
   */
  readonly icon = new CardItem();

  constructor(readonly item: Box) {
    super(item);
    item.addChild(this.icon).y = 10;
    this.icon.InitComponent('DrawCardRender');
  }

  SetData(id: number) {
    this.icon.ShowCfgData(cards().GetCardConfig(id));
  }
}

/** One tier of a pool's cards, as high as they need. */
export class LevelCardPreviewBox {
  readonly cardList: ListOf<DrawCardRender>;

  constructor(readonly box: Sprite) {
    this.cardList = box.findChild('itemList');
    BaseItemRender.setListHandler(this.cardList, DrawCardRender);
  }

  /** Returns its height. */
  SetData(ids: number[]): number {
    const { box, cardList } = this;
    cardList.array = ids;
    // Has to come before the box is measured, as the box takes its height from the fitted list
    // plus the list's offset.
    fitList(cardList, columns);
    box.height = cardList.height + cardList.y;
    box.findChild('stage').height = box.height + 4;
    return box.height;
  }

  setY(y: number) {
    this.box.y = y;
  }

  SetVisible(shown: boolean) {
    this.box.visible = shown;
  }
}
