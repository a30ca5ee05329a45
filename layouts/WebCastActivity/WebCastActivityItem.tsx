import { Box, Image, View } from '../kit';
import { SmallRoom } from '../kit/dresses';

/** Parts that other screens copy. */
export default (
  <View width={720} height={1280}>
    <SmallRoom name="rolePrimpInfo" />
    <Box name="billBoardBox" width={431} height={576}>
      <Box name="billboardLayer" />
      <Image skin="Common/mask.png" width={431} height={576} renderType="mask" />
    </Box>
  </View>
);
