import { getInstance } from '../../../Common';
import { ImgLoader } from '../../../Core/Loader/ImgLoader';
import type { Box, Label, Picture } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { p_friend_info } from '../../Net/Proto';
import { PlayerManager } from '../../Player/PlayerManager';
import { RoleInfoManager } from '../../RoleInfo/RoleInfoManager';

/** What the rows of all lists of people share: who it is, and a head that opens the profile. */
export abstract class PersonRow extends BaseItemRender {
  protected readonly imgHead: Picture = this.nodeItem.findChild('imgHead');
  protected readonly showsVip: boolean = true;
  private person: p_friend_info | null = null;

  constructor(cell: Box) {
    super(cell);
    this.onTap('imgHead', showProfile);
  }

  SetData(person: p_friend_info) {
    const head = getInstance(PlayerManager).GetRoleHeadByHeroId(person.hero_id);
    this.person = person;
    this.label('textName').text = person.name;
    this.label('textLevel').text = `Lv.${person.level}`;
    this.label('textPower').text = String(person.power);
    Object.assign(this.label('vipLevel'), { text: `V${person.vip}`, visible: this.showsVip && person.vip > 0 });
    getInstance(ImgLoader).SetImgSource(head || 'Friend/nobody.png', this.imgHead);
  }

  protected label(name: string): Label {
    return this.nodeItem.findChild(name);
  }

  /** A tap on that node acts on whom the row shows at the time. */
  protected onTap(name: string, act: (person: p_friend_info) => void) {
    this.nodeItem.findChild(name).on('click', this, () => this.person && act(this.person));
  }
}

export function showProfile({ role_id }: p_friend_info) {
  getInstance(RoleInfoManager).ShowRoleInfo(role_id);
}
