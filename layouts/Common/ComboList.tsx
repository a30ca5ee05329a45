/*
 * A drop-down whose list opens upwards, with its parts found by name.
 */
import { Box, Image, Piece, Text, View } from '../kit';

/**
 * The list's ground is anchored at its lower edge, so it grows upwards: 99 high, it reaches from
 * -102 to -3. ImgBg occurs three times, so look it up through its parent.
 */
export default (
  <View width={220} height={52}>
    <Piece kind="input" name="ImgBg" width={220} height={52} />
    <Box name="ShowItem" width={176} height={52}>
      <Text name="Txt" x={18} width={158} height={52} valign="middle" />
    </Box>
    <Box name="ImgBtn" x={172} width={48} height={52}>
      <Piece kind="triangle_up" x={8} y={15} />
    </Box>
    <Box name="TipNode" width={220} height={52} visible={false}>
      <Piece kind="card" name="ImgBg" y={-3} width={220} height={99} anchorY={1} solid />
      <Box name="ListItems" y={-5} />
    </Box>
    <Box name="FabListItem" width={218} height={45} visible={false}>
      <Image name="ImgBg" skin="Common/segment_off.png" sizeGrid="27,32,27,32" x={7} y={1} width={204} height={43} />
      <Text name="Txt" x={7} width={204} height={45} align="center" valign="middle" />
    </Box>
  </View>
);
