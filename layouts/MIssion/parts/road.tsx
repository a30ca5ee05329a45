import { Box, type BoxProps, Cropped, Image, Skeleton } from '../../kit';

/** The way to the next star, 620 × 280, and the streamer who goes it. The left half is free for words. */
export const Road = (box: BoxProps) => (
  <Box mouseEnabled={false} {...box}>
    <Image skin="res/Image/Mission/road.png" width={620} height={280} />
    <Cropped x={320} width={294} height={278}>
      <Skeleton url="res/DragonBones/Mission/starBearer.sk" x={134} y={634} />
    </Cropped>
  </Box>
);
