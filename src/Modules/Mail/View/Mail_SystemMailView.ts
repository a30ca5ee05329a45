import { getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Tips } from '../../TipAlert/Tips';
import { isClaimable, isUnread } from '../letters';
import { mail } from '../MailManager';
import { MailModel } from '../MailModel';
import { MailItem } from './MailItem';

/** Only for show: the server may send more. */
const capacity = 50;

/** The post office, with the player's letters on its counter. */
export class Mail_SystemMailView extends ui.Mail.Mail_SystemMailViewUI {
  declare mailList: ListOf<MailItem>;

  override onInit() {
    this.btnReturn.on('click', this, this.close, [true]);
    this.btnDelMailsAllreadyRead.on('click', this, this.DeleteAllMail);
    this.btnGetAllAttachment.on('click', this, this.GetAllAttachment);
    BaseItemRender.setListHandler(this.mailList, MailItem);
    mail().mail_SystemMailView = this;
  }

  override onShow() {
    this.SetData();
    this.living.play(0, true);
  }

  override onHide() {
    this.living.stop();
  }

  override onDispose() {
    if (mail().mail_SystemMailView === this) mail().mail_SystemMailView = null;
  }

  SetData() {
    const letters = mail().GetMailList();
    this.numTxt.text = `${letters.length}/${capacity}`;
    this.mailList.array = letters;
    this.empty.visible = !letters.length;
    this.btnGetAllAttachment.gray = !letters.some(isClaimable);
    this.btnDelMailsAllreadyRead.disabled = letters.every(isUnread);
    this.greeting.text = mail().HasMailNotRead()
      ? '有你的新邮件，\n快拆开看看吧！'
      : '暂时没有新邮件，\n来了我就叫你～';
  }

  DeleteAllMail() {
    getInstance(MailModel).OneKeyDeleteTos();
  }

  GetAllAttachment() {
    if (mail().HasMailNotRead()) getInstance(MailModel).OneKeyAttachTos();
    else Tips.ShowTip('没有未读取邮件');
  }
}
