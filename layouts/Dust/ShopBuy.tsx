import { GainButton, Mask, Note, Paper, Popup, Price, QuietButton, Showcase, TensStepper, Text, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="购买" height={620}>
      <Showcase holder="box1" y={8} />
      <TensStepper buttons={['b12', 'b11', 'b21', 'b22']} input="t1" y={250} />
      <Paper y={332} width={532} height={66}>
        <Text text="总价" x={160} height={66} valign="middle" fontSize={26} />
        <Price iconVar="logo" textVar="price" x={232} y={12} width={240} fontSize={30} />
      </Paper>
      <Note var="topUpNote" text="绑钻不足，差额将用钻石支付" y={408} width={532} align="center" color="#c22a6e" />
      {/* No price of a shop lies beneath, so that who taps on buys nothing else. */}
      <QuietButton var="b2" label="取消" x={106} y={448} width={152} height={78} />
      <GainButton var="b1" label="购买" x={274} y={448} width={152} height={78} />
    </Popup>
  </View>
);
