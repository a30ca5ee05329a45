import { colour } from '../../art/palette';
import { Box, Caption, View } from '../kit';

export default (
  <View width={130} height={130} anchorX={0.5} anchorY={0.5}>
    <Box var="ItemNode" x={65} y={65} />
    <Caption var="stageLabel" name="TxtStage" x={12} y={92} fontSize={25} strokeColor={colour.ink} stroke={5} />
    <Box var="ClickArea" width={130} height={130} />
  </View>
);
