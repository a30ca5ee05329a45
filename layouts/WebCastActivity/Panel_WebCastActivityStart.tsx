import { Box, Caption, centredText, Image, Mask, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask alpha={0.45} />
    <Box var="liveInfo" y={420} width={720} height={380}>
      <Image skin="res/Image/WebCastActivity/banner.png" width={720} height={380} />
      <Caption
        var="liveName"
        y={122}
        width={720}
        height={100}
        fontSize={80}
        color="#fff3a6"
        stroke={12}
        strokeColor="#b3246b"
        {...centredText}
      />
      <Caption var="liveContent" y={228} width={720} height={40} strokeColor="#4a1a7a" {...centredText} />
    </Box>
  </View>
);
