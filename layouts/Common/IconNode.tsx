/*
 * A framed icon with its number over the lower edge, aligned right to end at 102.
 */
import { Caption, Image, View } from '../kit';

export default (
  <View width={112} height={112}>
    <Image var="bgImg" skin="Common/k_00.png" width={112} height={112} />
    <Image var="iconImg" x={18} y={16} width={76} height={76} />
    <Caption var="numTxt" x={6} y={80} width={96} align="right" strokeColor="#4a2c6d" />
  </View>
);
