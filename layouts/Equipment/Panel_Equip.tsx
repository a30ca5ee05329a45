import { Box, Caption, Image, pageEdge, View } from '../kit';

const stage = { width: 720, height: 1280 };

export default (
  <View {...stage}>
    <Image var="Bg" skin="res/Image/Background/equip_bg_01.png" {...stage} solid />
    <Caption var="noPage" text="在上方换一个页签，继续打理设备" y={600} width={720} align="center" fontSize={30} />
    <Box var="pageArea" name="ChildView" {...stage} mouseThrough />
    <Image skin="res/Image/Equipment/tabRail.png" width={720} height={pageEdge.belowRole} />
    <Box var="tabNode" x={150} y={pageEdge.belowRole - 96} />
  </View>
);
