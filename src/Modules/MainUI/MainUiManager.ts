import { bus, Debug, getInstance } from '../../Common';
import { call } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { TimerManager } from '../../Manager/TimerManager';
import { activities } from '../Activity/ActivityManager';
import { CommonEnum } from '../Common/CommonEnum';
import { Global } from '../Common/Global';
import { icons } from '../Common/links/icons';
import { config } from '../Config/ConfigManager';
import { rowsOf } from '../Config/rowsOf';
import type { MainUI as Entry } from '../Config/Tables';
import { secretShopCloses } from '../Dust/entries';
import { sdk } from '../GameSDK/SDKManager';
import { isForDevelopers } from '../Login/developers';
import { player } from '../Player/PlayerManager';
import { stages } from '../PVE/PVEManager';
import { LoadingTip } from '../TipAlert/LoadingTip';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { weal } from '../Weal/WealManager';
import { destinations } from './destinations';
import { sendFirstRequests } from './firstRequests';
import { redPoints } from './redPoints';
import type { PanelMainUI } from './View/PanelMainUI';
import { SceneMain } from './View/SceneMain';

/** The kinds of condition that open an entry. */
const roleLevel = 1;
const stage = 2;

/** How far the city is scrolled for the next role. */
const startX = 620;

/** Knows which features are open, where their icons lead, and where something waits. */
export class MainUiManager extends BaseManager {
  iconCfg: Entry[] | null = null;
  /** The main UI while there is one. */
  MainUI: PanelMainUI | null = null;
  private requestTimer: number | null = null;

  // Entering the game

  OnEnterGame() {
    // Leaving the last role hid the buttons. The city would show them again, but a beginner doesn't come by it.
    upperPanel().UpdateSystemBtnShow();
    const timers = getInstance(TimerManager);
    timers.RemoveTimerOut(this.requestTimer);
    this.requestTimer = timers.SetTimeOut(this.enterDelayFun, 0.5, this);

    if (bus().hasListener(CommonEnum.EventKey_ShowLoadingTip)) return;
    bus().on(CommonEnum.EventKey_ShowLoadingTip, this, this.ShowLoadingCover);
    bus().on(CommonEnum.EventKey_RemoveLoadingTip, this, this.RemoveLoadingCover);
    bus().on(CommonEnum.PopUpIsSlow, LoadingTip, LoadingTip.ShowSign);
  }

  enterDelayFun() {
    this.requestTimer = null;
    sendFirstRequests();
    player().StartPlayerTimer();
  }

  ShowLoadingCover(isFull: boolean) {
    LoadingTip.ShowLoading(isFull);
  }

  RemoveLoadingCover() {
    LoadingTip.HideLoading();
  }

  // What is open

  /** Whether the entry shows; by its row, or by the icon. */
  static isOpen(cfg: Entry | null, iconName = ''): boolean {
    const row = cfg ?? config().GetConfigByIdAync('MainUI', iconName, 'OnlyName');
    if (!row) {
      Debug.logError(`不存在iconName${iconName}`);
      return false;
    }
    if (row.OnlyName === icons.Icon_GM && !hasCommands()) return false;
    const [kind, value] = row.condition ?? [0, 0];
    if (kind === roleLevel && Global.level < value) return false;
    if (kind === stage && !stages().GetStageStatusById(value)) return false;
    if (row.OnlyName === icons.Icon_Share) return sdk().canShare;
    if (row.OnlyName === icons.Icon_SecretShop) return Global.level < secretShopCloses;
    if (row.OnlyName === icons.Icon_SevenDayGoal) return activities().CanSevenDayGoalAct();
    if (row.OnlyName === icons.Icon_Party) return activities().showIcon();
    if (row.OnlyName === icons.Icon_FirstPay) return weal().firstChargeShow();
    return true;
  }

  /** Whether the player has come far enough. */
  judgeIsOpen({ condition }: Entry): boolean {
    const [kind, value] = condition ?? [0, 0];
    if (kind === roleLevel) return Global.level >= value;
    if (kind === stage) return stages().GetMaxStageId() >= value;
    return true;
  }

  /** The open entries of one place, in their order. */
  getIconListByType(type: number): Entry[] {
    this.iconCfg ??= rowsOf('MainUI');
    return this.iconCfg
      .filter(row => row.Pos === type && MainUiManager.isOpen(row))
      .sort((a, b) => a.SortLev - b.SortLev);
  }

  // Where icons lead

  /** Opens a feature, also one whose entry doesn't show yet. */
  OnClickIcon(iconName: string, param: any[] | null = null) {
    destinations[iconName]?.(param);
  }

  // Where something waits

  CheckShowRedPoint(iconOnlyName: string): boolean {
    const isOpen = !iconOnlyName || MainUiManager.isOpen(null, iconOnlyName);
    const isShown = isOpen && !!call(redPoints[iconOnlyName]);
    this.MainUI?.ShowIconRedPoint(iconOnlyName, isShown);
    SceneMain.instance?.ShowIconRedPoint(iconOnlyName, isShown);
    upperPanel().UpdateBtnRedPointShow();
    return isShown;
  }

  override CleanData() {
    getInstance(TimerManager).RemoveTimerOut(this.requestTimer);
    this.requestTimer = null;
    this.MainUI = null;
    SceneMain.setOffX(startX);
  }
}

const hasCommands = () => isForDevelopers() && (!Global.IsAndroidNative || Debug.IsEngineTestShell);

export const mainUi = () => getInstance(MainUiManager);
