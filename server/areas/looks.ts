import { area } from '../area';
import { row, tables } from '../tables';

const pairs = (list: readonly (readonly number[])[] = []) => list.map(([key, value]) => ({ key, value }));

/** Cars, titles and fashion. */
export default area({
  enter(role) {
    const titles = role.sample ? [1, 2] : [];
    role.push('m_title_list_toc', { list: titles.map(id => ({ id, ctime: role.now, active: id === 1 })) });
    role.push('m_title_get_main_toc', { id: role.sample ? 1 : 0 });
  },
  m_car_info_tos: role => ({
    level: role.sample ? 6 : 1,
    exp: role.sample ? 40 : 0,
    show: 1,
    style: (role.sample ? [1, 2] : [1]).map(id => ({ id, charm: 100 * id })),
    charm: 300,
  }),
  m_fashion_info_tos: role => ({
    wear: 1001,
    list: (role.sample ? [1001, 1, 2] : [1001]).map(id => ({ id, attrs: pairs(row('fashion', id)?.attr) })),
  }),
  m_beauty_info_tos(role) {
    const mate = tables.beauty.find(({ gender }) => gender === role.base.sex)!;
    const known = {
      id: mate.id,
      level: 5,
      exp: 20,
      wish: 1,
      skin: mate.skins[0],
      power: 1500,
      charm: 1000,
      wish_charm: 500,
    };
    return {
      list: role.sample ? [known] : [],
      date: { hp: 5, next_time: role.now + 1800 },
      skins: role.sample ? [{ id: mate.skins[0], charm: 100 }] : [],
    };
  },
  m_beauty_doll_info_tos: role => ({
    dolls: role.sample ? [{ id: 1, satisfy: 12 }] : [],
  }),
});
