/*
 * Fills a popup with the name, description and icon of one skill from the card_skill table; onInit
 * keeps what was asked for, and UpdateView draws from that on show.
 */
import { StringUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import * as ui from '../../../ui';
import { config } from '../../Config/ConfigManager';
import { garage } from '../NewLuxuryCarManager';

/** Tells what a skill does, and which level of the car it still waits for. */
export class PopViewCarSkill extends ui.LuxuryCar.PopViewCarSkillUI {
  skillId = 0;
  skillUnlockLv: number | null = null;

  override onInit(skillId: number, unlockLv: number | null = null) {
    this.skillId = skillId;
    this.skillUnlockLv = unlockLv;
    this.sp_mask.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.UpdateView();
  }

  UpdateView() {
    const skill = config().GetConfigByIdAync('card_skill', this.skillId);
    if (!skill) return;
    const level = this.skillUnlockLv;
    this.txt_name.text = skill.name;
    this.txt_desc.innerHTML = StringUtil.Str2ColorCode(skill.des);
    loadPicture(this.img_skill, skill.skillIcon);
    // With an unlock level of 30 and the car at 20 the condition shows; once the car is at 30, or
    // with null or 0, the line is emptied.
    this.unlockTxt.text = level && level > garage().carLv ? `解锁条件：${level}级` : '';
  }
}
