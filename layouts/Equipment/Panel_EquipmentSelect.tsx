import {
  Badge,
  Box,
  Image,
  LightNote,
  LightText,
  MainButton,
  Mask,
  OtherButton,
  Piece,
  Rows,
  View,
  Window,
} from '../kit';
import { gold, scaled } from './parts/crafts';

const row = { width: 600, height: 132 };
const tick = { x: 516, y: 38, width: 56, height: 56 };
const arrow = { y: 86, width: 30, height: 30 };

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="选择材料" close="btn_close" dark y={170} height={940}>
      <Rows var="equipmentList" x={20} y={10} width={row.width} height={700} spaceY={10}>
        <Box renderType="render" {...row}>
          <Piece kind="row_dark" name="img_bg" {...row} />
          <Box name="itemContainer" x={72} y={66} {...scaled(0.86)} />
          <LightText name="txt_name" x={146} y={14} fontSize={28} bold />
          <LightNote text="等级" x={146} y={54} fontSize={22} />
          <LightText name="txt_levelLimit" x={200} y={54} fontSize={22} />
          <LightNote text="人气" x={146} y={89} fontSize={22} />
          <LightText name="txt_power" x={200} y={86} fontSize={28} bold color={gold} />
          <Piece kind="up" name="img_up" {...arrow} />
          <Piece kind="down" name="img_down" {...arrow} />
          <Badge name="wornMark" text="穿戴中" x={392} y={48} width={104} height={36} />
          <Piece kind="check_off" {...tick} />
          <Piece kind="check_on" name="img_selected" {...tick} />
        </Box>
      </Rows>
      <Box var="txt_none" x={20} y={150} width={row.width} height={290}>
        <Image skin="res/Image/Equipment/emptyCase.png" x={150} width={300} height={210} />
        <LightNote text="没有可作为材料的设备" y={236} width={row.width} align="center" fontSize={26} />
      </Box>
      <MainButton var="btnMarket" tone="gold" label="去市场看看" x={195} y={460} width={250} />
      <OtherButton var="btnToMarket" label="逛市场" x={60} y={730} />
      <MainButton var="btn_confirm" label="确定" x={350} y={730} />
    </Window>
  </View>
);
