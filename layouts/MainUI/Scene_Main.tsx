import { Box, Button, Image, Panel, RedDot, Skeleton, View } from '../kit';

const wide = 2160;
/** The layers reach beyond the street's ends, where it gives way to the finger. */
const beyond = -80;

const sky = { skin: 'res/Image/Background/citysky.jpg', width: 1440, height: 930 } as const;

export default (
  <View width={720} height={1280}>
    <Box var="clouds">
      <Image {...sky} />
      <Image {...sky} />
    </Box>
    <Skeleton var="bgSK" url="res/DragonBones/MainUI/searchlights.sk" x={360} y={840} mouseEnabled={false} />
    <Panel var="scrollView" width={720} height={1280} hScrollBarSkin="">
      <Box var="BackImg">
        <Image skin="res/Image/MainUI/city_far.png" x={beyond} y={430} />
      </Box>
      <Box var="ship" x={980} y={340}>
        <Image skin="res/Image/Background/airship.png" y={40} />
      </Box>
      <Box var="MiddleImg">
        <Image skin="res/Image/MainUI/city_near.png" x={beyond} y={480} />
      </Box>
      <Image skin="res/Image/Background/bg_1.jpg" x={beyond} y={740} />
      <Box var="btnCon" width={wide} height={1280} />
      <Box var="street" width={wide} height={1280} mouseEnabled={false} />
      <Image skin="res/Image/Background/bg_3.png" x={beyond} y={740} />
      <Box name="btnItem" var="btnItem" width={150} height={60} visible={false}>
        <Button name="btn" anchorX={0.5} x={75}>
          <RedDot name="red" x={140} y={-8} />
        </Button>
      </Box>
    </Panel>
    <Image var="sunImg" x={0} y={0} width={720} height={720} mouseEnabled={false} />
  </View>
);
