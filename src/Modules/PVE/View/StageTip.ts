/*
 * Places a marker above a stage and lets it bob while that stage is unlocked and has no stars.
 * `SetData` may be called repeatedly: `moveTo` runs only when the stage id changes, while lock,
 * picture and motion are set anew each time.
 */
import { Sequence } from '../../../engine';
import * as ui from '../../../ui';
import type { checkpoint } from '../../Config/Tables';
import type { p_dungeon } from '../../Net/Proto';
import { isFight } from '../stageRows';
import { tapStage } from './tapStage';

const heightAboveStage = 30;
const bob = { height: 10, ms: 800 };

/** A marker that floats over a stage. The map places none at present. */
export class StageTip extends ui.PVE.StageTipUI {
  curStageId = 0;
  /** Where it rests. */
  curY = 0;
  private tween = new Sequence();

  constructor() {
    super();
    this.on('click', this, () => tapStage(this.curStageId));
  }

  SetData(config: checkpoint, data: p_dungeon | null, isLock: boolean) {
    this.tween.reset();
    if (config.id !== this.curStageId) this.moveTo(config);
    // The bobbing changes `y` but not `curY`, so a marker stopped halfway returns to its place
    // here.
    this.y = this.curY;
    this.img_headIcon.skin = isLock ? 'PVENew/lockhead_man.png' : config.headIcon;
    this.img_vs.visible = !isLock && isFight(config);
    if (isLock || data?.star) return;
    // With `posY` 200 the marker rests at 170, rises to 160 and comes back, 800 ms each way.
    this.tween
      .to(this, { y: this.curY - bob.height }, bob.ms)
      .to(this, { y: this.curY }, bob.ms)
      .play(true);
  }

  private moveTo(config: checkpoint) {
    // Flag and name exclude each other: bosses and stages without a fight get the flag, plain
    // fights the name.
    const hasFlag = !isFight(config) || !!config.isBoss;
    this.curStageId = config.id;
    this.x = config.posX;
    this.curY = config.posY - heightAboveStage;
    this.txt_name.text = config.stageName;
    this.txt_name.visible = !hasFlag;
    this.img_flag.skin = isFight(config) ? 'PVENew/common_boss.png' : 'PVENew/common_soul.png';
    this.img_flag.visible = hasFlag;
  }
}
