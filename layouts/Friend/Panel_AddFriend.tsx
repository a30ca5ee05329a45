import { Box, Input, LightNote, LightText, Mask, OtherButton, Rows, SmallButton, View, Window } from '../kit';
import { Caller, Nobody, PersonRow } from './parts/rows';

const Candidate = () => (
  <PersonRow>
    <SmallButton name="btnAdd" label="添加" x={484} y={30} height={60} />
    <LightNote
      name="alreadyFriend"
      text="已是好友"
      visible={false}
      x={484}
      y={46}
      width={132}
      align="center"
      fontSize={24}
    />
  </PersonRow>
);

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="添加好友" close="btnClose" dark y={296} height={964} behind={<Caller who="seeker" />}>
      <Input var="textInput" prompt="输入玩家名称" x={6} y={4} width={476} height={64} maxLength={12} />
      <SmallButton var="btnSearch" tone="sky" label="搜索" x={494} y={4} width={140} height={64} />
      <Box var="recommendBox" y={80}>
        <LightText text="你可能想认识" x={12} bold />
        <Rows var="recommendList" y={40} width={640} height={624} spaceY={6}>
          <Candidate />
        </Rows>
        <OtherButton var="btnRecommend" label="换一批" x={195} y={678} width={250} height={76} />
      </Box>
      <Box var="searchBox" y={80} visible={false}>
        <LightText text="搜索结果" x={12} bold />
        <Rows var="searchList" y={40} width={640} height={724} spaceY={6}>
          <Candidate />
        </Rows>
        <Nobody var="emptySearchBox" picture="Friend/notFound.png" text="没找到这个人，换个名字试试" y={200} />
      </Box>
    </Window>
  </View>
);
