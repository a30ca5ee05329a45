import { Box, MainButton, Mask, Popup, QuietButton, View } from '../kit';
import { VipOffer } from '../kit/vipOffer';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup titleVar="txt_title" close="btn_close" scene="res/Image/TipAlert/counter.png" width={640} height={770}>
      <Box y={268}>
        <VipOffer />
        <Box var="box_btnGroup" x={30} y={338} width={532} height={70}>
          <QuietButton var="btn_cancel" label="取消" x={20} />
          <MainButton var="btn_confirm" label="确定" x={282} />
        </Box>
        <MainButton var="btn_ok" label="确定" x={181} y={338} visible={false} />
      </Box>
    </Popup>
  </View>
);
