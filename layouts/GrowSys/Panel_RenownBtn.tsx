/*
 * Lays out a small button for the rank: an emblem overlapping the left end of a dark pill, two
 * lines of text and a red dot.
 */
import { GoldText, Image, LightText, Piece, RedDot, View } from '../kit';

export default (
  <View width={224} height={88} solid>
    <Piece kind="pill_night" x={48} y={12} width={172} height={68} />
    <Image var="emblem" skin="Renown/badge.png" x={-2} y={4} width={88} height={80} />
    <LightText var="t1" x={92} y={18} width={120} height={30} valign="middle" bold />
    <GoldText var="t2" x={92} y={46} width={120} height={28} valign="middle" fontSize={20} />
    <RedDot var="imgRedPoint" x={196} y={4} />
  </View>
);
