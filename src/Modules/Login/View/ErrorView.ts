import * as ui from '../../../ui';
import { textWindow } from './textWindow';

/** Shows an uncaught error to developers, above everything else. */
export class ErrorView extends textWindow(ui.Login.ErrorViewUI, 1) {
  constructor(text?: string) {
    super();
    this.onInit(text);
  }

  onCloseBtn() {
    this.removeFromParent();
  }
}
