/*
 * Fills a popup with a name and a description from the common config at each show, leaving a
 * missing text blank; returnBox and btnClose both close it.
 */
import * as ui from '../../../ui';
import { commonValue } from '../../Config/commonValue';

/** Explains the skill that clicks for the player. */
export class PopViewAutoClickInfo extends ui.Order.PopViewAutoClickInfoUI {
  override onInit() {
    for (const way of [this.returnBox, this.btnClose]) way.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.textName.text = commonValue(136) ?? '';
    this.textDes.text = commonValue(137) ?? '';
  }
}
