import {
  Box,
  Caption,
  DarkCard,
  GainButton,
  GoldText,
  Image,
  LightNote,
  Mask,
  Piece,
  RichText,
  Rows,
  SmallButton,
  View,
  Window,
} from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="推荐位收益" close="btn_close" y={200} height={880} dark>
      <Rows var="myList" x={8} y={8} width={624} height={640}>
        <DarkCard width={624} height={204}>
          <Image var="imgKind" x={18} y={22} width={96} height={96} />
          <Caption var="labTitle" x={130} y={20} fontSize={28} />
          <LightNote var="labStartTime" x={340} y={26} width={264} align="right" />
          <RichText var="labDes" x={130} y={66} width={474} height={60} fontSize={22} leading={6} wordWrap />
          <Piece kind="pill_night" x={130} y={138} width={220} height={48} />
          <Image skin="Common/token_goldcoin.png" x={134} y={140} width={44} height={44} />
          <GoldText var="labCoin" x={188} y={138} height={48} valign="middle" fontSize={28} />
          <SmallButton var="getBtn" tone="gold" x={446} y={132} width={160} />
        </DarkCard>
      </Rows>
      <Box var="empty" x={60} y={130} visible={false}>
        <Image skin="res/Image/Billboard/trophy.png" />
        <LightNote text="占领一个推荐位，金币就会源源不断" y={326} width={520} align="center" fontSize={24} />
      </Box>
      <GainButton var="getAllBtn" label="一键领取" x={185} y={668} width={270} height={80} />
    </Window>
  </View>
);
