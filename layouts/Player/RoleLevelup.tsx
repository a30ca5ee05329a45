/*
 * Shows a level gained over a dimmed screen: a cheering picture slides into place before turning
 * rays, the old and new levels stand on either side of an arrow, and three cards below hold a name
 * and a value. One animation node lies behind the cheering picture and another in front of the
 * stage.
 */
import { Box, Caption, Card, Image, Label, Mask, motion, Piece, Text, turning, View } from '../kit';

/**
 * Right-aligned, so values of different lengths end on one line and the text keeps clear of the
 * arrow that overlaps the left of its box.
 */
const gain = { height: 66, align: 'right', valign: 'middle', fontSize: 34, bold: true, color: '#12946a' } as const;

const [rays, friends] = [1, 2];
/**
 * Moves the picture up from 330 to 232, with backOut carrying it slightly past the goal before it
 * settles. The last key equals the y set on the image, so the picture rests in the same spot with
 * or without the motion.
 */
const arriving = motion('arriving', {
  [friends]: {
    y: [
      [0, 330, 'backOut'],
      [0.35, 232],
    ],
  },
});

/**
 * Cards are placed by their centres, 78 apart: 39, 117 and 195. At 70 high, the first covers 4 to
 * 74 and the next starts at 82, leaving a gap of 8.
 */
export default (
  <View width={720} height={1280} animations={[turning(rays, 14), arriving]}>
    <Mask alpha={0.78} />
    <Piece compId={rays} kind="rays" x={360} y={470} width={1000} height={1000} anchorX={0.5} anchorY={0.5} />
    <Box var="aniNode2" x={104} y={214} />
    <Image compId={friends} skin="res/Image/Role/cheering.png" y={232} />
    <Image skin="res/Image/Role/stageFront.png" y={620} />
    <Image var="logo" skin="res/Image/Role/jssj.png" x={360} y={190} scaleX={1.5} anchorX={0.5} anchorY={0.5} />
    <Caption var="lv1" x={60} y={624} width={200} height={150} align="right" valign="middle" fontSize={44} />
    <Piece kind="up" x={330} y={699} width={60} height={60} rotation={90} anchorX={0.5} anchorY={0.5} />
    <Label
      var="lv2"
      x={400}
      y={624}
      width={280}
      height={150}
      valign="middle"
      fontSize={88}
      bold
      color="#ffe27a"
      stroke={8}
      strokeColor="#b35a00"
    />
    <Box var="aniNode1" x={104} y={443} />
    <Box var="gains" x={140} y={792}>
      {[1, 2, 3].map(place => (
        <Card
          kind="card_gold"
          name={`gain${place}`}
          x={220}
          y={place * 78 - 39}
          width={440}
          height={70}
          anchorX={0.5}
          anchorY={0.5}
        >
          <Text name={`txt_name${place}`} x={34} width={200} height={66} valign="middle" fontSize={30} bold />
          <Piece kind="up" x={236} y={15} width={38} height={38} />
          <Text name={`txt_tip${place}`} x={250} width={156} {...gain} />
        </Card>
      ))}
    </Box>
  </View>
);
