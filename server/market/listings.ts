/** What is on sale: the listings of the roles, and those of the cast. */
import { MarketType } from '../../src/Modules/Common/enums';
import { endOf, isInClass, priceRange } from '../../src/Modules/Market/terms';
import { range } from '../../tables/make';
import { extrasOf } from '../areas/equipment';
import { Chance } from '../Chance';
import type { GameServer } from '../GameServer';
import { nameOf } from '../guild/records';
import { people } from '../people';
import { playersIn } from '../players';
import type { Realm } from '../realms';
import { row, tables } from '../tables';
import { day, minute } from '../time';

/** Only its time ever changes, so whoever names its id knows what it costs. */
export interface Listing {
  id: number;
  role_id: number;
  base_id: number;
  amount: number;
  price: number;
  /** Empty for none. Of a player's only the lock is kept; the cast's follows from the id. It never leaves the server. */
  password: string;
  ctime: number;
}

/** A listing as players see it. */
export function shownAs(server: GameServer, { id, role_id, base_id, amount, price, password, ctime }: Listing) {
  const { marketType = 0, color = 0, sex_type = 0, level_min = 1 } = row('goods', base_id) ?? {};
  const { level = level_min, step = 0, star = 0 } = row('equip', base_id) ?? {};
  const goods = { type_id: marketType, color, sex: sex_type, lev: level, step, star, ext: extrasOf(base_id) };
  const role_name = nameOf(server, role_id);
  return { id, role_id, role_name, base_id, amount, price, ctime, pass: password !== '', ...goods };
}

export type Shown = ReturnType<typeof shownAs>;

/** The price that the sale dialog suggests. */
export const worthOf = (goodsId: number, amount: number) =>
  Math.max(priceRange.least, amount * (row('goods', goodsId)?.marketPrice ?? 1));

/** Seconds from one listing of the cast to the next. */
const interval = 10 * minute;
const { EQUIP, SHOW, GOODS } = MarketType;
/** They come in turns; equipment has the most kinds. */
const turns = [EQUIP, GOODS, EQUIP, SHOW, EQUIP, EQUIP, GOODS];

export const traders = people.filter(({ level }) => level >= 30);
const wares = (marketClass: MarketType) =>
  tables.goods.filter(
    ({ id, marketType = 0 }) => isInClass(marketType, marketClass) && (row('equip', id)?.step ?? 0) <= 3,
  );
const stock = new Map(turns.map(marketClass => [marketClass, wares(marketClass)]));

/** The number of its interval is its id, and decides all the rest: nothing has to be kept. */
function castListing(id: number): Listing {
  const chance = new Chance(id);
  const marketClass = turns[id % turns.length];
  const { role_id } = chance.pick(traders);
  const base_id = chance.pick(stock.get(marketClass) ?? []).id;
  const amount = marketClass === GOODS ? chance.pick([3, 5, 10, 20]) : 1;
  return {
    id,
    role_id,
    base_id,
    amount,
    price: Math.ceil((worthOf(base_id, amount) * chance.between(106, 150)) / 100),
    password: chance.happens(0.1) ? String(chance.between(1000, 9999)) : '',
    ctime: id * interval - chance.between(0, interval - 1),
  };
}

/** With those whose time is over, as long as they haven't been taken down. */
export function allListings(realm: Realm): Listing[] {
  const { now } = realm.server;
  const players = playersIn(realm);
  const sold = new Set(players.flatMap(({ market }) => market.bought));
  const unsold = range(Math.floor((now - day) / interval), Math.floor(now / interval)).filter(id => !sold.has(id));
  return [...unsold.map(castListing), ...players.flatMap(({ market }) => market.listings)];
}

export const isOnSale = (listing: Listing, now: number) => endOf(listing) > now;
