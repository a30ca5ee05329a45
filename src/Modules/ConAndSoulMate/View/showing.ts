/** What several of the soul mates' screens show in the same way. */
import { StringUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Picture, type Sprite, type Timeline, Tween } from '../../../engine';
import { EnumSoundType } from '../../Common/enums';
import { MathUtil } from '../../Common/MathUtil';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { card_skill } from '../../Config/Tables';
import { sounds } from '../../Sound/SoundManager';
import { mates } from '../ConAndSoulManager';
import { fashionRow } from '../lookups';
import type { SoulMateData } from '../SoulMate/SoulMateData';
import type { SoulMateFigure } from './SoulMateFigure';
import { StarView } from './StarView';

/** Without a path, the picture stays as it is. */
export function showPicture(image: Picture, path: string | undefined) {
  if (path) loadPicture(image, path);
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

/** In the fashion that she wears. */
export function showFigure(figure: SoulMateFigure, { P_Beauty, Cfg }: SoulMateData) {
  const skin = P_Beauty?.skin;
  const star = (skin && mates().GetFashionData(skin)?.star) || 0;
  figure.show(skin ? fashionRow(skin, star)?.skeleton : Cfg.defaultSkeleton, Cfg.defaultAni);
}

/** A row whose vacant stars don't fade, with the pictures of one of the atlases. */
export function solidStars(node: Sprite, atlas: 'Card' | 'Common' | 'CommonNew', most?: number) {
  const stars = new StarView(node);
  stars.SetParam(1, 1, `${atlas}/card_star.png`, `${atlas}/card_star2.png`);
  if (most !== undefined) stars.MaxStarCount = most;
  return stars;
}

/** What a skill adds with so much charm. Of points, only whole ones count. */
export const skillValue = ({ des, result = 0 }: card_skill, charm = 0) =>
  des.includes('%') ? MathUtil.AccurateDecimalStr(result * charm, 2) : Math.floor(result * charm);

/** The same in the words of the skill, as rich text. */
export function skillText(skill: card_skill, charm: number, colour: string) {
  const value = `<${colour}>${skillValue(skill, charm)}</>`;
  return StringUtil.Str2ColorCode(StringUtil.format(skill.des, value, value));
}

/** From beyond the right edge to where it stands, after some milliseconds. */
export function flyIn(node: Sprite, delay: number) {
  const { x } = node;
  node.x += 720;
  Tween.to(node, { x }, 1000, { delay });
}

/** Sets a `GoodNews` layout going. */
export function celebrate({ arriving, turning }: Record<'arriving' | 'turning', Timeline>) {
  arriving.play(0, false);
  turning.play(0, true);
  sounds().PlaySound(EnumSoundType.StarPromote);
}
