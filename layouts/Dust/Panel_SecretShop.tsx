import {
  Box,
  DiscountTag,
  Frame,
  GoldText,
  Image,
  LightNote,
  LightText,
  living,
  Mask,
  Piece,
  PriceButton,
  RichText,
  RoundButton,
  Rows,
  Skeleton,
  swing,
  View,
} from '../kit';

const row = { width: 620, height: 146 };

export default (
  <View width={720} height={1280} animations={[living('living', swing(1, 'alpha', 0.05, 0.4, 4))]}>
    <Mask alpha={0.75} />
    <Frame x={20} y={60} width={680} height={1170}>
      <Image var="bg" skin="res/Image/Shop/mystery_bg.png" width={680} height={460} />
      <Skeleton url="res/DragonBones/Shop/seer.sk" x={340} y={690} />
      <Image var="bg2" skin="res/Image/Shop/mystery_002.png" y={300} width={680} height={870} />
      <Piece compId={1} kind="glow" x={78} y={256} width={190} height={190} blendMode="lighter" />
      <RichText
        var="desHtml"
        x={40}
        y={440}
        width={600}
        height={40}
        fontSize={24}
        color="#ffffff"
        align="center"
        valign="middle"
      />
      <Rows var="itemList" x={30} y={506} width={620} height={640} spaceY={6}>
        <Box {...row}>
          <Image skin="Shop/tarot.png" {...row} />
          <Box name="box1" x={12} y={8} width={130} height={130} />
          <LightText name="labName" x={154} y={20} width={300} fontSize={26} bold />
          <LightNote name="labDesc" x={154} y={62} width={284} wordWrap leading={4} />
          <DiscountTag x={4} y={2} />
          <Box name="countBox" x={478} y={24}>
            <LightNote text="剩余" fontSize={22} />
            <GoldText name="count" x={56} y={-2} />
          </Box>
          <PriceButton x={446} y={62} />
        </Box>
      </Rows>
      <RoundButton var="btn_return" x={612} y={70} />
    </Frame>
  </View>
);
