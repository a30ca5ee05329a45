import type { Award, checkpoint as Checkpoint, Rows, XY } from '../src/Modules/Config/Tables';
import { good, items, pictured, tip } from './make';
import { expBetween, link } from './player';

/** The route on the map is the same in every chapter. */
const places: XY[] = [
  [490, 885],
  [225, 770],
  [500, 640],
  [215, 515],
  [430, 385],
];

const kinds = { fight: 1, boss: 1, story: 2, comic: 3 } as const;

type Stage = [name: string, level: number, kind: keyof typeof kinds, power: number, description: string];

const chapters: { name: string; stages: Stage[] }[] = [
  {
    name: '初入直播',
    stages: [
      ['初来乍到', 1, 'story', 0, '第一天上班，办公桌有四条腿，其中三条是自愿的。'],
      ['第一次开播', 1, 'fight', 300, '楼下的彩排老师说：镜头不会咬人，<#ff7a1a>先笑一个</>。'],
      ['房东来敲门', 2, 'fight', 450, '房租拖了半年。王姨抱着胳膊：要么交租，要么<#ff7a1a>逗我笑</>。'],
      ['毒舌观众', 4, 'fight', 650, '弹幕里来了一位「懂王」，句句扎心。用实力让他<#ff7a1a>打赏闭嘴</>！'],
      ['签约考核', 6, 'boss', 2000, '平台考官秦姐只给十分钟，<#ff7a1a>通过考核</>才能拿到正式牌照。'],
    ],
  },
  {
    name: '流量之争',
    stages: [
      ['新人挑战赛', 8, 'fight', 2800, '全城新人同台竞技，隔壁公司派出了他们的<#ff7a1a>秘密武器</>。'],
      ['消失的麦克风', 10, 'comic', 0, '开播前五分钟，麦克风不翼而飞。嫌疑人：来试镜的每一位。'],
      ['连麦对决', 10, 'fight', 12000, '百万主播发来连麦邀请，输的人要<#ff7a1a>当场唱儿歌</>。'],
      ['流量劫持', 13, 'fight', 40000, '首页推荐被人动了手脚。金鲨传媒，<#ff7a1a>出来说清楚</>！'],
      ['公会考核', 15, 'boss', 50000, '公会长老们正襟危坐，通过考核才算<#ff7a1a>在圈里站稳脚跟</>。'],
    ],
  },
  {
    name: '首播之夜',
    stages: [
      ['深夜电台', 18, 'story', 0, '凌晨两点，最后一通来电，电话那头很安静。'],
      ['荧光海洋', 19, 'fight', 80000, '五百根荧光棒终于派上用场，可来了<#ff7a1a>五千位粉丝</>。'],
      ['版权风波', 25, 'fight', 220000, '一封律师函送到公司：小雨的原创歌曲，被人<#ff7a1a>抢先注册</>了。'],
      ['首播之夜', 30, 'fight', 340000, '全网同步直播，灯光、音响、天气，<#ff7a1a>没有一样配合</>。'],
      ['星光大赏', 35, 'boss', 500000, '红毯尽头坐着卫冕冠军。今晚，<#ff7a1a>星光属于谁</>？'],
    ],
  },
];

/** Holds a piece of equipment that suits the role. */
const crate = 1002020;
const fragmentOf = {
  小雨: 1010009,
  阿凯: 1010010,
  糖糖: 1010011,
  老猫: 1010012,
  林夏: 1010013,
  苏沐: 1010014,
  墨白: 1010015,
};

/**
 * Whose fragments a fight drops: so many at the first win, and one at every later one. 小雨 can be recruited just before
 * the first boss. Stories pay through their main task, since they end without showing awards.
 */
const drops: Record<number, [streamer: keyof typeof fragmentOf, atFirst: number]> = {
  1002: ['小雨', 10],
  1003: ['小雨', 10],
  1004: ['小雨', 10],
  1005: ['阿凯', 10],
  2001: ['阿凯', 10],
  2003: ['糖糖', 30],
  2004: ['老猫', 30],
  2005: ['老猫', 20],
  3002: ['林夏', 50],
  3003: ['苏沐', 40],
  3004: ['苏沐', 40],
  3005: ['墨白', 60],
};

/** Up to the city, a first win pays the levels that the next task asks for. */
const levelsPaid: Record<number, [from: number, to: number]> = {
  1002: [1, 2],
  1003: [2, 4],
  1004: [4, 6],
  2001: [9, 10],
};

/** From here on, fights drop the badges for a friend's last stage. */
const finals = 3004;

function awardsOf(id: number, place: number, chapter: number, isBoss: boolean) {
  if (!drops[id]) return { firstAwardList: [], awardList: [] };
  const [streamer, atFirst] = drops[id];
  const fragments = (count: number) => items(fragmentOf[streamer], count);
  const badges = (count: number) => items(1000003 + chapter + (id < finals ? 0 : 1), count);
  const firstAwardList: Award[] = [
    [8, levelsPaid[id] ? expBetween(...levelsPaid[id]) : 100 * place],
    [2, 1000 * place],
    [1, isBoss ? 50 : 10],
    fragments(atFirst),
    isBoss ? items(crate, 1) : badges(2),
  ];
  return { firstAwardList, awardList: [fragments(1), badges(1), ...(isBoss ? [items(crate, 1)] : [])] };
}

export const checkpoint: Rows<'checkpoint'> = chapters.flatMap(({ name: chapterName, stages }, position) =>
  stages.map(([stageName, level, kind, power, descript], index): Checkpoint => {
    const chapter = position + 1;
    const id = 1000 * chapter + index + 1;
    const place = 5 * position + index + 1;
    const fight = kinds[kind] === 1;
    return {
      ...pictured('checkpoint', { id }, 'headIcon', 'pveImgStage', 'imgStage'),
      chapter,
      index: index + 1,
      depend: index ? 0 : place > 1 ? 1000 * position + 5 : 0,
      chapterName,
      stageName,
      descript,
      stageType: kinds[kind],
      plot_boy: fight ? 0 : id,
      plot_girl: fight ? 0 : id,
      level,
      energy: fight ? 6 : 0,
      cost_energy: fight ? 6 : 0,
      fight_times: 10,
      isBoss: kind === 'boss' ? 1 : 0,
      posX: places[index][0],
      posY: places[index][1],
      characterID: fight ? id : 0,
      hp: fight ? 1000 * place : 0,
      target1: 0,
      target2: 40,
      target3: 70,
      recommendExec: power,
      reward_value: fight ? 1 + chapter : 0,
      ...awardsOf(id, place, chapter, kind === 'boss'),
    };
  }),
);

export const chapter: Rows<'chapter'> = chapters.map((_, index) => ({
  id: index + 1,
  img1: `res/Image/chapter/img1_${index + 1}.jpg`,
  pos1: [0, 0],
  img2: '',
  pos2: [0, 0],
  star: [4, 8, 12],
  awards_show: [
    [
      [1, 20 * (index + 1)],
      [2, 5000 * (index + 1)],
    ],
    [[1, 30 * (index + 1)], items(1000004 + index, 5), items(1001006, 1)],
    [[1, 50 * (index + 1)], items(1010001, 5), items(crate, 2)],
  ],
}));

/** Each stage has a link of its own id, which opens with the stage. */
export const FuncLink: Rows<'FuncLink'> = checkpoint.map(({ id, stageName }, place) => {
  const common = link(id, stageName, 'Panel_PVE', 1, id);
  const before = checkpoint[place - 1];
  if (!before) return common;
  const { chapter, index } = before;
  const notOpenTip = `通关「${before.stageName}」后开放`;
  return { ...common, funcOpenConfig: { OpenStage: 1, chapter, index }, notOpenTip };
});

export const goods: Rows<'goods'> = [
  good(crate, '设备补给箱', 3, '打开可获得一件适合你的直播设备。', {
    menuType: 6,
    useType: 1,
    quickUse: 1,
    level_min: 8,
    link: '[1005]',
  }),
];

export const LangTxt: Rows<'LangTxt'> = [
  tip(1301, '体力不足'),
  tip(1302, '已达到今日上限'),
  tip(1303, '请先通关前面的关卡'),
  tip(1304, '宝箱已经打开过了'),
];

const opponents: [stage: number, name: string, desc: string, words: string[]][] = [
  [
    1002,
    '彩排老师阿泰',
    '楼下广场舞领队，兼职教新人怎么面对镜头。',
    ['手往哪儿放？往心里放！', '笑！再笑！牙再白一点！', '不错，有我当年三成功力。'],
  ],
  [
    1003,
    '房东王姨',
    '刀子嘴豆腐心，楼里谁家没饭吃她都知道。',
    ['少拿甜言蜜语糊弄我，房租呢？', '这歌……我跟老头子谈恋爱那会儿听过。', '再唱一首，这个月水电费算我的！'],
  ],
  [
    1004,
    '网友「懂王」',
    '现实里是个怕生的程序员，在网上重拳出击。',
    ['就这？', '不会吧不会吧？', '……其实还行，别告诉别人。'],
  ],
  [
    1005,
    '考官秦姐',
    '平台金牌考官，从没人见过她笑。',
    ['你们还有九分钟。', '节目创意：及格。沙发：不及格。', '我没笑，是隐形眼镜滑了。'],
  ],
  [
    2001,
    '新人王小火龙',
    '签约三天涨粉十万，绝招是边喷火边报菜名。',
    ['蒸羊羔、蒸熊掌、蒸鹿尾儿——呼！', '怕了吧？我连锅都带来了！', '等等，灭火器放哪儿了？'],
  ],
  [
    2003,
    '百万主播夜莺',
    '唱功无可挑剔，最大的秘密是怕黑。',
    ['这个高音，你接得住吗？', '弹幕们，给新人一点掌声，小一点的那种。', '灯……灯别关太久好吗？'],
  ],
  [
    2004,
    '金鲨传媒·金满天',
    '口头禅是「流量就是水龙头」，可惜他家总停水。',
    ['首页？那是我家后花园。', '买！给我买一百万个赞！', '为什么我的粉丝都叫「用户8848」？'],
  ],
  [
    2005,
    '公会长老团',
    '三位元老，一位管规矩，一位管账本，一位管茶水。',
    ['年轻人，先喝茶。', '规矩第一条：互相捧场，不许拆台。', '茶凉了，该见真章了。'],
  ],
  [
    3002,
    '粉丝团长小穗',
    '从停电的那晚起，就没缺席过一场直播。',
    ['五千人！厕所只有两间！', '别紧张，我们都是来挺你的！', '荧光棒，举起来——'],
  ],
  [
    3003,
    '冒牌词曲人贾大师',
    '「原创」过三百首歌，没有一首是他写的。',
    ['这旋律我梦里写的，你有证据吗？', '雨声也算我的素材！', '那个……录音原件能不能别放？'],
  ],
  [3004, '暴风雨本尊', '气象台说今晚晴。气象台没有说实话。', ['轰隆隆——', '哗啦啦——', '（一道闪电，恰好补上了灯光）']],
  [
    3005,
    '卫冕冠军凌霄',
    '连续五年年度主播。没人知道，她也曾对着三个观众唱歌。',
    ['我等一个像样的对手，等了五年。', '你身上有束光，我认得它。', '来吧，让我看看你的星星。'],
  ],
];

export const Character: Rows<'Character'> = opponents.map(([id, name, desc, words]) => ({
  ...pictured('Character', { id }, 'head', 'image'),
  name,
  sceneBg: [`res/Image/Character/haunt_${id}.jpg`, `res/Image/Character/studio_${Math.floor(id / 1000)}.png`],
  power: checkpoint.find(stage => stage.id === id)!.recommendExec,
  desc,
  words,
}));
