/** How a piece looks beside the one that the player wears on its part. */

import type { Label, Picture, Sprite } from '../../../engine';
import { CommonEnum } from '../../Common/CommonEnum';
import type { goods } from '../../Config/Tables';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { equipment } from '../EquipmentManager';
import { changeBy, gainOf, isTooEarly, nextSuit } from '../rules/wearing';
import { EquipItem } from './EquipItem';

interface WornNodes {
  wornContainer: Sprite;
  wornOutline: Picture;
  wornTitle: Label;
}

interface PowerNodes {
  txt_power: Label;
  img_up: Sprite;
  img_down: Sprite;
}

export const levelText = ({ level }: { level: number }) => `${level}级可穿戴`;

/** What a shop tells of goods: of equipment that the role can't wear yet, from when on it can. */
export function shopText(row: goods | null): string {
  const piece = row && equipment().getEquipmentCfg(row.id);
  return piece && isTooEarly(piece) ? levelText(piece) : (row?.desc ?? '');
}

export function showName(label: Label, piece: EquipItemVo) {
  label.text = piece.name;
  label.color = CommonEnum.getColorStr(piece.color);
}

/** The power of a piece, and behind it an arrow: whether the role gains by it, at once or in its next suit. */
export function showPower({ txt_power, img_up, img_down }: PowerNodes, piece: EquipItemVo) {
  const change = changeBy(piece, nextSuit());
  txt_power.text = piece.power;
  img_up.visible = change > 0;
  img_down.visible = change < 0;
  img_up.x = img_down.x = txt_power.x + txt_power.textWidth + 5;
}

/** An arrow in the cell of a list: up for a stronger piece, down for a weaker one, none for the other sex's. */
export function showPowerArrow(arrow: Picture, piece: EquipItemVo | null) {
  const gain = piece ? gainOf(piece, nextSuit()) : 0;
  arrow.visible = gain !== 0;
  arrow.skin = gain > 0 ? 'Common/commnd_89.png' : 'Common/commnd_90.png';
  arrow.scaleY = gain > 0 ? 0.8 : -0.8;
}

/** Shows what is worn on a part, or its outline, and returns it. */
export function showWorn(view: WornNodes, part: number): EquipItemVo | null {
  const worn = equipment().getCurEquipByPart(part);
  if (worn) view.wornContainer.addChild(new EquipItem(false)).SetEquip(worn);
  else view.wornOutline.skin = `EquipmentIcon/equip_icon_00${part}.png`;
  view.wornTitle.text = worn ? '当前穿戴' : '尚未穿戴';
  return worn;
}
