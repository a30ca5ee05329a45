import { getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { PlayerModel } from '../../Player/PlayerModel';
import { GMPointItem } from './GMPointItem';

/** What players write about, with the server's number for it. */
const kinds: [text: string, type: number][] = [
  ['问题反馈', 11],
  ['体验建议', 13],
  ['疑问', 15],
];

/** The player writes to the makers of the game. */
export class GMView extends ui.Setting.Panel_GmFeedbackUI {
  /** The kind chosen last. */
  static choose = 0;
  static ins: GMView | null = null;

  declare list: ListOf<GMPointItem>;
  private sent = '';

  override onInit() {
    GMView.ins = this;
    BaseItemRender.setListHandler(this.list, GMPointItem);
    this.list.array = kinds.map(([text]) => text);
    this.btnOk.on('click', this, this.send);
    this.btn_close.on('click', this, this.close, [true]);
  }

  override onDispose() {
    GMView.ins = null;
  }

  /** What has been typed since it was sent stays. */
  forgetSent() {
    if (this.inputTxt.text === this.sent) this.inputTxt.text = '';
  }

  private send() {
    const { text } = this.inputTxt;
    if (getInstance(PlayerModel).m_common_complaint_tos(kinds[GMView.choose][1], text)) this.sent = text;
  }
}
