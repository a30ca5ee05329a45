import type { Button } from '../../../engine';
import { Global } from '../../Common/Global';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { Tips } from '../../TipAlert/Tips';
import { guilds } from '../GuildManager';

const pause = 3_600_000;

/** Posts the recruit line, and counts down to the next. */
export class RecruitButton {
  constructor(private readonly button: Button) {
    button.on('click', this, this.btnZhaomuHd);
  }

  timeLoop() {
    const { button } = this;
    const left = guilds().GuildNextZhaomuTime - Global.GetServerTimeMs();
    button.disabled = left > 0;
    button.label = left > 0 ? TimeUtil.toTime(Math.ceil(left / 1000)) : '发布招募';
    if (left > 0) button.timer.every(1000, this, this.timeLoop);
    else button.timer.stop(this, this.timeLoop);
  }

  onDispose() {
    this.button.timer.stop(this, this.timeLoop);
  }

  private btnZhaomuHd() {
    if (!guilds().GuildInfo) return;
    guilds().sendGuildMsgToWorld();
    Tips.ShowTip('招募信息发布成功');
    guilds().GuildNextZhaomuTime = Global.GetServerTimeMs() + pause;
    this.timeLoop();
  }
}
