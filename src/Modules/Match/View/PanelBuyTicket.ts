/*
 * Asks whether a ticket should be spent to enter, either directly or as part of a team's ready
 * check. The presence of `check` decides where both buttons lead: to `answerCheck` when it is
 * given, otherwise to `tryToEnter` or a plain close.
 */
import * as ui from '../../../ui';
import { SecondsLeft } from '../../Common/time/SecondsLeft';
import type { match } from '../../Config/Tables';
import type { m_match_check_toc } from '../../Net/Proto';
import { Tips } from '../../TipAlert/Tips';
import { type Agreed, tryToEnter } from '../entry';
import { matches } from '../MatchManager';
import { isHeld, showTicket, ticketsHeld, ticketsNeeded } from '../tickets';

/** The blanks leave room for the ticket's picture. */
const question = '您的vip等级不满足进入该赛事，是否花费       ';

/** Offers to enter with a ticket in place of the VIP level. In a ready check, each of its buttons is an answer. */
export class PanelBuyTicket extends ui.Match.Panel_BuyTicketUI {
  override onInit(row: match, check?: m_match_check_toc, secondsLeft = 0, agreed: Agreed = {}) {
    const tickets = row.buy_tickets;
    this.lab_msg.text = `${question}X${ticketsNeeded(tickets)}参与该赛事`;
    this.ticketNum.text = `当前拥有：${ticketsHeld(tickets)}`;
    for (const icon of [this.itemIcon1, this.itemIcon2]) showTicket(tickets, icon);
    // Outside a ready check there is no time limit, so no count is shown.
    if (check) new SecondsLeft(this.timer, left => (this.nowTImeTxt.text = `（确认中${left}）`)).start(secondsLeft);

    this.btn_ok.on('click', this, () => this.onBtnOk(row, check, agreed));
    for (const button of [this.btn_cancel, this.btn_close]) button.on('click', this, () => this.refuse(check));
  }

  private onBtnOk(row: match, check: m_match_check_toc | undefined, agreed: Agreed) {
    // Looked up at the tap, not taken from the number shown earlier. In a ready check, lacking the
    // ticket counts as a refusal.
    if (!isHeld(row.buy_tickets)) {
      Tips.ShowTip('道具不足！');
      return this.refuse(check);
    }
    // Earlier agreements are kept and the ticket is added to them. The panel stays open if the
    // answer or the entry does not go through.
    if (check ? matches().answerCheck(check, true) : tryToEnter(row, { ...agreed, ticket: true })) this.close();
  }

  private refuse(check?: m_match_check_toc) {
    if (!check || matches().answerCheck(check, false)) this.close();
  }
}
