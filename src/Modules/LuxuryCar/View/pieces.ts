/** What several of the car's screens need. */
import { getInstance } from '../../../Common';
import type { Label, Sprite } from '../../../engine';
import { describeEffect } from '../../Common/texts/describeEffect';
import { globalRow } from '../../Config/globalRow';
import { garage } from '../NewLuxuryCarManager';
import { NewLuxuryCarModel } from '../NewLuxuryCarModel';

export const model = () => getInstance(NewLuxuryCarModel);

/** The rows 4 to 6 show what the skills give of these. */
const skillEffects = [101, 104, 106];
const firstSkillRow = 3;

/** Fills a page's "effectName1", "effectValue1" … with the car's totals. */
export function showTotals(page: Sprite) {
  const own =
    garage()
      .getCarGrade()
      ?.attr.map(([effect]) => effect) ?? [];
  const [more = []] = (globalRow(203)?.global_any ?? []) as number[][];
  const bySkills = garage().getCarSkillAttr();
  for (const [i, key] of [...own, ...more].entries()) {
    const label = page.findChild<Label>(`effectName${i + 1}`);
    if (!label) return;
    const skillEffect = skillEffects[i - firstSkillRow];
    const [name, value] = skillEffect
      ? describeEffect(skillEffect, bySkills[skillEffect] ?? 0)
      : describeEffect(key, garage().getCarEffectById(key));
    label.text = name;
    page.findChild<Label>(`effectValue${i + 1}`).text = ` ${value}`;
  }
}

/** Veils the cell of a skill until its level is reached. */
export function showSkillLock(cell: Sprite, lockLevel: number, level: number) {
  for (const name of ['img_mask', 'img_lock', 'txt_lockLevel']) cell.findChild(name).visible = level < lockLevel;
  cell.findChild<Label>('txt_lockLevel').text = `Lv.${lockLevel}`;
}

/** Hides the arrows back at the first place, else the arrows on at the last. */
export function showArrows(index: number, count: number, back: Sprite[], on: Sprite[]) {
  for (const arrow of back) arrow.visible = index > 0;
  for (const arrow of on) arrow.visible = index <= 0 || index < count - 1;
}
