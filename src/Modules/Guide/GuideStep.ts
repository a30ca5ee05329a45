import type { GuideStepRow } from '../Config/Tables';

/** One step of a lesson. */
export class GuideStep {
  constructor(readonly cfg: GuideStepRow) {}

  get id() {
    return this.cfg.id;
  }

  get nextId() {
    return this.cfg.nextId;
  }

  get isSave() {
    return !!this.cfg.save;
  }

  /** The screen or scene that it works on; empty when it names none. */
  get panel() {
    return this.cfg.panel?.trim() ?? '';
  }

  /** It waits for a gesture. */
  isWaitSpecial() {
    return !!this.cfg.isWait && !!this.cfg.endPos;
  }

  isWaitPanel() {
    return !!this.cfg.isWait && !this.cfg.endPos;
  }

  isEvalCommand() {
    return !!this.cfg.eval;
  }
}
