/*
 * Draws one stage marker, 100 by 118 and anchored at its middle, with its plate, effect, icon,
 * boss portrait, names and stars. Many parts overlap, and the code that fills the marker reaches
 * them by var to choose between them. The portrait's mask is a child of the portrait and takes on
 * its scale: 0.72 * 1.28 is about 0.92 of the mask's own size.
 */
import { colour } from '../../art/palette';
import { Box, Image, Label, Skeleton } from '../kit';

/**
 * Holds no y, since the middle star hangs 8 pixels lower than the outer two. At x 0, 38 and 76
 * they end at 116, the width of starBox.
 */
const star = { skin: 'PVENew/star_dark.png', width: 40, height: 40 };
const middle = { align: 'center', valign: 'middle' } as const;
/**
 * Centred on the marker: -40 + 180 / 2 = 50, half its width. textName and secretName share this
 * place, so only one can be readable at a time.
 */
const name = {
  x: -40,
  y: 120,
  width: 180,
  height: 32,
  ...middle,
  fontSize: 20,
  italic: true,
  stroke: 2,
  strokeColor: '#252525',
};

/** A stage on the map of its chapter. */
export default (
  <Box width={100} height={118} anchorX={0.5} anchorY={0.5}>
    <Image var="tzImg" skin="PVENew/pve_dz.png" x={-20} y={48} />
    <Skeleton
      var="dgEff"
      url="res/DragonBones/Pve/guankarukou.sk"
      x={50}
      y={78}
      blendMode="lighter"
      mouseEnabled={false}
    />
    <Image var="icon" skin="PVENew/common_stage3.png" x={50} y={80} anchorX={0.5} anchorY={1} />
    <Image var="bossBg" skin="PVENew/pve_boss2.png" y={-28} mouseEnabled={false}>
      <Image var="headImg" x={4} y={4} width={128} height={128} scaleX={0.72} scaleY={0.72}>
        <Image renderType="mask" skin="PVENew/pve_boss2.png" scaleX={1.28} scaleY={1.28} />
      </Image>
    </Image>
    <Image var="namePlate" skin="PVENew/namePlate.png" x={-30} y={120} />
    <Label var="textName" name="TextName" {...name} color="#ffffff" />
    <Label var="secretName" {...name} color={colour.lilac} />
    <Image var="nextPlate" skin="PVENew/nextPlate.png" x={-50} y={97}>
      <Label var="nextName" width={200} height={42} {...middle} fontSize={24} bold color="#6b2f00" />
    </Image>
    <Box var="starBox" x={-8} y={80} width={116} height={44} mouseEnabled={false}>
      <Image var="star1" name="Star1" {...star} y={-6} />
      <Image var="star2" name="Star2" {...star} x={38} y={2} />
      <Image var="star3" name="Star3" {...star} x={76} y={-6} />
    </Box>
  </Box>
);
