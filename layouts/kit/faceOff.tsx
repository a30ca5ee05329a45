/*
 * Lays out two opponents facing each other, each in a corner with a figure, a name and a power.
 * One numbering ties the tracks of `clash` to the nodes through `compId`, so the corners slide in
 * before the versus sign appears. `who` builds the `var` names, such as `myImg`, through which the
 * parts are filled.
 */
import { colour } from '../../art/palette';
import { Box, Caption, GoldText, Image, keys, Mask, motion, Piece, springFrom, View } from '.';
import { centred, centredText } from './engine';

const [own, enemy, versus] = [1, 2, 3];

/**
 * The corners are 420 wide and rest at 0 and 300, so -420 and 720 put them just outside the stage.
 * They meet at 0.25, recoil 16 outwards by 0.33 and are back by 0.45. The last values must equal
 * the `x` that `FaceOff` gives each corner.
 */
const clash = motion('ani1', {
  [own]: { x: keys(0, -420, 0.25, 0, 0.33, -16, 0.45, 0) },
  [enemy]: { x: keys(0, 720, 0.25, 300, 0.33, 316, 0.45, 300) },
  [versus]: { ...springFrom(4, 0.35, 0.25), alpha: keys(0, 0, 0.25, 0, 0.35, 1) },
});

interface CornerProps {
  compId: number;
  who: 'my' | 'enemy';
  tone: string;
  x: number;
  /** Where the figure stands. */
  middleX: number;
}

/**
 * `middleX` counts from the corner's own left edge: 156 puts the 364 wide figure at -26 and the
 * 300 wide plate at 6. The enemy's 264 is the mirror of that, 420 - 156.
 */
const Corner = ({ who, tone, middleX, ...box }: CornerProps) => (
  <Box y={190} width={420} height={900} {...box}>
    <Image skin={`res/Image/Battle/corner_${tone}.png`} width={420} height={900} />
    <Image var={`${who}Img`} x={middleX - 182} y={30} width={364} height={728} />
    <Box x={middleX - 150} y={750} width={300} height={120}>
      <Image skin={`Battle/plate_${tone}.png`} width={300} height={120} />
      <Caption
        var={`${who}Name`}
        x={16}
        y={6}
        width={272}
        height={58}
        fontSize={32}
        strokeColor={colour.night}
        {...centredText}
      />
      <GoldText var={`${who}Power`} x={10} y={66} width={272} height={48} fontSize={26} {...centredText} />
    </Box>
  </Box>
);

/** The two before their battle, as the root of a layout; `showFaceOff` fills it. */
export const FaceOff = () => (
  <View width={720} height={1280} animations={[clash]}>
    <Mask alpha={0.85} />
    <Corner compId={own} who="my" tone="rose" x={0} middleX={156} />
    <Corner compId={enemy} who="enemy" tone="sky" x={300} middleX={264} />
    <Image compId={versus} skin="Battle/versus.png" x={360} y={620} width={280} height={280} {...centred} />
    <Box var="titleLayer" x={50} y={90} width={620} height={84}>
      <Piece kind="ribbon_rose" width={620} height={84} />
      <Caption var="titleName" y={6} width={620} height={56} fontSize={34} strokeColor="#8f1257" {...centredText} />
    </Box>
  </View>
);
