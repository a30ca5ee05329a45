import { gloss } from '../../art/palette';
import {
  Avatar,
  Box,
  Caption,
  GoldText,
  Image,
  LightNote,
  MainButton,
  Mask,
  OtherButton,
  QuietButton,
  rim,
  View,
  Window,
} from '../kit';

const button = { width: 280, height: 74 };

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="成员名片" close="btnClose" y={300} height={620}>
      <Image skin="res/Image/Guild/showcase.png" width={640} height={300} />
      <Box var="roleSkContainer" x={8} y={21} />
      <Avatar name="head" pictureVar="imgHead" x={322} y={26} width={96} />
      <Caption
        var="vipLevel"
        x={370}
        y={96}
        width={48}
        align="right"
        fontSize={22}
        color={gloss.gold[0]}
        strokeColor={rim('gold')}
      />
      <Caption var="roleName" x={430} y={54} fontSize={30} />
      <LightNote text="等级" x={334} y={152} fontSize={24} />
      <GoldText var="labLev" x={430} y={146} fontSize={32} />
      <LightNote text="人气" x={334} y={208} fontSize={24} />
      <GoldText var="labPower" x={430} y={202} fontSize={32} />
      <OtherButton var="btnDetail" label="查看详情" x={26} y={324} {...button} />
      <OtherButton var="btnSendMsg" label="私聊" x={334} y={324} {...button} />
      <Box var="lowerButtons" x={26} y={412}>
        <MainButton var="btnAddFriend" label="加为好友" {...button} />
        <QuietButton var="btnKick" label="踢出公会" x={308} {...button} />
      </Box>
    </Window>
  </View>
);
