import { Image, MainButton, Mask, OtherButton, Popup, Text, View } from '../kit';
import { VipOffer } from '../kit/vipOffer';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup titleVar="txt_title" close="btn_close" width={640} height={570}>
      <VipOffer />
      <OtherButton var="btn_cancel" x={50} y={342} />
      <MainButton var="btn_confirm" x={312} y={342} />
      <Image var="itemIcon" x={62} y={420} width={52} height={52} />
      <Text var="ticketNum" x={120} y={420} height={52} valign="middle" fontSize={22} />
    </Popup>
  </View>
);
