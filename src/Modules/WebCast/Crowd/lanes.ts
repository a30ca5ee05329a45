import { oneOf } from '../../../Common';
import type { Timers } from '../../../engine';

/** Chooses the height at which the next line flies. */
export interface Lanes {
  take(): number;
}

export const laneHeights = (count: number, step: number, first = 0) =>
  Array.from({ length: count }, (_, lane) => first + lane * step);

/** For a slow barrage: any lane but that of the line before. */
export class ChangingLanes implements Lanes {
  private last: number | null = null;

  constructor(private heights: number[]) {}

  take(): number {
    this.last = oneOf(this.heights.filter(y => y !== this.last)) ?? this.heights[0];
    return this.last;
  }
}

const holdTime = 1000;

/** For a fast barrage: a lane is held for a second. When all are held, any will do. */
export class HeldLanes implements Lanes {
  private freeAt = new Map<number, number>();

  constructor(
    private heights: number[],
    private clock: Pick<Timers, 'now'>,
  ) {}

  take(): number {
    const { now } = this.clock;
    const free = this.heights.filter(y => (this.freeAt.get(y) ?? now) <= now);
    const lane = oneOf(free) ?? oneOf(this.heights) ?? 0;
    this.freeAt.set(lane, now + holdTime);
    return lane;
  }
}
