import type { beauty as Beauty, Rows } from '../src/Modules/Config/Tables';
import { each, good, items, letter, material, picture, pictured, range, skeleton, tip } from './make';

interface SoulMate {
  name: string;
  des: string;
  /** Age, birthday, height, weight. */
  body: [string, string, string, string];
  tags: [who: number[], skills: number[]];
  /** What plays at home: a type of `MusicData`. */
  music: number;
  /** What she says at a touch, and the level from which she says it. */
  words: [number, string][];
  /** Each with the line that asks for it. */
  wishes: [name: string, line: string][];
  endless: string;
  /** One from the wish shop, and one from the claw machine. */
  fashions: [string, string];
  stories: string[];
}

const mates: SoulMate[] = [
  {
    name: '沈清歌',
    des: '大提琴手。乐团解散的那个雨夜，她在手机里看见一束晃来晃去的光。',
    body: ['24岁', '11月8日', '168cm', '48kg'],
    tags: [
      [1, 2],
      [7, 8],
    ],
    music: 301,
    words: [
      [1, '你来了。琴弦刚调好，时间也刚刚好。'],
      [2, '别碰琴弓……碰手可以。'],
      [4, '我把你的声音设成了闹铃。别问是哪一句。'],
      [6, '以前我怕安静，现在我怕你走。'],
    ],
    wishes: [
      ['看一场老电影', '那部电影的配乐，我拉过很多遍，却没看过画面。'],
      ['收到一束洋桔梗', '谢幕时别人有花，我只有琴盒。'],
      ['吃一口生日蛋糕', '生日都在排练。今年……可以不一样吗？'],
      ['一瓶雨后的香水', '我想记住遇见你那天的味道。'],
      ['一盏不会灭的灯', '你的手电太小了，我想要一整片星空。'],
    ],
    endless: '再拉一遍那首《百分之二》，只给你听。',
    fashions: ['夜曲礼裙', '绯红圆舞曲'],
    stories: ['第一排', '三年', '百分之二'],
  },
  {
    name: '夏知微',
    des: '花店店主，记得一千种植物的名字，却记不住回家的路。',
    body: ['23岁', '4月20日', '160cm', '45kg'],
    tags: [
      [3, 4],
      [9, 10],
    ],
    music: 302,
    words: [
      [1, '小离今天多喝了一口水，它心情很好。'],
      [2, '你头上有片叶子。别动，我想多看一会儿。'],
      [4, '我画了一张去你公司的地图，背下来了！'],
      [6, '花期有长有短，可我没打算谢。'],
    ],
    wishes: [
      ['看一场动画片', '里面有一棵会走路的树，我想确认它的品种。'],
      ['收到一束野花', '卖花的人，从来没有收到过花。'],
      ['烤一个不塌的蛋糕', '上次那个塌了，我给它种了薄荷。'],
      ['一瓶青草味香水', '把春天装起来，冬天再打开。'],
      ['一盏温室的星灯', '夜里开花的植物，也想要有星星看。'],
    ],
    endless: '在屋顶花园里，和你一起等一颗种子发芽。',
    fashions: ['春野长裙', '薰衣草长裙'],
    stories: ['小离', '迷路', '屋顶上的雏菊'],
  },
  {
    name: '白露',
    des: '赛车手。敢开快，更敢在赛道上停下来，救出翻车的对手。',
    body: ['25岁', '9月8日', '171cm', '52kg'],
    tags: [
      [5, 6],
      [11, 12],
    ],
    music: 202,
    words: [
      [1, '上车。去哪儿？路上再想。'],
      [2, '心跳一百二？我比赛的时候都没这么快。'],
      [4, '副驾驶的座位调好了，谁也不许动。'],
      [6, '终点我去过很多次了，有你的那次最好看。'],
    ],
    wishes: [
      ['看一场公路电影', '看完别学，我说的是你。'],
      ['收到一束向日葵', '领奖台上的花都是赞助商的，我想要你的。'],
      ['吃掉一整个蛋糕', '赛季结束了！谁也别拦我。'],
      ['一瓶海风味香水', '机油味洗不掉，至少混一点别的。'],
      ['一盏车库里的星灯', '修车到半夜，抬头能看见天就好了。'],
    ],
    endless: '再去看一次日出，这次开得比风慢一点。',
    fashions: ['银翼赛车服', '赤焰赛车服'],
    stories: ['双闪', '比风慢一点', '零点三秒'],
  },
  {
    name: '顾言',
    des: '律师。条款记得一字不差，咖啡泡得一塌糊涂。',
    body: ['28岁', '1月15日', '184cm', '72kg'],
    tags: [
      [1, 6],
      [13, 9],
    ],
    music: 302,
    words: [
      [1, '你迟到了四分钟。没关系，我早到了四十分钟。'],
      [2, '以上内容未经你同意，但我想说：今天很好看。'],
      [4, '咖啡进步了。证人：鸽子没有飞走。'],
      [6, '我反对。反对你说要早点回去。'],
    ],
    wishes: [
      ['看一场没有律师的电影', '每次看法庭戏，我都想站起来反对。'],
      ['收到一束花', '办公室的绿植是塑料的，它和我都需要改变。'],
      ['吃一块歪掉的蛋糕', '不用完美。我见过太多完美的文件了。'],
      ['一瓶旧书味香水', '图书馆闭馆以后，我常常想念那里。'],
      ['一盏加班时的星灯', '三十二楼看得见灯火，看不见星星。'],
    ],
    endless: '把那份没有终止日期的合同，再念一遍给你听。',
    fashions: ['午夜西装', '酒红西装'],
    stories: ['第九页', '一点七秒', '没有终止日期'],
  },
  {
    name: '陆星野',
    des: '摇滚歌手。为了唱自己的歌，带着吉他和违约金逃出了后台。',
    body: ['22岁', '7月23日', '180cm', '65kg'],
    tags: [
      [4, 5],
      [7, 14],
    ],
    music: 303,
    words: [
      [1, '老板！今天也要给我加油啊！'],
      [2, '你刚刚叹气的音高是降E，我写进歌里了。'],
      [4, '吉他拨片分你一半，弄丢了要赔一辈子。'],
      [6, '我唱过那么多「你」，其实一直都是同一个人。'],
    ],
    wishes: [
      ['看一场午夜场', '戴着帽子去，散场前不许叫我的名字！'],
      ['收到一束花', '要你从台下扔上来的那种，瞄准一点。'],
      ['用手抓着吃蛋糕', '经纪人不让，可我没有经纪人啦！'],
      ['一瓶太阳味香水', '晒过的被子，你懂吗？就那个味道。'],
      ['一盏舞台上的星灯', '等我开演唱会，第一盏灯由你来亮。'],
    ],
    endless: '把你说的那句话，唱成一整首歌。',
    fashions: ['霓虹夹克', '极光夹克'],
    stories: ['第四条桌腿', '借你的伞', '第一个字'],
  },
  {
    name: '江临',
    des: '海洋摄影师。为了一头鲸鱼等过一百零三天，却在那一刻回了头。',
    body: ['29岁', '6月8日', '186cm', '76kg'],
    tags: [
      [2, 4],
      [12, 15],
    ],
    music: 202,
    words: [
      [1, '风向变了，你来得正好。'],
      [2, '手这么凉。姜茶在左边，毯子在右边。'],
      [4, '海图上多了一个标记，是你家的方向。'],
      [6, '我见过很多港口。想停下来的，只有这一个。'],
    ],
    wishes: [
      ['看一场海上的电影', '床单当幕布，海浪当音响。'],
      ['收到一束不怕盐的花', '船上养什么都活不久，除了想念。'],
      ['吃一块海风里的蛋糕', '在船上过了六个生日，都是罐头。'],
      ['一瓶陆地味香水', '出海久了，会忘记泥土是什么味道。'],
      ['一盏挂在桅杆上的星灯', '让你在岸上，也能找到我。'],
    ],
    endless: '再打一个蝴蝶结，系住每一次出海。',
    fashions: ['远航制服', '落日制服'],
    stories: ['第二十三段录音', '亮着的灯', '第一百零三天'],
  },
];

/** How she moves with each of her lines. */
const answers = ['talk', 'shy', 'cheer', 'shy'];
const wishGoods = [1032007, 1032008, 1032009, 1032010, 1032011];
const ids = range(1, mates.length);
const mate = (id: number) => mates[id - 1];
const quality = (id: number) => ((id - 1) % 3) + 1;
/** For the players of one sex, as `beauty` has them. */
const sexOf = (id: number) => (id < 4 ? 1 : 2);
const token = (id: number) => 1032000 + id;
const wardrobe = (id: number) => 1032011 + id;
const fragment = (id: number) => 1032017 + id;

export const beauty: Rows<'beauty'> = ids.map((id): Beauty => {
  const { name, des, body, tags, music, words } = mate(id);
  return {
    ...pictured('beauty', { id }, 'icon', 'composeIcon'),
    gender: sexOf(id),
    name,
    initQuality: quality(id),
    piece: [items(token(id), 10 * quality(id))],
    attr: each([1, 2, 3], 200 * quality(id)),
    wish: range(5 * id - 4, 5 * id),
    endless_wish: 100 + id,
    skins: range(10 * id + 1, 10 * id + 2),
    storyIds: range(10 * id, 10 * id + 3),
    appearanceIds: [10 * id + 1, 10 * id + 2],
    touchWords: words.map(([level, text], index) => [level, text, answers[index], 301]),
    consortViewType: 1,
    consortID: 5000 + id,
    defaultSkeleton: skeleton('beauty', 'defaultSkeleton', id),
    defaultSkeleton2: skeleton('beauty', 'defaultSkeleton2', id),
    defaultAni: 'idle',
    bgm: music,
    identitys: tags[0],
    goodAts: tags[1],
    des,
    age: body[0],
    birthday: body[1],
    height: body[2],
    weight: body[3],
  };
});

export const beauty_quality: Rows<'beauty_quality'> = ['#3b8fe0', '#a04be0', '#ff7a1a'].map((nameColor, index) => ({
  ...pictured('beauty_quality', { id: index + 1 }, 'listBgPath'),
  starMax: 5,
  skillCount: 5,
  nameColor,
}));

const highestLevel = 30;

export const beauty_level: Rows<'beauty_level'> = range(1, highestLevel).map(level => ({
  level,
  exp: level < highestLevel ? 50 * level : -1,
}));

const wishes = ids.flatMap(id =>
  mate(id).wishes.map(([name, bubbleWord], index) => ({
    id: 5 * id - 4 + index,
    name,
    bubbleWord,
    items: [items(wishGoods[index], 5)],
    skillID: 301 + index,
    attribute: each([1, 2, 3], 100 * (index + 1) * quality(id)),
  })),
);

const endlessWishes = ids.map(id => ({
  id: 100 + id,
  name: '永恒心愿',
  bubbleWord: mate(id).endless,
  items: [items(1033004, 1)],
  skillID: 305,
  attribute: each([1, 2, 3], 20 * quality(id)),
}));

export const beauty_wish: Rows<'beauty_wish'> = [...wishes, ...endlessWishes];

/** They raise the player's first five attributes; `result` is what each point of her charm adds. */
const skills: [name: string, attribute: string, result: number][] = [
  ['心有灵犀', '魅力', 0.1],
  ['默契合拍', '才艺', 0.1],
  ['温柔守护', '控场', 0.15],
  ['满城星火', '交际', 0.2],
  ['唯一听众', '运营', 0.5],
];

export const card_skill: Rows<'card_skill'> = skills.map(([name, attribute, result], index) => ({
  ...pictured('card_skill', { id: 301 + index }, 'skillIcon'),
  name,
  des: `你的${attribute}提高{0}点，随知己成长`,
  effect: [[index + 1, result]],
  result,
}));

/** The first is how they met. */
export const beauty_story: Rows<'beauty_story'> = ids.flatMap(id =>
  ['初次相遇', ...mate(id).stories].map((name, index) => ({
    ...pictured('beauty_story', { id: 10 * id + index }, 'icon'),
    name,
    level: [1, 2, 5, 10][index],
    award: [items(wishGoods[index], 2)],
    consortViewType: 1,
    consortID: 5000 + (index ? 10 * id + index : id),
  })),
);

/** What each sex gives: letter and music box, or coffee and watch. */
const gifts: [id: number, sex: 1 | 2, favour: number, name: string, quality: number, desc: string][] = [
  [1031001, 1, 10, '手写信', 2, '写了三页，只寄出了最后一行。赠送后好感增加10点。'],
  [1031002, 1, 100, '八音盒', 4, '拧三圈，响一首歌的时间。赠送后好感增加100点。'],
  [1031003, 2, 10, '热咖啡', 2, '加班的人，都认得这个温度。赠送后好感增加10点。'],
  [1031004, 2, 100, '腕表', 4, '把时间交给一个人，大概就是这个意思。赠送后好感增加100点。'],
];

export const beauty_gift: Rows<'beauty_gift'> = gifts.map(([id, sex, favor], index) => ({
  id,
  sex,
  type: 0,
  favor,
  times: 0,
  buyType: index % 2 ? 2 : 1,
}));

const fashionKinds = [
  { goods: wardrobe, price: 1, attribute: 300, activateHint: '在心愿商店兑换\n衣橱券即可激活' },
  { goods: fragment, price: 6, attribute: 500, activateHint: '抓娃娃集齐6枚\n情缘碎片即可激活' },
];

export const beauty_skin: Rows<'beauty_skin'> = ids.flatMap(owner =>
  fashionKinds.flatMap(({ goods, price, attribute, activateHint }, index) => {
    const id = 10 * owner + index + 1;
    return range(0, 3).map(star => ({
      ...pictured('beauty_skin', { id }, 'icon'),
      star,
      name: mate(owner).fashions[index],
      items: [items(goods(owner), price * (star + 1))],
      maxStar: 3,
      attr: each([1, 2, 3], attribute * (star + 1)),
      activateHint,
      skeleton: skeleton('beauty_skin', 'skeleton', id),
      skeleton2: skeleton('beauty_skin', 'skeleton2', id),
    }));
  }),
);

/** The more stars she has, the larger the dolls on the belt. */
export const beauty_doll_satisfy: Rows<'beauty_doll_satisfy'> = ids.map(id => ({
  id,
  awards: [1, 2, 3].map(count => items(fragment(id), count)),
  getAwardSatisfy: [20, 50, 100],
  maxSatisfy: 100,
  pool: range(0, 5).map(star => range(1, Math.min(5, 3 + Math.floor(star / 2)))),
  // Each fits before a catch as well as after one.
  words: ['有你在，没有抓不到的！', '粉色那只好像在看我！', '每一只我都想抱回家！', '看准了再下爪，我不催你。'],
}));

export const CatchDoll_Doll: Rows<'CatchDoll_Doll'> = [1, 2, 3, 5, 10].map((wish, index) => ({
  ...pictured('CatchDoll_Doll', { id: index + 1 }, 'img'),
  wish,
}));

const tags = '夜猫子 慢性子 路痴 热心肠 行动派 完美主义 音乐 倾听 记忆力 园艺 驾驶 方向感 辩论 作曲 潜水'.split(' ');

export const SoulMate_Tag: Rows<'SoulMate_Tag'> = tags.map((name, index) => ({ id: index + 1, name }));

export const SoulMate_Appearance: Rows<'SoulMate_Appearance'> = ids.flatMap(id => [
  { id: 10 * id + 1, type: 1, path: picture('SoulMate_Appearance', 'path', 10 * id + 1) },
  { id: 10 * id + 2, type: 0, path: picture('SoulMate_Appearance', 'path', 10 * id + 2) },
]);

export const SoulMate_GiftBag: Rows<'SoulMate_GiftBag'> = [];

export const goods: Rows<'goods'> = [
  ...gifts.map(([id, sex_type, , name, color, desc]) =>
    material(id, name, color, desc, '[25]', { menuType: 6, useType: 2, goTo: 7, sex_type }),
  ),
  ...ids.map(id =>
    good(token(id), `信物·${mate(id).name}`, 4, `集齐后即可结识${mate(id).name}。`, {
      link: id % 3 === 1 ? '[63]' : '[7,25]',
    }),
  ),
  ...ids.map(id =>
    material(wardrobe(id), `衣橱券·${mate(id).name}`, 4, `用于时装「${mate(id).fashions[0]}」的激活和升星。`, '[25]', {
      marketType: 23,
      marketPrice: 50,
      sex_type: sexOf(id),
    }),
  ),
  ...ids.map(id => {
    const { name, fashions } = mate(id);
    return material(
      fragment(id),
      `情缘碎片·${name}`,
      5,
      `抓娃娃攒够兴奋度可得，用于时装「${fashions[1]}」的激活和升星。`,
      '[7]',
    );
  }),
];

export const LangTxt: Rows<'LangTxt'> = [
  ...letter(
    2501,
    '{0}落下的东西',
    '老板：\n昨晚下播以后，有人在楼下站了很久，走的时候落下了这个。上面写着「{0}」。\n带着它去「知己」看看吧，也许人家正在等你。\n——前台',
  ),
  tip(2511, '还没有结识这位知己'),
  tip(2512, '你们已经是知己了'),
  tip(2513, '好感度不足'),
  tip(2514, '约会的体力不足'),
  tip(2515, '没有可以赠送的礼物'),
  tip(2516, '兴奋度已满，请先领取奖励'),
  tip(2517, '知己好感已满级'),
];
