import {
  Box,
  Caption,
  centred,
  centredText,
  GainButton,
  Image,
  keys,
  LightNote,
  Mask,
  motion,
  Piece,
  RichText,
  springFrom,
  turning,
  View,
} from '../kit';
import { scenery } from '../kit/shows';

const [rays, title, trophy, confetti] = [1, 2, 3, 4];

const arrive = motion('arrive', {
  [title]: springFrom(2.2, 0.4),
  [trophy]: springFrom(0, 0.5, 0.2),
  [confetti]: { y: keys(0, -520, 0.5, 40, 4, 500), alpha: keys(0, 1, 3, 1, 4, 0) },
});

export default (
  <View width={720} height={1280} animations={[arrive, turning(rays, 24)]}>
    <Mask alpha={0.8} />
    <Piece compId={rays} kind="rays" x={360} y={310} width={760} height={760} {...centred} {...scenery} />
    <Image skin="res/Image/CardFight/verdict.png" y={330} width={720} height={720} />
    <Image compId={trophy} skin="res/Image/Billboard/trophy.png" x={360} y={540} {...centred} />
    <Image compId={title} skin="res/Image/Billboard/won.png" x={360} y={290} {...centred} />
    <RichText var="labTip" x={70} y={712} width={580} height={100} fontSize={30} leading={12} align="center" wordWrap />
    <Box x={190} y={830} width={340} height={64}>
      <Piece kind="pill_night" width={340} height={64} />
      <LightNote text="战利品" x={28} height={64} valign="middle" fontSize={24} />
      <Image skin="Common/token_goldcoin.png" x={116} y={6} width={52} height={52} />
      <Caption
        var="labCoin"
        x={170}
        width={150}
        height={64}
        fontSize={34}
        color="#ffe56d"
        strokeColor="#7a3d00"
        {...centredText}
      />
    </Box>
    <GainButton var="okBtn" label="确定" x={230} y={926} width={260} height={80} />
    <Image compId={confetti} skin="res/Image/WebCastActivity/confetti.png" {...scenery} />
  </View>
);
