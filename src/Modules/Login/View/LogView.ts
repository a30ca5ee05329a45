import * as ui from '../../../ui';
import { textWindow } from './textWindow';

/** The log of this run, as it stood when the window opened. */
export class LogView extends textWindow(ui.Login.Panel_LogUI, 30) {
  /** In characters; the oldest go first. */
  static readonly longest = 50000;
  static log = '';

  static addLog(str: string) {
    LogView.log = `${LogView.log}${str}\n`.slice(-LogView.longest);
  }

  override onShow() {
    this.txt_errorMsg.text = LogView.log;
  }

  onCloseBtn() {
    this.close();
  }
}
