import { findClass, getInstance, StringUtil } from '../../../Common';
import { UIManager } from '../../../Core/View/UIManager';
import type { Label, Picture, RichText } from '../../../engine';
import { FiltersManager } from '../../../Manager/FiltersManager';
import { GroupIconItem } from '../../CardFight/CommonUse/GroupIconView';
import { MathUtil } from '../../Common/MathUtil';
import type { card_skill } from '../../Config/Tables';
import { WishState } from '../enums';
import { rowOf, skillLockText } from '../lookups';
import type { SkillShowInfo } from '../SoulMate/SkillShowInfo';
import { SoulMateRoleView } from './SoulMateRoleView';
import { showPicture } from './showing';

function describe({ des, result = 0 }: card_skill, charm: number) {
  const value = `<#83db0f>${MathUtil.AccurateDecimalStr(result * charm, 2)}</>`;
  return StringUtil.Str2ColorCode(StringUtil.format(des, value, value));
}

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
    getInstance(FiltersManager).SpriteShowGrayFilter(isLocked, icon);
    node.findChild<Picture>('ImageLock').visible = lockText.visible = isLocked;
    lockText.text = skillLockText(skill.id);
    node.findChild<Label>('TextSkillLevel').text = skill.name;
    node.findChild<RichText>('TextSkillDetail').innerHTML = describe(skill, SoulMateRoleView.mate?.TotalCharm ?? 0);
  }

  private explain() {
    getInstance(UIManager).popView(findClass('PopViewSmSkill'), [SoulMateRoleView.smID, this.skillID]);
  }
}
