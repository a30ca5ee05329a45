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

/** For a fast barrage: a lane is held for a second, and those that have rested long come first. */
export class HeldLanes implements Lanes {
  private takenAt: Map<number, number>;

  constructor(
    private heights: number[],
    private clock: Pick<Timers, 'now'>,
  ) {
    // At first, chance says who has rested longest.
    this.takenAt = new Map(heights.map(y => [y, clock.now - (10 + Math.random()) * holdTime]));
  }

  take(): number {
    const { now } = this.clock;
    const rest = (y: number) => now - (this.takenAt.get(y) ?? 0);
    const free = this.heights.filter(y => rest(y) >= holdTime).sort((a, b) => rest(b) - rest(a));
    const lane = oneOf(free.slice(0, Math.ceil(this.heights.length / 4))) ?? oneOf(this.heights) ?? 0;
    this.takenAt.set(lane, now);
    return lane;
  }
}
