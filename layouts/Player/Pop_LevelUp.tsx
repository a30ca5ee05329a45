/*
 * Celebrates a level gained, with a figure on a pedestal before turning rays, a title ribbon, a
 * message and a button. Drawing order carries the effect: effectConHou comes before roleCon and
 * effectConQian after it, at the same place and scale, so effects can play behind and in front of
 * the figure.
 */
import { Box, Caption, MainButton, Mask, Piece, RichText, turning, View } from '../kit';

/**
 * The 1 given to turning is the compId of the rays.
 */
export default (
  <View width={720} height={1280} animations={[turning(1, 16)]}>
    <Mask alpha={0.78} />
    <Piece compId={1} kind="rays" x={360} y={480} width={1000} height={1000} anchorX={0.5} anchorY={0.5} />
    <Box var="effectConHou" x={40} y={160} scaleX={2.5} scaleY={2.5} />
    <Piece kind="pedestal" x={360} y={760} width={360} height={130} anchorX={0.5} anchorY={0.5} />
    <Box var="roleCon" x={204} y={156} scaleX={0.65} scaleY={0.65} />
    <Box var="effectConQian" x={40} y={160} scaleX={2.5} scaleY={2.5} />
    <Piece kind="ribbon_gold" x={130} y={80} width={460} height={92} />
    <Caption
      var="title"
      x={190}
      y={84}
      width={340}
      height={68}
      align="center"
      valign="middle"
      fontSize={36}
      strokeColor="#b35a00"
    />
    <Piece kind="tip" y={830} width={720} height={250} />
    <RichText var="html" x={60} y={852} width={600} height={60} align="center" />
    <Box var="box" x={220} y={925} />
    <MainButton var="btnOk" label="太棒了" x={245} y={1110} />
  </View>
);
