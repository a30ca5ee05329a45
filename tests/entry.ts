/** The ways into the game for scenarios, and out of it. */
import { MemoryDoor } from '../server/door';
import { GameServer } from '../server/GameServer';
import type { Role } from '../server/Role';
import { views } from '../src/Core/View/UIManager';
import { enterGame, readyRole, type Visit } from '../src/dev/entry';
import { testDate } from '../src/engine/testing';
import { PanelCreateRole } from '../src/Modules/Login/View/PanelCreateRole';
import { reconnection } from '../src/Modules/Net/NetReconnectManager';
import { OperaManager } from '../src/Modules/Opera/OperaManager';
import { OperaView } from '../src/Modules/Opera/View/OperaView';
import { Tips } from '../src/Modules/TipAlert/Tips';
import { see, startGame, until } from './game';

export { logIn, type Visit } from '../src/dev/entry';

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

export const leave = () => reconnection().ReturnToLogin();

/** Enters the city as the role in the middle of the game, on a server of its own. */
export const enterAsSample = (prepare?: Prepare) => enter('test', prepare);

/** Enters as a role that has just been created, on a server of its own. */
export const enterAsNewcomer = (prepare?: Prepare) => enter('newcomer', prepare);

async function enter(account: string, prepare?: Prepare): Promise<Visit> {
  const server = new GameServer();
  const door = await startAt(server);
  server.setDate(testDate);
  const role = readyRole(server, account);
  prepare?.(role);
  await enterGame(account);
  // What the features greet the role with is put aside.
  views().closeAllPopViews();
  await until(() => !Tips.IsShowing);
  return { role, server, door };
}

/** Sees the opening story through, as far as the creation of the role. */
export async function watchStory(): Promise<PanelCreateRole> {
  await see(OperaView);
  OperaManager.endOpera();
  return see(PanelCreateRole);
}
