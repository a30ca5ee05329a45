/*
 * Pins down the life of screens: the exact order of their calls and events, what is visible, and
 * which files and nodes remain. The fixture's screens write to a shared log, and `news` steps the
 * clock once and empties that log, so each check sees only what happened since the one before.
 * Because of that step, a call to `news` also lets pending loads finish, and moving one changes
 * the test.
 */
import { beforeEach, expect, test } from 'vitest';
import { bus, eventKey, getInstance, Singleton, tell } from '../../src/Common';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { scenes } from '../../src/Core/Scene/SceneManager';
import type { BaseView } from '../../src/Core/View/BaseView';
import { views } from '../../src/Core/View/UIManager';
import { Box, clock } from '../../src/engine';
import { TimerManager } from '../../src/Manager/TimerManager';
import { begin, held, loader, news, nodes, scene, view } from './fixture';

beforeEach(() => begin());

const show = (name: string) => [`${name}.show`, `shown ${name}`];
/**
 * The full log of a first opening, so `open('A')` stands for `A.init`, `A.show`, `shown A` and
 * `loaded A A`.
 */
const open = (name: string) => [`${name}.init`, ...show(name), `loaded ${name} ${name}`];

test('screens cover each other, come back and end in a fixed order', () => {
  const [A, B, C] = ['A', 'B', 'C'].map(name => view(name));
  scenes().joinScene(scene('City'), [1]);
  expect(news()).toEqual(['big cover', 'City.init 1', 'City.show', 'loaded City City', 'no cover']);
  views().OpenSceneMainUI(view('Main'));
  expect(news()).toEqual(['cover', 'no cover', ...open('Main')]);

  views().openView(A, [3, 'x']);
  // Asking again while A loads adds nothing: it starts once, with the parameters of the first
  // request.
  views().openView(A);
  expect(news()).toEqual([
    ...['cover', 'no cover', 'A.init 3,x', 'A.show 3,x', 'shown A', 'loaded A A'],
    ...['City.hide', 'Main.hide'],
  ]);
  // With `false` as the third argument no cover appears while the files load.
  views().openView(B, null, false);
  expect(news()).toEqual(['A.hide', ...open('B'), 'Main.hide']);
  // A still exists, so it shows with the new parameters but without another init, and without a
  // cover since nothing has to load.
  views().openView(A, [4]);
  expect(news()).toEqual(['B.hide', 'A.show 4', 'shown A', 'loaded A A']);
  const a = views().curView!;
  a.close();
  expect(news()).toEqual(['A.hide', ...show('B')]);
  // A was opened before and after B, so it lies on the stack below B as well and shows once more.
  views().closeView2(B);
  expect(news()).toEqual(['B.hide', ...show('A')]);
  expect([views().getView(A), views().curView]).toEqual([a, a]);
  // With the stack empty, the scene and the main UI come back, in this order.
  a.close();
  expect(news()).toEqual(['A.hide', 'City.show', ...show('Main')]);

  // B has closed before, so that its time is up first.
  clock.step(299_950);
  // A is still kept, so it needs no init. Opening it also ends its wait: of the two, only B is
  // disposed of during the next 1000 ms.
  views().openView(A);
  expect(news()).toEqual([...show('A'), 'loaded A A', 'City.hide', 'Main.hide']);
  clock.step(1000);
  views().openView(C, null, false);
  expect(news()).toEqual(['B.dispose', 'A.hide', ...open('C'), 'Main.hide']);
  views().closeAllOpenViews();
  // Closed screens are kept for about 300 seconds, so 301 are enough for A and C to end.
  clock.step(301_000);
  views().closeAllOpenViews(false);
  expect(news().slice(-2)).toEqual(['A.dispose', 'C.dispose']);
  expect(held()).toEqual({ City: 1, Main: 1 });
});

test('a view that opens another one while it opens is complete before it is covered', () => {
  const B = view('B');
  const A = view('A', ['A'], { onShow: () => views().openView(B) });
  // B is opened and closed first, so that it is ready and can show at once from within A's
  // `onShow`. Had it to load, it would come too late to disturb A.
  views().openView(B, null, false);
  news();
  views().curView!.close();
  news();
  views().openView(A, null, false);
  // A finishes with its `loaded` event before it hides, although B was asked for in the middle of
  // A's `onShow`.
  expect(news()).toEqual([...open('A'), 'A.hide', ...show('B'), 'loaded B B']);
  expect(views().openViewList.map(each => each.visible)).toEqual([false, true]);
});

test('what lies hidden on top of the stack can be opened again', () => {
  const [A, B] = ['A', 'B'].map(name => view(name));
  views().openView(A, null, false);
  news();
  views().openView(B, null, false);
  news();
  // With `false` the view beneath is not brought back, so A is on top of the stack but hidden, and
  // there is no current view.
  views().curView!.close(false);
  expect([news(), views().curView]).toEqual([['B.hide'], null]);
  views().openView(A, [5]);
  expect(news()).toEqual(['A.show 5', 'shown A', 'loaded A A']);
  // A was on top already and is not put on the stack a second time.
  expect(views().getOpenListLength()).toBe(1);
});

/**
 * The ways to bring up a screen. Each key becomes part of a test title.
 */
const ways: Record<string, (cls: any) => void> = {
  view: cls => views().openView(cls, null, false),
  'pop-up': cls => views().popView(cls),
  child: cls => views().addChildView(cls, views().curView!, null, false),
  message: cls => views().showMessageUI(cls),
  'gift effect': cls => views().showWebCastEffectUI(cls),
};

test.each(Object.keys(ways).flatMap(way => [[way, 'onInit'] as const, [way, 'onShow'] as const]))(
  'a %s that closes itself in %s never appears',
  (way, step) => {
    // Gives the child way a parent, and shows that the view beneath is not disturbed.
    views().openView(view('Below'), null, false);
    news();
    const before = nodes();
    // Shares the file of the view below, so the last check also proves that only this screen's own
    // hold on it is returned.
    ways[way](view('A', ['A', 'Below'], { [step]: (a: BaseView) => a.close() }));
    const calls = news();
    expect(calls.filter(call => /shown A|loaded/.test(call))).toEqual([]);
    // Disposed of exactly once and right away, without the long wait of a screen that has been
    // shown.
    expect(calls.filter(call => call === 'A.dispose')).toEqual(['A.dispose']);
    expect(views().curView!.visible).toBe(true);
    expect(nodes()).toBe(before);
    expect(held()).toEqual({ Below: 1 });
  },
);

test('what ends takes its listeners, timers and parts with it, and ends once', () => {
  const heard: string[] = [];
  const Part = view('Part');
  const A = view('A', ['A', 'Part'], {
    onInit(a) {
      bus().on(eventKey('news'), a, () => heard.push('bus'));
      a.timer.every(100, a, () => heard.push('timer'));
      getInstance(TimerManager).SetTimer(() => heard.push('manager'), 0.1, a);
      views().addChildView(Part, a, null, false);
    },
    // Closes itself again while it ends, which must not make it end twice.
    onDispose: a => a.close(),
  });
  // `begin` does not renew this singleton, so a new one is made and started for the current game.
  Singleton.remove(TimerManager);
  getInstance(TimerManager).Init();
  views().popView(A);
  news();
  clock.run(200);
  tell(eventKey('news'));
  expect(new Set(heard)).toEqual(new Set(['bus', 'timer', 'manager']));
  // `Part` is held twice, by A, which lists it among its files, and by the child view.
  expect(held()).toEqual({ A: 1, Part: 2 });
  news();
  views().popViewList[0].close();
  heard.length = 0;
  // Null must be accepted without an error.
  views().releaseView(null);
  clock.run(200);
  tell(eventKey('news'));
  // The child ends before its parent. A closed pop-up does not wait 300 seconds as the screens of
  // the stack do.
  expect(news()).toEqual(['A.hide', 'Part.dispose', 'A.dispose']);
  expect(heard).toEqual([]);
  expect(held()).toEqual({});
});

test('what nobody waits for any more is dropped, and gives its files back', () => {
  const [A, B, Main, Other] = ['A', 'B', 'Main', 'Other'].map(name => view(name));
  // The same class on two ways at once: one of them comes.
  views().popView(A);
  views().openView(A);
  views().addChildView(A, LayerManager.UIPop);
  // The pop-up was asked for first and wins. The log holds a single opening and no cover, so the
  // later requests were dropped.
  expect(news()).toEqual(open('A'));
  views().closeAllPopViews();

  views().OpenSceneMainUI(Main);
  views().OpenSceneMainUI(Other);
  const parent = new Box();
  views().addChildView(B, parent, null, false);
  // B is still loading for this parent. With the parent gone it must not start, and its files go
  // back.
  parent.destroy();
  expect(news().filter(call => /init/.test(call))).toEqual(['Other.init']);
  expect(held()).toEqual({ Other: 1 });

  // Back to the login screen, which was itself on its way.
  views().openView(A, null, false);
  views().showMessageUI(view('Letter'));
  news();
  // A stays on the stack, hidden, so the clean-up meets a kept view, a message, and B and the city
  // still loading.
  views().curView!.close(false);
  views().openView(B, [1]);
  scenes().joinScene(scene('City'));
  views().closeAllViews(false);
  views().CleanMainUI();
  views().CleanData();
  // Must not be mistaken for the request that was just dropped: B starts once, with 2 and not 1.
  views().openView(B, [2]);
  expect(news().filter(call => /init|dispose/.test(call))).toEqual([
    'Other.dispose',
    'A.dispose',
    'Letter.dispose',
    'B.init 2',
  ]);
  expect(held()).toEqual({ B: 1 });
});

test('a pop-up that was closed while it loaded never comes, and the next one does', () => {
  const A = view('A');
  views().popView(A, [1]);
  views().closeView2(A);
  // The closing before it cancels only the first request, not later ones for the same class.
  views().popView(A, [2]);
  expect(news().filter(call => /init/.test(call))).toEqual(['A.init 2']);
  expect(held()).toEqual({ A: 1 });
});

test('a new scene takes over what it shares with the old one', () => {
  const atlas = 'res/atlas/Shared.atlas';
  scenes().joinScene(scene('Old', ['Shared', 'Old']), null, false);
  news();
  const loaded = loader().getRes(atlas);
  // A stray node in the scene layer, which joining the next scene has to remove.
  LayerManager.Scene.addChild(new (view('Beside'))());
  scenes().joinScene(scene('New', ['New', 'Shared']), [1]);
  expect(news()).toEqual([
    'big cover',
    'Old.hide',
    'Old.dispose',
    'New.init 1',
    'New.show',
    'loaded New New',
    'no cover',
  ]);
  expect(loaded).not.toBeNull();
  // The same object as before, so the shared file was not thrown away and loaded again between the
  // two scenes.
  expect(loader().getRes(atlas)).toBe(loaded);
  expect(loader().getRes('res/atlas/Old.atlas')).toBeNull();
  expect(held()).toEqual({ New: 1, Shared: 1 });
  expect(LayerManager.Scene.children).toEqual([scenes().curScene]);

  const Empty = scene('Empty', []);
  scenes().joinScene(Empty, null, false);
  // A scene without files is current at once, without a step of the clock.
  expect([scenes().isCurrentScene(Empty), held()]).toEqual([true, {}]);
});

test('a view is active only while it shows, and so is what lies on it', () => {
  const [A, B, Part] = ['A', 'B', 'Part'].map(name => view(name));
  views().openView(A);
  news();
  const a = views().getView(A)!;
  // Added as a plain child and not through `views()`, so its state can only follow from its
  // parent.
  const part = a.addChild(new Part());
  const active = () => [a.IsActive(), part.IsActive()];
  expect(active()).toEqual([true, true]);
  views().openView(B);
  news();
  expect(active()).toEqual([false, false]);
  views().closeView2(B);
  expect(active()).toEqual([true, true]);
  a.close();
  // Closed, A is still on the display list for later use, so being displayed is not enough to be
  // active.
  expect([a.displayed, ...active()]).toEqual([true, false, false]);
});
