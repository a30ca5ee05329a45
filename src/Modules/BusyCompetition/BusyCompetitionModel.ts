import { BaseModel } from '../../Manager/BaseModel';

/** The protocol has no messages for the contest. */
export class BusyCompetitionModel extends BaseModel {
  override InitTocHandle() {}
}
