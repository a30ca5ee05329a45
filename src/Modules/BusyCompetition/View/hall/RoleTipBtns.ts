import { getInstance } from '../../../../Common';
import { Button, Point, set } from '../../../../engine';
import { CommonViewObj } from '../../../CardFight/CommonUse/CommonViewObj';
import { friends } from '../../../Friend/FriendManager';
import { FriendModel } from '../../../Friend/FriendModel';
import { profiles } from '../../../RoleInfo/RoleInfoManager';
import type { RoleData } from '../../Data/RoleData';

enum Entry {
  details = 1,
  befriend = 2,
}

/** Between the avatar and the menu. */
const gap = 32;
/** On the stage: the screen's right edge, and the top of the buttons in its lower corners. */
const room = { right: 712, bottom: 984 };
const buttonLook = { skin: 'Common/btn_001.png', labelColors: '#ffffff', labelSize: 28, x: 14, width: 144, height: 62 };

/** The menu beside another player's avatar. Its buttons are named "1", "2" and so on. */
export class RoleTipBtns extends CommonViewObj {
  roleData: RoleData | null = null;
  private readonly _bg = this.RootNode.findChild('Bg');
  private readonly _btns = this.RootNode.children.filter(node => node instanceof Button);

  SetClickRole(roleData: RoleData) {
    this.roleData = roleData;
    this.SetBtns(['个人详情', '加为好友'], [Entry.details, Entry.befriend]);
    this.Show(true);
  }

  SetBtns(names: string[], vals: Entry[]) {
    while (this._btns.length < names.length) this.NewBtn();
    for (const [i, button] of this._btns.entries()) {
      set(button, { label: names[i] ?? '', visible: i < names.length });
      button.off('click', this, this.OnClickBtn);
      button.on('click', this, this.OnClickBtn, [vals[i]]);
      if (button.visible) this._bg.height = button.y + 80;
    }
  }

  NewBtn(): Button {
    const index = this._btns.length;
    const button = set(new Button(), buttonLook, { name: `${index + 1}`, y: 13 + 66 * index });
    this._btns.push(button);
    return this.RootNode.addChild(button);
  }

  /** It opens up and to the right of that point of the scene, as far as there is room. */
  placeAt(x: number, y: number) {
    const menu = set(this.RootNode, { x, y, pivotX: 0, pivotY: 0 });
    const { width, height } = this._bg;
    const at = menu.toStage(new Point());
    menu.pivotX = at.x + gap + width > room.right ? width + gap : -gap;
    menu.pivotY = height + Math.max(0, at.y - room.bottom);
  }

  private OnClickBtn(entry?: Entry) {
    const id = this.roleData?.roleID;
    if (id && entry === Entry.details) profiles().ShowRoleDetail(id);
    if (id && entry === Entry.befriend && !friends().isFriend(id)) getInstance(FriendModel).apply(id);
    this.Show(false);
  }
}
