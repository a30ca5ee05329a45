/*
 * Lays out a modal popup, over a mask, in which the player types a trade password and confirms it.
 */
import { Image, Input, MainButton, Mask, Note, Popup, View } from '../kit';

/**
 * The popup's rows stack at y 180, 280 and 334, so an input taller than 100 would run into the
 * note.
 */
export default (
  <View width={720} height={1280}>
    <Mask var="img_mask" />
    <Popup title="交易密码" close="btn_close" y={300} width={540} height={500}>
      <Image skin="res/Image/Market/strongbox.png" x={126} width={240} height={170} />
      <Input
        var="inputPsw"
        prompt="4位数字"
        allow="0-9"
        x={86}
        y={180}
        width={320}
        height={84}
        align="center"
        fontSize={40}
        bold
      />
      <Note text="密码由卖家设定，知道的人才能购买" y={280} width={492} align="center" fontSize={22} />
      <MainButton var="btn_ok" label="确定" x={131} y={334} />
    </Popup>
  </View>
);
