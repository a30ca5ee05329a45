import { Image, Mask, Note, Piece, Popup, Text, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask var="returnBox" />
    <Popup title="技能" close="btnClose" width={600} height={330}>
      <Piece kind="card_dusk" x={10} y={14} width={210} height={210} />
      <Image var="ImgSkill" skin="Order/jn_22.png" x={20} y={24} width={190} height={190} />
      <Text var="textName" x={244} y={34} width={290} fontSize={36} bold />
      <Piece kind="line" x={244} y={90} width={290} />
      <Note var="textDes" x={244} y={108} width={290} fontSize={26} leading={10} wordWrap />
    </Popup>
  </View>
);
