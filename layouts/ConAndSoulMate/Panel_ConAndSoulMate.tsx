import { Box, Piece, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Piece kind="page" width={720} height={1280} />
    <Box var="ViewNode" width={720} height={1280} />
    <Box var="FxNode" mouseEnabled={false} />
    <Box var="ClickMask" width={720} height={1280} solid visible={false} />
  </View>
);
