import type { p_friend_info } from '../../src/Modules/Net/Proto';
import { area, type Data } from '../area';
import { heroOf, type Person, people } from '../people';
import type { Role } from '../Role';
import { hour } from '../time';

/** `index` of the lists of people. */
const friends = 1;
const applicants = 2;

export const friendsOf = (role: Role) => (role.sample ? [...people.slice(0, 4), people[8]] : []);
const applicantsOf = (role: Role) => (role.sample ? [people[4]] : []);

export default area({
  m_friend_list_tos(role, { index }) {
    const shown = index === friends ? friendsOf(role) : index === applicants ? applicantsOf(role) : [];
    return { list: shown.map(one => friendInfo(one, role.now)) };
  },
});

export function friendInfo(one: Person, now: number): Data<p_friend_info> {
  const { role_id, name, level, power, vip, online } = one;
  const last_offline_time = online ? 0 : now - 2 * hour;
  return { role_id, name, level, power, vip, is_online: online, hero_id: heroOf(one), last_offline_time };
}
