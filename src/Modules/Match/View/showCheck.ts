/*
 * Fills two member boxes and the confirm button from the list of checks, leaving the button
 * enabled only while the player's own answer is due.
 */
import type * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import type { p_check } from '../../Net/Proto';
import { PanelCheckTeamBox } from './PanelCheckTeamBox';

/** Fills the pop-up of a ready check, for a contest or a show. */
export function showCheck(view: ui.Match.Panel_MatchCheckUI, name: string, checks: p_check[], leader: number) {
  // A player who isn't in `checks` counts as not awaited, like one who has answered.
  const isAwaited = checks.some(({ role_id, state }) => role_id === Global.role_id && !state);
  view.matchName.text = name;
  for (const [index, box] of [view.teamBox1, view.teamBox2].entries()) {
    new PanelCheckTeamBox(box).onShow(checks[index], leader);
  }
  view.confirmBtn.disabled = !isAwaited;
  view.confirmBtn.label = isAwaited ? '确认' : '已确认';
}
