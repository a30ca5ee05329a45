import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { host } from '../../../engine';
import * as ui from '../../../ui';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { net } from '../../Net/NetManager';
import type { p_letter } from '../../Net/Proto';
import { Alert } from '../../TipAlert/Alert';
import { LetterState } from '../enums';
import { hasAttachment, isClaimable, isUnread } from '../letters';
import { mail } from '../MailManager';
import { MailModel } from '../MailModel';
import { Mail_SystemMailView } from './Mail_SystemMailView';

/** One letter, drawn out of its envelope. */
export class MailContentView extends ui.Mail.MailContentViewUI {
  data: p_letter;

  override onInit(letter: p_letter) {
    this.data = letter;
    this.btnReturn.on('click', this, this.OnReturn);
    this.btnDelete.on('click', this, this.DeleteMail);
    this.btnGetAttachment.on('click', this, this.GetAttachment);
    this.htmlTxt.on('link', this, this.onLink);
    mail().mailContentView = this;
  }

  override onShow() {
    this.SetData();
    this.unfold.play();
  }

  override onDispose() {
    if (mail().mailContentView === this) mail().mailContentView = null;
  }

  SetData() {
    const { data } = this;
    this.UpdateMail();
    if (isUnread(data) && !hasAttachment(data)) getInstance(MailModel).ReadLetterTos(data.seq);
  }

  UpdateMail() {
    const { data } = this;
    this.textTitle.text = data.title?.msg ?? '';
    this.textMailTime.text = TimeUtil.toMailTime(data.recv_time);
    this.btnGetAttachment.visible = isClaimable(data);
    this.btnDelete.visible = !isClaimable(data);
    this.showBody();
    this.showAttachments();
  }

  DeleteMail() {
    const { seq } = this.data;
    Alert.ShowAlert('是否删除邮件？', () => getInstance(MailModel).DeleteLetterTos(seq));
  }

  GetAttachment() {
    getInstance(MailModel).GetLetterAttachTos(this.data.seq);
  }

  OnReturn() {
    this.close();
    views().openView(Mail_SystemMailView);
    mail().UpdateMailView();
  }

  /** The host opens web addresses only. */
  onLink(address: string) {
    host.openUrl(address);
  }

  /** Only a text with a link is markup; what a player's name brings into it is none. */
  private showBody() {
    const { id, msg: text } = this.data.text ?? { id: 0, msg: '' };
    const isRich = !!net().GetPmsg(id)?.name.includes("href='");
    this.htmlTxt.visible = isRich;
    this.htmlTxt.innerHTML = isRich ? text : '';
    this.textContent.visible = !isRich;
    this.textContent.text = isRich ? '' : text;
  }

  /** Without any, the text has their room too. */
  private showAttachments() {
    const { data, attachmentBox: box, contentPanel } = this;
    box.visible = hasAttachment(data);
    contentPanel.height = box.y + (box.visible ? 0 : box.height) - contentPanel.y;
    this.attachmentList.show(data.attachment, { claimed: data.has_read === LetterState.Claimed });
  }
}
