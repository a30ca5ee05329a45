/*
 * Stacks ViewNode and then FxLayer over a stage-sized mask; FxLayer takes no mouse, so it can't
 * block ViewNode.
 */
import { Box, Piece, View } from '../kit';

const stage = { width: 720, height: 1280 };

export default (
  <View {...stage}>
    <Piece kind="mask" {...stage} />
    <Box var="ViewNode" {...stage} />
    <Box var="FxLayer" {...stage} mouseEnabled={false} overlaps />
  </View>
);
