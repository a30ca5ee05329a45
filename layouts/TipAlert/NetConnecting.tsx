import { Box, Caption, Mask, Piece, turning, View } from '../kit';

export default (
  <View width={720} height={1280} animations={[turning(1, 1.2)]}>
    <Mask alpha={0.35} />
    <Box x={200} y={540} width={320} height={170}>
      <Piece kind="card_night" width={320} height={170} />
      <Piece compId={1} kind="spinner" x={160} y={66} anchorX={0.5} anchorY={0.5} />
      <Caption text="网络重连中…" y={118} width={320} align="center" />
    </Box>
  </View>
);
