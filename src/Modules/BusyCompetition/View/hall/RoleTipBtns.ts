import { getInstance } from '../../../../Common';
import type { Button } from '../../../../engine';
import { CommonViewObj } from '../../../CardFight/CommonUse/CommonViewObj';
import { FriendManager } from '../../../Friend/FriendManager';
import { FriendModel } from '../../../Friend/FriendModel';
import { RoleInfoManager } from '../../../RoleInfo/RoleInfoManager';
import type { RoleData } from '../../Data/RoleData';

type Action = (roleID: number) => void;

const entries: [label: string, action: Action][] = [
  ['个人详情', id => getInstance(RoleInfoManager).ShowRoleDetail(id)],
  ['加为好友', id => getInstance(FriendManager).isFriend(id) || getInstance(FriendModel).apply(id)],
];

/** The menu beside another player's avatar. Its buttons are named "1", "2" and so on. */
export class RoleTipBtns extends CommonViewObj {
  roleData: RoleData | null = null;

  protected override Init() {
    entries.forEach(([label, action], i) => {
      const button: Button = this.RootNode.findChild(`${i + 1}`);
      button.label = label;
      button.on('click', this, this.OnClickBtn, [action]);
    });
  }

  SetClickRole(roleData: RoleData) {
    this.roleData = roleData;
    this.Show(true);
  }

  private OnClickBtn(action: Action) {
    if (this.roleData) action(this.roleData.roleID);
    this.Show(false);
  }
}
