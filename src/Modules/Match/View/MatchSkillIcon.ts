/*
 * Drives one skill button through its cooldown and its tap. `updateSkillInfo` turns the server's
 * end time into a moment on the frame clock and starts a loop that redraws shade and seconds until
 * `stop` clears them. `readyAt` links the two halves: while it is not 0, a tap gives a tip instead
 * of using the skill.
 */
import { getInstance, tell } from '../../../Common';
import { clock, type Label, type Sprite, set } from '../../../engine';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { m_live_skill_use_notify_toc } from '../../Net/Proto';
import { Tips } from '../../TipAlert/Tips';
import { SkillType } from '../../WebCast/enums';
import { skillRow } from '../../WebCast/Room/rows';
import { room } from '../../WebCast/WebCastManager';
import { WebCastModel } from '../../WebCast/WebCastModel';

/**
 * The row named here is read for its `condition[1]`, the level from which the button can be used.
 */
const firstRows = { [SkillType.matchBarrage]: 1101, [SkillType.matchGift]: 1201 };
/** In degrees, for a pie. */
const twelveOClock = 270;

/** The button of a contest skill. It glows when ready; a shade runs off it while it cools down. */
export class MatchSkillIcon {
  private skillCD: Label;
  private skillMask: Sprite;
  private skillSK: Sprite;
  private startLevel: number;
  /** By the frame clock. */
  private readyAt = 0;

  constructor(
    private skillBox: Sprite,
    private skillType: keyof typeof firstRows,
  ) {
    this.skillCD = skillBox.findChild('skillCD');
    this.skillMask = skillBox.findChild('skillMask');
    this.skillSK = skillBox.findChild('skillSK');
    // A missing row or condition gives 0, so no level is then asked for.
    this.startLevel = skillRow(firstRows[skillType])?.condition[1] ?? 0;
    skillBox.on('click', this, this.skillClick);
  }

  private get isLearnt() {
    return room().webCastLv >= this.startLevel;
  }

  updateSkillInfo() {
    const { skillId, skillCD } = room().getSkillInfo(this.skillType);
    const row = skillId ? skillRow(skillId) : null;
    const wait = row ? skillCD.end_time - Global.GetServerTime() : 0;
    // Clears the previous loop, text and shade first, so the early return below leaves nothing of
    // an older cooldown behind.
    this.stop();
    this.skillSK.visible = this.isLearnt && wait <= 0;
    if (!row || wait <= 0) return;
    // The wait is in seconds and the frame clock in milliseconds.
    this.readyAt = clock.now + wait * 1000;
    this.skillBox.timer.everyFrames(2, this, this.skillLoop, [row.cd]);
    // Draws at once instead of leaving the button bare until the loop first fires.
    this.skillLoop(row.cd);
  }

  /** The server tells only of others' skills; the player's own is told here, while it lasts. */
  announce() {
    const { skillId, skillEffect } = room().getSkillInfo(this.skillType);
    const lasts = skillId ? (skillRow(skillId)?.effect_time ?? 0) : 0;
    // Seconds are scaled to match `effect_time`. With 5000, an effect begun 3 seconds ago is told
    // (3000 < 5000), one begun 5 seconds ago is not. Without a skill the limit is 0.
    if ((Global.GetServerTime() - skillEffect.start_time) * 1000 >= lasts) return;
    const use = { role_id: Global.role_id, sex: Global.role_base.sex, type: this.skillType, skill_effect: skillEffect };
    tell(CommonEnum.EventKey_UseSkillEffect, [set(new m_live_skill_use_notify_toc(), use)]);
  }

  stop() {
    this.skillBox.timer.stop(this, this.skillLoop);
    this.readyAt = 0;
    this.skillCD.text = '';
    this.skillMask.graphics.clear();
  }

  private skillLoop(coolDown: number) {
    const left = (this.readyAt - clock.now) / 1000;
    if (left <= 0) return this.stop();
    const { graphics, width } = this.skillMask;
    const radius = width / 2;
    graphics.clear();
    // With 5 of 20 seconds left the pie spans 90 degrees, from 180 to 270. The cap at 1 keeps it
    // to a full circle when more is left than the row's cooldown.
    graphics.pie(radius, radius, radius, twelveOClock - 360 * Math.min(1, left / coolDown), twelveOClock, '#120830');
    // Rounded up, so 0.4 seconds still reads as 1.
    this.skillCD.text = `${Math.ceil(left)}S`;
  }

  private skillClick() {
    if (!this.isLearnt) Tips.ShowTip(`直播间${this.startLevel}级可使用`);
    else if (this.readyAt) Tips.ShowTip('技能CD中');
    else getInstance(WebCastModel).m_live_skill_use_tos(this.skillType);
  }
}
