import { Sex } from '../../src/Modules/Common/enums';
import { hasForbiddenSign } from '../../src/Modules/Common/texts/forbiddenSigns';
import { looksLike, normalName } from '../../src/Modules/Common/texts/normalName';
import { area, granted, refuse } from '../area';
import { turnBack } from '../keeping/turnBack';
import { heroOf, people } from '../people';
import type { Role } from '../Role';
import { isFull } from '../realms';
import { row } from '../tables';
import { day, daysBetween, midnight } from '../time';

const troubled = 1;
const badRequest = 2;
const full = 4;

/** Clients allow fewer characters; but a much longer one would burst the messages that list players. */
const longestName = 20;
const longestInviter = 100;

/**
 * The road into the game: log in, choose or create the role, enter. Some accounts are there to see refusals: "login2" to
 * "login5" at the login, by the reason; "select" and "enter" at these steps.
 */
export default area({
  m_client_login_tos(role, { account, server_id }) {
    const [, reason] = /^login([2-5])$/.exec(account) ?? [];
    if (reason || !account) return refuse(Number(reason ?? badRequest));
    if (!role.exists && isFull(server_id)) return refuse(full);
    return role.exists ? { has_role: true, roles: [role.base], last_role: role.id } : { has_role: false };
  },

  m_client_select_tos(role, { role_id }) {
    if (!role.exists || role_id !== role.id) return refuse(badRequest);
    if (role.account === 'select') return refuse(troubled);
    role.afterReply(() => enterGame(role));
    return granted;
  },

  m_client_create_role_tos(role, { role_name, sex, hero_id, skin, inviter }) {
    const refusal = refuseName(role, role_name);
    if (refusal) return refusal;
    // Other fashions have a price, and other portraits belong to the cast.
    const isBeginner =
      sex in Sex && hero_id === heroOf({ sex: sex as Sex }) && (!skin || row('fashion', skin)?.isDisplay === 0);
    if (role.exists || !isBeginner || isFull(role.serverId)) return refuse('条件未达成');
    role.server.create(role, {
      role_name: normalName(role_name),
      sex,
      hero_id,
      skin,
      inviter: inviter.slice(0, longestInviter),
    });
    role.afterReply(() => enterGame(role));
    return { role_id: role.id };
  },

  m_client_exe_cmd_tos(role, { cmd }) {
    const [word, values] = cmd.split(/:(.*)/);
    const command = role.server.rules.commands[word];
    const args = values ? values.split(',').map(value => (Number.isNaN(Number(value)) ? value : Number(value))) : [];
    // Fractions and endless numbers would lie in the roles for ever.
    const isSound = args.every(value => typeof value === 'string' || value === (value | 0));
    return { exeok: role.exists && !!command && isSound && command(role, ...args) !== false };
  },

  commands: {
    time(role, year: number, month: number, ...rest: number[]) {
      const date = new Date(year, month - 1, ...(rest as [number])).getTime();
      // Messages have 32 bits for its seconds.
      if (!(date > 0 && date < 2 ** 31 * 1000)) return false;
      const before = role.server.now;
      role.server.setDate(date);
      turnBack(role.server, before);
      return true;
    },
    kick(role, name: string) {
      const other = [...role.server.roles.values()].find(({ base }) => base?.role_name === String(name));
      other?.push('m_client_close_toc', { type: 2 });
      return !!other;
    },
  },

  uses: {
    1002012(role, _count, [typed]) {
      const refusal = refuseName(role, typed);
      if (refusal) return refusal;
      const name = normalName(typed);
      role.base.role_name = name;
      role.push('m_client_rename_toc', { name });
      return granted;
    },
  },
});

function refuseName({ server }: Role, name = '') {
  if (!normalName(name) || name.length > longestName || hasForbiddenSign(name)) return refuse('条件未达成');
  server.roleOf('test');
  const taken = [...server.players.map(({ base }) => base.role_name), ...people.map(person => person.name)];
  return taken.some(other => looksLike(other, name)) ? refuse('名字已被使用') : null;
}

function enterGame(role: Role) {
  if (role.account === 'enter') return role.push('m_client_enter_game_toc', { succ: false });
  role.push('m_client_enter_game_toc', {
    succ: true,
    role_id: role.id,
    role_base: role.base,
    role_attr: role.attr,
    server_time: role.now,
    // Whole days of 24 hours before this midnight: by it, clients tell the time zone, which may have summer time.
    server_open_time: midnight(role.now) - daysBetween(role.server.opened, role.now) * day,
  });
  role.server.enter(role);
}
