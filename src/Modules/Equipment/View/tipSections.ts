/** What the sections of a tip say about a piece. */
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { equipment } from '../EquipmentManager';
import { EnumEquipTipAttr } from '../enums';
import * as chips from '../rules/chips';
import type { TipLine } from './TipAttr';

/** An effect that the tables don't know gets no line. */
function linesOf([effect, amount]: number[]): TipLine[] {
  const text = GameStringUtil.EffectToArrayData(effect, amount);
  return text ? [[text[0], `+${text[1]}`]] : [];
}

const baseLines = (piece: EquipItemVo) =>
  equipment().GetEquipAttrMaintainStone(piece, true, false, true).flatMap(linesOf);

const extraLines = ({ m_pequip }: EquipItemVo): TipLine[] =>
  m_pequip?.ext_attrs?.flatMap(({ key, value }) => linesOf([key, value])) ?? [['无附加属性', ' ']];

const chipLines = ({ pos }: EquipItemVo) =>
  chips.setIn(pos).map((chip): TipLine => {
    const [, value, , name] = chips.describe(chip.id);
    return [name, `+${value}`];
  });

/** From the top. */
export const tipSections: { kind: EnumEquipTipAttr; title: string; lines: (piece: EquipItemVo) => TipLine[] }[] = [
  { kind: EnumEquipTipAttr.BaseAttr, title: '【基础属性】', lines: baseLines },
  { kind: EnumEquipTipAttr.AddAttr, title: '【附加属性】', lines: extraLines },
  { kind: EnumEquipTipAttr.StoneAttr, title: '【芯片属性】', lines: chipLines },
  { kind: EnumEquipTipAttr.Des, title: '【设备描述】', lines: piece => [[piece.desc, '']] },
];
