import { colour } from '../../art/palette';
import { board } from '../../art/pictures/EquipmentUpkeep/laboratory';
import {
  Box,
  Bubble,
  Caption,
  centred,
  Image,
  Label,
  LightText,
  List,
  living,
  motion,
  Page,
  Piece,
  RedDot,
  RoundButton,
  Skeleton,
  swing,
} from '../kit';
import { Flare, flaring, PartName } from './parts/bench';

const [leads, flare] = [1, 2];
const [middleX, middleY] = board.middle;
const boardSize = { width: board.width, height: board.height };
const line = { x: -70, width: 140, align: 'center', fontSize: 20, bold: true } as const;

/** Placed by its middle. */
const Socket = ({ x, y }: { x: number; y: number }) => (
  <Box x={x} y={y}>
    <Image skin="Upkeep/textPlate.png" sizeGrid="14,14,14,14" x={-63} y={64} width={126} height={56} />
    <Image skin="Upkeep/chipSocket.png" width={124} height={124} {...centred} />
    <Image name="ImgIcon" width={56} height={56} {...centred} />
    <Box name="Item" x={-52} y={-51} />
    <Label name="TxtTip" {...line} y={64} height={56} valign="middle" leading={3} strokeColor="#000000" />
    <Label name="TxtName" {...line} y={68} stroke={2} strokeColor="#000000" />
    <LightText name="TxtAttr" {...line} y={93} bold={false} />
    <RedDot name="ImgRedPoint" x={36} y={-64} />
    <Box name="Bg" x={-62} y={-62} width={124} height={182} />
  </Box>
);

const PartRow = () => (
  <Box width={258} height={114}>
    <Piece kind="card_night" width={258} height={114} />
    <Piece kind="card_dusk_on" var="selectRect" width={258} height={114} visible={false} />
    <Image var="defaultEquipment" x={54} y={56} width={68} height={68} {...centred} />
    <Box var="EquipItem" x={54} y={56} scaleX={0.7} scaleY={0.7} />
    <Caption var="TxtName" x={104} y={22} width={148} fontSize={22} strokeColor={colour.night} stroke={2} />
    <Box var="Slots" x={115} y={76}>
      {board.sockets.map((_, i) => (
        <Box x={i * 24}>
          <Image name="Bg" skin="Upkeep/markBed.png" width={24} height={24} {...centred} />
          <Image name="Img" width={24} height={24} {...centred} />
        </Box>
      ))}
    </Box>
    <RedDot var="ImgRedPoint" x={228} y={2} />
  </Box>
);

export default (
  <Page
    hud="role"
    backdrop="res/Image/Upkeep/laboratory.jpg"
    animations={[living('living', swing(leads, 'alpha', 1, 0.7, 5)), motion('success', { [flare]: flaring(1.5) })]}
  >
    <List var="equipList" x={8} y={202} width={258} height={956} repeatX={1} spaceY={6} vScrollBarSkin="">
      <PartRow />
    </List>
    <Box x={272} y={202}>
      <Image skin="res/Image/Equipment/equip_bg.png" {...boardSize} />
      <Box var="traces" compId={leads}>
        {board.sockets.map((_, i) => (
          <Image skin={`res/Image/Upkeep/lead_${i + 1}.png`} {...boardSize} />
        ))}
      </Box>
      <Image skin="EquipmentIcon/noPart.png" x={middleX} y={middleY} width={90} height={90} {...centred} />
      <Box var="EquipItem" x={middleX} y={middleY} scaleX={1.05} scaleY={1.05} />
      <PartName x={middleX} y={middleY + 104} width={144} />
      <Box var="GemstoneSlots">
        {board.sockets.map(([x, y]) => (
          <Socket x={x} y={y} />
        ))}
      </Box>
      <RoundButton kind="help" var="ImgIntro" x={364} y={14} />
      <Flare var="flash" compId={flare} x={middleX} y={middleY} />
    </Box>
    <Skeleton var="worker" url="res/DragonBones/Upkeep/engineer.sk" x={622} y={1392} />
    <Bubble text={'点一下镶好的芯片\n还能给它升级'} side="bubble_right" x={304} y={930} width={250} height={100} />
    <Image skin="res/Image/Upkeep/desk.png" x={270} y={1000} width={450} height={190} />
  </Page>
);
