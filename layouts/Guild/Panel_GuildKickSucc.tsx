import {
  Box,
  centred,
  Image,
  LightNote,
  LightText,
  List,
  Mask,
  motion,
  Piece,
  springFrom,
  turning,
  View,
} from '../kit';

const [rays, title, belt] = [1, 2, 3];

export default (
  <View
    width={720}
    height={1280}
    animations={[
      turning(rays, 16),
      motion('arriving', { [title]: springFrom(2.4, 0.4), [belt]: springFrom(0, 0.5, 0.25) }),
    ]}
  >
    <Mask var="bgImg" alpha={0.95} />
    <Box mouseEnabled={false}>
      <Piece compId={rays} kind="rays" x={360} y={500} width={900} height={900} {...centred} />
      <Image skin="res/Image/GuildKick/pennants.png" y={240} width={720} height={520} />
      <Box var="winner" x={120} y={250} />
      <Image compId={title} skin="res/Image/GuildKick/victory.png" x={360} y={180} {...centred} />
      <Image compId={belt} skin="res/Image/GuildKick/belt.png" x={360} y={740} width={680} height={220} {...centred} />
      <LightText text="获得奖励" y={868} width={720} align="center" fontSize={28} bold />
      <LightNote text="点击任意位置继续" y={1216} width={720} align="center" fontSize={22} />
    </Box>
    <List var="itemList" x={360} y={920} anchorX={0.5} spaceX={16} spaceY={12}>
      <Box width={130} height={130} />
    </List>
  </View>
);
