import { views } from '../../../Core/View/UIManager';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { p_letter } from '../../Net/Proto';
import { isClaimable, isUnread } from '../letters';
import { MailContentView } from './MailContentView';

type Cell = ui.Mail.Mail_SystemMailViewUI.mailList;

const sealed = 'Friend/friend_015.png';
const opened = 'Friend/friend_016.png';

/** A row of the mailbox. The list uses it for one letter after another. */
export class MailItem extends BaseItemRender<Cell> {
  private data: p_letter | null = null;

  constructor(cell: Cell) {
    super(cell);
    cell.on('click', this, this.OpenMail);
  }

  SetData(letter: p_letter) {
    const cell = this.nodeItem;
    const isNew = isUnread(letter);
    this.data = letter;
    cell.textTitle.text = letter.title?.msg ?? '';
    cell.textTime.text = TimeUtil.toMailTime(letter.recv_time);
    cell.imgMail.skin = isNew ? sealed : opened;
    cell.imgNew.visible = isNew;
    cell.imgRead.visible = !isNew;
    cell.imgAttachment.visible = isClaimable(letter);
  }

  OpenMail() {
    if (this.data) views().popView(MailContentView, [this.data]);
  }
}
