import { Image, MainButton, Mask, Note, Popup, Price, QuietButton, Text, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="商谈受挫" close="btn_close" height={570}>
      <Image skin="res/Image/Ballroom/comfort.png" y={4} width={532} height={250} />
      <Text text="重拾信心需要" x={120} y={272} height={42} fontSize={28} valign="middle" />
      <Price iconVar="img_iconMoney" textVar="txt_cost" x={300} y={272} fontSize={30} />
      <Note var="txt_leftTime" text="(稍后自动认输)" y={324} width={532} fontSize={24} align="center" />
      <Note
        var="txt_tip"
        text="连续受挫，你已经有些疲惫了"
        y={362}
        width={532}
        fontSize={22}
        align="center"
        color="#d82121"
      />
      <QuietButton var="btn_cancel" label="认输" x={20} y={408} />
      <MainButton var="btn_ok" label="重拾信心" x={282} y={408} />
    </Popup>
  </View>
);
