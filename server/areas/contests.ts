import { area } from '../area';
import { tables } from '../tables';

/** Matches, the team and clubs. */
export default area({
  m_match_query_tos: () => ({ usable: 3 }),
  m_team_query_tos(role) {
    const { role_name: name, sex, picture: head, level } = role.base;
    const self = { role_id: role.id, name, sex, head, level, power: role.power, online: true, fashion: 1001 };
    return { leader: role.id, member: [self] };
  },
  m_club_query_tos: () => ({ data: tables.talent_fight.map(({ id, cnt }) => ({ club_id: id, times: cnt[1] })) }),
});
