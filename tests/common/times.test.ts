import { beforeEach, expect, onTestFinished, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { clock } from '../../src/engine';
import { resetClock } from '../../src/engine/testing';
import { Global } from '../../src/Modules/Common/Global';
import { SecondsLeft } from '../../src/Modules/Common/time/SecondsLeft';
import { TimeUtil } from '../../src/Modules/Common/time/TimeUtil';
import { BareClient } from '../server/client';

const { toTime, toDDHHMM, toHHMMTime, GetLeftHMS, GetLeftDayHMS, formatTime1, toMailTime, toOffLineTime } = TimeUtil;
const day = 86_400;
const seconds = (...date: [number, number, number, number?, number?, number?]) => new Date(...date).getTime() / 1000;
const now = seconds(2019, 2, 10, 12);

beforeEach(() => {
  Global.SetServerTime(now);
  Global.SetServerOpenTime(seconds(2019, 2, 1));
});

test.each([
  [toTime(3599), '59:59'],
  [toTime(3600), '01:00:00'],
  [toTime(360_000), '100:00:00'],
  [toTime(59, 2), '00:00:59'],
  [toTime(59.9), '00:59'],
  [toTime(-1), '00:00'],
  [toDDHHMM(day - 1), '23小时59分'],
  [toDDHHMM(day), '1天0小时0分'],
  [toDDHHMM(300), '0小时5分'],
  [toHHMMTime(90_000), '25小时00分钟'],
  [GetLeftHMS(90_000), '25:00:00'],
  [GetLeftDayHMS(0), '0:00:00:00'],
  [GetLeftDayHMS(day + 3661, ':', '天'), '1天01:01:01'],
  [formatTime1(0), '0秒'],
  [formatTime1(3599), '59分钟'],
  [formatTime1(day), '1天'],
])('a duration reads %s', (text, expected) => {
  expect(text).toBe(expected);
});

test('ages go from just now to dates', () => {
  const ages = [-5, 3599, 3600, day, 3 * day - 1, 3 * day];
  expect(ages.map(age => toMailTime(now - age))).toEqual(['刚刚', '刚刚', '1小时前', '1天前', '2天前', '2019/3/7']);
  expect([59, 60, 3600, day].map(age => toOffLineTime(now - age))).toEqual(['刚刚', '1分钟', '1小时', '1天']);
});

test('dates and days follow the calendar', () => {
  const late = seconds(2019, 2, 7, 23, 59, 59);
  expect([TimeUtil.toYearMonthDayFormat(late * 1000), TimeUtil.toHMSFormat(late * 1000)]).toEqual([
    '2019-03-07',
    '23:59:59',
  ]);
  expect([TimeUtil.getSeconds(), TimeUtil.getSeconds(new Date(late * 1000))]).toEqual([day / 2, day - 1]);
  expect([late, late + 1].map(time => TimeUtil.isSameDay(late * 1000, time * 1000))).toEqual([true, false]);
  expect([late, late + 1, late + 1 + day].map(time => TimeUtil.getDayCount(late, time))).toEqual([1, 2, 3]);
});

test.each<[place: string, utcOffset: number, date: string]>([
  ['here', 8, '10 12:00'],
  ['in London', 0, '10 4:00'],
  ['in New York', -5, '9 23:00'],
  ['in Auckland', 13, '10 17:00'],
])('a server %s goes by its own clock', (_place, utcOffset, date) => {
  Global.SetServerOpenTime(Date.UTC(2019, 1, 1) / 1000 - utcOffset * 3600);
  const there = Global.GetServerDate();
  expect(`${there.getDate()} ${there.getHours()}:00`).toBe(date);
  expect(TimeUtil.getSeconds()).toBe(there.getHours() * 3600);
  const toMidnight = day - TimeUtil.getSeconds();
  const laterTimes = [toMidnight - 1, toMidnight].map(later => now + later);
  expect(laterTimes.map(later => TimeUtil.isSameDay(now * 1000, later * 1000))).toEqual([true, false]);
  expect(laterTimes.map(later => TimeUtil.getDayCount(now, later))).toEqual([1, 2]);
});

test.each([
  ['Asia/Shanghai', 'Europe/London'],
  ['UTC', 'Europe/London'],
  ['Europe/Berlin', 'Asia/Shanghai'],
  ['Australia/Sydney', 'America/New_York'],
])('a server in %s shows its own hours in %s, in winter and in summer', (there, here) => {
  const zone = process.env.TZ;
  onTestFinished(() => void Object.assign(process.env, { TZ: zone }));
  process.env.TZ = there;
  const server = new GameServer();
  const hours = [0, 6].map(month => {
    process.env.TZ = there;
    server.setDate(new Date(2027, month, 20, 15, 30).getTime());
    const client = new BareClient(server);
    client.enter();
    const [{ server_time, server_open_time }] = client.heard('m_client_enter_game_toc');
    process.env.TZ = here;
    Global.SetServerTime(server_time);
    Global.SetServerOpenTime(server_open_time);
    return [Global.GetServerDate(), Global.GetServerDate(server_time + 8 * 3600)].map(date => date.getHours());
  });
  expect(hours).toEqual([
    [15, 23],
    [15, 23],
  ]);
});

// 6 March 2019 is a Wednesday.
test.each([
  ['later this week', 6, 5, 2 * day],
  ['next week', 6, 1, 5 * day],
  ['this very second', 6, 3, 0],
  ['a Sunday', 10, 0, 0],
  ['a Sunday from the Monday after', 11, 7, 6 * day],
])('the next weekly time: %s', (_, date, weekDay, expected) => {
  const ahead = (second: number) => {
    resetClock(new Date(2019, 2, date, 9, 30, second, 500).getTime());
    return (TimeUtil.WeekToFrameTime(weekDay, 9, 30, 15) - clock.now) / 1000;
  };
  expect([ahead(15), ahead(16)]).toEqual([expected, (expected || 7 * day) - 1]);
});

test('a count of seconds keeps to the clock, also when the phone has slept', () => {
  const shown: (number | string)[] = [];
  const count = new SecondsLeft(
    clock,
    left => shown.push(left),
    () => shown.push('end'),
  );
  count.start(60);
  clock.run(2100);
  clock.step(54_000);
  clock.run(6000);
  expect(shown).toEqual([60, 59, 58, 4, 3, 2, 1, 0, 'end']);
});
