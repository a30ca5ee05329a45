/*
 * A single 256 by 256 corner picture is drawn four times to fill 512 by 512; a copy skewed by 180
 * extends backwards, so it starts at the far edge, 512.
 */
import { Box, Image } from '../kit';

const quarter = { skin: 'Card/halo_01.png', width: 256, height: 256 };

/** One quarter of a light, mirrored to all sides. */
export default (
  <Box name="EffectHalo" width={512} height={512} anchorX={0.5} anchorY={0.5}>
    <Image var="img1" name="Img1" {...quarter} />
    <Image var="img2" name="Img2" {...quarter} x={512} skewY={180} />
    <Image var="img3" name="Img3" {...quarter} y={512} skewX={180} />
    <Image var="img4" name="Img4" {...quarter} x={512} y={512} skewX={180} skewY={180} />
  </Box>
);
