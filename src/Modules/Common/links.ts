import { getInstance } from '../../Common';
import { isClosed } from '../../Core/Loader/ScreenLoads';
import { UIManager } from '../../Core/View/UIManager';
import { type ClassName, callFeature, findClass, type Method } from '../../Project/joins';
import { CardManager } from '../Card/CardManager';
import { ConAndSoulManager } from '../ConAndSoulMate/ConAndSoulManager';
import { EquipmentManager } from '../Equipment/EquipmentManager';
import { GuildManager } from '../Guild/GuildManager';
import { GuildKickView } from '../Guild/View/Kick/GuildKickView';
import { MissionManager } from '../Mission/MissionManager';
import { Tips } from '../TipAlert/Tips';
import { icons } from './icons';

// Where the links of `FuncLink` lead.

type Open = (param?: any) => void;

/** Each call reaches into a feature of its own, which may be closed. */
export function use<Name extends ClassName>(feature: Name, method: Method<Name>, ...args: any[]) {
  if (!isClosed(findClass(feature))) callFeature(feature, method, ...args);
}

export const clickIcon = (...args: [icon: string, param?: any]) => use('MainUiManager', 'OnClickIcon', ...args);
const openView = (name: ClassName, ...args: [param?: any]) => getInstance(UIManager).openView(findClass(name), ...args);

export function openBoss(param: any) {
  clickIcon(icons.Icon_Boss, param);
  getInstance(MissionManager).MissionView?.close();
}

function openCards(param: any) {
  const cards = getInstance(CardManager);
  if (param?.length > 0) cards.JumpCardId = param[0];
  if (param?.length > 1) cards.jumpCardTab = param[1];
  clickIcon(icons.Icon_Card);
}

function openSoulMates(param: any) {
  if (param?.[0]) getInstance(ConAndSoulManager).SetJumpSmId(param[0]);
  clickIcon(icons.Icon_SoulMate);
}

const hasGuild = () => getInstance(GuildManager).HaseGuild();

function openGuildKick() {
  if (!hasGuild()) Tips.ShowTip('请先加入或创建公会！');
  else if (!getInstance(GuildManager).GuildKickOpen() || !getInstance(GuildManager).isOpenTime()) {
    Tips.ShowTip('公会踢馆还未开启！');
  } else getInstance(UIManager).openView(GuildKickView);
}

/** Screens that an icon of the main screen opens. */
export const screensOfIcons: Record<string, string> = {
  Panel_FirstRecharge: icons.Icon_FirstPay,
  Panel_Draw: icons.Icon_Draw,
  Panel_Mail: icons.Icon_Mail,
  Panel_Mission: icons.Icon_Task,
  Panel_Rank: icons.Icon_Rank,
  Panel_Dust: icons.Icon_DustShop,
  Panel_Renown: icons.Icon_Renown,
  EquipmentRecycleView: icons.Icon_EquipRecycle,
};

/** The same for screens that want to know what the link says. */
export const screensWithParam: Record<string, string> = {
  Panel_GrowMain: icons.Icon_Home,
  Panel_LuxuryCar: icons.Icon_LuxuryCar,
  Panel_LuxuryShip: icons.Icon_LuxuryShip,
  Panel_ProductOrder: icons.Icon_Order,
  Panel_OrderProduct: icons.Icon_Product,
  'JobAppoint.Panel_JobAppointView': icons.Icon_JobAppoint,
  'HuntTreasure.Panel_huntTreasure': icons.Icon_HuntTreasure,
  Panel_Invest: icons.Icon_Vip,
  'Equip.PanelEquipMaintain': icons.Icon_EquipMaintain,
  'Equip.Panel_Gemstone': icons.Icon_EquipGemstone,
  'Equip.PanelEquipmentFuseNew': icons.Icon_EquipCompose,
  'Equip.Panel_WearEquip': icons.Icon_EquipMain,
  'Equip.Panel_EquipRefine': icons.Icon_EquipRefine,
  PanelGuild: icons.Icon_Guild,
  Panel_WishShop: icons.Icon_WishShop,
  Panel_Ask: icons.Icon_Ask,
  PanelCrossService: icons.Icon_CrossService,
  Icon_BusyCompetition: icons.Icon_BusyCompetition,
  Icon_TalentFight: icons.Icon_TalentFight,
  Panel_SevenDay: icons.Icon_SevenDayGoal,
  Panel_Friend: icons.Icon_Friend,
  Panel_EquipForge: icons.Icon_EquipForge,
  Panel_MammonMain: icons.Icon_Mammon,
  Panel_Train: icons.Icon_Train,
  Panel_Primp: icons.Icon_Primp,
  Panel_DailyPay: icons.Icon_DailyPay,
  Transaction: icons.Icon_Transaction,
  ItemCompound: icons.Icon_ItemCompound,
  BillboardView: icons.Icon_Billboard,
  PanelFirePower: icons.Icon_FirePower,
};

export const otherScreens: Record<string, Open> = {
  Panel_Weal: param => use('PanelWeal', 'openPage', param),
  Panel_Charge: param => use('PanelCharge', 'showPage', param),
  Panel_Shop: param => use('PanelShop', 'showPage', param),
  Panel_PVE: param => use('PVEManager', 'JumpToStage', param[0], true),
  Panel_Card: openCards,
  Panel_Equip: param => getInstance(EquipmentManager).OpenView(param[0]),
  Panel_Chat: () => getInstance(UIManager).popView(findClass('PanelChat')),
  Panel_Mansion: () => {},
  Panel_SoulMate: openSoulMates,
  PanelPack: () => openView('PanelPackage'),
  Icon_GuildRedEnvelope: param => (hasGuild() ? clickIcon(icons.Icon_GuildRedEnvelope, param) : openView('PanelGuild')),
  PanelGiftRank: param => openView('PanelGiftRank', param),
  Panel_GiftBox: param => getInstance(UIManager).popView(findClass('PanelGiftBox'), param),
  GuildKickView: openGuildKick,
  Scene_Boss: openBoss,
};

/** Pages by fixed numbers. */
export const pages: Record<number, Open> = {
  1: () => openView('PVEStageView'),
  2: () => openView('PanelCardView'),
  3: () => openView('PanelDrawNew'),
  4: () => openView('DustShopView'),
  5: () => openView('PanelRecycleMain'),
  6: () => openView('PanelPackage'),
  8: () => clickIcon(icons.Icon_SoulMate),
  14: () => clickIcon(icons.Icon_JobAppoint),
  36: () => clickIcon(icons.Icon_HuntTreasure),
};
