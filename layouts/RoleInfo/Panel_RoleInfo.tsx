import {
  Avatar,
  Box,
  Button,
  type ButtonProps,
  Caption,
  Frame,
  Image,
  LightNote,
  MainButton,
  Mask,
  OtherButton,
  Piece,
  QuietButton,
  RoundButton,
  skin,
  View,
} from '../kit';

const Tile = ({ icon, label, ...button }: ButtonProps & { icon: string }) => (
  <Button {...skin('card_dusk')} x={476} width={184} height={180} {...button}>
    <Piece kind="glow" x={22} y={2} width={140} height={140} alpha={0.45} />
    <Image skin={icon} x={48} y={26} width={88} height={88} />
    <Caption text={label} y={126} width={184} align="center" fontSize={28} />
  </Button>
);

const action = { y: 808, width: 204, height: 76, labelSize: 30 };

export default (
  <View width={720} height={1280}>
    <Box var="closeBox">
      <Mask alpha={0.75} />
      <RoundButton x={328} y={1092} />
    </Box>
    <Frame x={20} y={160} width={680} height={910}>
      <Image skin="res/Image/RoleInfo/card.png" />
      <Avatar pictureVar="imgHead" x={32} y={20} width={132} />
      <Caption
        var="vipLevel"
        x={32}
        y={134}
        width={132}
        align="center"
        fontSize={30}
        color="#ffe184"
        stroke={6}
        strokeColor="#8a4200"
      />
      <Caption var="textName" x={184} y={36} fontSize={40} stroke={6} strokeColor="#35188f" />
      <Caption var="textLevel" x={186} y={102} strokeColor="#35188f" />
      <Caption text="公会：" x={312} y={102} strokeColor="#35188f" />
      <Caption var="textGuild" x={382} y={102} color="#ffe184" strokeColor="#35188f" />

      <Box var="primpBox" x={28} y={196} />
      <Box var="roleSkContainer" x={17} y={316} scaleX={1.45} scaleY={1.45} />
      <Image skin="res/Image/RoleInfo/broadcast.png" x={22} y={190} />
      <OtherButton var="btnRoom" label="进入直播间" x={118} y={706} width={250} height={62} />

      <Image skin="RoleCard/fame.png" x={476} y={190} />
      <LightNote text="人气" x={476} y={308} width={184} align="center" fontSize={24} />
      <Caption
        var="textPower"
        x={476}
        y={340}
        width={184}
        align="center"
        fontSize={36}
        color="#ffe184"
        strokeColor="#8a4200"
      />
      <Tile var="btnDetail" icon="RoleCard/details.png" label="查看详情" y={406} />
      <Tile var="btnTeamInvite" icon="RoleCard/team.png" label="邀请组队" y={598} />

      <QuietButton var="btnBan" label="屏蔽此人" x={24} {...action} />
      <OtherButton var="btnTalk" label="私聊" x={238} {...action} />
      <MainButton var="btnAddFriend" label="加为好友" x={452} {...action} />
      <LightNote
        var="strangerNote"
        text="在天堂岛上不能加好友或私聊"
        y={832}
        width={680}
        align="center"
        fontSize={24}
        visible={false}
      />
    </Frame>
  </View>
);
