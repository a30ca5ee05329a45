import { bus, getInstance } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { call, clock } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { GameDataManager } from '../../Manager/GameDataManager';
import { CommonEnum } from '../Common/CommonEnum';
import { PanelLoginView } from '../Login/View/PanelLoginView';
import { Alert } from '../TipAlert/Alert';
import { NetConnecting } from '../TipAlert/NetConnecting';
import { Tips } from '../TipAlert/Tips';
import { net } from './NetManager';

/** Takes a lost link up again, and leads back to the login screen when it is lost for good. */
export class NetReconnectManager extends BaseManager {
  /** The server has sent this client away. */
  IsKickOff = false;
  CanReconnect = true;
  /** Seconds between a drop and the attempt that follows. */
  readonly reconnectTime = 2;
  private delayTipTime = 0;

  Init() {
    bus().on(CommonEnum.EventKey_NetConnected, this, this.OnNetConnected);
    bus().on(CommonEnum.EventKey_NetClosed, this, this.OnNetClosed);
    bus().on(CommonEnum.EventKey_WebSocketClose, this, this.OnWebSocketClose);
    bus().on(CommonEnum.EventKey_NetDelay, this, this.ShowNetDelay);
    bus().on(CommonEnum.EventKey_NetError, this, this.OnNetError);
  }

  OnNetConnected() {
    this.RemoveConnectingCover();
  }

  OnNetClosed() {
    if (!this.mayReconnect) return;
    if (!net().IsReConnect()) this.ShowConnectingCover();
    clock.after(this.reconnectTime * 1000, this, this.delayConnect);
  }

  delayConnect() {
    if (this.mayReconnect) net().ReConnect();
  }

  /** Neither the server nor this client has ended the link for good. */
  private get mayReconnect() {
    return !this.IsKickOff && this.CanReconnect && net().CanReconnect;
  }

  OnWebSocketClose() {
    this.CanReconnect = false;
    if (!this.IsKickOff) this.giveUp('网络连接已中断');
  }

  OnNetError() {
    this.CanReconnect = false;
    this.giveUp('网络连接异常已中断');
  }

  /** Only the way to the login screen is left, so whatever else was asked has lost its sense. */
  giveUp(text: string) {
    Alert.CleanData();
    Alert.ShowSingleBtnAlert(text, () => this.ReturnToLogin());
    // The cover would lie over the button of the alert.
    this.RemoveConnectingCover();
  }

  /** `time` in ms. One tip in five seconds is enough. */
  ShowNetDelay(time: number) {
    if (this.delayTipTime >= 1 && time - this.delayTipTime <= 5000) return;
    this.delayTipTime = time;
    Tips.ShowTip('网络延迟过高');
  }

  ShowConnectingCover() {
    NetConnecting.ShowNetConnecting();
  }

  RemoveConnectingCover() {
    NetConnecting.HideNetConnecting();
  }

  ReturnToLogin() {
    const steps = [
      () => net().CloseConnect(),
      () => GameDataManager.Instance.CleanGameDate(),
      () => views().closeAllViews(false),
      () => views().CleanMainUI(),
      () => views().CleanData(),
      () => this.RemoveConnectingCover(),
      () => views().openView(PanelLoginView),
    ];
    for (const step of steps) call(step);
  }

  override CleanData() {
    this.IsKickOff = false;
    this.CanReconnect = true;
    clock.stop(this, this.delayConnect);
  }
}

export const reconnection = () => getInstance(NetReconnectManager);
