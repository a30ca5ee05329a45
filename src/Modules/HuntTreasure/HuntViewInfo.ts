import type { Cost, HuntTreasure } from '../Config/Tables';
import type { EnumHuntType } from './enums';

/** What the page of a hunt shows. Its setters write into the table's own row. */
export class HuntViewInfo {
  constructor(
    readonly huntType: EnumHuntType,
    readonly Cfg: HuntTreasure,
  ) {}

  set MinAwardTimes(times: number) {
    this.Cfg.minAwardTimes = times;
  }

  set MinAward(award: Cost) {
    this.Cfg.minAward = award;
  }
}
