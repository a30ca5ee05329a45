/** What the sections of a tip say about a piece. */
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { equipment } from '../EquipmentManager';
import { EnumEquipTipAttr } from '../enums';
import { amountWithin } from '../freshValues';
import * as chips from '../rules/chips';
import { hasTopAttribute, rangeOfLine, topAttribute, valuesOn } from '../rules/refreshing';
import type { TipLine } from './TipAttr';

/** An effect that the tables don't know gets no line. */
function linesOf([effect, amount]: number[]): TipLine[] {
  const text = GameStringUtil.EffectToArrayData(effect, amount);
  return text ? [[text[0], `+${text[1]}`]] : [];
}

const baseLines = (piece: EquipItemVo) =>
  equipment().GetEquipAttrMaintainStone(piece, true, false, true).flatMap(linesOf);

/** Refreshing decides how much they bring. */
function extraLines(piece: EquipItemVo, values = valuesOn(piece.pos)): TipLine[] {
  const extras = piece.m_pequip?.ext_attrs?.flatMap(({ key, value }, i): TipLine[] => {
    const range = rangeOfLine(piece, i + 1);
    if (!range) return linesOf([key, value]);
    if (i < values.length) return linesOf([range[0], amountWithin(range, values[i])]);
    return [[equipment().getAttrCfg(range[0])?.name ?? '', '洗炼后激活']];
  });
  const top = hasTopAttribute(values) && topAttribute(piece.pos);
  return extras?.concat(top ? linesOf(top) : []) ?? [['无附加属性', ' ']];
}

const chipLines = ({ pos }: EquipItemVo) =>
  chips.setIn(pos).map((chip): TipLine => {
    const [, value, , name] = chips.describe(chip.id);
    return [name, `+${value}`];
  });

interface Section {
  kind: EnumEquipTipAttr;
  title: string;
  /** `values`: what refreshing has drawn for somebody else's part. */
  lines(piece: EquipItemVo, values?: number[]): TipLine[];
}

/** From the top. */
export const tipSections: Section[] = [
  { kind: EnumEquipTipAttr.BaseAttr, title: '【基础属性】', lines: baseLines },
  { kind: EnumEquipTipAttr.AddAttr, title: '【附加属性】', lines: extraLines },
  { kind: EnumEquipTipAttr.StoneAttr, title: '【芯片属性】', lines: chipLines },
  { kind: EnumEquipTipAttr.Des, title: '【设备描述】', lines: piece => [[piece.desc, '']] },
];
