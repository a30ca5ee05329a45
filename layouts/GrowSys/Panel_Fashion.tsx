/*
 * Lays out the wardrobe: the dressed figure at the left, the chosen fashion's details at the right
 * and a sideways list of fashions below. Two motions are declared beside the layout and reach
 * their targets by compId: changing moves the figure and the glitter, shining the rays and the
 * large stars. StarRow draws the stars both in the details and in the list rows.
 */
import { colour, gloss } from '../../art/palette';
import { range } from '../../tables/make';
import {
  Badge,
  Box,
  type BoxProps,
  Caption,
  Card,
  DarkCard,
  GainButton,
  GoldText,
  Image,
  keys,
  Label,
  LightNote,
  LightText,
  List,
  MainButton,
  motion,
  Note,
  Piece,
  RedDot,
  springFrom,
  Text,
  View,
} from '../kit';

/** Five empty stars, and on them "star1" to "star5". */
const StarRow = ({ size, ...box }: BoxProps & { size: number }) => (
  <Box {...box}>
    {range(1, 5).flatMap(n => {
      // With size 46 the fifth star starts at 4 * 46 = 184 and the row is 230 wide, which is why
      // box_star sits at -115, -23: its centre falls on the point it springs from.
      const at = { x: (n - 1) * size, width: size, height: size };
      // The lit star follows the empty one and so covers it; hiding star3 uncovers the empty star
      // beneath. Only lit stars have names.
      return [<Piece kind="star_off" {...at} />, <Piece kind="star_on" name={`star${n}`} {...at} />];
    })}
  </Box>
);

/**
 * These ids tie the motions to the elements: a compId in the layout and the key in a motion must
 * be the same number.
 */
const [figure, glitter, rays, stars] = [1, 2, 3, 4];
/**
 * Shared by rays and glitter. Alpha 0 keeps them unseen until a motion runs, the middle anchor
 * makes the rays turn about their centre, and mouseEnabled off stops pictures this large from
 * taking taps.
 */
const middle = { x: 196, y: 520, anchorX: 0.5, anchorY: 0.5, alpha: 0, mouseEnabled: false };
/**
 * The keys run in pairs of time and value: glitter goes from alpha 1 at 0 to alpha 0 at 0.7 while
 * rising from y 560 to 480. It ends invisible, as it began.
 */
const changing = motion('changing', {
  [figure]: springFrom(0.92, 0.35),
  [glitter]: { alpha: keys(0, 1, 0.7, 0), y: keys(0, 560, 0.7, 480) },
});
/**
 * Rays reach full alpha at 0.15 and are gone at 1.2, having turned 70 degrees by then.
 */
const shining = motion('shining', {
  [rays]: { alpha: keys(0, 0, 0.15, 1, 1.2, 0), rotation: keys(0, 0, 1.2, 70) },
  [stars]: springFrom(1.5, 0.5),
});

/**
 * As wide as a list row, so centred text lines up with the card. Without as const, align would
 * widen to string.
 */
const line = { width: 172, align: 'center' } as const;

/**
 * figureNode's offset is 0.7 times 240 and 960, so a change of scale needs a new x and y too.
 * txt_max lies over box_upgrade, and in a row starNode, txt_active and the txt_haveNot lines share
 * one strip; the filling code decides which of them show.
 */
export default (
  <View width={720} height={1280} mouseThrough animations={[changing, shining]}>
    <Piece kind="rays" compId={rays} width={760} height={760} {...middle} />
    <Box compId={figure} x={196} y={872}>
      <Box var="figureNode" x={-168} y={-672} scaleX={0.7} scaleY={0.7} />
    </Box>
    <Image skin="GrowSys/glitter.png" compId={glitter} width={420} height={420} {...middle} />

    <DarkCard x={386} y={336} width={318} height={544} />
    <Piece kind="ribbon_rose" x={378} y={308} width={334} height={72} />
    <Caption
      var="txt_fashionName"
      x={420}
      y={316}
      width={250}
      height={46}
      align="center"
      valign="middle"
      fontSize={30}
      strokeColor={gloss.rose[2]}
    />
    <Box compId={stars} x={545} y={412}>
      <StarRow var="box_star" x={-115} y={-23} size={46} />
    </Box>
    <Caption text="人气" x={424} y={448} height={50} valign="middle" fontSize={26} strokeColor="#a35200" />
    <Label var="txt_fightPoint" x={490} y={450} font="1_Yellow" fontSize={38} />
    <List var="attrList" x={406} y={514} width={278} height={132} repeatX={1} vScrollBarSkin="">
      <Box width={278} height={44}>
        <Image name="bg" skin="GrowSys/stripe.png" width={278} height={44} />
        <LightText name="txt_attrName" x={18} width={110} height={44} valign="middle" />
        <GoldText name="txt_attrValue" x={130} width={130} height={44} align="right" valign="middle" />
      </Box>
    </List>
    <Box var="box_upgrade" x={406} y={662} width={278} height={110}>
      <Piece kind="row_dark" width={278} height={110} />
      <Box var="itemNode" x={10} y={7} scaleX={0.76} scaleY={0.76} />
      <LightNote var="txt_activeTip" x={116} y={18} width={146} align="center" fontSize={22} />
      <LightText var="curItemNum" x={110} y={54} width={76} align="right" fontSize={30} bold />
      <LightText var="costItemNum" x={188} y={54} width={70} fontSize={30} bold />
    </Box>
    <Image var="txt_max" skin="GrowSys/fullStars.png" x={408} y={676} width={274} height={80} />
    <GainButton var="btn_upgrade" label="升星" dot="upgradeRedPoint" x={400} y={790} width={140} />
    <MainButton var="btn_dress" label="穿戴" x={550} y={790} width={140} />

    <Image skin="GrowSys/rail.png" y={896} width={720} height={24} />
    <List var="fashionList" x={12} y={896} width={708} height={268} repeatY={1} spaceX={-8} hScrollBarSkin="">
      <Box width={172} height={268} solid>
        <Card x={6} y={42} width={160} height={224} />
        <Piece kind="card_on" name="imgSelected" x={6} y={42} width={160} height={224} />
        <Image skin="GrowSys/hanger.png" x={16} width={140} height={52} />
        <Image name="img_border" skin="Common/frame_4.png" x={30} y={56} width={112} height={112}>
          <Image name="img_fashionIcon" x={7} y={7} width={98} height={98} />
        </Image>
        <Badge name="img_flag" text="已穿戴" x={46} y={140} width={80} />
        <Text name="txt_name" y={174} bold {...line} />
        <StarRow name="starNode" x={16} y={214} size={28} />
        <Note name="txt_haveNot" text="未拥有" y={204} {...line} />
        <Note name="txt_getway" y={228} color={colour.ink} {...line} />
        <Text name="txt_active" text="可激活" y={214} color={gloss.mint[2]} bold {...line} />
        <RedDot name="ImagePointRed" x={128} y={50} />
      </Box>
    </List>
  </View>
);
