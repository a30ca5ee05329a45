/*
 * Fills one cell of the request list with a name and, on a click, looks that name up again to hand
 * the matching request to the view.
 */
import type * as ui from '../../ui';
import { ProtoId } from '../Net/Proto';
import type { ServerDebugView } from './ServerDebugView';

/** The name of a request; a tap chooses it. */
export class ServerDebugItem {
  constructor(
    private cell: ui.Player.Panel_ServerDebugUI.list,
    private view: ServerDebugView,
  ) {
    cell.on('click', this, this.choose);
  }

  setData(txt: string) {
    this.cell.txt.text = txt;
  }

  private choose() {
    const id = ProtoId[this.cell.txt.text as keyof typeof ProtoId];
    this.view.setProto(ProtoId.GetTosById(id as number)!);
  }
}
