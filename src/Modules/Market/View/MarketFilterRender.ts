import type { Box, Label } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';

interface FilterOption {
  /** Which of a screen's filters it belongs to. */
  type: number;
  id: number;
  name: string;
  callBack?: (type: number, id: number, name: string) => void;
  caller?: object;
}

/** An option in the box of a filter, in the market and in the guild's storehouse. */
export class MarketFilterRender extends BaseItemRender {
  private data: FilterOption | null = null;

  constructor(cell: Box) {
    super(cell);
    cell.on('click', this, this.OnSelect);
  }

  SetData(option: FilterOption) {
    this.data = option;
    this.nodeItem.findChild<Label>('label').text = option.name;
  }

  OnSelect() {
    const { data } = this;
    data?.callBack?.call(data.caller, data.type, data.id, data.name);
  }

  override onDispose() {
    this.data = null;
  }
}
