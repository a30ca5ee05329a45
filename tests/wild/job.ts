/** What `npm run wild` and a round of its player tell each other. */

export interface Job {
  seed: number;
  /** Play by chance, so many steps. */
  actions?: number;
  /** The preview from whose state they begin; without one, at the login. */
  preview?: string;
  /** Or play the steps of this file. */
  replay?: string;
  /** The time of day at which to stop in any case. */
  until?: number;
}

/** What the player must know of the sources, and where it writes. */
export interface Briefing extends Job {
  /** The replies for which the game has a handler. */
  wanted: string[];
  /** A file with all Chinese words of code and layouts. */
  wordsFile: string;
  /** Gets each step before it is played, so that a round which hangs leaves its trace. */
  stepsFile: string;
  resultFile: string;
}

export interface Finding {
  kind: string;
  /** Equal findings have the same. */
  id: string;
  text: string;
  stack: string;
  count: number;
  step: number;
  /** The steps that led to it. */
  last: string[];
  usedDeveloperPanel?: boolean;
  filesFailed?: boolean;
}

/** What a round has come across. */
export interface Coverage<Names = string[]> {
  classes: Names;
  /** Those of them that showed before any panel for developers was used. */
  classesWithoutCommands: Names;
  requests: Names;
  /** Replies that nothing in the game listens to. */
  unheard: Names;
  /** Targets that came within reach, those that were touched, and those whose feature is closed. */
  offered: Names;
  tapped: Names;
  closed: Names;
  /** Those that have begun; only new roles have any left. */
  lessons: Names;
}

export interface Result {
  actions: number;
  findings: Finding[];
  /** A round that hangs has no time to tell the rest. */
  coverage?: Coverage;
  entries?: number;
  /** The texts that show at the end. */
  screen?: string[];
}
