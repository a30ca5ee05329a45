/** Finds the previews, and brings the game from nothing to the state of one. A game shows one preview in its life. */
import { MemoryDoor } from '../../../server/door';
import { GameServer } from '../../../server/GameServer';
import * as game from '../../game';
import { GameMain } from '../../Modules/Common/GameMain';
import { PanelLoginView } from '../../Modules/Login/View/PanelLoginView';
import { enterGame, readyRole, type Visit } from '../entry';
import { pass, see } from '../play';
import { type Preview, views } from '.';
import { holdWorld, seedChance } from './world';

const sources = import.meta.glob<{ default: Record<string, Preview> }>('../previews/*.ts');
const sourceOf = (feature: string) => sources[`../previews/${feature}.ts`];
const allFeatures = Object.keys(sources).map(path => path.replace(/^.*\/|\.ts$/g, ''));

/** Seconds for a window to spring up and its contents to come. */
const settling = 1;
const greeting = 4;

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

/** Afterwards time stands still. `onReady` runs when the preview's own steps begin. */
export async function showPreview(name: string, onReady?: (visit: Visit) => void) {
  holdWorld();
  const [feature, state] = name.split('.');
  const { as = 'sample', before, show, after = settling } = (await sourceOf(feature)()).default[state];
  const server = new GameServer();
  const visit = {
    server,
    role: readyRole(server, as === 'sample' ? 'test' : 'newcomer'),
    door: new MemoryDoor(server),
  };
  await before?.(visit);
  new GameMain(Promise.resolve(game));
  if (as === 'nobody') await see(PanelLoginView);
  else await enterQuietly(visit.role.account);
  onReady?.(visit);
  seedChance();
  await show(visit);
  await pass(after);
}

/** Sees off the windows and tips that greet a player. */
async function enterQuietly(account: string) {
  await enterGame(account);
  for (let second = 0; second < greeting; second++) {
    views().closeAllPopViews();
    await pass(1);
  }
}
