import { Box, Caption, Frame, Image, LightNote, Mask, Piece, RoundButton, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Frame x={30} y={430} width={660} height={466}>
      <Image skin="res/Image/WebCastPrimp/parade.png" x={50} y={-256} width={560} height={260} />
      <Piece var="bgImg" kind="window_dark" width={660} height={466} />
      <Caption
        text="装扮总属性"
        x={90}
        y={12}
        width={480}
        height={56}
        align="center"
        valign="middle"
        fontSize={36}
        stroke={6}
        strokeColor="#4c22b8"
      />
      <RoundButton var="closeBtn" x={584} y={4} />
      <Piece var="bgImg2" kind="panel_dark" x={31} y={94} width={598} height={308} />
      <Piece kind="pill_night" x={130} y={106} width={400} height={52} />
      <Image skin="WebCastPrimp/crown.png" x={136} y={100} width={64} height={56} />
      <Caption
        var="totalTxt"
        x={196}
        y={106}
        width={320}
        height={52}
        align="center"
        valign="middle"
        fontSize={30}
        color="#ffe27a"
        strokeColor="#7a3d00"
      />
      <Box var="attrView" x={31} y={174} width={598} height={220} />
      <LightNote
        var="tipsTxt"
        text="已激活的装扮都会提供属性，不必摆在直播间里"
        x={31}
        y={416}
        width={598}
        align="center"
      />
    </Frame>
  </View>
);
