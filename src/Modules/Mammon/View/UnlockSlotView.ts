/*
 * Asks the player to pay for the next blessing slot and sends the request. The price comes from
 * the temple's next slot and is read both on opening and on the click, so the two moments may
 * differ. Opening without a price closes the view at once.
 */
import { set } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { heldOf } from '../../Package/heldOf';
import { Tips } from '../../TipAlert/Tips';
import { temple } from '../MammonManager';
import { addCell, model } from './pieces';

/**
 * Only the first entry of the price is used; undefined if there is no next slot or it costs
 * nothing.
 */
const cost = () => temple().nextSlot?.item?.[0];
const plain = (text: string) => GameStringUtil.GetColorString(text, '#ffffff', 24);
const marked = (text: string) => GameStringUtil.GetColorString(text, '#28fd87', 24);

/** One more carp lets one more god give his blessing. */
export class UnlockSlotView extends ui.Mammon.MammonUnlockSlotViewUI {
  private readonly cell = addCell(this.itemBox);

  override onInit() {
    this.btnClose.on('click', this, this.close, [true]);
    this.btnUnlock.on('click', this, this.unlock);
  }

  override onShow() {
    const item = cost();
    if (!item) return this.close();
    // The goods id stands at 1 and the amount at 2.
    const [, id, needed] = item;
    this.cell.SetData(id);
    const { name = '', color = 0 } = this.cell.itemCfg ?? {};
    set(this.textName, { text: name, color: CommonEnum.getColorStr(color) });
    this.textItemNum.innerHTML = GameStringUtil.ItemCountHtmlStr(24, item, '#fa2223', '#23df54', '#23df54');
    // Grey is only a look here; the click still arrives, so `unlock` checks the amount again.
    this.btnUnlock.gray = heldOf(id) < needed;
    const price = plain('消耗') + marked(`${name}x${needed}`);
    this.textHint.innerHTML = price + plain('永久增加') + marked('1个') + plain('护佑锦鲤');
  }

  private unlock() {
    const item = cost();
    // Holding exactly the needed amount is enough: with 3 needed, 3 pass and 2 bring the tip, and
    // the view stays open.
    if (item && heldOf(item[1]) < item[2]) return Tips.ShowTip(`${this.textName.text}数量不足`);
    this.close();
    if (item) model().unlock();
  }
}
