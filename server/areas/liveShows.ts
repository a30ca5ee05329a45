import { clock } from '../../src/engine';
import { GoodsType, Sex } from '../../src/Modules/Common/enums';
import type { live_type } from '../../src/Modules/Config/Tables';
import { LiveTextType } from '../../src/Modules/WebCast/enums';
import { LineType, ScoreState, ShowType } from '../../src/Modules/WebCastActivity/enums';
import { badFlight, reportDelay } from '../../src/Modules/WebCastActivity/rules';
import { area, pairs, type Reply, type ReplyData, refuse } from '../area';
import { Chance } from '../Chance';
import {
  answerCheck,
  beginCheck,
  describeTeammate,
  hasMate,
  isKeptFrom,
  mateOf,
  playersAmong,
  takeConfirmed,
  toBeConfirmed,
  whyNotCall,
} from '../contests/team';
import { lineBy, passersBy, smallTalk } from '../live/audience';
import { levelRow, type Room, roomAround, type Show, type Somebody, somebody, visitorsOf } from '../live/rooms';
import { people, personOf } from '../people';
import { otherPlayer } from '../players';
import { type Amount, asAward, type Role } from '../Role';
import { row, tables } from '../tables';
import { minute, takePeriods } from '../time';
import { addTry, triesLeft, useTry } from '../tries';
import { withBonus } from './boosts';
import { giveOrSend, sendLetter } from './mail';
import { vipOf } from './vip';

declare module '../Role' {
  interface Role {
    /** The sequence number of the last line that could score. */
    lastShowLine: number;
  }
}

declare module '../deeds' {
  interface Deeds {
    /** By `live_type`. */
    showStarted: number;
    showRunBought: number;
    teamShow: true;
  }
}

/**
 * How each show scores: by lines to tap, one in so many seconds, and by applause, which comes to this share of the full
 * score while the host answers.
 */
const programmes: Record<number, { lineEvery?: number; applause: number }> = {
  [ShowType.fans]: { lineEvery: 1, applause: 0 },
  [ShowType.car]: { lineEvery: 2, applause: 0.5 },
  [ShowType.gomoku]: { lineEvery: 4, applause: 0.55 },
  [ShowType.hotMoment]: { applause: 1 },
};

/** Seconds: the banner comes before the first line, and the last one needs time to fly. */
const opening = 2;
const closing = 6;
const applauseEvery = 2;
/** The host counts as answering for so many seconds after each answer. */
const attention = 12;
const goodShare = 0.7;
/** So many good lines fill the bar; a bad one costs, or gives when it is stopped, half as much. */
const linesToFill = 30;
/** The client reports a bad line when it is tapped, and later when it gets through: the time tells which it is. */
const missedAfter = badFlight + reportDelay - 100;
/** A full bar pays the gold that the room earns in so many seconds, and so many times the level's base experience. */
const fullPay = { gold: 10 * minute, exp: 5 };
/** So that a new streamer has something great to give. */
const debutPresent = [GoodsType.Prop, 3006, 1];

const rowOf = ({ type }: Show) => row('live_type', type) ?? tables.live_type[0];
const fullScore = (show: Show) => rowOf(show).score_sort[2];
const endOf = (show: Show) => show.start + rowOf(show).time;

// Runs

/** What is still closed has no runs, lest its red point lead to nothing. */
function runsOf(role: Role, { id, init_cnt, open_lv }: live_type) {
  const buys = role.today(`showRunBought:${id}`);
  const have = role.base.level < open_lv ? 0 : triesLeft(role, `showStarted:${id}`, init_cnt);
  return { id, buys, have };
}

const allRuns = (role: Role) => tables.live_type.map(type => runsOf(role, type));
const tellRuns = (role: Role) => role.push('m_live_type_sync_times_toc', { succ: true, datas: allRuns(role) });

const forShow = <T>(list: [show: number, value: T][] | undefined, id: number) =>
  list?.find(([show]) => show === id)?.[1];

// The running show

export function newShow({ now }: Role, type: ShowType): Show {
  const times = { start: now, linesTime: now + opening, applauseTime: now, answerTime: now };
  return { type, score: 0, earned: {}, flying: {}, ...times };
}

/** Adds to what has been earned. Whoever catches a third of the lines has more than the room earns by itself meanwhile. */
function earn(role: Role, room: Room, show: Show) {
  const { cd, rewards } = levelRow(room);
  const gold = rewards.find(([type]) => type === GoodsType.Gold)?.[1] ?? 0;
  const exp = row('level', role.base.level, 'level')?.base_exp ?? 0;
  const share = show.score / fullScore(show);
  const totals = [
    [GoodsType.Gold, withBonus(role, GoodsType.Gold, (share * fullPay.gold * gold) / cd)],
    [GoodsType.Exp, Math.round(share * fullPay.exp * exp)],
  ];
  return totals.flatMap(([type, total]) => {
    const gain = total - (show.earned[type] ?? 0);
    if (gain <= 0) return [];
    show.earned[type] = total;
    return [asAward([type, gain])];
  });
}

const earnings = ({ earned }: Show) => pairs(earned).map(({ key, value }) => [key, value]);

/** A host of the cast is joined by whoever is nearest in level. */
function partnerOf(host: Somebody): Somebody {
  const others = people.filter(({ role_id, online }) => online && role_id !== host.role_id);
  return others.sort((a, b) => Math.abs(a.level - host.level) - Math.abs(b.level - host.level))[0];
}

export function showRecord(role: Role, room: Room) {
  const { show } = room;
  const host = somebody(role, room.host);
  if (!show || !host) return {};
  const partner = personOf(room.host) ? partnerOf(host).role_id : show.partner;
  const members = show.type === ShowType.hotMoment ? [host.role_id, ...(partner ? [partner] : [])] : [];
  return {
    type: show.type,
    start: show.start,
    score: show.score,
    award: earnings(show).map(asAward),
    roles: members.map(id => ({ ...describeTeammate(role, id), id })),
  };
}

/** A show that the player has left running goes on. What it has brought meanwhile lies in the mailbox. */
export function showsOf(role: Role) {
  const { room } = role;
  if (room.show && role.now >= endOf(room.show)) {
    const { name } = rowOf(room.show);
    sendLetter(role, '《{0}》的收益', settle(role, room.show).awards, [name]);
  }
  if (room.show) role.isOnAir = true;
  return { live_datas: allRuns(role), live_data: showRecord(role, room) };
}

/** Real players who are in the role's own room see all that happens there. */
function tellViewers<Name extends Reply>(role: Role, room: Room, name: Name, data: ReplyData<Name>) {
  if (!role.isOnAir) return;
  for (const viewer of [role, ...(room === role.room ? visitorsOf(role) : [])]) viewer.push(name, data);
}

/** The score never falls below 0, and a loss takes nothing back of what was earned. */
function score(role: Role, room: Room, show: Show, points: number, state = ScoreState.neither) {
  const change = Math.max(Math.round(points), -show.score);
  show.score += change;
  const awards = earn(role, room, show);
  tellViewers(role, room, 'm_live_type_score_toc', { succ: true, role_id: room.host, state, score: change, awards });
}

function sendLine(role: Role, room: Room, show: Show) {
  const isGood = role.chance.happens(goodShare);
  const type = isGood ? LineType.good : LineType.bad;
  const chat_seq = ++role.lastShowLine;
  const text = smallTalk(role, room, isGood ? LiveTextType.praise : LiveTextType.heckling);
  const line = lineBy(role, role.chance.pick(passersBy(room)), { ...text, chat_type: type, chat_seq });
  tellViewers(role, room, 'm_live_chat_toc', { succ: true, role_id: room.host, current: true, data: [line] });
  // Hosts of the cast miss nothing.
  if (room === role.room) show.flying[chat_seq] = { type, sent: clock.now };
  else if (isGood) score(role, room, show, fullScore(show) / linesToFill, ScoreState.gain);
}

function play(role: Role, room: Room, show: Show) {
  const { lineEvery } = programmes[show.type];
  const now = Math.min(role.now, endOf(show));
  applaud(role, room, show);
  const sendsLines = lineEvery && now >= show.linesTime && now <= endOf(show) - closing;
  if (sendsLines && takePeriods(show, 'linesTime', lineEvery, now)) sendLine(role, room, show);
}

/** Each round counts by the time at which it was due, as a host may have lost the link. */
function applaud(role: Role, room: Room, show: Show) {
  const { lineEvery, applause } = programmes[show.type];
  const from = show.applauseTime;
  const rounds = takePeriods(show, 'applauseTime', applauseEvery, Math.min(role.now, endOf(show)));
  if (!applause) return;
  const isTested = lineEvery && room === role.room;
  const last = isTested ? (show.answerTime ?? role.now) + attention : endOf(show);
  const perRound = (fullScore(show) * applause * applauseEvery) / rowOf(show).time;
  let points = 0;
  for (let round = 1; round <= rounds && from + round * applauseEvery <= last; round++) {
    // Two players who share a stage share its luck, whenever each of them is there.
    const luck = show.partner ? new Chance(from + round * applauseEvery) : role.chance;
    points += Math.round(perRound * (0.75 + luck.next() / 2));
  }
  if (points) score(role, room, show, points);
}

/**
 * Ends the own show, played up to now also if the host has left, and reckons its awards: each item of its list once for
 * each grade, of which 3 is the best, and once more for a partner.
 */
function settle(role: Role, show: Show) {
  play(role, role.room, show);
  const { id, score_sort, drop_show_boy, drop_show_girl } = rowOf(show);
  const grade = Math.max(1, score_sort.filter(least => show.score >= least).length);
  const drops = role.base.sex === Sex.man ? drop_show_boy : drop_show_girl;
  const items = drops
    .filter(([type]) => type === GoodsType.Prop)
    .map(item => item.with(-1, show.partner ? grade + 1 : grade));
  const awards: Amount[] = [...earnings(show), ...items, ...(role.total('showPlayed') ? [] : [debutPresent])];
  role.room.show = null;
  role.did(`showPlayed:${id}`);
  return { id, grade, awards };
}

function end(role: Role, room: Room, show: Show) {
  if (room === role.room) {
    const { id: type_id, grade, awards } = settle(role, show);
    const told = giveOrSend(role, awards, '《{0}》的收益', [rowOf(show).name]);
    const result = { type_id, grade, score: show.score, awards: told };
    return role.push('m_live_type_result_toc', { succ: true, role_id: role.id, ...result });
  }
  room.show = null;
  role.push('m_live_type_close_toc', { succ: true, role_id: room.host });
}

/** A real host's show begins and ends in the visitor's copy of the room as well, also when the host has lost the link. */
function follow(role: Role, room: Room, host: Role) {
  const running = host.room.show && role.now < endOf(host.room.show) ? host.room.show : null;
  if (role.room.show || running?.start === room.show?.start) return;
  room.show = structuredClone(running);
  if (running) role.push('m_live_type_enter_toc', { succ: true, role_id: host.id, data: showRecord(role, room) });
  else role.push('m_live_type_close_toc', { succ: true, role_id: host.id });
}

/** What no waiting helps against. */
function whyNever(role: Role, type: live_type) {
  if (role.base.level < type.open_lv) return '等级不足';
  return runsOf(role, type).have < 1 ? '次数已用完' : null;
}

const whyNotBegin = (role: Role, type: live_type) =>
  role.room.show || role.room.party ? '正在活动中' : whyNever(role, type);

function begin(role: Role, type: live_type, partner?: number) {
  useTry(role, `showStarted:${type.id}`, type.init_cnt);
  if (partner) role.did('teamShow');
  role.isOnAir = true;
  role.room.show = { ...newShow(role, type.id), ...(partner && { partner }) };
  role.push('m_live_type_times_toc', { succ: true, type: false, data: runsOf(role, type) });
  return { succ: true, role_id: role.id, data: showRecord(role, role.room) };
}

/** Each real member plays it in their own room. */
function beginWithTeam(role: Role, type: live_type) {
  if (isKeptFrom(role, 'show', player => whyNotBegin(player, type))) return;
  for (const player of playersAmong(role, role.team)) {
    player.push('m_live_type_enter_toc', begin(player, type, mateOf(player)));
  }
}

/** When the team breaks up, its show ends with what it has earned so far. */
export function endTeamShow(role: Role) {
  if (role.room.show?.partner) end(role, role.room, role.room.show);
}

/** The four shows of the live room. */
export default area({
  begin(role) {
    role.lastShowLine = 0;
  },

  newDay: tellRuns,

  onDeed(role, deed) {
    if (deed === 'level') tellRuns(role);
  },

  tick(role) {
    const confirmed = row('live_type', takeConfirmed(role, 'show') ?? 0);
    if (confirmed) beginWithTeam(role, confirmed);
    const room = roomAround(role);
    const host = otherPlayer(role, room.host);
    if (host) return follow(role, room, host);
    const { show } = room;
    if (!role.isOnAir || !show) return;
    play(role, room, show);
    if (role.now >= endOf(show)) end(role, room, show);
  },

  m_live_type_sync_times_tos: role => ({ datas: allRuns(role) }),

  m_live_type_times_tos(role, { type_id }) {
    const type = row('live_type', type_id);
    if (!type || role.base.level < type.open_lv) return refuse('等级不足');
    const bought = role.today(`showRunBought:${type_id}`);
    const allowed = forShow(vipOf(role).order_daily, type_id) ?? 0;
    const price = forShow(row('buying_times', bought + 1)?.live, type_id)?.[0];
    if (!price || bought >= allowed) return refuse('次数已用完');
    if (!role.payInEither(price)) return refuse('货币不足');
    addTry(role, `showStarted:${type_id}`);
    role.did(`showRunBought:${type_id}`);
    return { type: true, data: runsOf(role, type) };
  },

  m_live_type_enter_tos(role, { type_id }) {
    const type = row('live_type', type_id);
    if (!type) return refuse('等级不足');
    const isTogether = type_id === ShowType.hotMoment && hasMate(role);
    // A mate who is on air may be free by the time of the answer.
    const obstacle = whyNotBegin(role, type) ?? (isTogether ? whyNotCall(role, mate => whyNever(mate, type)) : null);
    if (obstacle) return refuse(obstacle);
    if (!isTogether) return begin(role, type);
    role.afterReply(() => beginCheck(role, 'show', type_id));
    return toBeConfirmed;
  },

  m_live_type_sure_tos: (role, { type_id, choice }) => answerCheck(role, 'show', type_id, choice),

  m_live_type_chat_tos(role, { chat_seq }) {
    const { room } = role;
    const { show } = room;
    const line = show?.flying[chat_seq];
    if (!show || !line) return;
    delete show.flying[chat_seq];
    const points = fullScore(show) / linesToFill;
    const isMissed = line.type === LineType.bad && clock.now - line.sent >= missedAfter;
    if (isMissed) return score(role, room, show, -points / 2, ScoreState.loss);
    applaud(role, room, show);
    show.answerTime = role.now;
    if (line.type === LineType.good) score(role, room, show, points, ScoreState.gain);
    else score(role, room, show, points / 2);
  },
});
