/** Teams of two, and the ready check before what they do together. A mate is a real player or one of the cast. */
import { checkTime } from '../../src/Modules/Team/rules';
import { refuse } from '../area';
import { profileOf } from '../guild/records';
import { personOf } from '../people';
import { playerOf } from '../players';
import type { Role } from '../Role';
import { textId } from '../tables';

type Undertaking = 'contest' | 'show';

interface Check {
  kind: Undertaking;
  /** The row of `match` or of `live_type`. */
  id: number;
  asked: number;
  isConfirmed: boolean;
}

declare module '../Role' {
  interface Role {
    /** The leader, then the mate; alone, only the role itself. Real members keep equal copies of this and the check. */
    team: number[];
    teamCheck: Check | null;
  }
}

/** Seconds that the cast take to answer. */
export const answerTime = 2;
/** Seconds for the question and its answer to travel: the client counts down from when the question shows. */
const travelTime = 5;

export const hasMate = (role: Role) => role.team.length > 1;
export const isLeader = (role: Role) => role.team[0] === role.id;
export const mateOf = (role: Role) => role.team.find(id => id !== role.id);

/** The real players among some people. */
export const playersAmong = ({ server }: Role, ids: number[]) => ids.flatMap(id => playerOf(server, id) ?? []);

export function describeTeammate({ server }: Role, role_id: number) {
  const { name, picture: head, level = 0, power = 0, online, vip: vip_level } = profileOf(server, role_id) ?? {};
  const player = playerOf(server, role_id);
  const { sex, fashion } = personOf(role_id) ?? { sex: player?.base.sex, fashion: player?.wornFashion };
  return { role_id, name, sex, head, level, power, online, fashion, vip_level };
}

/** The answer to a call that both still have to confirm. */
export const toBeConfirmed = { succ: false };

export function beginCheck(role: Role, kind: Undertaking, id: number) {
  for (const player of playersAmong(role, role.team)) {
    player.teamCheck = { kind, id, asked: role.now, isConfirmed: false };
    ask(player, player.teamCheck);
  }
}

/** The leader is ready by asking. */
function ask(role: Role, { kind, id }: Check) {
  const [leader] = role.team;
  const checks = role.team.map(member => ({ ...describeTeammate(role, member), state: member === leader }));
  if (kind === 'contest') role.push('m_match_check_toc', { succ: true, match_id: id, leader, checks });
  else role.push('m_live_type_check_toc', { succ: true, type_id: id, leader, checks });
}

const isOverdue = ({ asked }: Check, now: number) => now - asked > checkTime + travelTime;

/** For a client that has started anew: it counts down from the start again. */
export function askAgain(role: Role) {
  const check = role.teamCheck;
  if (!check || check.isConfirmed || isOverdue(check, role.now)) return;
  for (const { teamCheck } of playersAmong(role, role.team)) if (teamCheck) teamCheck.asked = role.now;
  ask(role, check);
}

/** `why`: a row of the texts, by its words. */
export function tellCheckFailed(role: Role, kind: Undertaking, why?: string) {
  const reason = why ? { id: textId(why) } : undefined;
  role.push(kind === 'contest' ? 'm_match_check_toc' : 'm_live_type_check_toc', { succ: false, reason });
}

export function callOffCheck(role: Role, why?: string) {
  for (const player of playersAmong(role, role.team)) {
    if (player.teamCheck) tellCheckFailed(player, player.teamCheck.kind, why);
    player.teamCheck = null;
  }
}

/** Either member can call it off; only the mate's word confirms it. */
export function answerCheck(role: Role, kind: Undertaking, id: number, choice: boolean) {
  if (role.teamCheck?.kind !== kind || role.teamCheck.id !== id) return refuse('组队确认已经结束');
  if (!choice) return callOffCheck(role, '有队员还没准备好，本次已取消');
  if (isLeader(role)) return;
  for (const { teamCheck } of playersAmong(role, role.team)) if (teamCheck) teamCheck.isConfirmed = true;
}

/** Ends a check of this kind that both have confirmed, and tells what it was for. One that is overdue is called off. */
export function takeConfirmed(role: Role, kind: Undertaking): number | null {
  const check = role.teamCheck;
  if (check?.kind !== kind) return null;
  const isAnswered = check.isConfirmed || (personOf(role.team[1]) && role.now - check.asked > answerTime);
  if (!isAnswered) {
    if (isOverdue(check, role.now)) callOffCheck(role, '确认超时，本次已取消');
    return null;
  }
  for (const player of playersAmong(role, role.team)) player.teamCheck = null;
  return check.id;
}

/** Things may have changed during the check. Tells both members what keeps the team from it now, and whom. */
export function isKeptFrom(role: Role, kind: Undertaking, whyNot: (member: Role) => string | null): boolean {
  const members = playersAmong(role, role.team).map(player => ({ player, obstacle: whyNot(player) }));
  const found = members.find(({ obstacle }) => obstacle);
  if (found)
    for (const { player, obstacle } of members) tellCheckFailed(player, kind, obstacle ?? ofMate(found.obstacle!));
  return !!found;
}

const ofMate = (obstacle: string) => `队友${obstacle}`;

/** What keeps the role from calling its team to a ready check; `whyNot` tells what would keep the mate from it. */
export function whyNotCall(role: Role, whyNot: (mate: Role) => string | null) {
  const [, mate] = role.team;
  if (!isLeader(role)) return '只有队长才可以发起';
  if (role.teamCheck) return '正在等待队员确认';
  if (!describeTeammate(role, mate).online) return '队友不在线';
  const player = playerOf(role.server, mate);
  const obstacle = player && whyNot(player);
  return obstacle ? ofMate(obstacle) : null;
}
