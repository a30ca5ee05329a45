/** Which target to try: one that is untried, or one on the way to a screen where something still is. */
import { TextInput } from '../../src/engine';
import { weighted } from './chance';
import { seen } from './diary';
import { forDevelopers, scrolls, type Target } from './eyes';
import type { Step } from './steps';
import { mayUseDeveloperPanels } from './world';

const timesTapped = new Map<string, number>();
/** The screen that a target opened. */
const leadsTo = new Map<string, string>();
/** The appeal of a screen's best target, when it showed last. */
const promise = new Map<string, number>();
/** For each family of targets that has shown: how many of them in a row have brought nothing new. */
const letdowns = new Map<string, number>();

/** The cells of a list are one family. */
const familyOf = (key: string) => key.replace(/ .*|\d+/g, '');
export const wayOut = /close|back|return|cancel|mask/i;

/** Takes in what a step has brought about. */
export function learn(step: Step, before: Target[], after: Target[]) {
  const { act, on } = step;
  // Now it may do what it couldn't do before.
  if (act === 'supply') timesTapped.delete(step.tapped);
  const [families, keys] = [letdowns.size, seen.offered.size];
  for (const { key, screen } of after) {
    seen.offered.add(key);
    promise.delete(screen);
    if (!letdowns.has(familyOf(key))) letdowns.set(familyOf(key), 0);
  }
  if (on) {
    seen.tapped.add(on);
    // What scrolls stays untried as long as more comes into sight.
    if (act !== 'drag' || seen.offered.size === keys) timesTapped.set(on, (timesTapped.get(on) ?? 0) + 1);
    letdowns.set(familyOf(on), letdowns.size > families ? 0 : (letdowns.get(familyOf(on)) ?? 0) + 1);
    const opened = after.findLast(one => !before.some(old => old.screen === one.screen));
    if (opened) leadsTo.set(on, opened.screen);
  }
  for (const one of after) promise.set(one.screen, Math.max(promise.get(one.screen) ?? 0, appeal(one)));
}

function appeal({ key, screen, node }: Target): number {
  const beyond = leadsTo.get(key) ?? '';
  if (!mayUseDeveloperPanels && forDevelopers.test(`${screen} ${key} ${beyond}`)) {
    return forDevelopers.test(screen) && wayOut.test(key) ? 1 : 0;
  }
  const times = timesTapped.get(key) ?? 0;
  const novelty = times ? 0.25 / (1 + times) : 1 / Math.sqrt(1 + (letdowns.get(familyOf(key)) ?? 0));
  // What a screen offers comes before leaving it, and leaving before tapping the same again and again.
  if (wayOut.test(key)) return 0.15;
  if (seen.closed.has(key) || /Login/.test(beyond)) return novelty / 10;
  // The city is several screens wide, and its houses lead far.
  if (screen === 'SceneMain' && scrolls(node)) return 3;
  const hope = (0.8 * (promise.get(beyond) ?? 0)) / (1 + times / 20);
  return Math.max(node instanceof TextInput ? 1.5 * novelty : novelty, hope);
}

/** The bars that lie on many screens count less than the screen itself. */
const isBar = /SystemBtnsView|MoneyViewUperPanel/;
const weightOf = (target: Target) => appeal(target) ** 2 * (isBar.test(target.screen) ? 0.2 : 1);

export function mostWanted(reachable: Target[]): Target | null {
  const wanted = reachable.filter(appeal);
  return wanted.length ? weighted(wanted, weightOf) : null;
}
