import { callFeature } from '../../Common';
import { Global } from '../Common/Global';

// What the session shows and reports.

export const showTip = (text: string) => callFeature('Tips', 'ShowTip', text);

/** An alert with one button. */
export const showAlert = (text: string, pressed: () => void) =>
  callFeature('Alert', 'ShowSingleBtnAlert', text, pressed, null);

/** The cover that lies over the screen while the link is taken up again. */
export const showCover = () => callFeature('NetConnecting', 'ShowNetConnecting');
export const hideCover = () => callFeature('NetConnecting', 'HideNetConnecting');

/** Tells the collecting server of trouble on a phone. */
export function reportTrouble(code: number, text: string) {
  if (Global.IsAndroidNative || Global.IsIosNative) callFeature('Initer', 'PostApmLog', code, text);
}
