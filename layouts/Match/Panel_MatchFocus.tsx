/*
 * Lays out the popup that confirms a followed match and offers a tick box for not being told
 * again.
 */
import { Image, MainButton, Mask, Note, Piece, Popup, Text, View } from '../kit';

/**
 * Shared by both states so that the tick lands exactly on the empty box; the note begins 10 to its
 * right.
 */
const tickBox = { x: 166, y: 300, width: 48, height: 48 };

/**
 * The ticked picture starts hidden, so the popup opens unticked.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="关注成功" close="btn_close" height={540}>
      <Image skin="res/Image/Match/reminder.png" y={6} />
      <Text text="开赛前一分钟，我们会提醒你入场" y={246} width={532} align="center" fontSize={28} bold />
      <Piece var="noSelectImage" kind="check_off" {...tickBox} />
      <Piece var="selectImage" kind="check_on" {...tickBox} visible={false} />
      <Note text="本次不再提示" x={224} y={300} height={48} valign="middle" fontSize={24} />
      <MainButton var="btn_ok" label="知道了" x={151} y={368} />
    </Popup>
  </View>
);
