/*
 * Joins the mission bar to the HUD, the bus and the main UI manager. onInit registers the panel
 * and builds the bar; it has to come before onShow, which uses the red icon found there. Each
 * showing subscribes to four events and has the HUD bring its parts up to date, and hiding ends
 * those subscriptions. Taps go to the manager by the name of their icon.
 */
import { bus } from '../../../Common';
import { type Box, type Picture, set } from '../../../engine';
import * as ui from '../../../ui';
import { chat } from '../../Chat/ChatManager';
import { CommonEnum } from '../../Common/CommonEnum';
import { icons } from '../../Common/links/icons';
import { MainTaskBarView } from '../../Mission/View/MainTaskBarView';
import { sounds } from '../../Sound/SoundManager';
import { TopBarType } from '../../UIUpPanel/TopBarType';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { mainUi } from '../MainUiManager';
import type { MainUIIcon } from './MainUIIcon';
import { SceneMain } from './SceneMain';

const { EventKey_UpdateOrder, EventKey_RemoveOrder, EventKey_RoleLevUp, EventKey_UpdateRenownBtn } = CommonEnum;

/** What lies over the city, below the HUD: the main mission. Taps beside it reach the city. */
export class PanelMainUI extends ui.MainUI.Panel_MainUIUI {
  m_mainTaskBar: MainTaskBarView | null = null;
  m_navIcons: Record<string, MainUIIcon> = {};
  m_topIcons: Record<string, MainUIIcon> = {};
  m_botmIcons: Record<string, MainUIIcon> = {};
  redIcon: Picture;
  _returnBanqutItem: Box;

  constructor() {
    super();
    this.mouseThrough = true;
  }

  override onInit() {
    mainUi().MainUI = this;
    upperPanel().ShowUpMonneyUI(true);
    this.findChild('Bottom/ChatBar').visible = false;
    this.redIcon = this.findChild('Bottom/ChatBar/redIcon');
    this.addTaskBar();
    this._returnBanqutItem = this.findChild('Bottom/BtnReturnBanquet');
    this._returnBanqutItem.findChild('Bg').on('click', this, this.open, [icons.Icon_Banquet]);
  }

  private addTaskBar() {
    const bar = set(new MainTaskBarView(), { name: 'mainTaskBar', x: 10, y: -190, isNarrow: true });
    this.m_mainTaskBar = this.findChild('Bottom').addChild(bar);
    // The panel passes on the bar's life cycle itself: onInit here, then onShow, onHide and
    // onDispose from its own methods of the same names.
    bar.onInit();
    bar.SetClickBtnCB(() => this.open(icons.Icon_Task));
    bar.showRenownBtn();
  }

  override onShow() {
    // Subscribed for each showing, so a hidden panel does not react. Every pair added here needs
    // its counterpart in stopListening.
    bus().on(EventKey_UpdateOrder, this, this.RefreshOrderRedPoint);
    bus().on(EventKey_RemoveOrder, this, this.RefreshOrderRedPoint);
    bus().on(EventKey_RoleLevUp, this, this.onLevelUp);
    bus().on(EventKey_UpdateRenownBtn, this, this.onUpateRenown);
    this.m_mainTaskBar?.onShow();

    const hud = upperPanel();
    hud.ShowBottomSystemBtnUI(true);
    hud.ShowUpMonneyUI(true, TopBarType.showRole);
    hud.ShowUpSystemBtnsUI(true);
    hud.UpdateSystemBtnShow();
    SceneMain.updateBtn();
    sounds().reviveMainMusic();
    this.UpdtRedIcon();
  }

  override onHide() {
    this.stopListening();
    this.m_mainTaskBar?.onHide();
  }

  override onDispose() {
    mainUi().MainUI = null;
    // Repeats what onHide does, so that a panel disposed of while on show leaves no listeners
    // behind.
    this.stopListening();
    this.m_mainTaskBar?.onDispose();
    this.m_mainTaskBar = null;
    super.onDispose();
  }

  private stopListening() {
    bus().off(EventKey_UpdateOrder, this, this.RefreshOrderRedPoint);
    bus().off(EventKey_RemoveOrder, this, this.RefreshOrderRedPoint);
    bus().off(EventKey_RoleLevUp, this, this.onLevelUp);
    bus().off(EventKey_UpdateRenownBtn, this, this.onUpateRenown);
  }

  private open(icon: string) {
    mainUi().OnClickIcon(icon);
  }

  ShowIconRedPoint(onlyName: string, bol: boolean) {
    // The first map that knows the name wins: navigation, then top, then bottom. A name found in
    // none of them is ignored.
    const icon = this.m_navIcons[onlyName] ?? this.m_topIcons[onlyName] ?? this.m_botmIcons[onlyName];
    if (icon) icon.imgRedPoint.visible = bol;
  }

  /** Shows whether the player has gained a new frame for chat messages. */
  UpdtRedIcon() {
    this.redIcon.visible = chat().HasNewBubble;
  }

  RefreshOrderRedPoint() {
    upperPanel().updateBottomBtnRedPointByType(icons.Icon_Order);
  }

  onLevelUp() {
    // A new level and the renown event end in the same call, which lets the bar decide afresh
    // about its button.
    this.m_mainTaskBar?.showRenownBtn();
  }

  onUpateRenown() {
    this.m_mainTaskBar?.showRenownBtn();
  }
}
