import { describeEffect } from '../Common/texts/describeEffect';
import { config } from '../Config/ConfigManager';
import type { Attribute, equip_suit } from '../Config/Tables';
import type { EquipItemVo } from '../Package/EquipItemVo';
import { equipment } from './EquipmentManager';
import { suitParts } from './enums';
import { basicBonus, isGrade } from './suitGrades';

const blank = '&nbsp;';

/** The suit of a stage: which worn pieces belong to it, and what they bring together. */
export class EquipSuitInfo {
  Cfg: equip_suit | null;
  /** The parts whose pieces belong to it. */
  Parts: number[] = [];

  constructor(stage: number, cfg?: equip_suit) {
    const rows = config().GetConfigListByIdAync('equip_suit', stage, 'step');
    this.Cfg = cfg ?? rows.find(row => !isGrade(row)) ?? null;
  }

  get PartCount() {
    return this.Parts.length;
  }

  CheckEquip(equip: EquipItemVo | null): boolean {
    if (!equip || !this.Cfg) return false;
    const { step, star, color } = this.Cfg;
    return equip.step === step && equip.star >= star && equip.color >= color;
  }

  ClearEquipPart() {
    this.Parts = [];
  }

  UpdateEquipParts() {
    this.Parts = suitParts.filter(part => this.CheckEquip(equipment().getCurEquipByPart(part)));
  }

  /** What the highest grade reached adds to the base attributes; 0.1 is a tenth. */
  get CurBasicAddPercent(): number {
    const bonuses = this.grades
      .filter(grade => grade.count <= this.PartCount)
      .map(grade => grade.attributes.findLast(([effect]) => effect === basicBonus)?.[1] ?? 0);
    return bonuses.findLast(bonus => bonus > 0) ?? 0;
  }

  /** A line for each attribute, those of a grade under its number of pieces. */
  GetAttrHtmlTxts(activeColor = '#22df53', notActiveColor = '#343c4f'): string[] {
    return this.grades.flatMap(({ count, attributes }) =>
      attributes.map(([effect, value], i) => {
        const font = `<font style='fontSize:22' color='${this.PartCount >= count ? activeColor : notActiveColor}'>`;
        const [name, amount] = describeEffect(effect, value);
        return `${font}${i ? blank.repeat(5) : `[${count}]`}${name}</font>${blank.repeat(6)}${font}+${amount}</font>`;
      }),
    );
  }

  private get grades(): { count: number; attributes: Attribute[] }[] {
    const row = this.Cfg;
    if (!row) return [];
    return (row.attribute as number[]).map(count => ({ count, attributes: row[`p${count}_attrs`] ?? [] }));
  }
}
