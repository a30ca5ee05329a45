import { DarkCard, Empty, Image, Mask, Rows, SmallButton, View, Window } from '../kit';
import { CardName, Face, Fact, PostTag } from '../kit/staff';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="选择朋友" close="btnClose" y={150} height={1000}>
      <Image skin="res/Image/Train/morning.png" y={2} />
      <Rows var="cardList" y={220} width={640} height={656} spaceY={10}>
        <DarkCard width={640} height={156}>
          <Face x={18} y={16} width={124} />
          <CardName var="textNameLevel" x={160} y={20} width={190} />
          <PostTag x={352} y={22} />
          <Fact label="管理等级" valueVar="textCurManageLevel" x={160} y={68} />
          <Fact label="人气" valueVar="textPower" x={160} y={104} />
          <SmallButton var="btnTrain" label="培训" x={474} y={64} width={146} height={64} />
          <Image var="imgTraining" skin="Train/busy.png" x={547} y={96} anchorX={0.5} anchorY={0.5} visible={false} />
        </DarkCard>
      </Rows>
      <Empty var="empty" text="没有可以培训的朋友" x={140} y={400} />
    </Window>
  </View>
);
