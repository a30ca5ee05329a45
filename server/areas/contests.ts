import { area } from '../area';
import { people } from '../people';
import { row, tables } from '../tables';

/** Matches, the team, clubs and recommendation slots. */
export default area({
  m_match_query_tos: () => ({ usable: 3 }),
  m_team_query_tos(role) {
    const { role_name: name, sex, picture: head, level } = role.base;
    const self = { role_id: role.id, name, sex, head, level, power: role.power, online: true, fashion: 1001 };
    return { leader: role.id, member: [self] };
  },
  m_club_query_tos: () => ({ data: tables.talent_fight.map(({ id, cnt }) => ({ club_id: id, times: cnt[1] })) }),
  m_occupy_login_tos: () => ({ energy: 5 }),
  m_occupy_list_tos: (role, { data }) => ({
    data: data.map((area_id, i) => {
      if (i === data.length - 1) return { area_id, power: row('billboard', area_id)?.power };
      const { role_id, name, sex, level, power, fashion } = people[i];
      const dresses = [101, 201, 301, 401, 501, 601, 701];
      return { area_id, role_id, name, sex, level, power, fashion, dresses, protect: role.now + 600 };
    }),
  }),
});
