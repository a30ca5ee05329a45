/*
 * Fills a row of five slots from rows of `MainUI` and moves a light to the button whose type
 * belongs to the view shown last. The manager hands over rows through `ShowBtns` and asks for the
 * red points, while the event of a shown view reaches `updateState` directly. `_btnType` carries
 * the lit type between those calls, so filling or showing the bar can work out the light afresh
 * without a view. The button to the city stands apart: it takes no row and gets no red point here.
 */
import { bus, getInstance, ViewUtil } from '../../../Common';
import { ImgLoader } from '../../../Core/Loader/ImgLoader';
import type { BaseView } from '../../../Core/View/BaseView';
import { type Box, set, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { icons } from '../../Common/links/icons';
import type { MainUI } from '../../Config/Tables';
import { mainUi } from '../../MainUI/MainUiManager';
import { UIUpperPanelManager } from '../UIUpperPanelManager';
import { iconOf } from '../viewKinds';
import { SystemBtnItem } from './SystemBtnItem';

const slotWidth = 120;
/** From this level on, a button leads back to the city. */
const cityLevel = 12;

/** The bar at the lower edge: the way to the city, and five features. */
export class BottomSystemBtnsView extends ui.Common.BottomSystemBtnsViewUI {
  _btnItems: SystemBtnItem[] = [];
  _changeSceneBtn: SystemBtnItem;
  /**
   * The type last recognised; a view without an icon leaves it as it is.
   */
  private _btnType: string | null = null;

  constructor() {
    super();
    getInstance(ImgLoader).SetImgSource('res/Image/MainUI/zjm_001.png', this.bg);
    const first: Box = this.findChild('Btn');
    this._btnItems.push(new SystemBtnItem(first));
    for (let i = 1; i < 5; i++) {
      const node = ViewUtil.CloneViewComp<Box>(ui.Common.BottomSystemBtnsViewUI, 'Btn');
      set(node, { name: `Btn${i}`, x: first.x + slotWidth * i });
      this._btnItems.push(new SystemBtnItem(this.addChild(node)));
      // Comes after the item is made, since the constructor of `SystemBtnItem` turns its node
      // visible.
      node.visible = false;
    }
    this._changeSceneBtn = new SystemBtnItem(this.findChild('BtnSceneChange'), icons.Icon_SceneChange);

    bus().on(CommonEnum.UI_ViewOnShow, this, this.updateState);
    this.updateMain();
    const { btnTypeBottom } = UIUpperPanelManager;
    this.ShowBtns(btnTypeBottom, mainUi().getIconListByType(btnTypeBottom));
    this.UpdateAllBtnRedPointState();
  }

  Show(visible: boolean) {
    this.visible = visible;
    this.updateState();
  }

  /**
   * Three rows fill slots 0 to 2 and hide 3 and 4; another column's place, or null, changes
   * nothing.
   */
  ShowBtns(posId: number, rows: MainUI[] | null) {
    if (posId !== UIUpperPanelManager.btnTypeBottom || !rows) return;
    this._btnItems.forEach((item, i) => {
      if (rows[i]) item.SetToMainUIBtn(rows[i]);
      item.Show(!!rows[i]);
    });
    this.updateState();
  }

  updateMain() {
    this._changeSceneBtn.Show(Global.level >= cityLevel);
  }

  /** The way to the city looks the same from everywhere. */
  UpdateChangeSceneBtnTxt() {}

  hideAllBtns() {
    for (const item of [this._changeSceneBtn, ...this._btnItems]) item.Show(false);
  }

  UpdateAllBtnRedPointState() {
    for (const item of this._btnItems) if (item.IsShow()) this.checkRedPoint(item);
  }

  /**
   * A hidden slot keeps the type of its former row, hence the test of `IsShow`.
   */
  UpdateBtnRedPointByType(btnType: string) {
    const item = this._btnItems.find(item => item.IsShow() && item.BtnType === btnType);
    if (item) this.checkRedPoint(item);
  }

  private checkRedPoint(item: SystemBtnItem) {
    item.ShowRedPoint(mainUi().CheckShowRedPoint(item.BtnType));
  }

  /** Lights the button whose feature shows. */
  private updateState(view: BaseView | null = null) {
    this._btnType = (view && iconOf(view)) ?? this._btnType;
    const all = [this._changeSceneBtn, ...this._btnItems];
    for (const item of all) item.btn.selected = item.BtnType === this._btnType;
    this.moveLight(all.find(item => item.btn.selected && item.IsShow()));
  }

  /**
   * A light that already shows glides to the button; a hidden one is put there at once, so it
   * doesn't sweep in from its old place. Without a button it stays where it is and goes out.
   */
  private moveLight(item: SystemBtnItem | undefined) {
    const x = item?.rootNode.x ?? this.light.x;
    if (this.light.visible && item) Tween.to(this.light, { x }, 260, { ease: 'backOut', replace: true });
    else this.light.x = x;
    this.light.visible = !!item;
  }
}
