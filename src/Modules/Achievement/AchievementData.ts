import { config } from '../Config/ConfigManager';
import type { goal } from '../Config/Tables';
import type { p_goal } from '../Net/Proto';
import { achievementState } from './achievementState';

/** Where the player stands in one series of goals. */
export class AchievementData {
  pData: p_goal;
  cfg: goal | null = null;

  constructor(pData: p_goal) {
    this.updateData(pData);
  }

  get id() {
    return this.pData.id;
  }

  /** The series. The tab is the `type` of its row. */
  get type() {
    return this.pData.type;
  }

  get isClaimable() {
    return this.pData.state === achievementState.finish;
  }

  updateData(pData: p_goal) {
    this.pData = pData;
    if (this.cfg?.id !== pData.id) this.cfg = config().GetConfigByIdAync('goal', pData.id);
  }
}
