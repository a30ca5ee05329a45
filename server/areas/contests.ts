import { set } from '../../src/engine';
import { GoodsType, Sex } from '../../src/Modules/Common/enums';
import type { match } from '../../src/Modules/Config/Tables';
import { BuyWay, ExitReason, Finish, MatchType } from '../../src/Modules/Match/enums';
import { openingAt } from '../../src/Modules/Match/timeSlots';
import { SkillType } from '../../src/Modules/WebCast/enums';
import { area, granted, noReply, refuse } from '../area';
import {
  answerCheck,
  beginCheck,
  describeTeammate,
  hasMate,
  isKeptFrom,
  playersAmong,
  takeConfirmed,
  toBeConfirmed,
  whyNotCall,
} from '../contests/team';
import { rankingOf, winOf } from '../contests/winners';
import { personOf } from '../people';
import { playerOf } from '../players';
import type { Role } from '../Role';
import { row, tables } from '../tables';
import { midnight, takePeriods } from '../time';
import { addTry, triesLeft, useTry } from '../tries';
import { isSkillRunning } from './liveSkills';
import { giveOrSend } from './mail';
import { vipOf } from './vip';

/** Real members keep equal copies. */
interface Run {
  id: number;
  roles: number[];
  start: number;
  /** When its time is up, and when the contest closes. */
  end: number;
  closes: number;
  heat: number;
  /** Up to when the heat of all members has been counted. */
  countedTo: number;
}

declare module '../Role' {
  interface Role {
    contest: Run | null;
    followedContests: number[];
    /** Rank awards that wait. */
    contestAwards: { id: number; rank: number }[];
    /** Its client has asked for the contests since it entered, and so listens. */
    knowsContests: boolean;
  }
}

declare module '../deeds' {
  interface Deeds {
    /** By the row of `match`. */
    contestEntered: number;
    contestWon: number;
    /** For lack of heat, where a team could have played. */
    contestLost: true;
    teamContest: true;
    /** By the type of contest. */
    entryUsed: number;
    entryBought: number;
  }
}

const goldenContest = 103;
/** A client knows by the heat that a contest runs. */
const firstHeat = 10;
/** With exactly the advised power, the heat rises this much faster than is needed to win. */
const headroom = 1.05;
const fastestPace = 2.5;
/** From this share of the heat on, a lost contest counts as timed out, not as failed. */
const nearMiss = 0.8;
/** What a running skill adds to a member's heat. */
const boosts = [
  [SkillType.matchBarrage, 0.6],
  [SkillType.matchGift, 1],
] as const;
/** A mate of the cast cheers the crowd on, so many seconds after the start. */
const castSkill = { at: 8, type: SkillType.matchBarrage, skill_id: 1101 };

// Entries

const freeEntries = (type: number) => row('match_type', type)?.rewards_num ?? 0;
const entriesOf = (role: Role, type: number) => ({
  bought: role.today(`entryBought:${type}`),
  usable: triesLeft(role, `entryUsed:${type}`, freeEntries(type)),
});

const costsEntry = ({ type, unlimited }: match) => type !== MatchType.special && !unlimited;
const lacksVip = (role: Role, contest: match) => vipOf(role).level < contest.limit_vip;
const isCompleted = (role: Role, { id, type }: match) => type !== MatchType.personal && !!winOf(role, id);
const forType = <T>(pairs: [type: number, value: T][] | undefined, type: number) =>
  pairs?.find(pair => pair[0] === type)?.[1];

function buyEntry(role: Role, type: number) {
  const { bought } = entriesOf(role, type);
  const price = forType(row('buying_times', bought + 1)?.match, type)?.[0];
  if (!price || bought >= (forType(vipOf(role).match_buy, type) ?? 0)) return refuse('次数已用完');
  if (!role.payInEither(price)) return refuse('货币不足');
  role.did(`entryBought:${type}`);
  return addTry(role, `entryUsed:${type}`);
}

function redeemEntry(role: Role, type: number) {
  const items = type === MatchType.regular ? row('match_type', type)?.buy_item : undefined;
  return items && role.pay(...items) ? addTry(role, `entryUsed:${type}`) : refuse('材料不足');
}

/** The words of the refusal; null when nothing keeps the role out. */
export function whyNotPlay(role: Role, contest: match): string | null {
  const { level } = role.base;
  const { buy_tickets: tickets } = contest;
  const hasTicket = tickets.length > 0 && tickets.every(ticket => role.count(ticket) >= ticket[2]);
  if (role.contest) return '正在比赛中';
  if (!openingAt(contest, role.now)[0]) return '赛事暂未开赛';
  if (level < contest.limit_level || level > contest.level_max) return '等级不符合参赛要求';
  if (isCompleted(role, contest)) return '已完成该赛事';
  if (costsEntry(contest) && entriesOf(role, contest.type).usable < 1) return '次数已用完';
  return lacksVip(role, contest) && !hasTicket ? 'VIP等级不足' : null;
}

// The running contest

/** Only now are entries and tickets paid. */
function start(role: Role, contest: match, roles: number[]) {
  const { id, type, limit_time } = contest;
  const { now } = role;
  const [, secondsOpen] = openingAt(contest, now);
  const closes = secondsOpen ? now + secondsOpen : midnight(now + limit_time, 1);
  for (const player of playersAmong(role, roles)) {
    if (lacksVip(player, contest)) player.pay(...contest.buy_tickets);
    if (costsEntry(contest)) useTry(player, `entryUsed:${type}`, freeEntries(type));
    if (roles.length > 1) player.did('teamContest');
    if (id === goldenContest) player.did('goldenContest');
    player.did(`contestEntered:${id}`);
    player.contest = { id, roles, start: now, end: now + limit_time, closes, heat: 0, countedTo: now };
    player.push('m_match_enter_toc', { succ: true, match_id: id, roles });
  }
  addHeat(role, roles, role.id, firstHeat);
}

function startWithTeam(role: Role, contest: match) {
  if (!isKeptFrom(role, 'contest', player => whyNotPlay(player, contest))) start(role, contest, role.team);
}

function addHeat(role: Role, roles: number[], role_id: number, score: number) {
  for (const player of playersAmong(role, roles)) {
    if (player.contest) player.contest.heat += score;
    if (player.knowsContests) player.push('m_match_score_toc', { succ: true, role_id, score });
  }
}

/** The team's pace grows with the root of its power; each member brings in a share by their own. */
function heatAt(time: number, role: Role, { roles }: Run, contest: match, member: number) {
  const powerOf = (id: number) => describeTeammate(role, id).power;
  const power = roles.reduce((sum, id) => sum + powerOf(id), 0);
  const pace = Math.min(fastestPace, headroom * Math.sqrt(power / contest.advise_power));
  const player = playerOf(role.server, member) ?? role;
  const boost = boosts.reduce((sum, [skill, more]) => sum + (isSkillRunning(player, skill, time) ? more : 0), 1);
  return (((contest.need_heat / contest.limit_time) * pace * powerOf(member)) / power) * boost;
}

/** Whoever has a turn plays for the whole team, as a mate may have lost the link. */
function play(role: Role, run: Run, contest: match) {
  const last = Math.min(run.end, run.closes);
  const cast = run.roles.flatMap(id => personOf(id) ?? []);
  // Second by second, so that a win counts with its true time also when the player was away.
  const from = run.countedTo;
  const seconds = takePeriods(run, 'countedTo', 1, Math.min(role.now, last));
  for (const player of playersAmong(role, run.roles)) {
    if (player.contest) player.contest.countedTo = run.countedTo;
  }
  for (let time = from + 1; time <= from + seconds; time++) {
    for (const member of run.roles) {
      const heat = heatAt(time, role, run, contest, member) * (0.8 + 0.4 * role.chance.next());
      addHeat(role, run.roles, member, Math.round(heat));
    }
    if (run.heat >= contest.need_heat) return finish(role, run, player => win(player, run, contest, time - run.start));
    if (time === run.start + castSkill.at) for (const mate of cast) cheer(role, mate.role_id, mate.sex);
  }
  if (role.now >= last) finish(role, run, player => lose(player, run, contest));
}

function cheer(role: Role, role_id: number, sex: number) {
  const { type, skill_id } = castSkill;
  role.push('m_live_skill_use_notify_toc', { role_id, sex, type, skill_effect: { skill_id, start_time: role.now } });
}

function finish(role: Role, { roles }: Run, settle: (player: Role) => void) {
  for (const player of playersAmong(role, roles)) {
    player.contest = null;
    settle(player);
  }
}

const rangeOf = ({ ranking }: match, rank: number) =>
  ranking.findIndex(([first, last]) => rank >= first && rank <= last);

/** Only the first win since the contest opened brings a rank award. */
function win(role: Role, { roles, start, closes, heat }: Run, contest: match, seconds: number) {
  const { id } = contest;
  // It may have closed while nobody was there, and others have won since.
  const time = start + seconds;
  const before = winOf(role, id, time);
  const until = contest.type === MatchType.personal ? midnight(time, 1) : closes;
  if (!before || seconds < before.seconds) role.contestWins[id] = { roles, seconds, at: time, until };
  const rank = rankingOf(role, contest, time).self;
  const prize = role.base.sex === Sex.man ? contest.show_reward_boy : contest.show_reward_girl;
  const awards = giveOrSend(role, prize, '你的队伍赢下了{0}', [contest.name]);
  role.did(`contestWon:${id}`);
  role.push('m_match_result_toc', { succ: true, finish: Finish.won, match_id: id, rank, score: heat, awards });
  if (before || rangeOf(contest, rank) < 0) return;
  role.contestAwards.push({ id, rank });
  role.push('m_match_finish_toc', { succ: true, match_id: id, rank });
}

function lose(role: Role, { id, end, closes, heat }: Run, { name, type, need_heat }: match) {
  const isCutShort = closes < end;
  const finish = isCutShort || heat >= nearMiss * need_heat ? Finish.timedOut : Finish.failed;
  if (!isCutShort && type !== MatchType.personal) role.did('contestLost');
  giveOrSend(role, [], '这次没能赢下{0}', [name, need_heat - heat]);
  role.push('m_match_result_toc', { succ: true, finish, match_id: id, score: heat });
}

/** Ends the contest for all members, without a result. */
export function abandonContest(role: Role, name: string, tips: ExitReason) {
  if (role.contest) finish(role, role.contest, player => player.push('m_match_exit_toc', { succ: true, name, tips }));
}

/** Contests: gather the heat in time, alone or in a team. The fastest rank highest. */
export default area({
  begin(role) {
    set(role, { contest: null, contestWins: {}, followedContests: [], knowsContests: false });
    role.contestAwards = role.sample ? [{ id: 101, rank: 3 }] : [];
    if (role.sample) role.give([GoodsType.Prop, 1002421, 2], [GoodsType.Prop, 1002422, 1]);
  },

  enter(role) {
    role.knowsContests = false;
  },

  tick(role) {
    if (!role.knowsContests) return;
    const running = role.contest && row('match', role.contest.id);
    if (role.contest && running) play(role, role.contest, running);
    const confirmed = row('match', takeConfirmed(role, 'contest') ?? 0);
    if (confirmed) startWithTeam(role, confirmed);
  },

  /** A real mate sees the role's skills. */
  onDeed(role, deed) {
    const [type] = boosts.find(([skill]) => deed === `roomSkillUsed:${skill}`) ?? [];
    if (!type || !role.contest) return;
    const use = { role_id: role.id, sex: role.base.sex, type, skill_effect: role.skillUses[type] };
    for (const mate of playersAmong(role, role.contest.roles)) {
      if (mate !== role) mate.push('m_live_skill_use_notify_toc', use);
    }
  },

  m_match_query_tos(role, { type }) {
    const { id: match, heat: score, roles, start } = role.contest ?? {};
    const completed = tables.match.filter(contest => isCompleted(role, contest));
    role.knowsContests = true;
    return {
      ...entriesOf(role, type),
      match,
      score,
      roles,
      start,
      joins: completed.map(contest => ({ key: contest.id, value: rankingOf(role, contest).self })),
      focus: role.followedContests,
      award: role.contestAwards.map(({ id }) => id),
    };
  },

  m_match_times_tos: (role, { type, way }) =>
    (way === BuyWay.item ? redeemEntry : buyEntry)(role, type) ?? entriesOf(role, type),

  m_match_focus_tos(role, { match_id, operate }) {
    if (!row('match', match_id)) return refuse('没有这场赛事');
    const others = role.followedContests.filter(id => id !== match_id);
    role.followedContests = operate ? [...others, match_id] : others;
    return granted;
  },

  m_match_enter_tos(role, { match_id }) {
    const contest = row('match', match_id);
    if (!contest) return refuse('没有这场赛事');
    const isTogether = hasMate(role) && contest.type !== MatchType.personal;
    const whyNot = (player: Role) => whyNotPlay(player, contest);
    const obstacle = whyNot(role) ?? (isTogether || role.teamCheck ? whyNotCall(role, whyNot) : null);
    if (obstacle) return refuse(obstacle);
    if (isTogether) {
      beginCheck(role, 'contest', match_id);
      return toBeConfirmed;
    }
    start(role, contest, [role.id]);
    return noReply;
  },

  m_match_sure_tos: (role, { match_id, choice }) => answerCheck(role, 'contest', match_id, choice),

  /** Succeeds also without a running contest, so that the player can always leave the screen. */
  m_match_exit_tos(role) {
    if (!role.contest) return {};
    abandonContest(role, role.base.role_name, role.contest.roles.length > 1 ? ExitReason.leftContest : ExitReason.none);
    return noReply;
  },

  m_match_rank_tos(role, { match_id }) {
    const contest = row('match', match_id);
    return contest ? rankingOf(role, contest) : refuse('没有这场赛事');
  },

  m_match_award_tos(role, { match_id }) {
    const contest = row('match', match_id);
    const award = role.contestAwards.find(({ id }) => id === match_id);
    if (!contest || !award) return refuse('没有可领取的排名奖励');
    role.contestAwards = role.contestAwards.filter(other => other !== award);
    return { awards: role.give(...contest.show_rank_reward[rangeOf(contest, award.rank)]) };
  },
});
