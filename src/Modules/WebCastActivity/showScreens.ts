import { findClass, getInstance } from '../../Common';
import { UIManager } from '../../Core/View/UIManager';
import { ShowType } from './enums';

function screenOf(show: ShowType) {
  const screens: Record<number, any> = {
    [ShowType.fans]: findClass('FansInteractionView'),
    [ShowType.car]: findClass('CarInteractionView'),
    [ShowType.gomoku]: findClass('GomokuView'),
    [ShowType.hotMoment]: findClass('HotInterationView'),
  };
  return screens[show] ?? null;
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
