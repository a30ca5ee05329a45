/** Plays the whole game for scenarios, with its real files: in Node without a screen, in a browser on the page. */
import { adapters, clock, files, Point, pointer, type Sprite, stage } from '../src/engine';
import { fresh } from '../src/engine/testing';
import * as game from '../src/game';
import { GameMain } from '../src/Modules/Common/GameMain';
import { LoginLoadingView } from '../src/Modules/Login/View/LoginLoadingView';

/** Brings the game from nothing to its first screen. From then on its time passes in `until` only. */
export async function startGame() {
  if (typeof document === 'undefined') {
    const { existsSync, readFileSync } = await import('node:fs');
    const read = (address: string) => {
      // A mini-game has its files elsewhere.
      const file = `.build/game/${address.split('?')[0].replace(files.base, '')}`;
      return existsSync(file) ? new Uint8Array(readFileSync(file)) : null;
    };
    fresh({ files: read });
  } else {
    adapters.time = () => 0;
    files.base = '/';
    // A small screen is soon drawn.
    document.body.style.cssText = 'width:180px;height:320px';
    document.head.append(
      Object.assign(document.createElement('style'), { textContent: 'canvas{display:none!important}' }),
    );
  }
  new GameMain(Promise.resolve(game));
  await until(() => LoginLoadingView.Instance);
}

/** Lets the game go on until something is so; files and pictures arrive meanwhile. */
export async function until(isSo: () => unknown, seconds = 30) {
  for (const end = clock.now + seconds * 1000; clock.now < end; ) {
    if (isSo()) return;
    // A browser draws when it has time.
    clock.step(33, false);
    await new Promise(next => setTimeout(next));
  }
  throw new Error(`Still not so after ${seconds} s: ${isSo}. On the screen: ${texts().join(' | ')}`);
}

/** Every node that shows, in the order of drawing. */
export function shown(node: Sprite = stage): Sprite[] {
  return node.visible ? [node, ...node.children.flatMap(shown)] : [];
}

/** Every text that shows. */
export const texts = (node?: Sprite) => shown(node).flatMap(one => (one as { text?: string }).text || []);

/** A finger on the middle of a node; whatever lies above takes the tap. */
export function touch(node: Sprite) {
  const { x, y } = node.toStage(new Point(node.width / 2, node.height / 2));
  pointer.down(x, y);
  pointer.up(x, y);
}
