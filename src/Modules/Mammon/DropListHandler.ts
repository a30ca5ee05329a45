/*
 * Turns a few nodes of a view into a drop-down list. `setList` makes a row for each text, giving
 * it a click handler bound to its index and one shared render handler through which the row asks
 * whether it is the selected one. A click on the base only opens or closes the list; a click on a
 * row goes to `setSelected`, which stores the choice, tells the owner and closes. Both ways end in
 * `update`, which brings the nodes in line with `listShow` and `selectIndex`.
 */
import { type Box, call, type Fn, Handler, type Label, type Sprite } from '../../engine';
import { BaseItemRender, type ListOf } from '../../Manager/BaseItemRender';
import { UIUtil } from '../Common/nodes/UIUtil';

interface Option {
  text: string;
  clickHandler: Handler;
  renderHandler: Handler;
}

/** A row of the opened list. */
class DropListItemRender extends BaseItemRender {
  selectIndex = 0;
  private clickHandler: Handler;
  private renderHandler: Handler;
  private textItem: Label;
  private imgSelect: Sprite | null;

  constructor(cell: Box) {
    super(cell);
    this.textItem = cell.findChild('textItem');
    this.imgSelect = cell.findChild('imgSelect');
    cell.on('click', this, this.onClick);
  }

  override SetData({ text, clickHandler, renderHandler }: Option, index: number) {
    this.clickHandler = clickHandler;
    this.renderHandler = renderHandler;
    this.selectIndex = index;
    this.textItem.text = text;
    this.refresh();
  }

  /**
   * The row passes itself to the shared handler, which compares indexes and calls `mark` back. So
   * the row never holds the selection and can be refreshed without new data.
   */
  refresh() {
    this.renderHandler.run(this);
  }

  mark(isSelect: boolean) {
    if (this.imgSelect) this.imgSelect.visible = isSelect;
  }

  private onClick() {
    this.clickHandler.run();
  }
}

/**
 * Makes a drop-down selector of the nodes "imgBase", "ImgListBg", "filterList" and "textSelected", and "imgOpenBase" if
 * the base looks different when open. With `maxHeight` the list is as high as its options, up to that height.
 */
export class DropListHandler {
  options: string[];
  selectIndex = 0;
  maxIndex = 0;
  listShow = false;

  private imgBase: Sprite;
  private imgOpenBase: Sprite | null;
  private ImgListBg: Sprite;
  private filterList: ListOf<DropListItemRender>;
  private textSelected: Label;

  constructor(
    rootNode: Sprite,
    options: string[],
    private selectHandler: Fn<[index: number]>,
    private maxHeight = 0,
    private listMaxHeight = 0,
    private itemHeight = 0,
    private offset = 0,
  ) {
    this.imgBase = rootNode.findChild('imgBase');
    this.imgOpenBase = rootNode.childIfAny('imgOpenBase');
    this.ImgListBg = rootNode.findChild('ImgListBg');
    this.filterList = rootNode.findChild('filterList');
    this.textSelected = rootNode.findChild('textSelected');
    BaseItemRender.setListHandler(this.filterList, DropListItemRender);
    UIUtil.HidevScrollBar(this.filterList);
    this.imgBase.on('click', this, this.toggle);
    this.imgOpenBase?.on('click', this, this.toggle);
    // Neither call runs `selectHandler`, so an owner may build the selector before it is ready to
    // react to a choice.
    this.setList(options);
    this.update();
  }

  /** Shows the first option, without telling anyone. */
  setList(options: string[]) {
    this.options = options;
    this.maxIndex = options.length;
    this.selectIndex = 0;
    this.textSelected.text = options[0];
    const renderHandler = new Handler(this, (row: DropListItemRender) =>
      row.mark(row.selectIndex === this.selectIndex),
    );
    this.filterList.array = options.map((text, index): Option => {
      return { text, clickHandler: new Handler(this, this.setSelected, [index]), renderHandler };
    });
    // Without a `maxHeight` the heights stay as laid out, and the other three measures have no
    // effect.
    if (!this.maxHeight) return;
    const height = options.length * this.itemHeight;
    // With `maxHeight` 200, `listMaxHeight` 190, `itemHeight` 30 and `offset` 10, four options
    // need 120: the background gets 130 and the list 120. Seven need 210, so the background gets
    // 200 and the list 190, and the rest is reached by scrolling.
    const fits = height < this.maxHeight;
    this.ImgListBg.height = fits ? height + this.offset : this.maxHeight;
    this.filterList.height = fits ? height : this.listMaxHeight;
  }

  /** Tells the handler in any case, and closes the list. */
  setSelected(index: number) {
    // `index` must be a position in `options`; it isn't checked. The choice is stored before the
    // handler is told, so the handler can already read it, though the list is still open at that
    // time.
    this.selectIndex = index;
    this.textSelected.text = this.options[index];
    call(this.selectHandler, index);
    this.listShow = false;
    this.update();
  }

  update() {
    const { imgBase, imgOpenBase, listShow } = this;
    this.ImgListBg.visible = this.filterList.visible = listShow;
    if (imgOpenBase) {
      imgOpenBase.visible = listShow;
      imgBase.visible = !listShow;
    }
    // Moves the selection mark without rebuilding the rows. Cells that have no render script yet
    // are passed over.
    for (const cell of this.filterList.cells) cell.renderScript?.refresh();
    this.filterList.scrollTo(this.selectIndex);
  }

  private toggle() {
    this.listShow = !this.listShow;
    this.update();
  }
}
