import { colour } from '../../art/palette';
import { Badge, Box, Caption, Image, type LayoutAnimation, Piece, View } from '../kit';

const length = 110;

type Track = { target: number; keyframes: LayoutAnimation['nodes'][number]['keyframes'] };

/** Values at certain frames; the numbers among them run from one to the next. */
const track = (target: number, key: string, ...keys: [index: number, value: number | string][]): Track => ({
  target,
  keyframes: { [key]: keys.map(([index, value]) => ({ index, value, tween: true, target, key })) },
});

const counter = 1;
const comments = [
  '这是什么神仙氛围？',
  '别开灯！千万别开灯！',
  '主播旁边那束光是谁啊',
  '刚下班，听哭了',
  '已经叫上全宿舍来听',
];

/** The numbers of a live stream go up, and comments fly past. */
const rising: LayoutAnimation = {
  name: 'rising',
  id: 1,
  frameRate: 30,
  action: 0,
  nodes: [
    track(
      counter,
      'text',
      [0, '3'],
      [18, '17'],
      [34, '86'],
      [48, '204'],
      [62, '517'],
      [76, '868'],
      [90, '999'],
      [length, '1001'],
    ),
    ...comments.map((_, i) => track(10 + i, 'x', [0, 760], [i * 9, 760], [Math.min(length, i * 9 + 74), -460])),
    ...[0, 1, 2, 3, 4, 5].flatMap(i => [
      track(20 + i, 'y', [0, 800], [i * 12, 800], [i * 12 + 48, 380]),
      track(20 + i, 'alpha', [0, 0], [i * 12, 0], [i * 12 + 4, 1], [i * 12 + 48, 0]),
    ]),
  ],
};

export default (
  <View width={720} height={1280} animations={[rising]}>
    <Box x={30} y={100} width={250} height={60}>
      <Piece kind="money" width={250} height={56} />
      <Badge text="直播中" x={8} y={8} width={92} height={40} />
      <Caption compId={counter} text="3" x={108} width={130} height={56} align="center" valign="middle" fontSize={32} />
    </Box>
    {comments.map((text, i) => (
      <Box compId={10 + i} x={760} y={200 + ((i * 2) % 5) * 92} width={420} height={56}>
        <Piece kind={i % 2 ? 'barrage_own' : 'barrage_gold'} width={52 + text.length * 27} height={52} />
        <Caption text={text} x={26} height={50} valign="middle" fontSize={26} strokeColor={colour.ink} stroke={3} />
      </Box>
    ))}
    {[0, 1, 2, 3, 4, 5].map(i => (
      <Image compId={20 + i} skin="Opera/heart.png" x={560 + (i % 3) * 34} y={800} width={56} height={56} alpha={0} />
    ))}
  </View>
);
