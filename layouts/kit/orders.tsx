/*
 * Sets products on their feet, makes them breathe, and builds a comparison of two products and a
 * whole layout for a lost one. Pictures and motion meet through `compId`: the number on an Image
 * has to match the one given to `breathing` or `swing`. `Showcase` hands out 1 and 2 but brings no
 * motion, so the layout around it adds that; `Failure` brings its own, with 1 for the product and
 * 2 for the cloud.
 */
import { colour } from '../../art/palette';
import { Box, Image, View } from './engine';
import { Frame, Mask } from './frames';
import { living, swing } from './motion';
import { Piece } from './pieces';
import { Caption, GoldText, LightNote } from './texts';

/** A product on its feet, which stand at x and y. */
export const standing = (x: number, y: number, size: number) =>
  ({ x, y, width: size, height: size, anchorX: 0.5, anchorY: 300 / 320 }) as const;

/**
 * The id also sets the pace, so neighbours don't move in step: in 12 seconds id 1 stretches 6
 * times and sways 3 times, id 2 does so 7 and 4 times. Ids must be whole numbers, or `swing` would
 * not end on its first value and the loop would jump.
 */
const breaths = (id: number) => [swing(id, 'scaleY', 1, 1.04, 5 + id), swing(id, 'rotation', -2, 2, 2 + id)];

/** The products with these `compId`s breathe. */
export const breathing = (...ids: number[]) => living('living', ...ids.flatMap(breaths));

/**
 * `x` is the middle, not the left edge: 150 puts the box from 60 to 240.
 */
const Gain = ({ name, icon, x, y }: { name: string; icon: string; x: number; y: number }) => (
  <Box var={name} x={x - 90} y={y} width={180} height={42}>
    <Piece kind="money" x={10} width={170} height={42} />
    <Image skin={`Common/token_${icon}.png`} y={-1} width={44} height={44} />
    <GoldText name="Text" x={44} width={124} height={42} align="center" valign="middle" fontSize={26} />
  </Box>
);

/**
 * The order counts, as the index gives the `compId`, the height of the feet and the numbers of the
 * gains: InfoItem1 and 2 for the first entry, 3 and 4 for the second.
 */
const stages = [
  { side: 'Pre', x: 150, size: 230 },
  { side: 'Next', x: 470, size: 300 },
];

/** For `compareStages`: two products on their podiums, 640 × 540. They have the `compId`s 1 and 2. */
export const Showcase = ({ x = 0, y = 0 }) => (
  <Box x={x} y={y} width={640} height={540}>
    <Image skin="res/Image/Order/showcase.png" width={640} height={540} />
    {stages.flatMap(({ side, x, size }, i) => [
      <Image var={`Image${side}Order`} compId={i + 1} {...standing(x, i ? 312 : 330, size)} />,
      <Caption var={`Text${side}OrderName`} x={x - 140} y={384} width={280} align="center" fontSize={30} />,
      <Gain name={`InfoItem${2 * i + 1}`} icon="goldcoin" x={x} y={428} />,
      <Gain name={`InfoItem${2 * i + 2}`} icon="exp" x={x} y={478} />,
    ])}
  </Box>
);

/** Shows once a tap would close the message. */
export const TapHint = () => (
  <Caption
    var="hint"
    text="点击任意位置继续"
    y={1050}
    width={720}
    align="center"
    color={colour.lilac}
    visible={false}
    mouseEnabled={false}
  />
);

/** The product that got away, as the root of a layout. */
export const Failure = ({ title, advice }: { title: string; advice: string }) => (
  <View width={720} height={1280} animations={[living('living', ...breaths(1), swing(2, 'x', 330, 390, 3))]}>
    <Mask var="NodeClickMask" alpha={0.94} />
    <Frame y={230} width={720} height={800} solid={false} mouseEnabled={false}>
      <Image skin="res/Image/Order/way_di.png" width={720} height={800} />
      <Image skin={title} x={360} y={110} anchorX={0.5} anchorY={0.5} />
      <Image var="ImagePreOrder" compId={1} {...standing(360, 560, 360)} />
      <Image compId={2} skin="res/Image/Order/raincloud.png" x={330} y={176} anchorX={0.5} />
      <Caption var="TextPreOrderName" y={640} width={720} align="center" fontSize={36} strokeColor="#35188f" />
      <LightNote text={advice} y={702} width={720} align="center" fontSize={24} />
    </Frame>
    <TapHint />
  </View>
);
