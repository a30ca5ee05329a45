import { getInstance, tell } from '../../../Common';
import { type Box, type Label, type Picture, set } from '../../../engine';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { SecondsLeft } from '../../Common/time/SecondsLeft';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { m_live_skill_use_notify_toc } from '../../Net/Proto';
import { Tips } from '../../TipAlert/Tips';
import { SkillType } from '../enums';
import type { SkillInfo } from '../RoomSkills';
import { room } from '../WebCastManager';
import { WebCastModel } from '../WebCastModel';
import { setting, skillRow } from './rows';

const firstRows = { [SkillType.barrage]: 101, [SkillType.gift]: 201 };

/** The button of a room skill, with its uses left or its cool-down. */
export class WebCastSkill {
  private skillImg: Picture;
  private skillCDLayer: Box;
  private skillCD: Label;
  private maxTimes: number;
  private startLevel: number;
  private used = 0;
  private coolDown: SecondsLeft;

  constructor(
    skillBox: Box,
    readonly type: keyof typeof firstRows,
  ) {
    this.skillImg = skillBox.findChild('skillImg');
    this.skillCDLayer = skillBox.findChild('skillCDLayer');
    this.skillCD = skillBox.findChild('skillCDLayer/skillCD');
    const uses: [type: SkillType, most: number][] = setting('skillUses')?.global_any ?? [];
    this.maxTimes = uses.findLast(pair => pair[0] === type)?.[1] ?? 0;
    this.startLevel = skillRow(firstRows[type])?.condition[1] ?? 0;
    this.coolDown = new SecondsLeft(
      skillBox.timer,
      seconds => (this.skillCD.text = TimeUtil.GetLeftHMS(seconds)),
      () => this.showUses(),
    );
    skillBox.on('click', this, this.useSkill);
    this.showUses();
  }

  /** `isInit`: the screen has just come up, and an effect that still runs has been greeted before. */
  updateSkillInfo(data: SkillInfo, isInit = false) {
    this.coolDown.stop();
    this.used = data.skillId ? data.skillTimes.times : 0;
    this.showUses();
    if (!data.skillId) return;
    const wait = data.skillCD.end_time - Global.GetServerTime();
    if (wait > 0) {
      this.skillImg.gray = true;
      this.coolDown.start(wait);
    }
    this.announce(data, isInit);
  }

  private showUses() {
    const left = this.maxTimes - this.used;
    this.skillCDLayer.visible = left > 0;
    this.skillImg.gray = left <= 0;
    this.skillCD.text = `${left}/${this.maxTimes}`;
  }

  private announce({ skillId, skillEffect, skillTimes }: SkillInfo, isInit: boolean) {
    const row = skillRow(skillId);
    const secondsGone = Global.GetServerTime() - skillEffect.start_time;
    if (!row || secondsGone * 1000 >= row.effect_time) return;
    const { sex } = Global.role_base;
    if (isInit) return tell(CommonEnum.EventKey_SkillEffect, [secondsGone, row, sex]);
    const use = { role_id: Global.role_id, sex, type: skillTimes.type, skill_effect: skillEffect };
    tell(CommonEnum.EventKey_UseSkillEffect, [set(new m_live_skill_use_notify_toc(), use)]);
  }

  private useSkill() {
    if (room().webCastLv < this.startLevel) return Tips.ShowTip(`直播间${this.startLevel}级可使用`);
    if (this.skillImg.gray) return;
    if (this.type === SkillType.gift && room().boxFill === 1) return Tips.ShowTip('礼物箱已满，不能进行礼物互动');
    getInstance(WebCastModel).m_live_skill_use_tos(this.type);
  }
}
