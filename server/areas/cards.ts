import type { p_card } from '../../src/Modules/Net/Proto';
import { area, type Data } from '../area';
import { row } from '../tables';

declare module '../Role' {
  interface Role {
    cards: (Data<p_card> & { id: number })[];
  }
}

/** The streamers, their training and their posts. */
export default area({
  begin(role) {
    const owned: [id: number, level: number, stage: number][] = [
      [2001, 20, 1],
      [2002, 20, 1],
      [2003, 12, 0],
      [2005, 8, 0],
    ];
    role.cards = (role.sample ? owned : []).map(([id, level, stage], i) => {
      const talent = 40 * level * (i + 2);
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
        ctime: role.now - 86400 * (3 - i),
      };
    });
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
