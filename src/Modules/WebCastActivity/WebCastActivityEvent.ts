/** What the shows tell on the bus. */
export const WebCastActivityEvent = {
  CHANGE_FANS_INTERACTION_SCORE: 'change_fans_interaction_score',
  CHANGE_HOT_INTERACTION_INFO: 'change_hot_interaction_info',
  LIVE_TYPE_SYNC_TIMES: 'live_type_sync_times',
  CHANGE_HOT_GIFT_INFO: 'change_hot_gift_info',
};
