/*
 * Feeds hand-made frames to a fight controller and checks what its units announce, what state they
 * keep, which alerts are raised and which skills are cast. Before each test a new fight is built
 * with the player at place 1 and a rival at place 2 who owns the boss; place 3 stays empty. Within
 * the tests `run` moves the clock, which makes the delay between a frame and its effect measurable
 * to a tenth of a second.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { people } from '../../server/people';
import { getInstance } from '../../src/Common';
import { entry, fighter, ownFighter, placed } from '../../src/dev/bossFight';
import { clock } from '../../src/engine';
import { BossModel } from '../../src/Modules/Boss/BossModel';
import type { BaseUnitCls } from '../../src/Modules/Boss/cls/BaseUnitCls';
import { BossFightController } from '../../src/Modules/Boss/cls/BossFightController';
import { type FrameEntry, FrameType } from '../../src/Modules/Boss/cls/frames';
import { UnitAction } from '../../src/Modules/Boss/cls/UnitAction';
import { Global } from '../../src/Modules/Common/Global';
import { CornerAlertType } from '../../src/Modules/CornerAlert/CornerAlertType';
import { CornerAlert } from '../../src/Modules/CornerAlert/View/CornerAlert';
import { enterAsSample } from '../entry';

const [boss, me, other, empty] = [0, 1, 2, 3];
const otherId = people[0].role_id;
let fight: BossFightController;

beforeEach(async () => {
  await enterAsSample();
  const place_list = [placed(me, ownFighter({ hp: 100 })), placed(other, fighter(people[0], { hp: 100 }))];
  const rest = { party_id: 101, daily_cnt: 0, rank_list: [] };
  fight = new BossFightController({ boss_id: 1, boss_hp: 500, belong_role: otherId, place_list, ...rest });
});

afterEach(() => {
  fight.destroy();
  vi.restoreAllMocks();
});

/**
 * Moves in steps of 100 ms, as many delays would be skipped over by one big step. A remainder is
 * rounded up: 250 takes three steps.
 */
function run(ms: number) {
  for (let left = ms; left > 0; left -= 100) clock.step(100, false);
}

/** All that a unit announces from now on, as "milliseconds action values". */
function overhear(unit: BaseUnitCls | null) {
  const [heard, start] = [[] as string[], clock.now];
  // A numeric enum also lists its names among its values; the filter keeps the numbers.
  for (const action of Object.values(UnitAction).filter(value => typeof value === 'number')) {
    unit?.registerAction(action, heard, (...data) =>
      heard.push([clock.now - start, UnitAction[action], ...data].join(' ')),
    );
  }
  return heard;
}

/**
 * The attacker announces at once, the target 500 ms later. As the attacker, a role tells `skill`
 * with the id for 7 and `attack` for -1; the blow at the empty place is not announced.
 */
const blow = (from: number, to: number, new_hp: number, skill_id = 0) =>
  entry(FrameType.attack, { from, to, new_hp, skill_id });
const hp = (new_hp: number) => entry(FrameType.hp, { place_id: other, new_hp });
const leaves = (place_id: number, role_id: number) => entry(FrameType.down, { place_id, role_id });

/** A number is a pause. */
test.for<[string, (FrameEntry | number)[], string[]]>([
  ['a lethal blow', [blow(boss, other, 0)], ['500 beAttack 0', '500 die', '500 hp 100 0']],
  ['two blows in a row', [hp(70), 100, hp(40)], ['500 hp 100 70', '600 hp 70 40']],
  ['a blow that heals', [blow(me, other, 120)], ['500 hp 100 120']],
  ['a blow that does nothing', [blow(me, other, 100)], []],
  ['a blow from an empty place', [blow(empty, other, 90)], ['500 beAttack 3', '500 hp 100 90']],
  [
    'its own blows',
    [blow(other, boss, 1, 7), blow(other, me, 1, -1), blow(other, empty, 1)],
    ['0 skill 0 7', '0 attack 1'],
  ],
  ['a second death', [hp(0), 600, hp(0)], ['500 die', '500 hp 100 0', '1100 die']],
  ['a revival', [hp(0), 600, hp(30)], ['500 die', '500 hp 100 0', '600 rebirth', '600 hp 0 30']],
  ['a revival before the death is told', [hp(0), 200, hp(30)], ['200 rebirth', '200 hp 0 30', '500 hp 100 0']],
  [
    'leaving, and frames that come too late',
    [hp(0), leaves(other, otherId), hp(50), blow(me, other, 1)],
    ['0 destroy 2'],
  ],
])('what a role announces at %s', ([, steps, expected]) => {
  const heard = overhear(fight.getRoleByPlaceId(other));
  // Pauses count towards the times heard. With [hp(70), 100, hp(40)] the frames come at 0 and 100
  // ms and are told at 500 and 600, the second starting from 70. A revival at 200 is told at once
  // and cancels the pending death, but not the pending change of health.
  for (const step of steps) typeof step === 'number' ? run(step) : fight.frameData([step]);
  run(1000);
  expect(heard).toEqual(expected);
});

test('entries that mean nothing are passed over, and those after them count', () => {
  const buff = (type: FrameType.addBuff | FrameType.delBuff, buff_id: number, to = me) => entry(type, { to, buff_id });
  // Neither a missing value nor an unknown role or place may stop the entries behind it. The buffs
  // grow to [1, 2, 1]; removing 1 takes away the first of the two, removing 9 does nothing, and
  // [2, 1] remains.
  fight.frameData([
    ...([{ type: 104, value: {} }, { type: 21, value: { to: me } }, { type: 102 }] as unknown as FrameEntry[]),
    leaves(me, Global.role_id),
    leaves(empty, 5),
    entry(FrameType.belong, { belong_role: 5 }),
    entry(FrameType.target, { from: other, to: me }),
    entry(FrameType.maxHp, { place_id: boss, new_max_hp: 1 }),
    entry(FrameType.maxHp, { place_id: me, new_max_hp: 4000 }),
    ...[1, 2, 1].map(id => buff(FrameType.addBuff, id)),
    ...[1, 9].map(id => buff(FrameType.delBuff, id)),
    buff(FrameType.addBuff, 1, empty),
  ]);
  expect(fight.getBossBelong()?.id).toBe(otherId);
  expect(fight.getMainRole()).toMatchObject({ isDestroy: false, curTarget: -1 });
  expect(fight.getMainRole()?.roleInfo).toMatchObject({ max_hp: 4000, buff_list: [2, 1] });
});

test('away from the scene, the player is called back by a rival or by death, also after changing places', () => {
  const alerts = vi.spyOn(CornerAlert, 'addCornerAlert').mockImplementation(() => {});
  fight.frameData([blow(boss, me, 90)]);
  run(600);
  // 600 ms covers the delay of a blow, so the silence means that the boss's own attack raises no
  // alert.
  expect(alerts).not.toHaveBeenCalled();
  // The player moves to place 3 and is struck there. The rival's lethal blow raises two alerts,
  // the attack before the death.
  fight.frameData([entry(FrameType.place, placed(empty, ownFighter())), blow(other, empty, 0)]);
  run(600);
  expect(alerts.mock.calls).toEqual([[CornerAlertType.BossAttacked], [CornerAlertType.BossRoleDie]]);
});

test('the heaviest ready skill is cast, one in three seconds, each after its own rest, and none by the dead', () => {
  const [casts, start] = [[] as number[][], clock.now];
  vi.spyOn(getInstance(BossModel), 'attackTos').mockImplementation((to, skill) => {
    casts.push([Math.floor((clock.now - start) / 1000), to, skill]);
  });
  // 3003 goes first although it is third in the list, and 9999 is not cast at all. Casts are three
  // seconds apart; at 9 seconds all are still resting, and at 12 just 3002 is ready again. The
  // lethal blow at 13 seconds takes effect half a second later, before another cast could follow
  // at 15.
  fight.initMySkill([3001, 9999, 3003, 3002].map(skill_id => ({ skill_id, cd: 0 })));
  run(13_000);
  fight.frameData([blow(boss, me, 0)]);
  run(30_000);
  expect(casts).toEqual([
    [0, me, 3003],
    [3, me, 3002],
    [6, me, 3001],
    [12, me, 3002],
  ]);
});
