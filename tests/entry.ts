/** The ways into the game for scenarios, and out of it. */
import { MemoryDoor } from '../server/door';
import { GameServer } from '../server/GameServer';
import type { Role } from '../server/Role';
import { getInstance } from '../src/Common';
import { UIManager } from '../src/Core/View/UIManager';
import { Global } from '../src/Modules/Common/Global';
import { PanelCreateRole } from '../src/Modules/Login/View/PanelCreateRole';
import { PanelLoginView } from '../src/Modules/Login/View/PanelLoginView';
import { NetReconnectManager } from '../src/Modules/Net/NetReconnectManager';
import { OperaManager } from '../src/Modules/Opera/OperaManager';
import { OperaView } from '../src/Modules/Opera/View/OperaView';
import { gone, pass, see, startGame, touch, until } from './game';

/** The other side of a game that is being played. */
export interface Visit {
  /** The role as the server keeps it. */
  role: Role;
  server: GameServer;
  /** The line between them: to slow down or cut. */
  door: MemoryDoor;
}

/** Changes the role on the server before it enters. */
type Prepare = (role: Role) => void;

let door: MemoryDoor | null = null;

/** Brings the game to its login screen, with a way to this server. A game that runs already returns there. */
export async function startAt(server: GameServer): Promise<MemoryDoor> {
  if (door) {
    leave();
    return Object.assign(door, { server, delay: 0, open: true });
  }
  await startGame();
  door = new MemoryDoor(server);
  return door;
}

export const leave = () => getInstance(NetReconnectManager).ReturnToLogin();

/** Enters the city as the role in the middle of the game, on a server of its own. */
export const enterAsSample = (prepare?: Prepare) => enter('test', prepare);

/** Enters as a role that has just been created, on a server of its own. */
export const enterAsNewcomer = (prepare?: Prepare) => enter('newcomer', prepare);

async function enter(account: string, prepare?: Prepare): Promise<Visit> {
  const server = new GameServer();
  const door = await startAt(server);
  const role = server.roleOf(account);
  if (!role.base) server.create(role, { role_name: '新人', sex: 1, hero_id: 10001 });
  prepare?.(role);
  await logIn(account);
  await gone(PanelLoginView);
  await until(() => Global.role_id && getInstance(UIManager).getCurrentView());
  // The features ask for their data.
  await pass(1);
  return { role, server, door };
}

/** Types an account, picks a server and enters. */
export async function logIn(account: string, serverId = 1) {
  const view = await see(PanelLoginView);
  view.OnSelectServer(serverId);
  await touch(view.btn_account);
  view.input_acc.text = '';
  view.input_acc.type(account);
  await touch(view.btn_accOk);
  await touch(view.btn_enter);
}

/** Sees the opening story through, as far as the creation of the role. */
export async function watchStory(): Promise<PanelCreateRole> {
  await see(OperaView);
  OperaManager.endOpera();
  return see(PanelCreateRole);
}
