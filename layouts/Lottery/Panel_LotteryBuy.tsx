import {
  Box,
  Caption,
  centred,
  DarkCard,
  Frame,
  GainButton,
  GoldText,
  Image,
  LightNote,
  LightText,
  Mask,
  RoundButton,
  View,
} from '../kit';
import { Dial } from '../kit/lottery';

export default (
  <View width={720} height={1280}>
    <Mask alpha={0.94} />
    <Frame x={30} y={170} width={660} height={940}>
      <Image skin="res/Image/Lottery/lottery_005.png" x={330} y={50} {...centred} />
      <Dial var="box_items" mark="Lottery/bought.png" y={110}>
        <Image skin="Lottery/cat.png" x={330} y={244} width={120} height={115} {...centred} />
        <GoldText text="本期签语" x={180} y={308} width={300} align="center" fontSize={28} />
        <LightText
          var="txt_tip"
          text="签语还没有写好"
          x={180}
          y={356}
          width={300}
          align="center"
          wordWrap
          leading={8}
        />
      </Dial>
      <DarkCard x={30} y={796} width={600} height={130}>
        <Box var="box_buy">
          <LightNote text="本张价格" x={40} y={22} fontSize={22} />
          <Image skin="Lottery/coin.png" x={38} y={58} width={48} height={48} />
          <GoldText var="txt_cost" x={96} y={58} height={48} valign="middle" fontSize={36} />
          <GainButton var="btn_buy" label="购买" x={334} y={26} height={78} />
        </Box>
        <Caption
          var="txt_max"
          text="十二生肖已全部买下，静候开奖"
          width={600}
          height={130}
          align="center"
          valign="middle"
          fontSize={30}
          visible={false}
        />
      </DarkCard>
      <RoundButton var="btn_close" x={590} y={16} />
    </Frame>
  </View>
);
