import { type Sprite, set } from '../../../engine';
import { banquets } from '../../Boss/BossManager';
import type { BanquetRole } from '../../Boss/records';
import { menuAtFigure } from '../../Boss/View/sides/teamMenu';
import { EnumActionDir } from '../../Common/enums';
import { Global } from '../../Common/Global';
import type { Spot } from '../ParadiseMapData';
import { ParadiseLandRoleView } from './ParadiseLandRoleView';

/** The ships at sea. The lower ones on the map are drawn over the higher. */
export class Fleet {
  readonly mainRole = new ParadiseLandRoleView();
  /** All but the player's own, by role id. */
  readonly roleDic = new Map<number, ParadiseLandRoleView>();

  constructor(private readonly roleNode: Sprite) {
    // Taps go through it, to the restaurant at which it lies.
    set(roleNode.addChild(this.mainRole), { x: 1440, y: 1800, mouseEnabled: false });
  }

  refreshRoleList() {
    for (const { value } of banquets().banquetRoleDic.getEntrys()) this.addRole(value.role_id);
    this.roleNode.timer.every(100, this, this.updateMyIndex);
  }

  clear() {
    this.roleNode.timer.stopAll(this);
    this.mainRole.stop();
    for (const id of this.roleDic.keys()) this.removeRole(id);
  }

  addRole(id: number) {
    const record = banquets().banquetRoleDic.get(id);
    if (!record) return;
    const figure = id === Global.role_id ? this.mainRole : (this.roleDic.get(id) ?? this.launch(id));
    figure.setTeammate(banquets().checkIsMyTeamate(id));
    this.show(figure, record);
  }

  updateRole(id: number) {
    const [figure, record] = [this.roleDic.get(id), banquets().banquetRoleDic.get(id)];
    if (figure && record) this.show(figure, record);
  }

  removeRole(id: number) {
    this.roleDic.get(id)?.destroy();
    this.roleDic.delete(id);
  }

  /** At once; the course that it was on ends. */
  put(figure: ParadiseLandRoleView, { x, y }: Spot) {
    figure.stop();
    set(figure, { x, y, dir: EnumActionDir.Up });
    this.updateMyIndex();
  }

  private launch(id: number) {
    const figure = this.roleNode.addChild(new ParadiseLandRoleView());
    figure.on('click', this, () => menuAtFigure(id));
    this.roleDic.set(id, figure);
    return figure;
  }

  private show(figure: ParadiseLandRoleView, record: BanquetRole) {
    figure.setDataByRole(record);
    this.put(figure, record.pos ?? figure);
  }

  private updateMyIndex() {
    this.roleNode.sortChildren((a: Sprite, b: Sprite) => a.y - b.y);
  }
}
