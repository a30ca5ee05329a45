import type { p_card } from '../../src/Modules/Net/Proto';
import { area, type Data } from '../area';
import { attributesOf } from '../power';
import type { Role } from '../Role';
import { row, tables } from '../tables';
import { day } from '../time';

declare module '../Role' {
  interface Role {
    cards: (Data<p_card> & { id: number })[];
  }
}

const sign = (role: Role, id: number, index: number, level = 1, stage = 0) => {
  const talent = 40 * level * (index + 2);
  return {
    id,
    level,
    stage,
    star: row('card', id)?.star,
    attr: {
      meili: talent,
      caiyi: talent * 0.9,
      kongchang: talent * 0.8,
      jiaoji: talent * 0.7,
      yunying: talent * 0.6,
    },
    mng_lv: 2,
    mng_exp: 40,
    job: 1,
    active_job: [1],
    ctime: role.now,
  };
};

/** The streamers, their training and their posts. */
export default area({
  begin(role) {
    const owned: [id: number, level: number, stage: number][] = [
      [2001, 20, 1],
      [2002, 20, 1],
      [2003, 12, 0],
      [2005, 8, 0],
    ];
    role.cards = (role.sample ? owned : []).map(([id, level, stage], i) => ({
      ...sign(role, id, i, level, stage),
      ctime: role.now - day * (3 - i),
    }));
  },

  attributes: role => role.cards.flatMap(({ attr }) => attributesOf(attr ?? {})),

  commands: {
    /** 0 means all that are missing. */
    card(role, wanted: number) {
      const missing = tables.card.filter(({ id }) => !role.cards.some(card => card.id === id));
      const added = missing.filter(({ id }) => !wanted || id === wanted);
      for (const { id } of added) {
        const new_card = sign(role, id, role.cards.length);
        role.cards.push(new_card);
        role.push('m_card_add_toc', { succ: true, card_id: id, new_card });
      }
      return added.length > 0;
    },
  },

  m_card_info_tos: role => ({ card_list: role.cards }),
  m_card_train_info_tos: () => ({ index_list: [1, 2] }),
  m_comp_get_tos: role => ({
    data: {
      units: [1, 2, 3].map(id => ({
        id,
        lev: role.sample ? 2 : 0,
        careers: role.sample && id === 1 ? [{ id: 1, card_id: 2001 }] : [],
      })),
    },
  }),
});
