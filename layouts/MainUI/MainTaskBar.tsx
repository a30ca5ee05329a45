/*
 * Lays out the main task strip in two forms at the same spot: a full bar with text, shown at
 * first, and a lone icon.
 */
import { Box, Image, Piece, RichText, View } from '../kit';

/**
 * `name` becomes the `var`; the icon in `BoxSmall` goes without one. The `zOrder` keeps the icon
 * above the pill.
 */
const Sign = ({ name, icon }: { name?: string; icon: string }) => (
  <Image var={name} skin={`MainUI/${icon}.png`} y={4} width={84} height={84} zOrder={1} />
);

export default (
  <View width={420} height={92} mouseThrough>
    <Box var="Boxmain" width={420} height={92}>
      <Piece kind="pill_night" var="mainTaskBg" x={54} y={14} width={320} height={64} />
      <RichText var="lab_mainTask" x={88} y={33} />
      <Sign name="mainTaskBtn" icon="task" />
      <Sign name="mainTaskBtn2" icon="task_new" />
    </Box>
    <Box var="BoxSmall" width={84} height={92} visible={false}>
      <Sign icon="task" />
    </Box>
  </View>
);
