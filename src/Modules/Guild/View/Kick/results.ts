/** What the pop-ups after a won and a lost fight share. */

import { tell } from '../../../../Common';
import type { BaseView } from '../../../../Core/View/BaseView';
import { GuildManager } from '../../GuildManager';

export function closeResult(popup: BaseView) {
  popup.close();
  // Who has left the battle early sees the defenders already.
  tell(GuildManager.EventGuildKickChallengeInfoCmd);
}
