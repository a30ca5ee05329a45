import { GoodsType, MarketType } from '../../src/Modules/Common/enums';
import { isInClass, passwordLength, passwordVip, priceRange, saleSlots } from '../../src/Modules/Market/terms';
import { equipId } from '../../tables/equipment';
import { area, granted, refuse } from '../area';
import { plainLocks } from '../Locksmith';
import { allListings, isOnSale, type Listing, shownAs, traders, worthOf } from '../market/listings';
import { search } from '../market/search';
import { playerOf } from '../players';
import { type Role, unbound } from '../Role';
import { opensAt, row } from '../tables';
import { day, hour, minute } from '../time';
import { lackOfRoom, tellPieces } from './equipment';
import { sendLetter } from './mail';
import { vipOf } from './vip';

declare module '../Role' {
  interface Role {
    market: {
      listings: Listing[];
      lastListing: number;
      /** The listings of the cast that it has bought. */
      bought: number[];
      /** Its client has asked for its stall, and so can hear of it. */
      isWatching: boolean;
    };
  }
}

declare module '../deeds' {
  interface Deeds {
    /** A wrong password of a listing. */
    passwordMissed: true;
  }
}

/** The cast pay up to so many times the suggested price, and take so long to find an offer. */
const fairPrice = 1.2;
const timeToFind = 3 * minute;
/** On a day. Whoever could go on would soon have found any four digits. */
const mostMisses = 20;
/** Keeps the ids of one role's listings apart from all others. */
const idsPerRole = 1e6;

const validPassword = new RegExp(`^(\\d{${passwordLength}})?$`);
const gone = () => refuse('该商品已售出或已下架');
const mayTrade = (role: Role) => role.base.level >= opensAt('Transaction');
const stallOf = (role: Role) => ({ list: role.market.listings.map(listing => shownAs(role.server, listing)) });
const ownListing = (role: Role, id: number) => role.market.listings.find(listing => listing.id === id);

export function addListing(role: Role, base_id: number, amount: number, price: number, pass = ''): Listing {
  const id = role.id * idsPerRole + ++role.market.lastListing;
  const password = pass && role.server.locksmith.lock(pass);
  const listing = { id, role_id: role.id, base_id, amount, price, password, ctime: role.now };
  role.market.listings.push(listing);
  return listing;
}

function remove({ market }: Role, listing: Listing) {
  market.listings = market.listings.filter(other => other !== listing);
}

const wares = ({ base_id, amount }: Listing) => [unbound + (row('goods', base_id)?.type ?? 0), base_id, amount];

/** Takes a piece out of the bag, and says of which type it was; null if it can't be sold. */
function takePiece(role: Role, id: number, amount: number): number | null {
  const piece = role.equipment.find(one => one.id === id);
  if (!piece || piece.bind || piece.pos_id || amount !== 1) return null;
  role.equipment = role.equipment.filter(other => other !== piece);
  tellPieces(role);
  return piece.cfg_id;
}

/** The same for other goods. */
function takeGoods(role: Role, goodsId: number, amount: number): number | null {
  const stack = role.goods.find(({ type_id, bind }) => type_id === goodsId && !bind);
  if (!stack || !row('goods', goodsId)?.marketType || amount < 1 || amount > stack.current_num) return null;
  role.useUp(stack, amount);
  return goodsId;
}

/** The seller's money comes by mail, less the tax. */
function settle(seller: Role, listing: Listing, buyer: string) {
  const { base_id, amount, price } = listing;
  const { rate } = vipOf(seller);
  const proceeds = Math.floor((price * (100 - rate)) / 100);
  remove(seller, listing);
  sendLetter(
    seller,
    '你的商品卖出去了',
    [[GoodsType.Diamond, proceeds]],
    [{ goods: base_id }, amount, buyer, price, rate],
  );
  if (seller.market.isWatching) seller.push('m_ex_mine_toc', stallOf(seller));
}

const temptsCast = ({ base_id, amount, price, password, ctime }: Listing, now: number) =>
  !password && now >= ctime + timeToFind && price <= fairPrice * worthOf(base_id, amount);

/** The players' market. */
export default area({
  begin(role) {
    role.market = { listings: [], lastListing: 0, bought: [], isWatching: false };
    if (!role.sample) return;
    role.give([unbound + 10, 1032010, 4], [unbound + 10, 1060002, 15]);
    // Too dear for the cast.
    addListing(role, equipId(2, 3, 2, 4, 0), 1, 260).ctime -= 5 * hour;
    addListing(role, 1032008, 12, 150).ctime -= day + hour;
  },

  enter(role) {
    role.market.isWatching = false;
  },

  tick(role) {
    for (const listing of role.market.listings) {
      if (temptsCast(listing, role.now)) settle(role, listing, role.chance.pick(traders).name);
    }
  },

  m_ex_list_tos(role, query) {
    const { server, now } = role;
    const onSale = allListings(role).filter(listing => isOnSale(listing, now));
    const shown = onSale.map(listing => shownAs(server, listing));
    return search(shown, query);
  },

  m_ex_mine_tos(role) {
    role.market.isWatching = true;
    return stallOf(role);
  },

  m_ex_sale_tos(role, { type_id, item_id, amount, price, pass }) {
    if (!mayTrade(role)) return refuse('等级不足');
    const { level: vip } = vipOf(role);
    if (role.market.listings.length >= saleSlots(vip)) return refuse('摊位已满');
    if (price < priceRange.least || price > priceRange.most) return refuse('出售价格不正确');
    if (!validPassword.test(pass)) return refuse('交易密码应为4位数字');
    if (pass && vip < passwordVip) return refuse('VIP等级不足');
    const take = isInClass(type_id, MarketType.EQUIP) ? takePiece : takeGoods;
    const goodsId = take(role, item_id, amount);
    if (!goodsId) return refuse('该物品不能出售');
    addListing(role, goodsId, amount, price, pass);
    role.did('wareListed');
    return granted;
  },

  m_ex_over_tos(role, { id }) {
    const listing = ownListing(role, id);
    if (!listing) return gone();
    const noRoom = lackOfRoom(role, [wares(listing)]);
    if (noRoom) return noRoom;
    remove(role, listing);
    role.give(wares(listing));
    return granted;
  },

  m_ex_resale_tos(role, { id }) {
    const listing = ownListing(role, id);
    if (!listing) return gone();
    listing.ctime = role.now;
    return { ctime: listing.ctime };
  },

  m_ex_buy_tos(role, { id, pass }) {
    if (!mayTrade(role)) return refuse('等级不足');
    const listing = allListings(role).find(one => one.id === id);
    if (!listing) return gone();
    if (listing.role_id === role.id) return refuse('不能购买自己的商品');
    if (!isOnSale(listing, role.now)) return refuse('该商品已过寄售时间');
    const seller = playerOf(role.server, listing.role_id);
    const { opens } = seller && listing.password ? role.server.locksmith : plainLocks;
    if (listing.password && role.today('passwordMissed') >= mostMisses)
      return refuse('今天输错密码的次数太多了，请明天再试');
    if (!opens(listing.password, pass)) {
      role.did('passwordMissed');
      return refuse('交易密码错误');
    }
    const noRoom = lackOfRoom(role, [wares(listing)]);
    if (noRoom) return noRoom;
    if (!role.pay([GoodsType.Diamond, listing.price])) return refuse('货币不足');
    role.give(wares(listing));
    if (seller) settle(seller, listing, role.base.role_name);
    else role.market.bought.push(id);
    const { type_id, base_id, amount } = shownAs(role.server, listing);
    return { type_id, base_id, amount };
  },
});
