import { Box, Image, View } from '../kit';

/** Parts that other screens copy. */
export default (
  <View width={720} height={1280}>
    <Box name="rolePrimpInfo" width={431} height={576}>
      {[4, 5, 2, 3].map(type => (
        <Box name={`primp${type}`}>
          <Image name="icon" />
        </Box>
      ))}
    </Box>
    <Box name="billBoardBox" width={431} height={576}>
      <Box name="billboardLayer" />
      <Image skin="Common/mask.png" width={431} height={576} renderType="mask" />
    </Box>
  </View>
);
