import { getInstance } from '../../../Common';
import { Global } from '../../Common/Global';
import { GuideManager } from '../../Guide/GuideManager';
import { PlayerManager } from '../PlayerManager';

/** For a level-up screen that ends: other pop-ups follow, and the lessons of this level. */
export function levelUpSeen() {
  getInstance(PlayerManager).ShowNextPop();
  if (Global.role_id) getInstance(GuideManager).onLevelUp(Global.level);
}
