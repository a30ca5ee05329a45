import { colour } from '../../../art/palette';
import { Box, Caption, Piece, type SpriteProps } from '../../kit';

/** The guild's experience. The screen sets the width of `expBar`. */
export const Experience = (box: SpriteProps) => (
  <Box name="expBg" width={326} height={32} {...box}>
    <Piece kind="money" width={326} height={32} />
    <Piece kind="bar_gold" var="expBar" x={3} y={3} width={320} height={26} />
    <Caption
      var="labExp"
      width={326}
      height={32}
      align="center"
      valign="middle"
      fontSize={21}
      strokeColor={colour.ink}
    />
  </Box>
);
