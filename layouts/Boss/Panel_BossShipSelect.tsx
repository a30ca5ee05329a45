/*
 * Fills the shared `companionPicker` frame for choosing a yacht. The picker gets two titles, a
 * picture for an empty berth and the list, and the view places its result on a 720 by 1280 screen.
 */
import { Box, Card, Image, Note, Rows, Text, View } from '../kit';
import { companionPicker, Vacant } from '../kit/banquets';

/**
 * The inner Box is the pattern for a row, so its parts carry a `name` and not a `var`. A row takes
 * 170 + 8 = 178, so three whole rows and part of a fourth fit in 668.
 */
const list = (
  <Rows var="shipList" y={72} width={640} height={668} spaceY={8}>
    <Box width={640} height={170} solid>
      <Card width={640} height={170} />
      <Image skin="Banquet/berth.png" x={14} y={14} width={260} height={140} />
      <Image name="img_icon" x={24} y={18} width={240} height={128} />
      <Text name="txt_name" x={298} y={34} width={200} fontSize={32} bold />
      <Text name="txt_level" x={500} y={40} width={114} fontSize={26} align="right" />
      <Note text="魅力" x={298} y={102} fontSize={24} />
      <Text name="txt_charm" x={360} y={96} width={200} fontSize={32} color="#0b62b0" bold />
    </Box>
  </Rows>
);

/**
 * Starts at y 72 like the list, so the two stand in the same place.
 */
const empty = <Vacant picture="res/Image/Banquet/emptyBerth.png" text="泊位还空着，没有游艇也可以登岛" y={72} />;

export default (
  <View width={720} height={1280}>
    {companionPicker('选择游艇', '游艇总魅力', empty, list)}
  </View>
);
