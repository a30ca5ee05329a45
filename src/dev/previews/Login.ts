import { getInstance } from '../../Common';
import { Sex } from '../../Modules/Common/CommonEnum';
import { LoginManager } from '../../Modules/Login/LoginManager';
import { LoginLoadingView } from '../../Modules/Login/View/LoginLoadingView';
import { PanelCreateRole } from '../../Modules/Login/View/PanelCreateRole';
import { PanelLoginView } from '../../Modules/Login/View/PanelLoginView';
import { OperaView } from '../../Modules/Opera/View/OperaView';
import { exhibit, logIn, previews, see, touch } from '../preview';

async function createRole(sex: Sex) {
  await logIn('stranger');
  await touch((await see(OperaView)).img_end);
  (await see(PanelCreateRole)).OnChangeSex(sex);
}

export default previews({
  loading: {
    as: 'nobody',
    async show() {
      const screen = new LoginLoadingView();
      await exhibit(screen);
      screen.onLoadProce(0.62);
    },
  },
  loadingFailed: {
    as: 'nobody',
    async show() {
      const screen = new LoginLoadingView();
      await exhibit(screen);
      const login = getInstance(LoginManager);
      const list = login.serverListData;
      login.serverListData = null;
      screen.onServerListLoadOk(null);
      login.serverListData = list;
    },
  },
  title: { as: 'nobody', show() {}, after: 3 },
  account: { as: 'nobody', show: async () => touch((await see(PanelLoginView)).btn_account), after: 3 },
  servers: { as: 'nobody', show: async () => touch((await see(PanelLoginView)).btn_server) },
  createMan: { as: 'nobody', show: () => createRole(Sex.man) },
  createGirl: { as: 'nobody', show: () => createRole(Sex.girl) },
});
