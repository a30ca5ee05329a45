import { Point, type Sprite, set } from '../../../../engine';
import type { RoleData } from '../../Data/RoleData';
import type { p_biz_unit } from '../../Data/records';
import { BusySkillExec } from '../BusySkillExec';
import { RoleUI } from './RoleUI';

/** One side of the fight: a figure and its panel. */
export class Fighter {
  readonly figure = BusySkillExec.CreateFromPool();
  readonly panel: RoleUI;

  constructor(
    anchor: Sprite,
    panelNode: Sprite,
    readonly isLeft: boolean,
  ) {
    this.panel = new RoleUI(panelNode, isLeft);
    anchor.addChild(set(this.figure.roleView, { x: 0, y: 0 }));
  }

  get roleID(): number | null {
    return this.figure.roleView.roleData?.roleID ?? null;
  }

  /** As the bar shows it. */
  get hp() {
    return this.panel.Slider.Num ?? 0;
  }

  /** On the stage, just before the feet. */
  get floor() {
    return this.figure.roleView.toStage(new Point(0, 5));
  }

  /** Without a role the side stands empty. */
  enter(role: RoleData | null) {
    const { roleView } = this.figure;
    roleView.visible = !!role;
    roleView.SetRoleData(role);
    roleView.ChangeRoleFace(!this.isLeft);
    this.figure.setBeaten(false);
    if (role?.bizUnit) this.panel.SetData(role.bizUnit);
    else this.panel.Show(false);
  }

  show(unit: p_biz_unit) {
    this.panel.SetData(unit);
    this.figure.setBeaten(unit.hp <= 0);
  }
}

/** The player on the left, the opponent on the right. */
export class Fighters {
  constructor(
    readonly left: Fighter,
    readonly right: Fighter,
  ) {}

  get both() {
    return [this.left, this.right];
  }

  of(roleID: number) {
    return roleID === this.left.roleID ? this.left : this.right;
  }

  facing(one: Fighter) {
    return one === this.left ? this.right : this.left;
  }
}
