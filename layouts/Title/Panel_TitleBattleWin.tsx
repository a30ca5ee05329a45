import { colour } from '../../art/palette';
import {
  Box,
  Caption,
  centred,
  centredText,
  GoldText,
  Image,
  keys,
  LightText,
  List,
  motion,
  Piece,
  Rows,
  springFrom,
  turning,
  View,
} from '../kit';
import { scenery } from '../kit/shows';

const [rays, title, emblem, ribbon, confetti] = [1, 2, 3, 4, 5];

const arrive = motion('arrive', {
  [title]: springFrom(2.2, 0.4),
  [emblem]: { ...springFrom(3, 0.4, 0.3), alpha: keys(0, 0, 0.3, 0, 0.45, 1) },
  [ribbon]: springFrom(0, 0.4, 0.4),
  [confetti]: { y: keys(0, -520, 0.6, 0, 4, 500), alpha: keys(0, 1, 3, 1, 4, 0) },
});

export default (
  <View width={720} height={1280} animations={[arrive, turning(rays, 24)]}>
    <Image var="clickArea" skin="res/Image/Promotion/ceremony.jpg" width={720} height={1280} solid />
    <Box mouseEnabled={false}>
      <Piece compId={rays} kind="rays" x={470} y={440} width={620} height={620} {...centred} {...scenery} />
      <Image var="roleImg" x={70} y={176} width={310} height={620} />
      <Image var="emblem" compId={emblem} x={480} y={440} width={363} height={330} {...centred} />
      <Image compId={title} skin="res/Image/Promotion/passed.png" x={360} y={110} {...centred} />
      <Box compId={ribbon} x={360} y={850} width={520} height={130} {...centred}>
        <Image skin="res/Image/GrowSys/renown_ribbon.png" width={520} height={130} />
        <Caption var="titleName" y={20} width={520} height={66} fontSize={44} strokeColor="#8f1257" {...centredText} />
      </Box>
      <Caption text="点击任意位置继续" y={1222} width={720} align="center" fontSize={22} color={colour.lilac} />
    </Box>
    <Rows var="attrList" x={150} y={930} width={420} height={144} spaceY={6}>
      <Box width={420} height={44}>
        <Piece kind="pill_night" width={420} height={44} />
        <LightText var="attrPre" x={40} height={44} valign="middle" fontSize={26} />
        <Image skin="Renown/onward.png" x={226} y={8} width={34} height={28} />
        <GoldText var="attrNow" x={290} height={44} valign="middle" fontSize={30} />
      </Box>
    </Rows>
    <List var="itemList" x={188} y={1094} width={344} height={104} repeatY={1} spaceX={16} hScrollBarSkin="">
      <Box width={104} height={104} />
    </List>
    <Image compId={confetti} skin="res/Image/WebCastActivity/confetti.png" {...scenery} />
  </View>
);
