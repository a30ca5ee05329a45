/** The way from the login screen into the game, for scenarios and previews. */
import { finishLessons } from '../../server/areas/guide';
import type { MemoryDoor } from '../../server/door';
import type { GameServer } from '../../server/GameServer';
import type { Role } from '../../server/Role';
import { views } from '../Core/View/UIManager';
import { Global } from '../Modules/Common/Global';
import { PanelLoginView } from '../Modules/Login/View/PanelLoginView';
import { gone, pass, see, touch, until } from './play';

/** The other side of a game that is being played. */
export interface Visit {
  /** The role as the server keeps it. */
  role: Role;
  server: GameServer;
  /** The line between them: to slow down or cut. */
  door: MemoryDoor;
}

/** The role of an account; where there is none, one that has just been created. No lesson gets in its way. */
export function readyRole(server: GameServer, account: string): Role {
  const role = server.roleOf(account);
  if (!role.base) server.create(role, { role_name: '新人', sex: 1, hero_id: 10001 });
  finishLessons(role);
  return role;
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

/** Logs in with an account that has a role, and waits until its first screen is at rest. */
export async function enterGame(account: string) {
  await logIn(account);
  await gone(PanelLoginView);
  await until(() => Global.role_id && views().getCurrentView());
  // The features ask for their data.
  await pass(1);
}
