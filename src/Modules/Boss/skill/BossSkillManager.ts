/*
 * Passes requests for shows on to the controller of the current scene. Between `clear` and the
 * next `init` there is none, and requests are dropped without an error, so callers needn't check
 * whether a scene is open.
 */
import { getInstance } from '../../../Common';
import type { Sprite } from '../../../engine';
import { BaseManager } from '../../../Manager/BaseManager';
import type { ISkill } from './ISkill';
import { SkillController } from './SkillController';

/** Plays the shows of skills and attacks for as long as a scene has given it a layer. */
export class BossSkillManager extends BaseManager {
  private skillController: SkillController | null = null;

  init(bulletNode: Sprite) {
    // A second `init` without a `clear` in between keeps the first controller and its layer.
    this.skillController ??= new SkillController(bulletNode);
  }

  randomBossAtk(source: ISkill, target: ISkill) {
    this.skillController?.randomBossAtk(source, target);
  }

  randomPlayerAtk(source: ISkill, target: ISkill) {
    this.skillController?.randomPlayerAtk(source, target);
  }

  useSkill(source: ISkill, target: ISkill, skillId: number) {
    this.skillController?.useSkill(source, target, skillId);
  }

  clear() {
    // Ends the running shows and destroys the pooled bullets and effects.
    this.skillController?.destroy();
    this.skillController = null;
  }

  override CleanData() {
    this.clear();
  }
}

export const bossSkills = () => getInstance(BossSkillManager);
