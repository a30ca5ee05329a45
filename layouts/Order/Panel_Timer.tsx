import { Label, Mask, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask var="_bg" name="Bg" alpha={0.5} />
    <Label
      var="_txtTime"
      name="TxtTimer"
      y={520}
      width={720}
      height={200}
      align="center"
      valign="middle"
      font="TimerWithStart"
      fontSize={90}
    />
  </View>
);
