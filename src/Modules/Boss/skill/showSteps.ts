import { Dictionary } from '../../../Common';
import { rowsOf } from '../../Config/rowsOf';
import type { BossSkill } from '../../Config/Tables';

/** All shows by rising id, each with its steps as the table has them. */
export function showSteps() {
  const shows = new Dictionary<BossSkill[]>();
  for (const step of rowsOf('BossSkill')) shows.set(step.id, [...(shows.get(step.id) ?? []), step]);
  return shows.getEntrys().map(({ key, value }) => ({ id: Number(key), steps: value }));
}
