import { Box, Frame, GoldText, Image, LightNote, LightText, Piece, shelfTop, View } from '../kit';

/** The shelf stays uncovered: the finger that holds a gift must be able to let go of it. */
export default (
  <View width={720} height={1280} mouseThrough>
    <Box var="closeBg" width={720} height={shelfTop} />
    <Frame x={40} y={shelfTop - 240} width={640} height={200}>
      <Piece kind="card_jewel" width={640} height={200} />
      <Piece kind="rays" x={10} y={5} width={190} height={190} alpha={0.4} />
      <Image var="shopGiftImg" x={30} y={25} width={150} height={150} />
      <GoldText var="shopGiftNameTxt" x={204} y={32} fontSize={32} />
      <LightNote var="shopNumTxt" x={340} y={41} fontSize={22} />
      <Piece kind="line" x={196} y={84} width={410} alpha={0.5} />
      <LightText var="shopGiftDescTxt" x={204} y={102} width={404} wordWrap leading={10} />
    </Frame>
  </View>
);
