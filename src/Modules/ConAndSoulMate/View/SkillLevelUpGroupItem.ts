import { views } from '../../../Core/View/UIManager';
import { type Label, set } from '../../../engine';
import { GroupIconItem } from '../../CardFight/CommonUse/GroupIconView';
import { mates } from '../ConAndSoulManager';
import { WishState } from '../enums';
import { rowOf } from '../lookups';
import type { SkillShowInfo } from '../SoulMate/SkillShowInfo';
import { PopViewSmSkill } from './PopViewSmSkill';
import { flyIn, showPicture, skillValue } from './showing';

export interface SkillRise {
  smID: number;
  skillData: SkillShowInfo;
  beforeCharm: number;
  /** Milliseconds. */
  flyInDelay: number;
}

/** A skill with its value before and after. One that is locked leaves its place empty. */
export class SkillLevelUpGroupItem extends GroupIconItem {
  override UpdatePos() {
    set(this._rootNode, { x: 0, y: 113 * this.itemID });
  }

  override SetData(rise: SkillRise | null) {
    const skill = rise && rise.skillData.lockState >= WishState.Done && rowOf('card_skill', rise.skillData.skillID);
    this.Show(!!skill);
    if (!skill) return;
    const node = this._rootNode;
    const { id, name, des, skillIcon } = skill;
    const valueAt = (charm?: number) => skillValue(skill, charm) + (des.includes('%') ? '%' : '');
    showPicture(node.findChild('ImageSkillIcon'), skillIcon);
    node.findChild<Label>('TextName').text = name;
    node.findChild<Label>('TextDesc').text = des.split('{')[0];
    node.findChild<Label>('TextBeforeNum').text = valueAt(rise.beforeCharm);
    node.findChild<Label>('TextAfterNum').text = valueAt(mates().GetSoulMateData(rise.smID)?.TotalCharm);
    node.on('click', this, this.explain, [id]);
    this.UpdatePos();
    flyIn(node, rise.flyInDelay);
  }

  private explain(skillId: number) {
    views().popView(PopViewSmSkill, [0, skillId]);
  }
}
