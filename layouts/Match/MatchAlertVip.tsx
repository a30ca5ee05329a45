/*
 * Lays out a popup that puts the shared VIP offer above either a cancel and confirm pair with a
 * ticket count, or a single button.
 */
import { Box, Image, MainButton, Mask, OtherButton, Popup, Text, View } from '../kit';
import { VipOffer } from '../kit/vipOffer';

/**
 * The group and btn_ok share y 342, so show one and hide the other. Title and button labels are
 * left for code to fill.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup titleVar="txt_title" close="btn_close" width={640} height={790}>
      <Image skin="res/Image/Match/boxOffice.png" x={16} y={6} />
      <Box y={220}>
        <VipOffer />
        <Box var="box_btnGroup" y={342}>
          <OtherButton var="btn_cancel" x={50} />
          <MainButton var="btn_confirm" x={312} />
          <Image var="itemIcon" x={62} y={78} width={52} height={52} />
          <Text var="ticketNum" x={120} y={78} height={52} valign="middle" fontSize={22} />
        </Box>
        <MainButton var="btn_ok" x={181} y={342} visible={false} />
      </Box>
    </Popup>
  </View>
);
