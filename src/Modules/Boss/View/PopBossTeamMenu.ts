/*
 * Opens a small menu of actions on a player at the given spot. menuFor picks the entries by team
 * membership, the entries table gives each its label and action, and a click runs the action and
 * closes the menu. The box is sized to its list first, then placed, then pushed back onto the
 * stage.
 */
import { getInstance } from '../../../Common';
import { type Button, type List, type Sprite, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { fitList } from '../../Common/lists/fitList';
import { EnumInfoType, EnumShowRoleInfoType } from '../../RoleInfo/enums';
import { profiles } from '../../RoleInfo/RoleInfoManager';
import { banquets } from '../BossManager';
import { BossModel } from '../BossModel';

export enum BossTeamMenuType {
  roleInfo = 1,
  invite = 2,
  leave = 3,
  kickout = 4,
}

/**
 * Record demands an entry for each enum member, so a new menu type doesn't compile without a label
 * and an action. The leave action takes no role id, as it concerns the own role.
 */
const entries: Record<BossTeamMenuType, { label: string; run(roleId: number): void }> = {
  [BossTeamMenuType.roleInfo]: { label: '查看信息', run: showProfile },
  [BossTeamMenuType.invite]: { label: '邀请组队', run: roleId => getInstance(BossModel).inviteRoleTos(roleId) },
  [BossTeamMenuType.leave]: { label: '退出队伍', run: () => getInstance(BossModel).leaveTeamTos() },
  [BossTeamMenuType.kickout]: { label: '踢出玩家', run: roleId => getInstance(BossModel).kickoutTeamateTos(roleId) },
};

/** What can be done with another player at a banquet. It opens where that player was touched. */
export class PopBossTeamMenu extends ui.Boss.Pop_BossTeamMenuUI {
  declare btnList: List<BossTeamMenuType, Button>;

  /** An anchor of 0 opens it to the right or downwards, of 1 to the left or upwards. */
  override onInit(targetId: number, x: number, y: number, anchorX?: number | null, anchorY?: number | null) {
    const { btnList } = this;
    const menu = menuFor(targetId);
    BaseItemRender.setListHandler(btnList, (button, type) => {
      button.label = entries[type].label;
    });
    btnList.array = menu;
    fitList(btnList, 1);
    btnList.mouseHandler = ({ type }, index) => {
      // Other mouse events must not run an action. The index below points into menu, the same
      // array that the list shows.
      if (type !== 'click') return;
      entries[menu[index]].run(targetId);
      this.close();
    };
    // The margin above the list is repeated below it: a y of 20 and a list height of 150 give 190.
    this.box_menu.height = this.img_bg.height = 2 * btnList.y + btnList.height;
    set(this.box_menu, { x, y, anchorX: anchorX ?? 0, anchorY: anchorY ?? 0 });
    // Comes last, because the bounds depend on size, position and anchor.
    keepOnStage(this.box_menu);
    this.closeMask.on('click', this, () => this.close());
  }
}

function keepOnStage(box: Sprite) {
  const { x, y, right, bottom } = box.bounds();
  // For a box that fits the stage, at least one of the two shifts is 0: bounds from 600 to 800
  // move it 80 to the left, and a left edge at -30 moves it 30 to the right.
  box.x += Math.max(0, -x) - Math.max(0, right - 720);
  box.y += Math.max(0, -y) - Math.max(0, bottom - 1280);
}

function menuFor(targetId: number) {
  const { roleInfo, invite, leave, kickout } = BossTeamMenuType;
  const banquet = banquets();
  if (!banquet.checkIsMyTeamate(targetId)) return [roleInfo, invite];
  // Kicking out is offered to a teammate's menu just when the team's id is the own role id.
  return banquet.myTeamInfo?.teamId === Global.role_id ? [roleInfo, kickout, leave] : [roleInfo, leave];
}

function showProfile(roleId: number) {
  const kind = banquets().isParadiseLand ? EnumInfoType.Paradise : EnumInfoType.Default;
  profiles().ShowRoleInfo(roleId, EnumShowRoleInfoType.Default, kind, true);
}
