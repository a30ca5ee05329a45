import { Global } from '../../Common/Global';
import { rowsOf } from '../../Config/rowsOf';
import type { PlayerLevelUp } from '../../Config/Tables';
import { LevelUpData } from './LevelUpData';

const shown = 3;

/** Knows what the coming levels open. */
export class LevelUpManager {
  cfgLevelUp: PlayerLevelUp[] = rowsOf('PlayerLevelUp');

  /** The row of this level, or else of the next that has one. */
  getCfgByLevel(level: number): PlayerLevelUp | null {
    return this.cfgLevelUp.find(row => row.level >= level) ?? null;
  }

  /** What this level opens and what comes next: three, or more when a level opens several. */
  getLevelUpDatas(): LevelUpData[] {
    const list: LevelUpData[] = [];
    for (let level = Global.level; list.length < shown; level++) {
      const row = this.getCfgByLevel(level);
      if (!row) break;
      row.icon.forEach((url, i) => {
        list.push(new LevelUpData(row.level, url, row.desc[i], row.title[i]));
      });
    }
    return list;
  }
}
