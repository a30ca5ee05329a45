import { BaseItemRender } from '../../Manager/BaseItemRender';
import type * as ui from '../../ui';
import { ProtoId } from '../Net/Proto';
import type { ServerDebugView } from './ServerDebugView';

type Cell = ui.Player.Panel_ServerDebugUI.list;

/** The name of a request; a tap chooses it. */
export class ServerDebugItem extends BaseItemRender<Cell> {
  private view: ServerDebugView;

  constructor(cell: Cell, [[view]]: [[ServerDebugView]]) {
    super(cell);
    this.view = view;
    cell.on('click', this, this.choose);
  }

  override SetData(txt: string) {
    this.nodeItem.txt.text = txt;
  }

  private choose() {
    const id = ProtoId[this.nodeItem.txt.text as keyof typeof ProtoId];
    this.view.setProto(ProtoId.GetTosById(id as number)!);
  }
}
