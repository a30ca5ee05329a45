/** Who has won a contest since it opened, the fastest first: some of the cast, and real players. */
import type { match } from '../../src/Modules/Config/Tables';
import { MatchType } from '../../src/Modules/Match/enums';
import { nameOf } from '../guild/records';
import { people } from '../people';
import { playersIn } from '../players';
import type { Role } from '../Role';

export interface Win {
  /** The leader first. */
  roles: number[];
  seconds: number;
  /** When it was won. */
  at?: number;
}

declare module '../Role' {
  interface Role {
    /** By contest: the best win, which counts until the contest closes or, if it never does, until midnight. */
    contestWins: Record<number, Win & { until: number }>;
  }
}

const rivalCount = 12;
/** Shares of a contest's length: what the fastest rival takes, and how much longer each further one. */
const [fastest, gap] = [0.34, 0.055];

/** The one that counts at a time. */
export function winOf(role: Role, id: number, time = role.now) {
  const win = role.contestWins[id];
  return win && time >= (win.at ?? 0) && time < win.until ? win : null;
}

/** Those of the cast for whom the contest is about right; every other one with a mate, where teams may play. */
function rivalsIn({ id, type, advise_power, limit_time }: match): Win[] {
  const distance = ({ power }: { power: number }) => Math.abs(power - 1.5 * advise_power);
  const near = people.toSorted((a, b) => distance(a) - distance(b)).slice(0, 2 * rivalCount);
  const mates = near.splice(rivalCount);
  return near
    .sort((a, b) => b.power - a.power)
    .map(({ role_id }, place) => ({
      roles: type !== MatchType.personal && place % 3 < 2 ? [role_id, mates[place].role_id] : [role_id],
      seconds: Math.round(limit_time * (fastest + gap * place)) + ((id + role_id) % 3),
    }));
}

export function rankingOf(role: Role, contest: match, time = role.now) {
  const players = playersIn(role);
  // Two real members keep the same win.
  const wins = new Map(players.flatMap(one => winOf(one, contest.id, time) ?? []).map(win => [String(win.roles), win]));
  const ranking = [...rivalsIn(contest), ...wins.values()].sort((a, b) => a.seconds - b.seconds);
  return {
    self: 1 + ranking.findIndex(({ roles }) => roles.includes(role.id)),
    data: ranking.map(({ roles, seconds }) => {
      const member = roles.map(id => nameOf(role.server, id));
      return { leader: member[0], member, consume: seconds };
    }),
  };
}
