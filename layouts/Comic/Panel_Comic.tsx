/*
 * Stacks three empty layers over a solid backdrop; their order puts the text above the roles and
 * the background.
 */
import { Box, Image, Text, View } from '../kit';

const stage = { width: 720, height: 1280 };

export default (
  <View {...stage}>
    <Image skin="res/Image/Comic/jq_di.jpg" {...stage} solid />
    <Box var="box_content" {...stage}>
      <Box var="box_bg" />
      <Box var="box_role" />
      <Box var="box_text" />
    </Box>
    <Text text="点击继续 ▶" x={480} y={1226} width={216} align="right" bold />
  </View>
);
