import { Debug, getInstance, tell } from '../../Common';
import { call, fetchMissing, type Handler, Timers } from '../../engine';
import { addReplyHandler, type ReplyId, replyHandlers } from '../../Manager/replyHandlers';
import { CommonEnum } from '../Common/CommonEnum';
import type { LangTxt } from '../Config/rows';
import { Tips } from '../TipAlert/Tips';
import { CProto } from './CProto';
import { type BaseToSC, ProtoId } from './Proto';
import { noLogId, ProtoStr } from './protoLog';
import { reportTrouble } from './reportTrouble';
import { Turns } from './Turns';
import { WebSocketLayer } from './WebSocketLayer';

/** The session with the game server: sends requests, hands out replies, keeps the link alive. */
export class NetManager {
  static get Instance() {
    return net();
  }

  readonly heartBeatTime = 3;
  readonly heartCheckTime = 1.5;
  readonly reconnectMax = 6;
  readonly MaxQueueLeng = 100;

  serverUrl = '';
  serverBgpUrL: string | null = null;
  /** After a drop, the link may be taken up again. */
  CanReconnect = true;
  /** The link is being closed because the player has chosen another server. */
  ReLogin = false;
  IsLogined = false;
  /** Replies wait until the first screen has loaded. */
  IsCacheToc = false;
  /** The first screen has loaded, and the enter-game reply has yet to come. */
  RunCached = false;
  WaitingPong = false;
  /** Who may ask again, and when. */
  readonly turns = new Turns(tos => this.SendTos(tos));

  private webSocket = new WebSocketLayer();
  private netTimer = new Timers();
  private lastPingTime = 0;
  private slowPingCount = 0;
  private reconnectNum = 0;
  private useBGPConnect = false;
  private getPmsgByIDFun: ((id: number) => LangTxt | null | undefined) | null = null;
  /** Requests that the server may still lack, oldest first. */
  private m_sendPackQueue: BaseToSC[] = [];
  private m_queueStartId = 0;
  private tocList: BaseToSC[] = [];
  private enterGameToc: BaseToSC | null = null;

  /** False when there is no such address. */
  ConnectServer(url: string | null, bgpUrl: string | null = null): boolean {
    if (!url || url.lastIndexOf(':') < 1) {
      Debug.logWarn('服务器信息异常');
      Tips.ShowTip('服务器信息异常');
      return false;
    }
    this.serverUrl = url;
    this.serverBgpUrL = bgpUrl;
    this.CanReconnect = true;
    if (this.webSocket.isBusy) return true;
    // What was asked over another link is no business of this one.
    this.CleanQueueList();
    this.turns.clear();
    this.webSocket.Reset();
    this.webSocket.SocketConnectServer(url);
    return true;
  }

  /** One attempt to take the link up again; the later ones go to the alternative address. */
  ReConnect() {
    if (this.webSocket.isBusy) return;
    this.reconnectNum++;
    if (this.reconnectNum > this.reconnectMax) {
      tell(CommonEnum.EventKey_WebSocketClose);
      return;
    }
    Debug.Log(`第${this.reconnectNum}次重连`);
    if (this.reconnectNum <= 2 || this.serverBgpUrL == null) {
      this.webSocket.SocketReConnectServer(this.serverUrl);
      return;
    }
    if (!this.useBGPConnect) reportTrouble(1200, '启用BGP线路');
    this.useBGPConnect = true;
    this.webSocket.SocketReConnectServer(this.serverBgpUrL);
  }

  IsReConnect(): boolean {
    return this.webSocket.IsReconnecting;
  }

  IsConnectActive(): boolean {
    return this.webSocket.IsConnectActive();
  }

  /** Closes the link for good. Nobody is told. */
  CloseConnect() {
    this.CanReconnect = false;
    this.webSocket.CloseConnect();
    this.webSocket.Reset();
  }

  OnConnected() {
    this.reconnectNum = 0;
    this.WaitingPong = false;
    fetchMissing();
    tell(CommonEnum.EventKey_SocketOnConnected, 1);
    this.netTimer.every(this.heartBeatTime * 1000, this, this.SendHeartBeat);
    this.netTimer.every(this.heartCheckTime * 1000, this, this.NetStatusCheck);
    tell(CommonEnum.EventKey_NetConnected);
  }

  OnConnectError() {
    this.endBgp();
    tell(CommonEnum.EventKey_SocketOnConnected, -1);
  }

  OnSocketClose() {
    this.WaitingPong = false;
    tell(CommonEnum.EventKey_SocketOnConnected, 0);
    this.endBgp();
    this.netTimer.stopAll(this);
  }

  OnConnectClose() {
    if (this.CanReconnect) tell(CommonEnum.EventKey_NetClosed);
    else if (this.ReLogin) {
      this.ReLogin = false;
      Debug.Log('切换服务器主动断开旧连接');
    } else tell(CommonEnum.EventKey_WebSocketClose);
  }

  private endBgp() {
    if (!this.useBGPConnect) return;
    this.useBGPConnect = false;
    reportTrouble(1201, '连接BGP失败');
  }

  SendTos(tos: BaseToSC) {
    const id = tos.GetProtoId();
    if (this.isLogged(id)) {
      Debug.Log(`发送协议：     ${CProto.Instance.getProtTosNameByID(id)}          \r\n${ProtoStr(tos)}`);
    }
    // One that can't be written throws here, and must not wait in the queue.
    this.webSocket.SendMsgTos(tos);
    this.PushTosToList(tos);
  }

  /** Sends again what the server lacks. False: what it lacks is gone, so this link can't go on. */
  SendCachTos(id: number): boolean {
    const list = this.GetTosListById(id);
    for (const tos of list ?? []) this.SendTos(tos);
    this.turns.waitAnew();
    return list != null;
  }

  /** Sends what was asked for before the server accepted a new link. */
  SendQueue() {
    const list = this.m_sendPackQueue;
    this.CleanQueueList();
    for (const tos of list) this.SendTos(tos);
  }

  /** `kind` 2 takes up a link again. */
  SendBytesToServer(bytes: Uint8Array, kind: 1 | 2) {
    if (kind === 2) this.webSocket.SetReConnectCheck();
    this.webSocket.SendBytesToServer(bytes);
  }

  /** Keeps the request that has just got its number. */
  PushTosToList(tos: BaseToSC) {
    const queue = this.m_sendPackQueue;
    if (!queue.length) this.m_queueStartId = CProto.Instance.m_sendPackID;
    if (queue.length >= this.MaxQueueLeng) {
      queue.shift();
      this.m_queueStartId++;
    }
    queue.push(tos);
  }

  /** The requests after the last one that the server received, or null when that can't be told. */
  GetTosListById(id: number): BaseToSC[] | null {
    const queue = this.m_sendPackQueue;
    if (!queue.length) return [];
    const missing = this.m_queueStartId + queue.length - 1 - id;
    if (missing < 0 || missing > queue.length) return null;
    this.CleanQueueList();
    return missing ? queue.slice(-missing) : [];
  }

  GetSendPackQueueLeng(): number {
    return this.m_sendPackQueue.length;
  }

  CleanQueueList() {
    this.m_sendPackQueue = [];
    this.m_queueStartId = 0;
  }

  AddTocHandler(protoId: ReplyId, tocHandler: Handler) {
    addReplyHandler(protoId, tocHandler);
  }

  OnTocReturn(toc: BaseToSC) {
    const id = toc.GetProtoId();
    const name = CProto.Instance.getProtTocNameByID(id);
    if (this.isLogged(id)) {
      console.log('接收协议:', toc);
      Debug.Log(`接收协议：     ${name}          \r\n${ProtoStr(toc)}`);
    }
    if (!replyHandlers.has(id)) {
      Debug.logWarn(`消息未注册回调：${name} protoId=${id}`);
    } else if (!this.IsCacheToc && !this.RunCached) this.handle(toc);
    else if (id === ProtoId.m_client_enter_game_toc) {
      this.enterGameToc = toc;
      if (!this.IsCacheToc) this.RunCacheTocList();
    } else this.tocList.push(toc);
  }

  /** Hands out the replies that waited, the enter-game reply before all others. */
  RunCacheTocList() {
    this.IsCacheToc = false;
    this.RunCached = !this.enterGameToc;
    if (!this.enterGameToc) return;
    const list = [this.enterGameToc, ...this.tocList];
    this.enterGameToc = null;
    this.tocList = [];
    for (const toc of list) this.handle(toc);
  }

  private handle(toc: BaseToSC) {
    const id = toc.GetProtoId();
    this.turns.onReply(id, () => call(replyHandlers.get(id), toc));
  }

  private isLogged(id: number) {
    return Debug.IsShowLog && !noLogId.includes(id);
  }

  private SendHeartBeat() {
    if (!this.IsConnectActive()) return;
    this.webSocket.SendPingHeart();
    if (this.WaitingPong) return;
    this.lastPingTime = this.netTimer.now;
    this.WaitingPong = true;
  }

  RecvHeartBeat() {
    this.WaitingPong = false;
  }

  private NetStatusCheck() {
    // The phone has slept, and what came meanwhile is only now delivered.
    if (this.netTimer.delta > this.heartCheckTime * 1000) {
      this.lastPingTime = this.netTimer.now;
      this.turns.waitAnew();
    }
    if (!this.IsConnectActive() || !this.WaitingPong || !this.IsLogined) return;
    const waited = this.netTimer.now - this.lastPingTime;
    if (waited > 1000) {
      this.turns.waitAnew();
      tell(CommonEnum.EventKey_NetDelay, this.netTimer.now);
      this.slowPingCount = (this.slowPingCount + 1) % 5;
      if (!this.slowPingCount) reportTrouble(1202, '网络延迟大于1秒');
    }
    if (waited > this.heartBeatTime * 1000 + 10000) {
      Debug.Log('心跳间隔时间过长主动关闭网络');
      this.webSocket.closeHandler();
    }
  }

  /** Says where the rows of the server's texts come from. */
  SetPmsgFun(fun: (id: number) => LangTxt | null | undefined) {
    this.getPmsgByIDFun = fun;
  }

  GetPmsg(id: number) {
    return this.getPmsgByIDFun?.(id);
  }

  CleanData() {
    this.lastPingTime = this.reconnectNum = 0;
    this.CanReconnect = true;
    this.WaitingPong = this.IsLogined = this.ReLogin = this.IsCacheToc = this.RunCached = false;
    this.CleanQueueList();
    this.turns.clear();
    this.tocList = [];
    this.enterGameToc = null;
    this.webSocket.Reset();
  }
}

export const net = () => getInstance(NetManager);
