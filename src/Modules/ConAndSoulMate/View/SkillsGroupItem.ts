import { views } from '../../../Core/View/UIManager';
import type { Label, Picture, RichText } from '../../../engine';
import { filters } from '../../../Manager/FiltersManager';
import { GroupIconItem } from '../../CardFight/CommonUse/GroupIconView';
import { WishState } from '../enums';
import { rowOf, skillLockText } from '../lookups';
import type { SkillShowInfo } from '../SoulMate/SkillShowInfo';
import { PopViewSmSkill } from './PopViewSmSkill';
import { SoulMateRoleView } from './SoulMateRoleView';
import { showPicture, skillText } from './showing';

/** One of the skills on a soul mate's page. */
export class SkillsGroupItem extends GroupIconItem {
  private skillID = 0;

  protected override Init() {
    this._rootNode.on('click', this, this.explain);
  }

  override UpdatePos() {
    this._rootNode.x = 0;
    this._rootNode.y = 91 * this.itemID;
  }

  override SetData(info: SkillShowInfo | null) {
    this.UpdatePos();
    const skill = info && rowOf('card_skill', info.skillID);
    if (!skill) return this.Show(false);
    const node = this._rootNode;
    const isLocked = info.lockState < WishState.Done;
    const icon = node.findChild<Picture>('ImageSkillIcon');
    const lockText = node.findChild<Label>('TextSkillStar');
    this.skillID = skill.id;
    this.Show(!isLocked || SoulMateRoleView.isLockSkillShow);
    showPicture(icon, skill.skillIcon);
    filters().SpriteShowGrayFilter(isLocked, icon);
    node.findChild<Picture>('ImageLock').visible = lockText.visible = isLocked;
    lockText.text = skillLockText(skill.id);
    node.findChild<Label>('TextSkillLevel').text = skill.name;
    node.findChild<RichText>('TextSkillDetail').innerHTML = skillText(
      skill,
      SoulMateRoleView.mate?.TotalCharm ?? 0,
      '#83db0f',
    );
  }

  private explain() {
    views().popView(PopViewSmSkill, [SoulMateRoleView.smID, this.skillID]);
  }
}
