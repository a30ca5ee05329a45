import { Box, Image, Mask, OtherButton, Panel, Piece, QuietButton, RoundButton, View } from '../kit';

/** Shrinks around a single row, and stays in the middle. */
export default (
  <View width={720} height={1280}>
    <Mask var="imgMask" alpha={0.75} />
    <Box name="frame" x={360} y={700} width={680} height={880} anchorX={0.5} anchorY={0.5} mouseThrough>
      <Piece kind="rays" x={110} y={-290} width={460} height={460} />
      <Piece kind="popup_dark" width={680} height={880} />
      <Image skin="res/Image/PVE/broom.png" x={190} y={-220} width={300} height={190} />
      <Image skin="res/Image/PVE/swept.png" x={340} anchorX={0.5} anchorY={0.5} />
      <RoundButton var="btnReturn1" x={628} y={-18} />
      <Panel var="viewportSweep" x={19} y={62} width={642} height={688} vScrollBarSkin="">
        <Box var="sweepList" width={642} />
      </Panel>
      <Box var="buttons" x={36} y={766} width={608} height={76}>
        <QuietButton var="btnReturn2" label="返回" width={170} height={76} />
        <OtherButton var="btnSweep" label="再扫1次" x={184} width={205} height={76} />
        <OtherButton var="btnSweep10" label="再扫5次" x={403} width={205} height={76} />
      </Box>
    </Box>
  </View>
);
