import {
  Box,
  centred,
  DarkCard,
  Image,
  keys,
  LightNote,
  LightText,
  List,
  living,
  MainButton,
  Piece,
  RichText,
  springFrom,
  swing,
  View,
} from '../kit';
import { Cheer, cheering, EmptyBench, gold, Pane, PartRail, scaled, Workshop } from './parts/crafts';
import { LargeSlot } from './parts/slots';

const piece = { x: 340, y: 452 };
const [hammerId, sparksId, heatId] = [1, 2, 3];
const tab = { width: 218, height: 64 };

const idle = living('living', swing(heatId, 'alpha', 0.25, 0.7, 9));
const cheer = cheering(
  {
    [hammerId]: { rotation: keys(0, 8, 0.15, 30, 0.27, -62, 0.4, -50, 0.8, 8) },
    [sparksId]: { ...springFrom(0.2, 0.3, 0.25), alpha: keys(0.24, 0, 0.27, 1, 0.5, 1, 0.8, 0) },
  },
  0.35,
);

const SuitTab = ({ name, place }: { name: string; place: number }) => {
  const plate = { sizeGrid: '21,21,24,21', ...tab };
  const text = { text: name, width: tab.width, height: 58, align: 'center', valign: 'middle', fontSize: 28 } as const;
  return (
    <Box var={`SuitTab${place + 1}`} x={20 + place * 231} y={672} {...tab}>
      <Image skin="Equipment/equip_btn_07_1.png" {...plate}>
        <LightText {...text} bold color="#7b5cb8" />
      </Image>
      <Image name="btnBg" skin="Equipment/equip_btn_07.png" {...plate}>
        <LightText {...text} bold />
      </Image>
    </Box>
  );
};

export default (
  <View width={720} height={1280} animations={[idle, cheer]}>
    <Workshop room="res/Image/Crafts/smithy.jpg" bench="smithsDesk" top={620} worker="smith" at={[612, 334]} />
    <Piece kind="rays" compId={heatId} {...piece} width={320} height={320} {...centred} />
    <Image skin="res/Image/Crafts/anvil.png" x={170} y={532} />
    <LargeSlot {...piece} scale={1.3} />
    <Piece kind="name_plate" x={272} y={596} width={140} height={38} />
    <LightText var="TxtPartName" x={272} y={596} width={140} height={38} align="center" valign="middle" bold />
    <Image
      compId={hammerId}
      skin="res/Image/Crafts/hammer.png"
      x={470}
      y={540}
      anchorX={0.5}
      anchorY={1}
      rotation={8}
      {...scaled(0.85)}
    />
    <Image
      compId={sparksId}
      skin="res/Image/Crafts/sparks.png"
      x={piece.x + 20}
      y={piece.y}
      width={400}
      height={400}
      {...centred}
      alpha={0}
    />
    <PartRail />

    {['入门', '进阶', '发烧'].map((name, place) => (
      <SuitTab name={name} place={place} />
    ))}
    <Box var="NodeConsume" x={20} y={746}>
      <Pane width={680} height={256} />
      <LightText var="suitName" y={16} width={680} align="center" fontSize={30} color={gold} bold />
      {[0, 1, 2].map(i => (
        <DarkCard name={`attrBg${i}`} x={16 + i * 220} y={64} width={208} height={142}>
          <LightText name="equipAttr" y={18} width={208} align="center" fontSize={26} leading={12} color="#abafc4" />
          <Piece kind="check_on" name="attrActive" x={164} y={10} width={34} height={34} visible={false} />
        </DarkCard>
      ))}
      <LightNote var="TxtNextSuit" y={218} width={680} align="center" fontSize={22} />
      <Pane y={266} width={680} height={148} />
      <List var="itemList" x={10} y={276} height={130} repeatY={1} hScrollBarSkin="">
        <Box width={130} height={130}>
          <RichText
            name="textNum"
            y={92}
            width={118}
            align="right"
            fontSize={24}
            color="#ffffff"
            stroke={3}
            strokeColor="#000000"
            bold
          />
        </Box>
      </List>
      <MainButton var="BtnForgeSuit" label="打造" x={410} y={299} width={246} height={82} />
    </Box>
    <EmptyBench
      var="NodeNoEquip"
      y={746}
      height={414}
      textVar="TxtNoEquip"
      text=""
      hint="1至3阶、橙色及以上品质的设备可以打造套装"
    />
    <Cheer words="forged" x={piece.x} y={560} />
  </View>
);
