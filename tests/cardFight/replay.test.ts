/*
 * Drives the fight manager through scripted orders of server messages and animation callbacks, and
 * checks what it tells the view. Each word of a script names an entry of `steps`; the fake panel
 * writes attacks, the role's hit points and its closing into `seen`, where the outcome event goes
 * too. `playing` carries an attack's final hit points from the view's callback back to the manager
 * when `played` reports the end of the animation.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { bus, getInstance, Singleton } from '../../src/Common';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { views } from '../../src/Core/View/UIManager';
import { fresh } from '../../src/engine/testing';
import { CardFightManager } from '../../src/Modules/CardFight/CardFightManager';
import { Panel_CardFight } from '../../src/Modules/CardFight/View/Panel_CardFight';
import { Global } from '../../src/Modules/Common/Global';
import { config } from '../../src/Modules/Config/ConfigManager';
import { type FightItem, FightStep } from '../../src/Modules/Net/FightItem';
import * as proto from '../../src/Modules/Net/Proto';
import { tables } from '../../tables';

let fight: CardFightManager;
/** What the view was told. */
let seen: string[];
/** The final hit points of the attack that the view plays. */
let playing = 0;

const make = <T extends object>(record: T, fields: Partial<T>) => Object.assign(record, fields);
const play = (who: string) => (finalHp: number, lost: number) => {
  playing = finalHp;
  seen.push(`${who}-${lost}`);
};
/**
 * The type decides which message carries the hit points: the boss's for an attack by the role, the
 * role's for one by the boss. Other types, such as the 101 in `first`, get a null value and their
 * number is ignored.
 */
const frames = (...attacks: [type: number, hp: number][]) => {
  const voList = attacks.map(([type, hp]): FightItem => {
    if (type === FightStep.ByRole) return { type, value: make(new proto.p_fight_role_attack(), { boss_hp: hp }) };
    if (type === FightStep.ByBoss) return { type, value: make(new proto.p_fight_boss_attack(), { role_hp: hp }) };
    return { type, value: null };
  });
  fight.FightFrameToc(make(new proto.m_fight_frame_toc(), { voList }));
};

/** The boss of this stage has 2,000 hit points. */
const steps = {
  start() {
    const players = [make(new proto.p_fight_player(), { role_id: 7, hp: 5000 })];
    fight.FightStartInit(make(new proto.m_fight_start_toc(), { dungeon_id: 1002, players }));
  },
  ready: () => fight.FightAtkAnimEndCB(100),
  first: () => frames([21, 1300], [101, 0]),
  // From 5,000 to 4,500 the role loses 500, and from 1,300 to 0 the boss loses 1,300. The last
  // entry comes after the boss has fallen, and no expected string contains it.
  rest: () => frames([22, 4500], [21, 0], [22, 1]),
  played: () => fight.FightAtkAnimEndCB(playing),
  end: () => fight.FightEndToc(make(new proto.m_fight_dungeon_end_toc(), { rem_hp: 4500 })),
  skip: () => Object.assign(fight, { fightSkip: true }),
  leave: () => fight.FightLeaveToc(),
  goOn: () => fight.FigthEndDropFinishCB(),
  logOut: () => fight.CleanData(),
  '|': () => seen.push('|'),
};

beforeEach(() => {
  fresh();
  LayerManager.init();
  Singleton.remove(CardFightManager);
  Object.assign(config(), { _configDatas: tables });
  // The same id as that of the only player in `start`.
  Global.role_id = 7;
  for (const opener of ['openView', 'popView'] as const) vi.spyOn(views(), opener).mockReturnValue();
  seen = [];
  fight = getInstance(CardFightManager);
  const SetRoleHp = (hp: number) => seen.push(`=${hp}`);
  // Built on the prototype without running the constructor, so it passes as a Panel_CardFight
  // while its own fields hide the real methods.
  const cardFightUI = Object.assign(Object.create(Panel_CardFight.prototype), {
    IsActive: () => false,
    close: () => seen.push('closed'),
    FightView: { RoleAttackCB: play('boss'), BossAttackCB: play('role'), SetBossHp() {}, SetRoleHp },
  });
  Object.assign(fight, { cardFightUI });
  views().openViewList.push(cardFightUI);
  bus().on(CardFightManager.EventHasFightEnd, fight, () => seen.push('outcome'));
  // Vitest runs the returned function after each test, so the listeners of this manager do not
  // stay on the bus.
  return () => bus().offCallers(new Set([fight]));
});

/**
 * Two reports of `played` end the first two attacks, so the third, boss-1300, is still running
 * here.
 */
const toLastAttack = 'start ready first rest played played';
const all = 'boss-700 role-500 boss-1300';

// The bar is written to `seen` like any other entry, so an expected string also tells on which
// side of a step something must happen.
test.each([
  ['the end comes first', 'start ready first rest end played played | played', `${all} | =4500 outcome`],
  ['it comes during the last attack', `${toLastAttack} end | played`, `${all} | =4500 outcome`],
  ['it comes after it', `${toLastAttack} played | end`, `${all} | =4500 outcome`],
  ['attacks come late', 'start ready first played | rest', 'boss-700 | role-500'],
  ['attacks come before the view', 'start ready start first | ready', '| boss-700'],
  ['skipped twice', 'start ready first rest skip end end goOn end', 'boss-700 =4500 outcome closed'],
  ['skipped when the end is in', 'start ready first end skip | end', 'boss-700 | =4500 outcome'],
  ['covered during the last attack', `${toLastAttack} end | ready`, `${all} | =4500 outcome`],
  ['covered while the outcome shows', 'start ready first rest skip end | ready', 'boss-700 =4500 outcome | =4500'],
  ['left after a skip', 'start ready first skip leave end goOn', 'boss-700 closed'],
  ['left too late', 'start skip end goOn leave', '=4500 outcome closed'],
  ['the role is gone', 'start skip logOut end', ''],
  ['a second fight', 'start first rest skip end goOn | start ready first end', '=4500 outcome closed | boss-700'],
])('the replay: %s', (_name, script, expected) => {
  for (const step of script.split(' ')) steps[step as keyof typeof steps]();
  expect(seen.join(' ')).toBe(expected);
});
