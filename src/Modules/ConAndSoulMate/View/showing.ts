/** What several of the soul mates' screens show in the same way. */
import { getInstance } from '../../../Common';
import { ImgLoader } from '../../../Core/Loader/ImgLoader';
import type { Picture } from '../../../engine';
import { GameStringUtil } from '../../Common/GameStringUtil';
import type { SoulMateData } from '../SoulMate/SoulMateData';
import type { StarView } from './StarView';

/** Without a path, the picture stays as it is. */
export function showPicture(image: Picture, path: string | undefined) {
  if (path) getInstance(ImgLoader).SetImgSource(path, image);
}

export function showStars(stars: StarView, mate: SoulMateData) {
  stars.MaxStarCount = mate.CfgQuality?.starMax ?? 0;
  stars.NowStarNum = mate.Star;
}

/** An attribute with a value, and a later one that is written as it is. All is empty for one without a row. */
export function attributeTexts(effect: number, value: number, laterValue: number) {
  const [name, text] = GameStringUtil.EffectToArrayData(effect, value) ?? [];
  return name ? { name, value: `+${text}`, later: `+${laterValue}` } : { name: '', value: '', later: '' };
}

export type AttributeTexts = ReturnType<typeof attributeTexts>;
