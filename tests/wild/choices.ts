/** What to do next: mostly what is still untried, and now and then some mischief. */
import { TextInput } from '../../src/engine';
import { PanelGMView } from '../../src/Modules/Login/View/PanelGMView';
import { tables } from '../../tables';
import { between, oneIn, oneOf, weighted } from './chance';
import { seen, state } from './diary';
import { forDevelopers, scrolls, type Target } from './eyes';
import type { Step } from './steps';
import { isLineSlow, loginView, mayUseDeveloperPanels, server } from './world';

const junk = [
  ...['', ' ', '0', '-1', '-99999', '1.5', '1e9', '99999999999999999999', '７', '5'],
  ...['晚风', '小鹿7', 'a', '😀👨‍👩‍👧', '\ud83d', '\u202eabc', '长'.repeat(300), 'W'.repeat(3000)],
  ...['<a href=wild>', '<img src=wild>', '<a b=wild>', '</font>', '&lt;', '{0}', '%s', '$&$`'],
  ...['a#b', 'a|b~c', '\\', '"\'', 'a\nb', '__proto__', 'toString'],
];

export const accounts = ['test'];

function someAccount(): string {
  if (oneIn(4)) accounts.push(`p${accounts.length}`);
  return oneIn(2) ? 'test' : oneOf(accounts.slice(-2));
}

const someGoods = () => (oneIn(2) ? Number(oneOf(Object.keys(server.rules.uses))) : oneOf(tables.goods).id);

/** The developers' commands that the server knows, but for those that no real day brings. */
const favours = [...PanelGMView.gmCmdList.values()]
  .map(line => line.split(/[:,]/))
  .filter(([command]) => command in server.rules.commands && !['time', 'kick', 'level'].includes(command))
  .map(([command, ...values]) => ({ command, values: values.map(Number) }));

const always = () => true;
const inGame = () => state.inGame;
const atLogin = () => !state.inGame && !!loginView();

/** What happens beside the screen: when it can, once in how many steps, and what. */
const events: [isPossible: () => boolean, rarity: number, step: () => Step][] = [
  [atLogin, 4, () => ({ act: 'login', account: someAccount(), rest: oneOf([2, 10, 60, 60]) })],
  [atLogin, 25, () => ({ act: 'enter' })],
  [inGame, 120, () => ({ act: 'compare' })],
  [isLineSlow, 12, () => ({ act: 'delay', replies: 0, files: 0 })],
  [always, 60, () => ({ act: 'delay', replies: oneOf([0, 100, 400, 1500, 8000]), files: oneOf([0, 200, 1000, 4000]) })],
  [always, 90, () => ({ act: 'cut', seconds: oneOf([0, 0, 0, 0, 5, 5, 40]) })],
  [always, 30, () => ({ act: 'wait', seconds: oneIn(15) ? between(60, 330) : between(1, 6) })],
  [always, 120, () => ({ act: 'sleep', seconds: oneOf([5, 20, 90, 400, 700, 7200]) })],
  [always, 300, () => ({ act: 'wake', hour: oneOf([0, 0, 5, between(1, 23)]) })],
  [inGame, 200, () => ({ act: 'leave' })],
  [inGame, 700, () => ({ act: 'kick', type: between(1, 4) })],
  [inGame, 70, () => ({ act: 'experience', amount: oneOf([50, 500, 5000, 100_000]) })],
  [inGame, 25, () => ({ act: 'favour', command: 'buy', values: [someGoods(), oneOf([1, 1, 1, 2, 20])] })],
  [inGame, 50, () => ({ act: 'favour', ...oneOf(favours) })],
];

const timesTapped = new Map<string, number>();
/** The screen that a target opened. */
const leadsTo = new Map<string, string>();
/** The screens on which something is still untried. */
const promising = new Set<string>();

/** Takes in what a step has brought about. */
export function learn({ on }: Step, before: Target[], after: Target[]) {
  if (on) {
    seen.tapped.add(on);
    timesTapped.set(on, (timesTapped.get(on) ?? 0) + 1);
    const opened = after.find(one => !before.some(old => old.screen === one.screen));
    if (opened) leadsTo.set(on, opened.screen);
  }
  for (const { screen } of after) promising.delete(screen);
  for (const { key, screen } of after) {
    seen.offered.add(key);
    if (!seen.tapped.has(key)) promising.add(screen);
  }
}

function appeal({ key, screen, node }: Target): number {
  const beyond = leadsTo.get(key) ?? '';
  if (!mayUseDeveloperPanels && forDevelopers.test(`${screen} ${key} ${beyond}`)) {
    return forDevelopers.test(screen) && /close/i.test(key) ? 100 : 0;
  }
  const times = timesTapped.get(key) ?? 0;
  const novelty = times ? 1 / (1 + times) : 4;
  const isDull = seen.closed.has(key) || /Login/.test(beyond);
  const hope = promising.has(beyond) ? 0.5 / Math.sqrt(times + 1) : 0;
  return novelty * (isDull ? 0.1 : 1) * (node instanceof TextInput ? 2 : 1) + hope;
}

function gesture(target: Target | null): Step {
  if (target?.node instanceof TextInput && !oneIn(6)) return { act: 'type', text: oneOf(junk), enter: oneIn(4) };
  if (oneIn(!target || scrolls(target.node) ? 1.5 : 14)) {
    const [far, near] = [between(-500, 500), between(-20, 20)];
    const by = oneIn(2) ? { x: near, y: far } : { x: far, y: near };
    return { act: 'drag', by, moves: between(2, 10), lost: oneIn(8) };
  }
  if (oneIn(7)) return { act: 'double', gap: between(0, 5) };
  return oneIn(16) ? { act: 'hold', held: between(20, 70) } : { act: 'tap' };
}

export function choose(reachable: Target[]): Step {
  const rest = oneOf([0, 1, 2, 4, 8, 8, 12, 12, 12, 20, 35]);
  const event = events.find(([isPossible, rarity]) => isPossible() && oneIn(rarity));
  if (event) return { rest, ...event[2]() };
  const wanted = reachable.filter(appeal);
  const target = wanted.length && !oneIn(15) ? weighted(wanted, appeal) : null;
  // The left edge of the login screen is for developers.
  const { x, y } = target ?? { x: between(50, 719), y: between(0, 1279) };
  return { ...gesture(target), on: target?.key, at: { x, y }, rest };
}
