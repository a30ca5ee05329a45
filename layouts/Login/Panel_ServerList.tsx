import { Box, Caption, Empty, Image, List, Panel, Piece, Skeleton, skin, Tab, View, Window } from '../kit';

export default (
  <View width={720} height={1280}>
    <Window name="serverListView" title="选择服务器" close="btnSerClose" y={240} height={700}>
      <Piece kind="glow" x={-22} y={250} width={220} height={260} />
      <Piece kind="pedestal" x={8} y={496} width={160} height={58} />
      <Skeleton url="res/DragonBones/Login/friend_4.sk" x={88} y={522} scaleX={0.37} scaleY={0.37} />
      <Panel width={176} height={554} vScrollBarSkin="">
        <Tab
          var="tabBottomBtn"
          direction="vertical"
          width={176}
          space={10}
          {...skin('segment_off')}
          selectedSkin="Common/segment_on.png"
          labelSize={24}
          labelColors="#7b5cb8,#7b5cb8,#ffffff"
        />
      </Panel>
      <Piece kind="panel" x={188} width={452} height={554} />
      <List var="serverList" x={200} y={12} width={428} height={530} repeatX={1} spaceY={10} vScrollBarSkin="">
        <Box width={428} height={92} solid>
          <Piece kind="card_dusk" width={428} height={92} />
          <Piece kind="frame_select" var="chosen" x={-2} y={-2} width={432} height={96} />
          <Image var="icon" x={22} y={28} width={36} height={36} />
          <Caption var="labSerName" x={74} width={170} height={90} valign="middle" fontSize={30} stroke={0} />
          <Image var="headImg" x={258} y={26} width={40} height={40} />
          <Caption var="labStatus" x={306} width={100} height={90} valign="middle" align="right" stroke={0} />
          <Piece kind="badge" var="newImg" width={52} height={30}>
            <Caption text="新" width={52} height={28} align="center" valign="middle" fontSize={20} stroke={0} />
          </Piece>
          <Piece kind="badge" var="closed" x={312} y={28} width={100} height={38}>
            <Caption text="维护中" width={100} height={36} align="center" valign="middle" fontSize={22} stroke={0} />
          </Piece>
        </Box>
      </List>
      <Empty var="empty" text="还没有登录过的服务器" x={234} y={130} />
    </Window>
  </View>
);
