/*
 * Plays simulated visits along the road of tasks and checks its pace: when features open, whether
 * tasks can be done where they lead, and what a night on air brings. Those tests drive Player,
 * which keeps its own clock and leaves its news in diary and slowTasks. The others put a role at
 * some place in mainLine and commit tasks or enter again, or they add up experience from the
 * tables alone.
 */
import { writeFileSync } from 'node:fs';
import { expect, onTestFinished, test } from 'vitest';
import type { Deed } from '../../server/deeds';
import { GameServer } from '../../server/GameServer';
import { row, tables } from '../../server/tables';
import { Debug } from '../../src/Common';
import type { Award } from '../../src/Modules/Config/Tables';
import { mainLine, taskFor } from '../../tables/road/mainLine';
import { BareClient } from '../server/client';
import { type Moment, Player } from './Player';

/**
 * The task with the deed is included; a deed that no task has gives -1 + 1 = 0 and so an empty
 * line.
 */
const lineUpTo = (deed: Deed) => mainLine.slice(0, mainLine.findIndex(task => task.deed === deed) + 1);

/** Something that only the use of each feature counts. */
const uses: Deed[] = [
  ...lineUpTo('suitForged').map(({ deed }) => deed),
  'featurePresent',
  'livenessBoxOpened',
  'mealEaten',
  'sevenScore',
  'guildSignIn',
];

// The player tries much that is refused, and the game that would word the refusals isn't running.
Debug.IsShowLog = false;

/** These tests wait for nothing and end by the player's own clock; a limit could only fail them on a slow machine. */
const noLimit = 0;

/** For designers, who look here after a change to the road. */
function keepDiary(diary: Moment[]) {
  const lines = diary.map(({ day, minute, level, power, kind, what }) => {
    const event = kind === 'opened' ? `「${what}」 opens` : `"${what}" is done`;
    return `day ${day}, minute ${minute.toFixed(1)}, level ${level}, power ${power}: ${event}\n`;
  });
  // writeFileSync creates the file but not its folder, so .build has to exist.
  writeFileSync('.build/diary.txt', lines.join(''));
}

/** After it, the lessons lead back to the room. */
const firstBoss = 1005;

/**
 * Only awards of type 8 count: [[8, 100], [2, 50], [8, 20]] gives 120.
 */
const expIn = (prizes: Award[]) => prizes.reduce((sum, [type, amount]) => sum + (type === 8 ? amount : 0), 0);

/**
 * slice(1) shifts the index, so minutes[i] is the one before: [0, 4, 9] gives [4, 5].
 */
const gaps = (minutes: number[]) => minutes.slice(1).map((minute, i) => minute - minutes[i]);

const slowTasks = ({ slowTasks }: Player) =>
  lineUpTo('clubWon').flatMap(({ id, name }) => (slowTasks.has(id) ? name : []));

test(
  'an hour on the first day and two short visits a day open every feature within five days',
  () => {
    const player = new Player(1);
    const { diary } = player;
    // Registered before the play begins, so that the diary is also written when an expectation
    // fails.
    onTestFinished(() => keepDiary(diary));
    player.play(60);

    const news = diary.filter(({ kind }) => kind === 'opened');
    const city = news.find(({ what }) => what === '城市');
    expect(city?.minute, 'when the city opens').toBeGreaterThan(10);
    expect(city?.minute, 'when the city opens').toBeLessThan(15);
    expect(slowTasks(player), 'tasks that can not be done where they lead').toEqual([]);
    // The bounds 0 and 60 make a silent start or end count as well: last news at minute 48 would
    // be a gap of 12 and fail.
    expect(Math.max(...gaps([0, ...diary.map(({ minute }) => minute), 60])), 'minutes without news').toBeLessThan(10);
    expect(news.length, 'features that have opened').toBeGreaterThan(12);

    player.returnAt(1, 21);
    player.play(20);
    // The suit is looked for only between days, so a day that has begun gets both of its visits.
    for (let day = 2; day <= 5 && !player.role.total('suitForged'); day++) {
      for (const hour of [12, 21]) {
        player.returnAt(day, hour);
        player.play(20);
      }
    }
    const { role } = player;
    const closed = tables.MainUI.filter(({ OpenLev }) => OpenLev < 60 && OpenLev > role.base.level);
    expect(
      closed.map(({ name }) => name),
      'still closed',
    ).toEqual([]);
    expect(
      uses.filter(deed => !role.total(deed)),
      'never done',
    ).toEqual([]);
    expect(role.total('recharged')).toBe(0);
  },
  noLimit,
);

test(
  'whoever wears what is offered and spends what comes in can go on, and never finds two tasks in a row done',
  () => {
    const player = new Player(3, true);
    player.play(60);
    expect(slowTasks(player)).toEqual([]);
    const { diary } = player;
    const tasks = diary.slice(diary.findIndex(({ what }) => what === '城市')).filter(({ kind }) => kind === 'task');
    // One finished task may turn up alone; it is reported only if the next one was done beforehand
    // too. The last has no successor and passes.
    expect(tasks.filter(({ wasDone }, i) => wasDone && tasks[i + 1]?.wasDone).map(({ what }) => what)).toEqual([]);
  },
  noLimit,
);

test('a role that was saved when the tasks had another order misses none, and does none twice', () => {
  const { role, ask } = new Player(1);
  const ids = mainLine.map(({ id }) => id).sort((a, b) => a - b);
  // splice takes the 40 lowest ids out of ids, which then holds just what is still to be done.
  const before = ids.splice(0, 40);
  for (const id of before) role.did(`missionClaimed:${id}`);
  role.mainMission = ids[0];
  // The callback ignores the id it is called for and does whatever mainMission names. A skipped,
  // repeated or refused task therefore makes the list differ from ids.
  const done = ids.map(() => {
    const { id, deed, need } = mainLine.find(task => task.id === role.mainMission)!;
    role.reached(deed, need);
    return ask('m_mission_commit_tos', { id }).succ && id;
  });
  expect(done.toSorted()).toEqual(ids);
});

test('the sample role can do its next tasks, though what it has was given to it', () => {
  const player = new Player(1, false, 'test');
  player.play(12);
  expect([...player.slowTasks]).toEqual([]);
  expect(player.role.total(`missionClaimed:${taskFor('friendMade')}`)).toBe(1);
});

test('the line ends with its last task, and goes on for everybody when it gets another', () => {
  const server = new GameServer();
  const client = new BareClient(server);
  const role = client.enter('新人');
  // Reversed, the line begins with its last task: added is that one, and known[0] the one before
  // it, where the role stands with everything up to there claimed.
  const [added, ...known] = mainLine.map(({ id }) => id).reverse();
  for (const id of known) role.did(`missionClaimed:${id}`);
  role.mainMission = known[0];
  // The role moves on when somebody enters under its name, not when a claim is noted by did.
  const current = () => {
    new BareClient(server).enter('新人');
    return role.mainMission;
  };
  expect(current()).toBe(added);
  role.did(`missionClaimed:${added}`);
  expect(current()).toBe(added);
});

test('the sample role goes on from its place in the line, though nothing says that it has done the first tasks', () => {
  const client = new BareClient(new GameServer());
  const role = client.enter();
  Reflect.set(role, 'deeds', { total: {}, today: {} });
  // Remembered before the commit, which changes mainMission; the role must then be one place
  // further, not back at the first unclaimed task.
  const place = mainLine.findIndex(({ id }) => id === role.mainMission);
  role.reached(mainLine[place].deed, mainLine[place].need);
  client.ask('m_mission_commit_tos', { id: role.mainMission });
  expect(role.mainMission).toBe(mainLine[place + 1].id);
});

test('two tasks in a row lead to different places', () => {
  const line = lineUpTo('suitForged');
  expect(line.filter(({ link }, i) => link === line[i + 1]?.link).map(({ name }) => name)).toEqual([]);
});

test('the tasks alone bring the level that each of them needs, and each stage that of the next one', () => {
  // Sums the rows below the level: expAt(1) is 0, expAt(3) the exp of the first two rows.
  const expAt = (level: number) => tables.level.slice(0, level - 1).reduce((sum, { exp }) => sum + exp, 0);
  let exp = 0;
  for (const { name, deed, need, link, awards } of mainLine) {
    const stage = row('checkpoint', link);
    const { OpenLev = 1 } = row('FuncLink', link)?.funcOpenConfig || {};
    // A stage's own level goes first; a link without an opening level counts as open from 1, which
    // needs no experience.
    const level = stage?.level ?? OpenLev;
    expect(exp, `${name}, open from level ${level}`).toBeGreaterThanOrEqual(expAt(level));
    if (stage) {
      exp += stage.reward_value * tables.level[stage.level - 1].base_exp + expIn(stage.firstAwardList);
      // The task's own awards are added only further down, so the stage's reward has to suffice
      // for the next stage.
      const next = tables.checkpoint[tables.checkpoint.indexOf(stage) + 1];
      if (next && stage.id !== firstBoss)
        expect(exp, `${next.stageName}, right after ${stage.stageName}`).toBeGreaterThanOrEqual(expAt(next.level));
    }
    // Whoever has done a task for a level has at least that level's experience; max keeps any
    // surplus.
    if (deed === 'level') exp = Math.max(exp, expAt(need));
    exp += expIn(awards(1));
  }
});

test(
  'a room that is left on air overnight brings a few levels, not a week of play',
  () => {
    const player = new Player(2);
    player.play(45);
    const { level } = player.role.base;
    player.leaveOnAir(8);
    expect(player.role.base.level - level).toBeOneOf([2, 3, 4, 5]);
  },
  noLimit,
);
