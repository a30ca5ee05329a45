/*
 * Takes the player's yes or no to a team show and passes it to the manager. The message given on
 * opening supplies name, checks and leader, and goes along with the answer.
 */
import * as ui from '../../../ui';
import { config } from '../../Config/ConfigManager';
import { showCheck } from '../../Match/View/showCheck';
import type { m_live_type_check_toc } from '../../Net/Proto';
import { shows } from '../WebCastActivityManager';

/** Asks both members of a team whether they are ready for its show. */
export class PanelWebCastActivityCheck extends ui.Match.Panel_MatchCheckUI {
  override onInit(toc: m_live_type_check_toc) {
    const show = config().GetConfigByIdAync('live_type', toc.type_id);
    showCheck(this, show?.name ?? '', toc.checks, toc.leader);
    this.confirmBtn.on('click', this, () => this.answer(toc, true));
    this.closeBtn.on('click', this, () => this.answer(toc, false));
  }

  private answer(toc: m_live_type_check_toc, choice: boolean) {
    // When answerCheck returns false the panel stays, and the buttons can be used again.
    if (shows().answerCheck(toc, choice)) this.close();
  }
}
