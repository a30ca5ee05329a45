import { Box, MainButton, Mask, Note, Piece, Popup, QuietButton, Text, View } from '../kit';

const width = 552;

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="提示" close="btn_close" scene="res/Image/LiveGift/thanks.png" width={600} height={676}>
      <Text var="reasonTxt" y={228} width={width} align="center" fontSize={32} bold />
      <Text var="giftTxt" y={278} width={width} align="center" fontSize={28} bold />
      <Note var="effectTxt" x={66} y={326} width={420} align="center" fontSize={24} leading={10} wordWrap />
      <Box var="CheckAutoShow" x={141} y={418} width={270} height={56}>
        <Piece kind="check_off" name="Bg" y={6} width={44} height={44} />
        <Piece kind="check_on" name="ImgCheck" y={6} width={44} height={44} />
        <Text name="Txt" text="5分钟内不再提示" x={56} height={56} valign="middle" />
      </Box>
      <QuietButton var="btn_cancel" label="取消" x={30} y={496} />
      <MainButton var="btn_ok" label="确定" x={292} y={496} />
    </Popup>
  </View>
);
