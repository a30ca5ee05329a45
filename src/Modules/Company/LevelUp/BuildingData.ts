import { Global } from '../../Common/Global';
import { companyLevel } from './CompanyLevelUpManager';
import type { EnumCompanyType } from './EnumCompanyType';

export interface BuildingRecord {
  type: EnumCompanyType;
  /** The number of a plant. */
  param: number;
  lev: number;
  /** When its level-up ends; 0 once that end has been reported. */
  uplev_finish: number;
  /** 0 is an empty place. */
  card_ids?: number[] | null;
}

/** A department or plant. It begins with its first record, which is therefore no rise in level. */
export class BuildingData {
  /** Seconds, as of the last tick. */
  LevelUpLeftTime = 0;
  /** A later record has brought the end of the running level-up forward. */
  IsInSpeedUp = false;
  private knownEnd = 0;

  constructor(public p_building_data: BuildingRecord) {}

  get BuildingType() {
    return this.p_building_data.type;
  }

  get BuildingParam() {
    return this.p_building_data.param;
  }

  get BuildingLevel() {
    return this.p_building_data.lev;
  }

  get cfg() {
    return companyLevel().GetDepartLevelData(this.BuildingType, this.BuildingLevel);
  }

  get IsInLevelUp() {
    return this.p_building_data.uplev_finish > Global.GetServerTime();
  }

  /** Ticks come late after slow frames, so it reads the clock and doesn't count them. */
  LevelUpTimerReduce() {
    this.LevelUpLeftTime = Math.max(0, this.p_building_data.uplev_finish - Global.GetServerTime());
  }

  ResetLevelUpLeftTime() {
    const end = this.p_building_data.uplev_finish;
    if (end !== this.knownEnd) this.IsInSpeedUp = this.IsInLevelUp && end < this.knownEnd;
    this.knownEnd = end;
    this.LevelUpTimerReduce();
  }

  toString() {
    return JSON.stringify(this.p_building_data);
  }
}
