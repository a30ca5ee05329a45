import type { global as Global, Rows } from '../src/Modules/Config/Tables';
import { each, items, range } from './make';
import { energyPerMeal } from './welfare';

/** Short numbered lines. */
const rules = (...lines: string[]) => lines.map((line, index) => `${index + 1}. ${line}`).join('\n');

const huntRules = (key: string, minimum: string) =>
  rules(
    '购买金币，即送相应次数的寻宝。',
    `也可消耗1把${key}，免费寻宝1次。`,
    minimum,
    '累计寻宝100次，可领取一次限定奖励。',
    '寻宝积分与粉尘通用，可在积分商店兑换奖励。',
  );

const tiers = (...groups: number[][]) => groups.map(ids => ids.join('#'));
const [allR, allSR, allSSR] = tiers([2001, 2002], [2003, 2004], [2005, 2006, 2007, 2008]);
const [recruitR, recruitSR, recruitSSR] = tiers([2001, 2002], [2003, 2004], [2005, 2006]);
const [huntSR, huntSSR, huntSP] = tiers([2003, 2004], [2005, 2006], [2007, 2008]);

const common: Record<number, unknown> = {
  // Energy, levels and the city
  6: 120, // energy that returns by itself, at most
  22: [1, 0.6, 0.3], // how far the city's front (always 1), middle and back scroll
  48: [], // levels without a pop-up
  60: [1, 3, 5], // levels; the second opens the task bar of the orders, the third the buttons at the bottom
  101: 3, // seconds for which a front page can't be closed
  103: 1, // stretches the attacks of a stage's fight
  112: 4, // seconds for which a banner shows
  128: 12, // from this level on the login leads to the city
  159: 10000, // ms for which new goods are offered for use
  165: 15, // the level that offers the first recharge
  168: `获得${energyPerMeal}点体力`,
  169: 800, // ms in which a rise of the fight point is counted up
  178: 3, // VIP level that can skip fights
  179: 5, // seconds until a stage's fight begins by itself
  181: 10, // seconds until its result closes by itself
  188: 20, // from this level on whoever lags behind the world earns more
  193: 10, // level for the world's chat
  194: 15, // level for worshipping in the rankings
  207: 30,

  // Shops and recycling
  8: 7200, // seconds until the dust shop has a free refresh
  9: 5, // so many of them are saved up
  10: 20, // bound diamonds for any other
  16: 100, // so many fragments of the qualities in the next row light the red point of the recycling
  17: '2,3',
  172: '上架成功，可在「我的出售」查看',

  // Streamers and recruiting
  12: 80, // ms in which the bar of a level fills
  25: 1002423, // resets the talents
  93: 10, // from this level on ten levels can be bought at once
  80: rules(
    '使用招聘券或绑钻，可招到一位主播或获得碎片。',
    '重复的主播会自动转换为碎片。',
    '每招聘十次，必得一位SR及以上主播。',
    '每天都有免费招聘的机会。',
  ),
  81: rules(
    '使用猎头券或钻石，可邀请当红主播加盟。',
    '每猎聘十次，必得一位SSR及以上主播。',
    '重复的主播会自动转换为碎片，碎片可用于升星。',
  ),
  94: allR,
  95: allSR,
  96: allSSR,
  106: recruitR,
  107: recruitSR,
  108: recruitSSR,
  109: huntSR,
  110: huntSSR,
  111: huntSP,
  239: rules(
    '每个部门有六个岗位，部门等级越高，开放的岗位越多。',
    '只有擅长该部门的朋友才能上岗，上级岗位有人之后才能任命下级。',
    '上岗的朋友按管理等级提供属性加成，靠后开放的岗位对管理等级有要求。',
    '有羁绊的朋友在同一部门上岗，会带来额外属性。',
  ),

  // Soul mates
  49: 10, // spirit for dates, at most
  50: 1, // whether locked skills show
  67: '#ff7a1a', // the colour of what a new skill adds

  // Random gifts and the gift ranking
  69: 600, // seconds between two chances of a random gift
  70: 0.2, // the chance
  71: 3, // gifts a day
  72: 1,
  79: 20, // level
  240: rules(
    '每周一零点重新计算。',
    '玫瑰花、跑车、星光城堡各有一张榜，按收到的数量排名。',
    '周日二十四点结算，按最好的一个名次通过邮件发奖。',
  ),

  // Equipment
  135: rules('选择想要的设备，放入同阶的橙色设备作为材料。', '材料齐全后必定成功。', '红色设备可继续合成更高星级。'),
  141: 1, // levels of upkeep for each level of the role
  142: rules(
    '消耗保养喷剂提升部位的保养等级。',
    '保养等级跟随部位，更换设备不会丢失。',
    '保养等级上限随角色等级提高。',
  ),
  149: 3, // chips that make one of the next level
  151: 3, // stars, at most
  157: rules('消耗精炼石提升部位的精炼等级。', '软件精炼还需要软件补丁。', '部分精炼等级要求设备达到一定阶数。'),
  158: '优先消耗背包中的芯片',
  167: 500, // ms of a long press
  171: '红色一星及以上的软件才能升星',
  195: 500, // the same for cars and yachts

  // Guild
  140: 10, // the level for applicants that a guild is offered
  144: '仓库已满时，将自动销毁评分最低的设备',
  145: 1, // stage from which the storehouse takes equipment
  146: 0, // stars that a piece of that very stage needs
  150: 100, // places in the storehouse
  189: 259200, // seconds of absence after which a leader can be impeached
  190: '会长近期在线，不能弹劾',

  // Orders
  51: [1, 0.5, 0.5, 0.5],
  52: [0.5, 1, 0.5, 0.5],
  53: [0.5, 0.5, 1, 0.5],
  54: [0.5, 0.5, 0.5, 1],
  59: 1000,
  91: '有新的订单来了，快去看看！',
  92: [1, 2, 3, 4],
  97: 5,
  98: 300,
  99: 86,
  100: 10,
  113: 3000,
  117: 3000,
  136: '自动点击',
  137: '小助理会替你一直点，一直点。',
  160: 30000,
  161: [1, 10],
  162: 5,
  163: 0.1,
  164: 30,
  170: 20,
  176: 10,
  187: 3,

  // Treasure hunt and lottery
  124: huntRules('青铜钥匙', '寻宝满10、30、60次，各得一份保底奖励。'),
  155: huntRules('白银钥匙', '每寻宝50次，必得星空灯。'),
  220: huntRules('黄金钥匙', '每寻宝50次，必得万能碎片。'),
  130: [1002015, 1002504, 1032011, 1060003],
  131: [1010001, 1000007],
  132: [1002503, 1002014, 1071002, 1032010, 1001002, 1090023],
  133: [1002501, 1002424],
  134: [1002015, 1002504, 1032011, 1060003, 1010001, 1000007],
  147: rules(
    '选择你看好的生肖，每期每个生肖限购一张。',
    '同一期买得越多，下一张的价格越高。',
    '开奖前<#c81e0c>30分钟</>停止购买。',
    '每期开出<#c81e0c>特等奖</>和一、二、三等奖。',
    '买中开出的生肖，即可领取对应奖金。',
    '本期签语里，也许藏着中奖的生肖。',
  ),

  // Business contest
  192: 10000,
  196: [30, 60, 10, 60],
  197: 0,
  198: 3000,
  199: [6, 20, 0, 0],
  200: 10,
  201: [1, 2, 3, 5],
  202: [
    [[2, 1000]],
    [[2, 3000]],
    [
      [2, 5000],
      [27, 5],
    ],
    [
      [2, 10000],
      [27, 10],
      [28, 20],
    ],
  ],
  203: 'res/Image/Common/contest_award.png',
  204: 8000,
  205: '商海争霸',
  206: rules('每周六晚八点开始，共五轮。', '每轮随机匹配一位对手。', '连胜越多，积分越高。'),
  208: '道具商店',
  209: rules('使用商战勋章兑换道具。', '道具只在本场比赛内有效。'),
  210: 2,
  217: 1800000,
  218: 5,
  219: '现在退出将失去本场积分，确定退出吗？',
  221: '选择一个策略',

  // Wealth gods
  212: rules(
    '供齐五件宝物，即可激活财神的庇护。',
    '每位激活的财神需要一条护佑锦鲤。',
    '召回庇护后，锦鲤可以留给别的财神。',
  ),
  213: rules('消耗多件品质、星级相同的宝物，合成一件更好的宝物。', '提升品质时还需要聚财符。'),
  214: [[5, 5]],
  215: '材料中有稀有宝物，确定继续吗？',
  216: 0.1,
  227: rules('消耗财晶或闲置的宝物，提升宝物的等级。', '使用钻石可让经验翻倍，强化过的材料不会翻倍。'),

  // Activities
  223: '累计充值{0}钻石',
  224: '当日充值{0}钻石',
  225: '幸运巡游',
  226: rules('掷出骰子，向终点前进。', '停在礼物格上即可领取奖励。', '到达终点可获得终极大奖。'),
  234: 501,
  235: 50105,
  236: [501, 501, 501, 501, 501, 501, 501],
  237: '全服集星',
  238: rules('收集星光碎屑，点亮全服的星图。', '个人与全服进度达到节点后均可领奖。', '缺少的碎屑可用钻石代替。'),
};

export const Common: Rows<'Common'> = Object.entries(common).map(([id, value]) => ({
  id: Number(id),
  Value: typeof value === 'string' ? value : JSON.stringify(value),
}));

const number = (id: number, global_number: number): Global => ({ id, global_number });
const text = (id: number, global_string: string): Global => ({ id, global_string });
const any = (id: number, global_any: unknown): Global => ({ id, global_any });

const firstRecharge = [
  [15, 2005, 1],
  [2, 50000],
  [10, 1080115, 1],
];

const firePower = [100, 300, 600, 1000, 1500];
/** What each chest holds. Only the first of it shows before, so that the lucky bag is a surprise. */
const firePowerAwards = [
  [[2, 5000], items(3008, 1)],
  [items(1071001, 1)],
  [[1, 20]],
  [items(1010013, 2)],
  [items(1010015, 2)],
];
/** The goods in each box of the seven days. Their bar is full at 1500 points. */
const sevenDays = [
  [1001006, 3],
  [1010001, 3],
  [1002402, 5],
  [1010013, 10],
  [1070002, 1],
];

export const global: Rows<'global'> = [
  number(1, 4), // free tries a day at the claw machine
  any(11, firstRecharge),
  any(12, firstRecharge),
  number(16, 50), // friends, at most

  // Battles and contests
  number(122, 30000), // ms of a popularity battle
  number(131, 600), // ms between two viewers' deeds: for whoever leads …
  number(132, 1200), // … trails …
  number(133, 800), // … or is level
  any(134, [80, 20]),
  any(136, [
    [3001, 1],
    [3002, 9],
    [3003, 1],
  ]),
  number(143, 700),
  number(144, 1100), // the same in contests
  any(145, [80, 20]),
  any(146, [
    [3001, 5],
    [3002, 3],
    [3004, 1],
  ]),
  text(
    147,
    rules(
      '每天可参加三次，单人或组队均可；每场赛事每次开赛只能赢一次。',
      '在时限内达到目标热度即获胜，技能可以带动观众。',
      '用时越短排名越高，前十名另有排名奖励。',
    ),
  ),
  text(
    148,
    rules(
      '不消耗次数，每次开赛可完成一次。',
      '组队时热度合并计算，双方确认后开赛。',
      '任何一方中途退出，比赛都会结束；离线的一方由队友接着比。',
    ),
  ),
  text(
    149,
    rules('全天开放，只能单人挑战，每天三次。', '在时限内达到目标热度即获胜。', '每天首次获胜时，按排名发放奖励。'),
  ),
  any(150, [
    [3002, 5],
    [3004, 3],
    [3003, 2],
  ]),

  // Cars, wealth gods, training
  any(201, [
    [1060001, 10],
    [1060002, 50],
    [1060003, 200],
  ]),
  any(202, [
    [1, 201],
    [5, 202],
    [10, 203],
  ]),
  any(203, [[101, 104, 106]]),
  any(223, [
    [1090021, 10],
    [1090022, 100],
  ]),
  any(231, range(1, 6)),
  any(232, ['', '', 'VIP2', 'VIP3', 'VIP5', 'VIP7']),
  any(241, [
    [1, 3002],
    [2, 3005],
    [3, 3007],
  ]),

  // Refreshing of equipment with 0 to 4 locks
  ...[0, 20, 40, 60, 80].map((diamonds, locks) => ({
    id: 301 + locks,
    global_number: diamonds,
    global_any: [items(1002424, locks + 1)],
  })),
  any(306, [[1, 3, 4, 5]]),
  number(310, 45000),
  any(311, [...each([1, 2, 3, 4, 5, 6], 500), [111, 5], [112, 5]]),
  any(332, [1, 1, 2, 2, 3, 3, 4, 4]),
  text(
    341,
    rules(
      '每个部位最多可镶嵌六枚芯片。',
      '三枚同级芯片升为高一级，低级芯片按价值折算，不足的部分用绑钻补齐。',
      '被替换的芯片会回到背包。',
    ),
  ),

  // Live room
  number(401, 15), // seconds between two speech bubbles
  number(403, 3), // invitations a day
  number(405, 10), // diamonds for a line in another's room
  number(414, 20), // seconds between two reactions of the streamer, less one
  text(424, '快来我的直播间聊天'),
  text(434, '来我的直播间送礼物'),
  text(
    456,
    rules(
      '每晚19:00至23:00，每位主播可开启一场。',
      '活动持续5分钟，期间直播间收益翻倍。',
      '观众的弹幕和礼物会累积活跃度。',
      '活跃度达到档位后，主播可以为全场发放宝箱。',
      '去别人的派对，每档宝箱每天可以领一次。',
    ),
  ),
  ...firePower.map((score, tier) => ({ id: 461 + tier, global_number: score, global_any: firePowerAwards[tier] })),
  any(471, [
    [1, 3],
    [2, 3],
    [11, 2],
    [12, 2],
  ]),
  text(472, '带动观众刷起弹幕，直播间热闹起来'),
  text(473, '吸引观众送出更多礼物，收进礼物箱'),
  text(474, '全场齐声应援，比赛热度上升'),
  text(475, '掀起一场礼物雨，比赛热度大幅上升'),

  // Guild and billboards
  number(503, 3), // the day of the server from which on 公会踢馆 is held
  text(
    504,
    rules('每天签到可为公会增加经验。', '公会等级越高，成员属性加成越多。', '会长退出后，由职位最高的成员接任。'),
  ),
  text(
    505,
    rules(
      '开服第三天起，每天六点至二十四点开放，公会至少需要五名成员。',
      '每位守擂成员只能挑战一次，获胜可增加三点公会进度。',
      '进度达标后每位成员都能领取宝箱，会长另有奖励。',
      '首次挑战之前可以刷新对手，进度每天零点重置。',
    ),
  ),
  number(512, 10), // recommendation cards, at most
  any(513, [[1, 20]]), // the price of one
  number(514, 5), // seconds for which the city's billboard shows a slot
  text(
    515,
    rules(
      '使用推荐卡挑战当前占领者，推荐卡每30分钟恢复1张。',
      '占领期间持续获得收益，达到上限后不再增加，记得领取。',
      '每人只能占领一个推荐位，占领后有10分钟保护时间。',
      '推荐位被夺走时，未领取的收益损失20%。',
    ),
  ),
  ...[516, 517, 518].map(id => text(id, `res/Image/global/global_string_${id}.jpg`)),

  // Seven-day goals
  ...sevenDays.map((goods, box) => ({
    id: 521 + box,
    global_number: 300 * (box + 1),
    global_any: [
      [1, 50 * (box + 1)],
      [2, 20_000 * (box + 1)],
      [10, ...goods],
    ],
  })),
  number(526, 7), // how many days they last
];
