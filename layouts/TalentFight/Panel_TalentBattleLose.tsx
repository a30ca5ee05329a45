import { Box, Caption, Frame, Image, LightNote, Mask, OtherButton, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask var="clickArea" alpha={0.8} />
    <Frame y={230} width={720} height={780} solid={false} mouseThrough>
      <Box mouseEnabled={false}>
        <Image skin="res/Image/CardFight/verdict.png" y={140} width={720} height={620} />
        <Image skin="res/Image/Battle/emptyStage.png" y={180} />
        <Image skin="res/Image/Battle/lost.png" x={20} />
        <Caption
          text="别灰心，下一场把观众赢回来！"
          y={524}
          width={720}
          align="center"
          fontSize={30}
          strokeColor="#35188f"
        />
        <LightNote
          text="培养朋友、升级设备、换上新时装，都能提升人气"
          y={576}
          width={720}
          align="center"
          fontSize={24}
        />
      </Box>
      <OtherButton var="clickArea1" label="返回" x={230} y={640} width={260} height={80} />
    </Frame>
  </View>
);
