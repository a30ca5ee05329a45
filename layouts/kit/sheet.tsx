import { Box, View, type ViewProps } from './engine';
import { Mask } from './frames';
import { motion } from './motion';
import { Piece } from './pieces';

const sheetId = 100;

interface SheetProps extends ViewProps {
  /** Its upper edge on the stage. */
  top: number;
  /** Name of what lies behind it, for screens that close on a tap there. */
  behind?: string;
  /** How much the screen behind it darkens. */
  dim?: number;
  /** What lies over the whole stage, above the sheet. */
  above?: ViewProps['children'];
}

/** A dark sheet that comes up from the bottom, as the root of a layout. The screen calls `this.rise.play()`. */
export const Sheet = ({ top, behind, dim = 0.6, above, children, animations = [], ...view }: SheetProps) => {
  const rise = motion('rise', {
    [sheetId]: {
      y: [
        [0, top + 240, 'quintOut'],
        [0.3, top],
      ],
    },
  });
  return (
    <View width={720} height={1280} animations={[rise, ...animations]} {...view}>
      <Mask var={behind} alpha={dim} />
      <Box compId={sheetId} y={top} width={720} height={1280 - top} solid>
        <Piece kind="sheet" width={720} height={1280 - top} />
        {children}
      </Box>
      {above}
    </View>
  );
};
