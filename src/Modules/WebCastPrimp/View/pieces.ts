/** Fills what several of the dress screens show. */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Button, List, Picture, SkeletonPlayer } from '../../../engine';
import type { EnumSoundType } from '../../Common/enums';
import type { live_dress } from '../../Config/Tables';
import { sounds } from '../../Sound/SoundManager';
import type { Cost } from '../dresses';

export type StarList = List<unknown, Picture>;

/** Numbers the nodes of the attributes that a screen has room for. */
export const attributeRows = [1, 2, 3, 4];

/** The frame of the dress's quality, with its child "img_icon". */
export function showFramed(frame: Picture, { quality, icon }: live_dress) {
  frame.skin = `Common/k_${quality}.png`;
  loadPicture(frame.findChild('img_icon'), icon);
}

export function showStarNum(starList: StarList, star: number) {
  starList.cells.forEach((cell, i) => {
    cell.skin = i < star ? 'Card/card_star.png' : 'Card/card_star2.png';
  });
}

export function sparkle(glitter: SkeletonPlayer, sound: EnumSoundType) {
  glitter.visible = true;
  glitter.play('play', false);
  sounds().PlaySound(sound);
}

/** A button that spends: it calls with its red point, or can't be pressed. */
export function offer(button: Button, cost: Cost | null) {
  button.disabled = !cost?.isCovered;
  button.findChild('img_redPoint').visible = !button.disabled;
}
