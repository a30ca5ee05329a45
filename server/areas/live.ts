import { area } from '../area';
import { tables } from '../tables';

/** The live room. */
export default area({
  m_live_login_tos(role) {
    const slots = [1, 2, 3, 4, 5, 6, 7];
    const sample = role.sample;
    return {
      live_level: sample ? 5 : 1,
      contribute: sample ? 350 : 0,
      box_value: 20,
      box_gifts: sample ? [{ gift_id: 3001, gift_num: 2 }] : [],
      rank_types: [1, 2, 3],
      used_dress: slots.map(slot => slot * 100 + 1),
      have_dress: slots.map(slot => ({ data: [{ id: slot * 100 + 1, charm: 10 }] })),
      live_datas: tables.live_type.map(({ id, init_cnt }) => ({ id, have: init_cnt })),
      live_data: {},
      party_data: {},
      offline: sample
        ? {
            time: 3600,
            award: [
              { type: 2, id: 2, count: 5000 },
              { type: 8, id: 8, count: 300 },
            ],
          }
        : {},
    };
  },
  m_live_leave_tos() {},
  m_live_skill_info_tos: () => ({ skill_times: [1, 2, 3, 4].map(type => ({ type, times: 0 })) }),
  m_buff_effect_tos: role => ({
    role_id: role.id,
    data: [
      { key: 8, value: 0 },
      { key: 2, value: 0 },
    ],
  }),
});
