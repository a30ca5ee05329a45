import { Box, Image, Mask, skin, Text, View } from '../kit';

const { sizeGrid } = skin('popup');

export default (
  <View width={720} height={1280}>
    <Mask name="ImgBlackBg" alpha={0.75} />
    <Box var="NodeFx" />
    <Image var="ImageBoss" skin="res/Image/Order/bossTest.png" x={173} y={350} width={374} height={374} />
    <Box var="NodeInfo" y={690} width={720} height={240}>
      <Image
        name="Bg1"
        skin="res/Image/CommonNew/common_065.png"
        x={110}
        y={60}
        width={500}
        height={170}
        sizeGrid={sizeGrid}
      />
      <Image name="ImageWord" skin="res/Image/Order/DingDanLaiXi.png" x={340} y={62} anchorX={0.5} anchorY={0.5} />
      <Image name="ImageTanHao" skin="CommonNew/common_014.png" x={560} width={110} height={110} rotation={12} />
      <Text var="TextOrderName" y={142} width={720} align="center" fontSize={42} bold />
    </Box>
  </View>
);
