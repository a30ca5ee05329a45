/*
 * Lays out three currency counters side by side, all built by one function.
 */
import { Box, Image, Label, Piece, View } from '../kit';

/**
 * `x` moves the contents and not the box, so hiding one purse leaves the others in place. With `x`
 * 102 the icon stands at 96 and the number at 130.
 */
const purse = (box: string, label: string, icon: string, x: number) => (
  <Box var={box} width={300} height={40}>
    <Piece kind="money" x={x} width={96} height={38} />
    <Image skin={`Common/${icon}.png`} x={x - 6} y={2} width={34} height={34} />
    <Label
      var={label}
      x={x + 28}
      width={62}
      height={38}
      align="right"
      valign="middle"
      fontSize={20}
      color="#ffffff"
      bold
    />
  </Box>
);

/**
 * Steps of 102 leave gaps of 6, and the last pill ends at 204 + 96 = 300, the full width.
 */
export default (
  <View width={300} height={40}>
    {purse('goldBox', 'lab_gold', 'token_goldcoin', 0)}
    {purse('diamondBox', 'lab_diamond', 'token_diamond', 102)}
    {purse('bidDiamondBox', 'lab_biddiamond', 'token_diamond_b', 204)}
  </View>
);
