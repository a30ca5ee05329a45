/*
 * Fills one cell of the server list from a ServerInfo and passes a tap to the login panel, which
 * switches servers and closes the list. Status, colour and icon come from LoginManager.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { Sex } from '../../Common/enums';
import { login } from '../LoginManager';
import { isClosed, type ServerInfo } from '../servers';
import { PanelLoginView } from './PanelLoginView';

type Cell = ui.Login.Panel_ServerListUI.serverList;

/** A server of the list, to choose by a tap. */
export class ServerRender extends BaseItemRender<Cell> {
  private _data: ServerInfo;

  constructor(cell: Cell) {
    super(cell);
    cell.on('click', this, this.OnSelectServer);
  }

  override SetData(server: ServerInfo) {
    const { icon, labStatus, labSerName, newImg, headImg, chosen, closed } = this.nodeItem;
    const manager = login();
    const [status, color] = manager.GetSerStatus(server.isHot);
    this._data = server;
    // Compares the objects themselves, so both must come from the same loaded list.
    chosen.visible = server === manager.curServerInfo;
    closed.visible = icon.gray = isClosed(server);
    loadPicture(icon, manager.GetSerIconUrl(server.isHot));
    set(labStatus, { text: status, color });
    labSerName.text = server.server_name;
    newImg.visible = server.isNew > 0;
    // The sex is noted only by getLocalServerList of PanelServerListView; a server without it
    // shows no head.
    headImg.visible = !!server.sex;
    // It was cut out of a saved text, hence the conversion.
    headImg.skin = Number(server.sex) === Sex.man ? 'Login/dl_11.png' : 'Login/dl_12.png';
  }

  OnSelectServer() {
    PanelLoginView.Instance?.OnSelectServer(this._data.server_ID);
  }
}
