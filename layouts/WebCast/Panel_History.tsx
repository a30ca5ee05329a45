import { Alcove, Avatar, Box, Empty, Mask, Piece, Rows, Text, View, Window } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window
      title="弹幕记录"
      close="btnClose"
      y={290}
      height={900}
      behind={<Alcove view="res/Image/LiveGift/fanRoom.png" who="res/DragonBones/Chat/listener.sk" />}
    >
      <Rows var="historyList" x={10} y={6} width={620} height={768} spaceY={6}>
        <Box width={620} height={98}>
          <Avatar pictureVar="headImg" ring="avatar_rose" y={8} width={80} />
          <Piece kind="card_mist" x={88} width={532} height={98} />
          <Text var="nameTxt" x={106} width={500} height={94} valign="middle" fontSize={22} leading={2} wordWrap />
        </Box>
      </Rows>
      <Empty var="empty" text="还没有人说话" x={140} y={240} />
    </Window>
  </View>
);
