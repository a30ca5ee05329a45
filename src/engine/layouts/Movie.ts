import { call, type Fn } from '../base/events';
import { files } from '../files/files';
import { Box } from '../nodes/Box';
import { buildLayout, type LayoutNode } from './buildLayout';
import type { Timeline } from './Timeline';

/** Shows a layout with animations of its own (".ani" files) and plays them. Event 'complete' after every pass. */
export class Movie extends Box {
  declare readonly $events: Box['$events'] & { complete: [] };

  #data: LayoutNode | null = null;
  #timelines: Timeline[] = [];
  #load = 0;

  /** Setting it builds the nodes anew. */
  get data(): LayoutNode {
    return this.#data!;
  }
  set data(data: LayoutNode) {
    this.stop();
    this.#data = data ?? null;
    for (const child of this.children.slice()) child.destroy();
    // The file's own names stay its own: they are no members of this node.
    this.#timelines = data ? buildLayout(this, data, {}) : [];
    // They all run at one time; the longest tells when a pass is over.
    const longest = this.#timelines.reduce<Timeline | null>((a, b) => (a && a.length >= b.length ? a : b), null);
    longest?.on('complete', this, this.event, ['complete']);
  }

  /** `done` runs when it is there, or couldn't be had. What a newer load overtakes is dropped. */
  load(url: string, done?: Fn) {
    const turn = ++this.#load;
    files.load(url, {
      kind: 'json',
      done: data => {
        if (turn !== this.#load || this.destroyed) return;
        this.data = data;
        call(done);
      },
    });
  }

  /** `start` is the first frame. */
  play(start = 0, loop = false) {
    for (const timeline of this.#timelines) timeline.play(start, loop);
  }

  stop() {
    for (const timeline of this.#timelines) timeline.stop();
  }
}
