/*
 * Shows who sits in a seat and whether they have confirmed, with a running count while they have
 * not.
 */
import { type Label, type Sprite, set } from '../../../engine';
import { seatMember } from '../../Common/nodes/seatMember';
import { SecondsLeft } from '../../Common/time/SecondsLeft';
import type { p_check } from '../../Net/Proto';
import { checkTime } from '../../Team/rules';

/** A member's seat in a ready check. Its count is only for show: the server ends the check. */
export class PanelCheckTeamBox {
  private confirmTxt: Label;
  private countdown: SecondsLeft;

  constructor(private view: Sprite) {
    this.confirmTxt = view.findChild('confirmTxt');
    this.countdown = new SecondsLeft(view.timer, left => this.tell(`确认中（${left}）`, '#ffffff'));
  }

  onShow(entry: p_check | undefined, leader: number) {
    // Without an entry the comparison gives false, so an empty seat is not marked as the leader's.
    seatMember(this.view, entry, entry?.role_id === leader);
    this.view.findChild<Label>('nameTxt').text = entry?.name ?? '';
    // A count left from the previous entry would otherwise go on overwriting the text set below.
    this.countdown.stop();
    if (entry && !entry.state) this.countdown.start(checkTime);
    else this.tell(entry ? '已确认' : '', '#28fd87');
  }

  private tell(text: string, color: string) {
    set(this.confirmTxt, { text, color });
  }
}
