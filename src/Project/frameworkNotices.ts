import { callFeature, findClass } from './joins';

// What the framework has to tell the player; features show it.

export const tellClosed = () => callFeature('Tips', 'ShowTip', '功能暂未开放');

/** The loading cover names the file that didn't come. */
export function tellLoadFailed(url: string) {
  const LoadingTip = findClass('LoadingTip');
  if (LoadingTip) LoadingTip.loadFailUrl = url;
}
