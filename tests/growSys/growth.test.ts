/*
 * Runs the client's managers against a server in memory, without any screen. Time moves only
 * through `clock.run`, so requests and their answers stay under way until a test lets it pass.
 * What the player would be shown is caught by the spies in `seen`, whose order and length tell how
 * often something was announced.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { MemoryDoor } from '../../server/door';
import { GameServer } from '../../server/GameServer';
import { Debug, getInstance } from '../../src/Common';
import { clock } from '../../src/engine';
import { fresh } from '../../src/engine/testing';
import { Global } from '../../src/Modules/Common/Global';
import { growth } from '../../src/Modules/GrowSys/GrowSysManager';
import { GrowSysModel } from '../../src/Modules/GrowSys/GrowSysModel';
import { missions } from '../../src/Modules/Mission/MissionManager';
import { MissionModel } from '../../src/Modules/Mission/MissionModel';
import { net } from '../../src/Modules/Net/NetManager';
import { m_client_login_tos } from '../../src/Modules/Net/Proto';
import { send } from '../../src/Modules/Net/send';
import { player } from '../../src/Modules/Player/PlayerManager';
import { Tips } from '../../src/Modules/TipAlert/Tips';
import { tables } from '../../tables';
import { useTables } from '../views/fixture';

useTables();

/** What the player sees, in order. */
let seen: string[] = [];
vi.spyOn(Tips, 'ShowTip').mockImplementation(text => void seen.push(text));
vi.spyOn(player(), 'ShowAwardsTip').mockImplementation(awards => void seen.push(`${awards.length} awards`));
vi.spyOn(player(), 'ShowFightPointUp').mockImplementation(rise => void seen.push(`+${rise}`));

const fashion = 3;

// The order counts: the server must be reachable before connecting, the connection open before the
// login, and the role logged in before it is given anything. Entering again then sends the client
// the new state. `seen` is emptied last, so that nothing from the setup is counted.
beforeEach(() => {
  fresh();
  Debug.IsShowLog = false;
  Global.level = 40;
  growth().CleanData();
  const server = new GameServer();
  new MemoryDoor(server);
  net().CloseConnect();
  net().CleanData();
  net().SetPmsgFun(id => tables.LangTxt.find(text => text.id === id));
  net().ConnectServer('ws://game:1');
  clock.run(300);
  send(new m_client_login_tos(), { account: 'test', server_id: 1 });
  getInstance(MissionModel).GetMissionListTos();
  getInstance(GrowSysModel).getFashionInfoTos();
  clock.run(300);
  const role = server.roleOf('test');
  role.give([10, 1070000 + fashion, 1]);
  server.enter(role);
  clock.run(300);
  seen = [];
});

test('the awards of a mission come once, however often they are claimed', () => {
  const { id } = missions().GetMainTask()!;
  // Both clicks fall in the same moment, before any answer, so the second claim goes out while the
  // mission still looks unpaid.
  missions().OnClickMainTaskIcon();
  missions().OnClickMainTaskIcon();
  clock.run(300);
  expect(seen).toEqual(['2 awards']);
  expect(missions().GetMainTask()).toMatchObject({ id: id + 1, state: 1 });
});

test('a new fashion is put on at once and raises the fight point, and a star that is too dear is refused', () => {
  const model = getInstance(GrowSysModel);
  const before = growth().fightPoint;
  model.upgradeFashionTos(fashion);
  clock.run(500);
  expect(growth().curFashionId).toBe(fashion);
  expect(seen).toEqual([`+${growth().fightPoint - before}`]);
  // The only ticket, 1070003, went on the activation, so nothing is left to pay for a star.
  model.upgradeFashionTos(fashion);
  model.dressFashionTos(0);
  clock.run(300);
  expect(seen.at(-1)).toBe('材料不足');
  expect([growth().CurFashionStar, growth().curFashionId]).toEqual([0, 1001]);
});

test('bonuses, drinks and a lag behind the world add up', () => {
  const now = Global.GetServerTime();
  const drinks = [
    { key: 100, value: 600 },
    { key: 50, value: 3600 },
  ];
  growth().updateEffectInfo([{ key: 5002, value: 1500 }] as any);
  growth().commonWorldLv = 0;
  const bonusAfter = (seconds: number) => {
    growth().m_common_exp_mul_toc({ start_time: now - seconds, mul_time: drinks } as any);
    return growth().GetTotalExpAdd();
  };
  // The effect of 1500 gives 0.15 throughout. Both drinks run from the same start and only the
  // stronger counts: at 599 that is 1 + 0.15, not 1.65. A drink is over at its very last second,
  // so 600 leaves 0.5 + 0.15 and 3600 only 0.15.
  expect([599, 600, 3599, 3600].map(bonusAfter)).toEqual([1.15, 0.65, 0.65, 0.15]);
  const { deltaLv, expAdd } = tables.WorldLv[0];
  // A lead of exactly `deltaLv` already earns the bonus, and one level less earns nothing.
  growth().commonWorldLv = Global.level + deltaLv;
  expect(growth().GetTotalExpAdd()).toBeCloseTo(0.15 + expAdd);
  growth().commonWorldLv--;
  expect(growth().GetTotalExpAdd()).toBeCloseTo(0.15);
});
