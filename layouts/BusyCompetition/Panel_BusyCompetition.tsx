/*
 * A bare screen: `ViewNode` holds content, `FxLayer` draws above it without taking touches.
 */
import { Box, Sprite, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Box var="ViewNode" width={720} height={1280} />
    <Sprite var="FxLayer" mouseEnabled={false} overlaps />
  </View>
);
