import { Label, Mask, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask var="_bg" name="Bg" alpha={0.5} />
    <Label
      var="_txtTime"
      name="TxtTimer"
      x={360}
      y={620}
      width={360}
      height={200}
      anchorX={0.5}
      anchorY={0.5}
      scaleX={2}
      scaleY={2}
      align="center"
      valign="middle"
      font="TimerWithStart"
      fontSize={90}
    />
  </View>
);
