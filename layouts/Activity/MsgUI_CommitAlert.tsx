import { Box, Image, MainButton, Mask, Piece, Popup, QuietButton, RichText, Text, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="碎屑不足" close="btn_close" y={390} width={620} height={450}>
      <Piece kind="glow" x={196} y={-26} width={180} height={180} />
      <Image skin="Activity/stardust.png" x={230} y={6} width={112} height={112} />
      <RichText var="txt_msg" x={13} y={133} width={545} height={70} align="center" leading={4} wordWrap />
      <Box var="CheckAutoShow" x={196} y={206} width={190} height={56}>
        <Piece kind="check_off" name="Bg" y={6} width={44} height={44} />
        <Piece kind="check_on" name="ImgCheck" y={6} width={44} height={44} />
        <Text name="Txt" text="不再提示" x={56} height={56} valign="middle" />
      </Box>
      <QuietButton var="btn_left" label="取消" x={36} y={284} />
      <MainButton var="btn_right" label="确定" x={306} y={284} />
    </Popup>
  </View>
);
