/*
 * Marks the signs the player bought last term, with a different picture for those that won. It
 * redraws when the lottery is updated.
 */
import { bus } from '../../../Common';
import * as ui from '../../../ui';
import { LotteryEvent } from '../LotteryEvent';
import { lottery } from '../LotteryManager';
import { signsOn, wonLevels } from './tickets';

/** What became of the last term's tickets. */
export class PanelLotteryLastBuyView extends ui.Lottery.Panel_LotteryLastBuyUI {
  override onInit() {
    this.btn_close.on('click', this, this.close, [true]);
    bus().on(LotteryEvent.LotteryEvent_OnLotteryUpdate, this, this.resetInit);
    this.resetInit();
  }

  resetInit() {
    // Holds the signs of the levels the player won at, not of the whole draw; a level without a
    // result adds none.
    const won = wonLevels().flatMap(level => lottery().getLastResultByLevel(level) ?? []);
    for (const { id, mark } of signsOn(this.box_items)) {
      mark.visible = lottery().getLastBuy(id);
      mark.skin = won.includes(id) ? 'Lottery/lottery_010.png' : 'Lottery/lottery_006.png';
    }
  }
}
