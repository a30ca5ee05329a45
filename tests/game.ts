/** Plays the whole game for scenarios, with its real files: in Node without a screen, in a browser on the page. */
import { takeClock, until } from '../src/dev/play';
import { deliverInOrder, filesCome } from '../src/dev/preview/world';
import { adapters, files, pointer } from '../src/engine';
import { fresh, resetClock, testDate } from '../src/engine/testing';
import * as game from '../src/game';
import { GameMain } from '../src/Modules/Common/start/GameMain';
import { LoginLoadingView } from '../src/Modules/Login/View/LoginLoadingView';

export * from '../src/dev/play';

/** Brings the game from nothing to its first screen, always at the same date. Its time passes in the steps only. */
export async function startGame() {
  if (typeof document === 'undefined') {
    fresh({ files: (await import('./builtFiles')).readBuilt });
    // A timer would sleep in every frame, and on a busy machine for long.
    takeClock({ breathe: () => new Promise(setImmediate) });
  } else {
    resetClock(testDate);
    pointer.$reset();
    adapters.time = () => 0;
    files.base = '/';
    // A small screen is soon drawn.
    document.body.style.cssText = 'width:180px;height:320px';
    document.head.append(
      Object.assign(document.createElement('style'), { textContent: 'canvas{display:none!important}' }),
    );
    takeClock();
  }
  new GameMain(Promise.resolve(game));
  await until(() => LoginLoadingView.Instance);
}

/** In a browser, the game's time stands while files are on their way: a long scenario goes alike on every machine. */
export function waitForFiles() {
  if (typeof document === 'undefined') return;
  deliverInOrder();
  takeClock({ breathe: () => filesCome().then(() => new Promise(next => setTimeout(next))) });
}
