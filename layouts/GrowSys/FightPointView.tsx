/*
 * Shows a change in the popularity number as a strip across the stage that takes no taps itself.
 */
import { Box, Image, Label, Piece, View } from '../kit';

/**
 * The frame is anchored at its middle, so scaling keeps it centred on 360. img_tip ends at 204 and
 * img_arrow starts at 604, the two edges of the number.
 */
export default (
  <View width={720} height={1280} mouseEnabled={false}>
    <Box name="frame" x={360} y={170} width={720} height={120} anchorX={0.5} anchorY={0.5}>
      <Piece kind="tip" width={720} height={120} />
      <Box var="effectNode" x={104} y={-196} />
      <Label
        var="txt_fightPoint"
        x={204}
        y={32}
        width={400}
        height={60}
        align="center"
        valign="middle"
        font="1_Yellow"
        fontSize={46}
      />
      <Image var="img_tip" skin="FightPoint/rise.png" x={204} y={60} anchorX={1} anchorY={0.5} />
      <Piece kind="up" var="img_arrow" x={604} y={60} width={52} height={52} anchorY={0.5} />
    </Box>
  </View>
);
