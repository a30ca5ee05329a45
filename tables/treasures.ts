import type { HuntTreasure as Hunt, Rows } from '../src/Modules/Config/Tables';
import { items, range } from './make';

const signs: [name: string, tip: string][] = [
  ['白羊座', '今天适合第一个开麦'],
  ['金牛座', '记得吃饭，更记得收款'],
  ['双子座', '弹幕和你想的一样快'],
  ['巨蟹座', '家里的灯为你亮着'],
  ['狮子座', '镜头往左一点，对，王者位'],
  ['处女座', '别擦了，麦克风已经很干净'],
  ['天秤座', '唱哪首？两首都唱'],
  ['天蝎座', '沉默三秒，全场安静'],
  ['射手座', '户外直播，说走就走'],
  ['摩羯座', '又是最后一个下播的人'],
  ['水瓶座', '今天的创意明年才流行'],
  ['双鱼座', '唱着唱着把自己感动了'],
];

export const Lottery: Rows<'Lottery'> = signs.map(([name, tip], index) => ({ id: index + 1, name, tip }));
export const LotteryCost: Rows<'LotteryCost'> = range(1, signs.length).map(id => ({ id, cost: 1000 * id }));

export const LotteryAward: Rows<'LotteryAward'> = [
  { id: 0, award: 500_000 },
  { id: 1, award: 100_000 },
  { id: 2, award: 20_000 },
  { id: 3, award: 5000 },
];

/** The best prizes come first. `sure` is what the minimum and the limited award are made of. */
const hunt = (id: 1 | 2 | 3, tab: string, level: number, price: number, prizes: number[], sure: number): Hunt => ({
  id,
  huntBtns: [level, tab],
  huntBtnTimes: [1, 10, 50],
  huntBtnMoney: [price, 10 * price, 45 * price],
  btnCoinWord: `购买${id}万金币`,
  awardGetCoin: id,
  keyTypeID: 1090000 + id,
  items: prizes.map((prize, index) => items(prize, Math.ceil((index + 1) / 2))),
  minAwardTimes: id === 1 ? 10 : 50,
  minAward: items(sure, 2),
  // The equipment hunt's tiers come to an end.
  minAwardNoShowTimes: id === 1 ? 61 : 1000,
  limitAwardTimes: 100,
  limitAward: items(sure, 10),
});

export const HuntTreasure: Rows<'HuntTreasure'> = [
  hunt(
    1,
    '设备寻宝',
    25,
    10,
    [1002015, 1002504, 1002503, 1002014, 1002501, 1002502, 1002424, 1002421, 1051002, 1001006],
    1002504,
  ),
  hunt(
    2,
    '私藏寻宝',
    35,
    20,
    [1032011, 1060003, 1071002, 1032010, 1032008, 1032009, 1060002, 1071001, 1060013, 1060001],
    1032011,
  ),
  hunt(
    3,
    '星光寻宝',
    40,
    50,
    [1010001, 1000007, 1001002, 1090023, 1002402, 1000006, 1051003, 1002422, 1001001, 1000005],
    1010001,
  ),
];

export const HuntTreasure_EquipMinAward: Rows<'HuntTreasure_EquipMinAward'> = [
  { minAwardTimes: 10, minAward: items(1002504, 2) },
  { minAwardTimes: 30, minAward: items(1002503, 5) },
  { minAwardTimes: 60, minAward: [21, 2130251, 1] },
];
