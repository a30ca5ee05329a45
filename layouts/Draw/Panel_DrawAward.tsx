import { colour } from '../../art/palette';
import { Box, Caption, Confetti, Image, List, Mask, Piece, popping, turning, View } from '../kit';

const Heading = ({ text }: { text: string }) => (
  <Caption text={`— ${text} —`} width={720} align="center" fontSize={28} color="#ffd76a" />
);

export default (
  <View width={720} height={1280} animations={[turning(1, 16), popping]}>
    <Mask var="bgmask" alpha={0.9} />
    <Box var="AwardView" x={360} y={600} width={720} height={266} anchorX={0.5} anchorY={0.5} mouseThrough>
      <Piece compId={1} kind="rays" x={360} y={110} width={620} height={620} anchorX={0.5} anchorY={0.5} />
      <Box var="titleAniNode2" x={104} y={-146} />
      <Piece kind="tip" var="ground" y={200} width={720} height={66} />
      <Box var="titleAniNode1" x={104} y={-146} />
      <Image skin="res/Image/Common/common_title_gxhd.png" x={360} y={110} anchorX={0.5} anchorY={0.5} />
      <Box var="Cards" y={230} visible={false}>
        <Heading text="新的朋友" />
        <Box var="CardListView" y={52} width={720} mouseThrough />
      </Box>
      <Box var="Goods" y={549} visible={false}>
        <Heading text="老朋友带来的礼物" />
        <List var="GoodsListView" x={360} y={56} anchorX={0.5} repeatX={4} spaceX={20} spaceY={14}>
          <Box width={130} height={130} />
        </List>
      </Box>
    </Box>
    <Confetti />
    <Caption text="点击空白处继续" y={1216} width={720} align="center" fontSize={22} color={colour.lilac} />
  </View>
);
