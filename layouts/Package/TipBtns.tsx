import { Box, MainButton, RedDot, View } from '../kit';

/** The origin is the middle of the upper edge of the lowest button. */
export default (
  <View width={0} height={0} mouseThrough>
    <Box var="Btns">
      <Box name="FabBtn" visible={false}>
        <MainButton name="Btn" x={-100} width={200} height={64} />
        <RedDot name="ImgRedPoint" x={78} y={-4} />
      </Box>
    </Box>
  </View>
);
