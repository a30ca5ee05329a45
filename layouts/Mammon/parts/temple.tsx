/** Red lacquer and gold: what the screens of the gods are built of. */
import {
  Box,
  type BoxProps,
  Caption,
  centred,
  centredText,
  Frame,
  Image,
  keys,
  type LabelProps,
  LightText,
  Mask,
  motion,
  Piece,
  RedDot,
  RoundButton,
  type SpriteProps,
  springFrom,
  View,
  type ViewProps,
} from '../../kit';

export const cream = '#ffe9c4';
export const green = '#6bf5a8';
const sizeGrid = '40,40,40,40';

export const Gilded = (props: LabelProps) => <Caption color="#ffeea8" strokeColor="#560a14" {...props} />;

export const Inlay = (props: SpriteProps) => <Image skin="Mammon/inlay.png" sizeGrid={sizeGrid} {...props} />;

interface ShrineProps extends ViewProps {
  title: string;
  height: number;
  help?: boolean;
  maskVar?: string;
}
/** A pop-up under a golden roof, as the root of a layout. Its children have a width of 640. */
export const Shrine = ({ title, height, help, maskVar, children, ...view }: ShrineProps) => (
  <View width={720} height={1280} {...view}>
    <Mask var={maskVar} alpha={0.75} />
    <Frame y={(1280 - height) / 2} width={720} height={height}>
      <Image skin="Mammon/wall.png" sizeGrid={sizeGrid} x={20} y={90} width={680} height={height - 90} />
      <Image skin="res/Image/Mammon/roof.png" width={720} height={130} />
      <Gilded text={title} x={220} y={42} width={280} height={62} fontSize={38} {...centredText} />
      <Box x={40} y={136} width={640} height={height - 156}>
        {children}
      </Box>
      {help && <RoundButton kind="help" var="btnHelp" x={30} y={70} />}
      <RoundButton var="btnClose" x={626} y={70} />
    </Frame>
  </View>
);

/** Room for an item cell in a golden setting, by its centre. */
export const Setting = ({ size = 130, children, ...box }: BoxProps & { size?: number }) => (
  <Box width={130} height={130} scaleX={size / 130} scaleY={size / 130} {...centred} solid {...box}>
    <Image skin="Mammon/setting.png" x={-10} y={-10} width={150} height={150} />
    <Box name="itemContainer" />
    {children}
  </Box>
);

export const Level = (props: LabelProps) => <Gilded name="textStrength" align="right" stroke={5} {...props} />;

export const Plus = (props: SpriteProps) => <Piece kind="btn_plus" name="imgPut" width={48} height={51} {...props} />;

/** The children of a `Setting` that is a god's position. */
export const position = () => [
  <Image name="imgBg" width={130} height={130} />,
  <Level x={40} y={88} width={78} fontSize={28} />,
  <RedDot name="imgRedPoint" x={108} y={-6} />,
];

export const EmptySign = ({ text, ...box }: BoxProps & { text: string }) => (
  <Box var="emptySign" width={640} height={180} visible={false} {...box}>
    <Image skin="Mammon/chest.png" x={256} width={128} height={128} alpha={0.6} />
    <LightText text={text} y={136} width={640} align="center" color={cream} />
  </Box>
);

export const moving = { rays: 11, riches: 12, prize: 13 };

/** Lights up the `Splendour`, and lets the node of the prize spring. */
export const made = (prizeFades: boolean) =>
  motion('made', {
    [moving.rays]: { alpha: keys(0, 0, 0.1, 1, 1.2, 1, 1.8, 0), rotation: keys(0, 0, 1.8, 80) },
    [moving.riches]: {
      alpha: keys(0, 1, 0.6, 1, 1, 0),
      scaleX: keys(0, 0.3, 0.4, 1.1, 1, 1.4),
      scaleY: keys(0, 0.3, 0.4, 1.1, 1, 1.4),
    },
    [moving.prize]: { ...springFrom(0.4, 0.4), ...(prizeFades && { alpha: keys(0, 1, 1.5, 1, 1.8, 0) }) },
  });

/** Rays and a shower of gold around a point, unseen until `made` plays. */
export const Splendour = (box: SpriteProps) => (
  <Box mouseEnabled={false} {...box}>
    <Piece kind="rays" compId={moving.rays} width={620} height={620} alpha={0} {...centred} />
    <Image skin="res/Image/Mammon/riches.png" compId={moving.riches} width={400} height={400} alpha={0} {...centred} />
  </Box>
);
