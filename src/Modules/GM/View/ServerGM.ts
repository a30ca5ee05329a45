import * as ui from '../../../ui';
import { isForDevelopers } from '../../Login/developers';
import { ProtoId } from '../../Net/Proto';
import { send } from '../../Net/send';
import { Tips } from '../../TipAlert/Tips';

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
    const tos = this.create();
    if (!tos) return;
    try {
      const values = Object.entries(JSON.parse(this.cmdCur));
      send(tos, Object.fromEntries(values.filter(([key]) => Object.hasOwn(tos, key))));
    } catch (error) {
      Tips.ShowTip(String(error));
    }
  }

  /** The name of a reply may be typed too: it stands for the request that it answers. */
  private create() {
    return ProtoId.GetTosById(ProtoId[this.getInfo.text.trim() as keyof typeof ProtoId] as number);
  }
}
