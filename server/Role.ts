import { EnumMoneyType, GoodsType } from '../src/Modules/Common/enums';
import { skillFields } from '../src/Modules/GrowSys/rules';
import type { p_goods, p_role_attr, p_role_base } from '../src/Modules/Net/Proto';
import type { Data, Leftover, Reply, ReplyData } from './area';
import type { Chance } from './Chance';
import { type Counts, countersOf, type Deed, samplePast } from './deeds';
import type { GameServer } from './GameServer';
import { type Attributes, powerOf, skillsOf } from './power';
import { Presence } from './Session';
import { row } from './tables';
import { day, midnight } from './time';

type Purse = Exclude<keyof p_role_attr, 'GetProtoId' | 'GetParamType'>;

/** Where each kind of money lies, and the key under which the client learns of a change. */
const purses: Record<number, [Purse, EnumMoneyType]> = {
  [GoodsType.BidDiamond]: ['diamond', EnumMoneyType.Drills],
  [GoodsType.Gold]: ['gold', EnumMoneyType.CompanyFounds],
  [GoodsType.Diamond]: ['diamond_white', EnumMoneyType.Diamonds],
  [GoodsType.Score]: ['score', EnumMoneyType.Integration],
  [GoodsType.MarketCost]: ['assets', EnumMoneyType.MarketCost],
  [GoodsType.Wish]: ['wish', EnumMoneyType.Wish],
};

/** Added to the type of an award whose goods may be sold. */
export const unbound = 1000;

/** Spends first what can't be sold. */
export const boundFirst = (a: { bind?: boolean }, b: { bind?: boolean }) => Number(!!b.bind) - Number(!!a.bind);

/** Prices and awards as the tables write them: [type, count] or [type, goods id, count]. */
export type Amount = readonly number[];

const countOf = (amount: Amount) => amount[amount.length - 1];
/** As replies list it. */
export const asAward = (award: Amount) => ({
  type: award[0],
  id: award.length > 2 ? award[1] : award[0],
  count: countOf(award),
});
/** Money goes by its type, all else by its goods id. */
const kindOf = ([type, id]: Amount) => (type in purses ? type : id);

/** What the player chooses when the role is created. */
export interface Looks {
  role_name: string;
  sex: number;
  hero_id: number;
  inviter?: string;
  skin?: number;
}

/** A player's role. Each area adds what it keeps, as plain data: what JSON can hold, so no Map and no Set. */
export class Role {
  /** False while the account has yet to create it. */
  exists = false;
  base: Data<p_role_base> & { role_name: string; sex: number; hero_id: number; level: number; exp: number };
  attr: Record<Purse, number>;
  /** The fashion that it was created with. */
  skin: number;
  goods: (Data<p_goods> & { id: number; type_id: number; current_num: number })[] = [];
  private lastGoods = 0;
  private deeds: { total: Counts; today: Counts } = { total: {}, today: {} };
  /** When the day began on which it last played. */
  dayBegan = 0;
  /** The attributes that it was born with. */
  private talent: Attributes = [];
  #lastAttributes: Attributes | undefined;
  #toldPower = 0;
  /** What `pushNews` has told last, by the message. */
  #told = new Map<Reply, string>();
  #server: GameServer;

  constructor(
    server: GameServer,
    readonly id: number,
    readonly account: string,
    /** The role of the sample world, in the middle of the game. */
    readonly sample: boolean,
    readonly serverId = 1,
  ) {
    this.#server = server;
  }

  /** Sets money, level and the like to those of a new role, or of the sample role. */
  $begin({ skin, ...looks }: Looks) {
    const { id: role_id, sample } = this;
    this.skin = skin || 1001;
    if (sample) this.deeds.total = { ...samplePast };
    this.base = {
      ...looks,
      role_id,
      account_name: this.account,
      server_id: this.serverId,
      create_time: this.now - (sample ? 3 * day : 0),
      level: sample ? 40 : 1,
      exp: sample ? 3200 : 0,
      picture: row('CreateRole', looks.hero_id)?.icon,
      prestige: sample ? 3 : 1,
    };
    this.attr = {
      role_id,
      diamond: sample ? 500 : 0,
      gold: sample ? 1234567 : 1000,
      score: sample ? 1200 : 0,
      total_pay: 0,
      candy: 0,
      diamond_white: sample ? 800 : 0,
      assets: sample ? 50000 : 0,
      wish: sample ? 300 : 0,
    };
  }

  /** Runs after the areas' `begin`. Talent makes up what their attributes lack of the fight point at the start. */
  $complete() {
    const lacking = Math.max(0, (this.sample ? 128_000 : 600) - this.power);
    this.talent = skillFields.map((_, i) => [i + 1, Math.floor((lacking + i) / skillFields.length)]);
    this.dayBegan = midnight(this.now);
    this.did('login');
    this.reached('level', this.base.level);
    this.reached('power', this.power);
    this.exists = true;
  }

  get server(): GameServer {
    return this.#server;
  }

  get chance(): Chance {
    return this.server.chance;
  }

  /** Server time in seconds. */
  get now(): number {
    return this.server.now;
  }

  get presence(): Presence {
    return this.server.presenceOf(this);
  }

  /** As others see it. */
  get isOnline(): boolean {
    return this.presence >= Presence.entered;
  }

  /** Tells the client something. A client that is gone for a moment hears it later. */
  push<Name extends Reply>(name: Name, data: ReplyData<Name>) {
    this.server.push(this, name, data);
  }

  /** For what an area looks at every second: tells it only when it has changed. */
  pushNews<Name extends Reply>(name: Name, data: ReplyData<Name>) {
    const news = JSON.stringify(data);
    if (this.#told.get(name) === news) return;
    this.#told.set(name, news);
    this.push(name, data);
  }

  /** The client that comes in has heard nothing yet. */
  $forgetNews() {
    this.#told.clear();
  }

  /** Runs once the reply to the current request is out. */
  afterReply(step: () => void) {
    this.server.afterReply(step);
  }

  // Deeds and days

  /** Counts a deed, and tells the areas. */
  did(deed: Deed, times = 1) {
    const counters = countersOf(deed);
    for (const counter of counters) {
      this.deeds.total[counter] = this.total(counter) + times;
      this.deeds.today[counter] = this.today(counter) + times;
    }
    if (!this.exists) return;
    for (const counter of counters) this.server.eachArea('onDeed', area => area.onDeed?.(this, counter, times));
  }

  /** For what is measured and not counted, such as a level: the total is the highest value so far. */
  reached(deed: Deed, value: number) {
    if (value > this.total(deed)) this.did(deed, value - this.total(deed));
  }

  total(deed: Deed): number {
    return this.deeds.total[deed] ?? 0;
  }

  today(deed: Deed): number {
    return this.deeds.today[deed] ?? 0;
  }

  $turnDay() {
    const before = this.dayBegan;
    if (midnight(this.now) === before) return;
    const leftovers: Leftover[] = [];
    for (let round = 0; round < 2; round++) {
      this.server.eachArea('unclaimed', area => leftovers.push(...(area.unclaimed?.(this, before) ?? [])));
    }
    this.dayBegan = midnight(this.now);
    this.deeds.today = {};
    this.server.eachArea('newDay', area => area.newDay?.(this, before, leftovers));
    this.did('login');
  }

  // The fight point

  get attributes(): Attributes {
    return [...this.talent, ...this.server.rules.attributes.flatMap(of => of(this))];
  }

  /** As they were after the last request, or in the last second. This is for what asks all the time. */
  get lastAttributes(): Attributes {
    return this.#lastAttributes ?? this.attributes;
  }

  get power(): number {
    return powerOf(this.attributes);
  }

  /** As it was last told. It is for others, who look at many players at once: reckoning it anew takes long. */
  get shownPower(): number {
    if (!this.exists) return this.power;
    this.#toldPower ||= this.power;
    return this.#toldPower;
  }

  $tellPower(evenUnchanged: boolean) {
    const { attributes } = this;
    const power = powerOf(attributes);
    this.#lastAttributes = attributes;
    if (power === this.#toldPower && !evenUnchanged) return;
    this.#toldPower = power;
    const attr = skillsOf(attributes);
    this.push('m_common_power_change_toc', { attr, player_attr: attr, comp_attr: attr, power });
    this.reached('power', power);
  }

  // Money, goods and experience

  /** How much there is of a price's kind of money or goods. */
  count([type, id]: Amount): number {
    if (type in purses) return this.attr[purses[type][0]];
    return this.goods.reduce((sum, one) => sum + (one.type_id === id ? one.current_num : 0), 0);
  }

  /** Pays all prices, or none when they can't all be paid. */
  pay(...prices: Amount[]): boolean {
    const owed = (kind: number) =>
      prices.reduce((sum, price) => sum + (kindOf(price) === kind ? countOf(price) : 0), 0);
    // A price below zero would bring money in.
    if (!prices.every(price => countOf(price) >= 0 && owed(kindOf(price)) <= this.count(price))) return false;
    this.change(prices.map(price => price.with(-1, -countOf(price))));
    return true;
  }

  /** As `pay`, but diamonds make up for bound ones that are missing. */
  payOrTopUp(price: Amount): boolean {
    const lacking = countOf(price) - this.count(price);
    if (price[0] !== GoodsType.BidDiamond || lacking <= 0) return this.pay(price);
    return this.pay([GoodsType.BidDiamond, this.count(price)], [GoodsType.Diamond, lacking]);
  }

  /** As `pay`, but a price in bound diamonds that they can't cover is paid wholly in diamonds. */
  payInEither(price: Amount): boolean {
    return this.pay(price) || (price[0] === GoodsType.BidDiamond && this.pay([GoodsType.Diamond, countOf(price)]));
  }

  /** Takes from one stack, which must hold that much. */
  useUp(stack: Role['goods'][number], count: number) {
    stack.current_num -= count;
    this.push('m_bag_update_notice_toc', { goods_list: [stack] });
    this.goods = this.goods.filter(entry => entry.current_num > 0);
  }

  /** Hands over awards, and returns what has come, as replies list it. */
  give(...awards: Amount[]) {
    return this.change(awards).map(asAward);
  }

  addExp(amount: number) {
    const { base } = this;
    base.exp += amount;
    for (let need = this.expToRise(); need && base.exp >= need; need = this.expToRise()) {
      base.exp -= need;
      base.level++;
      this.push('m_common_level_up_toc', { level: base.level, add_exp: amount, now_exp: base.exp });
    }
    // At the last level it fills the bar, and stops.
    if (!this.expToRise()) base.exp = Math.min(base.exp, row('level', base.level, 'level')?.exp ?? 0);
    this.push('m_common_add_exp_toc', { now_exp: base.exp });
    this.reached('level', base.level);
  }

  private expToRise() {
    return row('level', this.base.level + 1, 'level') && row('level', this.base.level, 'level')?.exp;
  }

  private change(amounts: Amount[]): Amount[] {
    const came: Amount[] = [];
    const money = new Map<number, Purse>();
    const goods = new Set<Role['goods'][number]>();
    for (const amount of amounts) {
      const [type, id] = amount;
      const count = countOf(amount);
      const gain = this.server.rules.gains[type % unbound];
      came.push(...(gain?.(this, id, count, type < unbound) ?? [amount]));
      if (gain) continue;
      if (type === GoodsType.Exp) this.addExp(count);
      else if (type in purses) {
        const [purse, key] = purses[type];
        this.attr[purse] += count;
        money.set(key, purse);
      } else if (count > 0) goods.add(this.addGoods(id, count, type < unbound));
      else for (const entry of this.takeGoods(id, -count)) goods.add(entry);
    }
    const up = [...money].map(([key, purse]) => ({ key, value: this.attr[purse] }));
    if (up.length) this.push('m_common_attr_notice_toc', { up });
    if (goods.size) this.push('m_bag_update_notice_toc', { goods_list: [...goods] });
    this.goods = this.goods.filter(entry => entry.current_num > 0);
    for (const amount of amounts) this.countMoney(amount);
    return came;
  }

  private countMoney(amount: Amount) {
    const [type] = amount;
    const count = countOf(amount);
    if (type in purses && count) this.did(`${count > 0 ? 'earned' : 'spent'}:${type}`, Math.abs(count));
  }

  private addGoods(type_id: number, count: number, bind: boolean) {
    let entry = this.goods.find(one => one.type_id === type_id && !!one.bind === bind);
    if (!entry) {
      entry = { id: ++this.lastGoods, role_id: this.id, type_id, bind, current_num: 0 };
      this.goods.push(entry);
    }
    entry.current_num += count;
    return entry;
  }

  private takeGoods(type_id: number, count: number) {
    const taken = this.goods.filter(one => one.type_id === type_id).sort(boundFirst);
    for (const entry of taken) {
      const part = Math.min(entry.current_num, count);
      entry.current_num -= part;
      count -= part;
    }
    return taken;
  }
}
