import { set } from '../../src/engine';
import { GoodsType } from '../../src/Modules/Common/enums';
import type { live_dress } from '../../src/Modules/Config/Tables';
import { DressType } from '../../src/Modules/WebCastPrimp/enums';
import { range } from '../../tables/make';
import { area, pairs, refuse } from '../area';
import { visitorsOf } from '../live/rooms';
import type { Person } from '../people';
import { powerOf } from '../power';
import type { Role } from '../Role';
import { row, rowsBy, tables } from '../tables';

declare module '../Role' {
  interface Role {
    /** Stars by dress. */
    dresses: Record<number, number>;
    /** By dress type − 1. */
    usedDresses: number[];
  }
}

declare module '../deeds' {
  interface Deeds {
    /** By `live_dress`. */
    dressActivated: number;
    /** Activated, or given a star. */
    dressImproved: true;
  }
}

/** Enough for a first new dress. Each level of the room brings as many. */
export const vouchers = [GoodsType.Prop, 1071001, 2];

/** The dresses of each type, from the plainest up. */
const wardrobe = range(DressType.background, DressType.lamp).map(type =>
  tables.live_dress.filter(dress => dress.type === type),
);

const starRow = (id: number, star: number) => rowsBy('live_dress_star', id).find(one => one.star === star);

const describe = (id: number, star: number) => ({ id, star, charm: powerOf(starRow(id, star)?.attrs ?? []) });

export const dressesOf = ({ dresses, usedDresses }: Role) => ({
  used_dress: usedDresses,
  have_dress: wardrobe.map(ofType => ({
    data: ofType.filter(({ id }) => id in dresses).map(({ id }) => describe(id, dresses[id])),
  })),
});

/** Each of the cast has a taste of their own, and the greater ones can afford more. */
export const dressesWornBy = ({ role_id, level }: Pick<Person, 'role_id' | 'level'>) =>
  wardrobe.map((ofType, i) => {
    const affordable = Math.min(ofType.length, 1 + Math.floor(level / 15));
    return ofType[(role_id + i * level + i) % affordable].id;
  });

function raise(role: Role, { id, type }: live_dress, star: number) {
  const step = starRow(id, star);
  if (!step?.reqItem.length) return refuse('条件未达成');
  if (!role.pay(...step.reqItem)) return refuse('材料不足');
  role.dresses[id] = star;
  if (!star) role.did(`dressActivated:${id}`);
  role.did('dressImproved');
  return { dress_type: type, dress_data: describe(id, star) };
}

function use(role: Role, { id, type }: live_dress) {
  role.usedDresses[type - 1] = id;
  const news = { succ: true, role_id: role.id, dress_id: id, dress_type: type };
  for (const guest of visitorsOf(role)) guest.push('m_live_dress_used_toc', news);
  return news;
}

/** What the live room is dressed with. */
export default area({
  begin(role) {
    role.usedDresses = wardrobe.map(([plainest]) => plainest.id);
    role.dresses = Object.fromEntries(role.usedDresses.map(id => [id, 0]));
    if (!role.sample) return;
    set(role.dresses, { 201: 2, 202: 1, 302: 0 });
    role.give(vouchers);
  },

  attributes: role => pairs(role.dresses).flatMap(({ key, value }) => starRow(key, value)?.attrs ?? []),

  m_live_dress_active_tos(role, { dress_id }) {
    const dress = row('live_dress', dress_id);
    if (!dress || dress_id in role.dresses) return refuse('条件未达成');
    const answer = raise(role, dress, 0);
    if (dress_id in role.dresses) role.afterReply(() => role.push('m_live_dress_used_toc', use(role, dress)));
    return answer;
  },

  m_live_dress_rise_tos(role, { dress_id }) {
    const dress = row('live_dress', dress_id);
    return dress && dress_id in role.dresses ? raise(role, dress, role.dresses[dress_id] + 1) : refuse('条件未达成');
  },

  m_live_dress_used_tos(role, { dress_id }) {
    const dress = row('live_dress', dress_id);
    if (!dress || !(dress_id in role.dresses)) return refuse('装扮尚未激活');
    return use(role, dress);
  },
});
