/*
 * Draws one treasure hunt prize: a square background, a scaled holder for the item, and a caption
 * placed last so that it stays readable over both.
 */
import { Box, Caption, Image, View } from '../kit';

export default (
  <View width={170} height={170}>
    <Image name="Bg" skin="HuntTreasure/treasure_under_blue.png" width={170} height={170} />
    <Box name="Item" x={27} y={9} scaleX={0.89} scaleY={0.89} />
    <Caption name="TxtName" y={124} width={170} height={38} align="center" valign="middle" fontSize={27} stroke={5} />
  </View>
);
