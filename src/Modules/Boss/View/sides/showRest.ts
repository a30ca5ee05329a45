import type { Label, Sprite } from '../../../../engine';
import { TimeUtil } from '../../../Common/time/TimeUtil';
import type { BossInfo } from '../../BossInfo';
import { restLeft } from '../../lookups';

/** Counts the rest of a boss down on `label`, which shows along with `resting`; after that only `free` shows. */
export function showRest(boss: BossInfo, label: Label, free: Sprite, resting: Sprite = label) {
  const write = () => {
    const left = restLeft(boss.pBoss);
    free.visible = !left;
    label.visible = resting.visible = left > 0;
    if (left) label.text = TimeUtil.GetLeftHMS(left);
    else stopRest(label);
  };
  stopRest(label);
  label.timer.every(100, label, write);
  write();
}

export const stopRest = (label: Label) => label.timer.stopAll(label);
