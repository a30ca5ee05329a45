import * as ui from '../../../ui';
import { isForDevelopers } from '../../Login/developers';
import { ProtoId } from '../../Net/Proto';
import { send } from '../../Net/send';

/** Sends any request, written as JSON. */
export class ServerGM extends ui.GM.ServerGMUI {
  /** What was sent last. */
  cmdCur = '';

  override onInit() {
    if (!isForDevelopers()) return this.close();
    this.closeBtn.on('click', this, this.close, [true]);
    this.getBtn.on('click', this, this.getServerInfo);
    this.sendBtn.on('click', this, this.sendToServer);
  }

  /** Shows the request with its empty fields. */
  getServerInfo() {
    const tos = this.create();
    if (tos) this.infoDetail.text = JSON.stringify(tos, null, 2);
  }

  sendToServer() {
    this.cmdCur = this.infoDetail.text;
    const values = Object.entries(JSON.parse(this.cmdCur));
    const tos = this.create();
    if (tos) send(tos, Object.fromEntries(values.filter(([key]) => Object.hasOwn(tos, key))));
  }

  /** A reply's name means the request that it answers. */
  private create() {
    return ProtoId.GetTosById(ProtoId[this.getInfo.text.trim() as keyof typeof ProtoId] as number);
  }
}
