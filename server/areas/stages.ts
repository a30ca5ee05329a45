import type { p_dungeon } from '../../src/Modules/Net/Proto';
import { area, type Data, pairs } from '../area';
import { row, tables } from '../tables';

declare module '../Role' {
  interface Role {
    stages: (Data<p_dungeon> & { dungeon_id: number; star: number })[];
    /** By chapter: the star counts of the opened boxes. */
    boxes: Record<number, number[]>;
  }
}

export default area({
  begin(role) {
    const passed = role.sample ? tables.checkpoint.filter(({ id }) => id <= 2003) : [];
    role.stages = passed.map(({ id }) => ({ dungeon_id: id, star: id === 1003 || id === 2003 ? 2 : 3 }));
    role.boxes = role.sample ? { 1: [tables.chapter[0].star[0]] } : {};
    for (const { id } of passed) role.did(`stagePassed:${id}`);
  },
  m_dungeon_list_tos: role => ({ dungeon_list: role.stages }),
  commands: {
    dungeon(role, id: number) {
      if (!row('checkpoint', id)) return false;
      const stage = { dungeon_id: id, star: 3 };
      role.stages = [...role.stages.filter(({ dungeon_id }) => dungeon_id !== id), stage];
      role.push('m_dungeon_update_toc', { type: 1, dungeon: stage });
      role.did(`stagePassed:${id}`);
    },
  },

  m_dungeon_chapter_list_tos: role => ({
    chapter_list: pairs(role.boxes).map(({ key, value }) => ({ chapter_id: key, awards: value })),
  }),
});
