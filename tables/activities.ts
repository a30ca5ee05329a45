import type {
  CommonActivity as Activity,
  Award,
  Cost,
  CommonActivityItem as Item,
  Rows,
} from '../src/Modules/Config/Tables';
import { items, picture, pictured, range } from './make';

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
  show_time: page > 2 ? allYear : [0, 365],
  level_type: page > 2 ? 2 : 0,
});

export const CommonActivity: Rows<'CommonActivity'> = [
  activity(101, '嗨翻派对', 2, party, range(801, 806)),
  activity(201, '累充福利', 3, chargeByTotal, range(20101, 20104)),
  activity(202, '每日充值', 3, chargeByDay, range(20201, 20203)),
  activity(303, '直播狂欢', 1, centre, range(30301, 30303)),
  activity(401, '周末充值', 4, weekendCharge, range(40101, 40103)),
  activity(402, '周末派对', 4, weekendParty, range(40801, 40806)),
  activity(403, '周末登录', 4, weekendLogin, range(40301, 40303)),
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

/** First the sum of the points, then what they bring, then what brings them. */
const partyLines: Line[] = [
  ['嗨点', 100, []],
  ['嗨点达到30', 30, [[1, 30], items(1001006, 2)]],
  ['嗨点达到60', 60, [[1, 60], items(1010001, 2)]],
  ['嗨点达到100', 100, [[1, 100], items(1010013, 5)]],
  ['挑战关卡5次', 5, 30, 3],
  ['赠送礼物10个', 10, 30, 22],
  ['完成直播活动2次', 2, 40, 23],
];

/** Awards of the activity centre are pairs of goods and count. */
const centreAward = (id: number, count: number): Award[] => [[id, count]];

export const CommonActivityItem: Rows<'CommonActivityItem'> = [
  ...lines(800, 1, partyLines),
  ...lines(
    20101,
    2,
    [60, 300, 980, 1980].map((need, index) => [
      `累计充值${need}钻石`,
      need,
      [[1, need / 2], items(1010013, 5 * (index + 1))],
      1,
    ]),
  ),
  ...lines(
    20201,
    2,
    [60, 300, 680].map((need, index) => [`今日充值${need}钻石`, need, [[1, need / 3], items(1010001, index + 1)], 1]),
  ),
  ...lines(30301, 1, [
    ['直播间收到%%个礼物', 50, centreAward(1071001, 2), 22],
    ['完成%%次直播活动', 5, centreAward(1001006, 2), 23],
    ['招募%%次', 10, centreAward(1010001, 3), 6],
  ]),
  ...lines(
    40101,
    2,
    [6, 30, 98].map((need, index) => [`今日充值${need}元`, need, [items(1010013, 5 * (index + 1))], 1]),
  ),
  ...lines(40800, 1, partyLines),
  ...lines(
    40301,
    1,
    [1, 2, 3].map(need => [`周末登录${need}天`, need, [[1, 30 * need], items(1001006, need)]]),
  ),
  ...lines(
    50101,
    2,
    [20, 50, 90, 140, 200].map((need, index) => ['七日积分达到%%', need, centreAward(1, 50 * (index + 1)), 77]),
  ),
];

/** Lower and upper bound of each band; together they hold every level. */
const levelBands: [above: number, upTo: number][] = [
  [0, 30],
  [30, 60],
  [60, 300],
];

/** What the items of the week's activities bring, by level. */
export const WeekAct_RechargeItems: Rows<'WeekAct_RechargeItems'> = CommonActivity.filter(
  ({ page }) => page > 2,
).flatMap(({ id: actID, item_list }) =>
  CommonActivityItem.filter(({ id, finish_type }) => finish_type === 1 && item_list.includes(id)).flatMap(
    (item, step) =>
      levelBands.map((roleLv, band) => ({
        actID,
        actItemID: item.id,
        roleLv,
        items: [[1, 1, 50 * (step + 1)], items(1001006, step + 1), items(1010001, band + 1)] as Cost[],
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
const cruise = [1001002, 1001006, 1051001, 1071001, 1002401, 1001001, 1060001, 1002501, 1031001, 1032007];

export const WeekAct_CruiseItems: Rows<'WeekAct_CruiseItems'> = range(0, 19).map(id => ({
  id,
  typeID: id ? cruise[1 + (id % (cruise.length - 1))] : cruise[0],
  getType: id % 5 ? 1 : 2,
}));

type Goal = [text: string, need: number, link: number];

/** Two lines of goals a day, besides the daily welfare. */
const days: { names: [string, string]; goals: [Goal[], Goal[]] }[] = [
  {
    names: ['初试啼声', '步步高升'],
    goals: [
      [
        ['通关关卡「第一次开播」', 1, 3],
        ['通关关卡「签约考核」', 1, 3],
        ['累计挑战关卡10次', 10, 3],
      ],
      [
        ['角色达到5级', 5, 17],
        ['角色达到10级', 10, 17],
        ['角色达到15级', 15, 17],
      ],
    ],
  },
  {
    names: ['招兵买马', '朋友升级'],
    goals: [
      [
        ['招募1次', 1, 6],
        ['招募10次', 10, 6],
        ['拥有4位朋友', 4, 6],
      ],
      [
        ['任意朋友达到10级', 10, 5],
        ['任意朋友达到20级', 20, 5],
        ['朋友总等级达到60级', 60, 5],
      ],
    ],
  },
  {
    names: ['人靠衣装', '直播间改造'],
    goals: [
      [
        ['激活1件时装', 1, 9],
        ['任意时装达到1星', 1, 9],
        ['激活2件时装', 2, 9],
      ],
      [
        ['直播间达到3级', 3, 22],
        ['激活5件装扮', 5, 21],
        ['直播间达到5级', 5, 22],
      ],
    ],
  },
  {
    names: ['设备升级', '精心保养'],
    goals: [
      [
        ['穿戴6件设备', 6, 10],
        ['穿戴2件橙色设备', 2, 10],
        ['合成1件红色设备', 1, 13],
      ],
      [
        ['保养总等级达到20', 20, 11],
        ['保养总等级达到60', 60, 11],
        ['芯片总等级达到10', 10, 12],
      ],
    ],
  },
  {
    names: ['香车配主播', '日进斗金'],
    goals: [
      [
        ['豪车达到3级', 3, 8],
        ['豪车达到5级', 5, 8],
        ['激活1款豪车外观', 1, 8],
      ],
      [
        ['累计获得10万金币', 100_000, 22],
        ['累计获得50万金币', 500_000, 22],
        ['晋升到人气主播', 4, 33],
      ],
    ],
  },
  {
    names: ['心有所属', '好事成双'],
    goals: [
      [
        ['结识1位知己', 1, 7],
        ['知己好感达到3级', 3, 7],
        ['知己好感达到5级', 5, 7],
      ],
      [
        ['赠送10份礼物', 10, 7],
        ['约会5次', 5, 7],
        ['满足1个心愿', 1, 7],
      ],
    ],
  },
  {
    names: ['巅峰对决', '星光闪耀'],
    goals: [
      [
        ['参加赛事3次', 3, 30],
        ['参加赛事10次', 10, 30],
        ['占领1个推荐位', 1, 28],
      ],
      [
        ['人气达到5万', 50_000, 5],
        ['人气达到10万', 100_000, 5],
        ['人气达到20万', 200_000, 5],
      ],
    ],
  },
];

const welfare: Goal[] = [
  ['登录游戏', 1, 0],
  ['活跃度达到60', 60, 17],
  ['累计充值60钻石', 60, 1],
];

const groups = days.map(({ goals }) => [welfare, ...goals]);
const group = (day: number, index: number) => range(100 * day + 3 * index + 1, 100 * day + 3 * index + 3);

export const target_seven: Rows<'target_seven'> = days.map(({ names }, index) => {
  const id = index + 1;
  return {
    id,
    welfare_task: group(id, 0),
    target_task_1: group(id, 1),
    target_task_2: group(id, 2),
    shop_id: range(2001 + 10 * id, 2003 + 10 * id),
    target_name_1: names[0],
    target_name_2: names[1],
    icon: picture('target_seven', 'icon', id),
  };
});

export const task_seven: Rows<'task_seven'> = groups.flatMap((lists, day) =>
  lists.flat().map(([des, need, goTo], index) => {
    const awards: Cost[] = [[7, 7, 2 + (index % 3)], [1, 1, 10 + 5 * (index % 3)], items(1001006, 1 + (index % 3))];
    return { id: 100 * (day + 1) + index + 1, des, need, awards_boy: awards, awards_girl: awards, goTo };
  }),
);

export const SevenDay: Rows<'SevenDay'> = range(1, 5).map(typeId => ({
  typeId,
  cfg_party_item: 50100 + typeId,
  score: 40 * typeId,
  awards: [[1, 50 * typeId]],
}));

const achievements: Record<1 | 2 | 3 | 4, [name: string, desc: string, need: number][]> = {
  1: [
    ['初出茅庐', '角色达到<#ff7a1a>10</>级', 10],
    ['小有名气', '角色达到<#ff7a1a>30</>级', 30],
    ['名满全城', '角色达到<#ff7a1a>60</>级', 60],
  ],
  2: [
    ['三五好友', '拥有<#ff7a1a>3</>位朋友', 3],
    ['高朋满座', '拥有<#ff7a1a>6</>位朋友', 6],
    ['群星荟萃', '拥有<#ff7a1a>8</>位朋友', 8],
  ],
  3: [
    ['第一盏灯', '通关第<#ff7a1a>1</>章', 5],
    ['半城灯火', '通关第<#ff7a1a>2</>章', 10],
    ['满城星光', '通关第<#ff7a1a>3</>章', 15],
  ],
  4: [
    ['礼轻情意重', '累计送出<#ff7a1a>10</>份礼物', 10],
    ['大方的老板', '累计送出<#ff7a1a>100</>份礼物', 100],
    ['全城最靓的仔', '累计送出<#ff7a1a>1000</>份礼物', 1000],
  ],
};

export const goal: Rows<'goal'> = ([1, 2, 3, 4] as const).flatMap(type =>
  achievements[type].map(([name, desc, need], index) => ({
    id: 100 * type + index + 1,
    type,
    name,
    desc,
    need,
    awards: [
      [1, 30 * (index + 1)],
      [2, 10_000 * (index + 1)],
    ] as Award[],
  })),
);
