import { Box, View } from '../kit';

export default (
  <View width={720} height={1280} mouseThrough>
    <Box var="rootNode" x={610} y={1060} overlaps />
  </View>
);
