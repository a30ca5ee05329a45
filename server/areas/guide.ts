import { area } from '../area';
import { tables } from '../tables';

declare module '../Role' {
  interface Role {
    /** What the client keeps here: tutorials, stories, sound switches. */
    stored: Map<number, number>;
  }
}

const finished = 9999;

export default area({
  begin(role) {
    role.stored ??= new Map();
    for (const sound of [9001, 9002]) role.stored.set(sound, 1);
    if (!role.sample) return;
    role.stored.set(3, 1);
    for (const row of tables.Guide) if ('trigger' in row) role.stored.set(row.id, finished);
    for (const { operaId } of tables.Opera) role.stored.set(1000000 + operaId, 1);
  },

  enter(role) {
    role.push('m_guide_client_value_toc', { list: [...role.stored].map(([key, value]) => ({ key, value })) });
  },

  /** The opening story is seen before there is a role. */
  m_guide_store_tos(role, { key, value }) {
    role.stored ??= new Map();
    role.stored.set(key, value);
  },
});
