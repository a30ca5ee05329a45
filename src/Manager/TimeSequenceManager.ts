import { getInstance } from '../Common/Utils/Singleton';
import { report, Timers } from '../engine';

/** Runs callbacks at set times after its start, at most one a frame. */
export class TimeSequenceItem {
  timeNodes: [offset: number, func: () => void][] = [];
  nextTrigNodeIndex = 0;
  startTime = 0;
  isStart = false;
  isFinish = false;

  constructor(public id: number | null) {}

  /** The offset counts in seconds from the start. */
  AddTimeNode(offset: number, func: () => void): this {
    return this.AddTimeNodeMilSecond(offset * 1000, func);
  }

  AddTimeNodeMilSecond(offset: number, func: () => void): this {
    this.timeNodes.push([offset, func]);
    return this;
  }

  /** Begins with the first node, also while running. */
  StartTimer() {
    const manager = getInstance(TimeSequenceManager);
    manager.RestartTimeSeq(this);
    this.isFinish = false;
    this.nextTrigNodeIndex = 0;
    this.startTime = manager.CurTimer;
    this.isStart = true;
  }

  RemoveTimer() {
    getInstance(TimeSequenceManager).RemoveTimeSeq(this);
  }

  TimeCheck(now: number) {
    if (!this.isStart) return;
    const node = this.timeNodes[this.nextTrigNodeIndex];
    if (!node) {
      this.isFinish = true;
      return;
    }
    const [offset, func] = node;
    if (this.startTime + offset > now) return;
    // First move on: a node that fails is not tried again.
    this.nextTrigNodeIndex++;
    func();
  }

  Clean() {
    this.timeNodes = [];
    this.isFinish = true;
  }

  /** For a sequence that no longer runs. */
  Destroy() {
    this.id = null;
    this.startTime = 0;
    this.timeNodes = [];
    this.isFinish = false;
  }
}

export class TimeSequenceManager {
  private timer = new Timers();
  private seqId = 0;
  private seqences: TimeSequenceItem[];

  get CurTimer() {
    return this.timer.now;
  }

  Init() {
    this.seqences = [];
    this.seqId = 0;
    this.timer.everyFrames(1, this, this.Update);
  }

  /** It runs from its `StartTimer` on. */
  CreateTimeSequence() {
    return new TimeSequenceItem(this.seqId++);
  }

  RestartTimeSeq(seq: TimeSequenceItem) {
    if (!this.seqences.some(other => other.id === seq.id)) this.seqences.push(seq);
  }

  RemoveTimeSeq(seq: TimeSequenceItem) {
    this.RemoveTimeSeqByID(seq.id);
  }

  RemoveTimeSeqByID(id: number | null) {
    this.seqences = this.seqences.filter(seq => seq.id !== id);
  }

  /** Sequences belong to whoever made them. */
  Clean() {}

  private Update() {
    for (const seq of [...this.seqences].reverse()) {
      if (!this.seqences.includes(seq)) continue;
      if (seq.isFinish) this.RemoveTimeSeq(seq);
      else this.check(seq);
    }
  }

  private check(seq: TimeSequenceItem) {
    try {
      seq.TimeCheck(this.CurTimer);
    } catch (error) {
      report(error);
    }
  }
}
