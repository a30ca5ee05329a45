import { eventKey } from '../../Common/Event/eventKey';

/** The manager sends these; the screens that they are named after offer them as their own. */
export const EventPartyViewChange = eventKey('Popview_RechargeWelfare.EventPartyViewChange');
export const EventRankListChange = eventKey('MsgUI_WholeCollectRank.EventRankListChange');
