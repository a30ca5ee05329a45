import { GoodsType } from '../../src/Modules/Common/enums';
import { highestStar } from '../../src/Modules/GrowSys/rules';
import { area, granted, pairs, refuse } from '../area';
import type { Role } from '../Role';
import { row, tables } from '../tables';
import { vipOf } from './vip';

declare module '../Role' {
  interface Role {
    /** Stars by fashion. */
    fashions: Record<number, number>;
    wornFashion: number;
    titles: { id: number; ctime: number; active: boolean }[];
    wornTitle: number;
  }
}

/** Each star adds the fashion's first attributes once more. */
const fashionAttributes = (id: number, star: number) =>
  (row('fashion', id)?.attr ?? []).map(([effect, value]) => [effect, value * (star + 1)]);

const describe = (id: number, star: number) => ({
  id,
  star,
  attrs: fashionAttributes(id, star).map(([key, value]) => ({ key, value })),
});

const passedChapter = (role: Role, chapter: number) =>
  tables.checkpoint.every(({ id }) => Math.floor(id / 1000) !== chapter || role.total(`stagePassed:${id}`));

/** What earns each title. */
const merits: Record<number, (role: Role) => boolean> = {
  1: role => vipOf(role).level >= 3,
  2: role => role.total('power') >= 100_000,
  3: role => passedChapter(role, 2),
  4: role => role.total('firePowerHeld') > 0,
  5: role => role.total('giftWeekWon') > 0,
  6: role => vipOf(role).level >= 5,
  7: role => vipOf(role).level >= 7,
  8: role => role.total('featurePresent') >= 5,
  9: role => role.total('giftSent') >= 100,
  10: role => role.total('showPlayed') >= 20,
  11: role => vipOf(role).level >= 8,
  12: role => role.total('roomVisited') >= 30,
};

const holds = (role: Role, id: number) => role.titles.some(title => title.id === id);

const tellTitle = (role: Role) => role.push('m_title_get_main_toc', { id: role.wornTitle });

/** Titles and fashion. */
export default area({
  begin(role) {
    role.fashions = Object.fromEntries((role.sample ? [role.skin, 1, 2] : [role.skin]).map(id => [id, 0]));
    role.wornFashion = role.skin;
    role.titles = (role.sample ? [1, 2] : []).map(id => ({ id, ctime: role.now, active: id === 1 }));
    role.wornTitle = role.sample ? 1 : 0;
  },

  enter(role) {
    role.push('m_title_list_toc', { list: role.titles });
    tellTitle(role);
  },

  whileAwake(role) {
    for (const { key: id, value: isEarned } of pairs(merits)) {
      if (!holds(role, id) && isEarned(role)) role.give([GoodsType.Title, id, 1]);
    }
  },

  attributes: role => [
    ...pairs(role.fashions).flatMap(({ key, value }) => fashionAttributes(key, value)),
    ...role.titles.flatMap(({ id, active }) => (active && row('title', id)?.attrs) || []),
  ],

  gains: {
    [GoodsType.Title](role, id) {
      if (holds(role, id)) return;
      const title = { id, ctime: role.now, active: false };
      role.titles.push(title);
      role.push('m_title_get_toc', { data: title });
    },
  },

  m_title_get_tos: (role, { id }) => ({ data: role.titles.find(title => title.id === id) }),

  m_title_active_tos(role, { id }) {
    const title = role.titles.find(one => one.id === id && !one.active);
    if (!title) return refuse('条件未达成');
    title.active = true;
    return granted;
  },

  m_title_set_main_tos(role, { id }) {
    if (id && !role.titles.some(title => title.id === id && title.active)) return refuse('条件未达成');
    role.wornTitle = id;
    tellTitle(role);
    return granted;
  },

  m_fashion_info_tos: role => ({
    wear: role.wornFashion,
    list: pairs(role.fashions).map(({ key, value }) => describe(key, value)),
  }),

  m_fashion_upgrade_tos(role, { id }) {
    const fashion = row('fashion', id);
    const star: number | undefined = role.fashions[id];
    if (!fashion?.item || star === highestStar) return refuse('条件未达成');
    if (!role.pay(fashion.item[0].with(2, fashion.nums[star ?? 0]))) return refuse('材料不足');
    const next = star === undefined ? 0 : star + 1;
    role.fashions[id] = next;
    return { fashion: describe(id, next) };
  },

  /** Who takes the fashion off wears the one that the role was created with. */
  m_fashion_dress_tos(role, { id }) {
    if (id && !(id in role.fashions)) return refuse('条件未达成');
    role.wornFashion = id || role.skin;
    return { id: role.wornFashion };
  },
});
