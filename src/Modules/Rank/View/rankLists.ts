/** What the lists of rankings have in common. */
import type { Label, List, Picture } from '../../../engine';

const medals = 3;

export const placeText = (place: number) => (place > 0 ? String(place) : '无排名');
export const hasMedal = (place: number) => place > 0 && place <= medals;

/** A medal for the first three, a text for all others. */
export function showPlace(place: number, imgRank: Picture, labIndex: Label) {
  imgRank.visible = hasMedal(place);
  labIndex.visible = !imgRank.visible;
  labIndex.text = placeText(place);
  if (imgRank.visible) imgRank.skin = `Rank/rank_icon${place}.png`;
}

export function makeSpringy({ vScrollBar: bar }: Pick<List, 'vScrollBar'>) {
  bar.springTime = 200;
  bar.springDistance = 55;
  bar.wheel = false;
}
