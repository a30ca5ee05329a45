/*
 * Collects the player's answer to a team's ready check. Confirming sends it at once unless the VIP
 * level is lacking; then the question moves on to the ticket panel, or is refused if the contest
 * takes no tickets.
 */
import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { SecondsLeft } from '../../Common/time/SecondsLeft';
import type { m_match_check_toc } from '../../Net/Proto';
import { checkTime } from '../../Team/rules';
import { Tips } from '../../TipAlert/Tips';
import { lacksVip } from '../entry';
import { matches } from '../MatchManager';
import { matchRow } from '../rows';
import { PanelBuyTicket } from './PanelBuyTicket';
import { showCheck } from './showCheck';

/** Asks both members of a team whether they are ready for a contest. */
export class PanelMatchCheck extends ui.Match.Panel_MatchCheckUI {
  /**
   * Follows the count so that the ticket panel can go on from the same second.
   */
  private secondsLeft = checkTime;

  override onInit(toc: m_match_check_toc) {
    showCheck(this, matchRow(toc.match_id)?.name ?? '', toc.checks, toc.leader);
    new SecondsLeft(this.timer, left => (this.secondsLeft = left)).start(checkTime);
    this.confirmBtn.on('click', this, () => this.confirm(toc));
    this.closeBtn.on('click', this, () => this.answer(toc, false));
  }

  private confirm(toc: m_match_check_toc) {
    const row = matchRow(toc.match_id);
    // An unknown contest is refused, and one whose VIP level is met is accepted.
    if (!row || !lacksVip(row)) return this.answer(toc, !!row);
    if (!row.buy_tickets.length) {
      Tips.ShowTip('VIP等级不足！');
      return this.answer(toc, false);
    }
    // Nothing is answered yet: the check goes along, and the ticket panel must answer it.
    views().popView(PanelBuyTicket, [row, toc, this.secondsLeft]);
    this.close();
  }

  private answer(toc: m_match_check_toc, choice: boolean) {
    // The panel stays if the answer is not taken.
    if (matches().answerCheck(toc, choice)) this.close();
  }
}
