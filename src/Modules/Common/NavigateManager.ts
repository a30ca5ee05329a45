import { callFeature, findClass, findInstance, getInstance } from '../../Common';
import { isClosed } from '../../Core/Loader/ScreenLoads';
import type { BaseView } from '../../Core/View/BaseView';
import { UIManager, type ViewClass } from '../../Core/View/UIManager';
import { BaseManager } from '../../Manager/BaseManager';
import { ConfigManager } from '../Config/ConfigManager';
import { rowsOf } from '../Config/rowsOf';
import type { FuncLink } from '../Config/Tables';
import { Tips } from '../TipAlert/Tips';
import { Global } from './Global';
import { icons } from './icons';

type Open = (param?: any) => void;

const sevenDayLink = 77;

/** Each call reaches into a feature of its own, which may be closed. */
export function use(feature: string, method: string, ...args: any[]) {
  if (!isClosed(findClass(feature))) callFeature(feature, method, ...args);
}

const clickIcon = (...args: [icon: string, param?: any]) => use('MainUiManager', 'OnClickIcon', ...args);
const openView = (name: string, ...args: [param?: any]) => getInstance(UIManager).openView(findClass(name), ...args);

function openBoss(param: any) {
  clickIcon(icons.Icon_Boss, param);
  findInstance('MissionManager')?.MissionView?.close();
}

function openCards(param: any) {
  const cards = findInstance('CardManager');
  if (cards && param?.length > 0) cards.JumpCardId = param[0];
  if (cards && param?.length > 1) cards.jumpCardTab = param[1];
  clickIcon(icons.Icon_Card);
}

function openSoulMates(param: any) {
  if (param?.[0]) callFeature('ConAndSoulManager', 'SetJumpSmId', param[0]);
  clickIcon(icons.Icon_SoulMate);
}

const hasGuild = () => callFeature('GuildManager', 'HaseGuild');

function openGuildKick(param: any) {
  if (!hasGuild()) Tips.ShowTip('请先加入或创建公会！');
  else if (!callFeature('GuildManager', 'GuildKickOpen') || !callFeature('GuildManager', 'isOpenTime')) {
    Tips.ShowTip('公会踢馆还未开启！');
  } else openView('GuildKickView', param);
}

/** Screens that an icon of the main screen opens. */
const screensOfIcons: Record<string, string> = {
  Panel_FirstRecharge: icons.Icon_FirstPay,
  Panel_Draw: icons.Icon_Draw,
  Panel_Mission: icons.Icon_Task,
  Panel_Dust: icons.Icon_DustShop,
  Panel_Renown: icons.Icon_Renown,
  EquipmentRecycleView: icons.Icon_EquipRecycle,
};

/** The same for screens that want to know what the link says. */
const screensWithParam: Record<string, string> = {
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

const otherScreens: Record<string, Open> = {
  Panel_Weal: param => use('PanelWeal', 'openPage', param),
  Panel_Charge: param => use('PanelCharge', 'showPage', param),
  Panel_Shop: param => use('PanelShop', 'showPage', param),
  Panel_PVE: param => use('PVEManager', 'JumpToStage', param[0], true),
  Panel_Card: openCards,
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
const pages: Record<number, Open> = {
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

/** Sends the player from one feature to another, by the rows of `FuncLink`. */
export class NavigateManager extends BaseManager {
  private cfgLinkDic: Map<number, FuncLink> | null = null;

  static Goto(index: number, currView: BaseView | null = null) {
    if (currView) getInstance(UIManager).closeView(currView);
    pages[index]?.();
  }

  GetCfgLinkById(id: number): FuncLink | null {
    this.cfgLinkDic ??= new Map(rowsOf('FuncLink').map(row => [row.id, row]));
    return this.cfgLinkDic.get(Number(id)) ?? null;
  }

  IsLinkOpen(id: number): boolean {
    const rule = this.GetCfgLinkById(id)?.funcOpenConfig;
    if (!this.IsLinkOpenNoStage(id)) return false;
    if (!rule || rule.OpenStage == null || id == sevenDayLink) return true;
    const stage = getInstance(ConfigManager).GetConfigByKeysAync(
      'checkpoint',
      [rule.index, rule.chapter],
      ['index', 'chapter'],
    );
    return !!stage && (callFeature('PVEManager', 'GetMaxStageId') ?? -1) >= stage.id;
  }

  /** By the level alone. */
  IsLinkOpenNoStage(id: number): boolean {
    const row = this.GetCfgLinkById(id);
    if (!row?.funcOpenConfig) return !!row;
    if ((row.funcOpenConfig.OpenLev ?? 0) > Global.role_base.level) return false;
    return id != sevenDayLink || !!callFeature('ActivityManager', 'CanSevenDayGoalAct');
  }

  /** `itemId`: what is given for sharing. */
  OnLink(id: number, itemId?: number) {
    const row = this.GetCfgLinkById(id);
    if (!row) return;
    const { PanelName = '', SceneName = '', param } = row.linkParam;
    // The stage screen itself moves to the first stage that is open.
    const isOpen = PanelName === 'Panel_PVE' ? this.IsLinkOpenNoStage(id) : this.IsLinkOpen(id);
    if (!isOpen) Tips.ShowTip('功能未开启');
    else if (row.link === 'OpenPanel') this.openPanel(PanelName, param);
    else if (row.link === 'PopView') this.popView(PanelName, param);
    else if (row.link === 'OpenScene') this.openScene(SceneName, param);
    else if (row.link === 'Share') this.share((param as number[])[0], itemId);
  }

  openPanel(panelName: string, param?: any) {
    if (panelName in screensOfIcons) clickIcon(screensOfIcons[panelName]);
    else if (panelName in screensWithParam) clickIcon(screensWithParam[panelName], param);
    else if (panelName in otherScreens) otherScreens[panelName](param);
    else {
      const cls = configured(panelName);
      if (cls) getInstance(UIManager).openView(cls, param);
    }
  }

  popView(viewName: string, param?: any) {
    const cls = viewName === 'PanelFactoryUpgrade' ? null : configured(viewName);
    if (cls) getInstance(UIManager).popView(cls, param);
  }

  openScene(sceneName: string, param?: any) {
    if (sceneName === 'Scene_Main') use('UIUpperPanelManager', 'OnSystemBtnClickCB', icons.Icon_SceneChange);
    else if (sceneName === 'Scene_Boss') openBoss(param);
  }

  share(typeId: number, itemId?: number) {
    const success = 0;
    const done = (result: number, groupId: string) => {
      const row = result === success && getInstance(ConfigManager).GetConfigByIdAync('GroupShare', typeId);
      if (row) callFeature('ShareModel', 'WxShareDTakeTos', row.pType, itemId, groupId);
    };
    use('ShareManager', 'doShare', done, this);
  }

  /** The links are the same for every role. */
  override CleanData() {}
}

const configured = (name: string) => getInstance(UIManager).UIConfig.configName2Cls.get(name) as ViewClass | null;
