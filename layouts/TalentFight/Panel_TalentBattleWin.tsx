import {
  Box,
  centred,
  centredText,
  GainButton,
  Image,
  keys,
  List,
  Mask,
  motion,
  Piece,
  springFrom,
  Text,
  turning,
  View,
} from '../kit';
import { scenery } from '../kit/shows';

const [rays, title, snapshot, confetti] = [1, 2, 3, 4];

const arrive = motion('arrive', {
  [title]: springFrom(2.2, 0.4),
  [snapshot]: { ...springFrom(0, 0.5, 0.15), rotation: keys(0, 24, 0.6, -3) },
  [confetti]: { y: keys(0, -520, 0.5, 0, 4, 500), alpha: keys(0, 1, 3, 1, 4, 0) },
});

export default (
  <View width={720} height={1280} animations={[arrive, turning(rays, 24)]}>
    <Mask alpha={0.85} />
    <Image skin="res/Image/CardFight/verdict.png" y={250} width={720} height={900} />
    <Piece compId={rays} kind="rays" x={360} y={300} width={760} height={760} {...centred} {...scenery} />
    <Image compId={confetti} skin="res/Image/WebCastActivity/confetti.png" {...scenery} />
    <Box compId={snapshot} x={360} y={570} width={600} height={500} {...centred}>
      <Box var="photo" x={27} y={25} width={546} height={386} {...scenery}>
        <Image var="clubImg" x={-437} width={1156} height={595} />
        <Image var="myImg" x={-7} y={27} width={350} height={700} />
        <Image var="hostImg" x={213} y={27} width={350} height={700} />
      </Box>
      <Image skin="res/Image/TalentFight/snapshot.png" width={600} height={500} {...scenery} />
      <Image skin="TalentFight/hearts.png" x={486} y={336} {...scenery} />
      <Text var="caption" x={30} y={418} width={540} height={56} fontSize={28} bold {...centredText} />
    </Box>
    <Image compId={title} skin="res/Image/TalentFight/won.png" x={360} y={220} {...centred} />
    <List var="itemList" x={149} y={856} width={422} height={130} repeatY={1} spaceX={16} hScrollBarSkin="">
      <Box width={130} height={130} />
    </List>
    <GainButton var="closeBtn" label="确定" x={230} y={1022} width={260} height={80} />
  </View>
);
