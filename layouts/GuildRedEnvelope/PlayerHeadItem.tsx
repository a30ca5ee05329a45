/*
 * Draws a player's head as an 88 by 88 item, the size HeadBox scales from, with a VIP level at the
 * lower right that stays hidden until the view shows it.
 */
import { colour, gloss } from '../../art/palette';
import { Avatar, Caption, View } from '../kit';

export default (
  <View width={88} height={88}>
    <Avatar pictureVar="imgHead" />
    <Caption
      var="vipLevel"
      visible={false}
      x={40}
      y={62}
      width={48}
      align="right"
      fontSize={22}
      color={gloss.gold[0]}
      strokeColor={colour.night}
    />
  </View>
);
