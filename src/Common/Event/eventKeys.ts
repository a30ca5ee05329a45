/** What features tell each other on the event bus, with what comes along: in brackets, as a list of arguments. */
export const eventKeys = {
  EventKey_SocketOnConnected: 'SocketOnConnected', // 1: accepted, 0: closed, -1: failed
  Event_FriendUpdate: 'event_friend_update',
  UI_ViewOnShow: 'UI_ViewOnShow', // [view]

  EventKey_RoleExp: 'EventKey_RoleExp',
  EventKey_RoleLevUp: 'RoleLevUp', // the new level
  EventKey_MoneyUpdt: 'MoneyUpdt',
  EventKey_NameUpdt: 'NameUpdt',
  EventKey_UpdateRenownBtn: 'UpdateRenownBtn',
  EventKey_DustUpdt: 'DustUpdt',
  EventKey_MarketCostUpdt: 'MarketCostUpdt',
  EventKey_WishUpdt: 'WishUpdt',
  EventKey_AllMoneyUpdt: 'EventKey_AllMoneyUpdt', // true at the place of each `EnumMoneyType` that changed

  EventKey_ShowLoadingTip: 'ShowLoadingTip', // [true] for a scene, [false] for a screen
  EventKey_RemoveLoadingTip: 'RemoveLoadingTip',

  EventKey_UpdtMainTask: 'UpdtMainTask',
  EventKey_CloseNewCard: 'CloseNewCard',
  EventKey_CloseNewSoulMate: 'CloseNewSoulMate',
  EventKey_GuideSpecial: 'GuideSpecial', // the id of the current step
  EventKey_StartGuide: 'StartGuide', // [trigger]
  EventKey_EndGuide: 'EndGuide', // [trigger]

  EventKey_RefreshTalent: 'RefreshTalent', // -1
  EventKey_RefreshTitle: 'RefreshTitle', // the title, or -1 for all
  EventKey_RefreshFashion: 'RefreshFashion', // the fashion, or -1 for all
  EventKey_UpdateRoleAttr: 'UpdateRoleAttr',
  RedPoint_GrowSys: 'RedPoint_GrowSys',
  EventKey_RefreshLuxuryCar: 'RefreshLuxuryCar',
  EventKey_RefreshMansion: 'RefreshMansion',
  EventKey_RefreshEquipment: 'RefreshEquipment',
  EventKey_EquipmentFuse: 'EquipmentFuse',
  RedPoint_Equipment: 'RedPoint_Equipment',

  EventKey_CardRecycleSuccess: 'CardRecycleSuccess',
  EventKey_EquipRecycleSuccess: 'EquipRecycleSuccess',

  EventKey_UpdateOrder: 'UpdateOrder', // [order type, order id]
  EventKey_RemoveOrder: 'RemoveOrder', // [order type, order id]
  EventKey_OrderCarStart: 'OrderCarStart', // the car's id
  EventKey_OrderCarDone: 'OrderCarDone', // the car's id
  EventKey_UpgradeBuilding: 'UpgradeBuilding', // a building type or [company type, parameter]; not on the common bus

  EventKey_VipUpdate: 'EventKey_VipUpdate',
  EventKey_GetVipReward: 'EventKey_GetVipReward',
  EventKey_GetOfflineInfo: 'GetOfflineInfo',
  EventKey_TitleWarning: 'TitleWarning',
  EventKey_PackageItem: 'EventKey_PackageItem', // [changed goods] or nothing

  EventKey_PdOrderList: 'EventKey_PdOrderList',
  EventKey_PdOrderGet: 'EventKey_PdOrderGet', // [animated]
  EventKey_PdOrderFinish: 'EventKey_PdOrderFinish', // the finish record
  EventKey_showShare: 'EventKey_showShare',

  EventKey_renown: 'EventKey_renown',
  EventKey_LuxuryCarUpdate: 'EventKey_LuxuryCarUpdate',
  EventKey_LuxuryCarStar: 'EventKey_LuxuryCarStar', // the car's id or nothing
  EventKey_LuxuryShipUpdate: 'EventKey_LuxuryShipUpdate', // the yacht's id
  EventKey_AchievementUpdate: 'EventKey_AchievementUpdate', // the achievement's type
  EventKey_AchievementRemoveUpdate: 'EventKey_AchievementRemoveUpdate',
  EventKey_RechargeAwardUpdate: 'EventKey_RechargeAwardUpdate',
  EventKey_CompAttrChange: 'EventKey_CompAttrChange',

  EventKey_NetConnected: 'OnNetConnected', // for the first time or again
  EventKey_WebSocketClose: 'WebSocketClose', // the link is given up
  EventKey_NetClosed: 'NetClosed', // the link dropped and may be taken up again
  EventKey_NetDelay: 'NetDelay', // the server is slow to answer; the time in ms
  EventKey_NetError: 'NetError', // the link could not be taken up again

  EventKey_PurcaseCarLoad: 'PurcaseCarLoad',
  EventKey_PurcaseCarUnLoad: 'PurcaseCarUnLoad',
  EventKey_StoreCarLoad: 'StoreCarLoad',
  EventKey_StoreCarUnLoad: 'StoreCarUnLoad',
  EventKey_ProductLoopStart: 'ProductLoopStart',
  EventKey_UpdateFactory: 'UpdateFactory',

  EventKey_GuildUpdtRequest: 'GuildUpdtRequest',
  EventKey_RefreshLevelBox: 'RefreshLevelBox',
  EventKey_WXPayBack: 'RequestWXPaymentBack', // [false] or [true, payment number]
  EventKey_GetShareDAwards: 'GetShareDAwards',
  EventKey_SecretShop: 'EventKey_SecretShop',
  EventKey_Oprea_start: 'EventKey_Oprea_start', // the story
  EventKey_Oprea_end: 'EventKey_Oprea_end', // the story
  EventKey_GetFunctionOpenAwards: 'GetFunctionOpenAwards',
  EventKey_UpdateStrategy: 'UpdateStrategy',

  EventKey_CloseGiftTips: 'EventKey_CloseGiftTips',
  EventKey_WebCastUp: 'EventKey_WebCastUp', // the level-up record or nothing
  EventKey_LiveGuestUpdate: 'EventKey_LiveGuestUpdate', // [the guest who came alone or nothing, own room]; [] when one leaves
  EventKey_LiveTipsUpdate: 'EventKey_LiveTipsUpdate', // [the line that came alone or nothing, own room]
  EventKey_LiveUpdateBtn: 'EventKey_LiveUpdateBtn',
  EventKey_ShowGiftRank: 'EventKey_ShowGiftRank', // the reply
  EventKey_ShowWeekGiftRank: 'EventKey_ShowWeekGiftRank', // the reply
  EventKey_updatePrimp: 'EventKey_updatePrimp',
  EventKey_ActivePrimp: 'EventKey_ActivePrimp', // the reply
  EventKey_Contribution: 'EventKey_Contribution', // [the item's data]
  EventKey_GiftContribution: 'EventKey_GiftContribution', // [contributed gifts]
  EventKey_InviteUpdate: 'EventKey_InviteUpdate',

  EventKey_SkillEffect: 'EventKey_SkillEffect', // [seconds since it began, row of `skill`, sex of the role]
  EventKey_UseSkillEffect: 'EventKey_UseSkillEffect', // [reply]
  EventKey_UpdateSkillInfo: 'EventKey_UpdateSkillInfo',
  EventKey_UpdateGiftRankInfo: 'EventKey_UpdateGiftRankInfo',
  EventKey_ShowInviteGiftInfo: 'EventKey_ShowInviteGiftInfo', // [index]

  EventKey_TitleShowEffect: 'EventKey_TitleShowEffect', // [gift effect]
  EventKey_TitleUpdateScoreInfo: 'EventKey_TitleUpdateScoreInfo', // [reply]
  EventKey_TitleUpdateSkillInfo: 'EventKey_TitleUpdateSkillInfo', // [reply]
  EventKey_TitleUpdateBuffInfo: 'EventKey_TitleUpdateBuffInfo', // [reply]
  EventKey_TitleShowSkillEffect: 'EventKey_TitleShowSkillEffect', // [effect]
  EventKey_TitleShowBuffTip: 'EventKey_TitleShowBuffTip', // [row of `skill_buff`]

  EventKey_MatchInfoUpdate: 'EventKey_MatchInfoUpdate', // [match type]
  EventKey_MatchFocusUpdate: 'EventKey_MatchFocusUpdate',
  EventKey_MatchTimeUpdate: 'EventKey_MatchTimeUpdate',
  EventKey_MatchScoreUpdate: 'EventKey_MatchScoreUpdate', // [reply]
  EventKey_MatchMsgUpdate: 'EventKey_MatchMsgUpdate', // [message]
  EventKey_MatchTeamUpdate: 'EventKey_MatchTeamUpdate',
  EventKey_MatchRedPointUpdate: 'EventKey_MatchRedPointUpdate',
  EventKey_MatchSkillInfo: 'EventKey_MatchSkillInfo', // [skill]

  EventKey_TalentShowEffect: 'EventKey_TalentShowEffect', // [gift effect]
  EventKey_TalentUpdateScoreInfo: 'EventKey_TalentUpdateScoreInfo', // [reply]
  EventKey_TalentUpdateSkillInfo: 'EventKey_TalentUpdateSkillInfo', // [reply]
  EventKey_TalentUpdateBuffInfo: 'EventKey_TalentUpdateBuffInfo', // [reply]
  EventKey_TalentShowSkillEffect: 'EventKey_TalentShowSkillEffect', // [effect]

  EventKey_ActivityTeamUpdate: 'EventKey_ActivityTeamUpdate',
  EventKey_GuildUpdateStoreEquip: 'EventKey_GuildUpdateStoreEquip',

  EventKey_BillboardFirstOccupyList: 'EventKey_BillboardFirstOccupyList',
  EventKey_BillboardUpdateOccupyList: 'EventKey_BillboardUpdateOccupyList',
  EventKey_BillboardGetAward: 'EventKey_BillboardGetAward',
  EventKey_BillboardGetAwardList: 'EventKey_BillboardGetAwardList',
  EventKey_BillboardUpdateEnergy: 'EventKey_BillboardUpdateEnergy',

  EventKey_BattleShowEffect: 'EventKey_BattleShowEffect', // [gift effect]
  EventKey_BattleUpdateScoreInfo: 'EventKey_BattleUpdateScoreInfo', // [reply]
  EventKey_BattleUpdateSkillInfo: 'EventKey_BattleUpdateSkillInfo', // [reply]
  EventKey_BattleUpdateBuffInfo: 'EventKey_BattleUpdateBuffInfo', // [reply]
  EventKey_BattleShowSkillEffect: 'EventKey_BattleShowSkillEffect', // [effect]
  EventKey_BattleShowBuffTip: 'EventKey_BattleShowBuffTip', // [row of `skill_buff`]
  EventKey_BattleExit: 'EventKey_BattleExit', // [reply]
};
