import type { TextInput } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { PanelGMView } from './PanelGMView';

type Cell = ui.Login.Panel_GMUI.list_gm;

/** A command to run at once, or to take over into the input. */
export class GMItem extends BaseItemRender<Cell> {
  private command = '';
  private input: TextInput;

  constructor(cell: Cell, [[input]]: [[TextInput]]) {
    super(cell);
    this.input = input;
    cell.on('click', this, this.choose);
    cell.btn_gmExcu.on('click', this, this.run);
  }

  override SetData(key: string) {
    this.command = PanelGMView.gmCmdList.get(key)!;
    this.nodeItem.lb_gmTip.text = `${key} → ${this.command}`;
  }

  private run() {
    PanelGMView.excute(this.command);
    this.choose();
  }

  private choose() {
    this.input.text = this.command;
  }
}
