import { area, pairs } from '../area';
import type { Role } from '../Role';
import { tables } from '../tables';

declare module '../Role' {
  interface Role {
    /** What the client keeps here: tutorials, stories, sound switches. */
    stored: Record<number, number>;
  }
}

const finished = 9999;
/** The message that brings them back has room for 8,191. */
const mostStored = 5000;

/** For a role that knows its way, also before it is created. */
export function finishLessons(role: Role) {
  role.stored ??= {};
  for (const row of tables.Guide) if ('trigger' in row) role.stored[row.id] = finished;
}

export default area({
  begin(role) {
    role.stored ??= {};
    for (const sound of [9001, 9002]) role.stored[sound] = 1;
    if (!role.sample) return;
    role.stored[3] = 1;
    finishLessons(role);
    for (const { operaId } of tables.Opera) role.stored[1000000 + operaId] = 1;
  },

  enter(role) {
    role.push('m_guide_client_value_toc', { list: pairs(role.stored) });
  },

  /** The opening story is seen before there is a role. */
  m_guide_store_tos(role, { key, value }) {
    role.stored ??= {};
    if (key in role.stored || Object.keys(role.stored).length < mostStored) role.stored[key] = value;
  },
});
