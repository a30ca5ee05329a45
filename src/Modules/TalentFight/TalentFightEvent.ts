import { eventKey } from '../../Common';

export const TalentFightEvent = {
  /** The list of clubs has changed. */
  TalentFightEvent_UpdateInfo: eventKey('TalentFightEvent_UpdateInfo'),
};
