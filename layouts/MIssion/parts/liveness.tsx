/** What the two screens of the daily missions share. */
import { gloss } from '../../../art/palette';
import {
  AwardRow,
  Box,
  type BoxProps,
  Caption,
  Cropped,
  Image,
  Mask,
  Note,
  Piece,
  Popup,
  RedDot,
  Skeleton,
  turning,
} from '../../kit';

/** A box, with the liveness that it needs below the bar. `LivenessChest` drives it. */
export const Chest = (box: BoxProps) => (
  <Box width={120} height={188} {...box}>
    <Piece kind="glow" name="getLight" x={-20} y={0} width={160} height={160} visible={false} />
    <Image name="closed" skin="Mission/chest_1.png" x={60} y={122} anchorX={0.5} anchorY={0.9} />
    <Image name="Icon" skin="Mission/chestOpen_1.png" x={4} y={21} visible={false} />
    <Image name="getImg" skin="Mission/ready.png" x={18} y={2} visible={false} />
    <RedDot name="ImgRedPoint" x={88} y={42} />
    <Piece kind="star_on" x={42} y={125} width={36} height={36} />
    <Caption name="Text" y={160} width={120} align="center" fontSize={22} strokeColor="#35188f" />
  </Box>
);

/** Today's liveness, beside its flame. */
export const Total = ({ textVar, ...box }: BoxProps & { textVar: string }) => (
  <Box {...box}>
    <Piece kind="money" x={44} y={20} width={270} height={56} />
    <Image skin="Mission/flame.png" />
    <Caption text="今日活跃" x={96} y={20} height={56} valign="middle" stroke={0} />
    <Caption
      var={textVar}
      x={196}
      y={20}
      width={106}
      height={56}
      align="center"
      valign="middle"
      fontSize={42}
      color={gloss.gold[0]}
    />
  </Box>
);

/** She stands behind the ledge, which begins at the lower edge of this. */
export const Assistant = (box: BoxProps) => (
  <Cropped width={330} height={310} {...box}>
    <Skeleton url="res/DragonBones/Mission/assistant.sk" x={130} y={630} />
  </Cropped>
);

const risen = { x: 280, y: -74, anchorX: 0.5, anchorY: 0.5 };
const raysId = 90;
/** Turns the light behind the box whose content is told. */
export const shining = turning(raysId, 20, 'shining');

/** What a box holds. */
export const BoxTip = ({ children }: BoxProps) => (
  <Box var="boxTip" visible={false}>
    <Mask var="tipBg" />
    <Popup
      name="tip"
      titleVar="tipTxt"
      dark
      width={560}
      height={300}
      y={500}
      behind={[
        <Piece compId={raysId} kind="rays" {...risen} width={460} height={460} />,
        <Image var="tipChest" skin="Mission/chest_1.png" {...risen} scaleX={1.7} scaleY={1.7} />,
      ]}
    >
      <AwardRow var="tipList" y={22} width={512} cellSize={122} align="center" />
      <Note text="活跃度达标后即可开启，每日0点重置" y={170} width={512} align="center" color="#d9c6ff" fontSize={22} />
    </Popup>
    {children}
  </Box>
);
