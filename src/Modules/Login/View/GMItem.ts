/*
 * Shows one developer command under its key; pressing the row copies it into the shared input, and
 * the button runs it first and then copies it too.
 */
import type { TextInput } from '../../../engine';
import type * as ui from '../../../ui';
import { PanelGMView } from './PanelGMView';

/** A command to run at once, or to take over into the input. */
export class GMItem {
  private command = '';

  constructor(
    private cell: ui.Login.Panel_GMUI.list_gm,
    private input: TextInput,
  ) {
    cell.on('click', this, this.choose);
    cell.btn_gmExcu.on('click', this, this.run);
  }

  SetData(key: string) {
    // The key must be in the map, as no fallback exists.
    this.command = PanelGMView.gmCmdList.get(key)!;
    this.cell.lb_gmTip.text = `${key} → ${this.command}`;
  }

  private run() {
    PanelGMView.excute(this.command);
    this.choose();
  }

  private choose() {
    this.input.text = this.command;
  }
}
