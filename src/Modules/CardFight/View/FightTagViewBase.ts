/*
 * Fills a row of tag nodes from a list of tag ids. The row turns each request into calls on its
 * items; the empty state methods are hooks for subclasses, so a plain FightTagBase shows and hides
 * but marks no match or selection. InitItem has to run first, as the row is empty until then.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Label, Sprite } from '../../../engine';
import { config } from '../../Config/ConfigManager';
import { CommonViewObj } from '../CommonUse/CommonViewObj';

/** One tag of a card or a stage. How its states look is up to each screen's own class. */
export class FightTagBase extends CommonViewObj {
  SetToTag(tag: number) {
    const row = config().GetConfigByIdAync('CardTag', tag);
    const name: Label = this._rootNode.findChild('TextGoodAt');
    name.text = row?.name ?? '';
    loadPicture(this._rootNode.findChild('ImageGoodAt'), row?.bg ?? null);
  }

  ChangeHasTag(isHas: boolean) {
    this.Show(isHas);
  }

  ChangeMatchState(_isMatch: boolean) {}

  ShowMatchAnim(_isShow: boolean, _time: number, _delayTime: number) {}

  ShowSelectImage(_isShow: boolean) {}
}

/** A row of tags, filled from its first place. */
export class FightTagViewBase<Item extends FightTagBase = FightTagBase> {
  protected items: Item[] = [];

  InitItem(parent: Sprite, childNamePre: string, clsNew: new (node: Sprite) => Item, numStart = 1, numEnd = 4) {
    this.items = [];
    for (let i = numStart; i <= numEnd; i++) this.items.push(new clsNew(parent.findChild(childNamePre + i)));
  }

  SetMapTags(tagIDList: number[], matchList: boolean[] | null = null) {
    // With four places and two tags, places 0 and 1 are filled, while 2 and 3 are told they have
    // no tag and no match. Tags beyond the last place are dropped.
    this.items.forEach((item, place) => {
      const isHas = place < tagIDList.length;
      if (isHas) item.SetToTag(tagIDList[place]);
      item.ChangeHasTag(isHas);
      item.ChangeMatchState(isHas && !!matchList?.[place]);
    });
  }

  ShowItems(isShow: boolean) {
    for (const item of this.items) item.Show(isShow);
  }

  ShowTagMatchAnim(isShow: boolean, time: number, delayTime: number) {
    for (const item of this.items) item.ShowMatchAnim(isShow, time, delayTime);
  }

  ShowSelectImage(isShow: boolean, index: number) {
    // The index counts from 0, whatever number the node names start at; one outside the row does
    // nothing.
    this.items[index]?.ShowSelectImage(isShow);
  }

  ShowAllSelectImage(isShow: boolean) {
    for (const item of this.items) item.ShowSelectImage(isShow);
  }
}
