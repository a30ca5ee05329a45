import { colour } from '../../art/palette';
import {
  Box,
  Caption,
  DarkPaper,
  Empty,
  GainButton,
  LightText,
  Mask,
  Paper,
  Piece,
  Rows,
  Section,
  Text,
  View,
  Window,
} from '../kit';

const level = { y: 22, width: 200, align: 'center', fontSize: 52 } as const;
const tick = { x: 30, y: 742, width: 56, height: 56 };

const Comparison = () => (
  <Box width={560} height={36}>
    <LightText name="nowAttr" x={40} width={200} align="center" />
    <LightText name="nextAttr" x={320} width={200} align="center" color="#8ff0b8" bold />
  </Box>
);

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="碎片吞噬" close="btnClose" y={170} height={940}>
      <DarkPaper x={10} y={6} width={620} height={270}>
        <Caption var="nowLevel" x={70} {...level} />
        <Piece kind="up" x={310} y={56} width={52} height={52} anchorX={0.5} anchorY={0.5} rotation={90} />
        <Caption var="nextLevel" x={350} {...level} color="#ffd76a" />
        <Rows var="attrList" x={30} y={112} width={560} height={144}>
          <Comparison />
        </Rows>
      </DarkPaper>
      <Section text="可吞噬的碎片" x={14} y={296} />
      <Paper x={10} y={342} width={620} height={372}>
        <Empty text="还没有多余的图鉴碎片" x={130} y={56} visible />
        <Rows var="anchorList" x={30} y={16} width={560} height={340}>
          <Comparison />
        </Rows>
      </Paper>
      <Piece kind="check_off" var="noSelectAll" {...tick} />
      <Piece kind="check_on" var="selectAll" {...tick} />
      <Text text="全选" x={96} y={742} height={56} valign="middle" color={colour.ink} />
      <GainButton var="swallowBtn" label="吞噬" gray x={380} y={734} />
    </Window>
  </View>
);
