/*
 * A small plate with the bonus on experience, found by var or by name.
 */
import { Box, Caption, Image, View } from '../kit';

/**
 * ClickArea comes last and covers the whole plate, so it gets the taps.
 */
export default (
  <View width={150} height={56}>
    <Image var="ImgBg" name="ImgBg" skin="Common/money.png" sizeGrid="21,30,21,30" y={7} width={150} height={42} />
    <Image skin="Common/token_exp.png" x={2} y={6} width={44} height={44} />
    <Caption
      var="TxtExp"
      name="TxtExp"
      text="+0%"
      x={48}
      width={94}
      height={56}
      align="center"
      valign="middle"
      color="#8dffcf"
    />
    <Box var="ClickArea" name="ClickArea" width={150} height={56} solid />
  </View>
);
