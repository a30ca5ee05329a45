import { Image, Piece, SmallButton, Text, View } from '../kit';

export default (
  <View width={440} height={200} solid>
    <Piece kind="popup" width={440} height={200} />
    <Image skin="res/Image/Order/orders.png" x={24} y={44} width={104} height={104} />
    <Text var="TxtInfo" x={138} y={24} width={276} height={84} valign="middle" wordWrap leading={6} />
    <SmallButton var="btnOk" label="知道了" x={200} y={112} width={150} />
  </View>
);
