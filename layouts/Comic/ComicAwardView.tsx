import { Image, Mask, View } from '../kit';

/** The awards take the lower half. */
export default (
  <View width={720} height={1280}>
    <Mask alpha={0.92} />
    <Image skin="res/Image/Mansion/jq_06_01.png" width={720} height={900} />
    <Image var="img_fashion" x={360} y={40} anchorX={0.5} />
  </View>
);
