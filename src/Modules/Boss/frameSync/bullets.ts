import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { Picture, type Sprite, set } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import { MathUtil } from '../../Common/MathUtil';
import { bossFrames } from '../NewBossManager';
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

/** Draws on a node that its maker has put on a layer, and ends that node. */
abstract class Shot {
  constructor(
    readonly bulletNode: Sprite,
    private readonly cacheHandler?: CacheHandler,
  ) {}

  hide() {
    this.bulletNode.visible = false;
    this.cacheHandler?.(this);
  }

  destroy() {
    this.bulletNode.destroy();
  }
}

type CacheHandler = (bullet: Shot) => void;

/** Covers an equal share of what is left of its way in each frame, so it meets a moving target. */
export class NewBulletBase extends Shot {
  readonly maxFrame: number;
  nowFrame = 0;

  constructor(
    bulletNode: Sprite,
    host: Fighter,
    private readonly target: Fighter,
    attackData: AttackRecord,
    cacheHandler?: CacheHandler,
  ) {
    super(bulletNode, cacheHandler);
    const bulletImg = set(bulletNode.addChild(new Picture()), { anchorX: 0.5, anchorY: 0.5 });
    loadPicture(bulletImg, pictures[attackData.ack_type ?? 0] ?? null);
    set(bulletNode, { x: host.x, y: host.offsetY, visible: true });
    const step = 100 / bossFrames().serverFrameInterval;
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
    if (left <= 1) this.destroy();
  }
}

/** Sits on its target for a second. */
export class NewBulletEffectBase extends Shot {
  readonly effect = Animator.showEffect('Boss/Skill/Boss', 'boss_guiji');

  constructor(
    bulletNode: Sprite,
    private readonly target: Fighter,
    cacheHandler?: CacheHandler,
  ) {
    super(bulletNode, cacheHandler);
    bulletNode.addChild(this.effect);
    this.follow();
    bulletNode.timer.everyFrames(1, this, this.follow);
    bulletNode.timer.after(1000, this, this.destroy);
  }

  private follow() {
    this.effect.x = this.target.x + 20;
    this.effect.y = this.target.offsetY;
  }
}
