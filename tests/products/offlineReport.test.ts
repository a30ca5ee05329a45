/*
 * Checks the report that greets a player after time away. Two tests leave and log in again with
 * the server's clock moved on, and the third opens the panel with made-up data. Together they
 * cover what counts as absence, what the panel promises and what a claim brings.
 */
import { expect, test } from 'vitest';
import { hour, minute } from '../../server/time';
import { views } from '../../src/Core/View/UIManager';
import { Global } from '../../src/Modules/Common/Global';
import { rowsOf } from '../../src/Modules/Config/rowsOf';
import { p_awards, p_offline } from '../../src/Modules/Net/Proto';
import { PanelProductReport } from '../../src/Modules/Products/View/PanelProductReport';
import { enterAsNewcomer, enterAsSample, leave, logIn } from '../entry';
import { gone, pass, see, texts, touch } from '../game';

test.each(['btn_confirm', 'btn_close'] as const)(
  'the next login reports the time away, and %s claims what it promised',
  async button => {
    const { role, server } = await enterAsNewcomer();
    leave();
    await pass(1);
    // role.now is in seconds, while setDate takes milliseconds.
    server.setDate((role.now + hour) * 1000);
    await logIn(role.account);
    const report = await see(PanelProductReport);
    // Has to be read before the claim, which changes the gold and closes the panel.
    const promised = [report.txt_curLevel.text, Global.role_attr.gold + report.data.award[0].count];
    expect(report.txt_offlineTime.text).toBe('01:00:00');
    await touch(report[button]);
    await see('离线奖励领取成功');
    await gone(PanelProductReport);
    expect([`Lv.${Global.level}`, Global.role_attr.gold]).toEqual(promised);
  },
);

test('minutes in the city are no absence', async () => {
  const { role, server } = await enterAsSample();
  await pass(300);
  leave();
  await pass(1);
  await logIn(role.account);
  await pass(5);
  expect(views().getView(PanelProductReport)).toBeNull();

  // Five more minutes of play. If the time in the city counted, timeAway would pass the limit of
  // an hour and a minute.
  await pass(300);
  leave();
  await pass(1);
  server.setDate((role.now + hour) * 1000);
  await logIn(role.account);
  await see(PanelProductReport);
  expect(role.timeAway).toBeLessThan(hour + minute);
});

test('a level is passed only with more than it needs; a refused claim is no success', async () => {
  await enterAsSample();
  const { level } = Global;
  const levels = rowsOf('level');
  const missing = (levels.find(row => row.level === level)?.exp ?? 0) - Global.role_base.exp;
  // Exactly the missing experience leaves the level as it is, and one more raises it. Two entries
  // are not summed: the last of them decides here. A huge amount stops at the last row.
  const cases: [earned: number[], level: number][] = [
    [[], level],
    [[missing], level],
    [[missing + 1], level + 1],
    [[missing + 1, 1], level],
    [[1e15], levels.length],
  ];
  for (const [earned, reached] of cases) {
    const award = earned.map(count => Object.assign(new p_awards(), { type: 8, count }));
    // The server knows of no absence here, so it refuses the claim, yet the panel must still
    // close.
    views().popView(PanelProductReport, [Object.assign(new p_offline(), { time: 59, award })]);
    const report = await see(PanelProductReport);
    expect(report.txt_curLevel.text).toBe(`Lv.${reached}`);
    await touch(report.btn_confirm);
    await see('没有可领取的离线收益');
    expect(texts()).not.toContain('离线奖励领取成功');
    await gone(PanelProductReport);
  }
});
