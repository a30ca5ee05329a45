/*
 * A picture with `ImgRedPoint` over its upper right corner.
 */
import { Box, Image } from '../kit';

export default (
  <Box width={140} height={233}>
    <Image skin="Card/kaipaizhaopin.png" x={5} />
    <Image name="ImgRedPoint" skin="CommonNew/common_042.png" x={110} y={8} />
  </Box>
);
