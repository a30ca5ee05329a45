/*
 * Lays out a small card over a mask that tells of one skill: its icon, name, unlocking condition
 * and description.
 */
import { gloss } from '../../art/palette';
import { Frame, GoldText, Image, LightText, Mask, Piece, RichText, View } from '../kit';

/**
 * The glow and the icon share the centre (81, 75), so they have to move together. The description
 * keeps 22 clear of the dark panel on either side.
 */
export default (
  <View width={720} height={1280}>
    <Mask var="sp_mask" />
    <Frame x={80} y={490} width={560} height={280}>
      <Piece kind="card_dusk" width={560} height={280} />
      <Piece kind="glow" x={-4} y={-10} width={170} height={170} />
      <Image var="img_skill" x={28} y={22} width={106} height={106} />
      <GoldText var="txt_name" x={156} y={34} width={380} fontSize={34} />
      <LightText var="unlockTxt" x={156} y={86} width={380} color={gloss.rose[0]} />
      <Piece kind="panel_dark" x={24} y={144} width={512} height={112} />
      <RichText
        var="txt_desc"
        x={46}
        y={164}
        width={468}
        height={80}
        color="#8d97c0"
        fontSize={24}
        leading={5}
        wordWrap
      />
    </Frame>
  </View>
);
