import { bus } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import { views } from '../../../Core/View/UIManager';
import type * as ui from '../../../ui';
import { ChatBarView } from '../../Chat/View/ChatBarView';
import { Global } from '../../Common/Global';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { config } from '../../Config/ConfigManager';
import type { live_type } from '../../Config/Tables';
import { TopBarType } from '../../UIUpPanel/TopBarType';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { showHost } from '../../WebCast/Crowd/hostHeader';
import { startMarquee, stopMarquee } from '../../WebCast/Crowd/marquee';
import { PanelGiveGift } from '../../WebCast/View/PanelGiveGift';
import { room } from '../../WebCast/WebCastManager';
import type { ShowType } from '../enums';
import { closeLastScreen } from '../showScreens';
import { PanelWebCastActivityComplete } from '../View/PanelWebCastActivityComplete';
import { shows } from '../WebCastActivityManager';

/** A screen whose layout is a `ShowPage` of the kit. */
export type ShowPage = BaseView &
  Pick<
    ui.WebCastActivity.GomokuViewUI,
    | 'living'
    | 'liveTime'
    | 'ownerBox'
    | 'visitorBox'
    | 'showListBtn'
    | 'closeRoomBtn'
    | 'otherRoomName'
    | 'otherRoomLvBox'
    | 'otherRoomLevel'
    | 'otherRoomDetail'
  >;

/** For message lists: more than any show brings, but its screen may be left open for hours under the result. */
export const mostMessages = 1000;
export const highestViewerLevel = 99;
/** Often enough for the countdown never to skip a second. */
const clockInterval = 200;

/** What every show has around its stage: the countdown, the HUD, and a visitor's buttons. */
export class ShowFrame {
  readonly row: live_type | null;

  constructor(
    private view: ShowPage,
    private type: ShowType,
  ) {
    this.row = config().GetConfigByIdAync('live_type', type);
    view.showListBtn.on('click', this, () => views().popView(PanelGiveGift));
    view.closeRoomBtn.on('click', this, () => room().askToLeave());
  }

  get secondsPlayed(): number {
    return Global.GetServerTime() - shows().liveStartTime;
  }

  /** Below 0 after the end. */
  get secondsLeft(): number {
    return (this.row?.time ?? 0) - this.secondsPlayed;
  }

  onShow() {
    const { view } = this;
    const { isMyRoom } = shows();
    const hud = upperPanel();
    ChatBarView.show(false);
    hud.ShowBottomSystemBtnUI(true);
    hud.ShowUpMonneyUI(isMyRoom, TopBarType.showRole);

    view.ownerBox.visible = isMyRoom;
    view.visitorBox.visible = !isMyRoom;
    showHost(view);
    startMarquee(view.otherRoomDetail);
    view.living.play(0, true);
    this.showTime();
    view.timer.every(clockInterval, this, this.showTime);
    if (this.isOver()) room().enterWebCastMain();
    else closeLastScreen(view);
  }

  /** The show may have ended, or the player moved on, while the screen was on its way. Under its result, a stage stays. */
  private isOver() {
    return shows().liveType !== this.type && !views().isOpenOrComing(PanelWebCastActivityComplete);
  }

  /** Also ends all timers of the screen, and all that it hears on the bus. */
  onHide() {
    const { view } = this;
    bus().offCallers(new Set([view]));
    view.timer.end();
    view.living.stop();
    stopMarquee(view.otherRoomDetail);
  }

  private showTime() {
    this.view.liveTime.text = TimeUtil.toTime(Math.max(0, this.secondsLeft), 2);
  }
}
