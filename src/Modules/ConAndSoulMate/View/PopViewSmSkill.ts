import * as ui from '../../../ui';
import { WishState } from '../enums';
import { rowOf, skillLockText } from '../lookups';
import { SoulMateRoleView } from './SoulMateRoleView';
import { showPicture, skillText } from './showing';

/** Explains a skill of the soul mate whose page is open. */
export class PopViewSmSkill extends ui.ConAndSoulMate.PopViewSmSkillUI {
  private skillId = 0;

  override onInit(_smId: number, skillId: number) {
    this.skillId = skillId;
    this.returnBox.on('click', this, this.close, [true]);
  }

  override onShow() {
    const { mate } = SoulMateRoleView;
    const skill = rowOf('card_skill', this.skillId);
    if (!skill || !mate) return this.close();
    this.textName.text = skill.name;
    showPicture(this.ImgSkill, skill.skillIcon);
    this.textDesc.innerHTML = skillText(skill, mate.TotalCharm, '#ffe184');
    this.lockInfo.visible = mate.WishDatas.some(
      ({ Cfg, State }) => Cfg?.skillID === skill.id && State < WishState.Done,
    );
    this.lockContent.text = skillLockText(skill.id);
  }
}
