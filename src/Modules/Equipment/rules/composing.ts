/** What several pieces can be composed into. */
import { GoodsColor } from '../../Common/enums';
import { EquipItemVo } from '../../Package/EquipItemVo';
import { equipment } from '../EquipmentManager';

/** Composing makes red pieces; those that are red already gain a star. */
export function resultKind(part: number, star: number, color: number): [part: number, star: number, color: number] {
  return [part, color >= GoodsColor.Red ? star + 1 : star, GoodsColor.Red];
}

/** The pieces of every part that fit, lowest type id first. They are only to look at: nobody owns them. */
export function targets(color: number, stage: number, sex: number, star: number): EquipItemVo[] {
  return equipment()
    .equipCfgDic.getEntrys()
    .map(entry => entry.getValue())
    .filter(row => row.color === color && row.step === stage && row.sex === sex && row.star === star)
    .sort((a, b) => a.id - b.id)
    .map(row => EquipItemVo.ofType(row.id));
}

export function targetsOfPart(color: number, stage: number, sex: number, star: number, part: number): EquipItemVo[] {
  return targets(color, stage, sex, star).filter(piece => piece.pos === part);
}
