import { getInstance } from '../../Common';
import type { BaseView } from '../../Core/View/BaseView';
import { UIManager } from '../../Core/View/UIManager';
import { ShowType } from './enums';
import { CarInteractionView } from './View/CarInteractionView';
import { FansInteractionView } from './View/FansInteractionView';
import { GomokuView } from './View/GomokuView';
import { HotInterationView } from './View/HotInterationView';

function screenOf(show: ShowType) {
  const screens: Partial<Record<ShowType, new () => BaseView>> = {
    [ShowType.fans]: FansInteractionView,
    [ShowType.car]: CarInteractionView,
    [ShowType.gomoku]: GomokuView,
    [ShowType.hotMoment]: HotInterationView,
  };
  return screens[show];
}

/** False when no screen belongs to this type. */
export function openShowScreen(show: ShowType): boolean {
  const screen = screenOf(show);
  if (screen) getInstance(UIManager).openView(screen);
  return !!screen;
}

export function closeShowScreen(show: ShowType) {
  const screen = screenOf(show);
  if (screen) getInstance(UIManager).closeView2(screen);
}
