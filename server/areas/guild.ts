import { EnumGuildJob } from '../../src/Modules/Common/enums';
import { area } from '../area';
import { guilds, heroOf, people } from '../people';
import { tables } from '../tables';

const [{ id: guild_id, name: guild_name }] = guilds;

export default area({
  enter(role) {
    if (role.sample) role.push('m_guild_role_toc', { guild_id, guild_name, job: EnumGuildJob.Leader });
  },
  m_redpacket_list_tos(role) {
    if (!role.sample) return {};
    const [{ role_id, name, sex }] = people;
    const [{ id: cfg_id, total_val: left_val }] = tables.redpacket;
    const packet = {
      id: 1,
      cfg_id,
      role_id,
      role_name: name,
      hero_id: heroOf({ sex }),
      guild_id,
      guild_name,
      left_val,
    };
    return { guild_id, list: [{ ...packet, ctime: role.now - 300 }] };
  },
});
