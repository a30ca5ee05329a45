import type { Award, mission as Mission, Rows } from '../src/Modules/Config/Tables';
import { plainPiece } from './equipment';
import { items, pictured, range } from './make';
import { checkpoint } from './stages';

const common = { level: 1, specialPercent: 0, live: 0, isNew: 0 } as const;

const task = (
  id: number,
  more: Omit<Mission, 'id' | 'level' | 'specialPercent' | 'live' | 'isNew'> & Partial<Mission>,
) => ({
  ...common,
  id,
  ...more,
});

const sameFor = (awards: Award[]) => ({ awards_boy: awards, awards_girl: awards });

const gold = (amount: number): Award => [2, amount];
const exp = (amount: number): Award => [8, amount];
const diamonds = (amount: number): Award => [1, amount];

/** The line that leads a new player through the story, stage by stage. A part is a piece of equipment for it. */
const story: [stage: number, des: string, awards: Award[], part?: number][] = [
  [1001, '和林夏一起，迎来营业的第一天。', [diamonds(20), gold(2000), exp(100)]],
  [1002, '深呼吸，对着镜头笑一个。', [diamonds(10), gold(1000)]],
  [1003, '把房东王姨逗笑。', [diamonds(10), gold(1500)]],
  [1004, '让“懂王”心服口服。', [diamonds(10), gold(2000), items(1001006, 1)]],
  [1005, '招募小雨、帮她升级，让考官秦姐点一次头。', [diamonds(30), gold(5000)], 1],
  [2001, '在全城新人里脱颖而出。', [diamonds(20), gold(6000)], 2],
  [2002, '找回那支麦克风。', [diamonds(20), exp(4200), items(1010010, 10)], 3],
  [2003, '和百万主播夜莺比一比。', [diamonds(25), gold(8000), items(1000004, 5)], 4],
  [2004, '找金鲨传媒要个说法。', [diamonds(30), gold(10_000), items(1010011, 20)], 5],
  [2005, '喝完长老们的那杯茶。', [diamonds(50), gold(15_000), items(1000005, 10)], 6],
  [3001, '陪小雨接完最后一通来电。', [diamonds(40), exp(15_000), items(1010009, 30)]],
  [3002, '五千位粉丝，一位都不能冷落。', [diamonds(40), gold(30_000), items(1010013, 30)]],
  [3003, '替小雨讨回她的歌。', [diamonds(50), gold(40_000), items(1000006, 15)]],
  [3004, '点亮整座城市。', [diamonds(60), gold(50_000), items(1010001, 10)]],
  [3005, '星光没有终点，去红毯的尽头看看。', [diamonds(100), gold(100_000), items(1010016, 40)]],
];

const mainLine = story.map(([stage, des, awards, part], index) => {
  const name = `通关「${checkpoint.find(({ id }) => id === stage)?.stageName}」`;
  const awardsOf = (sex: 1 | 2): Award[] => (part ? [...awards, [21, plainPiece(sex, part), 1]] : awards);
  const shown = { type: 4, show_type: 3, isNew: 1, specialPercent: 1 } as const;
  return task(1001 + index, { ...shown, name, des, goTo: stage, awards_boy: awardsOf(1), awards_girl: awardsOf(2) });
});

const daily: [name: string, des: string, link: number, live: number, times: number][] = [
  ['登录游戏', '推开门，跟大家说声早。', 0, 10, 1],
  ['挑战关卡', '挑战任意关卡5次。', 3, 30, 5],
  ['升级朋友', '提升任意朋友的等级3次。', 5, 20, 3],
  ['赠送礼物', '在直播间赠送10份礼物。', 22, 30, 10],
  ['公会签到', '去公会露个脸。', 15, 20, 1],
  ['世界发言', '在世界频道说一句话。', 0, 10, 1],
];

export const mission: Rows<'mission'> = [
  ...mainLine,
  ...daily
    .map(([name, des, goTo, live, times]) => ({ name, des, goTo, live, specialPercent: times > 1 ? 0 : 1 }))
    .map((more, index) =>
      task(1101 + index, {
        type: 1,
        show_type: 1,
        ...more,
        ...sameFor([
          [4, more.live],
          [8, 10 * more.live],
        ]),
      }),
    ),
  task(1111, {
    type: 2,
    show_type: 2,
    level: 18,
    name: '公会踢馆',
    des: '每晚八点，为公会出一份力。',
    goTo: 15,
    live: 20,
    specialPercent: -1,
    ...sameFor([
      [4, 20],
      [1, 20],
    ]),
  }),
  task(1113, {
    type: 2,
    show_type: 2,
    level: 20,
    name: '每日答题',
    des: '每晚七点半，二十道题等你来答。',
    goTo: 18,
    live: 20,
    specialPercent: 1,
    ...sameFor([[4, 20], items(1002401, 2)]),
  }),
  task(1114, {
    type: 2,
    show_type: 2,
    level: 20,
    name: '黄金争霸赛',
    des: '21:00至21:30，热度翻倍，全城围观。',
    goTo: 30,
    live: 20,
    specialPercent: -1,
    ...sameFor([[4, 20], items(1002421, 1)]),
  }),
];

/** The bar is full at 150. */
export const active: Rows<'active'> = range(1, 5).map(id => ({
  id,
  value: 30 * id,
  awards: [[1, 10 * id], [2, 3000 * id], ...(id % 2 ? [items(1001006, 1)] : [items(1010001, id / 2)])],
}));

const week = (time: string, ...name: [string, string, string, string, string, string, string]) => ({ time, name });
const always = (time: string, name: string) => week(time, name, name, name, name, name, name, name);

export const activeCalendar: Rows<'activeCalendar'> = [
  always('10:00', '早间新秀赛'),
  always('12:00', '午餐体力'),
  always('17:00', '下午茶体力'),
  always('19:30', '每日答题'),
  week('20:00', '公会踢馆', '公会踢馆', '公会踢馆', '公会踢馆', '公会踢馆', '商海争霸', '公会踢馆'),
  always('21:00', '黄金争霸赛'),
  week('22:00', '夜宵体力', '夜宵体力', '夜宵体力', '夜宵体力', '夜宵体力', '夜宵体力', '周榜结算'),
];

/** The right answer stands first here; the table mixes them. */
const questions: [title: string, right: string, ...wrong: [string, string, string]][] = [
  ['「桃花潭水深千尺」的下一句是？', '不及汪伦送我情', '疑是银河落九天', '轻舟已过万重山', '唯见长江天际流'],
  ['一首标准的七言绝句共有多少个字？', '28', '20', '40', '56'],
  ['世界上面积最大的洋是？', '太平洋', '大西洋', '印度洋', '北冰洋'],
  ['钢琴一共有多少个琴键？', '88', '66', '76', '99'],
  ['光从太阳到达地球大约需要多久？', '8分钟', '8秒', '8小时', '8天'],
  ['《西游记》中，火眼金睛的是谁？', '孙悟空', '猪八戒', '沙悟净', '唐僧'],
  ['二十四节气中，哪一个最先到来？', '立春', '雨水', '惊蛰', '春分'],
  ['小提琴有几根弦？', '4根', '5根', '6根', '3根'],
  ['下列哪种动物是哺乳动物？', '鲸鱼', '鲨鱼', '企鹅', '海龟'],
  ['人体最大的器官是？', '皮肤', '肝脏', '肺', '大脑'],
  ['「长城」的东端起点之一，被称为「天下第一关」的是？', '山海关', '嘉峪关', '雁门关', '居庸关'],
  ['奥运五环中，没有下列哪种颜色？', '紫色', '黄色', '黑色', '绿色'],
  ['水的化学式是？', 'H₂O', 'CO₂', 'O₂', 'NaCl'],
  ['太阳系中体积最大的行星是？', '木星', '土星', '地球', '火星'],
  ['围棋棋盘上，横竖各有多少条线？', '19条', '15条', '17条', '21条'],
  ['「天府之国」通常指的是哪里？', '四川', '江苏', '广东', '陕西'],
  ['蜜蜂用什么方式告诉同伴花在哪里？', '跳舞', '唱歌', '写信', '发光'],
  ['《命运交响曲》的作者是？', '贝多芬', '莫扎特', '肖邦', '巴赫'],
  ['五子棋先连成几颗子获胜？', '5颗', '4颗', '6颗', '3颗'],
  ['一天有多少分钟？', '1440', '1240', '1640', '3600'],
  ['彩虹最外侧的颜色是？', '红色', '紫色', '蓝色', '黄色'],
  ['「但愿人长久」的下一句是？', '千里共婵娟', '把酒问青天', '低头思故乡', '明月几时有'],
  ['下列哪种乐器属于打击乐器？', '架子鼓', '长笛', '萨克斯', '大提琴'],
  ['星光直播的第一场直播，最初有几位观众？', '3位', '1位', '100位', '1001位'],
];

export const question_answer: Rows<'question_answer'> = questions.map(([title, right, ...wrong], index) => {
  const answer = (3 * index) % 4;
  return { id: index + 1, title, items: wrong.toSpliced(answer, 0, right), answer };
});

export const question_awards: Rows<'question_awards'> = [0, 300, 600, 800, 1000].map((score, index) => {
  const awards = [items(1002401, index + 1), items(1051001, index + 1)];
  return { id: index + 1, score, awards, show_awards: awards };
});

export const Share: Rows<'Share'> = [
  ['我的直播间只有三位观众，你来当第四位吗？', 'img_1'],
  ['停电了，但我们的直播没有停。', 'img_2'],
  ['老板，你的龟背竹又长新叶子了！', 'img_3'],
].map(([title, img], index) => ({ id: index + 1, title, img: `res/Image/Share/${img}.jpg` }));

/** All off: there is no panel behind them any more. */
export const ShareSetting: Rows<'ShareSetting'> = [1, 4, 6, 7].map(id => ({ id, Value: 0 }));

export const ShareAward: Rows<'ShareAward'> = range(1, 7).map(day => ({ day, num: 1, award: [[1, 10 * day]] }));

const groupShares: [id: number, itemNum: string, word: string][] = [
  [1, '金币', '分享到群，获得大量金币'],
  [4, '20', '分享到群，获得20绑钻'],
  [6, '1', '分享到群，获得1瓶体力'],
  [7, '2', '分享到群，获得2个万能碎片'],
  [8, '50', '邀请朋友一起点亮星光'],
];

export const GroupShare: Rows<'GroupShare'> = groupShares.map(([id, itemNum, word]) => ({
  ...pictured('GroupShare', { id }, 'titleImg', 'img', 'itemImg'),
  itemNum,
  word,
  pType: id,
}));
