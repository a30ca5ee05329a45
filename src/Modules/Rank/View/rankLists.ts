/** What the lists of rankings have in common. */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Label, Picture } from '../../../engine';
import { Sex } from '../../Common/enums';
import type { p_rank_row } from '../../Net/Proto';
import { player } from '../../Player/PlayerManager';

const medals = 3;

export const placeText = (place: number) => (place > 0 ? String(place) : '无排名');
export const hasMedal = (place: number) => place > 0 && place <= medals;

/** A medal for the first three, a text for all others. */
export function showPlace(place: number, imgRank: Picture, labIndex: Label, text = placeText(place)) {
  imgRank.visible = hasMedal(place);
  labIndex.visible = !imgRank.visible;
  labIndex.text = text;
  if (imgRank.visible) imgRank.skin = `Rank/rank_icon${place}.png`;
}

/** A row without a picture gets the usual one of its sex. */
export function showHead(image: Picture, { icon, sex }: p_rank_row) {
  const usual = () => player().GetRoleHeadByHeroId(sex === Sex.man ? 10001 : 20001);
  loadPicture(image, icon || usual());
}

/** In a row of a ranking, the first three also have a ground of their own. */
export function showRankedRow(place: number, medal: Picture, ground: Picture, number: Label) {
  medal.skin = hasMedal(place) ? `Rank/rank_icon${place}.png` : null;
  ground.skin = hasMedal(place) ? `Rank/rank_under_${place}.png` : null;
  number.text = hasMedal(place) ? '' : place;
}
