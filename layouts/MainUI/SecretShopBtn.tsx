/*
 * Lays out a shop button with a caption; the box `con` lies over it but lets clicks through.
 */
import { Box, Button, Caption, View } from '../kit';

export default (
  <View width={100} height={110}>
    <Button var="btn" skin="MainUI/btn_mystery.png" x={6} width={88} height={88} />
    <Box var="con" mouseEnabled={false} />
    <Caption text="神秘商店" y={82} width={100} align="center" fontSize={21} />
  </View>
);
