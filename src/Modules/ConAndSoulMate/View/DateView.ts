import { views } from '../../../Core/View/UIManager';
import type { Label } from '../../../engine';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { shares } from '../../Share/ShareManager';
import { GroupSharePanel } from '../../Share/View/GroupSharePanel';
import { Tips } from '../../TipAlert/Tips';
import { mates } from '../ConAndSoulManager';
import { opensAtText, rowOf } from '../lookups';
import { SoulMateRoleView } from './SoulMateRoleView';

/** The row of `ShareSetting`. */
const spiritShare = 6;
/** Milliseconds after a date has begun in which no second one does. */
const guardTime = 500;

function nextDate() {
  const record = SoulMateRoleView.mate?.P_Beauty;
  return record ? rowOf('beauty_date', record.date_id) : null;
}

/** The corner of a soul mate's page with the stamina and the button for a date. Its timers end with its node. */
export class DateView extends CommonViewObj {
  private isGuarded = false;
  private isTicking = false;

  protected override Init() {
    this._rootNode.findChild('BtnDate').on('click', this, this.onDate);
  }

  UpdateView() {
    this.OnTimerCB();
    this.write('TextSpirit', `消耗 ${nextDate()?.spirit ?? 0}`);
    this.UpdateRedPoint();
    if (!this.isTicking) this._rootNode.timer.every(1000, this, this.OnTimerCB);
    this.isTicking = true;
  }

  OnTimerCB() {
    const spirit = mates().smSpiritData;
    if (!spirit) return;
    const { Num, Max, LeftTime } = spirit;
    this.write('TextCurSpirit', String(Num));
    this.write('TextTotleSpirit', `/${Max}`);
    this.write('TextTime', Num < Max ? `(${TimeUtil.toTime(LeftTime)} 后恢复1点)` : '(体力已满)');
  }

  UpdateRedPoint() {
    this._rootNode.findChild('ImagePointRed').visible = mates().InvitesToDate(SoulMateRoleView.smID);
  }

  private write(name: string, text: string) {
    this._rootNode.findChild<Label>(name).text = text;
  }

  private onDate() {
    const { smID, mate } = SoulMateRoleView;
    const date = nextDate();
    if (!mate?.isDateUnlock()) Tips.ShowTip(opensAtText(mates().getDateUnlockLevel()));
    else if (!date || !mates().IsSpiritEnough(smID)) this.offerSpirit();
    else if (this.isGuarded) Tips.ShowTip('点击速度过快');
    else {
      this.isGuarded = true;
      this._rootNode.timer.after(guardTime, this, () => (this.isGuarded = false));
      mates().BeautyDate(smID, date.id);
    }
  }

  private offerSpirit() {
    if (!shares().checkShareOpenById(spiritShare)) Tips.ShowTip('体力不足');
    else views().popView(GroupSharePanel, [spiritShare, this.onShareResult, this]);
  }

  private onShareResult() {
    if (!this._rootNode.destroyed) this.UpdateView();
  }
}
