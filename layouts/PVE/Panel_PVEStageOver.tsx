/*
 * Shows the result of a stage as one of two full-size boxes, Win and Lose, stacked over a common
 * mask. Win starts visible and Lose hidden, so showing a defeat means switching both. Three
 * animations, 'winning', 'celebrating' and 'losing', move pictures inside these boxes, and the
 * numbers that tie them to their targets are named once and used on both sides. Rewards, stars and
 * buttons are reached from outside through their var names.
 */
import { colour } from '../../art/palette';
import {
  Box,
  Caption,
  centred,
  DarkCard,
  Image,
  keys,
  LightNote,
  List,
  living,
  MainButton,
  motion,
  OtherButton,
  Piece,
  springFrom,
  swing,
  Text,
  View,
} from '../kit';

const stage = { width: 720, height: 1280 };
/**
 * Names are matched to numbers by position, so a new one needs an entry in both lists. The same
 * constant serves as key in a motion and as compId in the view.
 */
const [title, winner, cup, leftBeam, rightBeam, confetti, coach, advice] = [1, 2, 3, 4, 5, 6, 7, 8];
/**
 * Drawn twice from the same places, first unlit and then lit, so that hiding a lit star uncovers
 * its dark twin. The outer two stand 159 pixels to either side of the middle one: 359 - 200 = 518
 * - 359.
 */
const stars = [
  { x: 200, y: 231, width: 150, height: 150, rotation: -16 },
  { x: 359, y: 188, width: 190, height: 190 },
  { x: 518, y: 222, width: 150, height: 150, rotation: 16 },
];

/**
 * Values here repeat places in the view: the podium's 396 is the lower end of its swing, and the
 * coach comes to rest at his x of -30. The confetti is 900 high and starts at y -900, just above
 * the screen; it is fully opaque until 3 and gone at 4. Its alpha of 0 in the view keeps it unseen
 * before the animation plays.
 */
const animations = [
  motion('winning', {
    [title]: springFrom(0, 0.4, 0.3),
    [cup]: springFrom(0, 0.5, 0.5),
    [confetti]: { y: keys(0, -900, 0.6, -200, 4, 500), alpha: keys(0, 1, 3, 1, 4, 0) },
  }),
  living(
    'celebrating',
    swing(winner, 'y', 396, 404, 8),
    swing(cup, 'rotation', 2, 10, 4),
    swing(leftBeam, 'rotation', 8, 34, 2),
    swing(rightBeam, 'rotation', -34, -8, 3),
  ),
  motion('losing', { [coach]: { x: keys(0, -400, 0.3, -30) }, [advice]: springFrom(0, 0.3, 0.3) }),
];

/**
 * textVar becomes the var of the amount, while name is only the fixed caption. The amount is
 * aligned right and ends at 112 + 140 = 252, so longer numbers grow leftwards, towards the
 * caption.
 */
const Gain = ({ icon, name, x, textVar }: { icon: string; name: string; x: number; textVar: string }) => (
  <Box x={x} y={18} width={270} height={52}>
    <Piece kind="pill_night" width={270} height={52} />
    <Image skin={icon} x={4} y={2} width={48} height={48} />
    <LightNote text={name} x={60} y={14} fontSize={22} />
    <Caption
      var={textVar}
      x={112}
      y={9}
      width={140}
      align="right"
      fontSize={30}
      color="#ffe56d"
      strokeColor={colour.night}
    />
  </Box>
);

/**
 * The anchor at the lower edge makes a beam turn about its foot at y 820. Standing upright it
 * would reach 820 - 900 = -80, past the top of the screen.
 */
const Beam = (place: { compId: number; x: number }) => (
  <Image skin="PVENew/beam.png" {...place} y={820} width={300} height={900} anchorX={0.5} anchorY={1} />
);

/**
 * x is taken out and the rest, here var, is spread onto the box. Both tiles hold a picture named
 * Icon without a skin, so look it up within its own tile.
 */
const Tile = ({ x, ...box }: { x: number; var: string }) => (
  <Box x={x} y={770} width={300} height={310} solid {...box}>
    <Image name="Icon" width={300} height={310} />
  </Box>
);

/**
 * Order is depth: closeMask comes first and lies under both results, whose mouseThrough is there
 * for presses on their empty spots. The title is drawn between the unlit and the lit stars, so lit
 * ones cover it where they meet.
 */
export default (
  <View {...stage} animations={animations}>
    <Piece var="closeMask" kind="mask" {...stage} />

    <Box var="Win" {...stage} mouseThrough>
      <Image skin="res/Image/PVE/awardNight.jpg" {...stage} />
      <Beam compId={leftBeam} x={20} />
      <Beam compId={rightBeam} x={700} />
      <Box var="animatorWin2" x={104} y={-56} />
      <Image compId={confetti} skin="res/Image/PVE/confetti.png" width={720} height={900} alpha={0} />
      <Image compId={cup} skin="res/Image/PVE/cup.png" x={500} y={816} anchorX={0.5} anchorY={1} />
      <Box var="podium" compId={winner} x={50} y={396} scaleX={0.86} scaleY={0.86} />
      <Image skin="res/Image/PVE/fans.png" y={680} />
      {stars.map(star => (
        <Image skin="PVENew/bigStar_off.png" {...star} {...centred} />
      ))}
      <Image compId={title} skin="res/Image/PVE/passed.png" x={360} y={378} {...centred} />
      {stars.map((star, i) => (
        <Image var={`Star${i + 1}`} skin="PVENew/bigStar_on.png" {...star} {...centred} />
      ))}
      <Box var="animatorWin1" x={104} y={-56} />
      <DarkCard x={50} y={810} width={620} height={300}>
        <Gain icon="Common/token_exp.png" name="经验" x={30} textVar="textExp" />
        <Gain icon="Common/token_goldcoin.png" name="金币" x={320} textVar="textGold" />
        <Piece kind="rays" x={310} y={184} width={560} height={220} {...centred} alpha={0.6} />
      </DarkCard>
      <Box var="awardGo" x={194} y={992} width={332}>
        <List var="awardList" x={170} width={560} height={280} {...centred} spaceX={10} spaceY={10} vScrollBarSkin="">
          <Box width={130} height={130} />
        </List>
      </Box>
      <OtherButton var="btn_winAgain" label="再来一次" x={70} y={1130} width={270} height={80} />
      <MainButton var="btn_winNext" label="下一关卡" x={380} y={1130} width={270} height={80} />
    </Box>

    <Box var="Lose" {...stage} mouseThrough visible={false}>
      <Image skin="res/Image/PVE/backstage.jpg" {...stage} />
      <Image skin="res/Image/PVE/failed.png" x={360} y={160} {...centred} />
      <Image compId={coach} skin="res/Image/PVE/coach.png" x={-30} y={250} />
      <Box compId={advice} x={300} y={410} width={390} height={150} anchorY={0.5}>
        <Piece kind="bubble_left" width={390} height={150} />
        <Text
          text={'别灰心，输一局而已！\n带大家练一练再来吧。'}
          x={44}
          width={320}
          height={144}
          fontSize={30}
          leading={10}
          bold
          valign="middle"
        />
      </Box>
      <DarkCard x={30} y={690} width={660} height={414}>
        <Caption
          text="这样可以变得更强"
          y={24}
          width={660}
          align="center"
          fontSize={32}
          stroke={6}
          strokeColor="#35188f"
        />
      </DarkCard>
      <Tile var="failUpBox1" x={52} />
      <Tile var="failUpBox2" x={368} />
      <MainButton var="btn_loseAgain" label="再次挑战" x={215} y={1130} width={290} height={80} />
    </Box>
    <LightNote text="点击空白处返回" y={1232} width={720} align="center" fontSize={22} />
  </View>
);
