import {
  Avatar,
  Box,
  Caption,
  Card,
  Empty,
  Image,
  Mask,
  Note,
  PillTabs,
  Rows,
  SmallButton,
  Text,
  View,
  Window,
} from '../kit';
import { gold } from '../kit/shows';

const Tally = ({ label, count, x }: { label: string; count: string; x: number }) => (
  <Box x={x} y={98}>
    <Note text={label} />
    <Text var={count} x={88} fontSize={20} bold />
  </Box>
);

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="邀请队友" close="btnClose" y={130} height={1030}>
      <Image skin="res/Image/Team/freeSpot.png" y={2} />
      <PillTabs var="Tab" labels="好友,公会成员" selectedIndex={0} x={110} y={230} width={420} />
      <Rows var="teamList" y={300} width={640} height={606}>
        <Card width={640} height={138}>
          <Avatar pictureVar="imgHead" x={16} y={14} width={106} />
          <Caption var="vipLabel" x={8} y={100} {...gold} />
          <Text var="nameTxt" x={140} y={18} fontSize={28} bold />
          <Note var="lvTxt" x={340} y={24} fontSize={22} />
          <Image skin="Team/flame.png" x={138} y={57} width={30} height={30} />
          <Text var="renqiTxt" x={174} y={60} bold color="#c2540a" />
          <Tally label="团队赛事" count="lab_tdss" x={140} />
          <Tally label="热力时刻" count="lab_rlsk" x={300} />
          <SmallButton var="inviteBtn" label="邀请" x={482} y={38} width={140} height={62} />
        </Card>
      </Rows>
      <Empty var="nobody" text="现在没有人在线" x={140} y={430} />
    </Window>
  </View>
);
