import type * as ui from '../../../ui';
import type { live_gift } from '../../Config/Tables';
import { DropListHandler } from '../../Mammon/DropListHandler';
import { mostGifts } from '../rules';

/** Where the player says how many of a gift: one of its presets, or a typed number. */
export class GiftCount {
  private presets: number[] = [];
  private giftNumDropList: DropListHandler | null = null;

  constructor(
    private view: ui.WebCast.Panel_GiveGiftUI,
    private onChange: () => void,
  ) {
    view.inputTxt.on('input', this, onChange);
  }

  /** Starts anew, at the gift's first preset. */
  showGiveGiftView({ batch_give }: live_gift) {
    const { selectSumView, inputView, inputTxt } = this.view;
    this.presets = batch_give;
    selectSumView.visible = this.giftNumFlag;
    if (this.giftNumFlag) this.offer([...batch_give.map(String), '更多数量']);
    inputTxt.text = '';
    inputTxt.prompt = `输入赠送数量，最多${mostGifts}`;
    inputView.visible = false;
    this.onChange();
  }

  /** Null while nothing is typed. A typed number that is out of range is put right in its field. */
  read(): number | null {
    const { count } = this;
    if (count && this.view.inputView.visible) this.view.inputTxt.text = String(count);
    return count;
  }

  get count(): number | null {
    if (!this.giftNumFlag) return 1;
    const preset = this.presets[this.giftNumDropList?.selectIndex ?? 0];
    if (preset) return preset;
    const digits = /^\d+/.exec(this.view.inputTxt.text)?.[0];
    if (!digits) return null;
    return digits.startsWith('0') ? 1 : Math.min(Number(digits), mostGifts);
  }

  private get giftNumFlag() {
    return this.presets.length > 0;
  }

  private offer(options: string[]) {
    const choose = (index: number) => this.onChangeGiftNumFilter(index);
    this.giftNumDropList ??= new DropListHandler(this.view.selectSumView, options, choose, 294, 266, 44, 26);
    this.giftNumDropList.setList(options);
    this.giftNumDropList.setSelected(0);
  }

  private onChangeGiftNumFilter(index: number) {
    this.onChange();
    if (index < this.presets.length) return;
    this.view.selectSumView.visible = false;
    this.view.inputView.visible = true;
  }
}
