/** What the two recycling screens share. */
import { Box, type BoxProps, Image } from './engine';
import type { Children } from './jsx-runtime';
import { LightNote } from './texts';

/** The cell of a list: an item of this `size` goes into its "slot", with room for its name. */
export const PickCell = ({ size, children }: { size: number; children?: Children }) => (
  <Box width={160} height={size + 52}>
    <Box name="slot" x={(160 - size) / 2} y={10} width={size} height={size}>
      <Image
        name="ImgSelected"
        skin="CardRecycle/picked.png"
        x={-5}
        y={-6}
        width={size + 10}
        height={size + 10}
        visible={false}
      />
      {children}
    </Box>
  </Box>
);

/** In place of a list that is empty. */
export const SweptUp = ({ text, ...box }: BoxProps & { text: string }) => (
  <Box var="empty" width={400} visible={false} {...box}>
    <Image skin="CardRecycle/sweptUp.png" x={70} width={260} height={190} />
    <LightNote text={text} y={204} width={400} align="center" fontSize={24} />
  </Box>
);
