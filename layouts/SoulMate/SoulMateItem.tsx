import { Box, Image, List, Note, Text } from '../kit';

export default (
  <Box width={608} height={304}>
    <Image var="imgBg" skin="res/Image/SoulMate/hy_01.png" sizeGrid="50,50,56,50" width={608} height={304} />
    <Image var="imgHalf" skin="SoulMate/half5.png" x={20} y={18} width={212} height={268} />
    <Text var="textName" text="名称五个字" x={256} y={24} width={220} fontSize={30} bold />
    <Text var="textLevel" text="lv5" x={490} y={28} width={90} align="right" />
    <Note var="textDes" text="喜欢安静的午后，和一杯热茶。" x={256} y={74} width={324} height={90} wordWrap />
    <List var="giftList" x={418} y={172} width={326} height={130} anchorX={0.5} scaleX={0.8} scaleY={0.8} spaceX={-25}>
      <Box width={130} height={130} />
    </List>
  </Box>
);
