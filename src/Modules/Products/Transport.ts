export enum TransportState {
  none,
  wait,
  move,
  load,
  unload,
}

/** A part of a trip: a drive from one node to the next, or a stay at one. */
export interface Leg {
  state: TransportState;
  from: number;
  to: number;
  ms: number;
  isBackTracking?: boolean;
  onBegin?: () => void;
}

const pause: Leg = { state: TransportState.wait, from: 0, to: 0, ms: 300 };

/** A forklift as the loop knows it. It plans each trip when the last is over. */
export class Transport {
  private leg: Leg = { ...pause, state: TransportState.none, ms: 0 };
  private ahead = [pause];
  private elapsed = 0;

  constructor(
    readonly id: number,
    private planTrip: (id: number) => Leg[],
  ) {}

  /** Each leg is seen at its end for a frame, so that slow frames never leave the forklift short of a stop. */
  step(ms: number) {
    const isOver = this.elapsed >= this.leg.ms;
    if (isOver) {
      if (!this.ahead.length) this.ahead = this.planTrip(this.id);
      this.leg = this.ahead.shift() ?? pause;
    }
    this.elapsed = Math.min(this.leg.ms, (isOver ? 0 : this.elapsed) + ms);
    if (isOver) this.leg.onBegin?.();
  }

  getCurState() {
    return this.leg.state;
  }

  getCurPorgress() {
    return this.leg.ms > 0 ? this.elapsed / this.leg.ms : 1;
  }

  getCurPosIndex() {
    return this.leg.from;
  }

  getNextPosIndex() {
    return this.leg.to;
  }

  isBackTracking() {
    return !!this.leg.isBackTracking;
  }
}
