/** Finds the previews, and brings the game from nothing to the state of one. */
import { MemoryDoor } from '../../../server/door';
import { GameServer } from '../../../server/GameServer';
import { getInstance } from '../../Common';
import { MemorySocket, set } from '../../engine';
import { testDate } from '../../engine/testing';
import * as game from '../../game';
import { ChatBarView } from '../../Modules/Chat/View/ChatBarView';
import { GameMain } from '../../Modules/Common/start/GameMain';
import { LoginModel } from '../../Modules/Login/LoginModel';
import { PanelLoginView } from '../../Modules/Login/View/PanelLoginView';
import { TeamBarView } from '../../Modules/Team/View/TeamBarView';
import { upperPanel } from '../../Modules/UIUpPanel/UIUpperPanelManager';
import { enterGame, readyRole, type Visit } from '../entry';
import { forgetFight } from '../orderForgetFight';
import { pass, see } from '../play';
import { type Preview, views } from '.';
import { forgetDevice, holdWorld, seedChance } from './world';

const sources = import.meta.glob<{ default: Record<string, Preview> }>('../previews/*.ts');
const sourceOf = (feature: string) => sources[`../previews/${feature}.ts`];
const allFeatures = Object.keys(sources).map(path => path.replace(/^.*\/|\.ts$/g, ''));

/** Seconds for a window to spring up and its contents to come. */
const settling = 1;
const greeting = 4;
/** Seconds in which tips and the like end by themselves. */
const fading = 10;

/** The whole names ("Mail.letter") of the previews that a name stands for; without a name, of all. */
export async function previewNames(wanted = ''): Promise<string[]> {
  if (!wanted) return (await Promise.all(allFeatures.map(previewNames))).flat();
  const [feature] = wanted.split('.');
  if (!sourceOf(feature)) throw new Error(`There are no previews of "${feature}", only of ${allFeatures.join(', ')}`);
  const names = Object.keys((await sourceOf(feature)()).default).map(state => `${feature}.${state}`);
  if (wanted === feature) return names;
  if (!names.includes(wanted)) throw new Error(`There is no preview "${wanted}", only ${names.join(', ')}`);
  return [wanted];
}

let door: MemoryDoor | null = null;

/**
 * Afterwards time stands still. `onReady` runs when the preview's own steps begin. After `leavePreview` the same game
 * can show the next one, with a new server: much quicker than a new game, but not the same to the pixel.
 */
export async function showPreview(name: string, onReady?: (visit: Visit) => void) {
  const isFirst = !door;
  if (isFirst) holdWorld();
  const [feature, state] = name.split('.');
  const { as = 'sample', before, show, after = settling } = (await sourceOf(feature)()).default[state];
  const server = new GameServer();
  server.setDate(testDate);
  door = set(door ?? new MemoryDoor(server), { server, delay: 0, open: true });
  const visit = { server, role: readyRole(server, as === 'sample' ? 'test' : 'newcomer'), door };
  await before?.(visit);
  if (isFirst) new GameMain(Promise.resolve(game));
  if (as === 'nobody') await see(PanelLoginView);
  else await enterQuietly(visit.role.account);
  onReady?.(visit);
  seedChance();
  await show(visit);
  await pass(after);
}

/** Back to the login screen, on a device that remembers nothing. */
export async function leavePreview() {
  unfoldHud();
  getInstance(LoginModel).ReturnToLogin();
  await see(PanelLoginView);
  await pass(fading);
  forgetDevice();
  forgetFight();
  // They would keep the old server in memory.
  MemorySocket.links = [];
}

/** Its pieces last for the run, and stay as the player folded them. */
function unfoldHud() {
  upperPanel().Unflex();
  const [chat, team] = [ChatBarView.Instance, TeamBarView.Instance];
  if (chat?.nowChatType) chat.OpenChatView();
  if (team && !team.teamBox.visible) team.toggleFold();
}

/** Sees off the windows and tips that greet a player. */
async function enterQuietly(account: string) {
  await enterGame(account);
  for (let second = 0; second < greeting; second++) {
    views().closeAllPopViews();
    await pass(1);
  }
}
