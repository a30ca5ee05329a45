/*
 * Writes the two idle rates into their labels, once for each call.
 */
import type { Label } from '../../../engine';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { orders } from '../OrderManager';

/**
 * The rate is per second: 0.51 gives 30.6 and is shown as 30. A missing rate or NaN counts as 0.
 */
const aMinute = (aSecond: number) => `${GameStringUtil.GetMoneyFormatZh(Math.floor((aSecond || 0) * 60))}/分`;

/** What the idle fight brings in a minute. */
export class EfficiencyUI extends CommonViewObj {
  UpdateEfficiencyUI() {
    const { CoinEfficiency, ExpEfficiency } = orders();
    this._rootNode.findChild<Label>('TxtCoinEff').text = aMinute(CoinEfficiency);
    this._rootNode.findChild<Label>('TxtExpEff').text = aMinute(ExpEfficiency);
  }
}
