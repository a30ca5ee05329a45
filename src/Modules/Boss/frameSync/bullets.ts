import { getInstance } from '../../../Common';
import { ImgLoader } from '../../../Core/Loader/ImgLoader';
import { Picture, type Sprite } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import { MathUtil } from '../../Common/MathUtil';
import { NewBossManager } from '../NewBossManager';
import type { AttackRecord } from './records';

/** `offsetY` is the height of the chest. */
interface Fighter {
  readonly x: number;
  readonly offsetY: number;
}

/** By `ack_type`. Other types fly unseen. */
const pictures: Partial<Record<number, string>> = {
  0: 'res/Image/test/test_skill.png',
  10001: 'res/Image/test/test_water.png',
};

/** Covers an equal share of what is left of its way in each frame, so it meets a moving target. It ends its node. */
export class NewBulletBase {
  readonly maxFrame: number;
  nowFrame = 0;

  constructor(
    readonly bulletNode: Sprite,
    host: Fighter,
    private readonly target: Fighter,
    attackData: AttackRecord,
  ) {
    const bulletImg = Object.assign(bulletNode.addChild(new Picture()), { anchorX: 0.5, anchorY: 0.5 });
    getInstance(ImgLoader).SetImgSource(pictures[attackData.ack_type ?? 0] ?? null, bulletImg);
    Object.assign(bulletNode, { x: host.x, y: host.offsetY });
    const step = 100 / getInstance(NewBossManager).serverFrameInterval;
    this.maxFrame = Math.ceil(Math.hypot(...this.aim()) / step);
    bulletNode.timer.everyFrames(1, this, this.fly);
  }

  /** Turns to the target, and returns the way there. */
  private aim() {
    const { bulletNode, target } = this;
    const way = [target.x - bulletNode.x, target.offsetY - bulletNode.y] as const;
    bulletNode.rotation = -MathUtil.PosToDegree(...way) || 0;
    return way;
  }

  private fly() {
    const left = this.maxFrame - this.nowFrame++;
    if (left > 0) {
      const [dx, dy] = this.aim();
      this.bulletNode.x += dx / left;
      this.bulletNode.y += dy / left;
    }
    if (left <= 1) this.bulletNode.destroy();
  }
}

/** Sits on its target for a second. It ends its node. */
export class NewBulletEffectBase {
  readonly effect = Animator.showEffect('Boss/Skill/Boss', 'boss_guiji');

  constructor(
    bulletNode: Sprite,
    private readonly target: Fighter,
  ) {
    bulletNode.addChild(this.effect);
    this.follow();
    bulletNode.timer.everyFrames(1, this, this.follow);
    bulletNode.timer.after(1000, bulletNode, bulletNode.destroy);
  }

  private follow() {
    this.effect.x = this.target.x + 20;
    this.effect.y = this.target.offsetY;
  }
}
