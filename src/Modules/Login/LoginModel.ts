/*
 * Carries a player from the login to the first scene, one server reply leading to the next
 * request. An accepted login selects the existing role or starts the opening story, at whose end a
 * role is created; either way preloading follows, and the enter reply fills Global and opens the
 * scene. A failed selection or entry leads back to the login. The waiting for an answer and the
 * remembered account are kept by LoginManager, the connection's state by net().
 */
import { Debug, getInstance, tell } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { host, set, storage, tabStorage } from '../../engine';
import { BaseModel } from '../../Manager/BaseModel';
import { settings } from '../../settings';
import { Global } from '../Common/Global';
import { icons } from '../Common/links/icons';
import { Initer } from '../Common/start/Initer';
import { commonValue } from '../Config/commonValue';
import { EquipmentManager } from '../Equipment/EquipmentManager';
import { sdk } from '../GameSDK/SDKManager';
import { mainUi } from '../MainUI/MainUiManager';
import { net } from '../Net/NetManager';
import { reconnection } from '../Net/NetReconnectManager';
import {
  type m_client_close_toc,
  type m_client_create_role_toc,
  m_client_create_role_tos,
  type m_client_enter_game_toc,
  type m_client_exe_cmd_toc,
  m_client_exe_cmd_tos,
  type m_client_login_toc,
  m_client_login_tos,
  type m_client_select_toc,
  m_client_select_tos,
  ProtoId,
} from '../Net/Proto';
import { reportTrouble } from '../Net/reportTrouble';
import { send } from '../Net/send';
import { orders } from '../Order/OrderManager';
import { payments } from '../Pay/PayManager';
import { Alert } from '../TipAlert/Alert';
import { login } from './LoginManager';
import type { LoginForm } from './loginForms';
import { PanelCreateRole } from './View/PanelCreateRole';
import { PanelLoginView } from './View/PanelLoginView';

/**
 * Shared by the table of refusals and by onRefused, which shows an extra alert for this reason.
 */
const tooOld = 5;

/** Why a login is refused, as it is reported. */
const refusals: Record<number, [code: number, text: string]> = {
  1: [1101, '服务端系统错误'],
  2: [1102, '登陆参数错误'],
  3: [1103, '平台验证失败'],
  [tooOld]: [1104, '游戏版本不对'],
};

/** Why the server ends a stay. */
const closings: Record<number, string> = {
  1: '帐号在其他地方登录',
  2: '已被强制下线',
  3: '防沉迷下线提示',
  4: '帐号已被禁用',
};

/** Logs in, selects or creates the role, and enters the game with it. */
export class LoginModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_client_login_toc, this.OnLoginToc);
    this.AddTocHandle(ProtoId.m_client_select_toc, this.OnClientSelectToc);
    this.AddTocHandle(ProtoId.m_client_enter_game_toc, this.OnEnterGameToc);
    this.AddTocHandle(ProtoId.m_client_create_role_toc, this.OnCreateRoleToc);
    this.AddTocHandle(ProtoId.m_client_close_toc, this.OnClientCloseToc);
    this.AddTocHandle(ProtoId.m_client_exe_cmd_toc, this.OnExeCmdToc);
  }

  LoginTos(form: LoginForm) {
    send(new m_client_login_tos(), form);
  }

  ClientSelectTos(role_id: number) {
    send(new m_client_select_tos(), { role_id });
  }

  CreateRoleTos(role_name: string, sex: number, hero_id: number, inviter: string, skin: number) {
    send(new m_client_create_role_tos(), { role_name, sex, hero_id, inviter, skin });
  }

  /** A command for developers; the server knows the language. */
  sendcmd(cmd?: string | null) {
    // Null and undefined are dropped, but an empty string is sent.
    if (cmd != null) send(new m_client_exe_cmd_tos(), { cmd });
  }

  OnLoginToc(toc: m_client_login_toc) {
    // Comes first for success and refusal alike: the timer still running would close the
    // connection 15 seconds after the wait began.
    login().endLogin();
    // A missing reason becomes 0, which has no entry in `refusals` and so is not reported.
    if (!toc.succ) return this.onRefused(toc.reason?.id ?? 0);
    // Must be set before the opening story starts, because LoginManager checks it before it hides
    // the login screen or opens the creation of a role.
    net().IsLogined = true;
    const { Apm } = getInstance(Initer);
    Apm.server_id = login().curServerId;
    Apm.uid = toc.account;
    sdk().SetAndroidVxUid(toc.account);
    // Only the first role is used. An empty list gives undefined and leads to creation, like
    // having no role.
    const role = toc.has_role ? toc.roles[0] : null;
    if (role) {
      // The sex goes in before saving, since SetLoginLocalData writes it behind the server's id:
      // server 12 and sex 2 make "12~2".
      Global.roleSex = role.sex;
      login().SetLoginLocalData();
      this.ClientSelectTos(role.role_id);
    } else login().OpenCreatRoleOpera();
    sdk().VxSelectServerLog(role?.level ?? 1, role?.role_name ?? '', login().curServerId);
  }

  private onRefused(reason: number) {
    login().OnLoginFail();
    if (reason === tooOld && (Global.IsWeiXin || Global.IsNative)) {
      // On iOS the button of the alert does nothing; elsewhere it restarts the game.
      const restart = Global.IsIosNative ? () => {} : () => this.ReStartGame();
      Alert.ShowSingleBtnAlert('当前版本过低请重启游戏之后登录', restart);
    }
    if (refusals[reason]) reportTrouble(...refusals[reason]);
  }

  OnClientSelectToc(toc: m_client_select_toc) {
    if (toc.succ) login().StartPreloadRes();
    else this.startAnew();
  }

  OnCreateRoleToc(toc: m_client_create_role_toc) {
    if (!toc.succ) {
      const view = views().getView(PanelCreateRole);
      // Lets the player press again after a failure; the view may be gone by then.
      if (view) view.btn_create.mouseEnabled = true;
      return;
    }
    login().SetLoginLocalData();
    login().StartPreloadRes();
    login().OnCreateRole(toc.role_id, toc.role_name);
  }

  /** Runs before every other reply, so that all others find the role. */
  OnEnterGameToc({ succ, role_id, role_base, role_attr, server_time, server_open_time }: m_client_enter_game_toc) {
    // A failed reply leaves before `role_base` is read, which is taken as present from here on.
    if (!succ) return this.startAnew();
    const { role_name, level } = role_base!;
    // Global is filled before the calls below, as openFirstScene picks the scene by its level.
    set(Global, { role_id, role_attr: role_attr!, role_base: role_base!, role_name, level });
    Global.SetServerTime(server_time);
    Global.SetServerOpenTime(server_open_time);
    login().OnEnterGame(role_id, role_name, level);
    mainUi().OnEnterGame();
    this.openFirstScene();
    sdk().OnEnterGame(login().curServerId, role_id, role_name);
    payments().CheckSuccOrder();
    tell(EquipmentManager.EventRoleLvChange);
    orders().GetLocalData();
  }

  /** The city, or for beginners the live room. Nothing leads back to the screens before. */
  private openFirstScene() {
    const cityLevel = Number(commonValue(128));
    // The level itself is enough: were the value 10, level 10 would open the city and level 9 the
    // live room.
    const icon = Global.level >= cityLevel ? icons.Icon_SceneChange : icons.Icon_Product;
    mainUi().OnClickIcon(icon);
    if (PanelLoginView.Instance) views().closeView(PanelLoginView.Instance);
    views().closeView3(views().getView(PanelCreateRole), false);
  }

  /**
   * Takes the cover off the login screen first, then waits for the player to confirm before
   * returning.
   */
  private startAnew() {
    login().OnLoginFail();
    Alert.ShowSingleBtnAlert('进入游戏失败，请重新登录', () => this.ReturnToLogin());
  }

  OnClientCloseToc({ type }: m_client_close_toc) {
    if (closings[type]) reconnection().giveUp(closings[type]);
    // Marked before the connection closes, so that whatever responds to the closing finds it set.
    // A type without an entry in `closings` gives no text but closes all the same.
    reconnection().IsKickOff = true;
    net().CloseConnect();
  }

  OnExeCmdToc(toc: m_client_exe_cmd_toc) {
    Debug.Log(toc.exeok ? 'exeOk' : 'exeFail');
  }

  ReturnToLogin() {
    reconnection().ReturnToLogin();
  }

  ReStartGame() {
    sdk().ReStartGame();
  }

  GoAppStore() {
    sdk().OpenUrl(settings.appStoreAddress);
  }
}

/** For the browser's console and the tools of developers. */
export function cmd(text: string) {
  // This one word is handled on the device and empties both stores, the remembered server and
  // account included; other texts go to the server.
  if (text === 'NativeClear') for (const store of [storage, tabStorage]) store.clear();
  else getInstance(LoginModel).sendcmd(text);
}
host.expose('cmd', cmd);
