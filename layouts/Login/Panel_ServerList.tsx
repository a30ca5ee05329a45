import { Box, Caption, Empty, Image, List, ListRow, Note, Panel, Piece, skin, Tab, Text, View, Window } from '../kit';

const states = [
  ['Login/dl_02.png', '空闲、推荐'],
  ['Login/dl_03.png', '繁忙、火爆'],
];

export default (
  <View width={720} height={1280}>
    <Window name="serverListView" title="选择服务器" close="btnSerClose" y={170} height={900}>
      <Panel width={176} height={700} vScrollBarSkin="">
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
      <Piece kind="panel" x={188} width={452} height={700} />
      <List var="serverList" x={200} y={12} width={428} height={676} repeatX={1} spaceY={10} vScrollBarSkin="">
        <ListRow name="render" width={428} height={88} solid>
          <Image var="icon" x={20} y={26} width={36} height={36} />
          <Text var="labSerName" x={72} width={190} height={86} valign="middle" fontSize={28} bold />
          <Image var="headImg" x={262} y={24} width={40} height={40} />
          <Text var="labStatus" x={316} width={90} height={86} valign="middle" align="right" bold />
          <Piece kind="badge" var="newImg" x={-4} y={-4} width={52} height={30}>
            <Caption text="新" width={52} height={28} align="center" valign="middle" fontSize={20} stroke={0} />
          </Piece>
        </ListRow>
      </List>
      <Empty var="empty" text="还没有登录过的服务器" x={234} y={200} />
      <Box x={200} y={718}>
        {states.map(([icon, meaning], i) => (
          <Box x={i * 210}>
            <Image skin={icon} width={26} height={26} />
            <Note text={meaning} x={34} y={1} />
          </Box>
        ))}
      </Box>
    </Window>
  </View>
);
