import { Global } from '../../Common/Global';
import { guide } from '../../Guide/GuideManager';
import { player } from '../PlayerManager';

/** For a level-up screen that ends: other pop-ups follow, and the lessons of this level. */
export function levelUpSeen() {
  player().ShowNextPop();
  if (Global.role_id) guide().onLevelUp(Global.level);
}
