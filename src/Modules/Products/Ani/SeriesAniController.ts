/*
 * Runs copies of one animation, started one after another for a set time or without end. A frame
 * callback starts them; a piece that reports its end goes from the active set to a cache, where
 * the next start looks before it builds a new one.
 */
import { call, clock, type Fn } from '../../../engine';

/** What a series repeats. Its constructor takes the node first. */
export interface SeriesAniInterface<Play extends unknown[]> {
  setVisible(visible: boolean): void;
  play(onComplete: Fn | null, ...params: Play): void;
  onDispose(): void;
}

export const endless = -1;

/** Starts a piece at each interval, and uses those again that have ended. */
export class SeriesAniController<Node, Fixed extends unknown[], Play extends unknown[]> {
  readonly aniList = new Set<SeriesAniInterface<Play>>();
  readonly aniListCache: SeriesAniInterface<Play>[] = [];
  private constructorParam: Fixed;
  private endTime = 0;
  private interval = 0;
  private lastPlayTime = 0;
  private playParam: Play;
  private onCompleteHandler: Fn | null = null;

  constructor(
    private aniCls: new (node: Node, ...fixed: Fixed) => SeriesAniInterface<Play>,
    private nodeCreator: () => Node,
    ...fixed: Fixed
  ) {
    this.constructorParam = fixed;
  }

  /** The first piece starts after one interval. */
  play(duration: number, interval: number, onCompleteHandler: Fn | null, ...playParam: Play) {
    this.interval = interval;
    this.playParam = playParam;
    this.onCompleteHandler = onCompleteHandler;
    this.endTime = duration === endless ? endless : clock.now + duration;
    this.lastPlayTime = clock.now;
    clock.everyFrames(1, this, this.update);
  }

  /** Pieces on their way go on. */
  stop() {
    // Zero lies in the past, so the next update ends the series and calls its handler.
    this.endTime = 0;
  }

  isPlaying() {
    return this.endTime === endless || clock.now < this.endTime;
  }

  onDispose() {
    for (const piece of this.aniList) piece.onDispose();
    clock.stopAll(this);
  }

  /**
   * With a duration of 1000 and an interval of 400, pieces start at about 400 and 800, and the
   * series ends just after 1000.
   */
  private update() {
    if (this.endTime !== endless && clock.now > this.endTime) this.complete();
    else if (clock.now - this.lastPlayTime >= this.interval) this.startPiece();
  }

  private complete() {
    // Taken out before the call, so that the handler may start the series again with a new one.
    const handler = this.onCompleteHandler;
    this.onCompleteHandler = null;
    this.stop();
    clock.stopAll(this);
    call(handler);
  }

  private startPiece() {
    const piece = this.aniListCache.pop() ?? new this.aniCls(this.nodeCreator(), ...this.constructorParam);
    // Counted from now, not from when it was due: after a long frame one piece starts, not
    // several.
    this.lastPlayTime = clock.now;
    this.aniList.add(piece);
    piece.setVisible(true);
    piece.play(() => this.retire(piece), ...this.playParam);
  }

  private retire(piece: SeriesAniInterface<Play>) {
    if (this.aniList.delete(piece)) this.aniListCache.push(piece);
    piece.setVisible(false);
  }
}
