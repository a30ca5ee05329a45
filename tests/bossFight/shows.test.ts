/*
 * Checks skill shows and rows of skeletons on a bare layer, without a fight scene around them.
 * SkillController draws its pieces into the layer and asks two plain figures to act; these log
 * their actions in played and answer with fixed points, so timing and positions can be compared
 * exactly. Controller, layer and log are made anew before a test. Further tests compare the skill
 * table with the clips of the skeletons, and the loader's counters with what is in use.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getInstance } from '../../src/Common';
import { Loader } from '../../src/Core/Loader/Loader';
import { clock, Particles, Point, SkeletonPlayer, Sprite, stage } from '../../src/engine';
import { faceLook } from '../../src/Modules/Boss/item/enums';
import { ModelItem } from '../../src/Modules/Boss/item/ModelItem';
import type { ISkill } from '../../src/Modules/Boss/skill/ISkill';
import { SkillController } from '../../src/Modules/Boss/skill/SkillController';
import { tables } from '../../tables';
import { enterAsSample } from '../entry';
import { pass, shown, until } from '../game';

let layer: Sprite;
let shows: SkillController;
let played: string[];

/** Somebody without a companion. */
const standing = (name: string, x: number, y: number): ISkill => ({
  playSKAni: (index, action) => played.push(`${name} ${index} ${action}`),
  getSKPos: index => (index ? null : new Point(x, y)),
});
const [source, target] = [standing('source', 100, 520), standing('target', 500, 610)];
const showing = () => layer.children.filter(node => node.visible);

beforeEach(async () => {
  await enterAsSample();
  layer = stage.addChild(new Sprite());
  shows = new SkillController(layer);
  played = [];
});

afterEach(() => {
  // The controller goes before the layer that holds its pieces. The first test has already
  // destroyed it by then, so a second destroy must do no harm.
  shows.destroy();
  layer.destroy();
  vi.restoreAllMocks();
});

test('a show swings, throws in an arch and hits in time; the next one takes the same pieces again', async () => {
  const coins = 'res/Particle/shot_coin.part';
  for (const _ of ['first', 'second']) {
    played = [];
    shows.useSkill(source, target, 1);
    expect(played).toEqual(['source 1 attack']);
    clock.step(250);
    const particles = shown(layer).find(node => node instanceof Particles);
    // Halfway in time x is the middle of 100 and 500, while y lies 165 above the straight line's
    // 565: that is the arch.
    expect(particles?.toStage(new Point())).toMatchObject({ x: 300, y: 400 });
    clock.step(250);
    expect(played).toEqual(['source 1 attack', 'target 1 hurt']);
    expect(showing().at(-1)).toMatchObject({ x: 500, y: 610 });
    await pass(1);
    // No piece is visible, yet two stay in the layer for reuse; a higher count after the second
    // round would mean that new ones were made.
    expect([showing().length, layer.children.length]).toEqual([0, 2]);
  }
  shows.useSkill(source, target, 1);
  shows.destroy();
  await pass(1);
  expect(played).toHaveLength(3);
  expect(layer.children).toHaveLength(0);
  expect(getInstance(Loader).getUrlCounter(coins)).toBe(0);
});

test('a turned bullet points at its target; what lacks a row or a companion shows nothing', () => {
  shows.useSkill(source, target, 999);
  shows.bulletPool.show(999, source, target);
  shows.bulletPool.show(6, source, target);
  expect([played, showing()]).toEqual([[], []]);
  shows.bulletPool.show(1, source, standing('below', 200, 620));
  // The target lies 100 right and 100 down, which is 45 degrees; -315 is the same direction, one
  // full turn less.
  expect(showing()).toMatchObject([{ x: 100, y: 520, rotation: -315 }]);
});

// Two of the draws sit on either side of the border between shows 1 and 2; 0.999 stands for the
// top, since Math.random stays below 1.
test.for([
  ['randomBossAtk', 0.33, 1],
  ['randomBossAtk', 0.34, 2],
  ['randomBossAtk', 0.999, 4],
  ['randomPlayerAtk', 0, 5],
  ['randomPlayerAtk', 0.999, 10],
] as const)('%s with the draw %d plays show %d', ([choose, draw, id]) => {
  const useSkill = vi.spyOn(shows, 'useSkill');
  vi.spyOn(Math, 'random').mockReturnValue(draw);
  shows[choose](source, target);
  expect(useSkill).toHaveBeenCalledExactlyOnceWith(source, target, id);
});

test('every action that a show or a stage asks for is in the skeletons that must play it', async () => {
  const asked = (wanted: (type: number, target: number) => boolean) =>
    tables.BossSkill.flatMap(({ type, target, action }) => (action[0] === 1 && wanted(type, target) ? action[1] : []));
  const stages = ['idle', 'walk', 'lose5', 'lose6'];
  // For rows of type 1, target 3 is played by a role and 1 by the boss. For other types a role
  // must know both 1 and 3, while the boss needs only 3; target 2 goes to the companion skeleton.
  const ofRoles = [...stages, ...asked((type, target) => (type === 1 ? target === 3 : target !== 2))];
  const needs = {
    [tables.boss[0].skRes]: ['idle', 'cheer', ...asked((type, target) => target === (type === 1 ? 1 : 3))],
    [tables.fashion[0].girlSK]: ofRoles.map(action => `${action}_girl`),
    [tables.beauty[0].defaultSkeleton2]: [...stages, ...asked((_, target) => target === 2)],
  };
  for (const [url, actions] of Object.entries(needs)) {
    const skeleton = layer.addChild(Object.assign(new SkeletonPlayer(), { url }));
    await until(() => skeleton.ready);
    expect(skeleton.clips).toEqual(expect.arrayContaining(actions));
  }
});

test('a row of skeletons is centred, keeps its facing when rebuilt, and gives its particles back', async () => {
  const [row, hearts] = [new ModelItem(layer, 0.75), 'res/Particle/heart.part'];
  row.faceTo = faceLook.right;
  row.addSk(tables.fashion[0].manSK, null, 0);
  row.addSk(tables.beauty[0].defaultSkeleton2, null, 0);
  row.addParticle(0, hearts);
  // The same particle is added twice to one skeleton; the counter must still come to 1, and to 0
  // after clearing.
  row.addParticle(0, hearts);
  // Both pairs checked in this test fit an offset of half the width less 30: 105 / 2 - 30 = 22.5,
  // and for the empty row 0 - 30 = -30.
  expect([row.width, row.offset]).toEqual([105, 22.5]);
  expect([row.getSkPos(1)?.x, row.getSkPos(2)]).toEqual([52.5, null]);
  expect(row.skList.map(sk => [sk.scaleX, row.modelNode.getChildIndex(sk.parent)])).toEqual([
    [-1, 2],
    [-1, 1],
  ]);
  await until(() => row.playAni(1, 'walk', true));
  await pass(0.2);
  expect(getInstance(Loader).getUrlCounter(hearts)).toBe(1);
  row.clearAllSk();
  expect([row.width, row.offset]).toEqual([0, -30]);
  expect(getInstance(Loader).getUrlCounter(hearts)).toBe(0);
});
