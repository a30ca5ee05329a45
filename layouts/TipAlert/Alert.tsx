import { Box, MainButton, Mask, Piece, Popup, QuietButton, RichText, Text, View } from '../kit';

const message = { x: 18, y: 16, width: 496, height: 152, align: 'center', wordWrap: true, leading: 10 } as const;

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="提示" close="btn_close" height={380}>
      <Piece kind="cat" x={192} y={-167} />
      <Piece kind="card_mist" y={10} width={532} height={166} />
      <Text var="lab_msg" {...message} valign="middle" fontSize={26} />
      <RichText var="lab_htmlMsg" {...message} />
      <Text var="lab_autoTime" y={186} width={532} align="center" fontSize={20} color="#8a6fb0" />
      <Box var="btnGroup" y={222} width={532} height={70}>
        <QuietButton var="btn_cancel" label="取消" x={20} />
        <MainButton var="btn_ok" label="确定" x={282} />
      </Box>
      <MainButton var="btn_single" label="确定" x={151} y={222} />
    </Popup>
  </View>
);
