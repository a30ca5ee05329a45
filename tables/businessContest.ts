import type { Rows } from '../src/Modules/Config/Tables';
import { pictured } from './make';

const props: [name: string, desc: string, quality: number, price: number, buff: number][] = [
  ['香蕉皮', '对手体力降低', 2, 10, 1],
  ['冷笑话', '对手攻击降低', 2, 10, 2],
  ['看门狗', '放出忠诚的大黄', 4, 30, 3],
  ['能量饮料', '自己体力提高', 3, 10, 101],
  ['战歌', '自己攻击提高', 3, 10, 102],
  ['护身符', '倒下后再次站起来', 5, 50, 103],
];

export const BusyComp_Items: Rows<'BusyComp_Items'> = props.map(([name, desc, color, price, buff], index) => ({
  ...pictured('BusyComp_Items', { id: index + 1 }, 'icon'),
  name,
  desc,
  color,
  cost: [27, price],
  buffType: [buff],
  condItem: buff === 103 ? 1 : 0,
}));
