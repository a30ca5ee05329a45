import { colour } from '../../art/palette';
import { Box, Button, Caption, Image, Piece, RedDot, View } from '../kit';

export default (
  <View width={720} height={1280} mouseThrough>
    <Box name="UpLeftNode" x={6} y={620} />
    <Box name="UpRightNode" x={632} y={150} />
    <Box name="UpRight2Node" x={540} y={100} />
    <Box name="UpRight3Node" x={540} />
    <Button var="UpRightBtn" skin="MainUI/fold.png" selectedSkin="MainUI/unfold.png" x={640} y={92}>
      <RedDot var="imgRedPoint" x={50} y={-6} />
    </Button>
    <Box var="openBtn" x={6} y={120} width={170} height={74} solid visible={false}>
      <Piece kind="card_night" width={170} height={70} />
      <Image var="openImg" x={2} y={-1} width={70} height={70} />
      <Caption var="openNameTxt" x={74} y={6} width={92} height={30} fontSize={20} stroke={3} />
      <Caption
        var="openConTxt"
        x={74}
        y={36}
        width={92}
        height={28}
        fontSize={18}
        color={colour.gold}
        stroke={3}
        strokeColor={colour.night}
      />
      <RedDot var="redPoint" x={150} y={-8} />
    </Box>
    <Box name="BtnIcon" width={82} height={88} visible={false}>
      <Image name="iconBg" width={82} height={82} />
      <Box name="effctCon" x={-19} y={-24} mouseEnabled={false} />
      <Button name="iconBtn" x={41} y={44} anchorX={0.5} anchorY={0.5} width={82} height={87} />
      <RedDot name="imgRedPoint" x={58} y={-2} />
      <Piece name="timePlate" kind="pill_night" x={-8} y={36} width={98} height={26} visible={false} />
      <Caption
        name="labName"
        x={-14}
        y={37}
        width={110}
        align="center"
        fontSize={18}
        stroke={5}
        strokeColor={colour.night}
        visible={false}
      />
      <Image name="popImg" x={-8} y={-26} visible={false} />
    </Box>
  </View>
);
