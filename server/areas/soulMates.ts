import { attributeAt } from '../../src/Modules/ConAndSoulMate/attributeAt';
import {
  noNextLevel,
  SoulMateFeature,
  StoryState,
  spiritMaxRow,
  wishBit,
} from '../../src/Modules/ConAndSoulMate/enums';
import type { beauty as Beauty } from '../../src/Modules/Config/Tables';
import { items } from '../../tables/make';
import { area, pairs, type Refusal, refuse } from '../area';
import { type Attributes, powerOf } from '../power';
import type { Amount, Role } from '../Role';
import { opensAt, row, setting, tables } from '../tables';
import { minute, takePeriods } from '../time';
import { sendLetter } from './mail';

declare module '../Role' {
  interface Role {
    /** Those who are befriended. */
    soulMates: SoulMate[];
    /** Stars by fashion. */
    soulMateFashions: Record<number, number>;
    soulMateStories: Record<number, StoryState>;
    /** Stamina for dates. */
    spirit: number;
    /** Up to when returning stamina has been added. */
    spiritTime: number;
  }
}

declare module '../deeds' {
  interface Deeds {
    /** Each by the soul mate. */
    soulMateMet: number;
    soulMateDated: number;
    soulMateGift: number;
    soulMateWish: number;
    /** The highest so far: of one soul mate, and of all together. */
    soulMateLevel: true;
    soulMateCharm: true;
  }
}

export interface SoulMate {
  id: number;
  level: number;
  exp: number;
  /** A bit for each wish that has come true. */
  wish: number;
  endlessWishes: number;
  giftCharm: number;
  skin: number;
}

const openLevel = opensAt('SoulMate');
const mostSpirit = setting(spiritMaxRow);
/** Seconds until one point of stamina returns. */
const returnTime = 30 * minute;
/** How likely a date brings tokens of the next soul mate, and how many; otherwise, how likely something wished for. */
const drops = { tokenChance: 0.5, tokens: 2, wishedChance: 0.6 };
/** A gift adds this part of its favour to her charm. */
const charmPerFavour = 0.5;

const offeredTo = (role: Role) => tables.beauty.filter(({ gender }) => gender === role.base.sex);
const find = (role: Role, id: number) => role.soulMates.find(mate => mate.id === id);
const fashionRow = (id: number, star: number) => tables.beauty_skin.find(one => one.id === id && one.star === star);
const stranger = (id: number): SoulMate => ({ id, level: 1, exp: 0, wish: 0, endlessWishes: 0, giftCharm: 0, skin: 0 });

function rowOf({ id }: SoulMate): Beauty {
  const found = row('beauty', id);
  if (!found) throw new Error(`The table beauty lacks ${id}`);
  return found;
}

const wishesOf = (mate: SoulMate, areDone: boolean) =>
  rowOf(mate).wish.flatMap((id, i) => (!!(mate.wish & wishBit(i + 1)) === areDone && row('beauty_wish', id)) || []);

/** Whether these are tokens of somebody who is befriended already. */
export const isOfNoUse = (role: Role, goods: number) =>
  role.soulMates.some(mate => rowOf(mate).piece.some(([, token]) => token === goods));

export const starsOf = (mate: SoulMate) => wishesOf(mate, true).length;

/** Runs a step with a soul mate who is befriended and whose level has opened the feature; otherwise refuses. */
export function withMate<T>(
  role: Role,
  id: number,
  feature: SoulMateFeature,
  step: (mate: SoulMate) => T,
): T | Refusal {
  const mate = find(role, id);
  if (!mate) return refuse('还没有结识这位知己');
  return mate.level >= Number(row('MainUI', feature)?.condition[1]) ? step(mate) : refuse('好感度不足');
}

// Charm

function describeFashion(id: number, star: number) {
  return { id, star, charm: powerOf(fashionRow(id, star)?.attr ?? []) };
}

/** Her level and all her fashions, worn or not. */
function ownAttributes({ soulMateFashions }: Role, mate: SoulMate): Attributes {
  const { attr, skins } = rowOf(mate);
  return [
    ...attr.map(([effect, base]) => [effect, attributeAt(base, mate.level)]),
    ...skins.flatMap(id => fashionRow(id, soulMateFashions[id])?.attr ?? []),
  ];
}

function wishAttributes(mate: SoulMate): Attributes {
  const endless = row('beauty_wish', rowOf(mate).endless_wish)?.attribute ?? [];
  return [
    ...wishesOf(mate, true).flatMap(({ attribute }) => attribute),
    ...endless.map(([effect, value]) => [effect, value * mate.endlessWishes]),
  ];
}

/** The dates with her take turns. Their ids begin with hers. */
function nextDate(role: Role, { id }: SoulMate) {
  const dates = tables.beauty_date.filter(date => Math.floor(date.id / 10) === id);
  return dates[role.total(`soulMateDated:${id}`) % dates.length];
}

export function describe(role: Role, mate: SoulMate) {
  const { id, level, exp, wish, skin, giftCharm: gift_charm } = mate;
  const charm = powerOf(ownAttributes(role, mate));
  const wish_charm = powerOf(wishAttributes(mate));
  const skills = wishesOf(mate, true).map(({ skillID }) => skillID);
  const power = charm + gift_charm + wish_charm;
  const date_id = nextDate(role, mate).id;
  return { id, level, exp, wish, skin, skills, date_id, charm, gift_charm, wish_charm, power };
}

/** Each wish has taught her a skill, which grows with her charm. */
function skillAttributes(role: Role, mate: SoulMate): Attributes {
  const { skills, power } = describe(role, mate);
  const effects = skills.flatMap(id => row('card_skill', id)?.effect ?? []);
  return effects.map(([effect, perCharm]) => [effect, Math.floor(perCharm * power)]);
}

function countBest(role: Role) {
  const all = role.soulMates.map(mate => describe(role, mate));
  role.reached('soulMateLevel', Math.max(0, ...all.map(({ level }) => level)));
  const charm = all.reduce((sum, { power }) => sum + power, 0);
  role.reached('soulMateCharm', charm);
}

/** The answer to whatever has changed her. */
function changed(role: Role, mate: SoulMate) {
  countBest(role);
  return { beauty: describe(role, mate) };
}

const expOf = ({ level }: SoulMate) => row('beauty_level', level, 'level')?.exp ?? noNextLevel;
const isOnLastLevel = (mate: SoulMate) => expOf(mate) === noNextLevel;

/** The last level gathers no favour. */
function addFavour(mate: SoulMate, favour: number) {
  mate.exp += favour;
  for (; !isOnLastLevel(mate) && mate.exp >= expOf(mate); mate.level++) mate.exp -= expOf(mate);
  if (isOnLastLevel(mate)) mate.exp = 0;
}

// Dates and stories

/** Time fills the stamina up, and saves nothing for later. */
function recover(role: Role) {
  role.spirit = Math.min(mostSpirit, role.spirit + takePeriods(role, 'spiritTime', returnTime, role.now));
  if (role.spirit === mostSpirit) role.spiritTime = role.now;
}

const dateInfo = (role: Role) => ({
  hp: role.spirit,
  // The last second of the wait: the client's clock is up to one behind, and it asks a second after this.
  next_time: role.spiritTime + returnTime - 1,
  story: pairs(role.soulMateStories),
});

function dropOf(role: Role, mate: SoulMate): Amount[] {
  const [token] = offeredTo(role).flatMap(({ id, piece: [cost] }) =>
    find(role, id) || role.count(cost) >= cost[2] ? [] : [cost],
  );
  if (token && role.chance.happens(drops.tokenChance)) return [token.with(2, drops.tokens)];
  const wish = wishesOf(mate, false)[0] ?? row('beauty_wish', rowOf(mate).endless_wish);
  return role.chance.happens(drops.wishedChance) ? [wish.items[0].with(2, 1)] : [];
}

function withStory<T>(role: Role, id: number, step: (award: Amount[]) => T) {
  const story = row('beauty_story', id);
  const teller = tables.beauty.find(({ storyIds }) => storyIds.includes(id));
  if (!story || !teller) return refuse('条件未达成');
  return withMate(role, teller.id, SoulMateFeature.Story, ({ level }) =>
    level < story.level ? refuse('好感度不足') : step(story.award),
  );
}

/** The sample role is close to its first soul mate, and can befriend the second. */
function beginSample(role: Role) {
  const [first, second] = offeredTo(role);
  role.soulMates.push({ ...stranger(first.id), level: 6, exp: 20, wish: wishBit(1), skin: first.skins[0] });
  role.soulMateFashions[first.skins[0]] = 0;
  for (const id of first.storyIds.slice(0, 2)) role.soulMateStories[id] = StoryState.Claimed;
  role.give(...second.piece);
  countBest(role);
}

export default area({
  begin(role) {
    role.soulMates = [];
    role.soulMateFashions = {};
    role.soulMateStories = {};
    role.spirit = mostSpirit;
    role.spiritTime = role.now;
    if (role.sample) beginSample(role);
  },

  /** The tokens of the first soul mate come by mail. */
  onDeed(role, deed, times) {
    const { level } = role.base;
    if (deed !== 'level' || level < openLevel || level - times >= openLevel) return;
    const [{ name, piece }] = offeredTo(role);
    sendLetter(role, '{0}落下的东西', piece, [name]);
  },

  attributes: role => role.soulMates.flatMap(mate => [...ownAttributes(role, mate), ...skillAttributes(role, mate)]),

  m_beauty_info_tos(role) {
    recover(role);
    return {
      list: role.soulMates.map(mate => describe(role, mate)),
      date: dateInfo(role),
      skins: pairs(role.soulMateFashions).map(({ key, value }) => describeFashion(key, value)),
    };
  },

  m_beauty_compose_tos(role, { id }) {
    const offer = offeredTo(role).find(one => one.id === id);
    if (!offer) return refuse('条件未达成');
    if (role.base.level < openLevel) return refuse('等级不足');
    if (find(role, id)) return refuse('你们已经是知己了');
    if (!role.pay(...offer.piece)) return refuse('材料不足');
    const mate = stranger(id);
    role.soulMates.push(mate);
    role.did(`soulMateMet:${id}`);
    return changed(role, mate);
  },

  m_beauty_date_tos: (role, { id }) =>
    withMate(role, id, SoulMateFeature.Date, mate => {
      const date = nextDate(role, mate);
      recover(role);
      if (role.spirit < date.spirit) return refuse('约会的体力不足');
      role.spirit -= date.spirit;
      addFavour(mate, date.exp);
      role.did(`soulMateDated:${id}`);
      return { ...changed(role, mate), drop: role.give(...dropOf(role, mate)), date: dateInfo(role) };
    }),

  /** One at a time, and the modest ones first. */
  m_beauty_gift_tos: (role, { id }) =>
    withMate(role, id, SoulMateFeature.SendGift, mate => {
      const gift = tables.beauty_gift.find(one => one.sex === role.base.sex && role.count(items(one.id, 1)) > 0);
      if (isOnLastLevel(mate)) return refuse('知己好感已满级');
      if (!gift) return refuse('没有可以赠送的礼物');
      role.pay(items(gift.id, 1));
      addFavour(mate, gift.favor);
      mate.giftCharm += Math.ceil(gift.favor * charmPerFavour);
      role.did(`soulMateGift:${id}`);
      return changed(role, mate);
    }),

  /** Wishes come true in their order. */
  m_beauty_wish_tos: (role, { id, wish_id }) =>
    withMate(role, id, SoulMateFeature.Wish, mate => {
      const [wish] = wishesOf(mate, false);
      if (!wish || wish.id !== rowOf(mate).wish[wish_id - 1]) return refuse('条件未达成');
      if (!role.pay(...wish.items)) return refuse('材料不足');
      mate.wish |= wishBit(wish_id);
      role.did(`soulMateWish:${id}`);
      return changed(role, mate);
    }),

  m_beauty_endless_wish_tos: (role, { id }) =>
    withMate(role, id, SoulMateFeature.Wish, mate => {
      const wish = row('beauty_wish', rowOf(mate).endless_wish);
      if (!wish || wishesOf(mate, false).length) return refuse('条件未达成');
      if (!role.pay(...wish.items)) return refuse('材料不足');
      mate.endlessWishes++;
      role.did(`soulMateWish:${id}`);
      return changed(role, mate);
    }),

  m_beauty_skin_tos: (role, { id, skin_id }) =>
    withMate(role, id, SoulMateFeature.Fashion, mate => {
      const isHers = rowOf(mate).skins.includes(skin_id) && skin_id in role.soulMateFashions;
      if (skin_id && !isHers) return refuse('条件未达成');
      mate.skin = skin_id;
      return changed(role, mate);
    }),

  /** The price of star 0 activates, and also leads to the first star. */
  m_beauty_skin_upgrade_tos: (role, { beauty_id, id }) =>
    withMate(role, beauty_id, SoulMateFeature.Fashion, mate => {
      const star: number | undefined = role.soulMateFashions[id];
      const step = rowOf(mate).skins.includes(id) && fashionRow(id, star ?? 0);
      if (!step || star === step.maxStar) return refuse('条件未达成');
      if (!role.pay(step.items[0])) return refuse('材料不足');
      const next = star === undefined ? 0 : star + 1;
      role.soulMateFashions[id] = next;
      return { ...changed(role, mate), skin: describeFashion(id, next) };
    }),

  m_beauty_story_read_tos: (role, { id }) =>
    withStory(role, id, () => {
      role.soulMateStories[id] ??= StoryState.Read;
      return { story: pairs(role.soulMateStories) };
    }),

  m_beauty_story_award_tos: (role, { id }) =>
    withStory(role, id, award => {
      if (role.soulMateStories[id] !== StoryState.Read) return refuse('条件未达成');
      role.soulMateStories[id] = StoryState.Claimed;
      role.give(...award);
      return { story: pairs(role.soulMateStories) };
    }),
});
