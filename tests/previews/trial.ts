/** Opens one preview without a screen, and leaves the game again. Each trial has a copy of the game of its own. */
import { format } from 'node:util';
import { bus, getInstance } from '../../src/Common';
import { Loader } from '../../src/Core/Loader/Loader';
import { BaseView } from '../../src/Core/View/BaseView';
import { shown } from '../../src/dev/play';
import { isExcused } from '../../src/dev/preview/excused';
import { slipsOnScreen } from '../../src/dev/preview/flaws';
import { leavePreview, previewNames, showPreview } from '../../src/dev/preview/run';
import { Sprite, stage } from '../../src/engine';
import { fresh, timerCallers } from '../../src/engine/testing';
import { PanelLoginView } from '../../src/Modules/Login/View/PanelLoginView';
import * as ui from '../../src/ui';
import { readBuilt } from '../builtFiles';

export interface Outcome {
  complaints: string[];
  /** The layouts that it shows: "Mail/Panel_Mail". */
  layouts: string[];
}

export { previewNames };

/**
 * Looks at the preview while it is open and again after leaving. Layouts and flaws must be read
 * before leavePreview takes the preview away, and leftovers only after it. An error at any of
 * these steps becomes one more complaint beside those already gathered, so the caller still gets
 * an outcome.
 */
export async function tryPreview(name: string): Promise<Outcome> {
  const outcome: Outcome = { complaints: [], layouts: [] };
  const complain = (...values: unknown[]) => void outcome.complaints.push(format(...values));
  Object.assign(console, { log() {}, warn: complain, error: complain });
  fresh({ files: readBuilt });
  try {
    let heldBefore: string[] = [];
    // Groups already held when showPreview calls back are not blamed on the preview later.
    await showPreview(name, () => {
      heldBefore = heldGroups();
    });
    outcome.layouts = layoutsShown();
    outcome.complaints.push(...slipsOnScreen());
    await leavePreview();
    outcome.complaints.push(...leftovers(heldBefore));
  } catch (error) {
    complain(error);
  }
  return { ...outcome, complaints: outcome.complaints.filter(text => !isExcused(text)) };
}

/**
 * Matches by instanceof, so a view derived from a layout class counts as showing that layout. The
 * ending "UI" is cut off: Panel_MailUI in the module Mail gives "Mail/Panel_Mail".
 */
function layoutsShown(): string[] {
  const nodes = shown();
  return Object.entries(ui).flatMap(([module, members]) =>
    Object.entries(members)
      .filter(([, kind]) => typeof kind === 'function' && nodes.some(node => node instanceof kind))
      .map(([name]) => `${module}/${name.replace(/UI$/, '')}`),
  );
}

function leftovers(heldBefore: string[]): string[] {
  // Only sprites that are off the stage are reported. Callers of other kinds may keep their timers
  // and listeners.
  const isOffStage = (caller: unknown): caller is Sprite => caller instanceof Sprite && !caller.displayed;
  const listeners = [bus(), stage].flatMap(events =>
    [...(events.$listeners ?? [])].flatMap(([type, entries]) => entries.map(({ caller }) => ({ type, caller }))),
  );
  // The login view may stay on the stage after leaving, so it is no leftover.
  const views = shown().filter(node => node instanceof BaseView && !(node instanceof PanelLoginView));
  return [
    ...timerCallers().flatMap(caller => (isOffStage(caller) ? `a timer of ${nameOf(caller)}` : [])),
    ...listeners.flatMap(({ type, caller }) => (isOffStage(caller) ? `${nameOf(caller)} listening for ${type}` : [])),
    ...views.map(view => `${nameOf(view)} on the screen`),
    ...heldGroups().flatMap(group =>
      heldBefore.includes(group) ? [] : `the files ${getInstance(Loader).group2Url.get(group)}`,
    ),
  ].map(what => `left behind: ${what}`);
}

const nameOf = (node: Sprite) => node.constructor.name;

/** The loads that no view on the stage answers for. Single pictures, effects and music have keepers of their own. */
function heldGroups(): string[] {
  // A load belongs to a view when its group is the view's class name. Nodes that are no views add
  // false to the set, which equals no group.
  const owned = new Set<unknown>();
  stage.forEachChildren(node => owned.add(node instanceof BaseView && node.className));
  const counts = getInstance(Loader).groupCounter.getCounterMap().getEntrys();
  const groups = counts.flatMap(({ key, value }) => (value > 0 ? String(key) : []));
  return groups.filter(group => !owned.has(group) && !group.startsWith('res/'));
}
