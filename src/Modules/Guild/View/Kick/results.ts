/** What the pop-ups after a won and a lost fight share. */

import { tell } from '../../../../Common';
import type { BaseView } from '../../../../Core/View/BaseView';
import { GuildManager } from '../../GuildManager';

export function closeResult(popup: BaseView) {
  popup.close();
  // A player who has left the battle early is back at the defenders already, so they are drawn anew.
  tell(GuildManager.EventGuildKickChallengeInfoCmd);
}
