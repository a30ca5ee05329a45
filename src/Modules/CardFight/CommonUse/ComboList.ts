/*
 * Keeps a list of entries, shows the chosen one in a field and lets the player pick another from
 * rows that open above it. Entries come in through `SetItemDatas`, which makes or hides rows to
 * fit and then refreshes the field. A tap on a row passes its index up to the list, which closes,
 * stores the index and hands the entry's value to the owner. While the list is open, a listener on
 * the stage closes it on a tap elsewhere.
 */
import { ViewUtil } from '../../../Common';
import { createNode, type Label, type LayoutNode, type Sprite, set, stage, type TapEvent } from '../../../engine';
import * as ui from '../../../ui';
import { CommonViewObj } from './CommonViewObj';
import { Vec2 } from './Vec2';

export class ComboItemData<Value = unknown> {
  constructor(
    public txt = '',
    public val: Value | null = null,
  ) {}
}

/** A row of a `ComboList`. */
export class ComboItem extends CommonViewObj {
  /**
   * An initial value here would be written after the base constructor had run `Init`, and would
   * wipe out the node found there.
   */
  protected _txt: Label;
  protected _imgBg: Sprite | null;
  private _index: number;
  private _caller: unknown;
  private _callFunc: ((index: number) => void) | null;

  protected override Init() {
    this._txt = this._rootNode.findChild('Txt');
    this._imgBg = this._rootNode.childIfAny('ImgBg');
    this._txt.offAll('click').on('click', this, this.onClick);
  }

  SetData(data: ComboItemData | null) {
    this._txt.text = data?.txt ?? '';
  }

  get Index(): number {
    return this._index;
  }
  set Index(index: number) {
    this._index = index;
    // Every other row has a background.
    if (this._imgBg) this._imgBg.visible = index % 2 === 0;
  }

  SetCallBack(caller: unknown, func: (index: number) => void) {
    this._caller = caller;
    this._callFunc = func;
  }

  private onClick() {
    this._callFunc?.call(this._caller, this._index);
  }
}

/** A field that opens a list above itself, on the layout "Common/ComboList". Its owner calls `Destroy`. */
export class ComboList<Value = unknown> {
  private _showItem: ComboItem;
  private _fabItem: LayoutNode | null;
  private _selectIndex = 0;
  private _itemDatas: ComboItemData<Value>[] = [];
  private _itemScripts: ComboItem[] = [];
  private _firstItemPos = Vec2.Vec2(1, -48);
  private _itemDis = Vec2.Vec2(0, 45);
  private _perItemAddBgLen = 45;
  private _caller: unknown = null;
  private _callFunc: ((val: Value | null) => void) | null = null;
  private tip: Sprite;
  private tipBg: Sprite;
  private list: Sprite;

  constructor(
    private _rootNode: Sprite,
    private _itemCls: new (node: Sprite) => ComboItem = ComboItem,
  ) {
    this.tip = _rootNode.findChild('TipNode');
    this.tipBg = _rootNode.findChild('TipNode/ImgBg');
    this.list = _rootNode.findChild('TipNode/ListItems');
    this._showItem = new _itemCls(_rootNode.findChild('ShowItem'));
    // This row never gets an `Index`, so it passes undefined, which `OnClickComboList` ignores.
    this._showItem.SetCallBack(this, this.OnClickComboList);
    this._fabItem = ViewUtil.GetCompByName(ui.Common.ComboListUI, 'FabListItem');
    for (const name of ['ImgBg', 'ImgBtn']) _rootNode.findChild(name).on('click', this, this.OnClickComboList);
    this.ChangeListShow(false);
  }

  SetItemDatas(list: ComboItemData<Value>[]) {
    this._itemDatas = list;
    this.UpdateListView();
  }

  get SelectIndex(): number {
    return this._selectIndex;
  }
  /**
   * Setting it from code doesn't call the owner's function; a tap on a row does. An index past the
   * end of the list empties the text.
   */
  set SelectIndex(index: number) {
    this._selectIndex = index;
    this._showItem.SetData(this._itemDatas[index] ?? null);
  }

  /**
   * Null stands both for an index without an entry and for an entry whose own value is null.
   */
  get SelectVal(): Value | null {
    return this._itemDatas[this._selectIndex]?.val ?? null;
  }

  SetCallBack(caller: unknown, func: (val: Value | null) => void) {
    this._caller = caller;
    this._callFunc = func;
  }

  Destroy() {
    // A `listen` that is still waiting would otherwise add the stage listener again after the next
    // line took it off.
    this._rootNode.timer.stop(this, this.listen);
    this.listen(false);
  }

  UpdateListView() {
    const { _itemDatas: datas, _itemScripts: rows, _firstItemPos: first, _itemDis: step } = this;
    while (rows.length < datas.length) rows.push(this.createRow(rows.length));
    rows.forEach((row, i) => {
      row.Show(i < datas.length);
      if (i >= datas.length) return;
      // Rows stack upwards: three entries lie at y -48, -93 and -138.
      set(row.RootNode, { x: first.x + step.x * i, y: first.y - step.y * i });
      row.SetData(datas[i]);
    });
    // Three entries give 45 * 3 + 9 = 144.
    this.tipBg.height = this._perItemAddBgLen * datas.length + 9;
    // Runs the setter again, because the entry at the same index may now have another text.
    this.SelectIndex = this._selectIndex;
  }

  ChangeListShow(isShow: boolean) {
    this.tip.visible = isShow;
    // The tap that opens the list must not close it again.
    this._rootNode.timer.afterFrames(2, this, this.listen, [isShow]);
  }

  /**
   * Picking the row that is already chosen calls the owner's function as well.
   */
  OnClickItemCB(index: number) {
    this.ChangeListShow(false);
    this.SelectIndex = index;
    this._callFunc?.call(this._caller, this.SelectVal);
  }

  OnStageClick(e: TapEvent) {
    if (!this.tipBg.containsPoint(e.stageX, e.stageY)) this.ChangeListShow(false);
  }

  OnClickComboList() {
    this.ChangeListShow(!this.tip.visible);
  }

  private createRow(index: number): ComboItem {
    const row = new this._itemCls(this.list.addChild(createNode(this._fabItem!)));
    row.Index = index;
    row.SetCallBack(this, this.OnClickItemCB);
    return row;
  }

  private listen(isShow: boolean) {
    if (isShow) stage.on('click', this, this.OnStageClick);
    else stage.off('click', this, this.OnStageClick);
  }
}
