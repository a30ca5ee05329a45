/** What the player has done, seen and found. */
import type { Coverage, Finding } from './job';

/** The steps so far, in words. */
export const log: string[] = [];
export const findings = new Map<string, Finding>();

export const seen: Coverage<Set<string>> = {
  classes: new Set(),
  classesWithoutCommands: new Set(),
  requests: new Set(),
  unheard: new Set(),
  offered: new Set(),
  tapped: new Set(),
  closed: new Set(),
  lessons: new Set(),
};

export const state = {
  /** What was tapped last. */
  key: '',
  typed: new Set<string>(),
  /** The goods that the game counted last. */
  counted: 0,
  /** The goods that didn't suffice, and what was tapped for them; nothing when none are missed. */
  lacking: { goods: 0, tapped: '' },
  /** Makes the server send its last message again. */
  echo: () => {},
  /** Files have been made to fail, so missing pictures say nothing any more. */
  filesFailed: false,
  usedDeveloperPanel: false,
  inGame: false,
  entries: 0,
  /** The last frame in which a role came or went, or still waited for its data. */
  changedAt: 0,
};

/** Without its numbers, a text stands for all that are like it. */
const general = (text: string) => text.replace(/\d+/g, '#').slice(0, 160);

export function note(kind: string, id: string, text: string, stack = '') {
  // A place in the code keeps its numbers.
  const name = stack && kind === 'error' ? id : general(id);
  const { usedDeveloperPanel, filesFailed } = state;
  const first = {
    kind,
    id: name,
    text,
    stack,
    step: log.length,
    last: log.slice(-15),
    usedDeveloperPanel,
    filesFailed,
  };
  const finding = findings.get(kind + name) ?? { ...first, count: 0 };
  finding.count++;
  findings.set(kind + name, finding);
}

export function framesOf(error: unknown): string[] {
  const lines = error instanceof Error ? String(error.stack).split('\n') : [];
  return lines.filter(line => /^\s+at /.test(line));
}

/** Developers can send commands where nobody has logged in, and log in anew in the midst of the game. */
const ofDevelopers = /Error: it came before there is a role/;

export function noteError(error: unknown) {
  for (const one of error instanceof AggregateError ? error.errors : [error]) {
    if (state.usedDeveloperPanel && ofDevelopers.test(String(one))) continue;
    const frames = framesOf(one);
    note('error', frames.find(line => line.includes('.mjs')) ?? String(one), String(one), frames.join('\n'));
  }
}

export function guarded(act: () => unknown) {
  try {
    act();
  } catch (error) {
    noteError(error);
  }
}
