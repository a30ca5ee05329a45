import { getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { ConfigManager } from '../../Config/ConfigManager';
import { PanelCheckTeamBox } from '../../Match/View/PanelCheckTeamBox';
import type { m_live_type_check_toc } from '../../Net/Proto';
import { WebCastActivityModel } from '../WebCastActivityModel';

/** Asks both members of a team whether they are ready for its show. */
export class PanelWebCastActivityCheck extends ui.Match.Panel_MatchCheckUI {
  override onInit(toc: m_live_type_check_toc) {
    const { type_id, leader, checks } = toc;
    const isAwaited = checks.some(({ role_id, state }) => role_id === Global.role_id && !state);
    this.matchName.text = getInstance(ConfigManager).GetConfigByIdAync('live_type', type_id)?.name ?? '';
    for (const [index, box] of [this.teamBox1, this.teamBox2].entries()) {
      new PanelCheckTeamBox(box).onShow(checks[index], leader);
    }
    this.confirmBtn.disabled = !isAwaited;
    this.confirmBtn.label = isAwaited ? '确认' : '已确认';
    this.confirmBtn.on('click', this, () => this.answer(toc, true));
    this.closeBtn.on('click', this, () => this.answer(toc, false));
  }

  private answer({ type_id, leader }: m_live_type_check_toc, choice: boolean) {
    getInstance(WebCastActivityModel).m_live_type_sure_tos(type_id, leader, choice);
    this.close();
  }
}
