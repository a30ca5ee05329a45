import { colour } from '../../../art/palette';
import {
  Box,
  type BoxProps,
  Button,
  DarkCard,
  DarkPaper,
  GainButton,
  GoldText,
  Image,
  LightNote,
  LightText,
  List,
  MainButton,
  Mask,
  OtherButton,
  Piece,
  QuietButton,
  Rows,
  Skeleton,
  skin,
  Text,
  Window,
} from '../../kit';
import type { Children } from '../../kit/jsx-runtime';
import { Records } from './records';

const stage = { width: 720, height: 1280 };
const filterKeys = { btnQuality: '品质   ', btnStage: '阶级   ', btnSex: '性别   ' };
const key = { width: 204, height: 56 };

/** For `GuildEquipFilter`, 640 wide. */
function Filter({ up = false, ...box }: BoxProps & { up?: boolean }) {
  const arrow = { x: key.width - 48, y: 17 };
  const anchorY = up ? 1 : 0;
  return (
    <Box width={640} height={key.height} mouseThrough {...box}>
      {Object.entries(filterKeys).map(([name, label], i) => (
        <Button
          name={name}
          {...skin('input')}
          label={label}
          labelSize={24}
          labelColors={colour.ink}
          x={i * 218}
          {...key}
        >
          <Piece kind={up ? 'triangle_up' : 'triangle'} name="imgBase" {...arrow} />
          <Piece kind={up ? 'triangle' : 'triangle_up'} name="imgOpenBase" {...arrow} visible={false} />
        </Button>
      ))}
      <Box name="selectTypeList" y={up ? -4 : key.height + 4} visible={false} overlaps>
        <Piece kind="card" name="ImgListBg" width={key.width} height={211} anchorY={anchorY} solid />
        <Rows name="list" y={up ? -5 : 5} width={key.width} height={201} spaceY={0} anchorY={anchorY}>
          <Box width={key.width} height={67} solid>
            <Piece kind="card_mist" x={12} y={6} width={key.width - 24} height={55} />
            <Text name="label" width={key.width} height={64} align="center" valign="middle" />
          </Box>
        </Rows>
      </Box>
    </Box>
  );
}

/** For `EquipShelf`: five pieces to a line, 640 wide, and what stands there without any. */
const Shelf = ({ height = 400, empty, ...box }: BoxProps & { empty: string }) => (
  <Box width={640} height={height} {...box}>
    <List name="equipList" x={8} width={625} height={height} repeatX={5} vScrollBarSkin="">
      <Box width={125} height={125} solid>
        <Image name="ImgSelected" skin="CardRecycle/picked.png" x={1} width={123} height={123} visible={false} />
        <Image name="upArrow" x={98} y={96} width={34} height={42} anchorX={0.5} anchorY={0.5} visible={false} />
      </Box>
    </List>
    <Box name="labTip" y={height / 2 - 110} visible={false}>
      <Image skin="GuildStore/emptyCase.png" x={200} />
      <LightNote text={empty} y={180} width={640} align="center" fontSize={24} />
    </Box>
  </Box>
);

const TickBox = ({ label, ...box }: BoxProps & { label: string }) => (
  <Box width={200} height={64} solid {...box}>
    <Piece kind="check_off" y={8} width={48} height={48} />
    <Piece kind="check_on" name="imgSelect" y={8} width={48} height={48} visible={false} />
    <LightText text={label} x={58} height={64} valign="middle" fontSize={26} />
  </Box>
);

interface PickerProps {
  var: string;
  /** The first word of the names of its shelf, its filter and its close button. */
  prefix: string;
  title: string;
  picture: string;
  empty: string;
  children: Children;
}

/** The window in which pieces are picked to be donated or destroyed. */
const Picker = ({ var: name, prefix, title, picture, empty, children }: PickerProps) => (
  <Box var={name} {...stage} visible={false}>
    <Mask alpha={0.75} />
    <Window title={title} close={`${prefix}Close`} y={120} height={1040} dark>
      <Image skin={picture} y={4} width={640} height={180} />
      <DarkPaper y={268} width={640} height={470} />
      <Shelf var={`${prefix}Shelf`} y={278} height={450} empty={empty} />
      {children}
      <Filter var={`${prefix}Filter`} y={752} up />
    </Window>
  </Box>
);

const rule = { x: 16, width: 610, fontSize: 22 };
const pickerButton = { x: 370, y: 828, width: 260, height: 80 };

const Plate = ({ children, width, ...box }: BoxProps) => (
  <Box y={380} width={width} height={46} {...box}>
    <Piece kind="panel_dark" width={width} height={46} />
    {children}
  </Box>
);
const onPlate = { height: 46, valign: 'middle' } as const;

export const StorehousePage = () => (
  <Box var="storehouseView" {...stage} visible={false} mouseThrough>
    <Image skin="res/Image/GuildStore/storeroom.jpg" width={720} height={1184} />
    <Skeleton
      var="storeKeeper"
      url="res/DragonBones/GuildStore/keeper.sk"
      x={540}
      y={606}
      scaleX={0.82}
      scaleY={0.82}
    />
    <Image skin="res/Image/GuildStore/counter.png" y={316} width={720} height={260} />
    <Plate x={20} width={300}>
      <Image skin="GuildStore/token.png" y={-1} />
      <LightText text="我的积分" x={56} {...onPlate} />
      <GoldText var="labScore" x={160} width={124} align="right" fontSize={28} {...onPlate} />
    </Plate>
    <Plate x={430} width={270}>
      <LightText text="仓库容量" x={20} {...onPlate} />
      <LightText var="labPackNum" x={122} width={132} align="right" bold {...onPlate} />
    </Plate>

    <DarkCard x={16} y={436} width={688} height={504} />
    <Shelf var="storeShelf" x={40} y={518} height={408} empty="没有符合条件的设备" />
    <DarkPaper x={16} y={948} width={688} height={132}>
      <Records var="storeRecords" x={24} y={9} height={114} />
      <LightNote
        var="noStoreRecords"
        text="还没有人捐献过设备"
        width={688}
        height={132}
        align="center"
        valign="middle"
        fontSize={24}
      />
    </DarkPaper>
    <Filter var="storeFilter" x={40} y={452} />

    <OtherButton var="btnSell" label="捐献" x={16} y={1094} width={170} height={76} />
    <QuietButton var="btnCleanStore" label="销毁" x={196} y={1094} width={150} height={76} />
    <Piece kind="panel_dark" x={362} y={1096} width={260} height={72} />
    <LightNote text="所需积分" x={372} y={1104} width={140} align="center" />
    <GoldText var="labNeedScore" x={372} y={1128} width={140} align="center" fontSize={28} />
    <GainButton var="btnExchange" label="兑换" x={514} y={1094} width={190} height={76} />

    <Picker
      var="ItemSellView"
      prefix="sell"
      title="捐献设备"
      picture="res/Image/GuildStore/donationBox.png"
      empty="背包里没有可以捐献的设备"
    >
      <LightNote var="labSellTip" y={198} {...rule} />
      <LightNote text="2.已绑定或穿戴中的设备不能捐献" y={230} {...rule} />
      <TickBox var="sellCheck" label="全选" x={24} y={836} />
      <MainButton var="btnDonate" label="捐献" {...pickerButton} />
    </Picker>
    <Picker
      var="ItemCleanView"
      prefix="clean"
      title="销毁设备"
      picture="res/Image/GuildStore/crusher.png"
      empty="没有可以销毁的设备"
    >
      <LightNote text="销毁的设备无法找回，也不返还积分" y={198} {...rule} />
      <LightNote text="自动销毁：" y={230} {...rule} width={112} />
      <LightNote var="labCond" y={230} {...rule} x={128} width={500} />
      <TickBox var="cleanCheck" label="自动销毁" x={24} y={836} />
      <QuietButton var="btnDestroy" label="销毁" {...pickerButton} />
    </Picker>
  </Box>
);
