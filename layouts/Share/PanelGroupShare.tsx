import { gloss } from '../../art/palette';
import { Image, MainButton, Mask, Popup, Text, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup close="btnClose" width={620} height={730}>
      <Image var="img" x={16} width={540} height={300} />
      <Image var="titleImg" x={286} y={-46} anchorX={0.5} anchorY={0.5} />
      <Text var="textWord" y={322} width={572} align="center" fontSize={30} bold />
      <Image skin="res/Image/Share/fxtc_ditu.png" x={16} y={384} width={540} height={120} />
      <Image var="itemImg" x={136} y={404} width={80} height={80} />
      <Text
        var="textNum"
        text="50"
        x={250}
        y={384}
        width={290}
        height={120}
        valign="middle"
        fontSize={52}
        bold
        color={gloss.rose[2]}
      />
      <MainButton var="btnShare" label="分享到群" x={141} y={540} width={290} height={82} />
    </Popup>
  </View>
);
