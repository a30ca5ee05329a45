import { Box, LightNote, LightText, Mask, Piece, RichText, View } from '../kit';

const width = 460;
const middle = width / 2;
/** The cell stands half above the card. */
const top = 84;
const corner = { x: 322, width: 128, align: 'center' } as const;

export default (
  <View width={720} height={1280}>
    <Mask var="bg" alpha={0.8} />
    <Box var="frame" x={360} y={600} width={width} height={420} anchorX={0.5} anchorY={0.5}>
      <Piece kind="rays" x={middle} y={top} width={400} height={400} anchorX={0.5} anchorY={0.5} alpha={0.8} />
      <Piece kind="card_jewel" var="imgBg" y={top} width={width} height={286} />
      <Piece kind="sheen_0" var="sheen" x={6} y={top + 6} width={width - 12} height={130} />
      <Box var="itemCon" x={middle - 78} y={top - 78} scaleX={1.2} scaleY={1.2} />
      <LightText var="t2" text="人气" {...corner} y={top + 22} fontSize={22} bold />
      <LightText var="t5" {...corner} y={top + 50} fontSize={28} bold color="#ffe184" />
      <LightText var="t1" x={20} y={top + 94} width={width - 40} align="center" fontSize={34} bold />
      <LightNote var="t3" x={20} y={top + 140} width={width - 40} align="center" fontSize={22} />
      <Piece kind="divider" x={30} y={top + 174} width={width - 60} height={16} />
      <RichText
        var="t6"
        x={38}
        y={top + 204}
        width={385}
        align="left"
        valign="top"
        wordWrap
        leading={2}
        fontSize={22}
      />
      <Box var="View" x={middle - 510} mouseThrough />
    </Box>
    <LightNote text="点击任意位置关闭" y={1040} width={720} align="center" fontSize={22} />
  </View>
);
