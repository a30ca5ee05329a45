import { eventKey } from '../../Common/Event/eventKey';
import type { EnumSliderType } from './enums';

/** The manager sends these; the screens that they are named after offer them as their own. */
export const EventPartyViewChange = eventKey('Popview_RechargeWelfare.EventPartyViewChange');
export const EventRankListChange = eventKey('MsgUI_WholeCollectRank.EventRankListChange');

/** A mark on a bar of the collection was tapped. */
export const EventAwardGetClick = eventKey<[award: number, bar: EnumSliderType]>(
  'Pv_WeekendWholeCollection.EventAwardGetClick',
);
