/*
 * Lays out a popup that shows a ticket item with its count, a message, and a cancel and confirm
 * pair.
 */
import { Caption, centred, centredText, Image, MainButton, Mask, Note, Popup, QuietButton, Text, View } from '../kit';

/**
 * The small icon stands at a fixed x of 421 on the message's own line, centred on it (331 + 18 =
 * 338 + 11), so the wording and its length must leave a gap there.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="贵宾通道" close="btn_close" width={680} height={610}>
      <Image skin="res/Image/Match/redCarpet.png" y={6} />
      <Image var="itemIcon2" x={316} y={128} width={150} height={150} {...centred} />
      <Caption var="ticketNum" y={240} width={632} height={44} fontSize={28} strokeColor="#6b0f2a" {...centredText} />
      <Text var="lab_msg" x={14} y={338} fontSize={22} />
      <Image var="itemIcon1" x={421} y={331} width={36} height={36} overlaps />
      <Note var="nowTImeTxt" y={384} width={632} align="center" fontSize={22} color="#d42f78" />
      <QuietButton var="btn_cancel" label="取消" x={66} y={432} />
      <MainButton var="btn_ok" label="确定" x={336} y={432} />
    </Popup>
  </View>
);
