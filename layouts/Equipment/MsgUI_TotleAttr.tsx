import { gloss } from '../../art/palette';
import {
  Bar,
  Box,
  Caption,
  centred,
  Frame,
  GoldText,
  Image,
  LightNote,
  LightText,
  Mask,
  Piece,
  turning,
  View,
} from '../kit';
import { Console } from './parts/bench';

const rays = 1;
const card = { x: 30, width: 560, height: 200 };
const notice = { ...card, align: 'center', valign: 'middle', fontSize: 28 } as const;

const Tier = ({ name, y, tone, sign }: { name: string; y: number; tone: string; sign: string }) => (
  <Box var={name} {...card} y={y}>
    <Piece kind={sign} x={22} y={16} width={32} height={34} />
    <GoldText name="TxtTitle" x={64} y={19} width={484} fontSize={26} />
    <Piece kind="line" x={20} y={62} width={520} height={2} alpha={0.35} />
    {[1, 2, 3].flatMap(line => [
      <LightText name={`TxtAttrWord${line}`} x={110} y={38 + 38 * line} width={150} align="right" />,
      <LightText name={`TxtAttr${line}`} x={280} y={38 + 38 * line} width={170} color={tone} bold />,
    ])}
  </Box>
);

export default (
  <View width={720} height={1280} animations={[turning(rays, 24)]}>
    <Mask />
    <Frame x={50} y={330} width={620} height={700}>
      <Piece kind="rays" compId={rays} x={310} y={-10} width={380} height={380} {...centred} />
      <Piece kind="popup_dark" width={620} height={700} />
      <Piece kind="avatar_back" x={310} y={-10} width={160} height={160} {...centred} />
      <Piece kind="avatar" x={310} y={-10} width={176} height={176} {...centred} />
      <Image var="emblem" skin="Upkeep/emblem_1.png" x={310} y={-10} width={112} height={112} {...centred} />
      <Caption var="TxtTitle" y={94} width={620} align="center" fontSize={32} />
      <Bar var="progress" textVar="progressText" tone="gold" back="money" x={90} y={150} width={440} height={34} />
      <Console tone="gold" {...card} y={208} />
      <Tier name="AttrPre" y={208} tone="#28fd87" sign="tick" />
      <LightNote var="TxtNoAttrPre" {...notice} y={208} />
      <Console tone="sky" {...card} y={424} />
      <Tier name="AttrNext" y={424} tone={gloss.sky[0]} sign="lock" />
      <GoldText var="TxtMaxAttr" text="已激活最高阶段的效果" {...notice} y={424} />
      <LightNote text="点击任意位置关闭" y={642} width={620} align="center" fontSize={22} />
    </Frame>
    <Box var="Bg" width={720} height={1280} />
  </View>
);
