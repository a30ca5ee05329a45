import type { Sprite } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import { MarketFilterRender } from './MarketFilterRender';

export type Options = ListOf<MarketFilterRender>;

export interface FilterButton {
  button: Sprite;
  /** Makes the rows of the box, each time it opens. */
  options(): Options['array'];
}

const rowHeight = 67;

/** The one box of options that a row of filter buttons shares. A tap opens it at its button, a second closes it. */
export class OptionBox {
  private opened: FilterButton | null = null;

  constructor(
    private readonly box: Sprite,
    private readonly list: Options,
    private readonly tallest: number,
    private readonly filters: FilterButton[],
  ) {
    BaseItemRender.setListHandler(list, MarketFilterRender);
    for (const filter of filters)
      filter.button.on('click', this, () => this.open(filter === this.opened ? null : filter));
  }

  close() {
    this.open(null);
  }

  private open(filter: FilterButton | null) {
    const { box, list } = this;
    this.opened = filter;
    for (const one of this.filters) {
      one.button.findChild('imgBase').visible = one !== filter;
      one.button.findChild('imgOpenBase').visible = one === filter;
    }
    box.visible = !!filter;
    if (!filter) return;
    const options = filter.options();
    box.x = filter.button.x;
    this.ResizeSelectList(options.length);
    list.array = options;
    list.scrollTo(0);
    list.renderNow();
  }

  private ResizeSelectList(itemCount: number) {
    this.list.height = Math.min(rowHeight * itemCount, this.tallest);
    this.box.findChild('ImgListBg').height = this.list.height + 10;
  }
}
