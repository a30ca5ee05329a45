/*
 * Puts a talent's name, level and icon on a badge, and greys and locks it while the talent can't
 * be learnt.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Label, Picture, Sprite } from '../../../engine';
import { filters } from '../../../Manager/FiltersManager';
import type { Talent } from '../../Config/Tables';
import { growth } from '../GrowSysManager';

/** Fills the badge of a talent, in the tree or in its pop-up. */
export function showTalent(badge: Sprite, { id, name, img, max_lv }: Talent, level: number) {
  // The lock depends on `checkTalentCanLearn` alone; the level passed in affects nothing but the
  // text.
  const isLocked = !growth().checkTalentCanLearn(id);
  const texts = { txt_name: name, txt_curLevel: String(level), txt_level: `/${max_lv}` };
  for (const [node, text] of Object.entries(texts)) badge.findChild<Label>(node).text = text;
  loadPicture(badge.findChild<Picture>('iconContainer/img_talentIcon'), img);
  // The filter goes on the container rather than on the whole badge, so the texts aren't given to
  // it.
  filters().SpriteShowGrayFilter(isLocked, badge.findChild('iconContainer'));
  badge.findChild('img_lock').visible = isLocked;
}
