import * as ui from '../../../ui';
import { commonValue } from '../../Config/commonValue';
import { mates } from '../ConAndSoulManager';
import { rowOf } from '../lookups';
import type { SoulMateData } from '../SoulMate/SoulMateData';
import { SoulMateFigure } from './SoulMateFigure';
import { celebrate, flyIn, showFigure, showPicture, skillText, solidStars } from './showing';

/** The row of `Common` with the colour of a skill's value. */
const valueColourRow = 67;

/** A wish has come true: she has one more star, and a new skill. */
export class PopViewSmWishComplete extends ui.ConAndSoulMate.SoulMateWishCompleteUI {
  override onInit(_smId: number) {
    for (const area of [this.clickBox1, this.clickBox2]) area.on('click', this, this.close, [true]);
  }

  override onShow(smId: number) {
    const mate = mates().GetSoulMateData(smId);
    if (!mate) return this.close();
    showFigure(new SoulMateFigure(this.SmRoleSk), mate);
    this.updateStars(mate);
    this.updateSkill(mate);
    flyIn(this.starBox, 0);
    flyIn(this.skillBox, 500);
    celebrate(this);
  }

  private updateStars({ Star, CfgQuality }: SoulMateData) {
    const most = Math.min(this.starsAfter.children.length, CfgQuality?.starMax ?? 0);
    for (const [fewer, node] of [this.starsAfter, this.starsBefore].entries()) {
      const row = solidStars(node, 'CommonNew');
      row.MaxStarCount = most;
      row.NowStarNum = Math.min(most, Star) - fewer;
    }
  }

  private updateSkill({ WishDatas, Star, TotalCharm }: SoulMateData) {
    const wish = WishDatas[Star - 1]?.Cfg;
    const skill = wish && rowOf('card_skill', wish.skillID);
    this.skillBox.visible = !!skill;
    if (!skill) return;
    showPicture(this.img_skillIcon, skill.skillIcon);
    this.TextSkillName.text = skill.name;
    this.TextSkillDesc.innerHTML = skillText(skill, TotalCharm, String(commonValue(valueColourRow)));
  }
}
