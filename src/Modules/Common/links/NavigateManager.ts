import { getInstance } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import { type ViewClass, views } from '../../../Core/View/UIManager';
import { BaseManager } from '../../../Manager/BaseManager';
import { activities } from '../../Activity/ActivityManager';
import { config } from '../../Config/ConfigManager';
import { rowsOf } from '../../Config/rowsOf';
import type { FuncLink } from '../../Config/Tables';
import { stages } from '../../PVE/PVEManager';
import { shares } from '../../Share/ShareManager';
import { ShareModel } from '../../Share/ShareModel';
import { Tips } from '../../TipAlert/Tips';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { ShareResult } from '../enums';
import { Global } from '../Global';
import { icons } from './icons';
import { clickIcon, openBoss, otherScreens, pages, screensOfIcons, screensWithParam } from './links';

const sevenDayLink = 77;

/** Sends the player from one feature to another, by the rows of `FuncLink`. */
export class NavigateManager extends BaseManager {
  private cfgLinkDic: Map<number, FuncLink> | null = null;

  static Goto(index: number, currView: BaseView | null = null) {
    if (currView) views().closeView(currView);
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
    const stage = config().GetConfigByKeysAync('checkpoint', [rule.index, rule.chapter], ['index', 'chapter']);
    return !!stage && stages().GetMaxStageId() >= stage.id;
  }

  /** By the level alone. */
  IsLinkOpenNoStage(id: number): boolean {
    const row = this.GetCfgLinkById(id);
    if (!row?.funcOpenConfig) return !!row;
    if ((row.funcOpenConfig.OpenLev ?? 0) > Global.role_base.level) return false;
    return id != sevenDayLink || activities().CanSevenDayGoalAct();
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
    if (isIn(screensOfIcons, panelName)) clickIcon(screensOfIcons[panelName]);
    else if (isIn(screensWithParam, panelName)) clickIcon(screensWithParam[panelName], param);
    else if (isIn(otherScreens, panelName)) otherScreens[panelName](param);
    else {
      const cls = configured(panelName);
      if (cls) views().openView(cls, param);
    }
  }

  popView(viewName: string, param?: any) {
    const cls = configured(viewName);
    if (cls) views().popView(cls, param);
  }

  openScene(sceneName: string, param?: any) {
    if (sceneName === 'Scene_Main') upperPanel().OnSystemBtnClickCB(icons.Icon_SceneChange);
    else if (sceneName === 'Scene_Boss') openBoss(param);
  }

  share(typeId: number, itemId?: number) {
    const done = (result: ShareResult, groupId?: string) => {
      const row = result === ShareResult.success && config().GetConfigByIdAync('GroupShare', typeId);
      if (row) getInstance(ShareModel).WxShareDTakeTos(row.pType, itemId, groupId);
    };
    shares().doShare(done, this);
  }

  /** The links are the same for every role. */
  override CleanData() {}
}

const isIn = <Table extends object>(table: Table, name: PropertyKey): name is keyof Table => name in table;

const configured = (name: string) => views().UIConfig.configName2Cls.get(name) as ViewClass | null;

export const links = () => getInstance(NavigateManager);
