/** The newspapers and keepsakes that lessons bring. */
import type { Rows } from '../src/Modules/Config/Tables';
import { range } from './make';

const headlines: [template: 1 | 2 | 3 | 4, content: string, strongWords: string][] = [
  [1, '一束手电光,引来{0}位观众', '一千零一'],
  [2, '新锐公司{0}成立,老板竟是一盆绿萝的主人', '星光直播'],
  [3, '{0}跑车现身街头,主播本人却在副驾睡着', '神秘粉色'],
  [4, '小雨夜的{0},感动了半座城', '《还没睡》'],
];

export const Newspaper: Rows<'Newspaper'> = headlines.map(([template, content, strongWords], index) => ({
  id: index + 1,
  template,
  content,
  strongWords,
}));

/** 1: level boxes, 5: newspapers. */
export const wxShareC: Rows<'wxShareC'> = [
  ...[10, 20, 30, 40, 50].map(id => ({ type: 1, id, awards: [[1, 1, id]] as [number, number, number][] })),
  ...range(1, headlines.length).map(id => ({ type: 5, id, awards: [[1, 1, 20]] as [number, number, number][] })),
];

export const FakeProps: Rows<'FakeProps'> = [
  {
    id: 1,
    title: '坏了一半的招牌',
    description: '「星」和「播」还亮着。总有一天，要把剩下两个字也点亮。',
    nums: 'x1',
    propSkin: 'res/Image/FakeProps/propSkin_1.png',
  },
  {
    id: 2,
    title: '林夏的雨伞',
    description: '全公司唯一的一把伞，记得还。',
    nums: 'x1',
    propSkin: 'res/Image/FakeProps/propSkin_2.png',
  },
];
