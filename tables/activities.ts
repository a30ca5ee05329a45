import type {
  CommonActivity as Activity,
  Award,
  Cost,
  CommonActivityItem as Item,
  Rows,
} from '../src/Modules/Config/Tables';
import { items, pictured, range } from './make';

const allYear = [1, 1, 12, 31];

/** Kinds within a page of the activity screens. */
const party = 201;
const chargeByTotal = 301;
const chargeByDay = 302;
const centre = 303;
const weekendCharge = 401;
const weekendParty = 402;
const weekendLogin = 403;
const collection = 404;

const activity = (
  id: number,
  title: string,
  page: Activity['page'],
  inPageType: number,
  item_list: number[],
): Activity => ({
  ...pictured('CommonActivity', { id }, 'icon', 'img'),
  title,
  page,
  inPageType,
  item_list,
  show_time: page > 2 ? allYear : [0, 21],
  level_type: page > 2 ? 2 : 0,
});

export const CommonActivity: Rows<'CommonActivity'> = [
  activity(101, '嗨翻派对', 2, party, range(800, 812)),
  activity(201, '累充福利', 3, chargeByTotal, range(20101, 20105)),
  activity(202, '每日充值', 3, chargeByDay, range(20201, 20204)),
  activity(303, '直播狂欢', 1, centre, range(30301, 30303)),
  activity(401, '天天充值', 4, weekendCharge, range(40101, 40104)),
  activity(402, '本周派对', 4, weekendParty, range(40800, 40812)),
  activity(403, '登录好礼', 4, weekendLogin, range(40301, 40303)),
  activity(404, '全服集星', 4, collection, []),
  activity(501, '七日积分', 1, centre, range(50101, 50105)),
];

/** Only the activity centre fills in %%; elsewhere the title stands as it is. */
type Line = [title: string, need: number, awards: Award[] | number, link?: number];

/** The items of an activity in order; a number as award means points. */
const lines = (first: number, show: Item['show'], list: Line[]): Item[] =>
  list.map(([title, need, awards, link_id = 0], index) => {
    const finish_type = typeof awards === 'number' ? 2 : 1;
    return { id: first + index, finish_type, sort: index + 1, show, need, title, awards, link_id };
  });

const partyPrizes: [points: number, ...goods: Award[]][] = [
  [50, items(1001006, 2)],
  [120, items(1010001, 2), items(1051001, 3)],
  [200, items(1002401, 5), items(1071001, 2)],
  [320, items(1010001, 5), items(1000005, 10)],
  [480, items(1010013, 5), items(1002402, 3)],
  [700, items(1010013, 10), items(1070003, 1)],
];

/** First the sum of the points, then what they bring, then what brings them each day. */
const partyLines: Line[] = [
  ['嗨点', 0, []],
  ...partyPrizes.map(([need, ...goods], step): Line => [`嗨点达到${need}`, need, [[1, 30 * (step + 1)], ...goods]]),
  ['每日登录', 1, 10, 17],
  ['挑战关卡', 5, 30, 3],
  ['赠送礼物', 10, 30, 22],
  ['直播活动', 2, 40, 23],
  ['串门', 2, 20, 16],
  ['升级朋友', 1, 20, 5],
];

export const CommonActivityItem: Rows<'CommonActivityItem'> = [
  ...lines(800, 1, partyLines),
  ...lines(
    20101,
    2,
    [60, 300, 980, 1980, 3280].map((need, index) => [
      `累计充值${need}钻石`,
      need,
      [[1, need / 2], items(1010013, 5 * (index + 1))],
      1,
    ]),
  ),
  ...lines(
    20201,
    2,
    [60, 300, 680, 1980].map((need, index) => [
      `今日充值${need}钻石`,
      need,
      [[1, need / 3], items(1010001, index + 1)],
      1,
    ]),
  ),
  ...lines(30301, 1, [
    ['直播间收到%%份礼物', 50, [[1, 30], items(1071001, 2), items(1051001, 3)], 22],
    ['完成%%次直播活动', 5, [[1, 50], items(1001006, 2), items(1002401, 5)], 23],
    ['挑战关卡获胜%%次', 10, [[1, 80], items(1010001, 3), items(1051002, 2)], 3],
  ]),
  ...lines(
    40101,
    2,
    [6, 30, 98, 198].map((need, index) => [`今日充值${need}元`, need, [items(1010013, 5 * (index + 1))], 1]),
  ),
  ...lines(40800, 1, partyLines),
  ...lines(
    40301,
    1,
    [1, 2, 3].map(need => [`本周登录${need}天`, need, [[1, 30 * need], items(1001006, need)]]),
  ),
  ...lines(
    50101,
    2,
    [300, 600, 900, 1200, 1500].map((need, index) => ['七日积分达到%%', need, [[1, 50 * (index + 1)]], 77]),
  ),
];

/** Lower and upper bound of each band; together they hold every level. */
const levelBands: [above: number, upTo: number][] = [
  [0, 30],
  [30, 60],
  [60, 300],
];

/** By activity: the goods that come with its diamonds. The second grows with the level. */
const gifts: Record<number, [number, number]> = {
  201: [1071002, 1010013],
  202: [1051003, 1010001],
  401: [1002402, 1010013],
  402: [1001006, 1010001],
  403: [1001006, 1051002],
};

/** What the items of the week's activities bring, by level. */
export const WeekAct_RechargeItems: Rows<'WeekAct_RechargeItems'> = CommonActivity.filter(
  ({ page }) => page > 2,
).flatMap(({ id: actID, item_list }) =>
  CommonActivityItem.filter(({ id, finish_type, need }) => finish_type === 1 && need && item_list.includes(id)).flatMap(
    (item, step) =>
      levelBands.map((roleLv, band) => ({
        actID,
        actItemID: item.id,
        roleLv,
        items: [
          [1, 1, 50 * (step + 1)],
          items(gifts[actID][0], step + 1),
          items(gifts[actID][1], step + band + 1),
        ] as Cost[],
      })),
  ),
);

export const WeekAct_WholeCollect: Rows<'WeekAct_WholeCollect'> = levelBands.map((lv, band) => ({
  actID: 404,
  lv,
  commitItem: [1090041, 2],
  items: [
    items(1001006, 2),
    items(1000004, 5),
    items(1051002, 2),
    items(1071001, 2),
    items(1010001, band + 1),
    items(1010013, 5),
  ] as Cost[],
  personMaxVal: 100,
  serverMaxVal: 100_000,
  personSliderVals: [20, 20, 20, 20, 20],
  serverSliderVals: [20_000, 20_000, 20_000, 20_000, 20_000],
  personSliderItems: [1001006, 1051002, 1000005, 1010001, 1010013],
  serverSliderItems: [1071001, 1001006, 1010001, 1010013, 1071002],
}));

/** The board of the cruise; 0 is the goal. */
const cruise = [1010001, 1001006, 1051001, 1071001, 1002401, 1001001, 1060001, 1002501, 1031001, 1032007];

export const WeekAct_CruiseItems: Rows<'WeekAct_CruiseItems'> = range(0, 19).map(id => ({
  id,
  typeID: id ? cruise[1 + (id % (cruise.length - 1))] : cruise[0],
  getType: id % 5 ? 1 : 2,
}));
