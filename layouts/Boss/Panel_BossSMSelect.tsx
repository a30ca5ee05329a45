import { Box, centredText, Image, Note, Piece, Rows, Text, View } from '../kit';
import { companionPicker, Vacant } from '../kit/banquets';

const list = (
  <Rows var="smList" y={72} width={640} height={668} spaceY={4}>
    <Box width={640} height={174} solid>
      <Image name="img_bg" width={640} height={174} />
      <Image name="img_icon" x={20} y={17} width={136} height={136} />
      <Text name="txt_name" x={178} y={32} width={170} fontSize={32} bold />
      <Text name="txt_level" x={350} y={38} width={90} fontSize={26} />
      <Piece kind="card_dusk" name="img_charmBg" x={174} y={90} width={210} height={54} />
      <Text name="txt_charm" x={174} y={90} width={210} height={52} fontSize={26} {...centredText} bold />
      <Note text="人气" x={470} y={50} width={140} fontSize={22} align="center" />
      <Text name="txt_power" x={470} y={82} width={140} fontSize={34} color="#c2286f" align="center" bold />
    </Box>
  </Rows>
);

const empty = <Vacant picture="res/Image/Banquet/emptyTable.png" text="还没有结识可以同行的知己" y={72} />;

export default (
  <View width={720} height={1280}>
    {companionPicker('选择知己', '点击知己，邀请同行', empty, list)}
  </View>
);
