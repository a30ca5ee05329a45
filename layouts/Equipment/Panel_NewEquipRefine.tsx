import { colour, gloss } from '../../art/palette';
import { furnace, ring } from '../../art/pictures/EquipmentUpkeep/refinery';
import {
  Box,
  Caption,
  Card,
  centred,
  Image,
  keys,
  LightNote,
  LightText,
  List,
  MainButton,
  motion,
  Note,
  Page,
  Piece,
  RoundButton,
  Skeleton,
  Text,
  turning,
} from '../kit';
import { announcing, Console, Flare, flaring, PartName, Verdict } from './parts/bench';
import { LargeSlot, PartSlots } from './parts/slots';

const [runes, flare, verdict, device] = [1, 2, 3, 4];

const throb = keys(0, 1.5, 0.12, 1.3, 0.3, 1.7, 0.6, 1.5);
const success = motion('success', {
  [flare]: flaring(2.6),
  [verdict]: announcing,
  [device]: { scaleX: throb, scaleY: throb },
});

/** A level over its two attributes, 220 wide. */
const column = ({ level, stem, tone, caption }: { level: string; stem: string; tone: string; caption: string }) => [
  <LightNote text={caption} y={32} width={120} align="right" fontSize={24} />,
  <Caption var={level} x={130} y={18} width={80} height={52} valign="middle" fontSize={42} color={tone} stroke={0} />,
  <Piece kind="line" x={20} y={76} width={180} height={2} alpha={0.35} />,
  ...[0, 1].flatMap(i => [
    <LightNote name={`${stem}Name${i}`} y={92 + 42 * i} width={96} align="right" fontSize={24} />,
    <LightText name={`${stem}${i}`} x={106} y={92 + 42 * i} width={110} color={tone} bold />,
  ]),
];

export default (
  <Page hud="role" backdrop="res/Image/Upkeep/refinery.jpg" animations={[turning(runes, 30, 'living'), success]}>
    <Image skin="res/Image/Upkeep/runes.png" compId={runes} {...furnace} width={310} height={310} {...centred} />
    <LargeSlot compId={device} x={furnace.x} y={furnace.y - 4} />
    <PartName x={furnace.x} y={654} width={184} />
    <PartSlots place={i => ({ x: ring[i][0] - 52, y: ring[i][1] - 60 })} />
    <RoundButton kind="help" var="btnInfo" x={640} y={206} />
    <Skeleton var="worker" url="res/DragonBones/Upkeep/keeper.sk" x={636} y={1156} />

    <Console tone="gold" x={16} y={800} width={536} height={190} />
    <Box var="refineInfo" x={26} y={800}>
      {column({ level: 'nowRefineLevel', stem: 'textCurProp', tone: colour.white, caption: '当前等级' })}
      <Image skin="EquipmentIcon/chevrons.png" x={258} y={100} width={72} height={42} {...centred} />
    </Box>
    <Box var="afterPropBox" x={322} y={800}>
      {column({ level: 'nextRefineLevel', stem: 'textAfterProp', tone: '#28fd87', caption: '下一等级' })}
    </Box>
    <Box var="refineMaxInfo" x={174} y={800}>
      {column({ level: 'TxtAllMaxMaintain', stem: 'textMaxProp', tone: gloss.gold[0], caption: '精炼等级' })}
    </Box>

    <Card kind="card_mist" x={16} y={998} width={536} height={162}>
      <Box var="refineUseInfo" x={140} y={12}>
        <List var="itemList" width={220} height={136} anchorX={0.5} repeatY={1} spaceX={12} hScrollBarSkin="">
          <Box width={104} height={136}>
            <Box var="itemContainer" />
            <Text var="textNum" x={-4} y={106} width={60} align="right" fontSize={22} bold />
            <Text var="textNeedNum" x={57} y={106} width={47} fontSize={22} bold />
          </Box>
        </List>
      </Box>
      <MainButton var="btnRefine" label="精炼" x={284} y={38} width={226} height={82} />
      <Note var="textNoEquip" text={'穿戴设备后\n才能精炼'} x={284} y={48} width={226} align="center" fontSize={26} />
      <Box var="textFullLevel">
        <Image skin="Upkeep/emblem_3.png" x={30} y={24} width={108} height={108} />
        <Text text="已达精炼上限" x={160} y={38} fontSize={34} bold color={gloss.grape[1]} />
      </Box>
      <Note var="textTopLevel" text="千锤百炼，已经没有一丝杂质" x={160} y={92} fontSize={24} />
      <Note var="textUseHyperEquipHint" text="穿戴更高阶的设备可继续精炼" x={160} y={92} fontSize={24} />
    </Card>
    <Flare compId={flare} {...furnace} />
    <Verdict skin="Upkeep/refined.png" compId={verdict} x={furnace.x} y={730} />
  </Page>
);
