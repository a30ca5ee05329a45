/** What the tips and the lists of equipment share. */
import { colour } from '../../../art/palette';
import {
  Alcove,
  Bar,
  Box,
  type BoxProps,
  DarkPaper,
  Image,
  Label,
  LightNote,
  LightText,
  Mask,
  OtherButton,
  Panel,
  Piece,
  View,
} from '../../kit';
import type { Children } from '../../kit/jsx-runtime';
import { gold } from './crafts';

/** The power of a piece, and the arrows that tell how it compares. The screen places these behind the number. */
const PiecePower = ({ compares = true, fontSize = 34, named, ...box }: PiecePowerProps) => {
  const height = fontSize + 8;
  const arrow = { y: (height - 32) / 2, width: 32, height: 32, visible: false };
  return (
    <Box width={240} height={height} {...box}>
      <LightNote text="人气" height={height} valign="middle" fontSize={22} />
      <LightText {...named('txt_power')} x={54} height={height} valign="middle" fontSize={fontSize} bold color={gold} />
      {compares && <Piece kind="up" {...named('img_up')} {...arrow} />}
      {compares && <Piece kind="down" {...named('img_down')} {...arrow} />}
    </Box>
  );
};

interface PiecePowerProps extends BoxProps {
  compares?: boolean;
  fontSize?: number;
  /** Members of the screen, or only names within the cell of a list. */
  named: (name: string) => { var: string } | { name: string };
}

/** What the row of a list tells of a piece; `PieceRow` fills it. `above` lies on the picture. */
export const pieceDetails = (above?: Children) => [
  <Image name="light" x={2} y={2} width={380} height={132} />,
  <Box name="itemContainer" x={72} y={68} scaleX={0.88} scaleY={0.88}>
    {above}
  </Box>,
  <LightText name="txt_name" x={146} y={16} fontSize={28} bold />,
  <LightNote text="等级" x={146} y={56} fontSize={22} />,
  <LightText name="txt_levelLimit" x={200} y={56} fontSize={22} />,
  <PiecePower x={146} y={86} fontSize={28} named={name => ({ name })} />,
];

/** The technician behind a window with pieces. */
export const booth = <Alcove view="res/Image/Equipment/booth.png" who="res/DragonBones/Equipment/technician.sk" />;

/** In place of a list without rows. */
export const NoPieces = ({ text }: { text: string }) => (
  <Box var="noPieces" width={600} height={404}>
    <Image skin="res/Image/Equipment/emptyCase.png" x={150} y={24} width={300} height={210} />
    <LightNote var="txt_none" text={text} y={256} width={600} align="center" fontSize={24} />
    <OtherButton var="btnMarket" label="逛市场" x={185} y={318} />
  </Box>
);

/** The place of what is worn on a part, by its middle; it shows the outline of the part while nothing is. */
export const WornPiece = (box: BoxProps) => (
  <Box var="wornContainer" scaleX={0.76} scaleY={0.76} {...box}>
    <Image skin="EquipmentIcon/socket.png" x={-58} y={-58} width={116} height={116} />
    <Image var="wornOutline" skin="EquipmentIcon/noPart.png" x={-38} y={-38} width={76} height={76} />
  </Box>
);

const card = { x: 60, y: 250, width: 600, height: 822 };
const left = card.x + 24;
const belowHead = card.y + 214;
const bandHeight = 124;

/** The piece that the player wears on the same part, measured against the one of the tip. */
const Comparison = () => (
  <DarkPaper x={left} y={belowHead} width={552} height={bandHeight}>
    <WornPiece x={64} y={62} />
    <LightNote var="wornTitle" x={126} y={22} fontSize={22} />
    <LightText text="这件设备" x={126} y={72} fontSize={22} bold />
    <Bar var="wornBar" textVar="wornPower" tone="grape" back="money" x={224} y={20} width={190} />
    <Bar var="ownBar" textVar="ownPower" tone="gold" back="money" x={224} y={70} width={190} />
    <LightNote var="verdict" x={420} y={22} width={126} align="center" />
    <LightText var="gain" x={420} y={54} width={126} align="center" fontSize={34} bold />
    <LightNote var="gainNote" x={420} y={96} width={126} align="center" fontSize={20} />
  </DarkPaper>
);

/** The card of a piece. Its buttons come from the screen, and grow upwards from the lower right corner. */
export const EquipTip = ({ compares }: { compares: boolean }) => {
  const top = belowHead + (compares ? bandHeight + 12 : 0);
  const height = card.y + card.height - 22 - top;
  const head = { x: card.x + 200, y: card.y };
  return (
    <View width={720} height={1280}>
      <Mask var="bg_mask" alpha={0.8} />
      <Box var="frame" x={360} y={640} width={720} height={1280} anchorX={0.5} anchorY={0.5} mouseThrough>
        <Piece kind="card_jewel" {...card} solid />
        <Image var="bg_type" skin="Equipment/pz_3.png" x={card.x + 6} y={card.y + 6} width={588} height={194} />
        <Box var="itemContainer" x={card.x + 102} y={card.y + 102} scaleX={1.15} scaleY={1.15} />
        <LightText var="txt_name" x={head.x} y={head.y + 22} fontSize={36} bold />
        <LightNote var="txt_bind" x={head.x + 280} y={head.y + 34} width={96} align="right" />
        <LightNote var="txt_sex_type" x={head.x} y={head.y + 76} fontSize={22} />
        <LightText
          var="txt_levelLimit"
          x={head.x + 216}
          y={head.y + 76}
          width={160}
          align="right"
          fontSize={22}
          color="#ff7b8c"
        />
        <PiecePower x={head.x} y={head.y + 126} compares={compares} fontSize={40} named={name => ({ var: name })} />
        <Box var="refineLine" x={head.x + 266} y={head.y + 138}>
          <LightNote text="精炼" fontSize={22} />
          <LightText var="txt_stageLv" x={50} fontSize={22} bold />
        </Box>
        {compares && <Comparison />}

        <DarkPaper x={left} y={top} width={322} height={height} />
        <Panel var="PanelAttr" x={left + 8} y={top + 6} width={306} height={height - 12} vScrollBarSkin="">
          <Box var="extent" name="View" width={306} height={height - 12} />
        </Panel>
        <Box name="AttrItem" width={306} visible={false}>
          <Label name="TxtTitle" y={10} fontSize={25} bold color={gold} />
          <LightNote name="TxtNone" text="暂无" x={214} y={12} width={80} align="right" fontSize={22} />
          <Label name="TxtName" x={12} y={52} width={282} wordWrap fontSize={24} leading={12} color={colour.lilac} />
          <Label
            name="TxtVal"
            x={154}
            y={52}
            width={140}
            align="right"
            fontSize={24}
            leading={12}
            bold
            color="#8d97c0"
          />
        </Box>

        <Box var="display" x={518} width={200} height={200} anchorX={0.5} anchorY={0.5}>
          <Image skin="Equipment/halo.png" width={200} height={200} />
          <Image var="picture" x={22} y={22} width={156} height={156} />
        </Box>
      </Box>
      <LightNote text="点击空白处关闭" y={1096} width={720} align="center" fontSize={22} />
    </View>
  );
};
