/** What the pop-ups after a won and a lost fight share. */

import { getInstance, tell } from '../../../../Common';
import type { BaseView } from '../../../../Core/View/BaseView';
import { UIManager } from '../../../../Core/View/UIManager';
import { PanelBattle } from '../../../Battle/View/PanelBattle';
import { GuildManager } from '../../GuildManager';

export function closeResult(popup: BaseView) {
  getInstance(UIManager).closeView2(PanelBattle);
  popup.close();
  // Who has left the battle early sees the defenders already.
  tell(GuildManager.EventGuildKickChallengeInfoCmd);
}
