/*
 * Plays a hundred random games in which screens, pop-ups, child views, scenes and main UIs open
 * and close while files come late or get lost. One seeded roll makes all choices, so a run can be
 * repeated. Each game first acts wildly, also from within the steps of its views, then lets the
 * files arrive, closes what is left and compares nodes, files, timers and listeners with an empty
 * game. `done` collects the actions: `play` empties it, and the test prints it when a check fails.
 */
import { expect, onTestFailed, test, vi } from 'vitest';
import { bus, eventKey, tell } from '../../src/Common';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { scenes } from '../../src/Core/Scene/SceneManager';
import type { BaseView } from '../../src/Core/View/BaseView';
import { views } from '../../src/Core/View/UIManager';
import { Box, clock } from '../../src/engine';
import { answer } from '../../src/engine/testing';
import { begin, type Doing, dice, held, loader, news, nodes, scene, view } from './fixture';

/** What was done in the current game. */
let done: string[] = [];

/** Opens and closes whatever comes to mind, also from within the screens, while files come late or never. */
function play(roll: (max: number) => number) {
  // An empty source replaces the default one that has every file, so that `serve` decides when an
  // answer comes.
  begin({});
  const room = LayerManager.UIPop.addChild(new Box());
  // Counted with `room` already on the stage, so `room` is not part of the difference at the end.
  const empty = nodes();
  done = [];
  const all: BaseView[] = [];
  let ticks = 0;
  let depth = 0;
  let isWild = true;

  const steps = ['onInit', 'onShow', 'onHide', 'onDispose'] as const;
  const doing: Doing = {};
  for (const step of steps) {
    doing[step] = view => {
      if (step === 'onInit') {
        all.push(view);
        // The timer and the listener belong to the view. If one outlived it, `ticks` would still
        // grow at the end of the game.
        view.timer.every(30, view, () => ticks++);
        bus().on(eventKey('news'), view, () => ticks++);
      }
      // A step acts in about one of eight cases. The depth limit stops chains in which closing
      // opens and opening closes: actions nest four deep at most.
      if (!isWild || depth > 3 || roll(8)) return;
      depth++;
      done.push(`in ${step} of ${all.indexOf(view)}`);
      act(view);
      depth--;
    };
  }
  const screens = ['A', 'B', 'C'].map(name => view(name, [name, 'Common'], doing));
  screens.push(view('D', [], doing));
  const places = ['S', 'T'].map(name => scene(name, [name, 'Common'], doing));
  const mainUIs = ['M', 'N'].map(name => view(name, [name, 'Common'], doing));

  function act(own?: BaseView) {
    const screen = screens[roll(4)];
    // Half of the actions from within a step hit the very view that is in that step. Before the
    // first view exists, `some` is undefined and the actions must cope with it.
    const some = own && roll(2) ? own : all[roll(all.length || 1)];
    const parent = some?.destroyed === false ? some : room;
    const actions: Record<string, () => void> = {
      open: () => views().openView(screen, null, !!roll(2)),
      'open again': () => views().openView(screen),
      pop: () => views().popView(screen),
      add: () => views().addChildView(screen, parent, null, !!roll(2)),
      tell: () => views().showMessageUI(screen),
      celebrate: () => views().showWebCastEffectUI(screen),
      close: () => some?.close(),
      'close again': () => some?.close(),
      'close what covers': () => views().curView?.close(),
      forget: () => views().openViewList.includes(some) && views().closeView3(some),
      'close by class': () => views().closeView2(screen),
      'close all': () => views().closeAllOpenViews(),
      'close pop-ups': () => views().closeAllPopViews(),
      join: () => scenes().joinScene(places[roll(2)]),
      'join main UI': () => views().OpenSceneMainUI(mainUIs[roll(2)]),
    };
    const names = Object.keys(actions);
    const name = names[roll(names.length)];
    // Noted before the action runs, so that an action that throws is the last one in the list.
    done.push(`${name} ${screens.indexOf(screen)} ${all.indexOf(some)}`);
    actions[name]();
  }

  const serve = (isLast: boolean) => {
    for (const file of 'A B C S T M N Common'.split(' ')) {
      // Before the final rounds a file is left out two times in three, and one in ten of the
      // others loses its atlas.
      if (!isLast && roll(3)) continue;
      const isLost = !isLast && roll(10) === 0;
      answer(`res/atlas/${file}.atlas`, isLost ? null : { frames: {}, meta: { image: `${file}.png` } });
      answer(`res/atlas/${file}.png`, { width: 8, height: 8 });
    }
    // Now and then 301 seconds pass at once, long enough for closed screens that are kept for
    // reuse to be disposed of.
    clock.step(roll(12) ? 33 : 301_000);
  };
  const shown = () => LayerManager.UIView.children.filter(child => child.visible);

  for (let i = 0; i < 20; i++) {
    act();
    if (roll(2)) serve(false);
    // Only the top of the stack may be visible, and nothing at all when there is no current view.
    expect(shown()).toEqual(views().curView ? [views().openViewList.at(-1)] : []);
    expect(views().curView ?? scenes().curScene?.visible ?? true).toBeTruthy();
  }
  // From here on the steps no longer act, or the clean-up would keep opening new screens.
  isWild = false;
  // Several rounds, because one answer can lead to the next request, as an atlas leads to its
  // picture.
  for (let i = 0; i < 5; i++) serve(true);
  expect([loader().isLoading(), views().loadingView]).toEqual([false, null]);

  views().closeAllViews(false);
  views().CleanMainUI();
  views().CleanData();
  // Closing changes `children`, hence the copy.
  for (const view of room.children.slice() as BaseView[]) view.close();
  scenes().joinScene(scene('Empty', []));
  // Lets pending work finish before the count restarts. The 1000 ms that follow would make a
  // surviving 30 ms timer tick.
  clock.step();
  ticks = 0;
  clock.step(1000);
  tell(eventKey('news'));
  expect(held()).toEqual({});
  // The one node more than at the start is the empty scene.
  expect(nodes() - empty).toBe(1);
  expect(ticks).toBe(0);
  news();
}

test('in whatever order screens open and close, one shows and nothing stays behind', () => {
  for (const method of ['warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  onTestFailed(() => console.log(done.join('\n')));
  const roll = dice(5);
  for (let round = 0; round < 100; round++) play(roll);
});
