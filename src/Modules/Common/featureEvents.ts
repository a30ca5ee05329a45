import { eventKey } from '../../Common/Event/eventKey';
import type { CrowdLine } from '../Battle/View/BattleLayer';
import type { BattleSkillEffect } from '../Battle/View/BattleSkillEffect';
import type { BuffMove, ScoreMove, SkillMove } from '../Battle/wiring';
import type { Tables } from '../Config/Tables';
import type { GuideTrigger } from '../Guide/GuideTrigger';
import type * as Proto from '../Net/Proto';
import type { m_pd_order_finish_toc } from '../Order/records';

/** What features tell each other on the event bus; all are members of `CommonEnum`. */
export const featureEvents = {
  EventKey_SocketOnConnected: eventKey<[state: 1 | 0 | -1]>('SocketOnConnected'), // accepted, closed, failed
  Event_FriendUpdate: eventKey('event_friend_update'),

  EventKey_RoleExp: eventKey('EventKey_RoleExp'),
  EventKey_RoleLevUp: eventKey<[level: number]>('RoleLevUp'),
  EventKey_MoneyUpdt: eventKey('MoneyUpdt'), // gold and both kinds of diamonds
  EventKey_NameUpdt: eventKey('NameUpdt'),
  EventKey_UpdateRenownBtn: eventKey('UpdateRenownBtn'),
  EventKey_DustUpdt: eventKey('DustUpdt'),
  EventKey_MarketCostUpdt: eventKey('MarketCostUpdt'),
  EventKey_WishUpdt: eventKey('WishUpdt'),
  EventKey_AllMoneyUpdt: eventKey<[...changed: boolean[]]>('EventKey_AllMoneyUpdt'), // all but dust: true at the place of each `EnumMoneyType` that changed

  EventKey_UpdtMainTask: eventKey('UpdtMainTask'),
  EventKey_CloseNewCard: eventKey('CloseNewCard'),
  EventKey_CloseNewSoulMate: eventKey('CloseNewSoulMate'),
  EventKey_GuideSpecial: eventKey<[stepId: number]>('GuideSpecial'),
  EventKey_StartGuide: eventKey<[trigger: GuideTrigger]>('StartGuide'),
  EventKey_EndGuide: eventKey<[trigger: GuideTrigger]>('EndGuide'),

  EventKey_RefreshTalent: eventKey<[id: number]>('RefreshTalent'), // -1 for all
  EventKey_RefreshTitle: eventKey<[id: number]>('RefreshTitle'), // -1 for all
  EventKey_RefreshFashion: eventKey<[id: number]>('RefreshFashion'), // -1 for all
  EventKey_UpdateRoleAttr: eventKey('UpdateRoleAttr'),
  RedPoint_GrowSys: eventKey('RedPoint_GrowSys'),
  EventKey_RefreshLuxuryCar: eventKey('RefreshLuxuryCar'),
  EventKey_RefreshMansion: eventKey('RefreshMansion'),
  EventKey_RefreshEquipment: eventKey('RefreshEquipment'),
  EventKey_EquipmentFuse: eventKey('EquipmentFuse'),
  RedPoint_Equipment: eventKey('RedPoint_Equipment'),

  EventKey_CardRecycleSuccess: eventKey('CardRecycleSuccess'),
  EventKey_EquipRecycleSuccess: eventKey('EquipRecycleSuccess'),

  EventKey_UpdateOrder: eventKey<[type: number, id: number]>('UpdateOrder'),
  EventKey_RemoveOrder: eventKey<[type: number, id: number]>('RemoveOrder'),
  EventKey_OrderCarStart: eventKey<[carId: string]>('OrderCarStart'),
  EventKey_OrderCarDone: eventKey<[carId: string]>('OrderCarDone'),
  EventKey_UpgradeBuilding: eventKey<[type: number, id?: number]>('UpgradeBuilding'),

  EventKey_VipUpdate: eventKey('EventKey_VipUpdate'),
  EventKey_GetVipReward: eventKey('EventKey_GetVipReward'),
  EventKey_GetOfflineInfo: eventKey('GetOfflineInfo'),
  EventKey_TitleWarning: eventKey('TitleWarning'),
  EventKey_PackageItem: eventKey<[changed?: Proto.p_goods[]]>('EventKey_PackageItem'),

  EventKey_PdOrderList: eventKey('EventKey_PdOrderList'),
  EventKey_PdOrderGet: eventKey<[isAnimated: boolean]>('EventKey_PdOrderGet'),
  EventKey_PdOrderFinish: eventKey<[finish: m_pd_order_finish_toc]>('EventKey_PdOrderFinish'),
  EventKey_showShare: eventKey('EventKey_showShare'),

  EventKey_renown: eventKey('EventKey_renown'),
  EventKey_LuxuryCarUpdate: eventKey('EventKey_LuxuryCarUpdate'),
  EventKey_LuxuryCarStar: eventKey<[carId?: number]>('EventKey_LuxuryCarStar'),
  EventKey_LuxuryShipUpdate: eventKey<[shipId: number]>('EventKey_LuxuryShipUpdate'),
  EventKey_AchievementUpdate: eventKey<[type: number]>('EventKey_AchievementUpdate'),
  EventKey_AchievementRemoveUpdate: eventKey('EventKey_AchievementRemoveUpdate'),
  EventKey_RechargeAwardUpdate: eventKey('EventKey_RechargeAwardUpdate'),
  EventKey_CompAttrChange: eventKey('EventKey_CompAttrChange'),

  EventKey_NetConnected: eventKey('OnNetConnected'), // for the first time or again
  EventKey_WebSocketClose: eventKey('WebSocketClose'), // the link is given up
  EventKey_NetClosed: eventKey('NetClosed'), // the link dropped and may be taken up again
  EventKey_NetDelay: eventKey<[now: number]>('NetDelay'), // the server is slow to answer
  EventKey_NetError: eventKey('NetError'), // the link could not be taken up again

  EventKey_PurcaseCarLoad: eventKey<[carId: number]>('PurcaseCarLoad'),
  EventKey_PurcaseCarUnLoad: eventKey<[carId: number, factoryId: number]>('PurcaseCarUnLoad'),
  EventKey_StoreCarLoad: eventKey<[carId: number, factoryId: number]>('StoreCarLoad'),
  EventKey_StoreCarUnLoad: eventKey<[carId: number]>('StoreCarUnLoad'),
  EventKey_ProductLoopStart: eventKey('ProductLoopStart'),
  EventKey_UpdateFactory: eventKey('UpdateFactory'),

  EventKey_GuildUpdtRequest: eventKey('GuildUpdtRequest'),
  EventKey_RefreshLevelBox: eventKey('RefreshLevelBox'),
  EventKey_WXPayBack: eventKey<[isPaid: boolean, payNumber?: string]>('RequestWXPaymentBack'),
  EventKey_GetShareDAwards: eventKey('GetShareDAwards'),
  EventKey_SecretShop: eventKey('EventKey_SecretShop'),
  EventShopInfoUpdate: eventKey<[shopId: number]>('DustShopManager.EventShopInfoUpdate'),
  EventKey_Oprea_start: eventKey<[operaId: number]>('EventKey_Oprea_start'),
  EventKey_Oprea_end: eventKey<[operaId: number]>('EventKey_Oprea_end'),
  EventKey_GetFunctionOpenAwards: eventKey('GetFunctionOpenAwards'),
  EventKey_UpdateStrategy: eventKey('UpdateStrategy'),

  EventKey_CloseGiftTips: eventKey('EventKey_CloseGiftTips'),
  EventKey_WebCastUp: eventKey<[levelUp?: Proto.m_live_upgrade_toc]>('EventKey_WebCastUp'),
  EventKey_LiveGuestUpdate:
    eventKey<[cameAlone?: Proto.p_live_guest | null, isMy?: boolean]>('EventKey_LiveGuestUpdate'), // nothing when one leaves
  EventKey_LiveTipsUpdate:
    eventKey<[cameAlone: Proto.p_live_chat | null | undefined, isMy: boolean]>('EventKey_LiveTipsUpdate'),
  EventKey_LiveUpdateBtn: eventKey('EventKey_LiveUpdateBtn'),
  EventKey_ShowGiftRank: eventKey<[toc: Proto.m_live_show_rank_toc]>('EventKey_ShowGiftRank'),
  EventKey_ShowWeekGiftRank: eventKey<[toc: Proto.m_live_last_rank_toc]>('EventKey_ShowWeekGiftRank'),
  EventKey_updatePrimp: eventKey('EventKey_updatePrimp'),
  EventKey_ActivePrimp: eventKey<[toc: Proto.m_live_dress_active_toc]>('EventKey_ActivePrimp'),
  EventKey_Contribution: eventKey<[guest: Proto.p_live_guest]>('EventKey_Contribution'),
  EventKey_GiftContribution: eventKey<[gifts: Proto.p_kvi[]]>('EventKey_GiftContribution'),
  EventKey_InviteUpdate: eventKey('EventKey_InviteUpdate'),

  EventKey_SkillEffect: eventKey<[secondsGone: number, skill: Tables['skill'], sex: number]>('EventKey_SkillEffect'),
  EventKey_UseSkillEffect: eventKey<[toc: Proto.m_live_skill_use_notify_toc]>('EventKey_UseSkillEffect'),
  EventKey_UpdateSkillInfo: eventKey('EventKey_UpdateSkillInfo'),
  EventKey_UpdateGiftRankInfo: eventKey('EventKey_UpdateGiftRankInfo'),
  EventKey_ShowInviteGiftInfo: eventKey<[tier: number]>('EventKey_ShowInviteGiftInfo'),

  EventKey_TitleShowEffect: eventKey<[effect: CrowdLine]>('EventKey_TitleShowEffect'),
  EventKey_TitleUpdateScoreInfo: eventKey<[toc: ScoreMove]>('EventKey_TitleUpdateScoreInfo'),
  EventKey_TitleUpdateSkillInfo: eventKey<[toc: SkillMove]>('EventKey_TitleUpdateSkillInfo'),
  EventKey_TitleUpdateBuffInfo: eventKey<[toc: BuffMove]>('EventKey_TitleUpdateBuffInfo'),
  EventKey_TitleShowSkillEffect: eventKey<[banner: BattleSkillEffect]>('EventKey_TitleShowSkillEffect'),
  EventKey_TitleShowBuffTip: eventKey<[buff: Tables['skill_buff']]>('EventKey_TitleShowBuffTip'),

  EventKey_MatchInfoUpdate: eventKey<[type: number]>('EventKey_MatchInfoUpdate'),
  EventKey_MatchFocusUpdate: eventKey('EventKey_MatchFocusUpdate'),
  EventKey_MatchTimeUpdate: eventKey('EventKey_MatchTimeUpdate'),
  EventKey_MatchScoreUpdate: eventKey<[toc: Proto.m_match_score_toc]>('EventKey_MatchScoreUpdate'),
  EventKey_MatchMsgUpdate: eventKey<[line: Proto.p_live_chat]>('EventKey_MatchMsgUpdate'),
  EventKey_MatchTeamUpdate: eventKey('EventKey_MatchTeamUpdate'),
  EventKey_MatchRedPointUpdate: eventKey('EventKey_MatchRedPointUpdate'),
  EventKey_MatchSkillInfo: eventKey<[skill: unknown]>('EventKey_MatchSkillInfo'),

  EventKey_TalentShowEffect: eventKey<[effect: CrowdLine]>('EventKey_TalentShowEffect'),
  EventKey_TalentUpdateScoreInfo: eventKey<[toc: ScoreMove]>('EventKey_TalentUpdateScoreInfo'),
  EventKey_TalentUpdateSkillInfo: eventKey<[toc: SkillMove]>('EventKey_TalentUpdateSkillInfo'),
  EventKey_TalentUpdateBuffInfo: eventKey<[toc: BuffMove]>('EventKey_TalentUpdateBuffInfo'),
  EventKey_TalentShowSkillEffect: eventKey<[banner: BattleSkillEffect]>('EventKey_TalentShowSkillEffect'),

  EventKey_ActivityTeamUpdate: eventKey('EventKey_ActivityTeamUpdate'),
  EventKey_GuildUpdateStoreEquip: eventKey('EventKey_GuildUpdateStoreEquip'),

  EventKey_BillboardFirstOccupyList: eventKey('EventKey_BillboardFirstOccupyList'),
  EventKey_BillboardUpdateOccupyList: eventKey('EventKey_BillboardUpdateOccupyList'),
  EventKey_BillboardGetAward: eventKey('EventKey_BillboardGetAward'),
  EventKey_BillboardGetAwardList: eventKey('EventKey_BillboardGetAwardList'),
  EventKey_BillboardUpdateEnergy: eventKey('EventKey_BillboardUpdateEnergy'),

  EventKey_BattleShowEffect: eventKey<[effect: CrowdLine]>('EventKey_BattleShowEffect'),
  EventKey_BattleUpdateScoreInfo: eventKey<[toc: ScoreMove]>('EventKey_BattleUpdateScoreInfo'),
  EventKey_BattleUpdateSkillInfo: eventKey<[toc: SkillMove]>('EventKey_BattleUpdateSkillInfo'),
  EventKey_BattleUpdateBuffInfo: eventKey<[toc: BuffMove]>('EventKey_BattleUpdateBuffInfo'),
  EventKey_BattleShowSkillEffect: eventKey<[banner: BattleSkillEffect]>('EventKey_BattleShowSkillEffect'),
  EventKey_BattleShowBuffTip: eventKey<[buff: Tables['skill_buff']]>('EventKey_BattleShowBuffTip'),
  EventKey_BattleExit: eventKey<[toc: Proto.m_battle_exit_toc]>('EventKey_BattleExit'),
};
