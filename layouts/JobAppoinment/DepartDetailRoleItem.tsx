/*
 * Draws a small staff card for a row of posts. The empty outline has no var and is simply covered
 * by ImgIcon, which is 92 square over its 80, while the lock starts hidden.
 */
import { Image, LightText, Piece, View } from '../kit';

const size = { width: 108, height: 144 };

export default (
  <View {...size}>
    <Piece kind="card_dusk" var="Bg" {...size} />
    <Image skin="JobAppoint/company_no.png" x={14} y={16} width={80} height={80} alpha={0.6} />
    <Image var="ImgIcon" x={8} y={8} width={92} height={92} />
    <Piece kind="lock" var="lock" x={34} y={32} width={40} height={48} visible={false} />
    <LightText var="TxtName" y={104} width={size.width} height={30} align="center" valign="middle" fontSize={22} bold />
  </View>
);
