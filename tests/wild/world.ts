/** The game of one round, with its server, its line and its time. */
import type { MemoryDoor } from '../../server/door';
import { GameServer } from '../../server/GameServer';
import { restore, store } from '../../server/keeping/state';
import { showPreview } from '../../src/dev/preview/run';
import { adapters, clock } from '../../src/engine';
import { fresh } from '../../src/engine/testing';
import { Global } from '../../src/Modules/Common/Global';
import { PanelLoginView } from '../../src/Modules/Login/View/PanelLoginView';
import { readBuilt } from '../builtFiles';
import { startAt } from '../entry';
import { job } from './chance';
import { guarded, state } from './diary';
import { inspect, watchConsole, watchGame } from './watch';

export const mayUseDeveloperPanels = job.seed % 3 === 0;
const filesMayFail = job.seed % 4 === 0;

// The calendar follows the game's clock.
export const realNow = Date.now;
globalThis.Date = new Proxy(Date, {
  construct: (RealDate, values) => new RealDate(...((values.length ? values : [clock.now]) as [number])),
  get: (RealDate, key) => (key === 'now' ? () => clock.now : Reflect.get(RealDate, key)),
});

export let server: GameServer;
export let door: MemoryDoor;

watchConsole();
watchGame();

export async function startAtLogin() {
  server = new GameServer({ seed: job.seed });
  door = await startAt(server);
  carryFiles(adapters.fetch);
}

/** Its roles outlive it; the links to it don't. */
export function restartServer() {
  const kept = store(server);
  server = restore(new GameServer(), kept);
  door.server = server;
  door.cut();
}

export async function startAtPreview(name: string) {
  fresh({ files: readBuilt });
  const { fetch } = adapters;
  await showPreview(name, visit => ({ server, door } = visit));
  carryFiles(fetch);
}

/** How bad the line is, beside what the door knows. */
export const line = { fileDelay: 0, backAt: 0 };
let filesUnderWay = 0;

/** From now on files come over that line. */
function carryFiles(fetchAtOnce: typeof adapters.fetch) {
  adapters.fetch = (address, kind, done, progress) => {
    const fails = filesMayFail && !door.open;
    state.filesFailed ||= fails;
    if (!line.fileDelay && !fails) return fetchAtOnce(address, kind, done, progress);
    let isWanted = true;
    filesUnderWay++;
    // Some files overtake others.
    clock.another(line.fileDelay * (0.3 + (address.length % 8) / 10), door, () => {
      filesUnderWay--;
      if (isWanted && fails) done(null);
      else if (isWanted) fetchAtOnce(address, kind, done, progress);
    });
    return () => {
      isWanted = false;
    };
  };
}

export const isLineSlow = () => door.delay > 0 || line.fileDelay > 0;

export function mendLine() {
  door.delay = line.fileDelay = line.backAt = 0;
}

export const look = () => guarded(() => inspect(filesUnderWay > 0, door.open && !isLineSlow()));

export async function frames(count: number, ms = 33) {
  for (let frame = 0; frame < count; frame++) {
    if (clock.now >= line.backAt) door.open = true;
    guarded(() => clock.step(ms, false));
    if (state.inGame && !Global.role_id) state.changedAt = clock.frame;
    await null;
    if (frame % 16 === 15 && frame < 100) look();
  }
}

/** No role has come or gone for a while. */
export const isSettled = () => clock.frame - state.changedAt > 60;

export function loginView(): PanelLoginView | null {
  const view = PanelLoginView.Instance;
  return view?.displayed && view.visible ? view : null;
}

/** The role in the game, as the server keeps it. */
export const ownRole = () =>
  state.inGame ? [...server.roles.values()].find(({ id }) => id === Global.role_id) : undefined;
