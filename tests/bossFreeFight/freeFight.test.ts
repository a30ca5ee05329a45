/*
 * Plays the free fight, which runs by numbered frames, and checks figures, background and
 * requests. The shared bossFrames() holds the frame counter, the figures and maps from a frame
 * number to what happens in it; tests put entries under coming frames and wait with reach until
 * the counter gets there. Figures are found by role id, so a lookup fails once a role has been
 * removed. Signing in comes first, then the fight where one is needed, then the feeding.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { getInstance } from '../../src/Common';
import { enterFight, ownFighter, placed } from '../../src/dev/bossFight';
import { course, enterFreeFight, feedWalk, fighters, playFreeFight } from '../../src/dev/bossFreeFight';
import { clock, pointer, Sprite } from '../../src/engine';
import { NewBulletBase } from '../../src/Modules/Boss/frameSync/bullets';
import { bossFrames } from '../../src/Modules/Boss/NewBossManager';
import { NewBossModel } from '../../src/Modules/Boss/NewBossModel';
import { SceneNewBoss } from '../../src/Modules/Boss/View/SceneNewBoss';
import { enterAsSample } from '../entry';
import { answerAlert, gone, pass, touch, until } from '../game';

const reach = (frame: number) => until(() => bossFrames().useFrame >= frame, 900);

function figure({ role_id }: { role_id: number }) {
  const found = bossFrames().fingRoleById(role_id);
  if (!found) throw new Error(`${role_id} has no figure`);
  return found;
}

/**
 * Cuts the ending off, so walk_girl and walk_man both read as walk and the same names fit all
 * roles.
 */
function clipOf(role: { role_id: number }) {
  const body = figure(role).modelItem.getSk(0);
  return body?.clips[body.clipIndex].split('_')[0];
}

afterEach(() => vi.restoreAllMocks());

test('the fight runs to its end: they meet, one falls and rises, both rivals fall', async () => {
  await enterAsSample();
  const scene = await playFreeFight();
  const roles = fighters();
  await reach(course.met - 10);
  expect(roles.map(clipOf)).toEqual(['walk', 'walk', 'walk', 'walk']);
  await reach(course.friendFalls + 5);
  expect([figure(roles[1]).hp, clipOf(roles[1])]).toEqual([0, 'lose5']);
  expect([scene.bgImg.x, scene.bgImg.y]).toEqual([-80, -140]);
  await reach(course.end);
  expect(roles.map(role => [figure(role).hp, clipOf(role)])).toEqual([
    [320, 'idle'],
    [1000, 'idle'],
    [0, 'lose5'],
    [0, 'lose5'],
  ]);
  // toEqual tells -0 from 0, so the sign has to be written.
  expect([scene.bgImg.x, scene.bgImg.y]).toEqual([-230, -0]);
  expect(figure(roles[2]).zOrder).toBeGreaterThan(figure(roles[0]).zOrder);
  expect([scene.effectNode.children.length, bossFrames().allFrameData.getCount()]).toEqual([0, 0]);
});

test('it goes on through frames for one who has left, an unknown bullet, and a revival during a fall', async () => {
  await enterAsSample();
  const [me, friend, rival] = fighters();
  const scene = await enterFreeFight([me, { ...friend, name: '<b>野</b>' }, rival]);
  await pass(0.5);
  const now = bossFrames().useFrame;
  feedWalk(rival, 500, 900, now, 20);
  bossFrames().allAttackData.set(now + 1, [{ attack_id: me.role_id, ack_type: 10002 }]);
  // The friend falls at now + 6 and is revived two frames later, in the middle of the fall. The
  // rival is removed at about now + 4, so the rest of its walk of 20 frames, its harm and its
  // revival are still to come and find nobody.
  bossFrames().allHurtData.set(now + 6, [
    { attack_id: me.role_id, hurt_id: rival.role_id, hp: 5 },
    { attack_id: rival.role_id, hurt_id: friend.role_id, hp: 0 },
  ]);
  bossFrames().allReviveData.set(now + 8, [{ role_id: friend.role_id }, { role_id: rival.role_id }]);
  await reach(now + 4);
  bossFrames().removeRole(rival.role_id);
  await pass(3);
  expect([me, friend].map(clipOf)).toEqual(['idle', 'idle']);
  expect(figure(friend).hp).toBe(1000);
  expect(scene.effectNode.children).toHaveLength(0);

  // Without the own role the fight stops counting frames.
  bossFrames().removeRole(me.role_id);
  const stoppedAt = bossFrames().useFrame;
  await pass(0.5);
  expect(bossFrames().useFrame).toBe(stoppedAt);
});

test('taps ask for a move or an attack, and leaving takes the scene down', async () => {
  await enterAsSample();
  // With a boss fight entered first, the exit asks before leaving; the next test has none, and its
  // scene closes without a question.
  await enterFight([placed(1, ownFighter())]);
  const scene = await playFreeFight();
  const [me, , rival] = fighters();
  const [move, attack] = (['moveTarget', 'attackTarget'] as const).map(name =>
    vi.spyOn(getInstance(NewBossModel), name),
  );
  await reach(course.met + 15);
  pointer.down(100, 700);
  pointer.up(100, 700);
  for (const role of [me, rival]) await touch(figure(role).modelItem.clickArea);
  // The background is shifted by -80, -140, so the tap at 100, 700 means the point 180, 840 of the
  // floor. The tap on the own figure asks for nothing.
  expect([move.mock.calls, attack.mock.calls]).toEqual([[[180, 840]], [[rival.role_id]]]);

  await touch(scene.btn_exit);
  await answerAlert('是否返回休息区？');
  await pass(0.5);
  expect([bossFrames().useFrame, scene.playerNode.children.length, scene.effectNode.children.length]).toEqual([
    0, 0, 0,
  ]);
});

test('without a banquet the exit closes the scene, and the next fight begins afresh', async () => {
  await enterAsSample();
  const scene = await playFreeFight();
  await reach(course.friendFalls + 5);
  await touch(scene.btn_exit);
  await gone(SceneNewBoss);
  await pass(0.1);
  await playFreeFight();
  // The friend had fallen to 0 when the first fight was closed; none of that may carry over.
  expect(bossFrames().allRoleView.map(({ hp }) => hp)).toEqual([1000, 1000, 1000, 1000]);
});

test('a bullet covers an equal share of what is left in each frame', async () => {
  await enterAsSample();
  const node = new Sprite();
  new NewBulletBase(node, { x: 0, offsetY: 0 }, { x: 30, offsetY: 40 }, { attack_id: 1 });
  const flight = [1, 2, 3].map(() => {
    clock.step();
    return [Math.round(node.x), Math.round(node.y), node.destroyed];
  });
  // Three frames share the way of 30 and 40: a third, then half of the rest, then all of it. The y
  // of 13.3 and 26.7 is rounded, and the node is destroyed on arrival.
  expect(flight).toEqual([
    [10, 13, false],
    [20, 27, false],
    [30, 40, true],
  ]);
});

test("a role's steps are dropped up to its first pause", async () => {
  await enterAsSample();
  const [me] = fighters();
  feedWalk(me, 0, 0, 0, 2);
  // The first walk fills frames 1 and 2, this one frame 4. Frame 3 is the pause, so clearing stops
  // there and 4 stays.
  feedWalk(me, 0, 0, 3, 1);
  bossFrames().clearMoveData(me.role_id);
  expect([1, 2, 4].map(frame => !!bossFrames().allFrameData.get(frame)?.[me.role_id])).toEqual([false, false, true]);
});
