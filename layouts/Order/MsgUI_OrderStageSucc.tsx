import { Box, Frame, Image, LightNote, Mask, Piece, View } from '../kit';
import { breathing, Showcase, TapHint } from '../kit/orders';

export default (
  <View width={720} height={1280} animations={[breathing(1, 2)]}>
    <Mask var="NodeClickMask" alpha={0.94} />
    <Frame y={180} width={720} height={860} solid={false} mouseEnabled={false}>
      <Box var="NodeOrderFx" x={257} y={463} />
      <Piece kind="card_jewel" x={26} y={176} width={668} height={630} />
      <Showcase x={40} y={190} />
      <Image skin="res/Image/Common/sjcg.png" x={360} y={130} anchorX={0.5} anchorY={0.5} />
      <LightNote text="新品已投产，每一件都赚得更多" y={748} width={720} align="center" fontSize={26} />
    </Frame>
    <TapHint />
  </View>
);
