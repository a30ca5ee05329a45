/** A fight in which the roles walk freely, frame by frame as a server might tell it. */
import { random } from '../../art/drawing';
import { views } from '../Core/View/UIManager';
import type { SyncRole } from '../Modules/Boss/frameSync/records';
import { bossFrames } from '../Modules/Boss/NewBossManager';
import { SceneNewBoss } from '../Modules/Boss/View/SceneNewBoss';
import { guest, ownRole } from './bossBanquet';
import { see } from './play';

/** In frames. */
export const course = { met: 60, friendFalls: 168, friendRises: 260, end: 520 };

const fullHp = 1000;
/** Frames from one blow to the next, and from a blow to its hit. */
const [pause, flight] = [48, 18];

/** The player and a friend, and the rival of each. */
export function fighters(): SyncRole[] {
  const roles = [ownRole(), guest(0), guest(7), guest(4)];
  const starts = [
    [170, 900],
    [330, 1330],
    [930, 730],
    [1000, 1180],
  ];
  return roles.map((role, i) => {
    const [x, y] = starts[i];
    return { ...role, x, y, hp: fullHp, max_hp: fullHp, target: roles[(i + 2) % 4].role_id };
  });
}

export async function enterFreeFight(roles = fighters()) {
  bossFrames().initRoles = roles;
  views().openView(SceneNewBoss);
  return see(SceneNewBoss);
}

export function feedWalk({ role_id, x, y }: SyncRole, toX: number, toY: number, first: number, count: number) {
  const { allFrameData } = bossFrames();
  for (let i = 1; i <= count; i++) {
    const step = { role_id, x: x + ((toX - x) * i) / count, y: y + ((toY - y) * i) / count };
    allFrameData.set(first + i, { ...allFrameData.get(first + i), [role_id]: step });
  }
}

/** Blows at even pauses, until the victim has `hpLeft`. */
function feedBlows(from: SyncRole, first: number, count: number, ack_type: number, hpLeft = 0) {
  const { allAttackData, allHurtData } = bossFrames();
  const next = random(first);
  for (let i = 1; i <= count; i++) {
    const [frame, attack_id] = [first + (i - 1) * pause, from.role_id];
    const hp = Math.round(fullHp - ((fullHp - hpLeft) * (i < count ? i - next() / 3 : i)) / count);
    allAttackData.set(frame, [...(allAttackData.get(frame) ?? []), { attack_id, ack_type }]);
    allHurtData.set(frame + flight, [
      ...(allHurtData.get(frame + flight) ?? []),
      { attack_id, hurt_id: from.target, hp },
    ]);
  }
}

/** Two pairs meet. The friend falls and rises again, both rivals fall, and the winners walk up to the dais. */
export function playFreeFight() {
  const roles = fighters();
  const [me, friend, myRival, herRival] = roles;
  const stands = [
    [440, 780],
    [300, 1070],
    [720, 810],
    [640, 1040],
  ];
  bossFrames().CleanData();
  for (const [i, [x, y]] of stands.entries()) feedWalk(roles[i], x, y, 0, course.met);
  feedBlows(me, 70, 6, 0);
  feedBlows(myRival, 88, 5, 10001, 320);
  feedBlows(herRival, course.friendFalls - flight - pause, 2, 10001);
  feedBlows(friend, course.friendRises + 12, 3, 0);
  bossFrames().allReviveData.set(course.friendRises, [{ role_id: friend.role_id }]);
  for (const [i, x] of [590, 470].entries()) {
    feedWalk({ ...roles[i], x: stands[i][0], y: stands[i][1] }, x, 640, course.end - 100, 90);
  }
  return enterFreeFight(roles);
}
