import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Label, List, Picture, Sprite } from '../../../engine';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { Attribute, card, card_skill } from '../../Config/Tables';
import type { p_card } from '../../Net/Proto';

export type StarList = List<unknown, Picture>;

export const portrait = (name: string) => `res/Image/Card/${name}.png`;
export const skillIcon = (skill: card_skill | null) => skill && `SkillIcon/${skill.skillIcon}`;

/** Nothing shows while it loads: the picture of the card before would be wrong. */
export function showPicture(image: Picture, path: string | null) {
  if (image.skin !== path) image.skin = null;
  loadPicture(image, path);
}

export function showStars(list: StarList, stars: number, folder: 'Common' | 'CommonNew' | 'Card') {
  list.cells.forEach((cell, i) => {
    cell.skin = `${folder}/${i < stars ? 'card_star' : 'card_star2'}.png`;
  });
}

/** Name, aptitude, quality, stage and stars, in the nodes of these names. */
export function showRoleInfo(info: Sprite, row: card, { stage, star }: p_card) {
  info.findChild<Label>('TextName').text = row.name;
  info.findChild<Label>('TextTalent').text = `资质${row.grow}`;
  info.findChild<Label>('textStage').text = `+${stage}`;
  showPicture(info.findChild('imgQuality'), row.imgQuality);
  showStars(info.findChild('StarList'), star, 'CommonNew');
}

/** The departments in which she can work. */
export function showCircles(marks: Sprite, { circle_id }: card) {
  for (const i of [0, 1, 2]) {
    const mark = marks.findChild<Picture>(`pyq_${i + 1}`);
    mark.visible = !!circle_id[i];
    if (mark.visible) mark.skin = `Card/card_job_t${circle_id[i]}.png`;
  }
}

type Line = readonly [name: string, value: string];
const blank: Line = ['', ''];

function lineOf(attribute: Attribute | undefined): Line | null {
  const text = attribute && GameStringUtil.EffectToArrayData3(attribute);
  return text ? [text[0], text[1]] : null;
}

/** Three attributes before and after a step. `otherwise` gives the second column where `after` has nothing. */
export function compare(
  box: Sprite,
  before: Attribute[] = [],
  after: Attribute[] = [],
  otherwise: (name: string) => Line = () => blank,
) {
  for (const i of [0, 1, 2]) {
    const cur = lineOf(before[i]);
    const next = lineOf(after[i]) ?? (cur && otherwise(cur[0]));
    for (const [side, line] of Object.entries({ cur, next })) {
      const [name, value] = line ?? blank;
      box.findChild<Label>(`${side}AttrTxt_${i + 1}`).text = name;
      box.findChild<Label>(`${side}ValueTxt_${i + 1}`).text = value;
    }
  }
}

export const dashes = (): Line => ['---', '---'];
