import { colour } from '../../art/palette';
import { Box, Caption, Image, living, motion, Piece, rim, springFrom, swing, Text, turning, View } from '../kit';

const [rays, idol, title, crowd] = [1, 2, 3, 4];
const arrive = motion('arrive', { [idol]: springFrom(0.7, 0.45), [title]: springFrom(2, 0.4) });
const cheering = living('cheering', swing(crowd, 'y', 980, 994, 12), ...turning(rays, 12).nodes);

export default (
  <View width={720} height={1280} animations={[arrive, cheering]}>
    <Image skin="res/Image/Rank/shrine.jpg" width={720} height={1280} solid />
    <Piece
      compId={rays}
      kind="rays"
      x={360}
      y={620}
      width={900}
      height={900}
      anchorX={0.5}
      anchorY={0.5}
      alpha={0.35}
    />
    <Box compId={idol} x={360} y={1000}>
      <Box var="figureContainer" x={-173} y={-673} scaleX={0.72} scaleY={0.72} />
    </Box>
    <Image compId={title} skin="RankHall/worshipped.png" x={360} y={110} anchorX={0.5} anchorY={0.5} />
    <Piece var="imgWordBg" kind="bubble" x={330} y={196} width={370} height={144} visible={false}>
      <Text
        var="textWord"
        x={30}
        y={8}
        width={310}
        height={112}
        leading={8}
        align="center"
        valign="middle"
        wordWrap
        fontSize={28}
      />
    </Piece>
    <Image compId={crowd} skin="res/Image/Rank/admirers.png" y={980} />
    <Piece kind="ribbon_rose" x={140} y={1030} width={440} height={80} />
    <Caption
      var="textName"
      x={190}
      y={1036}
      width={340}
      height={54}
      align="center"
      valign="middle"
      fontSize={34}
      strokeColor={rim('rose')}
    />
    <Caption text="点击任意位置继续" y={1222} width={720} align="center" fontSize={22} color={colour.lilac} />
  </View>
);
