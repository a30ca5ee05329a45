import type { BaseView } from '../../Core/View/BaseView';
import { views } from '../../Core/View/UIManager';
import { PanelwebCastMain } from '../WebCast/View/PanelwebCastMain';
import { ShowType } from './enums';
import { CarInteractionView } from './View/CarInteractionView';
import { FansInteractionView } from './View/FansInteractionView';
import { GomokuView } from './View/GomokuView';
import { HotInterationView } from './View/HotInterationView';
import { PanelWebCastActivityStart } from './View/PanelWebCastActivityStart';
import { shows } from './WebCastActivityManager';

const screens = (): Partial<Record<ShowType, new () => BaseView>> => ({
  [ShowType.fans]: FansInteractionView,
  [ShowType.car]: CarInteractionView,
  [ShowType.gomoku]: GomokuView,
  [ShowType.hotMoment]: HotInterationView,
});

/** False when no screen belongs to this type. */
export function openShowScreen(show: ShowType): boolean {
  const screen = screens()[show];
  if (screen) views().openView(screen);
  return !!screen;
}

/** A room has one screen. The last one stays until the next has come: otherwise the city would show for a moment. */
export function closeLastScreen(next: BaseView) {
  for (const screen of [PanelwebCastMain, ...Object.values(screens())]) {
    const last = views().GetViewInopenViewList(screen);
    if (last !== next) views().closeView3(last, false);
  }
}

/** Whether the player is looking at a show, or at the banner that announces one. */
export function isShowWatched(): boolean {
  const isOpen = Object.values(screens()).some(screen => views().getView(screen)?.IsActive());
  return isOpen || !!views().getView(PanelWebCastActivityStart);
}

export const isRoomWatched = () => isShowWatched() || !!views().getView(PanelwebCastMain)?.IsActive();

/** The player's own; one that is over counts until its screen closes. */
export const isOwnShowWatched = () => shows().isMyRoom && isShowWatched();

/** The screens of shows that are over. By now, the next show may run on one of them. */
export function endedShows() {
  const { isRunning, liveType } = shows();
  return Object.entries(screens()).flatMap(([type, screen]) =>
    isRunning && Number(type) === liveType ? [] : [screen],
  );
}

/**
 * Closes whichever is open, as a team's call can change the type while another show is being watched. A screen to which
 * the player has come back from elsewhere lies on the stack twice.
 */
export function closeShowScreen() {
  for (const screen of Object.values(screens())) views().closeView3(views().getView(screen));
}
