/*
 * A spinner on a dark card with a text over it.
 */
import { Box, Caption, Piece, View } from '../kit';

/**
 * The box is anchored in the card's middle, (360, 630), to turn in place.
 */
export default (
  <View width={720} height={1280}>
    <Piece kind="card_night" x={290} y={560} width={140} height={140} />
    <Box var="boxLoading" x={360} y={630} width={80} height={80} anchorX={0.5} anchorY={0.5}>
      <Piece kind="spinner" />
    </Box>
    <Caption var="lb" x={290} y={560} width={140} height={140} align="center" valign="middle" fontSize={20} />
  </View>
);
