import { writeFileSync } from 'node:fs';
import { expect, onTestFinished, test } from 'vitest';
import type { Deed } from '../../server/deeds';
import { row, tables } from '../../server/tables';
import { Debug } from '../../src/Common';
import { mainLine, taskFor } from '../../tables/road/mainLine';
import { type Moment, Player } from './Player';

/** Something that only the use of each feature counts. */
const uses: Deed[] = [
  ...mainLine.filter(({ id }) => id <= taskFor('suitForged')).map(({ deed }) => deed),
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
  writeFileSync('.build/diary.txt', lines.join(''));
}

const gaps = (minutes: number[]) => minutes.slice(1).map((minute, i) => minute - minutes[i]);

test(
  'an hour on the first day and two short visits a day open every feature within five days',
  () => {
    const player = new Player(1);
    const { diary } = player;
    onTestFinished(() => keepDiary(diary));
    player.play(60);

    const news = diary.filter(({ kind }) => kind === 'opened');
    const city = news.find(({ what }) => what === '城市');
    expect(city?.minute, 'when the city opens').toBeGreaterThan(10);
    expect(city?.minute, 'when the city opens').toBeLessThan(15);
    const early = mainLine.filter(({ id }) => id <= taskFor('worldChat'));
    const slow = early.filter(({ id }) => player.slowTasks.has(id)).map(({ name }) => name);
    expect(slow, 'tasks that can not be done where they lead').toEqual([]);
    expect(Math.max(...gaps([0, ...diary.map(({ minute }) => minute), 60])), 'minutes without news').toBeLessThan(10);
    expect(news.length, 'features that have opened').toBeGreaterThan(12);

    player.returnAt(1, 21);
    player.play(20);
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

test('the tasks alone bring the level that each of them needs', () => {
  const expAt = (level: number) => tables.level.slice(0, level - 1).reduce((sum, { exp }) => sum + exp, 0);
  let exp = 0;
  for (const { name, deed, need, link, awards } of mainLine) {
    const stage = row('checkpoint', link);
    const { OpenLev = 1 } = row('FuncLink', link)?.funcOpenConfig || {};
    const level = stage?.level ?? OpenLev;
    expect(exp, `${name}, open from level ${level}`).toBeGreaterThanOrEqual(expAt(level));
    if (stage) exp += stage.reward_value * tables.level[stage.level - 1].base_exp;
    if (deed === 'level') exp = Math.max(exp, expAt(need));
    for (const [type, amount] of [...(stage?.firstAwardList ?? []), ...awards(1)]) if (type === 8) exp += amount;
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
