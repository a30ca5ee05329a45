import { Box, Caption, Piece, View } from '../kit';

const line = { height: 64, valign: 'middle', strokeColor: '#2a1a4f', stroke: 3 } as const;

export default (
  <View width={720} height={64} mouseEnabled={false}>
    <Box var="body" x={360} y={32} width={720} height={64} anchorX={0.5} anchorY={0.5}>
      <Piece kind="tip" var="bg_img" x={360} width={477} height={64} anchorX={0.5} />
      <Caption var="lab_msg" {...line} x={360} anchorX={0.5} />
      <Box var="parts" x={360} width={1} height={64}>
        <Caption var="lab_left" {...line} x={-10} anchorX={1} />
        <Caption var="lab_right" {...line} x={10} color="#ffd76a" />
      </Box>
    </Box>
  </View>
);
