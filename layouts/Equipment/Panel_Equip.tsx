import { Box, Bubble, Image, pageEdge, View } from '../kit';

const stage = { width: 720, height: 1280 };

export default (
  <View {...stage}>
    <Image var="Bg" skin="res/Image/Background/equip_bg_01.png" {...stage} solid />
    <Box var="noPage" visible={false}>
      <Box var="figure" x={211} y={292} scaleX={0.62} scaleY={0.62} />
      <Bubble text={'在上方选一个页签\n继续打理设备吧'} x={392} y={222} width={300} height={112} />
    </Box>
    <Box var="pageArea" name="ChildView" {...stage} mouseThrough />
    <Image skin="res/Image/Equipment/tabRail.png" width={720} height={pageEdge.belowRole} />
    <Box var="tabNode" x={150} y={pageEdge.belowRole - 96} />
  </View>
);
