import { area } from '../area';
import { tables } from '../tables';

export default area({
  m_club_query_tos: () => ({ data: tables.talent_fight.map(({ id, cnt }) => ({ club_id: id, times: cnt[1] })) }),
});
