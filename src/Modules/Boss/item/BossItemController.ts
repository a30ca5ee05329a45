/*
 * Keeps the boss, the main role and the enemies of a fight, and finds a figure by place or role
 * id. Constructing it makes it the shared `instance`, through which `BossItem` finds whom it
 * attacks. `destroy` clears that and ends the figures it holds.
 */
import { Dictionary } from '../../../Common';
import { Global } from '../../Common/Global';
import type { ISkill } from '../skill/ISkill';
import type { BossItem } from './BossItem';
import type { MainRoleItem, RoleItem } from './RoleItem';

/** The figures of the fight that shows. */
export class BossItemController {
  static instance: BossItemController | null = null;

  private bossItem: BossItem | null = null;
  private mainRoleItem: MainRoleItem | null = null;
  /** By place. */
  private readonly enemyItemDic = new Dictionary<RoleItem>();

  constructor() {
    BossItemController.instance = this;
  }

  setBossItem(bossItem: BossItem) {
    this.bossItem = bossItem;
  }

  setMainRoleItem(mainRoleItem: MainRoleItem) {
    this.mainRoleItem = mainRoleItem;
  }

  setEnemyItem(placeId: number, roleItem: RoleItem) {
    // A figure already kept for that place isn't destroyed here; `destroyEnemyItem` does that.
    this.enemyItemDic.set(placeId, roleItem);
  }

  destroyEnemyItem(placeId: number) {
    this.enemyItemDic.remove(placeId)?.destroy();
  }

  getBossItem() {
    return this.bossItem;
  }

  getMainRoleItem() {
    return this.mainRoleItem;
  }

  getEnemyKVList() {
    return this.enemyItemDic.getEntrys();
  }

  getRoleItemByPlace(placeId: number | null): RoleItem | null {
    return this.mainRoleItem?.placeId === placeId ? this.mainRoleItem : this.enemyItemDic.get(placeId);
  }

  getRoleItemById(roleId: number | null): RoleItem | null {
    // The player's own id gives null until the main figure is set, without a search among the
    // enemies.
    if (roleId === Global.role_id) return this.mainRoleItem;
    // Enemies are keyed by place, so finding one by id takes a search through them.
    return this.getEnemyKVList().find(({ value }) => value.id === roleId)?.value ?? null;
  }

  getItemByPlace(placeId: number): BossItem | RoleItem | null {
    return this.bossItem?.placeId === placeId ? this.bossItem : this.getRoleItemByPlace(placeId);
  }

  getISkillByPlace(placeId: number): ISkill | null {
    return this.getItemByPlace(placeId);
  }

  destroy() {
    // Cleared first, so code that runs while the figures end no longer reaches them through
    // `instance`.
    BossItemController.instance = null;
    this.bossItem?.destroy();
    this.mainRoleItem?.destroy();
    this.bossItem = this.mainRoleItem = null;
    for (const { value } of this.getEnemyKVList()) value.destroy();
    this.enemyItemDic.clear();
  }
}
