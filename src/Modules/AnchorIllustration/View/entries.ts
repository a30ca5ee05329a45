/** What the pages of the collection book have in common. The book is unfinished: nobody can be collected yet. */
import { Debug } from '../../../Common';
import type { Label, Picture, Sprite } from '../../../engine';
import { showPicture } from '../../Card/View/looks';
import type { anchor_manual } from '../../Config/Tables';
import { equipment } from '../../Equipment/EquipmentManager';
import { tellClosed } from '../../TipAlert/tellClosed';

export const attributeName = (effect: number) => equipment().getAttrCfg(effect)?.name ?? '';

export function showEntry(card: Sprite, { quality, name }: anchor_manual) {
  card.findChild<Picture>('imageBg').skin = `AnchorIllustration/anchor_bg_${quality}.png`;
  showPicture(card.findChild('imageLayer/imageRole'), 'res/Image/Card/hero111.png');
  card.findChild<Label>('anchorName').text = name;
}

/** A button whose work doesn't exist yet. */
export function notYet(action: string) {
  Debug.Log(action);
  tellClosed();
}
