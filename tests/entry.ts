/** The way into the game for scenarios, walked as players do. */
import { MemoryDoor } from '../server/door';
import type { GameServer } from '../server/GameServer';
import { getInstance } from '../src/Common';
import { UIManager } from '../src/Core/View/UIManager';
import { pointer } from '../src/engine';
import { PanelCreateRole } from '../src/Modules/Login/View/PanelCreateRole';
import { PanelLoginView } from '../src/Modules/Login/View/PanelLoginView';
import { NetReconnectManager } from '../src/Modules/Net/NetReconnectManager';
import { OperaManager } from '../src/Modules/Opera/OperaManager';
import { OperaView } from '../src/Modules/Opera/View/OperaView';
import { startGame, until } from './game';

/** Brings the game to its login screen, with a way to this server. */
export async function startAt(server: GameServer): Promise<MemoryDoor> {
  await startGame();
  // Taps at the edge of the login screen are for developers.
  pointer.move(360, 700);
  return new MemoryDoor(server);
}

export async function loginScreen(): Promise<PanelLoginView> {
  await until(() => PanelLoginView.Instance?.displayed);
  return PanelLoginView.Instance!;
}

/** Types an account, picks a server and enters. */
export async function logIn(account: string, serverId = 1) {
  const view = await loginScreen();
  view.OnSelectServer(serverId);
  pointer.tap(view.btn_account);
  view.input_acc.text = '';
  view.input_acc.type(account);
  pointer.tap(view.btn_accOk);
  pointer.tap(view.btn_enter);
}

export const creation = () => getInstance(UIManager).getView(PanelCreateRole);

/** Sees the opening story through, as far as the creation of the role. */
export async function watchStory(): Promise<PanelCreateRole> {
  await until(() => OperaView.instance?.displayed);
  OperaManager.endOpera();
  await until(() => creation()?.displayed);
  return creation()!;
}

export const leave = () => getInstance(NetReconnectManager).ReturnToLogin();
