import { AwardRow, Card, GainButton, Image, List, Mask, Note, Price, Text, View, Window } from '../kit';
import { Experience } from './pages/experience';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="公会签到" close="btn_close" y={250} height={760}>
      <Text text="公会等级" x={62} y={22} fontSize={26} bold />
      <Text var="labLev" x={172} y={12} width={56} align="center" fontSize={40} color="#d42f78" bold />
      <Experience x={248} y={22} />
      <List var="listView" x={2} y={80} width={636} height={504} repeatY={1} spaceX={6} hScrollBarSkin="">
        <Card kind="card_mist" width={208} height={504}>
          <Image var="titleImg" skin="res/Image/Guild/ghqd_002.png" x={8} y={8} width={192} height={210} />
          <Text var="labTitle" y={228} width={208} align="center" fontSize={28} bold />
          <AwardRow var="itemList" x={10} y={274} width={188} cellSize={88} align="center" />
          <Price var="cost" iconVar="moneyIcon" textVar="labCoin" x={52} y={378} />
          <GainButton var="getBtn" label="签到" x={22} y={422} width={164} height={64} />
          <Image
            var="signImg"
            skin="Guild/signed.png"
            x={104}
            y={432}
            width={170}
            height={120}
            anchorX={0.5}
            anchorY={0.5}
            visible={false}
          />
        </Card>
      </List>
      <Note text="每天可签到一次，为公会增加经验" y={600} width={640} align="center" fontSize={22} />
    </Window>
  </View>
);
