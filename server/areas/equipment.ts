import type { p_equip } from '../../src/Modules/Net/Proto';
import { area, type Data } from '../area';
import { tables } from '../tables';

declare module '../Role' {
  interface Role {
    equipment: (Data<p_equip> & { id: number; cfg_id: number; pos_id: number })[];
  }
}

export default area({
  begin(role) {
    if (!role.sample) {
      role.equipment = [];
      return;
    }
    const fitting = tables.equip.filter(({ sex, step }) => (sex === 0 || sex === role.base.sex) && step === 1);
    const worn = new Set<number>();
    role.equipment = fitting
      .slice(0, 24)
      .concat(fitting.filter(({ pos }) => pos > 6).slice(0, 2))
      .map((row, i) => {
        const pos_id = worn.has(row.pos) ? 0 : row.pos;
        worn.add(row.pos);
        return {
          id: i + 1,
          cfg_id: row.id,
          bind: true,
          pos_id,
          ext_attrs: [101, 102].map(key => ({ key, value: key })),
        };
      });
  },
  m_equip_list_tos: role => ({ list: role.equipment }),
  m_equip_mount_tos: role => ({
    list: [1, 2, 3, 4, 5, 6, 7, 8].map(pos_id => ({
      pos_id,
      id: role.equipment.find(one => one.pos_id === pos_id)?.id,
      strong: role.sample ? 10 : 0,
      holes: [1, 2].map(hole_id => ({ hole_id })),
    })),
  }),
});
