/*
 * Shows the developer tools: the command page, the log, an error and two ways of looking up a
 * request. The views are mostly put up directly, with their text set beforehand or typed in.
 */
import { Debug } from '../../Common';
import { icons } from '../../Modules/Common/links/icons';
import { ServerGM } from '../../Modules/GM/View/ServerGM';
import { ErrorView } from '../../Modules/Login/View/ErrorView';
import { LogView } from '../../Modules/Login/View/LogView';
import { ServerDebugView } from '../../Modules/ServerDebug/ServerDebugView';
import { exhibit, previews, see, touch, touchIcon, views } from '../preview';

export default previews({
  commands: () => touchIcon(icons.Icon_GM),

  log() {
    // The text is static, so earlier lines would otherwise remain.
    LogView.log = '';
    for (const line of ['连接服务器成功', '进入游戏', '打开背包']) Debug.Log(line);
    views().popView(LogView);
  },

  error: () => exhibit(new ErrorView('TypeError: cell is not a function\n    at drawRow (list.ts:12:5)')),

  async requestForm() {
    // Static too, and cleared before the view opens.
    ServerDebugView.search = '';
    views().popView(ServerDebugView);
    const { tSearch } = await see(ServerDebugView);
    // It remembers what was sought last.
    tSearch.text = '';
    tSearch.type('m_client');
    // A pattern, so the label may hold more than this name.
    await touch(/m_client_create_role/);
  },

  async requestText() {
    views().popView(ServerGM);
    const panel = await see(ServerGM);
    panel.getInfo.text = 'm_client_create_role_tos';
    await touch(panel.getBtn);
  },
});
