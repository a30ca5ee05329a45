import type { Box, Sprite } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import { cards } from '../../Card/CardManager';
import { CardItem } from '../../Card/View/CardItem';

const columns = 4;

export class DrawCardRender extends BaseItemRender {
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
    const rows = Math.ceil(ids.length / columns);
    cardList.array = ids;
    const [{ width, height }] = cardList.cells;
    cardList.width = (width + cardList.spaceX) * Math.min(columns, ids.length) - cardList.spaceX;
    cardList.height = (height + cardList.spaceY) * rows - cardList.spaceY;
    box.height = cardList.height + cardList.y;
    return box.height;
  }

  setY(y: number) {
    this.box.y = y;
  }

  SetVisible(shown: boolean) {
    this.box.visible = shown;
  }
}
