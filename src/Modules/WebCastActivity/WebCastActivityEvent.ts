import { eventKey } from '../../Common/Event/eventKey';
import type { m_live_type_score_toc, p_live_chat } from '../Net/Proto';

/** What the shows tell on the bus. */
export const WebCastActivityEvent = {
  CHANGE_FANS_INTERACTION_SCORE: eventKey<[toc: m_live_type_score_toc]>('change_fans_interaction_score'),
  CHANGE_HOT_INTERACTION_INFO: eventKey<[toc: m_live_type_score_toc]>('change_hot_interaction_info'),
  LIVE_TYPE_SYNC_TIMES: eventKey('live_type_sync_times'),
  CHANGE_HOT_GIFT_INFO: eventKey<[line: p_live_chat]>('change_hot_gift_info'),
};
