/** A whole duel of the business contest as its report tells it, for previews and tests. */
import { contest } from '../Modules/BusyCompetition/BusyCompetitionManager';
import type { Exchange, p_biz_round, p_biz_unit } from '../Modules/BusyCompetition/Data/records';
import { EnumFightState, EnumViewType } from '../Modules/BusyCompetition/enums';
import { Panel_Fight } from '../Modules/BusyCompetition/View/Panel_Fight';
import { Global } from '../Modules/Common/Global';
import { feedContest, openContest, props } from './busyCompetition';
import { see } from './play';

/**
 * The player's value comes first even in rounds that the opponent begins.
 */
type Hp = [mine: number, theirs: number];

/**
 * With three pairs in `hp`, the first is the state after the items, the other two follow the
 * attacks. A round should start from where the last one ended, changed only by items: 720 becomes
 * 600 in the second round through the opponent's banana.
 */
export interface RoundPlan {
  /** The items that each uses. */
  mine?: number[];
  theirs?: number[];
  /** After the items, and after each attack. */
  hp: Hp[];
  theyBegin?: boolean;
}

/** The player is knocked out in the third round, comes back, and wins. */
const wholeDuel: RoundPlan[] = [
  {
    mine: [props.warSong],
    theirs: [props.drink],
    hp: [
      [1000, 1000],
      [1000, 760],
      [720, 760],
    ],
  },
  {
    theirs: [props.banana],
    theyBegin: true,
    hp: [
      [600, 760],
      [310, 760],
      [310, 550],
    ],
  },
  {
    mine: [props.coldJoke],
    hp: [
      [310, 550],
      [310, 380],
      [0, 380],
    ],
  },
  {
    mine: [props.amulet],
    theyBegin: true,
    hp: [
      [400, 380],
      [240, 380],
      [240, 190],
    ],
  },
  {
    mine: [props.dog],
    theyBegin: true,
    hp: [
      [240, 90],
      [130, 90],
      [130, 0],
    ],
  },
];

/**
 * Decides the target in `roundOf`: these go to the other side, the rest to the one who uses them.
 */
const harmful = [props.banana, props.coldJoke, props.dog];

function roundOf(
  me: p_biz_unit,
  they: p_biz_unit,
  { mine = [], theirs = [], hp, theyBegin }: RoundPlan,
  round: number,
): p_biz_round {
  const pks = hp.map(([myHp, theirHp], i): Exchange => {
    const [atker, defer] = [
      { ...me, hp: myHp },
      { ...they, hp: theirHp },
    ];
    // The comparison `i < 2` is evaluated first. If the player begins, pairs 0 and 1 have the
    // player attacking and pair 2 the opponent; with `theyBegin` it is the reverse. Hit points
    // stay with their owner when the sides swap.
    return !theyBegin === i < 2 ? { atker, defer } : { atker: defer, defer: atker };
  });
  const usedBy = (caster: p_biz_unit, other: p_biz_unit) => (item_id: number) => {
    const { role_type: target_type, role_id: target_id } = harmful.includes(item_id) ? other : caster;
    return { item_id, caster_type: caster.role_type, caster_id: caster.role_id, target_type, target_id };
  };
  // The player's items come first, even if the opponent begins the round.
  const skills = [...mine.map(usedBy(me, they)), ...theirs.map(usedBy(they, me))];
  // The last exchange is repeated, so three pairs give four entries and the single pair of the
  // opening round gives two.
  return { round, skills, pks: [...pks, ...pks.slice(-1)] };
}

/** The report of a fight that began `since` seconds ago, between those of `feedContest`. */
export function feedReport(plans = wholeDuel, since = 0) {
  // Both fighters come from the manager, so `feedContest` has to run first.
  const [me, they] = [contest().selfRole?.bizUnit, contest().targetRole?.bizUnit];
  if (!me || !they) throw new Error('A report needs both fighters: feed the contest first');
  // Becomes round 0, without items and at the fighters' current hit points, so the given plans are
  // numbered from 1.
  const before: RoundPlan = { hp: [[me.hp, they.hp]] };
  const rounds = [before, ...plans].map((plan, round) => roundOf(me, they, plan, round));
  const result = { winner_type: 0, winner_id: me.role_id, awards: [], reward_medal: 5, reward_point: 10 };
  // Milliseconds divided by 1000 keep the fraction of a second; `since` moves the start into the
  // past, to join a duel midway.
  contest().pk_msg_toc = { start: Global.GetServerTimeMs() / 1000 - since, rounds, ...result };
  contest().showPkMsgRound = 1;
}

export async function openFight() {
  await openContest(EnumViewType.Fight);
  return see(Panel_Fight);
}

export function prepareDuel(seconds = 30) {
  feedContest({ status: EnumFightState.FightReady, seconds });
  return openFight();
}

/**
 * State and report shift together: with `since` at 20, the report began 20 seconds ago and the
 * state has 40 left. The contest is fed first because the report needs its fighters.
 */
export function watchDuel(plans = wholeDuel, since = 0) {
  feedContest({ status: EnumFightState.Fighting, seconds: 60 - since });
  feedReport(plans, since);
  return openFight();
}
