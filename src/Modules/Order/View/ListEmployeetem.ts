/*
 * Draws one cell of a list for a card id, or a slot with a plus picture when the id is 0 or less.
 * The head is loaded anew just when the id differs from the last one drawn, while the button, mask
 * and red point are set on every call.
 */
import { getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { CardManager } from '../../Card/CardManager';
import { CustomListItem } from '../../Common/lists/CustomListBase';

export class ListItemData {
  /** An id of 0 or less is an empty slot. */
  constructor(
    readonly cardID: number,
    readonly isActivation: boolean,
    readonly power: number,
  ) {}
}

/** An employee's head, or an empty slot. No screen lists these yet. */
export class ListEmployeetem extends CustomListItem {
  /**
   * NaN equals no number, so the first SetData draws the head even for id 0.
   */
  private cardID = Number.NaN;

  override SetData({ cardID, isActivation }: ListItemData) {
    for (const name of ['BtnActivation', 'ImageMask']) this.show(name, cardID > 0 && !isActivation);
    if (cardID !== this.cardID) this.showHead(cardID);
    // Stored before CheckRedPoint, which takes the id from this field.
    this.cardID = cardID;
    this.CheckRedPoint();
  }

  CheckRedPoint() {
    const [cards, id] = [getInstance(CardManager), this.cardID];
    this.show('ImageRedPoint', id > 0 && (cards.CanLevelUp(id) || cards.CanStarUp(id) || cards.CanAdvanceUp(id)));
  }

  private showHead(cardID: number) {
    const row = cardID > 0 ? getInstance(CardManager).GetCardConfig(cardID) : null;
    const head = row ? `res/Image/Card/${row.avatar}.png` : null;
    loadPicture(this.RootNode.findChild('ImageIcon'), head);
    this.show('ImageIcon', cardID > 0);
    this.show('ImagePlus', cardID <= 0);
  }

  private show(name: string, isShown: boolean) {
    this.RootNode.findChild(name).visible = isShown;
  }
}
