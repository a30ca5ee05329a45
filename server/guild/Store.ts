import type { equip } from '../../src/Modules/Config/Tables';
import { StoreAct } from '../../src/Modules/Guild/enums';
import { isGoodEnough, storeSettings } from '../../src/Modules/Guild/storeRules';
import type { p_equip, p_store_log } from '../../src/Modules/Net/Proto';
import type { Data } from '../area';
import { extrasOf } from '../areas/equipment';
import { personOf } from '../people';
import { row, setting, tables } from '../tables';
import { hour, minute, takePeriods } from '../time';
import type { Guild } from './Guild';
import { nameOf } from './records';

declare module './Guild' {
  interface Guild {
    store?: Store;
  }
}

type Goods = Pick<Data<p_equip>, 'ext_attrs'> & { cfg_id: number };
export type Stored = Goods & { id: number };

const logsKept = 30;
const castEvery = 2 * minute;
/** In every third turn, the cast takes a piece instead of giving one. */
const takingTurn = 3;
/** So many pieces the cast have given before a store is first opened. */
const firstStock = 13;

const storeSetting = (name: keyof typeof storeSettings) => setting(storeSettings[name]);

export const isWelcome = (kind: equip) =>
  isGoodEnough(kind, { step: storeSetting('leastStage'), star: storeSetting('leastStar') });

export const priceOf = (pieces: Goods[]) =>
  pieces.reduce((sum, one) => sum + (row('equip', one.cfg_id)?.score ?? 0), 0);

export function storeOf(guild: Guild): Store {
  guild.store ??= new Store(guild);
  return guild.store;
}

/** A guild's storehouse. Its methods check no rights and no score, and tell the members what has changed. */
export class Store {
  pieces: Stored[] = [];
  /** The oldest first. */
  logs: Data<p_store_log>[] = [];
  /** When it is full, the cheapest pieces make room for new ones. */
  destroysByItself = false;
  lastCastTurn: number;
  private castTurns = 0;
  private lastId = 0;

  constructor(private readonly guild: Guild) {
    const { now } = guild.server;
    this.lastCastTurn = now;
    for (let left = firstStock; left > 0; left--) {
      const gift = this.nextGift();
      if (gift) this.shelve(gift.giver, [gift], now - left * hour);
    }
  }

  destroyByItself(isOn: boolean) {
    this.destroysByItself = isOn;
    this.guild.tell('m_guild_store_cond_toc', { cond_state: Number(isOn) });
  }

  hasRoomFor(count: number) {
    return count + (this.destroysByItself ? 0 : this.pieces.length) <= storeSetting('cells');
  }

  add(giver: number, goods: Goods[]) {
    const surplus = this.pieces.length + goods.length - storeSetting('cells');
    const byPrice = this.pieces.toSorted((a, b) => priceOf([a]) - priceOf([b]));
    if (surplus > 0) this.remove(this.guild.leader?.role_id ?? giver, byPrice.slice(0, surplus), StoreAct.Destroy);
    this.guild.tell('m_guild_store_update_toc', this.shelve(giver, goods, this.guild.server.now));
  }

  remove(by: number, pieces: Stored[], act: StoreAct) {
    this.pieces = this.pieces.filter(piece => !pieces.includes(piece));
    const log_list = this.log(by, pieces, act, this.guild.server.now);
    this.guild.tell('m_guild_store_update_toc', { del_list: pieces.map(({ id }) => id), log_list });
  }

  /** The cast in the guild donate, and now and then take the oldest piece. */
  live() {
    if (!takePeriods(this, 'lastCastTurn', castEvery, this.guild.server.now)) return;
    const gift = this.nextGift();
    if (!gift) return;
    if (this.castTurns % takingTurn === 0) this.remove(gift.giver, this.pieces.slice(0, 1), StoreAct.Exchange);
    else if (this.hasRoomFor(1)) this.add(gift.giver, [gift]);
  }

  /** What the next of the cast could wear: beginners give what a beginner can afford. */
  private nextGift() {
    const cast = this.guild.members.flatMap(({ role_id }) => personOf(role_id) ?? []);
    if (!cast.length) return null;
    const turn = this.castTurns++;
    const giver = cast[turn % cast.length];
    const mostStars = giver.level < 20 ? 0 : 2;
    const spare = tables.equip.filter(kind => isWelcome(kind) && kind.level <= giver.level && kind.star <= mostStars);
    const { id } = spare[(turn * 47) % spare.length];
    return { giver: giver.role_id, cfg_id: id, ext_attrs: extrasOf(id) };
  }

  private shelve(giver: number, goods: Goods[], time: number) {
    const add_list = goods.map(({ cfg_id, ext_attrs }) => ({ id: ++this.lastId, cfg_id, ext_attrs }));
    this.pieces.push(...add_list);
    return { add_list, log_list: this.log(giver, goods, StoreAct.Donate, time) };
  }

  private log(by: number, goods: Goods[], act: StoreAct, ctime: number) {
    const name = nameOf(this.guild.server, by);
    const lines = goods.map(({ cfg_id }) => ({ name, act, equip_id: cfg_id, ctime }));
    this.logs = [...this.logs, ...lines].slice(-logsKept);
    return lines;
  }
}
