import { Box, Image, View } from '../kit';

/** What shows of a dressed room, from back to front: its kind, place and size. */
const dresses = [
  [4, -10, -10, 4],
  [5, 30, 120, 1],
  [2, -20, 360, 2],
  [3, 312, 430, 1.1],
] as const;

/** Parts that other screens copy. */
export default (
  <View width={720} height={1280}>
    <Box name="rolePrimpInfo" width={431} height={576}>
      <Image skin="res/Image/LiveDress/roleBg.png" />
      {dresses.map(([kind, x, y, scale]) => (
        <Box name={`primp${kind}`} x={x} y={y} scaleX={scale} scaleY={scale}>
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
