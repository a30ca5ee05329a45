import { Box, type BoxProps, Caption, Image, keys, motion, Piece, springFrom, View } from '../kit';
import { wine } from '../kit/soulMates';

const Gain = ({ words, textVar, ...box }: BoxProps & { words: string; textVar: string }) => (
  <Box {...box}>
    <Caption
      text={words}
      x={-110}
      y={-30}
      width={124}
      height={60}
      align="right"
      valign="middle"
      fontSize={36}
      strokeColor={wine}
    />
    <Caption
      var={textVar}
      x={26}
      y={-30}
      width={170}
      height={60}
      valign="middle"
      fontSize={46}
      color="#ffe184"
      strokeColor={wine}
      stroke={6}
    />
  </Box>
);

const rising = motion('rising', { 1: { ...springFrom(0.5, 0.25), y: keys(0, 680, 1, 620) } });

export default (
  <View width={720} height={1280} mouseEnabled={false} animations={[rising]}>
    <Box compId={1} x={360} y={680}>
      <Piece kind="tip" x={-300} y={-44} width={600} height={88} />
      <Image skin="SoulMate/heart.png" x={-190} y={-36} width={79} height={72} />
      <Gain var="favorBox" words="好感度" textVar="textFavor" />
      <Gain var="charmBox" words="魅力" textVar="textCharm" visible={false} />
    </Box>
  </View>
);
