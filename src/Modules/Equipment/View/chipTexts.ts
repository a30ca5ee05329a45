import type { Label, Picture } from '../../../engine';
import { CommonEnum } from '../../Common/CommonEnum';
import { equipment } from '../EquipmentManager';

/** The text colours of the effects 1 to 3, on paper. */
const effectTones = ['#0eae37', '#098cf0', '#ef7203'];

/** Writes the name of a chip and what it brings. */
export function writeChip(id: number, name: Label, attribute: Label) {
  const [title, value, , effectName] = equipment().GetGemStoneNameAttr(id);
  name.text = title;
  attribute.text = `${effectName}+${value}`;
}

/** Gives an attribute the icon and the colour of a chip's effect, where that has any. */
export function markEffect(id: number, icon: Picture, attribute: Label) {
  const [, , effect] = equipment().GetGemStoneNameAttr(id);
  icon.skin = CommonEnum.AttrTypeImg(effect);
  attribute.color = effectTones[Math.max(1, effect) - 1] ?? attribute.color;
}
