/*
 * A square view around one item cell, whose icon is named img_icon.
 */
import { ItemCell, View } from '../kit';

export default (
  <View width={104} height={104}>
    <ItemCell iconVar="img_icon" />
  </View>
);
