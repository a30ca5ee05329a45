import { Debug, tell } from '../../Common';
import { clock } from '../../engine';
import { CommonEnum } from '../Common/CommonEnum';
import { CProto } from './CProto';
import { openReply, PType } from './frames';
import { GameWebSocket } from './GameWebSocket';
import { net } from './NetManager';
import type { BaseToSC } from './Proto';
import { reportTrouble } from './reportTrouble';

/** Milliseconds for the opening of a link, and again for the server's answer to the handshake. */
const patience = 6000;

/** The one link to the game server, with its handshakes. */
export class WebSocketLayer {
  socket: GameWebSocket | null = null;
  isConnecting = false;
  /** The server has not given this link an identity yet. */
  isNewConnect = true;
  IsReconnecting = false;
  isWaitReConnectCheck = false;
  /** The server has accepted the link. Until then requests only queue. */
  private accepted = false;

  /** A link is there, or on its way. */
  get isBusy(): boolean {
    return this.isConnecting || !!this.socket?.connected;
  }

  SocketConnectServer(url: string) {
    Debug.Log(`SocketConnectServer() url=${url}`);
    this.socket?.release();
    const socket = new GameWebSocket();
    socket.timeOut = patience;
    socket.on('open', this, this.openHandler);
    socket.on('message', this, this.receiveHandler);
    socket.on('close', this, this.closeHandler);
    socket.on('error', this, this.errorHandler);
    this.socket = socket;
    this.isConnecting = true;
    socket.connect(url);
  }

  SocketReConnectServer(url: string) {
    this.IsReconnecting = true;
    this.SocketConnectServer(url);
  }

  IsConnectActive(): boolean {
    return this.accepted && !!this.socket?.IsConnectActive();
  }

  CloseConnect() {
    this.socket?.close();
  }

  /** A request takes its number also while the link is down; `NetManager` keeps it for later. */
  SendMsgTos(tos: BaseToSC) {
    const codec = CProto.Instance;
    const bytes = codec.ProtoToBytes(tos, codec.m_sendPackID + 1);
    codec.m_sendPackID++;
    if (this.IsConnectActive()) this.SendBytesToServer(bytes);
  }

  SendPingHeart() {
    this.SendBytesToServer(CProto.Instance.PingToBytes());
  }

  SendBytesToServer(bytes: Uint8Array) {
    try {
      this.socket?.send(bytes);
    } catch (error) {
      Debug.Log(`socket.sendError=${error}`);
    }
  }

  SetReConnectCheck() {
    this.isWaitReConnectCheck = true;
  }

  /** Forgets the link; nothing more is heard of it. */
  Reset() {
    this.drop();
    this.isNewConnect = true;
    this.IsReconnecting = false;
    this.isWaitReConnectCheck = false;
    CProto.Instance.m_recvPackID = 0;
  }

  private openHandler() {
    Debug.Log('openHandler()');
    clock.after(patience, this, this.closeHandler);
    if (this.isNewConnect) {
      this.isConnecting = false;
      CProto.Instance.SendConnectInfo();
    } else if (this.IsReconnecting) CProto.Instance.SendReConnectInfo();
  }

  private receiveHandler(data: ArrayBuffer) {
    if (this.isNewConnect) this.onConnectAnswer(openReply(data));
    else if (this.IsReconnecting) this.onReconnectAnswer(openReply(data));
    else CProto.Instance.ReceiveToc(data);
  }

  private onConnectAnswer(body: Uint8Array) {
    clock.stop(this, this.closeHandler);
    if (body[0] !== PType.connect || body.length < 21) {
      Debug.Log(`Proto DoConnect时接收到非法字节 tocType=${body[0]}`);
      this.giveUp(1105, '登陆时接收到非法字节或者服务器已拒绝重连');
      return;
    }
    const codec = CProto.Instance;
    codec.m_guid = body.slice(1, 17);
    codec.m_sendPackID = numberAt(body, 17);
    this.isNewConnect = this.IsReconnecting = false;
    this.accepted = true;
    Debug.Log(`Proto DoConnect时成功连接 m_sendPackID=${codec.m_sendPackID}`);
    net().SendQueue();
    net().OnConnected();
  }

  private onReconnectAnswer(body: Uint8Array) {
    clock.stop(this, this.closeHandler);
    this.isConnecting = this.IsReconnecting = this.isWaitReConnectCheck = false;
    if (body[0] !== PType.connect || body.length < 5) {
      Debug.logWarn('DoReconnect时接收到非法字节或者服务器已拒绝重连', body);
      this.giveUp(1106, '重连时接收到非法字节或者服务器已拒绝重连');
      return;
    }
    Debug.logWarn('DoReconnect时成功连接');
    const received = numberAt(body, 1);
    CProto.Instance.m_sendPackID = received;
    this.accepted = true;
    if (net().SendCachTos(received)) net().OnConnected();
    else this.giveUp(1107, '重连失败，网络已断开');
  }

  private giveUp(code: number, text: string) {
    tell(CommonEnum.EventKey_WebSocketClose);
    this.CloseConnect();
    reportTrouble(code, text);
  }

  /** The link is lost: the host says so, or no answer comes. */
  closeHandler() {
    Debug.Log('closeHandler()');
    this.drop();
    net().OnSocketClose();
    if (this.isWaitReConnectCheck) {
      tell(CommonEnum.EventKey_NetError);
      this.isWaitReConnectCheck = this.IsReconnecting = false;
    } else net().OnConnectClose();
  }

  private errorHandler(error: unknown) {
    this.isConnecting = false;
    Debug.Log(`errorHandler() e=${error}`);
    net().OnConnectError();
  }

  private drop() {
    clock.stop(this, this.closeHandler);
    this.isConnecting = this.accepted = false;
    this.socket?.offAll();
    this.socket?.release();
    this.socket = null;
  }
}

function numberAt(body: Uint8Array, pos: number): number {
  return new DataView(body.buffer, body.byteOffset).getUint32(pos);
}
