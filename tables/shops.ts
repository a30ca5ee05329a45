import type { Award, buying_times as BuyingTimes, Price, Rows, shop as Shop } from '../src/Modules/Config/Tables';
import { equip, equip_gem, equipId } from './equipment';
import { items, pictured, range, tip } from './make';

const bound = 1;
const gold = 2;
const diamonds = 3;
const dust = 5;
const spray = 6;
const wish = 25;

const energyBottle = 1001006;
const bottlePrice = 15;

type Offer = [
  goods: number | [boy: number, girl: number],
  amount: number,
  price: number,
  /** A number is the limit of a day. */
  limit?: number | Pick<Shop, 'weekly_cnt' | 'total_cnt'>,
  before?: number,
];

/** An orange piece of equipment, for either sex. */
const device = (part: number, step: number): [number, number] => [
  equipId(1, part, step, 4, 0),
  equipId(2, part, step, 4, 0),
];

/** Each costs what it counts for when another is raised. */
const chips = equip_gem.filter(({ lv }) => lv === 1).map(({ id, price }): Offer => [id, 1, price[0][1]]);

/** Its first version; further copies give it stars. */
const software = (part: number) => equipId(0, part, 1, 5, 1);

/** The offers of a shop, numbered from the first id. Purchases are counted by it, so a new offer comes last. */
const offers = (shop_id: number, first: number, currency: number, list: Offer[]): Shop[] =>
  list.map(([goods, amount, price, limit = -1, original_cost = price], index) => {
    const [id_boy, id_girl] = Array.isArray(goods) ? goods : [goods, goods];
    const isMoney = goods === gold || goods === spray;
    const type = isMoney ? goods : equip.some(({ id }) => id === id_boy) ? 21 : 10;
    return {
      id: first + index,
      shop_id,
      id_boy,
      id_girl,
      type,
      amount,
      price_type: currency,
      price,
      original_cost,
      ...(typeof limit === 'number' ? { daily_cnt: limit } : { daily_cnt: -1, ...limit }),
      server_cnt: -1,
    };
  });

/** Its limit isn't renewed with the day. */
const forGood = (offer: Shop): Shop => ({ ...offer, daily_cnt: -1, total_cnt: offer.daily_cnt });

/** What the seven-day goals sell: each day one present and two bargains. */
const sevenDays: [Offer, Offer, Offer][] = [
  [
    [1010001, 1, 0, 1, 50],
    [1001006, 3, 15, 3, 45],
    [1051001, 5, 20, 3, 50],
  ],
  [
    [1001006, 1, 0, 1, 15],
    [1010001, 5, 100, 1, 250],
    [1000004, 20, 30, 3, 80],
  ],
  [
    [1071001, 2, 0, 1, 40],
    [1071001, 10, 80, 2, 200],
    [1070001, 1, 300, 1, 800],
  ],
  [
    [1002401, 5, 0, 1, 40],
    [1002402, 5, 80, 2, 150],
    [1000005, 20, 60, 3, 150],
  ],
  [
    [1060001, 10, 0, 1, 20],
    [1060002, 10, 60, 3, 90],
    [1060003, 5, 120, 2, 175],
  ],
  [
    [[1031001, 1031003], 5, 0, 1, 30],
    [[1031002, 1031004], 2, 100, 2, 200],
    [1032008, 10, 80, 3, 160],
  ],
  [
    [1010013, 5, 0, 1, 150],
    [1010013, 25, 300, 1, 750],
    [1010001, 20, 400, 1, 1000],
  ],
];

export const LangTxt: Rows<'LangTxt'> = [
  tip(1705, '今天已经卖完了'),
  tip(1706, '{0}已到账'),
  tip(1707, '{0}已到账，另送{1}绑钻'),
];

export const shop: Rows<'shop'> = [
  ...offers(1, 101, bound, [
    [energyBottle, 1, bottlePrice],
    [1010001, 1, 50],
    [1051002, 1, 20],
    [1020011, 1, 30, 3],
    [1020012, 1, 30, 3],
    [gold, 20000, 20, 10],
    [1051001, 1, 8, 10, 10],
    [1051003, 1, 40, { weekly_cnt: 5 }],
    [1002401, 5, 30, { weekly_cnt: 10 }, 40],
    [1000004, 5, 20],
    [121, 1, 100, 5],
    [122, 1, 400, 3],
    [123, 1, 1200, 1],
    ...[1072002, 1072003, 1072004, 1072005].map((bubble): Offer => [bubble, 1, 200, { total_cnt: 1 }]),
    ...[1002411, 1002412, 1002413, 1002414].map((forDepartments): Offer => [forDepartments, 10, 20, 3]),
    // For the car: experience, parts and skins.
    [1060001, 10, 20, 5],
    [1060002, 5, 45, 5],
    [1060003, 1, 35, 5],
    ...[1060011, 1060012, 1060013, 1060014].map((part): Offer => [part, 1, 15, 5]),
    ...[1060021, 1060025].map((piece): Offer => [piece, 1, 180, 1]),
    ...[1060022, 1060024].map((piece): Offer => [piece, 1, 480, 1]),
    // Tickets for the contests.
    [1002421, 1, 40, 2],
    [1002422, 1, 30, 2],
  ]),
  ...offers(1, 155, bound, [[spray, 5000, 30]]),
  ...offers(2, 201, diamonds, [
    [1010013, 5, 150],
    [1002011, 1, 240, { weekly_cnt: 2 }, 300],
    [1070004, 1, 800, { total_cnt: 1 }],
    [1002012, 1, 200],
    [1071002, 1, 60],
    [1002402, 1, 30, 5],
  ]),
  ...offers(3, 301, bound, [
    [device(1, 2), 1, 180, { total_cnt: 3 }, 240],
    [device(4, 2), 1, 240, { total_cnt: 3 }],
    [1002501, 10, 40],
    [1002424, 5, 40],
    [1002503, 5, 60],
    [1002504, 2, 80],
    [1002502, 10, 40],
    [1002020, 1, 50, 3],
    [software(7), 1, 160, 2],
    [software(8), 1, 160, 2],
  ]),
  ...offers(3, 151, bound, chips),
  ...offers(10, 1001, dust, [
    [1002501, 5, 50],
    [1002502, 5, 50],
    [1002503, 2, 80],
    [1002424, 5, 60],
    [1010001, 1, 100, 5],
    [1002504, 1, 120, 5],
    [1071002, 1, 150, 3],
    [1060023, 1, 2000, 1],
    [device(2, 2), 1, 300, 2],
    [device(5, 3), 1, 600, 1],
  ]),
  // The dust shop has some of these at a time, and each of them once.
  ...offers(11, 1101, dust, [
    [1010009, 5, 15, 1],
    [1010010, 5, 15, 1],
    [1010011, 3, 30, 1],
    [1010012, 3, 30, 1],
    [1010013, 2, 100, 1],
    [1010014, 2, 100, 1],
    [1010001, 1, 120, 1],
    [1000004, 10, 30, 1],
    [1000005, 5, 40, 1],
    [1000006, 2, 60, 1],
    [1000007, 1, 90, 1],
    [1060011, 2, 50, 1],
    [1060012, 2, 50, 1],
    [1060013, 2, 50, 1],
    [1060014, 2, 50, 1],
    [device(5, 1), 1, 200, 1],
    [1010016, 10, 1200, 1],
  ]),
  ...offers(27, 2701, wish, [
    [1032007, 1, 5],
    [1032009, 1, 10],
    [1032010, 1, 20],
    [1032011, 1, 50, 3],
    [1033004, 1, 30],
    [[1031002, 1031004], 1, 40, 5],
    [[1031001, 1031003], 1, 4],
    [1032008, 1, 8],
    // Tokens of the second and third soul mate, and the wardrobes of all three.
    [[1032002, 1032005], 1, 6],
    [[1032003, 1032006], 1, 8],
    [[1032012, 1032015], 1, 20],
    [[1032013, 1032016], 1, 30],
    [[1032014, 1032017], 1, 40],
  ]),
  ...offers(30, 3001, diamonds, [
    [1010013, 25, 450, 1, 750],
    [1010015, 10, 680, 1, 1000],
    [1060022, 1, 300, { total_cnt: 1 }, 480],
    [1002011, 1, 150, 2, 300],
    [device(2, 3), 1, 270, { total_cnt: 1 }, 400],
  ]),
  ...offers(40, 4001, bound, [
    [1001006, 5, 50, 2, 75],
    [1010001, 3, 100, 1, 150],
    [1051003, 2, 40, 2, 80],
    [1010013, 5, 90, 1, 150],
    [1002401, 10, 60, 3, 80],
    [1071002, 2, 100, 2],
  ]).map((offer, index) => ({ ...offer, server_cnt: [200, 100, 150, 30, 120, 60][index] })),
  ...sevenDays.flatMap((list, day) => offers(20, 2011 + 10 * day, bound, list)).map(forGood),
];

/** The bound diamonds that come with a pack of diamonds. */
export const packBonus = (id: number, rmb: number) => ({ first: 10 * rmb, later: (id - 1) * rmb });

const pack = (id: number, type: 1 | 2, rmb: number, name: string, texts: [string, string], awards: Award[]) => ({
  ...pictured('pay', { id }, 'picture', 'icon'),
  type,
  name,
  description: texts[0],
  firstDesc: texts[1],
  rmb,
  rate: 10,
  coinName: '钻石',
  payId: `starlight.pay.${id}`,
  priceTag: `¥${rmb}`,
  awards,
});

const yuan = [6, 30, 68, 198, 328, 648];

const dailyPacks: [rmb: number, name: string, awards: Award[]][] = [
  [1, '早安礼包', [[1, 20], items(1001006, 2)]],
  [6, '元气礼包', [[1, 100], items(1010001, 2), items(1051002, 2)]],
  [12, '当红礼包', [[1, 200], items(1010013, 5), items(1010001, 3)]],
];

export const pay: Rows<'pay'> = [
  ...yuan.map((rmb, index) => {
    const { first, later } = packBonus(index + 1, rmb);
    const texts: [string, string] = [later ? `额外赠送${later}绑钻` : '立即到账', `首次购买赠送${first}绑钻`];
    return pack(index + 1, 1, rmb, `${10 * rmb}钻石`, texts, [[3, 10 * rmb]]);
  }),
  ...dailyPacks.map(([rmb, name, awards], index) => {
    return pack(101 + index, 2, rmb, name, ['每日限购一次', '每日限购一次'], awards);
  }),
];

export const DailyPay: Rows<'DailyPay'> = [{ min: -1, payId: [101, 102, 103], count: [1, 1, 1] }];

/** The price of the n-th purchase of a day. */
export const buying_times: Rows<'buying_times'> = range(1, 12).map((id): BuyingTimes => {
  const price = (first: number, step: number): Price[] => [[1, first + step * (id - 1)]];
  return {
    id,
    // As much as a bottle holds, for no more than a bottle.
    energy_buycost: [[bound, Math.min(bottlePrice, 5 * id)]],
    energy_add: 60,
    doll_buyCost: price(10, 5),
    live: [1, 2, 3, 4].map(show => [show, price(20, 10)]),
    match: [1, 3].map(type => [type, price(30, 10)]),
  };
});
