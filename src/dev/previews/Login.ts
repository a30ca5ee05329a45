import { tabStorage } from '../../engine';
import { GameDataManager } from '../../Manager/GameDataManager';
import { Sex } from '../../Modules/Common/enums';
import { login } from '../../Modules/Login/LoginManager';
import { LoginLoadingView } from '../../Modules/Login/View/LoginLoadingView';
import { PanelCreateRole } from '../../Modules/Login/View/PanelCreateRole';
import { PanelLoginView } from '../../Modules/Login/View/PanelLoginView';
import { PanelServerListView } from '../../Modules/Login/View/PanelServerListView';
import { OperaView } from '../../Modules/Opera/View/OperaView';
import { exhibit, logIn, previews, see, touch } from '../preview';

async function createRole(sex: Sex) {
  await logIn('stranger');
  await touch((await see(OperaView)).img_end);
  (await see(PanelCreateRole)).OnChangeSex(sex);
}

/** Of somebody who has played before. */
async function openOwnServers() {
  const { Lcd_LoginServer } = GameDataManager.Instance;
  tabStorage.set(Lcd_LoginServer, '2~1|1~2');
  await touch((await see(PanelLoginView)).btn_server);
  await see(PanelServerListView);
  tabStorage.remove(Lcd_LoginServer);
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
      const list = login().serverListData;
      login().serverListData = null;
      screen.onServerListLoadOk(null);
      login().serverListData = list;
    },
  },
  title: { as: 'nobody', show() {}, after: 3 },
  account: { as: 'nobody', show: async () => touch((await see(PanelLoginView)).btn_account), after: 3 },
  entering: {
    as: 'nobody',
    async show({ door }) {
      const screen = await see(PanelLoginView);
      screen.userAcc = 'stranger';
      door.delay = 10000;
      screen.OnBtnEnter();
    },
    after: 3,
  },
  servers: { as: 'nobody', show: async () => touch((await see(PanelLoginView)).btn_server) },
  ownServers: { as: 'nobody', show: openOwnServers },
  createMan: { as: 'nobody', show: () => createRole(Sex.man) },
  createGirl: { as: 'nobody', show: () => createRole(Sex.girl) },
});
