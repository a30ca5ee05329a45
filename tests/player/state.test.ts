/*
 * Runs the client's player state against a game server in memory, and checks the daily timetable.
 * Tips, awards and events are written into told, so their order and number can be compared. In the
 * first test the role changes on the server, and after a short run of the clock the client must
 * have the same values and have told its screens. The second test sets the server time and lets
 * callbacks fall due.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { MemoryDoor } from '../../server/door';
import { GameServer } from '../../server/GameServer';
import { bus, Debug, EventDispatcher, type EventKey, getInstance, Singleton } from '../../src/Common';
import { clock } from '../../src/engine';
import { fresh } from '../../src/engine/testing';
import { TimerManager } from '../../src/Manager/TimerManager';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { Global } from '../../src/Modules/Common/Global';
import { net } from '../../src/Modules/Net/NetManager';
import { m_client_login_tos } from '../../src/Modules/Net/Proto';
import { send } from '../../src/Modules/Net/send';
import { PlayerManager, player } from '../../src/Modules/Player/PlayerManager';
import { PlayerModel } from '../../src/Modules/Player/PlayerModel';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { Tips } from '../../src/Modules/TipAlert/Tips';
import { expBetween } from '../../tables/player';
import { useTables } from '../views/fixture';

useTables();

/** What the player and the screens are told, in order. */
let told: string[] = [];
vi.spyOn(Tips, 'ShowTip').mockImplementation(text => void told.push(text));
vi.spyOn(AwardsTip, 'ShowAward').mockImplementation(awards => void told.push(`awards ${JSON.stringify(awards)}`));

beforeEach(() => {
  fresh();
  Debug.IsShowLog = false;
  told = [];
  // Listeners and timers of the test before would go on writing into told. The timer manager is
  // created anew and therefore needs its Init.
  for (const cls of [EventDispatcher, PlayerManager, TimerManager]) Singleton.remove(cls);
  getInstance(TimerManager).Init();
});

test('money, level, name and claims follow the server, and screens hear of each change once', () => {
  const model = getInstance(PlayerModel);
  const server = new GameServer();
  // Not kept in a variable: making the door is enough for the connection below to reach this
  // server.
  new MemoryDoor(server);
  net().ConnectServer('ws://game:1');
  clock.run(300);
  send(new m_client_login_tos(), { account: 'test', server_id: 1 });
  clock.run(300);
  const role = server.roleOf('test');
  // Copies, so that the client has its own values. With shared objects the comparisons below would
  // hold even if no update arrived.
  Object.assign(Global, { role_attr: { ...role.attr }, role_base: { ...role.base }, level: 40 });
  for (const name of ['MoneyUpdt', 'DustUpdt', 'WishUpdt', 'NameUpdt', 'RoleLevUp', 'RoleExp'] as const) {
    const event: EventKey = CommonEnum[`EventKey_${name}`];
    // A value is added when there is one, as in 'RoleLevUp 41'.
    bus().on(event, null, value => void told.push([event, ...(value ? [value] : [])].join(' ')));
  }
  // Object.keys gives positions in the filtered list, not the kinds themselves. 'changed 0'
  // therefore means that one kind has changed, whichever it is.
  bus().on(
    CommonEnum.EventKey_AllMoneyUpdt,
    null,
    (...types) => void told.push(`changed ${Object.keys(types.filter(Boolean))}`),
  );
  const news = () => {
    clock.run(300);
    return told.splice(0);
  };

  role.give([2, 500], [5, 30]);
  expect(news()).toEqual(['MoneyUpdt', 'DustUpdt', 'changed 0']);
  expect(Global.role_attr).toMatchObject({ gold: role.attr.gold, score: role.attr.score });
  // Kind 5 alone brings its own event but no 'changed', which is why the gift of two kinds above
  // shows one position.
  role.give([5, 1]);
  expect(news()).toEqual(['DustUpdt']);
  role.addExp(expBetween(40, 41));
  expect(news()).toEqual(['RoleLevUp 41', 'EventKey_RoleExp']);
  expect([Global.level, Global.role_base.exp]).toEqual([41, role.base.exp]);

  // The first claim pays out, the second gets a refusal and must change no money.
  for (const _ of [1, 2]) {
    model.m_client_award_get_tos(4);
    clock.run(300);
  }
  expect(news()).toEqual(['MoneyUpdt', 'changed 0', 'awards [[1,20]]', '奖励已领']);

  model.m_common_complaint_tos(11, '太好玩了');
  expect(news()).toEqual(['感谢反馈']);

  const card = role.goods.find(({ type_id }) => type_id === 1002012)!;
  model.ChangeRoleNameTos('月半', card.id);
  expect(news()).toEqual(['NameUpdt', '改名成功']);
  expect([Global.role_name, role.base.role_name]).toEqual(['月半', '月半']);
});

test('what is due at a minute of the day runs once, whatever else fails', () => {
  const at = (hour: number, minute: number, second: number) =>
    Global.SetServerTime(new Date(2026, 0, 1, hour, minute, second).getTime() / 1000);
  at(12, 0, 30);
  player().StartPlayerTimer();
  // Times are minutes since midnight, here 722. An entry without an owner is never run.
  player().AddTimerCallBack(12 * 60 + 2, null, () => told.push('nobody'));
  player().AddTimerCallBack(12 * 60 + 2, player(), () => {
    throw new Error('broken');
  });
  player().AddTimerCallBack(12 * 60 + 2, player(), ([meal]) => told.push(meal), 'lunch');
  player().AddTimerCallBack(12 * 60 + 3, player(), () => told.push('nap'));
  // The clock goes from 12:00:30 to 12:02:10, past 12:02. The error still reaches the caller, but
  // lunch, entered after the broken one, must run all the same.
  expect(() => clock.run(100_000)).toThrow('broken');
  // On to 12:03:20, which brings the nap and must not repeat lunch.
  clock.run(70_000);
  expect(told).toEqual(['lunch', 'nap']);

  player().CleanData();
  player().StartPlayerTimer();
  // Passes 12:02 and 12:03 once more, now after CleanData, so the old entries must stay silent.
  at(12, 1, 58);
  clock.run(200_000);
  expect(told).toEqual(['lunch', 'nap']);
});
