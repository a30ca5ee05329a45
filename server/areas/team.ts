import { set } from '../../src/engine';
import { ExitReason, MatchType } from '../../src/Modules/Match/enums';
import { invitationTime } from '../../src/Modules/Team/rules';
import { area, noReply, pairs, refuse } from '../area';
import {
  answerTime,
  askAgain,
  beginCheck,
  callOffCheck,
  describeTeammate,
  hasMate,
  isLeader,
  mateOf,
  playersAmong,
} from '../contests/team';
import { nameOf, profileOf } from '../guild/records';
import { personOf } from '../people';
import { playerOf } from '../players';
import type { Role } from '../Role';
import { row, tables } from '../tables';
import { abandonContest, whyNotPlay } from './contests';
import { friendsOf } from './friends';
import { endTeamShow } from './liveShows';

declare module '../Role' {
  interface Role {
    /** Who has invited the role, and when. */
    invitations: Record<number, number>;
    /** What one of the cast is about to do: accept the role's invitation, or invite the role. */
    teamMove: { who: number; does: 'accept' | 'invite'; due: number } | null;
    /** When the team last had something to do. */
    teamBusyAt: number;
    /**
     * The `teamBusyAt` of the last call by a leader of the cast. While both are equal, nothing has come of that call.
     */
    lastCall: number;
    /** Its client has asked for the team since it entered, and so listens. */
    knowsTeam: boolean;
    /** What it has last heard of a mate who is a player. */
    mateKnown: string;
  }
}

/** Seconds: a leader of the cast waits so long between contests, and an invitation may wait for the end of a show. */
const breather = 6;
const invitationLife = 10 * invitationTime;

const teamRecord = (role: Role) => ({ leader: role.team[0], member: role.team.map(id => describeTeammate(role, id)) });

const newsOfMate = (role: Role) => JSON.stringify(describeTeammate(role, mateOf(role) ?? 0));

function tellTeam(role: Role) {
  role.mateKnown = newsOfMate(role);
  role.push('m_team_query_toc', { succ: true, ...teamRecord(role) });
}

function seat(role: Role, team: number[]) {
  set(role, { team, teamMove: null, teamBusyAt: role.now });
  if (role.knowsTeam) tellTeam(role);
}

export function formTeam(role: Role, leader: number, mate: number) {
  for (const player of playersAmong(role, [leader, mate])) {
    seat(player, [leader, mate]);
    if (player.knowsTeam) player.push('m_team_join_toc', { succ: true, name: nameOf(role.server, mate) });
  }
}

/** What the two were doing together ends with their team. */
function breakUp(role: Role, leaver: number, reason = ExitReason.leftTeam) {
  const name = nameOf(role.server, leaver);
  callOffCheck(role);
  if (role.contest && role.contest.roles.length > 1) abandonContest(role, name, reason);
  for (const player of playersAmong(role, role.team)) {
    endTeamShow(player);
    seat(player, [player.id]);
    if (reason === ExitReason.removed && player.id === leaver) player.push('m_team_kick_toc', { succ: true });
    else player.push('m_team_leave_toc', { succ: true, role_id: leaver, name });
  }
}

function invite(role: Role, inviter: number) {
  role.invitations[inviter] = role.now;
  role.push('m_team_invite_toc', { succ: true, role_id: inviter, name: nameOf(role.server, inviter) });
}

/** The role's last invitation still waits for an answer. */
function isAsked(role: Role, id: number) {
  const player = playerOf(role.server, id);
  if (player) return role.now < (player.invitations[role.id] ?? 0) + invitationTime;
  return role.teamMove?.who === id && role.teamMove.does === 'accept';
}

/** Each question covers the screen, so of strangers only one may wait for an answer. */
function isAskedByStranger({ friends, invitations, now }: Role) {
  return pairs(invitations).some(({ key, value }) => !friends.includes(key) && now < value + invitationTime);
}

function whyNotTeamUp(role: Role, id: number) {
  const player = playerOf(role.server, id);
  const isAbroad = !!player && player.serverId !== role.serverId;
  const profile = profileOf(role.server, id);
  if (!profile || id === role.id || isAbroad) return '没有找到这位玩家';
  if (hasMate(role)) return '你已经有队伍了';
  if (!profile.online || (player && !player.knowsTeam)) return '对方不在线';
  if (player?.blocked.includes(role.id)) return '对方暂时不想组队';
  return player && hasMate(player) ? '对方已经有队伍了' : null;
}

// The cast

function makeMove(role: Role) {
  const move = role.teamMove;
  if (!move || role.now < move.due) return;
  role.teamMove = null;
  if (move.does === 'accept') formTeam(role, role.id, move.who);
  else invite(role, move.who);
}

/** A mate who is asked to a contest above their level takes fright. */
function follow(role: Role, mate: number, level: number) {
  const check = role.teamCheck;
  if (check?.kind !== 'contest' || role.now < check.asked + answerTime - 1) return;
  if (level < (row('match', check.id)?.limit_level ?? 0)) breakUp(role, mate);
}

/** A leader calls to one contest after the other, the hardest first, and goes when the player won't come or can't. */
function lead(role: Role, leader: number) {
  if (role.contest || role.room.show) role.teamBusyAt = role.now;
  if (role.teamCheck || role.now < role.teamBusyAt + breather) return;
  const power = role.power + describeTeammate(role, leader).power;
  const next = tables.match
    .filter(one => one.type !== MatchType.personal && one.advise_power < power && !whyNotPlay(role, one))
    .sort((a, b) => b.advise_power - a.advise_power)[0];
  if (next && role.lastCall !== role.teamBusyAt) {
    role.lastCall = role.teamBusyAt;
    beginCheck(role, 'contest', next.id);
  } else breakUp(role, leader);
}

/** The team of two. The cast accept every invitation, and a friend offers help to whoever has lost a contest alone. */
export default area({
  begin(role) {
    set(role, { team: [role.id], teamCheck: null, invitations: {}, teamMove: null });
    set(role, { teamBusyAt: 0, lastCall: 0, knowsTeam: false, mateKnown: '' });
  },

  enter(role) {
    role.knowsTeam = false;
  },

  whileAwake(role) {
    if (!role.knowsTeam) return;
    makeMove(role);
    const mate = personOf(mateOf(role) ?? 0);
    if (!mate) {
      // The mate is a player, who may lose the link, come back or grow stronger.
      if (role.mateKnown !== newsOfMate(role)) tellTeam(role);
    } else if (isLeader(role)) follow(role, mate.role_id, mate.level);
    else lead(role, mate.role_id);
  },

  onDeed(role, deed) {
    if (deed !== 'contestLost' || hasMate(role) || role.teamMove) return;
    const [helper] = friendsOf(role)
      .filter(({ online }) => online)
      .sort((a, b) => b.power - a.power);
    if (helper) role.teamMove = { who: helper.role_id, does: 'invite', due: role.now + breather };
  },

  m_team_query_tos(role) {
    if (!role.knowsTeam) role.afterReply(() => askAgain(role));
    role.knowsTeam = true;
    role.mateKnown = newsOfMate(role);
    return teamRecord(role);
  },

  /** A reply that succeeds would be read as an invitation, so the good news comes as a reason too. */
  m_team_invite_tos(role, { role_id }) {
    const obstacle = whyNotTeamUp(role, role_id);
    if (obstacle) return refuse(obstacle);
    const player = playerOf(role.server, role_id);
    if (isAsked(role, role_id)) return refuse('已经邀请过了，请等对方答复');
    if (player && !player.friends.includes(role.id) && isAskedByStranger(player))
      return refuse('对方正在考虑别人的邀请，请稍后再试');
    if (player) invite(player, role.id);
    else role.teamMove = { who: role_id, does: 'accept', due: role.now + answerTime };
    return refuse('邀请已发出');
  },

  m_team_join_tos(role, { role_id }) {
    const isInvited = role.now <= (role.invitations[role_id] ?? 0) + invitationLife;
    const obstacle = isInvited ? whyNotTeamUp(role, role_id) : '邀请已经过期了';
    if (obstacle) return refuse(obstacle);
    delete role.invitations[role_id];
    formTeam(role, role_id, role.id);
    return noReply;
  },

  m_team_leave_tos(role) {
    if (!hasMate(role)) return refuse('你还没有队伍');
    breakUp(role, role.id);
    return noReply;
  },

  m_team_kick_tos(role, { role_id }) {
    if (!isLeader(role) || role_id !== mateOf(role)) return refuse('只有队长才可以发起');
    breakUp(role, role_id, ExitReason.removed);
    return noReply;
  },
});
