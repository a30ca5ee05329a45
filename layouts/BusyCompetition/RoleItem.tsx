import { colour } from '../../art/palette';
import { Box, Caption, Image, View } from '../kit';

/** Around the point between the feet. */
export default (
  <View>
    <Box var="RoleNode" scaleX={0.86} scaleY={0.86} mouseEnabled={false} />
    <Caption
      var="TxtName"
      x={-90}
      y={-257}
      width={180}
      height={30}
      fontSize={20}
      align="center"
      valign="middle"
      strokeColor={colour.night}
    />
    <Image var="ImgTitle" visible={false} />
  </View>
);
