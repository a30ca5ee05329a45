import type { p_info } from '../../src/Modules/Net/Proto';
import { range } from '../../tables/make';
import { area, type Data, refuse } from '../area';
import { guildWith } from '../guild/world';
import { heroOf, type Person, personOf } from '../people';
import { playerOf } from '../players';
import type { Role } from '../Role';
import type { Realm } from '../realms';
import { opensAt, tables } from '../tables';
import { totalCharmOf } from './cars';
import { extrasOf, mountList } from './equipment';
import { dressesWornBy } from './liveDress';
import { describe, starsOf } from './soulMates';
import { vipOf } from './vip';

/** What anybody may see of a player. */
export type Profile = Required<Data<p_info>>;

const guildName = (realm: Realm, roleId: number) => guildWith(realm, roleId)?.name ?? '';

const alone = { beauty_id: 0, beauty_level: 0, beauty_star: 0, beauty_skin: 0, beauty_charm: 0, beauty_total_charm: 0 };
const onFoot = { car_id: 0, car_level: 0, car_power: 0 };

// Real roles

/** The most charming one shows. */
function soulMateOfRole(role: Role) {
  const mates = role.soulMates.map(mate => ({ ...describe(role, mate), stars: starsOf(mate) }));
  const [best] = mates.sort((a, b) => b.power - a.power);
  if (!best) return alone;
  return {
    beauty_id: best.id,
    beauty_level: best.level,
    beauty_star: best.stars,
    beauty_skin: best.skin,
    beauty_charm: best.power,
    beauty_total_charm: mates.reduce((sum, { power }) => sum + power, 0),
  };
}

function carOfRole(role: Role) {
  if (role.base.level < opensAt('LuxuryCar')) return onFoot;
  return { car_id: role.car.show, car_level: role.car.level, car_power: totalCharmOf(role) };
}

export function profileOfRole(role: Role): Profile {
  const { role_name: name, sex, hero_id, level } = role.base;
  return {
    role_id: role.id,
    name,
    sex,
    hero_id,
    skin: role.wornFashion,
    level,
    power: role.shownPower,
    vip: vipOf(role).level,
    dresses: role.usedDresses,
    guild: guildName(role, role.id),
    ...soulMateOfRole(role),
    ...carOfRole(role),
  };
}

// The cast own what their level and their purse suggest.

function soulMateOfPerson({ role_id, sex, level, vip, power }: Person) {
  if (level < opensAt('SoulMate')) return alone;
  const offered = tables.beauty.filter(({ gender }) => gender === sex);
  const { id, skins } = offered[role_id % offered.length];
  const charm = Math.floor(power / (24 + (role_id % 7) * 3));
  return {
    beauty_id: id,
    beauty_level: Math.floor(level / 5),
    beauty_star: Math.min(5, Math.floor(level / 14)),
    beauty_skin: vip >= 4 ? skins[0] : 0,
    beauty_charm: charm,
    beauty_total_charm: charm,
  };
}

function carOfPerson({ role_id, level, vip }: Person) {
  if (level < opensAt('LuxuryCar')) return onFoot;
  const car_level = Math.min(tables.car_lv.length, Math.floor((level - 12) / 5) + vip);
  const affordable = tables.car.toSorted((a, b) => a.quality - b.quality).slice(0, 1 + vip);
  const { id } = affordable[affordable.length - 1 - (role_id % Math.min(3, affordable.length))];
  return { car_id: id, car_level, car_power: 600 * car_level + 10 * level };
}

export function profileOfPerson(person: Person, realm: Realm): Profile {
  const { role_id, name, sex, level, power, vip, fashion: skin } = person;
  return {
    role_id,
    name,
    sex,
    level,
    power,
    vip,
    skin,
    hero_id: heroOf(person),
    dresses: dressesWornBy(person),
    guild: guildName(realm, role_id),
    ...soulMateOfPerson(person),
    ...carOfPerson(person),
  };
}

/** A part more every five levels, each with the best piece within their reach. */
function equipmentOfPerson({ role_id, sex, level, vip }: Person) {
  const parts = range(1, 8);
  const list = parts.slice(0, Math.floor(level / 5)).flatMap(pos_id => {
    const stars = Math.floor((vip + ((role_id + pos_id) % 3)) / 2);
    const best = tables.equip.findLast(
      piece => piece.pos === pos_id && [0, sex].includes(piece.sex) && piece.level <= level && piece.star <= stars,
    );
    return best ? [{ id: pos_id, cfg_id: best.id, bind: true, pos_id, ext_attrs: extrasOf(best.id) }] : [];
  });
  const upkeep = { strong: Math.floor(level / 3), refine: Math.floor(level / 20), fresh: { vals: [] } };
  return { list, data: parts.map(pos_id => ({ pos_id, ...upkeep })) };
}

/** What players see of each other. */
export default area({
  m_role_info_role_tos(asker, { id }) {
    const [role, person] = [playerOf(asker.server, id), personOf(id)];
    if (role) return { role: profileOfRole(role) };
    return person ? { role: profileOfPerson(person, asker) } : refuse('找不到这位玩家');
  },

  m_role_info_equip_tos(asker, { id }) {
    const [role, person] = [playerOf(asker.server, id), personOf(id)];
    if (role) return { list: role.equipment.filter(({ pos_id }) => pos_id), data: mountList(role) };
    return person ? equipmentOfPerson(person) : refuse('找不到这位玩家');
  },
});
