/*
 * Steps through one show, with pauses where its table asks for them. `showSkill` starts at step 0
 * and `doAction` performs steps in one go until a delay, after which the clock calls it again.
 * When the steps run out, the template reports itself through `cache`, and its owner clears it for
 * the next show.
 */
import { clock } from '../../../engine';
import type { BossSkill } from '../../Config/Tables';
import type { EffectPool } from '../pool/EffectPool';
import type { BulletPool } from './BulletPool';
import { type ISkill, pointOf, skeletonOf } from './ISkill';
import { ActionType, type SkillData } from './SkillData';

interface Show {
  from: ISkill;
  to: ISkill;
  skillData: SkillData;
}

/** Plays one show at a time. The bullets and effects that it starts live on in their pools. */
export class SkillTemplate {
  private static __ID_COUNTER = 0;

  readonly id = SkillTemplate.__ID_COUNTER++;
  private show: Show | null = null;
  private curIndex = 0;

  constructor(
    private readonly bulletPool: BulletPool,
    private readonly effectPool: EffectPool,
    private readonly cache: (template: SkillTemplate) => void,
  ) {}

  showSkill(from: ISkill, to: ISkill, skillData: SkillData) {
    this.show = { from, to, skillData };
    this.curIndex = 0;
    this.doAction();
  }

  clear() {
    this.show = null;
    clock.stopAll(this);
  }

  /** Runs the steps up to the next wait. */
  private doAction() {
    // `clear` empties `show`, which also stops this loop if it happens during a step.
    while (this.show) {
      // The index moves on before a wait, so the next call starts behind the delay. With effect,
      // delay and bullet, the first call plays the effect and the second the bullet.
      const step = this.show.skillData.getDataByIndex(this.curIndex++);
      if (!step) return this.cache(this);
      if (step.action[0] === ActionType.delay) return clock.after(step.action[1], this, this.doAction);
      this.perform(step, this.show);
    }
  }

  private perform({ action: [kind, what], target, duration, pivot, pos, scale }: BossSkill, { from, to }: Show) {
    if (kind === ActionType.skAni) {
      const [figure, index] = skeletonOf(target, from, to);
      // `skeletonOf` counts from 0 and `playSKAni` from 1: target 4 is index 1 of `to`, passed on
      // as 2.
      figure.playSKAni(index + 1, what, duration);
    } else if (kind === ActionType.effect) {
      const point = pointOf(target, from, to, pos);
      // Without a point for the skeleton the effect is left out, and the show goes on.
      if (point) this.effectPool.showEffectById(what, duration, pivot, point, scale);
    } else if (kind === ActionType.bullet) this.bulletPool.show(what, from, to);
  }
}
