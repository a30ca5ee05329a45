import { castFashion, castHero, castLookOf } from '../tables/player';
import { row } from './tables';

/** Other players of the sample world: the same in chat, rankings, guilds and fights. */
export interface Person {
  role_id: number;
  name: string;
  sex: 1 | 2;
  level: number;
  vip: number;
  power: number;
  /** A row of `fashion`. The cast wear rows of their own, whose figures have the faces of their portraits. */
  fashion: number;
  /** One of `guilds`, or 0. */
  guild: number;
  online: boolean;
}

type Line = [
  name: string,
  sex: 1 | 2,
  level: number,
  vip: number,
  power: number,
  look: number,
  guild: number,
  online?: false,
];

const away = false;

/** First those whom the sample role knows, then all others from the top down. */
const cast: Line[] = [
  ['小满同学', 2, 42, 4, 141_000, 4, 1001],
  ['阿野不睡觉', 1, 38, 2, 117_500, 12, 1001],
  ['林深见鹿', 2, 45, 5, 168_200, 1, 1001],
  ['深夜电台', 1, 33, 0, 86_400, 11, 1001, away],
  ['栀子汽水', 2, 40, 3, 126_900, 12, 0],
  ['大壮唱歌', 1, 29, 1, 64_300, 13, 0, away],
  ['鱼丸粗面', 2, 36, 2, 102_800, 3, 1001],
  ['北城以北', 1, 48, 6, 203_500, 7, 1002],
  ['南风知我意', 2, 52, 2, 221_300, 2, 1001],
  ['顾北辰', 1, 72, 8, 463_200, 1, 1002],
  ['一颗柠檬精', 2, 69, 7, 429_500, 5, 1003],
  ['江湖夜雨', 1, 66, 7, 384_900, 2, 1004, away],
  ['苏家小暖', 2, 63, 6, 350_600, 6, 1002],
  ['陆先生的猫', 1, 61, 5, 320_100, 3, 1003],
  ['月亮不打烊', 2, 58, 6, 278_300, 7, 1005],
  ['老唐爱吃辣', 1, 56, 3, 235_400, 4, 1004],
  ['云朵棉花糖', 2, 55, 4, 258_900, 1, 1002, away],
  ['风起长安', 1, 53, 5, 231_300, 5, 1002],
  ['半糖去冰', 2, 51, 1, 188_100, 3, 1003],
  ['追光的阿树', 1, 50, 3, 211_300, 6, 1001],
  ['桃桃乌龙', 2, 47, 4, 181_200, 4, 1004],
  ['键盘侠客行', 1, 46, 0, 159_000, 8, 1003, away],
  ['晚风与你', 2, 44, 2, 149_200, 6, 1005],
  ['许你三冬暖', 1, 43, 3, 150_100, 2, 1002],
  ['芝士就是力量', 2, 41, 1, 120_500, 6, 1001],
  ['山海皆可平', 1, 39, 2, 119_600, 1, 1004, away],
  ['草莓味晚安', 2, 37, 3, 114_300, 13, 1003],
  ['楼下王师傅', 1, 35, 0, 88_900, 10, 1005],
  ['温酒叙余生', 2, 34, 1, 89_200, 2, 1004],
  ['今天也想下班', 1, 32, 0, 75_800, 12, 1001, away],
  ['星河入梦', 2, 31, 4, 75_200, 4, 1005],
  ['橘猫饲养员', 1, 28, 1, 60_700, 9, 1003],
  ['元气小笼包', 2, 27, 0, 53_600, 8, 1001],
  ['少年与海', 1, 25, 2, 47_500, 3, 1006],
  ['薄荷微凉', 2, 24, 0, 39_600, 9, 1005, away],
  ['麦霸老周', 1, 22, 1, 38_200, 8, 1006],
  ['奶茶续命中', 2, 21, 0, 32_100, 10, 1006],
  ['时光慢递', 1, 19, 0, 27_200, 10, 0],
  ['叶子叶子呀', 2, 18, 2, 26_600, 11, 1006],
  ['熬夜冠军', 1, 16, 0, 19_400, 11, 0, away],
  ['糖醋小排骨', 2, 14, 1, 15_900, 12, 0],
  ['隔壁阿木', 1, 12, 0, 10_700, 12, 0],
  ['夏天的尾巴', 2, 10, 0, 8_000, 13, 0],
  ['路过的咸鱼', 1, 8, 0, 5_100, 13, 0],
  ['一只小团子', 2, 7, 1, 4_400, 8, 1006],
  ['吉他少一弦', 1, 5, 0, 2_400, 9, 1006, away],
  ['早睡早起鸭', 2, 4, 0, 1_600, 9, 0],
  ['萌新求带', 1, 3, 0, 1_100, 8, 1006],
  ['初见小鹿', 2, 2, 0, 800, 10, 0],
  ['海盐冰淇淋', 2, 1, 0, 600, 11, 0],
];

export const people: Person[] = cast.map(([name, sex, level, vip, power, look, guild, online = true], i) => {
  return { role_id: 10002 + i, name, sex, level, vip, power, fashion: castFashion(look), guild, online };
});

/** The sample role leads the first; each of the others its strongest member. */
export const guilds = [
  { id: 1001, name: '星光公会', level: 3 },
  { id: 1002, name: '北极星传媒', level: 6 },
  { id: 1003, name: '快乐制造局', level: 5 },
  { id: 1004, name: '江湖再见', level: 4 },
  { id: 1005, name: '不打烊便利店', level: 3 },
  { id: 1006, name: '新人互助会', level: 1 },
];

export const personOf = (id: number) => people.find(({ role_id }) => role_id === id);

type Somebody = Pick<Person, 'sex'> & { role_id?: number };

/** The row of `CreateRole` with a person's portrait. The cast have portraits of their own. */
export function heroOf({ sex, role_id = 0 }: Somebody) {
  const hero = sex === 1 ? 10001 : 20001;
  const person = personOf(role_id);
  return person ? castHero(hero, castLookOf(person.fashion)) : hero;
}

export const portraitOf = (one: Somebody) => row('CreateRole', heroOf(one))?.icon;
