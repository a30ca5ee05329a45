import { getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { Loader } from '../../../Core/Loader/Loader';
import { views } from '../../../Core/View/UIManager';
import type { Box } from '../../../engine';
import * as ui from '../../../ui';
import { config } from '../../Config/ConfigManager';
import type { MainUI } from '../../Config/Tables';
import { features } from '../../FunctionOpen/FunctionOpenManager';
import { FunctionOpenView } from '../../FunctionOpen/FunctionOpenView';
import { mainUi } from '../../MainUI/MainUiManager';
import { SceneMain } from '../../MainUI/View/SceneMain';
import { UIUpperPanelManager, upperPanel } from '../UIUpperPanelManager';
import { SystemBtnItem } from './SystemBtnItem';

const previewAtlas = 'res/atlas/FunctionOpen.atlas';
const previewGroup = 'UpSystemBtnsView.preview';
const gridStep = 88;
const gridColumns = 5;

interface Column {
  node: Box;
  /** They only grow in number; those that are too many hide. */
  items: SystemBtnItem[];
  place(index: number): [x: number, y: number];
}

/** The columns of icons below the money, and what comes next. */
export class UpSystemBtnsView extends ui.Common.UpSystemBtnsViewUI {
  private offY = 95;
  private _flex = false;
  /** Something waits in the right column. */
  private _flexRed = false;
  /** The pictures of the preview are there. */
  private _isFlat = false;
  _leftUpBtnNode: Box = this.findChild('UpLeftNode');
  _rightUpBtnNode: Box = this.findChild('UpRightNode');
  _rightMidBtnNode: Box = this.findChild('UpRight2Node');
  _rightMid2BtnNode: Box = this.findChild('UpRight3Node');
  _leftUpBtns: SystemBtnItem[] = [];
  _rightUpBtns: SystemBtnItem[] = [];
  _rightMidBtns: SystemBtnItem[] = [];
  _rightMid2Btns: SystemBtnItem[] = [];

  private columns: Record<number, Column> = {
    [UIUpperPanelManager.btnTypeLeft]: {
      node: this._leftUpBtnNode,
      items: this._leftUpBtns,
      place: i => [0, -40 - 0.9 * this.offY * i],
    },
    [UIUpperPanelManager.btnTypeRight]: {
      node: this._rightUpBtnNode,
      items: this._rightUpBtns,
      place: i => [0, this.offY * i],
    },
    [UIUpperPanelManager.btnTypeMid]: {
      node: this._rightMidBtnNode,
      items: this._rightMidBtns,
      place: i => [-gridStep * (i % gridColumns), this.offY * Math.floor(i / gridColumns)],
    },
    [UIUpperPanelManager.btnTypeMid2]: {
      node: this._rightMid2BtnNode,
      items: this._rightMid2Btns,
      place: i => [-gridStep * i, 0],
    },
  };

  constructor() {
    super();
    this.placeRowBelow(0);
    this._leftUpBtnNode.y += 50;
    this.UpRightBtn.on('click', this, this.toggle);
    this.openBtn.on('click', this, this.openPreview);
    getInstance(Loader).load(previewAtlas, previewGroup, () => {
      this._isFlat = this.openBtn.visible = true;
      this.onShowFlat();
    });
  }

  override onDispose() {
    getInstance(Loader).clearResByGroup(previewGroup);
  }

  Show(visible: boolean) {
    this.visible = visible;
  }

  showLeft(visible: boolean) {
    this._leftUpBtnNode.visible = visible;
  }

  ShowBtns(posId: number, rows: MainUI[] | null) {
    const column = this.columns[posId];
    if (!column || !rows) return;
    const { node, items, place } = column;
    if (items.length < rows.length) {
      while (items.length < rows.length) {
        items.push(new SystemBtnItem(upperPanel().GetMainBtnItem()));
      }
      // The first lies on top.
      for (const item of items.toReversed()) node.addChild(item.rootNode);
    }
    items.forEach((item, i) => {
      if (rows[i]) item.SetToMainUIBtn(rows[i]);
      if (rows[i]) item.Pos(...place(i));
      item.Show(!!rows[i]);
    });
    if (posId === UIUpperPanelManager.btnTypeMid) this.placeRowBelow(rows.length);
    this.onFlex();
    this.ShowPopImgView();
  }

  /** The row stands right below the grid, however many lines that has. */
  private placeRowBelow(gridIcons: number) {
    this._rightMid2BtnNode.y = this._rightMidBtnNode.y + Math.ceil(gridIcons / gridColumns) * this.offY;
  }

  // Folding

  private toggle() {
    this.onFlex(!this._flex);
  }

  /** Folds the right column and the middle grid, or unfolds them. */
  onFlex(bo = this._flex) {
    this._flex = this.UpRightBtn.selected = bo;
    this._rightUpBtnNode.visible = this._rightMidBtnNode.visible = !bo;
    this.updateFlexRed();
  }

  private updateFlexRed() {
    this.imgRedPoint.visible = this._flex && this._flexRed;
    this.redPoint.visible = features().checkRedPoint();
    if (this._isFlat) this.onShowFlat();
  }

  // The preview of the next feature

  private onShowFlat() {
    const manager = features();
    const next = manager.getNextOpenData() ?? manager.checkHasNotGetFunc();
    this.openBtn.visible = !!next;
    if (!next) return;
    loadPicture(this.openImg, next.cfg.icon);
    this.openNameTxt.text = next.cfg.name;
    this.openConTxt.text = next.conditionText;
  }

  private openPreview() {
    views().popView(FunctionOpenView);
  }

  // Red points

  UpdateAllBtnRedPointState() {
    this._flexRed = false;
    for (const { items } of Object.values(this.columns)) {
      for (const item of items) {
        if (!item.IsShow()) continue;
        const waits = mainUi().CheckShowRedPoint(item.BtnType);
        item.ShowRedPoint(waits);
        if (waits && items === this._rightUpBtns) this._flexRed = true;
      }
    }
    this.updateFlexRed();
    SceneMain.updateBtn();
  }

  UpdateBtnRedPointByType(btnType: string) {
    const item = [...this._rightUpBtns, ...this._leftUpBtns].find(item => item.IsShow() && item.BtnType === btnType);
    item?.ShowRedPoint(mainUi().CheckShowRedPoint(btnType));
  }

  // The bubble that a new level brings

  GetFuncBtnByName(id: number): SystemBtnItem | null {
    return this._rightMidBtns.find(item => item.IsShow() && item.GetFuncBtnId() === id) ?? null;
  }

  ShowPopImgView() {
    const { lastShowPopId } = upperPanel();
    if (lastShowPopId === -1) return;
    const item = this.GetFuncBtnByName(lastShowPopId);
    const row = item && config().GetConfigByIdAync('MainUI', lastShowPopId);
    if (row) item.ShowPopImgView(row.PopupRes);
  }
}
