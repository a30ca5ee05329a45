/** What lies at the sides of the hall, the sea and the fight. */
import { GainButton, RoundButton } from './buttons';
import { Rows } from './controls';
import {
  Box,
  type BoxProps,
  Button,
  centredText,
  Image,
  type ImageProps,
  List,
  type ListProps,
  Sprite,
} from './engine';
import { Piece } from './pieces';
import { Caption, LightNote, LightText } from './texts';

/** Dark glass in a brass rim. Taps end on it. */
export const Plate = (props: ImageProps) => <Image skin="Ballroom/plate.png" sizeGrid="20,20,20,20" solid {...props} />;

/** Its arrow points to the left. `x` is its middle, about which it is mirrored. */
export const FoldButton = (props: BoxProps) => (
  <Button skin="Ballroom/fold.png" width={44} height={52} anchorX={0.5} {...props} />
);

/** A round portrait. */
export const Head = ({ width = 64, ...props }: ImageProps) => <Image width={width} height={width} {...props} round />;

/** For `BossInfoItem`. */
export const BossRows = ({ rowHeight, fontSize, ...list }: ListProps & { rowHeight: number; fontSize: number }) => {
  const { width = 0 } = list;
  const line = { height: rowHeight, fontSize, valign: 'middle' } as const;
  const state = { ...line, x: width - 100, width: 100, align: 'right', bold: true } as const;
  return (
    <Rows spaceY={0} {...list}>
      <Box width={width} height={rowHeight}>
        <Piece kind="line" width={width} height={2} alpha={0.25} />
        <LightText name="txt_name" width={width - 4 * fontSize} {...line} />
        <LightText name="txt_state" text="空闲" color="#83db0f" {...state} />
        <LightText name="txt_leftTime" color="#ff8f9f" visible={false} {...state} />
      </Box>
    </Rows>
  );
};

/** Slides out to the left. Its child is the caption of the chances that are left. */
export const BossBox = ({ children, ...box }: BoxProps) => (
  <Box var="box_bossList" overlaps {...box}>
    <Plate width={354} height={218} />
    {children}
    <LightText var="txt_leftCnt" text="- / -" x={190} width={96} height={56} fontSize={28} bold {...centredText} />
    <RoundButton kind="plus" var="btn_buy" x={294} y={4} width={48} height={50} />
    <BossRows var="bossList" x={16} y={56} width={322} height={154} rowHeight={44} fontSize={22} />
    <FoldButton var="btn_bossFold" x={378} y={2} />
  </Box>
);

/** For `BossTeamItem`: two slots, 100 wide. */
export const TeamSlots = (list: ListProps) => (
  <List var="teamList" repeatX={1} repeatY={2} spaceY={4} {...list}>
    <Box width={100} height={116}>
      <Plate width={100} height={116} solid={false} />
      <Image skin="Ballroom/emptySeat.png" x={22} y={8} width={56} height={56} />
      <Head name="img_head" x={21} y={5} width={58} />
      <Image name="img_capFlag" skin="Ballroom/captain.png" x={4} y={3} />
      <Caption name="txt_level" y={63} width={100} fontSize={20} align="center" strokeColor="#1c1040" />
      <LightText name="txt_name" x={-4} y={88} width={108} fontSize={18} align="center" />
      <LightNote name="txt_empty" text="虚位以待" y={76} width={100} fontSize={20} align="center" visible={false} />
    </Box>
  </List>
);

/** Slides out to the right. */
export const TeamBox = (box: BoxProps) => (
  <Box var="box_teamList" x={596} overlaps {...box}>
    <TeamSlots x={18} />
    <FoldButton var="btn_teamFold" x={-22} y={2} scaleX={-1} />
  </Box>
);

/** For `RefreshItem`. */
export const RefreshButton = (box: BoxProps) => (
  <GainButton var="btn_refresh" label="刷新" width={112} height={52} visible={false} {...box}>
    <Sprite var="refreshItemNode" x={22} y={-68} scaleX={0.52} scaleY={0.52} />
  </GainButton>
);
