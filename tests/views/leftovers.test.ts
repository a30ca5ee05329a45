/*
 * Opens each ordinary screen as a pop-up in a running game and checks that repeated visits do not
 * pile up nodes, timers, listeners or files. The game starts once, with a server and a login, and
 * then moves to an empty scene, so all cases share its state. Each case visits its screen twice,
 * takes stock with `holdings`, does the same again and compares the two counts.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { bus } from '../../src/Common';
import { BaseScene } from '../../src/Core/Scene/BaseScene';
import { scenes } from '../../src/Core/Scene/SceneManager';
import { BaseView } from '../../src/Core/View/BaseView';
import { views } from '../../src/Core/View/UIManager';
import { clock, files, stage } from '../../src/engine';
import { countTimers } from '../../src/engine/testing';
import { EmptyScene } from '../../src/Modules/Scene/EmptyScene';
import { logIn, startAt } from '../entry';
import { until } from '../game';
import { loader, nodes } from './fixture';

const modules = import.meta.glob<Record<string, any>>('../../src/Modules/*/View/*.ts', { eager: true });
/** These don't open and close as other screens do. */
const others = /Login|CreateRole|PanelMainUI|EnterLoading/;
const screens = Object.entries(modules).flatMap(([path, members]) => {
  const name = path.replace(/^.*\/|\.ts$/g, '');
  const kind = members[name]?.prototype;
  // Only an export named like its file counts, and its class must derive from `BaseView`, which
  // leaves out helpers such as list rows.
  const isScreen = kind instanceof BaseView && !(kind instanceof BaseScene) && !others.test(name);
  return isScreen ? [[name, members[name]] as const] : [];
});

/** What is in use, effects aside: their pictures stay. */
function holdings() {
  const counts = loader().urlCounter.getCounterMap().getEntrys();
  const listeners = [bus(), stage].flatMap(events => [...(events.$listeners?.values() ?? [])].flat());
  // The counts are compared by key, so a new kind of holding needs only another entry here.
  return {
    nodes: nodes(),
    timers: countTimers(),
    listeners: listeners.length,
    files: counts.reduce((sum, { key, value }) => sum + (key.includes('/Animation/') ? 0 : value), 0),
  };
}

/** Screens that miss what they are usually opened with may complain, but leave nothing either. */
async function pass(frames: number) {
  for (let i = 0; i < frames; i++) {
    try {
      clock.step();
    } catch {}
    // Gives promises and other waiting callbacks a turn between two frames. Without it the frames
    // would run in one go and answers could not come in.
    await new Promise(setImmediate);
  }
}

/** What arrives after a visit would count for the next one. */
async function loadAll() {
  // The limit of 300 frames keeps a file that never arrives from hanging the test.
  for (let i = 0; files.$isBusy && i < 300; i++) await pass(1);
}

beforeAll(async () => {
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  const server = new GameServer();
  await startAt(server);
  // Viewers and income would change what is on the screen meanwhile.
  Object.defineProperty(server.roleOf('test'), 'isOnAir', { get: () => false, set() {} });
  await logIn('test');
  // The main UI has to be there before it can be cleaned away. The frames after it let the start
  // settle, so that late arrivals do not count for the first screen.
  await until(() => views().mainUIView);
  await pass(100);
  scenes().joinScene(EmptyScene);
  views().CleanMainUI();
});

test.for(screens)('whatever %s takes, it gives back', async ([, cls]) => {
  function leave() {
    views().closeAllPopViews();
    views().closeAllOpenViews();
  }
  async function visit(stay: () => Promise<void>) {
    views().popView(cls);
    await stay();
    // Leaves twice: what finishes loading after the first time may have put something on the
    // screen again.
    leave();
    await loadAll();
    leave();
    await pass(3);
  }
  async function afterLongAndShortVisit(): Promise<Record<string, number>> {
    // The long visit lets the screen load fully. The short one leaves after three frames, when
    // files may still be on their way.
    await visit(() => pass(12).then(loadAll));
    await visit(() => pass(3));
    return holdings();
  }

  // The first round may fill caches that rightly stay, so only growth from the first to the second
  // round counts.
  const early = await afterLongAndShortVisit();
  const late = await afterLongAndShortVisit();
  const grown = Object.keys(early).filter(kind => late[kind] > early[kind]);
  // Comparing texts makes a failure readable: 12 timers that became 13 show as "12 to 13 timers".
  // A count that shrinks is fine.
  expect(grown.map(kind => `${early[kind]} to ${late[kind]} ${kind}`)).toEqual([]);
});
