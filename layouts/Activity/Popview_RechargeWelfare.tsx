import { gloss } from '../../art/palette';
import {
  Banner,
  Box,
  Caption,
  Empty,
  goalLine,
  LightText,
  Paper,
  Piece,
  RewardRow,
  Rows,
  View,
  weekPage,
} from '../kit';

const size = { width: 220, height: 58 };

export default (
  <View width={720} height={1280}>
    <Banner
      y={weekPage.top}
      picture="res/Image/Week/vault.jpg"
      figure="res/DragonBones/Week/banker.sk"
      headline="res/Image/Activity/event_txt_lcfl.png"
      text="充得越多，礼物越丰厚"
    />
    <Box var="ViewBtns" x={132} y={weekPage.body}>
      {['累计充值', '每日充值', '累天福利'].map((label, i) => (
        <Box name={`Btn${i + 1}`} x={236 * i} {...size} visible={i < 2}>
          <Piece kind="pill_night" {...size} />
          <Piece kind="btn_gold" name="Bg" {...size} />
          <LightText name="Txt" text={label} {...size} align="center" valign="middle" fontSize={26} bold />
        </Box>
      ))}
    </Box>
    <Rows var="ListItems" x={20} y={weekPage.body + 68} width={680} height={650} spaceY={8}>
      <RewardRow>
        <Caption {...goalLine} var="TxtVal" color={gloss.gold[0]} />
      </RewardRow>
    </Rows>
    <Paper var="empty" x={130} y={620} width={460} height={310} visible={false}>
      <Empty text="活动还没有开始" x={50} y={26} visible />
    </Paper>
  </View>
);
