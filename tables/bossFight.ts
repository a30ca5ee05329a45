import type { Rows, Tables } from '../src/Modules/Config/Tables';
import { talent_fight } from './contests';
import { pictured } from './make';

type XY = [number, number];

const owners = ['老莫', '阿电', '雷鸣', '薇拉', '金爷', '百灵'];

/** The owners of the clubs hold court at banquets. Lists know them by their clubs alone. */
export const boss: Rows<'boss'> = talent_fight.map(
  ({ id, name, level, power, headIcon, skRes, dropTypeIds }, index) => ({
    id,
    name: `${name}·${owners[index]}`,
    level,
    level_limit: level,
    power,
    headIcon,
    skRes,
    bgRes: `res/Image/Boss/ballroom_${(index % 3) + 1}.jpg`,
    sound: 210 + Number(id),
    dropTypeIds,
  }),
);

const lines = (first: number, type: 1 | 2 | 3, texts: string[]) =>
  texts.map((value, index) => ({ id: first + index, type, value }));

/** A bubble holds two lines of eight characters. */
export const BossSpeak: Rows<'BossSpeak'> = [
  ...lines(1, 1, [
    '第一杯算我的，第二杯看你本事。',
    '三局两胜，输的请喝汽水！',
    '麦克风在那儿，胆子在哪儿？',
    '你的袜子……很有态度。',
    '我的规矩：先鼓掌，再说话。',
    '灯光暗下来，才看得见星星。',
  ]),
  ...lines(101, 2, ['久仰大名！', '请看我们的方案！', '这一曲献给您！', '合作一定愉快！']),
  ...lines(201, 3, ['这位嘉宾是我先约的！', '借过借过！', '别抢，还有呢！']),
];

/** Places on the floor; 0 is the boss's. */
export const BossPos: Rows<'BossPos'> = [
  { id: 0, enterType: 2, faceTo: 1 },
  { id: 1, enterType: 1, faceTo: -1 },
  { id: 2, enterType: 3, faceTo: -1 },
  { id: 3, enterType: 3, faceTo: 1 },
  { id: 4, enterType: 2, faceTo: 1 },
];

const film = (id: number, flag: string, end: number, interval: number) => ({
  id,
  atlas: 'Boss/Fight',
  flag,
  start: 1,
  end,
  interval,
});

const films = { hearts: 261, notes: 262, stars: 263, stamp: 264, sound: 265, cheer: 266, limelight: 267 };

export const Animation: Rows<'Animation'> = Object.entries(films).map(([flag, id]) =>
  film(id, flag, 8, id < films.cheer ? 55 : 110),
);

const bullets = { sound: 1, note: 2, heart: 3, star: 4, coin: 5, rose: 6, stamp: 7 };

/** A banquet tells a hit this many ms after the swing, the business contest after its bullet's duration. */
const flight = 500;

/** From hand to chest. */
const shot = (name: keyof typeof bullets, type: 3 | 4, from = 1): Tables['BossBullet'] => ({
  id: bullets[name],
  type,
  from,
  to: 3,
  from_offset: [0, -20],
  to_offset: [0, -10],
  duration: flight,
  res: `res/Particle/shot_${name}.part`,
});

export const BossBullet: Rows<'BossBullet'> = [
  { id: bullets.sound, type: 2, from: 1, to: 3, duration: flight, res: films.sound, pivot: [0, 60], scale: [1.2, 1.2] },
  shot('note', 4),
  shot('heart', 4),
  shot('star', 3),
  shot('coin', 4),
  shot('rose', 4, 2),
  {
    id: bullets.stamp,
    type: 1,
    from: 1,
    to: 3,
    from_offset: [0, 120],
    duration: flight,
    res: films.stamp,
    pivot: [120, 40],
    scale: [2.4, 2.4],
  },
];

type Step = Pick<Tables['BossSkill'], 'action' | 'target' | 'duration' | 'pivot' | 'pos' | 'scale'>;

const [self, companion, other] = [1, 2, 3] as const;
const act = (name: string, duration: number, target: Step['target'] = self): Step => ({
  action: [1, name],
  target,
  duration,
});
const wait = (ms: number): Step => ({ action: [3, ms], target: self, duration: 0 });
const fire = (name: keyof typeof bullets): Step => ({ action: [4, bullets[name]], target: other, duration: 0 });
const burst = (id: number, size = 1, pos: XY = [0, 0]): Step => ({
  action: [2, id],
  target: other,
  duration: 440,
  pivot: [80, 80],
  pos,
  scale: [size, size],
});
const light = (id: number, size: number): Step => ({ ...burst(id, size), duration: 880, pivot: [80, 160] });
const flinch = act('hurt', 500, other);

const throwing = (swing: Step, bullet: keyof typeof bullets, ...hit: Step[]) => [
  swing,
  fire(bullet),
  wait(flight),
  ...hit,
];

const [byBoss, byPlayer, byName] = [1, 2, 3];

/** Those below 100 also serve the business contest, where nobody has a companion. */
const shows: [id: number, type: number, weight: number, steps: Step[]][] = [
  [1, byBoss, 30, throwing(act('attack', 800), 'coin', burst(films.stars), flinch)],
  [2, byBoss, 20, [act('atk2', 900), wait(flight - 80), fire('stamp'), wait(80), burst(films.stars, 1.2), flinch]],
  [3, byBoss, 20, throwing(act('atk3', 1000), 'star', burst(films.stars, 1.2), flinch)],
  [4, byBoss, 20, throwing(act('attack', 800), 'sound', burst(films.notes), flinch)],
  [5, byPlayer, 20, throwing(act('attack', 700), 'heart', burst(films.hearts, 0.9, [-30, 10]))],
  [6, byPlayer, 20, throwing(act('atk1', 600), 'note', burst(films.notes, 0.9, [30, 20]))],
  [7, byPlayer, 15, throwing(act('atk2', 700), 'star', burst(films.stars, 0.9, [0, 30]))],
  [8, byPlayer, 15, throwing(act('atk3', 800), 'sound', burst(films.notes, 0.9))],
  [9, byPlayer, 5, throwing(act('atk4', 900), 'heart', burst(films.hearts, 1.3), flinch)],
  [10, byPlayer, 5, throwing(act('atk2', 700), 'note', burst(films.notes, 1.3), flinch)],
  [3001, byName, 0, [act('cheer', 1200, companion), light(films.cheer, 1.1)]],
  [3002, byName, 0, [act('cheer', 1200, companion), ...throwing(act('cele', 1200), 'rose', burst(films.hearts, 1.6))]],
  [3003, byName, 0, [act('win', 1200), light(films.limelight, 1.7), wait(flight), burst(films.stars, 1.8)]],
];

export const BossSkill: Rows<'BossSkill'> = shows.flatMap(([id, type, Probability, steps]) =>
  steps.map((step, index) => ({ id, index: index + 1, type, Probability, ...step })),
);

const soulMateSkills: [name: string, weight: number, cd: number][] = [
  ['贴心应援', 3, 12_000],
  ['玫瑰攻势', 5, 9000],
  ['全场焦点', 8, 20_000],
];

/** What a soul mate does by itself at a banquet. These cool down in milliseconds, and no live room knows their type. */
export const skill: Rows<'skill'> = soulMateSkills.map(([name, weight, cd], index) => ({
  id: 3001 + index,
  type: 30,
  name,
  icon: `res/Image/Boss/skill_${index + 1}.png`,
  condition: [1, 1],
  weight,
  cd,
  effect_time: 0,
  effect_cd: 0,
  gifts_cd: 0,
  talk_text: ['', ''],
  emoji: ['', ''],
  live_text_id: [0, 0],
}));

export const BossBuff: Rows<'BossBuff'> = [
  { ...pictured('BossBuff', { id: 1 }, 'icon'), name: '微醺', des: '攻击提高10%' },
  { ...pictured('BossBuff', { id: 2 }, 'icon'), name: '吃饱了', des: '体力上限提高10%' },
];
