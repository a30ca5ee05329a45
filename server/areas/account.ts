import { area, refuse } from '../area';
import type { Role } from '../Role';

const day = 86400;
const badRequest = 2;

/** The road into the game: log in, choose or create the role, enter. */
export default area({
  m_client_login_tos(role, { account }) {
    if (!account) return refuse(badRequest);
    return { account, has_role: !!role.base, roles: role.base ? [role.base] : [], last_role: role.base ? role.id : 0 };
  },

  m_client_select_tos(role, { role_id }) {
    if (role_id !== role.id) return refuse(badRequest);
    role.afterReply(() => enterGame(role));
  },

  m_client_create_role_tos(role, { role_name, sex, hero_id, inviter }) {
    if (role.base || isTaken(role, role_name)) return refuse('名字已被使用');
    role.server.create(role, { role_name, sex, hero_id, inviter });
    role.afterReply(() => enterGame(role));
    return { role_id: role.id };
  },

  uses: {
    1002012(role, _count, [name]) {
      if (!name || isTaken(role, name)) return refuse('名字已被使用');
      role.base.role_name = name;
      role.push('m_client_rename_toc', { name });
    },
  },
});

const isTaken = (role: Role, name: string) =>
  [...role.server.roles.values()].some(other => other.base?.role_name === name);

function enterGame(role: Role) {
  const midnight = new Date(role.now * 1000).setHours(0, 0, 0, 0) / 1000;
  role.push('m_client_enter_game_toc', {
    succ: true,
    role_id: role.id,
    role_base: role.base,
    role_attr: role.attr,
    server_time: role.now,
    server_open_time: midnight - 9 * day,
  });
  role.server.enter(role);
}
