import { Box, type BoxProps, Image, Text } from '../../kit';

/** A streamer of the book; `children` stand on the dark strip at its foot. */
export const Photograph = ({ children, ...box }: BoxProps) => (
  <Box width={190} height={330} {...box}>
    <Image name="imageBg" skin="AnchorIllustration/anchor_bg_2.png" />
    <Box name="imageLayer" x={12} y={22}>
      <Image name="imageRole" width={166} height={216} />
    </Box>
    <Text name="anchorName" y={240} width={190} height={40} align="center" valign="middle" bold />
    {children}
  </Box>
);

export const onStrip = { y: 282, width: 190, height: 34, align: 'center', valign: 'middle', fontSize: 22 } as const;
