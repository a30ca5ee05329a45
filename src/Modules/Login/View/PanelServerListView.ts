import { Debug } from '../../../Common';
import { set } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { UIUtil } from '../../Common/nodes/UIUtil';
import { login } from '../LoginManager';
import type { ServerInfo } from '../servers';
import { PanelLoginView } from './PanelLoginView';
import { ServerRender } from './ServerRender';

const pageSize = 50;
/** So many of the player's own servers are listed. */
const ownServers = 4;

/** Elsewhere one page holds all servers. */
const isPaged = () => Global.IsAndroidNative && !Debug.IsEngineTestShell;

/** The servers: first the player's own, then all, the newest first. */
export class PanelServerListView extends ui.Login.Panel_ServerListUI {
  declare serverList: ListOf<ServerRender>;

  /** The running number below the first server of each page; the first tab has none. */
  tabList: number[] = [];
  localServerList: ServerInfo[] = [];
  curTabIndex = -1;

  override onInit() {
    this.tabBottomBtn.selectHandler = index => this.OnViewSwitch(index);
    this.btnSerClose.on('click', this, this.OnCloseSerView);
    BaseItemRender.setListHandler(this.serverList, ServerRender);
    UIUtil.HidevScrollBar(this.serverList);
    if (PanelLoginView.Instance) PanelLoginView.Instance.serverListView = this;
  }

  override onShow() {
    const count = isPaged() ? Math.ceil((login().GetMaxServerIndex() || 1) / pageSize) : 1;
    const bounds = Array.from({ length: count }, (_, i) => pageSize * (count - 1 - i));
    const pages = bounds.map(bound => `${bound + 1}-${isPaged() ? bound + pageSize : 1000}服`);
    this.tabList = [-1, ...bounds];
    this.tabBottomBtn.labels = ['我的服务器', ...pages].join(',');
    this.localServerList = this.getLocalServerList();
    this.tabBottomBtn.selectedIndex = this.localServerList.length ? 0 : 1;
  }

  OnViewSwitch(index: number) {
    this.curTabIndex = index;
    const servers = index ? this.getServerByIndex(this.tabList[index]) : this.getLocalServerList();
    this.serverList.array = servers.toReversed();
    this.serverList.scrollTo(0);
    this.empty.visible = !servers.length;
  }

  /** Where the player has a role, the latest first. The role's sex is noted with the server. */
  getLocalServerList(): ServerInfo[] {
    const list: ServerInfo[] = [];
    for (const entry of (login().GetAllLocalServerInfo() ?? []).reverse()) {
      const [id, sex] = entry.split('~');
      const server = login().GetServerInfoById(id);
      if (server && list.length < ownServers) list.push(set(server, { sex }));
    }
    return list;
  }

  getServerByIndex(bound: number): ServerInfo[] {
    const servers = login().serverListData ?? [];
    if (!isPaged()) return servers;
    return servers.filter(({ server_index }) => server_index > bound && server_index <= bound + pageSize);
  }

  OnCloseSerView() {
    this.close();
  }

  override onDispose() {
    if (PanelLoginView.Instance?.serverListView !== this) return;
    PanelLoginView.Instance.serverListView = null;
    PanelLoginView.Instance.CloseServerListView();
  }
}
