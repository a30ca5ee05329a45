import { quizIsClosed } from '../src/Modules/Ask/rules';
import type { Rows } from '../src/Modules/Config/Tables';
import { items, tip } from './make';

export const LangTxt: Rows<'LangTxt'> = [
  tip(3501, quizIsClosed),
  tip(3502, '您今天已经参加过答题，请明天再来'),
  tip(3503, '这道题已经结束了'),
];

/** The right answer stands first here; the table mixes them. */
const questions: [title: string, right: string, ...wrong: [string, string, string]][] = [
  ['「桃花潭水深千尺」的下一句是？', '不及汪伦送我情', '疑是银河落九天', '轻舟已过万重山', '唯见长江天际流'],
  ['一首标准的七言绝句共有多少个字？', '28', '20', '40', '56'],
  ['世界上面积最大的洋是？', '太平洋', '大西洋', '印度洋', '北冰洋'],
  ['钢琴一共有多少个琴键？', '88', '66', '76', '99'],
  ['光从太阳到达地球大约需要多久？', '8分钟', '8秒', '8小时', '8天'],
  ['《西游记》中，谁有一双火眼金睛？', '孙悟空', '猪八戒', '沙悟净', '唐僧'],
  ['二十四节气中，哪一个最先到来？', '立春', '雨水', '惊蛰', '春分'],
  ['小提琴有几根弦？', '4根', '5根', '6根', '3根'],
  ['下列哪种动物是哺乳动物？', '鲸鱼', '鲨鱼', '企鹅', '海龟'],
  ['人体最大的器官是？', '皮肤', '肝脏', '肺', '大脑'],
  ['被称为「天下第一关」的长城关口是？', '山海关', '嘉峪关', '雁门关', '居庸关'],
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
  ['停电那晚，星光直播最初有几位观众？', '3位', '1位', '100位', '1001位'],
];

export const question_answer: Rows<'question_answer'> = questions.map(([title, right, ...wrong], index) => {
  const answer = (3 * index) % 4;
  return { id: index + 1, title, items: wrong.toSpliced(answer, 0, right), answer };
});

const prizes: [score: number, goods: number, count: number][] = [
  [0, 1051001, 1],
  [300, 1002401, 2],
  [550, 1001006, 1],
  [800, 1010001, 2],
  [1000, 1002501, 3],
];

/** A run brings all that its score reaches. The first asks for nothing, as only awards tell that a run is over. */
export const question_awards: Rows<'question_awards'> = prizes.map(([score, goods, count], index) => {
  const awards = [items(goods, count)];
  return { id: index + 1, score, awards, show_awards: awards };
});
