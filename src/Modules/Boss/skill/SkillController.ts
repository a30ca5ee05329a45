/*
 * Looks up shows by id, or draws an attack at random by weight, and has templates play them. All
 * steps are sorted into `skillDic` once, and the two attack lists are derived from it. A template
 * moves from the free list to the used set when a show starts and back when it ends or is broken
 * off, while all templates share one bullet pool and one effect pool.
 */
import type { Sprite } from '../../../engine';
import { EffectPool } from '../pool/EffectPool';
import { BulletPool } from './BulletPool';
import type { ISkill } from './ISkill';
import { SkillData } from './SkillData';
import { SkillTemplate } from './SkillTemplate';
import { showSteps } from './showSteps';

/** The `type` of a show's first step. */
const bossAttack = 1;
const playerAttack = 2;

/** Each with the sum of the weights up to it. */
type Attacks = { id: number; upTo: number }[];

/** Chooses and plays the shows of one scene. */
export class SkillController {
  readonly bulletPool: BulletPool;
  readonly effectPool: EffectPool;

  /** By rising id. */
  private readonly skillDic = new Map<number, SkillData>();
  private readonly bossAttacks: Attacks;
  private readonly playerAttacks: Attacks;
  private readonly usedTemplates = new Set<SkillTemplate>();
  private readonly cacheTemplateList: SkillTemplate[] = [];

  constructor(bulletNode: Sprite) {
    for (const { id, steps } of showSteps()) this.skillDic.set(id, new SkillData(id, steps));
    // Reads `skillDic`, so it has to come after the loop that fills it.
    this.bossAttacks = this.attacksOf(bossAttack);
    this.playerAttacks = this.attacksOf(playerAttack);
    this.bulletPool = new BulletPool(bulletNode);
    this.effectPool = new EffectPool(bulletNode);
  }

  randomBossAtk(source: ISkill, target: ISkill) {
    this.useAnyOf(this.bossAttacks, source, target);
  }

  randomPlayerAtk(source: ISkill, target: ISkill) {
    this.useAnyOf(this.playerAttacks, source, target);
  }

  useSkill(source: ISkill, target: ISkill, skillId: number) {
    const skill = this.skillDic.get(skillId);
    // An unknown id is ignored.
    if (!skill) return;
    const template =
      this.cacheTemplateList.pop() ??
      new SkillTemplate(this.bulletPool, this.effectPool, ended => this.cacheTemplate(ended));
    // Must come before `showSkill`: a show without a delay ends inside that call, and the template
    // would then be counted as used while it is already free.
    this.usedTemplates.add(template);
    template.showSkill(source, target, skill);
  }

  /** Breaks off all shows. */
  clear() {
    for (const template of this.usedTemplates) this.cacheTemplate(template);
  }

  destroy() {
    // Comes first, so that no waiting step reaches into a destroyed pool.
    this.clear();
    this.bulletPool.destroy();
    this.effectPool.destroy();
  }

  private cacheTemplate(template: SkillTemplate) {
    this.usedTemplates.delete(template);
    // Cancels a pending wait, which would otherwise run on into the template's next show.
    template.clear();
    this.cacheTemplateList.push(template);
  }

  private attacksOf(type: number): Attacks {
    let upTo = 0;
    return [...this.skillDic.values()].flatMap(skill => {
      const first = skill.getDataByIndex(0);
      if (first?.type !== type) return [];
      // Weights of 30, 0 and 70 become 30, 30 and 100. A missing weight counts as 0.
      upTo += first.Probability || 0;
      return { id: skill.id, upTo };
    });
  }

  private useAnyOf(attacks: Attacks, source: ISkill, target: ISkill) {
    // The draw is below the total. With sums of 30, 30 and 100, a draw of 29.9 takes the first and
    // 30 the third; weight 0 is never drawn. An empty list finds nothing, and no show starts.
    const drawn = Math.random() * (attacks.at(-1)?.upTo ?? 0);
    const attack = attacks.find(({ upTo }) => drawn < upTo);
    if (attack) this.useSkill(source, target, attack.id);
  }
}
