import { gloss } from '../../art/palette';
import { Banner, Caption, goalLine, Period, RewardRow, Rows, View, weekPage } from '../kit';

export default (
  <View width={720} height={1280}>
    <Banner
      y={weekPage.top}
      picture="res/Image/Week/beach.jpg"
      figure="res/DragonBones/Week/holidaymaker.sk"
      headline="res/Image/Activity/event_mrcz_txt.png"
      text="天天充值，天天有礼"
    />
    <Period textVar="TxtActivityTime" text="敬请期待" />
    <Rows var="ListItems" x={20} y={weekPage.body + 4} width={680} height={714} spaceY={12}>
      <RewardRow>
        <Caption {...goalLine} var="TxtVal" color={gloss.gold[0]} fontSize={30} />
        <Caption {...goalLine} var="TxtWord2" text="可领取" />
        <Caption {...goalLine} var="TxtCond" color={gloss.mint[0]} />
      </RewardRow>
    </Rows>
  </View>
);
