/** How far the player has come, against what is usual at their level. */
import { StringUtil } from '../../Common';
import { cards } from '../Card/CardManager';
import { Global } from '../Common/Global';
import { mates } from '../ConAndSoulMate/ConAndSoulManager';
import { rowsOf } from '../Config/rowsOf';
import type { Strengthen } from '../Config/Tables';
import { equipment } from '../Equipment/EquipmentManager';
import { company } from '../JobAppointment/JobAppointManager';
import { garage } from '../LuxuryCar/NewLuxuryCarManager';
import { stages } from '../PVE/PVEManager';
import { stageRow } from '../PVE/stageRows';

/** The table has one for every five levels. */
export type LevelColumn = `powerNum${number}`;
/**
 * Rounds down to a multiple of five: level 37 gives floor(7.4) * 5 = 35 and so `powerNum35`, while
 * level 40 gives `powerNum40`.
 */
export const columnOf = (level: number): LevelColumn => `powerNum${Math.floor(level / 5) * 5}`;

/** Their thresholds are the rows 1 to 4. */
const grades = ['S', 'A', 'B', 'C'];
const stageEntry = 9;

/** By the id of the entry. */
const progress: Record<number, () => number | null> = {
  // These are functions so that the managers are asked when advice is wanted, not when the module
  // loads.
  5: () => mates().getTotalCharm(),
  6: () => garage().getTotalCharm(),
  7: () => cards().GetTotalLvOfOwnCard(),
  8: () => Global.role_base.prestige,
  [stageEntry]: furthestStage,
  10: () => company().GetDepartTotalLv(),
  11: () => company().GetAllDepartFetterNum(),
  12: () => cards().GetCardManageTotalLevel(),
  13: () => equipment().GetMinStageWear(),
  14: () => equipment().GetTotleMaintainLv(),
  15: () => equipment().GetTotalRefineLv(),
  16: () => equipment().GetTotleGemstoneLv(),
};

function furthestStage() {
  const cleared = stages().GetMaxStageId();
  // A negative id means that no stage is cleared; the first stage then stands in, so that there is
  // a name to show.
  return cleared < 0 ? stages().GetFirstStageId() : cleared;
}

export const thresholdOf = (id: number, column: LevelColumn) =>
  rowsOf('Strengthen').find(row => row.id === id)?.[column] ?? 0;

/**
 * Tries the highest grade first, and a threshold must be exceeded, not just reached. With 400,
 * 300, 200 and 100, a value of 300 fails S and A and gets B, while 100 gets D.
 */
export const gradeOf = (fightPoint: number, column: LevelColumn) =>
  grades.find((_, i) => fightPoint > thresholdOf(i + 1, column)) ?? 'D';

export function adviceOf(entry: Strengthen, column: LevelColumn) {
  const suggested = entry[column] ?? 0;
  // An entry without a function here, or one that returns null, counts as 0.
  const reached = progress[entry.id]?.() ?? 0;
  // Stages are shown by name, but `isMet` below compares the plain numbers, which for that entry
  // are stage ids.
  const word = (value: number) => (entry.id === stageEntry ? (stageRow(value)?.stageName ?? '') : value);
  return {
    goal: StringUtil.format(entry.desStr, word(suggested)),
    progress: `(${word(reached)}/${word(suggested)})`,
    isMet: reached >= suggested,
  };
}
