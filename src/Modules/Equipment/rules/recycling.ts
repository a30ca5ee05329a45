/** Which pieces the player wants to recycle, as the device remembers it for each role. */
import { Global } from '../../Common/Global';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { gainOf, isForOthers, isStronger } from './wearing';

/** Each is an index into the choices of its list. */
export interface RecycleFilter {
  color: number;
  step: number;
  star: number;
}

export const recycleChoices = {
  color: { key: 'EquipmentRecycleView.ColorIndex', usual: 0, last: 2 },
  step: { key: 'EquipmentRecycleView.StepIndex', usual: 11, last: 11 },
  star: { key: 'EquipmentRecycleView.StarIndex', usual: 0, last: 3 },
} as const;

/** The first choices are "purple and below" and "stage 3 and below". */
const firstColor = 3;
const firstStep = 3;

function savedChoice(list: keyof RecycleFilter): number {
  const { key, usual, last } = recycleChoices[list];
  const index = Number.parseInt(Global.GetNativeWithRoleID(key) ?? '', 10);
  return index >= 0 ? Math.min(index, last) : usual;
}

export function savedRecycleFilter(): RecycleFilter {
  return { color: savedChoice('color'), step: savedChoice('step'), star: savedChoice('star') };
}

/** What passes the filter, but for pieces with which the role would be stronger: now, at a later level, or in a new suit. */
export const isSpare = (piece: EquipItemVo, filter: RecycleFilter) =>
  passes(piece, filter) && (isForOthers(piece) || !(isStronger(piece) || gainOf(piece) > 0));

function passes({ color, step, star }: EquipItemVo, filter: RecycleFilter): boolean {
  const isAnyStep = filter.step === recycleChoices.step.last;
  return color <= firstColor + filter.color && (isAnyStep || step <= firstStep + filter.step) && star <= filter.star;
}
