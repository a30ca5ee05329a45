/** All that outlives a server, as one text: its roles, what they share, its luck and its calendar. */
import { set } from '../../src/engine';
import { GameServer } from '../GameServer';
import { Role } from '../Role';
import { beginnings } from '../shared';
import { type Fields, pack, unpack } from './packing';
import { separate } from './separate';

interface State {
  world: GameServer['$world'];
  shared: GameServer['$shared'];
  roles: [name: string, fields: Role][];
}

/** The text of each role, as it was when it last changed. */
export type RoleTexts = Map<Role, string>;

export const store = (server: GameServer): string => storeInPieces(server, new Map()).join('');

/** The same text, for which only roles that are missing in `texts` are looked at. */
export function storeInPieces(server: GameServer, texts: RoleTexts): string[] {
  const world = JSON.stringify(pack(server, { world: server.$world, shared: server.$shared }));
  const roles = [...server.roles].flatMap(([name, role], i) => {
    const text = texts.get(role) ?? JSON.stringify(pack(server, [name, { ...role }], `/roles/${i}`));
    texts.set(role, text);
    return i ? [',', text] : [text];
  });
  return [world.slice(0, -1), ',"roles":[', ...roles, ']}'];
}

/** Fills a new server. What the text lacks begins fresh; when it throws, the server is of no use any more. */
export function restore(server: GameServer, text: string): GameServer {
  const { world, shared, roles } = unpack(server, JSON.parse(text)) as State;
  set(server.$world, world);
  server.$shared = shared;
  for (const [name, fields] of roles) {
    const role = set(new Role(server, fields.id, fields.account, fields.sample), fields);
    if (role.exists) fill(role, freshFields(role), name);
    server.roles.set(name, role);
  }
  separate(server);
  for (const [name, begin] of beginnings) {
    for (const [id, kept] of Object.entries(server.$shared[name] ?? {})) {
      fill(kept, begin({ server, serverId: Number(id) }), `${name}/${id}`);
    }
  }
  return server;
}

/** What the areas would give it if it were created now. That happens on a server aside, where it can disturb nobody. */
function freshFields({ server, id, account, serverId, base, skin }: Role): Fields {
  const aside = new GameServer({ areas: server.rules.areas, log: server.log });
  aside.setDate(server.now * 1000);
  const twin = new Role(aside, id, account, false, serverId);
  aside.roles.set(account, twin);
  aside.create(twin, { role_name: base.role_name, sex: base.sex, hero_id: base.hero_id, skin });
  // A deed that isn't counted hasn't been done.
  return { ...twin, deeds: { total: {}, today: {} } };
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);
const isId = (key: string) => /^\d+$/.test(key);

/** Adds the named fields that are missing, at any depth. What lies in lists or under ids is the role's own doing. */
function fill(kept: unknown, fresh: unknown, path: string) {
  if (kept == null || fresh == null) return;
  if (kindOf(kept) !== kindOf(fresh)) throw new Error(`${path} is no ${kindOf(fresh)}`);
  if (kindOf(fresh) !== 'object') return;
  const fields = kept as Fields;
  for (const [key, value] of Object.entries(fresh)) {
    if (key in fields) fill(fields[key], value, `${path}/${key}`);
    else if (!isId(key)) fields[key] = value;
  }
}
