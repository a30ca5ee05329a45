/*
 * Draws a small tip with a portrait, a name, a flag and a versus sign above a downward pointer.
 */
import { Avatar, Caption, Image, Piece, View } from '../kit';

/**
 * The origin is the middle of the lower edge, so the tip stands on the point where it is placed;
 * the pointer is centred there too, 64 + 32 / 2 = 80.
 */
export default (
  <View width={160} height={150} anchorX={0.5} anchorY={1}>
    <Piece kind="down" x={64} y={116} width={32} height={32} />
    <Avatar pictureVar="img_headIcon" x={36} y={36} />
    <Image var="img_vs" skin="PVENew/versus.png" x={96} y={72} width={64} height={64} />
    <Image var="img_flag" x={80} anchorX={0.5} />
    <Caption var="txt_name" y={4} width={160} align="center" fontSize={22} />
  </View>
);
