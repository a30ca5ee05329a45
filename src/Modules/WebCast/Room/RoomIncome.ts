import type { GoodsType } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { PanelwebCastMain } from '../View/PanelwebCastMain';
import { room } from '../WebCastManager';
import { earningsTips } from './earningsTips';
import { levelRow } from './rows';

/** An amount that comes every `period` seconds. */
export const perHour = (amount: number, period: number) =>
  `${GameStringUtil.GetMoneyFormatZh((amount * 3600) / period)}/小时`;

/** Lets each period's income rise over the own room. It only shows: the server pays. */
export class RoomIncome {
  constructor(private view: PanelwebCastMain) {}

  start() {
    const { view } = this;
    const period = levelRow(room().webCastLv)?.cd;
    if (period) view.timer.every(period * 1000, this, this.showEarnings);
    view.coinsSK.on('stopped', view, () => (view.coinsSK.visible = false));
  }

  private showEarnings() {
    const { view } = this;
    const [first, second] = levelRow(room().webCastLv)?.rewards ?? [];
    if (!view.isMyRoom || !view.IsActive() || !first || !second) return;
    view.coinsSK.visible = view.coinsSK.play('play', false);
    this.float(first[0], 'addGold');
    view.timer.another(500, this, this.float, [second[0], 'addExp']);
  }

  private float(type: GoodsType, amount: 'addGold' | 'addExp') {
    const tip = this.view.earningsView.addChild(new earningsTips());
    tip.setInfo(type, room()[amount]);
    tip.rise();
  }
}
