import { getInstance } from '../../Common';
import { set } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { icons } from '../Common/links/icons';
import { mainUi } from '../MainUI/MainUiManager';
import { type p_award, p_awards, type p_letter } from '../Net/Proto';
import { player } from '../Player/PlayerManager';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { LetterState, MailChange } from './enums';
import { hasAttachment, isUnread } from './letters';
import type { Mail_SystemMailView } from './View/Mail_SystemMailView';
import type { MailContentView } from './View/MailContentView';

/** A new letter, or the number of one that is there. */
type Change = [letter: p_letter, type: MailChange.Add] | [seq: number, type: MailChange.Delete | MailChange.Mark];

/** The player's letters: unread ones first, then the newest. Screens show these very records, never copies. */
export class MailManager extends BaseManager {
  mailList: p_letter[] = [];
  /** The screens enter themselves here for as long as they exist. */
  mail_SystemMailView: Mail_SystemMailView | null = null;
  mailContentView: MailContentView | null = null;

  GetMailList() {
    return this.mailList;
  }

  HasMailNotRead() {
    return this.mailList.some(isUnread);
  }

  ShowRedPoint() {
    return this.HasMailNotRead();
  }

  // What the server says

  SetMailList(mailList: p_letter[] | null) {
    this.mailList = mailList ?? [];
    this.showChange();
  }

  UpdateMailList(...[data, type]: Change) {
    if (type === MailChange.Add) this.add(data);
    else if (type === MailChange.Delete) this.delete(data);
    else this.mark(data);
    this.showChange();
  }

  /** Shows attachments that have just been claimed. */
  GetAttach(awardList: p_award[] | null) {
    if (awardList?.length) player().ShowAwardsTip(awardList.map(asReceived));
    this.openLetter?.UpdateMail();
  }

  GetAllAttach(mailIndexList: number[] | null) {
    // Each mark sorts the list anew, so they are picked out first.
    const claimed = this.mailList.filter(({ seq }) => mailIndexList?.includes(seq));
    for (const { seq, attachment } of claimed) {
      this.UpdateMailList(seq, MailChange.Mark);
      this.GetAttach(attachment);
    }
  }

  DeleteAllReadMail(mailIndexList: number[] | null) {
    if (!mailIndexList) return;
    this.mailList = this.mailList.filter(({ seq }) => !mailIndexList.includes(seq));
    this.UpdateMailView();
  }

  SortMailList() {
    this.mailList.sort((a, b) => a.has_read - b.has_read || b.recv_time - a.recv_time);
  }

  private add(letter: p_letter) {
    this.mailList.push(letter);
    if (!this.openMailbox) mainUi().CheckShowRedPoint(icons.Icon_Mail);
  }

  private delete(seq: number) {
    this.mailList = this.mailList.filter(letter => letter.seq !== seq);
    this.openLetter?.OnReturn();
  }

  private mark(seq: number) {
    const letter = this.mailList.find(letter => letter.seq === seq);
    if (letter) letter.has_read = hasAttachment(letter) ? LetterState.Claimed : LetterState.Read;
    this.openLetter?.UpdateMail();
  }

  // The screens

  UpdateMailView() {
    this.openMailbox?.SetData();
  }

  private showChange() {
    this.SortMailList();
    this.UpdateMailView();
    upperPanel().UpdateUpBtnRedPoint(icons.Icon_Mail);
  }

  private get openMailbox() {
    return this.mail_SystemMailView?.IsActive() ? this.mail_SystemMailView : null;
  }

  private get openLetter() {
    return this.mailContentView?.IsActive() ? this.mailContentView : null;
  }

  override CleanData() {
    this.mailList = [];
  }
}

export const mail = () => getInstance(MailManager);

/** Goods are named by `param`; money has none, and goes by its type. */
const asReceived = ({ type, param, count }: p_award) => set(new p_awards(), { id: param || type, count });
