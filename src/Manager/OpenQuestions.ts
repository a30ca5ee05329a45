import { clock } from '../engine';

/** In ms. */
const patience = 10_000;

/**
 * Questions whose replies don't say what they are about: each answers the oldest one. Where a reply has been missing for
 * ten seconds it won't come, and the next question begins anew.
 */
export class OpenQuestions<About> {
  private open: About[] = [];
  private askedAt = 0;

  ask(about: About) {
    if (clock.now - this.askedAt > patience) this.forget();
    this.askedAt = clock.now;
    this.open.push(about);
  }

  /** Takes what a reply is about. */
  answer(): About | undefined {
    return this.open.shift();
  }

  get isAnswered() {
    return !this.open.length;
  }

  forget() {
    this.open = [];
  }
}
