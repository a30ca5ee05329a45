/*
 * Keeps a row of hunt tabs in step with the player's level and swaps one page below it. A tab
 * click, or the first filling of the row, goes through `OnClickHuntType` to `ChangeToViewStep`,
 * which closes the old page and asks for the new one. The page arrives later: it sets `ChildView`
 * itself, and `onChildViewLoaded` then announces it as `EventChildViewLoad`. The tab items find
 * the selected index through `hunts().view`, so the panel has to be registered there before the
 * list draws.
 */
import { bus, eventKey, tell } from '../../../Common';
import { eventKeys } from '../../../Common/Event/eventKeys';
import type { BaseView } from '../../../Core/View/BaseView';
import { type ViewClass, views } from '../../../Core/View/UIManager';
import { Box } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { player } from '../../Player/PlayerManager';
import { EnumHuntType } from '../enums';
import type { HuntBtnInfo } from '../HuntBtnInfo';
import { HuntTreasureManager, hunts } from '../HuntTreasureManager';
import { openChest, stopChest } from './chest';
import { type HuntPage, pageOf } from './HuntPage';

const tabWidth = 230;

class ListHuntTypeItem extends BaseItemRender<ui.HuntTreasur.Panel_HuntTreasureUI.ListViewType> {
  SetData({ btnName, btnType }: HuntBtnInfo, index: number) {
    const { TxtBtn, ImgBtn, Bg, ImgLoop } = this.nodeItem;
    TxtBtn.text = btnName;
    ImgBtn.skin = HuntTreasureManager.HuntBtnImg(btnType);
    Bg.visible = ImgLoop.visible = index === hunts().view?.TabViewBtnIndex;
  }
}

/** A tab for each hunt that the player's level opens, and the one page that shows. */
export class Panel_huntTreasure extends ui.HuntTreasur.Panel_HuntTreasureUI {
  static readonly EventChildViewLoad = eventKey<[cls: Function, page: BaseView]>(
    'Panel_huntTreasure.EventChildViewLoad',
  );

  declare ListViewType: ListOf<ListHuntTypeItem>;
  CurViewType = EnumHuntType.None;
  TabViewBtnIndex = -1;
  /** A page enters itself here when it has loaded. */
  ChildView: HuntPage | null = null;
  /** Each page is asked for into a holder of its own: one that arrives after its holder has gone is never built. */
  private holder: Box | null = null;

  override onInit() {
    hunts().view = this;
    BaseItemRender.setListHandler(this.ListViewType, ListHuntTypeItem);
    this.ListViewType.mouseHandler = ({ type }, index) => type === 'click' && this.OnClickHuntType(index);
    this.BtnClose.on('click', this, this.close, [true]);
  }

  override onShow() {
    bus().on(CommonEnum.EventKey_RoleLevUp, this, this.UpdateHuntTypeBtns);
    if (this.ChildView) openChest(this.ChildView);
    this.UpdateHuntTypeBtns();
  }

  override onHide() {
    bus().off(CommonEnum.EventKey_RoleLevUp, this, this.UpdateHuntTypeBtns);
    if (this.ChildView) stopChest(this.ChildView);
    // Hiding keeps the page and its holder, so `onShow` can start the chest of the same page
    // again.
    hunts().forgetShop();
    player().ShowNextPop();
  }

  override onDispose() {
    this.closePage();
    // Another panel may have taken the place by now, so the reference is cleared just when it is
    // still this one.
    if (hunts().view === this) hunts().view = null;
  }

  UpdateHuntTypeBtns() {
    // The filter yields a new array, so the sort below leaves the order of `huntBtns` alone.
    const open = [...hunts().huntBtns.values()].filter(({ showLv }) => showLv <= Global.level);
    this.ListViewType.width = tabWidth * open.length;
    this.ListViewType.array = open.sort((a, b) => a.btnType - b.btnType);
    this.TxtLocked.visible = open.length === 0;
    // With no page chosen yet, the remembered hunt is opened: `huntType` 3 asks for index 2. If no
    // tab is open, `CurViewType` stays `None` and the next level-up tries again.
    if (this.CurViewType === EnumHuntType.None) this.OnClickHuntType(hunts().huntType - 1);
  }

  OnClickHuntType(wanted: number) {
    const tabs = this.ListViewType.array;
    // An index without a tab, such as -1 or one whose hunt is still locked, falls back to the
    // first tab.
    const index = tabs[wanted] ? wanted : 0;
    if (!tabs[index]) return;
    hunts().huntType = tabs[index].btnType;
    this.ChangeToViewStep(tabs[index].btnType);
    this.ChangeListBtn(index);
  }

  ChangeListBtn(index: number) {
    // The index has to be set before the refresh, because each tab reads it while it is drawn.
    this.TabViewBtnIndex = index;
    this.ListViewType.refresh();
  }

  ChangeToViewStep(huntType: EnumHuntType) {
    const cls = pageOf(huntType);
    // Choosing the current hunt again announces its page once more instead of rebuilding it; while
    // the page is still loading, nothing happens.
    if (huntType === this.CurViewType) {
      if (cls && this.ChildView) this.onChildViewLoaded(cls, this.ChildView);
      return;
    }
    this.closePage();
    this.CurViewType = huntType;
    if (cls) this.ShowToView(cls);
  }

  private ShowToView(cls: ViewClass) {
    // Listening starts before the page is asked for, so even one that loads at once is heard.
    bus().on(eventKeys.OnLoadView, this, this.onChildViewLoaded);
    this.holder = this.NodeChildView.addChild(new Box());
    views().addChildView(cls, this.holder);
  }

  private onChildViewLoaded(cls: Function, view: BaseView) {
    // `OnLoadView` is also told for other views. Those are ignored and the listener stays until
    // the page in `ChildView` is the one that loaded.
    if (view !== this.ChildView) return;
    bus().off(eventKeys.OnLoadView, this, this.onChildViewLoaded);
    tell(Panel_huntTreasure.EventChildViewLoad, [cls, view]);
  }

  private closePage() {
    this.ChildView?.close();
    this.holder?.destroy();
    this.ChildView = this.holder = null;
  }
}
