import {
  AwardRow,
  Badge,
  Box,
  Caption,
  Card,
  Image,
  List,
  living,
  Note,
  Page,
  Piece,
  RankActivityItem,
  Rows,
  Section,
  SmallButton,
  swing,
  Text,
} from '../kit';

const rocket = 1;
const flying = living('living', swing(rocket, 'y', 246, 230, 4), swing(rocket, 'x', 420, 432, 4));

/** Shows until a tab is chosen. */
const overview = (
  <Box var="overview">
    <Note var="textTip" text="选择一场冲榜，看看有哪些奖励" y={442} width={720} align="center" fontSize={26} />
    <Rows var="raceList" x={32} y={490} width={656} height={780} spaceY={12}>
      <Box width={656} height={250}>
        <Image var="picture" width={656} height={250} />
        <Caption var="raceName" x={270} y={18} fontSize={40} stroke={6} strokeColor="#35188f" />
        <SmallButton var="btnRank" label="当前排行" tone="sky" x={270} y={174} width={172} />
        <SmallButton var="btnShow" label="查看奖励" tone="sky" x={458} y={174} width={172} />
        <AwardRow var="topAwards" x={270} y={78} width={362} cellSize={84} />
      </Box>
    </Rows>
  </Box>
);

const race = (
  <Box var="race" visible={false}>
    <Text var="textDataType" x={36} y={436} bold />
    <Badge kind="tag" textVar="textTime" x={506} y={430} width={180} height={40} />
    <Rows var="rankList" x={32} y={482} width={546} height={532} scaleX={1.2} scaleY={1.2} spaceY={8}>
      <RankActivityItem />
    </Rows>
    <Section text="冲榜攻略" x={32} y={1130} width={656} />
    <List var="goList" x={32} y={1176} width={656} height={88} repeatY={1} spaceX={12} hScrollBarSkin="">
      <Card width={322} height={88}>
        <Text var="t1" x={22} height={86} valign="middle" bold />
        <Piece kind="btn_right" x={252} y={14} width={56} height={60} />
      </Card>
    </List>
  </Box>
);

export default (
  <Page title="冲榜活动" back="btnReturn" backdrop="res/Image/Rank/event_bg_event1.jpg" animations={[flying]}>
    <Image
      compId={rocket}
      skin="res/Image/Rank/rocket.png"
      x={420}
      y={246}
      width={112}
      height={240}
      anchorX={0.5}
      anchorY={0.5}
      rotation={38}
    />
    <Box var="tabNode" x={22} y={358} />
    <Piece kind="panel" x={8} y={414} width={704} height={900} overlaps />
    {overview}
    {race}
  </Page>
);
