import { Debug } from '../../Common';
import { Global } from '../Common/Global';
import { openReply, PType, sealRequest } from './frames';
import { read, write } from './generated/client';
import { net } from './NetManager';
import { type BaseToSC, ProtoId } from './Proto';
import { WireReader, WireWriter } from './Wire';

/** Turns requests into frames and frames into replies, and counts both. A frame is good until the next one is made. */
export class CProto {
  static readonly Instance = new CProto();

  /** The number of the last request. */
  m_sendPackID = 0;
  /** How many messages have come over this link. */
  m_recvPackID = 0;
  /** By this the server knows the link again. */
  m_guid = new Uint8Array(16);

  private out = new WireWriter();
  private tosNames: Record<number, string> = {};
  private tocNames: Record<number, string> = {};

  readonly GetTosById = ProtoId.GetTosById;

  ProtoToBytes(tos: BaseToSC, sendId = 0): Uint8Array {
    const out = this.begin(PType.buff);
    out.int16(tos.GetProtoId());
    write[tos.GetProtoId()](out, tos);
    return sealRequest(out, sendId);
  }

  PingToBytes(): Uint8Array {
    return sealRequest(this.begin(PType.ping), this.m_sendPackID + 1);
  }

  SendConnectInfo() {
    net().SendBytesToServer(sealRequest(this.begin(PType.connect), 0), 1);
  }

  SendReConnectInfo() {
    const out = this.begin(PType.connect);
    out.int32(this.m_sendPackID - net().GetSendPackQueueLeng());
    out.int32(this.m_sendPackID);
    out.int32(this.m_recvPackID);
    out.raw(this.m_guid);
    net().SendBytesToServer(sealRequest(out, 0), 2);
    Debug.Log('SendReConnectInfo()');
  }

  ReceiveToc(message: ArrayBuffer) {
    const reader = new WireReader(openReply(message));
    const type = reader.bytes.length ? reader.view.getInt8(0) : PType.none;
    if (type === PType.none || type === PType.ping) return;
    if (type === PType.pong) {
      if (reader.bytes.length >= 5) Global.SetServerTime(reader.view.getUint32(1));
      net().RecvHeartBeat();
      return;
    }
    this.m_recvPackID++;
    const toc = this.decode(reader);
    if (toc) net().OnTocReturn(toc);
  }

  /** A message that is cut off or garbled costs only itself. */
  private decode(reader: WireReader): BaseToSC | null {
    try {
      const id = reader.view.getInt16(1);
      reader.pos = 3;
      if (!read[id]) Debug.logWarn(`未知协议 protoId=${id}`);
      return read[id]?.(reader) ?? null;
    } catch (error) {
      Debug.logError(`协议解析失败 bytes=${reader.bytes.length}`, error);
      return null;
    }
  }

  private begin(type: PType): WireWriter {
    this.out.pos = 2;
    this.out.int8(type);
    return this.out;
  }

  /** Until then, the log shows messages without their names. */
  InitProtoNames() {
    for (const [name, id] of Object.entries(ProtoId)) {
      if (typeof id !== 'number') continue;
      const names = name.endsWith('_toc') ? this.tocNames : this.tosNames;
      names[id] = name;
    }
  }

  getProtTosNameByID(id: number): string {
    return this.tosNames[id] ?? '';
  }

  getProtTocNameByID(id: number): string {
    return this.tocNames[id] ?? '';
  }
}
