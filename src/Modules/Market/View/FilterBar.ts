import type { Button, Label } from '../../../engine';
import { CommonEnum } from '../../Common/CommonEnum';
import { GoodsColor } from '../../Common/enums';
import { FilterType, SortColumn, SortOrder } from '../enums';
import { noLimit } from '../terms';
import { OptionBox } from './OptionBox';
import type { PanelMarketView } from './PanelMarketView';

const { Ascending, Descending } = SortOrder;

/** The options of the order button, by their id. */
export const orders: Record<number, { name: string; colType: SortColumn; colAsc: SortOrder; byPrice?: true }> = {
  1: { name: '时间正序', colType: SortColumn.Time, colAsc: Ascending },
  2: { name: '时间倒序', colType: SortColumn.Time, colAsc: Descending },
  3: { name: '等级正序', colType: SortColumn.Level, colAsc: Ascending },
  4: { name: '等级倒序', colType: SortColumn.Level, colAsc: Descending },
  5: { name: '单价正序', colType: SortColumn.Level, colAsc: Ascending, byPrice: true },
  6: { name: '单价倒序', colType: SortColumn.Level, colAsc: Descending, byPrice: true },
};

interface Filter {
  button: 'btnQuality' | 'btnStage' | 'btnStar' | 'btnOder';
  caption: string;
  /** The ids of its first and its last option. */
  span: [number, number];
  nameOf(id: number): string;
}

const filters = (): Record<FilterType, Filter> => ({
  [FilterType.Quality]: {
    button: 'btnQuality',
    caption: '品质',
    span: [GoodsColor.Green, GoodsColor.Red],
    nameOf: color => CommonEnum.getColorName(color),
  },
  [FilterType.Stage]: { button: 'btnStage', caption: '阶级', span: [1, 12], nameOf: stage => `${stage}阶` },
  [FilterType.Star]: { button: 'btnStar', caption: '星级', span: [0, 3], nameOf: stars => `${stars}星` },
  [FilterType.Order]: { button: 'btnOder', caption: '排序选择', span: [1, 6], nameOf: id => orders[id].name },
});

export const filterTypes = [FilterType.Quality, FilterType.Stage, FilterType.Star, FilterType.Order];

/** Room for six rows and the top of the next, which shows that there are more. */
const tallestList = 418;

/** The buttons above the list, and the one box of options that opens below each of them. */
export class FilterBar {
  private readonly filters = filters();
  private readonly box: OptionBox;

  constructor(private readonly view: PanelMarketView) {
    const buttons = filterTypes.map(type => ({ button: this.buttonOf(type), options: () => this.optionsOf(type) }));
    this.box = new OptionBox(view.selectTypeList, view.optionList, tallestList, buttons);
  }

  close() {
    this.box.close();
  }

  showChoice(type: FilterType, id: number, name: string) {
    this.buttonOf(type).findChild<Label>('caption').text = id === noLimit ? this.filters[type].caption : name;
  }

  private optionsOf(type: FilterType) {
    const { span, nameOf } = this.filters[type];
    const option = (id: number, name: string) => ({
      type,
      id,
      name,
      caller: this.view,
      callBack: this.view.SelectType,
    });
    const options = [option(noLimit, '不限')];
    for (let id = span[0]; id <= span[1]; id++) options.push(option(id, nameOf(id)));
    return options;
  }

  private buttonOf(type: FilterType): Button {
    return this.view[this.filters[type].button];
  }
}
