import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { p_letter } from '../../Net/Proto';
import { isClaimable, isUnread } from '../letters';
import { MailContentView } from './MailContentView';

const sealed = 'Friend/friend_015.png';
const opened = 'Friend/friend_016.png';

/** A row of the mailbox. The list uses it for one letter after another. */
export class MailItem extends ui.Mail.MailItemUI {
  private data: p_letter | null = null;

  constructor() {
    super();
    this.on('click', this, this.OpenMail);
  }

  SetData(letter: p_letter) {
    const isNew = isUnread(letter);
    this.data = letter;
    this.textTitle.text = letter.title?.msg ?? '';
    this.textTime.text = TimeUtil.toMailTime(letter.recv_time);
    this.imgMail.skin = isNew ? sealed : opened;
    this.imgNew.visible = isNew;
    this.imgRead.visible = !isNew;
    this.imgAttachment.visible = isClaimable(letter);
  }

  OpenMail() {
    if (this.data) views().popView(MailContentView, [this.data]);
  }
}
