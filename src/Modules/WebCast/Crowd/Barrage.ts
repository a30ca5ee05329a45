import { type Sprite, set, Tween } from '../../../engine';
import type { Lanes } from './lanes';

export interface Flight {
  layer: Sprite;
  /** From which x to which; by default it starts at the right edge of the stage. */
  from?: number;
  to: number;
  /** May depend on the height of its lane: lines of one pace never run into each other. */
  ms: number | ((lane: number) => number);
  /** In place of `park`, which it then calls when it is done with the line. */
  onArrival?: () => void;
}

/** More can't be read; they come all at once when the game has been out of sight. */
const mostInTheAir = 100;

/**
 * Flies lines across a screen. There are only as many as have ever flown at once: those that have arrived wait, hidden
 * in their layer, and so end with their screen.
 */
export class Barrage<Line extends Sprite> {
  private danMuListPool: Line[] = [];
  private flying = new Set<Line>();

  constructor(
    private makeLine: () => Line,
    private lanes: Lanes,
  ) {}

  /** The line that has waited longest, or a new one. Fill it, then let it `fly`. */
  take(): Line {
    const [oldest] = this.flying;
    if (this.flying.size >= mostInTheAir) this.park(oldest);
    return this.danMuListPool.shift() ?? this.makeLine();
  }

  fly(line: Line, { layer, from = 720, to, ms, onArrival }: Flight) {
    const y = this.lanes.take();
    this.flying.add(line);
    set<Sprite>(line, { x: from, y, visible: true });
    layer.addChild(line);
    Tween.to(line, { x: to }, typeof ms === 'number' ? ms : ms(y), { done: onArrival ?? (() => this.park(line)) });
  }

  park(line: Line) {
    if (!this.flying.delete(line)) return;
    Tween.stopAll(line);
    line.visible = false;
    this.danMuListPool.push(line);
  }

  /** Takes all lines out of the air; none of them arrives. */
  clear() {
    for (const line of this.flying) this.park(line);
  }
}
