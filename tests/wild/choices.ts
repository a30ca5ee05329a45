/** What to do next: mostly what is still untried, and now and then some mischief. */
import { TextInput } from '../../src/engine';
import { PanelGMView } from '../../src/Modules/Login/View/PanelGMView';
import { tables } from '../../tables';
import { between, job, oneIn, oneOf } from './chance';
import { mostWanted, wayOut } from './curiosity';
import { state } from './diary';
import { scrolls, type Target } from './eyes';
import { levels } from './roles';
import type { Step } from './steps';
import { isLineSlow, loginView, server } from './world';

/**
 * Among these are a fullwidth digit, half a surrogate pair, a right-to-left override, markup,
 * names that plain objects inherit, and '$&$`', which String.replace expands when it stands in a
 * replacement text.
 */
const junk = [
  ...['', ' ', '0', '-1', '-99999', '1.5', '1e9', '99999999999999999999', '７', '5'],
  ...['晚风', '小鹿7', 'a', '😀👨‍👩‍👧', '\ud83d', '\u202eabc', '长'.repeat(300), 'W'.repeat(3000)],
  ...['<a href=wild>', '<img src=wild>', '<a b=wild>', '</font>', '&lt;', '{0}', '%s', '$&$`'],
  ...['a#b', 'a|b~c', '\\', '"\'', 'a\nb', '__proto__', 'toString'],
];

/**
 * The first entry has no number, so the length before a push is the next free one: p1, then p2. No
 * name is made twice in a round.
 */
const accounts = ['test'];

function newAccount(): string {
  accounts.push(`p${accounts.length}`);
  return accounts[accounts.length - 1];
}

/**
 * Only a new account may get a level, because grow works on roles that have never logged in.
 * Otherwise it is 'test' in at least half of the cases, or else one of the two newest accounts.
 */
function someLogin(): Step {
  const rest = oneOf([2, 10, 60, 60]);
  if (oneIn(3)) return { act: 'login', account: newAccount(), level: oneIn(2) ? oneOf(levels) : undefined, rest };
  return { act: 'login', account: oneIn(2) ? 'test' : oneOf(accounts.slice(-2)), rest };
}

const minutesOfWeek = 7 * 24 * 60;

/** A round begins at a preview, or at any time of the week with the role that its seed says. */
export function opening(): Step[] {
  if (job.preview) return [{ act: 'preview', name: job.preview }];
  // Parity and the remainder by 5 are independent, so ten seeds in a row cover both accounts with
  // and without a level: 7 gives 'test' with one, 10 gives p1 without.
  const account = job.seed % 2 ? 'test' : newAccount();
  const level = job.seed % 5 > 1 ? oneOf(levels) : undefined;
  return [
    { act: 'start', minutes: between(0, minutesOfWeek) },
    { act: 'login', account, level, rest: 60 },
  ];
}

const someGoods = () => (oneIn(2) ? Number(oneOf(Object.keys(server.rules.uses))) : oneOf(tables.goods).id);

/** The developers' commands that the server knows, but for those that no real day brings. */
const favours = () =>
  [...PanelGMView.gmCmdList.values()]
    .map(line => line.split(/[:,]/))
    .filter(([command]) => command in server.rules.commands && !['time', 'kick', 'level'].includes(command))
    .map(([command, ...values]) => ({ command, values: values.map(Number) }));

const always = () => true;
const inGame = () => state.inGame;
/**
 * Not the mere opposite of inGame: with no role in the game and no login view, both are false.
 */
const atLogin = () => !state.inGame && !!loginView();

/** What happens beside the screen: when it can, once in how many steps, and what. */
const events: [isPossible: () => boolean, rarity: number, step: () => Step][] = [
  [atLogin, 4, someLogin],
  [atLogin, 25, () => ({ act: 'enter' })],
  [inGame, 120, () => ({ act: 'compare' })],
  [isLineSlow, 12, () => ({ act: 'delay', replies: 0, files: 0 })],
  [always, 60, () => ({ act: 'delay', replies: oneOf([0, 100, 400, 1500, 8000]), files: oneOf([0, 200, 1000, 4000]) })],
  [always, 90, () => ({ act: 'cut', seconds: oneOf([0, 0, 0, 0, 5, 5, 40]) })],
  [always, 30, () => ({ act: 'wait', seconds: oneIn(15) ? between(60, 330) : between(1, 6) })],
  [always, 700, () => ({ act: 'restart' })],
  [inGame, 150, () => ({ act: 'echo' })],
  [always, 120, () => ({ act: 'sleep', seconds: oneOf([5, 20, 90, 400, 700, 7200]) })],
  [always, 300, () => ({ act: 'wake', hour: oneOf([0, 0, 5, between(1, 23)]) })],
  [inGame, 400, () => ({ act: 'leave' })],
  [() => inGame() && isLineSlow(), 100, () => ({ act: 'leave' })],
  [inGame, 700, () => ({ act: 'kick', type: between(1, 4) })],
  [inGame, 70, () => ({ act: 'experience', amount: oneOf([50, 500, 5000, 100_000]) })],
  [() => inGame() && !!state.lacking.tapped, 4, () => ({ act: 'supply', ...state.lacking })],
  [inGame, 25, () => ({ act: 'favour', command: 'buy', values: [someGoods(), oneOf([1, 1, 1, 2, 20])] })],
  [inGame, 50, () => ({ act: 'favour', ...oneOf(favours()) })],
];

/** Mostly the way in which a target scrolls. */
function isUpright(target: Target | null): boolean {
  const bars = target && scrolls(target.node) ? target.node.$bars : [];
  // Without bars the length is 0 and a coin decides. With a single upright bar the answer is true
  // in 11 of 12 cases: 5/6 by the bar, and half of the remaining sixth.
  return bars.length && !oneIn(6) ? oneOf(bars).isVertical : oneIn(2);
}

/**
 * The cases are tried in turn, so a chance applies only to what the earlier ones left over. An
 * ordinary button gets a plain tap in about 73 of 100 cases: 59/60 · 13/14 · 6/7 · 15/16.
 */
function gesture(target: Target | null): Step {
  if (target && oneIn(wayOut.test(target.key) ? 4 : 60)) return { act: 'linger' };
  if (target?.node instanceof TextInput && !oneIn(6)) return { act: 'type', text: oneOf(junk), enter: oneIn(4) };
  // A value of 1.5 means two times in three, since oneIn compares with 1 / times.
  if (oneIn(!target || scrolls(target.node) ? 1.5 : 14)) {
    const [far, near] = [between(-500, 500), between(-20, 20)];
    const by = isUpright(target) ? { x: near, y: far } : { x: far, y: near };
    return { act: 'drag', by, moves: between(2, 10), lost: oneIn(8) };
  }
  if (oneIn(7)) return { act: 'double', gap: between(0, 5) };
  return oneIn(16) ? { act: 'hold', held: between(20, 70) } : { act: 'tap' };
}

export function choose(reachable: Target[]): Step {
  const rest = oneOf([0, 1, 2, 4, 8, 8, 12, 12, 12, 20, 35]);
  // The first hit in the order of the table wins, and an impossible event draws no random number.
  const event = events.find(([isPossible, rarity]) => isPossible() && oneIn(rarity));
  // The event's own fields come last, so the rest that a login sets replaces the one drawn here.
  if (event) return { rest, ...event[2]() };
  const target = oneIn(15) ? null : mostWanted(reachable);
  // The left edge of the login screen is for developers.
  const { x, y } = target ?? { x: between(50, 719), y: between(0, 1279) };
  // For a touch at a bare point, `on` is undefined and drops out of the JSON, so play aims at the
  // coordinates alone.
  return { ...gesture(target), on: target?.key, at: { x, y }, rest };
}
