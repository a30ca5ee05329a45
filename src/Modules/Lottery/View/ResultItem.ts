/*
 * Shows one prize level of the last draw: its name, the winning signs, and a flag if
 * getPrizeByLevel also holds for it.
 */
import type { Label, Sprite } from '../../../engine';
import { lottery } from '../LotteryManager';
import { drawSigns, prizeName, type SignList } from './tickets';

/** The signs that won a prize level in the last draw. */
export class ResultItem {
  private readonly resultList: SignList;

  constructor(readonly nodeItem: Sprite) {
    this.resultList = nodeItem.findChild('resultList');
    drawSigns(this.resultList);
  }

  setData(level: number) {
    // An empty array still counts as drawn; a missing result brings the note and an empty list.
    const winners = lottery().getLastResultByLevel(level);
    this.nodeItem.findChild<Label>('txt_name').text = prizeName(level) + (winners ? ':' : '(尚未开奖)');
    this.nodeItem.findChild<Sprite>('img_flag').visible = !!winners && lottery().getPrizeByLevel(level);
    this.resultList.array = winners ?? [];
  }
}
