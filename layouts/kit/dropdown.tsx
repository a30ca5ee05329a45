/*
 * Draws a field with two faces, closed and open, whose triangles point opposite ways, and a list
 * on a card. It starts closed: the open face, the card and the list are hidden, and have to be
 * switched together by name.
 */
import { Box, type BoxProps, List } from './engine';
import { Piece } from './pieces';
import { Text } from './texts';

interface DropDownProps extends BoxProps {
  /** How many options are in view; the others scroll. */
  rows?: number;
  /**
   * Height of an option; the list is `rows` times as high, 5 × 52 = 260 by default.
   */
  rowHeight?: number;
  /** It opens upwards. */
  up?: boolean;
}
/** A field that opens a list of options, driven by `DropListHandler`. It lies above what comes before it. */
export const DropDown = ({ width = 180, rows = 5, rowHeight = 52, up = false, ...box }: DropDownProps) => {
  const height = 56;
  const field = { width, height };
  const inner = { name: 'filterList', x: 10, width: width - 20, height: rows * rowHeight, vScrollBarSkin: '' };
  // The extra 26 leaves 13 above and below the options.
  const listBack = { name: 'ImgListBg', width, height: rows * rowHeight + 26, visible: false };
  // Downwards, gaps of 4 and 17 put the card at y 60 and the list at 73; upwards, their lower
  // edges lie at -4 and -17.
  const place = (gap: number) => (up ? { y: -gap, anchorY: 1 } : { y: height + gap });
  return (
    <Box width={width} height={height} {...box}>
      <Piece kind="input" name="imgBase" {...field}>
        <Piece kind={up ? 'triangle_up' : 'triangle'} x={width - 46} y={17} />
      </Piece>
      <Piece kind="input" name="imgOpenBase" {...field} visible={false}>
        <Piece kind={up ? 'triangle' : 'triangle_up'} x={width - 46} y={17} />
      </Piece>
      <Text name="textSelected" x={18} width={width - 66} height={height} valign="middle" />
      <Piece kind="card" {...listBack} {...place(4)} solid />
      <List {...inner} {...place(17)} visible={false}>
        <Box width={width - 20} height={rowHeight} solid>
          <Piece kind="segment_on" name="imgSelect" width={width - 20} height={rowHeight} alpha={0.3} />
          <Text name="textItem" width={width - 20} height={rowHeight} align="center" valign="middle" />
        </Box>
      </List>
    </Box>
  );
};
