/*
 * Lays out a one-row banner list with a centred row of page dots along its lower edge.
 */
import { Box, Image, List, Piece, View } from '../kit';

/**
 * `img2` lies over the unlit dot, so showing or hiding it alone switches a dot.
 */
export default (
  <View width={560} height={140}>
    <List var="list" width={560} height={124} repeatY={1}>
      <Box width={560} height={124}>
        <Image name="bg" width={560} height={124} />
      </Box>
    </List>
    <List var="plist" x={280} y={102} anchorX={0.5} height={16} repeatY={1} spaceX={6}>
      <Box width={24} height={16}>
        <Piece kind="page_dot_off" />
        <Piece name="img2" kind="page_dot" />
      </Box>
    </List>
  </View>
);
