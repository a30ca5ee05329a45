/*
 * Shows the result of a match: a title and a scene spring in, confetti falls before turning rays,
 * and the prizes fade in last. Nodes and animations meet through the compIds below.
 */
import {
  Box,
  Caption,
  centred,
  centredText,
  GoldText,
  Image,
  keys,
  LightNote,
  LightText,
  Mask,
  motion,
  Piece,
  springFrom,
  turning,
  View,
} from '../kit';

/**
 * A compId must be unique in this view, as the tracks of the animations find their nodes by it.
 */
const [title, scene, awards, rays, confetti] = [1, 2, 3, 4, 5];

/**
 * `keys` takes pairs of a time and a value. The prizes stay at alpha 0 until 0.5 and are fully
 * visible at 0.8. The confetti falls from -300 to 500 by time 4 and fades from time 3 on.
 */
const arriving = motion('arriving', {
  [title]: springFrom(2.2, 0.4),
  [scene]: springFrom(0, 0.5, 0.15),
  [awards]: { alpha: keys(0, 0, 0.5, 0, 0.8, 1) },
  [confetti]: { y: keys(0, -300, 4, 500), alpha: keys(0, 1, 3, 1, 4, 0) },
});

/**
 * `comment` overlaps the two lines about wins and starts hidden, so show it in their place and not
 * beside them. The large box ignores the mouse, which leaves touches to `Bg`; `Items` stands
 * outside it so that its prizes can still be touched.
 */
export default (
  <View width={720} height={1280} animations={[arriving, turning(rays, 20)]}>
    <Mask var="Bg" alpha={0.85} />
    <Box mouseEnabled={false}>
      <Image skin="res/Image/CardFight/verdict.png" y={270} width={720} height={780} />
      <Box var="glory" overlaps>
        <Piece kind="rays" compId={rays} x={360} y={520} width={720} height={720} alpha={0.6} {...centred} />
        <Image compId={confetti} skin="res/Image/BusyCompetition/confetti.png" width={720} height={640} />
      </Box>
      <Image var="imgOutcome" compId={scene} x={360} y={550} width={720} height={390} {...centred} />
      <Image var="ImgTitle" compId={title} x={360} y={260} width={680} height={220} {...centred} />
      <GoldText var="TxtWinTimes" y={750} width={720} height={48} fontSize={36} {...centredText} />
      <LightNote
        var="TxtWord"
        text="连胜越多，积分越高"
        y={798}
        width={720}
        height={32}
        fontSize={22}
        {...centredText}
      />
      <LightText var="comment" y={764} width={720} height={48} fontSize={28} visible={false} {...centredText} />
      <Caption text="— 本场奖励 —" y={846} width={720} height={40} fontSize={26} {...centredText} />
      <LightText var="TxtClick" y={1076} width={720} height={40} fontSize={26} {...centredText} />
    </Box>
    <Box var="Items" compId={awards} y={904} mouseThrough />
  </View>
);
