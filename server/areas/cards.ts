import { set } from '../../src/engine';
import { GoodsType } from '../../src/Modules/Common/enums';
import type { card as CardRow, Cost } from '../../src/Modules/Config/Tables';
import { area, granted, refuse } from '../area';
import { type Attributes, skillsOf } from '../power';
import type { Amount, Role } from '../Role';
import { row, tables } from '../tables';
import { day } from '../time';

export interface Card {
  id: number;
  level: number;
  /** Gold that has been paid towards the next level. */
  exp: number;
  stage: number;
  star: number;
  mng_lv: number;
  mng_exp: number;
  ctime: number;
}

declare module '../Role' {
  interface Role {
    cards: Card[];
  }
}

declare module '../deeds' {
  interface Deeds {
    cardGained: number;
    cardAdvanced: number;
    cardStarUp: number;
  }
}

export const notOwned = '还没有招募这位朋友';

export const cardOf = (role: Role, id: number) => role.cards.find(card => card.id === id);
const stageRow = (id: number, stage: number) =>
  tables.card_stage.find(one => one.card_id === id && one.stage === stage);
const starRow = (id: number, star: number) => tables.card_star.find(one => one.card_id === id && one.star === star);

/** Stage and stars add what their rows say. Levels add to the same attributes, each a little more than the last. */
function attributesOfCard({ id, level, stage, star }: Card): Attributes {
  const ofStage = stageRow(id, stage)?.attr_list ?? [];
  const ofLevel = Math.round(((row('card', id)?.grow ?? 0) * level * (level + 10)) / 50);
  return [...ofStage, ...(starRow(id, star)?.attribute ?? []), ...ofStage.map(([effect]) => [effect, ofLevel])];
}

const isGrown = ({ id, stage, level }: Card) =>
  !stageRow(id, stage + 1) && level >= (stageRow(id, stage)?.need_lv ?? 0);

/** Nobody can rise any further. */
export const areCardsGrown = ({ cards }: Role) => cards.length > 0 && cards.every(isGrown);

/** As messages carry it. */
export const cardRecord = (card: Card) => ({ ...card, attr: skillsOf(attributesOfCard(card)) });

function novice(role: Role, { id, star }: CardRow): Card {
  return { id, level: 1, exp: 0, stage: 1, star, mng_lv: 0, mng_exp: 0, ctime: role.now };
}

function sign(role: Role, card: Card) {
  role.cards.push(card);
  role.did(`cardGained:${card.id}`);
}

/** A card that the client doesn't know yet, and that is still to be signed. */
function introduce(role: Role, streamer: CardRow): Card {
  const card = novice(role, streamer);
  role.push('m_card_add_toc', { succ: true, new_card: cardRecord(card) });
  return card;
}

/** Gives the role a streamer; one that it has already comes as fragments. Returns what has come. */
function gain(role: Role, streamer: CardRow): Amount {
  const [fragments] = streamer.need_list;
  if (cardOf(role, streamer.id)) {
    role.push('m_card_add_toc', { succ: false, card_id: streamer.id, awards: role.give(fragments) });
    return fragments;
  }
  sign(role, introduce(role, streamer));
  return [GoodsType.Card, streamer.id, 1];
}

/** Gold that is too little for a whole level is paid towards it. Returns what was spent. */
function raise(card: Card, highest: number, gold: number): number {
  const quality = row('card', card.id)?.quality ?? 0;
  let left = gold;
  while (card.level < highest && left > 0) {
    const lacking = (row('card_level', card.level, 'level')?.need_exp[quality - 1] ?? 0) - card.exp;
    set(card, left < lacking ? { exp: card.exp + left } : { level: card.level + 1, exp: 0 });
    left = Math.max(0, left - lacking);
  }
  return gold - left;
}

/** The price with a substitute for each fragment that the role lacks. */
function substituted(role: Role, price: Cost[], [type, substitute]: Cost): Cost[] {
  const own = price.map((cost): Cost => [cost[0], cost[1], Math.min(cost[2], role.count(cost))]);
  const lacking = price.reduce((sum, cost, i) => sum + cost[2] - own[i][2], 0);
  return [...own, [type, substitute, lacking] satisfies Cost].filter(([, , count]) => count > 0);
}

const sampleCards: (Partial<Card> & { id: number })[] = [
  { id: 2001, level: 20 },
  { id: 2002, level: 34, exp: 600, stage: 2, star: 2 },
  { id: 2003, level: 12 },
  { id: 2005, level: 8 },
];

/** The streamers: how they join, and how they grow. */
export default area({
  begin(role) {
    role.cards = [];
    if (!role.sample) return;
    for (const [i, grown] of sampleCards.entries()) {
      const streamer = row('card', grown.id);
      const past = { mng_lv: 2, mng_exp: 40, ctime: role.now - day * (3 - i) };
      if (streamer) sign(role, { ...novice(role, streamer), ...grown, ...past });
    }
    // Enough for 老猫, and a beginning for 苏沐.
    role.give([GoodsType.Prop, 1010012, 50], [GoodsType.Prop, 1010014, 36]);
  },

  attributes: role => role.cards.flatMap(attributesOfCard),

  gains: {
    [GoodsType.Card](role, id, count) {
      const streamer = row('card', id);
      return streamer && Array.from({ length: count }, () => gain(role, streamer));
    },
  },

  m_card_info_tos: role => ({ card_list: role.cards.map(cardRecord) }),

  m_card_buy_tos(role, { id }) {
    const streamer = row('card', id);
    if (!streamer) return refuse('条件未达成');
    if (cardOf(role, id)) return refuse('这位朋友已经加入了');
    if (!role.pay(streamer.need_list[0])) return refuse('碎片不足');
    const card = introduce(role, streamer);
    // A fight point that rose before the reply would be shown over her reveal.
    role.afterReply(() => sign(role, card));
    return granted;
  },

  m_card_upgrade_tos(role, { id, cnt }) {
    const card = cardOf(role, id);
    if (!card) return refuse(notOwned);
    const { level } = card;
    const cap = stageRow(id, card.stage)?.need_lv ?? level;
    if (cnt < 1) return refuse('条件未达成');
    if (level >= cap) return refuse('已达到当前阶级最高等级');
    if (!role.attr.gold) return refuse('货币不足');
    role.pay([GoodsType.Gold, raise(card, Math.min(cap, level + cnt), role.attr.gold)]);
    if (card.level > level) role.did(`cardLevelUp:${id}`, card.level - level);
    return { new_card: cardRecord(card) };
  },

  m_card_upstage_tos(role, { id }) {
    const card = cardOf(role, id);
    if (!card) return refuse(notOwned);
    const stage = stageRow(id, card.stage);
    if (!stage || !stageRow(id, card.stage + 1)) return refuse('已经突破到最高阶了');
    if (card.level < stage.need_lv) return refuse('等级不足');
    if (!role.pay(...stage.need_list)) return refuse('材料不足');
    card.stage++;
    role.did(`cardAdvanced:${id}`);
    return { new_card: cardRecord(card) };
  },

  m_card_upstar_tos(role, { id, flag }) {
    const card = cardOf(role, id);
    if (!card) return refuse(notOwned);
    const star = starRow(id, card.star);
    if (!star || !starRow(id, card.star + 1)) return refuse('已经是最高星级了');
    const [substitute] = star.need_list_2;
    const price = flag && substitute ? substituted(role, star.need_list, substitute) : star.need_list;
    if (!role.pay(...price)) return refuse('碎片不足');
    card.star++;
    role.did(`cardStarUp:${id}`);
    return { new_card: cardRecord(card) };
  },

  commands: {
    /** 0 means all that are missing. */
    card(role, wanted: number) {
      const missing = tables.card.filter(({ id }) => !cardOf(role, id) && (!wanted || id === wanted));
      for (const streamer of missing) gain(role, streamer);
      return missing.length > 0;
    },
  },
});
