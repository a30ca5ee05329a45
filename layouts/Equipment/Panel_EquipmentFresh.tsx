import {
  Box,
  Caption,
  centred,
  DarkRow,
  Image,
  keys,
  LightNote,
  LightText,
  living,
  MainButton,
  Piece,
  RichText,
  swing,
  View,
} from '../kit';
import { Cheer, cheering, costCell, EmptyBench, gold, Pane, PartRail, rimmed, scaled, Workshop } from './parts/crafts';

const tank = { x: 340, y: 456 };
const [foamId, pieceId, rushId, linesId] = [1, 2, 3, 4];

const idle = living(
  'living',
  swing(foamId, 'y', tank.y + 46, tank.y + 20, 5),
  swing(pieceId, 'y', tank.y + 8, tank.y - 2, 4),
);
const cheer = cheering(
  {
    [pieceId]: { rotation: keys(0, 0, 0.4, 360) },
    [rushId]: { y: keys(0, tank.y + 60, 0.8, tank.y - 90), alpha: keys(0, 1, 0.5, 1, 0.8, 0) },
    [linesId]: { alpha: keys(0, 0.2, 0.35, 1) },
  },
  0.1,
  0.9,
);

const Lock = ({ x, y }: { x: number; y: number }) => (
  <Image name="attrLock" skin="Common/common2_026.png" x={x} y={y} width={50} height={50} />
);

const Line = ({ line }: { line: number }) => (
  <DarkRow name={`attrBox${line}`} y={(line - 1) * 61} width={680} height={57}>
    <Piece kind="frame_select" name="lockedMark" x={-3} y={-3} width={686} height={63} />
    <Lock x={14} y={3} />
    <RichText name="attrInfo" x={80} y={13} width={390} bold />
    <LightNote name="attrRange" x={470} y={16} width={192} align="right" fontSize={22} />
    <LightNote name="vacant" x={80} y={16} fontSize={22} alpha={0.75} />
  </DarkRow>
);

export default (
  <View width={720} height={1280} animations={[idle, cheer]}>
    <Workshop room="res/Image/Crafts/laboratory.jpg" bench="labDesk" top={570} worker="chemist" at={[612, 328]} />
    <Image skin="res/Image/Crafts/washingTank.png" {...tank} {...centred} />
    <Image var="washed" compId={pieceId} {...tank} width={164} height={164} {...centred} />
    <Image compId={foamId} skin="res/Image/Crafts/foam.png" {...tank} {...centred} {...scaled(0.95)} alpha={0.7} />
    <Image compId={rushId} skin="res/Image/Crafts/foam.png" {...tank} {...centred} {...scaled(1.6)} alpha={0} />
    <PartRail />

    <Box var="NodeAttrs" compId={linesId} x={20} y={618}>
      {[1, 2, 3, 4, 5].map(line => (
        <Line line={line} />
      ))}
      <LightNote text="总评分" x={236} y={321} fontSize={24} />
      <Caption var="attrScore" {...rimmed} x={322} y={310} fontSize={38} color={gold} />
      <LightNote var="maxAttrInfo" y={358} width={680} align="center" fontSize={22} />
    </Box>
    <Pane var="NodeConsume" x={20} y={1012} width={680} height={148}>
      {costCell(24, 9)}
      <Image skin="Common/token_diamond.png" x={161} y={22} width={40} height={40} />
      <LightText var="useNum" x={208} y={27} fontSize={26} bold />
      <Box name="attrLock" x={156} y={72} width={216} height={64}>
        <Piece kind="check_off" x={4} y={9} width={46} height={46} />
        <Piece kind="check_on" name="agreed" x={4} y={9} width={46} height={46} />
        <LightNote text={'锁定材料不足时\n用钻石'} x={60} y={4} fontSize={22} leading={6} />
      </Box>
      <MainButton var="BtnFresh" label="洗炼" x={396} y={33} width={256} height={82} />
    </Pane>
    <EmptyBench var="NodeNoEquip" y={618} height={542} text="穿戴设备后才能洗炼" hint="洗炼会重新生成设备的附加属性" />
    <Cheer words="refreshed" x={tank.x} y={540} />
  </View>
);
