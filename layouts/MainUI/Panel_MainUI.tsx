/*
 * Lays out the lower edge of the main screen, with a chat strip and a return button that both
 * start hidden.
 */
import { Box, Piece, RedDot, RoundButton, View } from '../kit';

/**
 * Negative offsets count up from `Bottom`: the chat strip lands at 1172 - 150 = 1022.
 */
export default (
  <View width={720} height={1280}>
    {/* What hangs from it stands above the chat strip. */}
    <Box name="Bottom" y={1172}>
      <Box name="ChatBar" x={10} y={-150} width={700} height={44} visible={false}>
        <Piece kind="card_night" width={700} height={44} />
        <RedDot name="redIcon" x={676} y={-8} />
      </Box>
      <Box name="BtnReturnBanquet" x={630} y={-172} width={80} height={84} visible={false}>
        <RoundButton kind="back" name="Bg" width={80} height={84} />
      </Box>
    </Box>
  </View>
);
