import type { Label, Picture, Sprite } from '../../../engine';
import { EnumCardGoodAt } from '../../Common/enums';
import { CardFightManager } from '../CardFightManager';
import { CommonViewObj } from '../CommonUse/CommonViewObj';

/** One speciality, with its sign and name. How its states look is up to each screen's own class. */
export class GoodAtItemBase extends CommonViewObj {
  AttrType = EnumCardGoodAt.None;

  SetToGoodAt(kind: EnumCardGoodAt) {
    const icon: Picture = this._rootNode.findChild('ImageGoodAt');
    const name: Label = this._rootNode.findChild('TextGoodAt');
    this.AttrType = kind;
    icon.skin = CardFightManager.GetCardGoodAtPathAtFight(kind);
    name.text = CardFightManager.GetCardGoodAtTxt(kind) ?? '';
  }

  ChangeHasGoodAt(_isHas: boolean) {}

  ChangeMatchState(_isMatch: boolean) {}

  SetCardTagMatchCount(_count: number) {}

  ShowMatchAnim(_isShow: boolean, _time: number, _delayTime: number) {}
}

/** The specialities side by side: which of them a card or a stage has, and which of those match. */
export class GoodAtViewBase<Item extends GoodAtItemBase = GoodAtItemBase> {
  /** For its owner to set and read; nothing here uses it. */
  ID = 0;
  protected items = new Map<EnumCardGoodAt, Item>();

  InitItem(parent: Sprite, childNamePre: string, clsNew: new (node: Sprite) => Item, numStart = 1, numEnd = 4) {
    this.items.clear();
    for (let kind = numStart; kind <= numEnd; kind++) {
      const item = new clsNew(parent.findChild(childNamePre + kind));
      item.SetToGoodAt(kind);
      this.items.set(kind, item);
    }
  }

  /** `matchList` goes by the places in `goodAtIDList`. */
  SetMapGoodAts(goodAtIDList: EnumCardGoodAt[], matchList: boolean[] | null = null) {
    for (const [kind, item] of this.items) {
      const place = goodAtIDList.indexOf(kind);
      item.ChangeHasGoodAt(place >= 0);
      item.ChangeMatchState(!!matchList?.[place]);
    }
  }

  ShowItems(isShow: boolean) {
    for (const item of this.items.values()) item.Show(isShow);
  }

  ShowMatchAnim(isShow: boolean, time: number, delayTime: number) {
    for (const item of this.items.values()) item.ShowMatchAnim(isShow, time, delayTime);
  }

  GetItemRootNode(kind: EnumCardGoodAt): Sprite | null {
    return this.items.get(kind)?.RootNode ?? null;
  }
}
