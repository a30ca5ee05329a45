import { views } from '../../../Core/View/UIManager';
import { cards } from '../../Card/CardManager';
import { PanelCardView } from '../../Card/View/PanelCardView';
import { PanelRecycleMain } from '../../CardRecycle/View/PanelRecycleMain';
import { chat } from '../../Chat/ChatManager';
import { PanelChat } from '../../Chat/View/PanelChat';
import { mates } from '../../ConAndSoulMate/ConAndSoulManager';
import { PanelDrawNew } from '../../Draw/View/PanelDrawNew';
import { DustShopView } from '../../Dust/View/DustShopView';
import { PanelShop } from '../../Dust/View/PanelShop';
import { equipment } from '../../Equipment/EquipmentManager';
import { guilds } from '../../Guild/GuildManager';
import { GuildKickView } from '../../Guild/View/Kick/GuildKickView';
import { PanelGuild } from '../../Guild/View/PanelGuild';
import { mainUi } from '../../MainUI/MainUiManager';
import { missions } from '../../Mission/MissionManager';
import { PanelPackage } from '../../Package/View/PanelPackage';
import { stages } from '../../PVE/PVEManager';
import { PVEStageView } from '../../PVE/View/PVEStageView';
import { Tips } from '../../TipAlert/Tips';
import { PanelCharge } from '../../Vip/View/PanelCharge';
import { PanelWeal } from '../../Weal/View/PanelWeal';
import { PanelGiftBox } from '../../WebCast/View/PanelGiftBox';
import { PanelGiftRank } from '../../WebCastRank/View/PanelGiftRank';
import { ChatMsgType } from '../enums';
import { icons } from './icons';

// Where the links of `FuncLink` lead.

type Open = (param?: any) => void;

export const clickIcon = (...args: [icon: string, param?: any]) => mainUi().OnClickIcon(...args);

export function openBoss(param: any) {
  clickIcon(icons.Icon_Boss, param);
  missions().MissionView?.close();
}

function openCards(param: any) {
  if (param?.length > 0) cards().JumpCardId = param[0];
  if (param?.length > 1) cards().jumpCardTab = param[1];
  clickIcon(icons.Icon_Card);
}

function openSoulMates(param: any) {
  if (param?.[0]) mates().SetJumpSmId(param[0]);
  clickIcon(icons.Icon_SoulMate);
}

/** Tasks ask for a line to the whole realm. */
function openWorldChannel() {
  chat().LatestChannel = ChatMsgType.World;
  views().popView(PanelChat);
}

const hasGuild = () => guilds().HaseGuild();

function openGuildKick() {
  if (!hasGuild()) Tips.ShowTip('请先加入或创建公会！');
  else if (!guilds().GuildKickOpen() || !guilds().isOpenTime()) {
    Tips.ShowTip('公会踢馆还未开启！');
  } else views().openView(GuildKickView);
}

/** Screens that an icon of the main screen opens. */
export const screensOfIcons = {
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
export const screensWithParam = {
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

export const otherScreens = {
  Panel_Weal: param => PanelWeal.openPage(param),
  Panel_Charge: param => PanelCharge.showPage(param),
  Panel_Shop: param => PanelShop.showPage(param),
  Panel_PVE: param => stages().JumpToStage(param[0], true),
  Panel_Card: openCards,
  Panel_Equip: param => equipment().OpenView(param[0]),
  Panel_Chat: openWorldChannel,
  Panel_SoulMate: openSoulMates,
  PanelPack: () => views().openView(PanelPackage),
  Icon_GuildRedEnvelope: param =>
    hasGuild() ? clickIcon(icons.Icon_GuildRedEnvelope, param) : views().openView(PanelGuild),
  PanelGiftRank: param => views().openView(PanelGiftRank, param),
  Panel_GiftBox: param => views().popView(PanelGiftBox, param),
  GuildKickView: openGuildKick,
  Scene_Boss: openBoss,
} satisfies Record<string, Open>;

/** What a row of `FuncLink` can name. */
export type LinkedScreen = keyof typeof screensOfIcons | keyof typeof screensWithParam | keyof typeof otherScreens;

/** Pages by fixed numbers. */
export const pages: Record<number, Open> = {
  1: () => views().openView(PVEStageView),
  2: () => views().openView(PanelCardView),
  3: () => views().openView(PanelDrawNew),
  4: () => views().openView(DustShopView),
  5: () => views().openView(PanelRecycleMain),
  6: () => views().openView(PanelPackage),
  8: () => clickIcon(icons.Icon_SoulMate),
  14: () => clickIcon(icons.Icon_JobAppoint),
  36: () => clickIcon(icons.Icon_HuntTreasure),
};
