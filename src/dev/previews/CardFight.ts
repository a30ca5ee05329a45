/*
 * Shows stage fights at a moment within a chosen attack, then the verdict, and then the awards or
 * the advice. The helpers build on each other: `begin` enters a stage, `toTheEnd` waits for its
 * end view, and `result` touches past that. Steps in `before` set the level and stars that the
 * chosen stage calls for.
 */
import type { Role } from '../../../server/Role';
import { expBetween } from '../../../tables/player';
import { checkpoint } from '../../../tables/stages';
import { views } from '../../Core/View/UIManager';
import { set } from '../../engine';
import { NegotiationFightView } from '../../Modules/CardFight/NegotiationFight/NegotiationFightView';
import { PopViewFightEnd } from '../../Modules/CardFight/View/PopViewFightEnd';
import { PopViewMapDes } from '../../Modules/CardFight/View/PopViewMapDes';
import { m_fight_dungeon_end_toc } from '../../Modules/Net/Proto';
import { CommonItem } from '../../Modules/Package/View/CommonItem';
import { stages } from '../../Modules/PVE/PVEManager';
import { PVEStageOverView } from '../../Modules/PVE/View/PVEStageOverView';
import { pass, previews, see, touch, until } from '../preview';

/**
 * Seconds from the start of one attack to the next; `during` multiplies it, so each fight scene
 * shifts when it changes.
 */
const attackTime = 2.65;

function openAllStages({ role }: { role: Role }) {
  role.base.level = 50;
  // Gives one star to each stage that has no entry yet; `??=` leaves the stars already there as
  // they are.
  for (const { id } of checkpoint) role.stars[id] ??= 1;
}

async function begin(stageId: number) {
  stages().EnterGame(stageId);
  const view = await see(NegotiationFightView);
  // Resolves only when the role is visible, so that the seconds of `during` are counted from a
  // fight that has begun and not from the entering.
  await until(() => view.RoleItem.visible);
}

/** So many seconds into an attack; the player has the even ones. */
const during = (stageId: number, attack: number, seconds: number) => ({
  before: openAllStages,
  // Attacks count from 0: `bossIsHit` asks for 1.25 seconds into attack 2, which is 2 × 2.65 +
  // 1.25 = 6.55 seconds.
  show: () => begin(stageId),
  after: attack * attackTime + seconds,
});

async function toTheEnd(stageId: number) {
  await begin(stageId);
  await pass(10);
  return see(PopViewFightEnd);
}

const verdict = (stageId: number) => ({ before: openAllStages, show: () => toTheEnd(stageId) });

/**
 * Touches the line on the verdict that asks to go on, which leads to the awards after a win and to
 * the advice after a loss.
 */
async function result(stageId: number) {
  await toTheEnd(stageId);
  await pass(0.5);
  await touch('点击任意位置继续');
}

export default previews({
  playerSpeaks: during(1002, 0, 0.6),
  bossSpeaks: during(1003, 1, 0.6),
  streamerSpeaks: during(1004, 2, 0.6),
  bossIsHit: during(2001, 2, 1.25),
  bossLosesHearts: during(2003, 2, 1.7),
  bossDamage: during(2004, 2, 2.3),
  playerIsHit: during(3004, 1, 1.25),
  playerDamage: during(3005, 3, 2.3),
  elders: during(2005, 3, 0.6),
  fanClub: during(3002, 1, 1.05),
  songThief: during(3003, 3, 0.6),
  cannotSkip: { ...during(1005, 1, 0.6), as: 'newcomer' },
  won: verdict(2004),
  newLevel: {
    // One point short of what lies between levels 40 and 41, so whatever experience the win adds
    // tips the role over.
    before: ({ role }) => void set(role.base, { exp: expBetween(40, 41) - 1 }),
    show: () => toTheEnd(2004),
    after: 0.6,
  },
  lost: verdict(3005),
  threeStars: { show: () => result(2004), after: 2 },
  twoStars: {
    as: 'newcomer',
    before({ role }) {
      // A newcomer has not come as far as 1004, so the stage before it gets its stars and the
      // level is raised to 4.
      role.stars[1003] = 3;
      role.base.level = 4;
    },
    show: () => result(1004),
    after: 2,
  },
  manyAwards: {
    show() {
      // No fight is run here. Six kinds of goods, two of each, go into a made-up end message,
      // which `PVEStageFinish` takes in before the view opens, so that the view has an outcome to
      // show.
      const items = CommonItem.getAwards([1010009, 1010010, 1010011, 1000004, 1001006, 1002020].map(id => [id, 2]));
      const outcome = { dungeon_id: 2004, win: true, star: 1, add_exp: 800, items };
      stages().PVEStageFinish(set(new m_fight_dungeon_end_toc(), outcome));
      views().openView(PVEStageOverView);
    },
    after: 2,
  },
  advice: { before: openAllStages, show: () => result(3005) },
  roundShow: { show: () => views().popView(PopViewMapDes, [2004]), after: 1.5 },
});
