/*
 * Lists the request names that match a search, shows the fields of the chosen one and sends it
 * with the values typed in. A tap on a name comes back through `setProto`, which fills the second
 * list; what is typed there is kept in its rows, and `onSend` parses it from them.
 */
import type { List } from '../../engine';
import { BaseItemRender, scriptOf } from '../../Manager/BaseItemRender';
import * as ui from '../../ui';
import { isForDevelopers } from '../Login/developers';
import { CProto } from '../Net/CProto';
import { type BaseToSC, ProtoId } from '../Net/Proto';
import { send } from '../Net/send';
import { parseValue } from './parseValue';
import { ServerDebugItem } from './ServerDebugItem';

type NameCell = ui.Player.Panel_ServerDebugUI.list;
type FieldCell = ui.Player.Panel_ServerDebugUI.paramList;

interface Field {
  key: string;
  /** Its type, with "[]" for a list. */
  value: string;
  typed: string;
}

/** Sends any request, filled in by hand. */
export class ServerDebugView extends ui.Player.Panel_ServerDebugUI {
  /**
   * Static, so that the last search outlives the view and `onInit` can restore it.
   */
  static search = '';

  declare list: List<string, NameCell>;
  declare paramList: List<Field, FieldCell>;

  proto: BaseToSC | null = null;

  override onInit() {
    if (!isForDevelopers()) return this.close();
    this.btnSend.on('click', this, this.onSend);
    this.btnReturn.on('click', this, this.close, [true]);
    this.tSearch.on('input', this, this.onInput);
    BaseItemRender.setListHandler(this.list, (cell, name) => this.onRender(cell, name));
    BaseItemRender.setListHandler(this.paramList, (cell, field) => this.paramOnRender(cell, field));
    this.tSearch.text = ServerDebugView.search;
    this.updateList(ServerDebugView.search);
  }

  onInput() {
    this.updateList(this.tSearch.text);
  }

  updateList(search: string) {
    ServerDebugView.search = search;
    // Whatever is searched, only names with "_tos" pass. The search minds upper and lower case,
    // and an empty one lets all of those names through.
    this.list.array = Object.keys(ProtoId)
      .filter(name => name.includes('_tos') && name.includes(search))
      .sort();
    this.list.scrollTo(0);
  }

  onRender(cell: NameCell, name: string) {
    scriptOf(cell, () => new ServerDebugItem(cell, this)).setData(name);
  }

  setProto(proto: BaseToSC) {
    this.proto = proto;
    this.paramList.array = Object.entries(proto.GetParamType()).map(([key, type]): Field => {
      return { key, value: typeof type === 'string' ? type : `${type.type}[]`, typed: '' };
    });
    this.txtName.text = CProto.Instance.getProtTosNameByID(proto.GetProtoId());
  }

  paramOnRender(cell: FieldCell, field: Field) {
    cell.tKey.text = field.key;
    cell.tValue.prompt = field.value;
    cell.tValue.text = field.typed;
    cell.tValue.on('input', this, this.keep, [cell, field]);
  }

  private keep(cell: FieldCell, field: Field) {
    // The row keeps the text, not the cell, so a cell that is drawn anew gets it back from
    // `typed`.
    field.typed = cell.tValue.text;
  }

  onSend() {
    if (!this.proto) return;
    // The type decides how the text is read: with "Int[]", the text "1,2" becomes [1, 2].
    const values = this.paramList.array.map(({ key, value, typed }) => [key, parseValue(value, typed)]);
    send(this.proto, Object.fromEntries(values));
  }
}
