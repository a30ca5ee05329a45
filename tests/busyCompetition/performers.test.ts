/*
 * Tests the contest's working parts below the screens: the manager's answers without data, the
 * order and timing of a skill's steps, the flight of a bullet, and a single avatar. Skills and
 * bullets are taken from pools, and an empty inUseobjs is the sign that they have gone back. Where
 * the exact moment matters the clock is run by milliseconds; where a file has to load, the test
 * waits for a condition instead.
 */
import { expect, test } from 'vitest';
import { bus } from '../../src/Common';
import { feedContest, openContest, ownUnit } from '../../src/dev/busyCompetition';
import { clock, Particles, Point } from '../../src/engine';
import { contest } from '../../src/Modules/BusyCompetition/BusyCompetitionManager';
import { RoleData } from '../../src/Modules/BusyCompetition/Data/RoleData';
import { EnumViewType } from '../../src/Modules/BusyCompetition/enums';
import { EventClickRole, EventRoleMoveEnd } from '../../src/Modules/BusyCompetition/View/avatarEvents';
import { BusySkillBullet } from '../../src/Modules/BusyCompetition/View/BusySkillBullet';
import { BusySkillExec } from '../../src/Modules/BusyCompetition/View/BusySkillExec';
import type { BossBullet, BossSkill } from '../../src/Modules/Config/Tables';
import { PvpSkillData } from '../../src/Modules/PvpSkill/PvpSkillData';
import { PvpSkillTemplate } from '../../src/Modules/PvpSkill/PvpSkillTemplate';
import { enterAsSample } from '../entry';
import { pass, touch, until } from '../game';

test('without records the contest is closed and every answer empty; a robot without a hero gets the usual one', async () => {
  await enterAsSample();
  const manager = contest();
  // Ends a round that was never begun; it must neither throw nor move the round on from 1.
  manager.RoundFightEnd();
  expect([manager.CheckRedPoint(), manager.IsAllRoundEnd]).toEqual([false, false]);
  expect(manager.showPkMsgRound).toBe(1);
  expect(manager.GetSelfRank()).toBe(-1);
  expect([manager.RoleHasItemCount(1), manager.GetHallLeftTime()]).toEqual([0, 0]);
  expect([manager.SelfPkUseItems(), manager.RolePkAllUseItems(1)]).toEqual([[], []]);
  expect(manager.GetShopItems(1)).toBeNull();

  const unit = ownUnit({ role_id: 5, role_type: 2, hero_id: 0, sex: 2 });
  // A robot's id is turned negative, 5 into -5, so it cannot equal the id of a player. The hero 0
  // becomes 10001, and the sex of the unit inside differs from the one the role keeps.
  expect(new RoleData().InitBy_BizUnit(unit)).toMatchObject({ roleID: -5, heroID: 10001, sex: 2, bizUnit: { sex: 1 } });
});

test('a skill plays its steps by index, each on its performer, and knows its length', async () => {
  await enterAsSample();
  const step = (index: number, action: BossSkill['action'], target: BossSkill['target'] = 1, duration = 0) => {
    return { id: 1, type: 1, Probability: 0, index, action, target, duration };
  };
  // Handed over out of order on purpose: they must play as 1, 2, 2, 4. The step [3, 300] is a
  // wait, and it holds back what follows it, even the other step with index 2.
  const steps = [step(4, [1, 'hurt'], 3, 100), step(1, [1, 'attack'], 1, 900), step(2, [3, 300]), step(2, [4, 2], 3)];
  const skill = new PvpSkillData(1, steps);
  const played: string[] = [];
  const performer = (name: string) => {
    const note = (what: unknown) => void played.push(`${name} ${what}`);
    return { PlaySKAni: note, AddEffect: note, ShowBullet: note };
  };
  PvpSkillTemplate.CreateFromPool().ShowSkill(performer('source'), performer('target'), skill);
  clock.run(290);
  expect(played).toEqual(['source attack']);
  clock.run(10);
  expect(played).toEqual(['source attack', 'source 2', 'target hurt']);
  // The length is 800, of which the wait gives 300. It is shorter than the 900 written as the
  // duration of the attack.
  expect([skill.WholeAniTime, PvpSkillTemplate.inUseobjs.size]).toEqual([300 + 500, 0]);
});

test('a curved bullet flies its arch once its file is there; one without a file goes back', async () => {
  await enterAsSample();
  const screen = await openContest(EnumViewType.None);
  const fire = (res: string) => {
    const row: BossBullet = { id: 1, type: 4, from: 1, to: 3, duration: 660, res };
    const bullet = BusySkillBullet.CreateFromPool();
    bullet.SetCfgID(row.id, row);
    bullet.StartShow(new Point(100, 500), new Point(500, 500));
  };
  // The first shot has the file loaded. The second can then start at once, which makes its place
  // after 330 ms exact.
  fire('res/Particle/shot_coin.part');
  await until(() => screen.FxLayer.children.length);
  await until(() => !BusySkillBullet.inUseobjs.size);
  fire('res/Particle/shot_coin.part');
  clock.run(330);
  expect(screen.FxLayer.children).toEqual([expect.any(Particles)]);
  // 330 of 660 ms is half the flight: x is midway between 100 and 500, and the arch stands 150
  // above the line at 500.
  expect(screen.FxLayer.children[0]).toMatchObject({ x: 300, y: 350 });

  fire('res/Particle/none.part');
  // No file will come here, so the bullet itself has to give up and return to its pool; hence the
  // much longer limit.
  await until(() => !BusySkillBullet.inUseobjs.size, 120);
});

test('an avatar walks, turns, tells of its arrival and of a tap', async () => {
  await enterAsSample();
  feedContest();
  const screen = await openContest(EnumViewType.None);
  const { roleView } = BusySkillExec.CreateFromPool();
  const role = contest().selfRole;
  screen.addChild(Object.assign(roleView, { x: 100, y: 600 })).SetRoleData(role);
  const told: unknown[] = [];
  const hear = (...data: unknown[]) => void told.push(data);
  // The array also serves as the listener's owner, and the same owner and function are needed to
  // take the listeners off again.
  for (const key of [EventClickRole, EventRoleMoveEnd]) bus().on(key as typeof EventRoleMoveEnd, told, hear);

  roleView.WalkToPos({ x: 300, y: 700 }, 1000);
  await pass(0.5);
  roleView.UpdateMovePos();
  // After half of the 1000 ms the avatar is at (200, 650), and its depth equals its y.
  expect([roleView.x, roleView.zOrder]).toEqual([200, 650]);
  expect(roleView.IsRoleFaceLeft()).toBe(false);
  expect(told).toEqual([]);
  await pass(3);
  roleView.UpdateMovePos();
  await touch(roleView._clickArea);
  // The arrival carries just the id, while the tap carries the role and the place where it stands.
  expect(told).toEqual([[role?.roleID], [role, 300, 700]]);
  for (const key of [EventClickRole, EventRoleMoveEnd]) bus().off(key, told, hear);
});
