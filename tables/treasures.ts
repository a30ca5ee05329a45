import type { HuntTreasure as Hunt, Rows } from '../src/Modules/Config/Tables';
import { items, range } from './make';

const signs: [name: string, tip: string][] = [
  ['鼠', '零点一过，它已经在偷吃夜宵'],
  ['牛', '不声不响，播满了八小时'],
  ['虎', '一开麦，全场都安静了'],
  ['兔', '竖着耳朵，哪条弹幕都没漏'],
  ['龙', '逢年过节，少不了它来压轴'],
  ['蛇', '悄悄上了榜，谁也没看见'],
  ['马', '户外直播，说走就走'],
  ['羊', '脾气最软，粉丝最铁'],
  ['猴', '一刻不闲，连麦串了三个房'],
  ['鸡', '天还没亮，它第一个开播'],
  ['狗', '散场了，它还守在门口'],
  ['猪', '吃播一哥，睡得也最香'],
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
