import { Box, Frame, GoldText, Image, LightText, Mask, Piece, RichText, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask var="returnBox" />
    <Frame x={110} y={410} width={500} height={380} mouseEnabled={false}>
      <Piece kind="card_jewel" y={70} width={500} height={310} />
      <Piece kind="sheen_6" x={4} y={74} width={492} height={130} />
      <Piece kind="rays" x={110} y={-70} width={280} height={280} />
      <Image var="ImgSkill" x={180} width={140} height={140} />
      <GoldText var="textName" y={152} width={500} align="center" fontSize={34} />
      <Piece kind="divider" x={50} y={204} />
      <RichText
        var="textDesc"
        x={30}
        y={238}
        width={440}
        fontSize={22}
        color="#649df2"
        leading={6}
        align="center"
        wordWrap
      />
      <Box var="lockInfo" x={140} y={310}>
        <Piece kind="money" width={220} height={46} />
        <Piece kind="lock" x={22} y={6} width={28} height={33} />
        <LightText var="lockContent" x={56} width={150} height={46} align="center" valign="middle" />
      </Box>
    </Frame>
  </View>
);
