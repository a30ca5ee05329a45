import { AwardRow, DarkRow, GoldText, Image, LightNote, LightText, Mask, Rows, View, Window } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="排名奖励" close="closeBtn" y={190} height={900} dark>
      <LightText text="我的排名：" x={16} y={8} height={50} valign="middle" fontSize={26} />
      <GoldText var="rankTxt" x={150} y={8} height={50} valign="middle" fontSize={32} />
      <LightNote
        text="每周结算后邮件发放"
        x={344}
        y={8}
        width={280}
        height={50}
        align="right"
        valign="middle"
        fontSize={22}
      />
      <Rows var="awardList" x={8} y={72} width={624} height={700} spaceY={10}>
        <DarkRow width={624} height={166}>
          <Image var="trophyImg" x={50} y={10} width={110} height={110} />
          <GoldText var="titleTxt" x={10} y={124} width={190} align="center" />
          <AwardRow var="itemList" x={222} y={25} width={386} cellSize={116} space={14} />
        </DarkRow>
      </Rows>
    </Window>
  </View>
);
