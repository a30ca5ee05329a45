import { MainButton, Mask, QuietButton, Rows, SmallButton, View, Window } from '../kit';
import { Caller, Nobody, PersonRow } from './parts/rows';

const answer = { y: 30, width: 112, height: 60 };
const action = { y: 596, width: 250, height: 76 };

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="好友申请" close="btnClose" dark y={318} height={806} behind={<Caller who="visitor" />}>
      <Rows var="applyList" y={10} width={640} height={566} spaceY={6}>
        <PersonRow>
          <SmallButton name="refuseBtn" tone="lilac" label="拒绝" x={392} {...answer} />
          <SmallButton name="agreeBtn" label="同意" x={514} {...answer} />
        </PersonRow>
      </Rows>
      <Nobody var="nobodyWaits" picture="Friend/twoCups.png" text="暂时没有人敲门" y={130} />
      <QuietButton var="allRefuseBtn" label="全部拒绝" x={50} {...action} />
      <MainButton var="allAgreeBtn" label="全部同意" x={340} {...action} />
    </Window>
  </View>
);
