/** All that the player can do. A step is plain data, so that it can be played again. */
import { appendFileSync } from 'node:fs';
import { clock, pointer, type Sprite, TextInput } from '../../src/engine';
import { leave } from '../entry';
import { job } from './chance';
import { guarded, log, state } from './diary';
import { forDevelopers, type Spot, screenOf, type Target } from './eyes';
import { fill, logIn, touch } from './hands';
import { grow, supply } from './roles';
import { compare, enter, findWayOut, linger } from './trials';
import {
  door,
  frames,
  isSettled,
  line,
  loginView,
  look,
  ownRole,
  restartServer,
  server,
  startAtLogin,
  startAtPreview,
} from './world';

type Aim = Spot & { node?: Sprite };
const day = 86_400_000;

/** Nothing happens to a role before the game has asked for its state. */
const settledRole = () => (isSettled() ? ownRole() : undefined);

const acts = {
  /** A round's first step is one of these two. The game starts so many minutes after the date of all tests. */
  async start({ minutes }: { minutes: number }) {
    await startAtLogin();
    await frames(1, minutes * 60_000);
  },
  preview: ({ name }: { name: string }) => startAtPreview(name),

  tap: (_: object, aim: Aim) => touch(aim),
  hold: ({ held }: { held: number }, aim: Aim) => touch(aim, held),
  async double({ gap }: { gap: number }, aim: Aim) {
    await touch(aim, 1);
    await frames(gap);
    await touch(aim, 1);
  },
  /** `lost`: the finger slides off the screen. */
  async drag({ by, moves, lost }: { by: Spot; moves: number; lost: boolean }, { x, y }: Aim) {
    guarded(() => pointer.down(x, y));
    for (let move = 1; move <= moves; move++) {
      guarded(() => pointer.move(x + (by.x * move) / moves, y + (by.y * move) / moves));
      await frames(1);
    }
    if (!lost) guarded(() => pointer.up(x + by.x, y + by.y));
    guarded(() => pointer.leave());
  },
  async type({ text, enter }: { text: string; enter: boolean }, aim: Aim) {
    const input = aim.node;
    await touch(aim);
    if (!(input instanceof TextInput)) return;
    fill(input, text);
    if (enter) guarded(() => input.type('\n'));
    guarded(() => Object.assign(input, { focus: false }));
  },

  wait: ({ seconds }: { seconds: number }) => (seconds > 10 ? frames(seconds * 5, 200) : frames(seconds * 30)),
  /** In the background no frame runs. */
  sleep: ({ seconds }: { seconds: number }) => frames(1, seconds * 1000),
  /** Sleeps until shortly before a full hour, and stays awake over it. */
  async wake({ hour }: { hour: number }) {
    const now = server.now * 1000;
    await frames(1, (new Date(now).setHours(hour, 0, -3) - now + day) % day);
    await frames(330, 200);
  },

  delay({ replies, files }: { replies: number; files: number }) {
    door.delay = replies;
    line.fileDelay = files;
  },
  cut({ seconds }: { seconds: number }) {
    line.backAt = clock.now + seconds * 1000;
    door.open = !seconds;
    door.cut();
  },

  experience: ({ amount }: { amount: number }) => guarded(() => settledRole()?.addExp(amount)),
  kick: ({ type }: { type: number }) => guarded(() => ownRole()?.push('m_client_close_toc', { type })),
  /** A command for developers, which the server carries out unasked. */
  favour({ command, values }: { command: string; values: number[] }) {
    const role = settledRole();
    if (role) guarded(() => server.rules.commands[command](role, ...values));
  },

  /** With a level, the role has played up to it before the round. */
  login({ account, level }: { account: string; level?: number }) {
    if (level) guarded(() => grow(server, account, level));
    return logIn(account);
  },
  supply({ goods }: { goods: number; tapped: string }) {
    state.lacking.tapped = '';
    const role = settledRole();
    if (role) guarded(() => supply(role, goods));
  },
  /** The server answers twice. */
  echo: (_: object) => settledRole() && guarded(state.echo),
  restart: (_: object) => guarded(restartServer),

  leave: (_: object) => loginView() || guarded(leave),
  enter: (_: object) => enter(),
  compare: (_: object) => compare(),
  linger: (_: object, { node }: Aim) => node && linger(screenOf(node)),
  findWayOut: (_: object) => findWayOut(),
};

type Acts = typeof acts;

/** `on` is the key of a target and `at` where it was; `rest` frames pass afterwards. */
export type Step = { [Act in keyof Acts]: { act: Act } & Parameters<Acts[Act]>[0] }[keyof Acts] & {
  on?: string;
  at?: Spot;
  rest?: number;
};

function describe({ act, on, at, rest, ...details }: Step): string {
  const more = Object.keys(details).length && JSON.stringify(details).slice(0, 70);
  return [act, on ?? (at && `${at.x},${at.y}`), more, rest && `+${rest}f`].filter(Boolean).join(' ');
}

/** When steps are played again with some left out, a target may have moved or be gone. */
function aimOf({ on, at = { x: 0, y: 0 } }: Step, reachable: Target[]): Aim | undefined {
  if (!on) return at;
  const named = reachable.filter(one => one.key === on);
  return named.find(one => one.x === at.x && one.y === at.y) ?? named[0];
}

/** Returns what the act does. */
export async function play(step: Step, reachable: Target[]): Promise<unknown> {
  appendFileSync(job.stepsFile, `${JSON.stringify(step)}\n`);
  log.push(describe(step));
  const aim = aimOf(step, reachable);
  state.key = step.on ?? '(anywhere)';
  if (aim && step.at && !/close/i.test(state.key)) {
    state.usedDeveloperPanel ||= forDevelopers.test(screenOf(pointer.hit(aim.x, aim.y)));
  }
  const result = aim && (await acts[step.act](step as never, aim));
  await frames(step.rest ?? 0);
  await new Promise(setImmediate);
  look();
  return result;
}
