import { colour } from '../../art/palette';
import { Box, Caption, Image, View } from '../kit';

/** Around the point between the feet. The name is written large, so that it stays sharp on an enlarged fighter. */
export default (
  <View>
    <Box var="RoleNode" scaleX={0.86} scaleY={0.86} mouseEnabled={false} />
    <Caption
      var="TxtName"
      x={-90}
      y={-257}
      width={360}
      height={60}
      scaleX={0.5}
      scaleY={0.5}
      fontSize={40}
      stroke={7}
      align="center"
      valign="middle"
      strokeColor={colour.night}
    />
    <Image var="ImgTitle" visible={false} />
  </View>
);
