/*
 * Stacks a hidden mask picture over a body picture of the same size.
 */
import { Image, View } from '../kit';

export default (
  <View width={480} height={960} mouseThrough>
    <Image var="body" width={480} height={960} />
    <Image var="maskImg" skin="Common/mask.png" width={480} height={960} visible={false} />
  </View>
);
