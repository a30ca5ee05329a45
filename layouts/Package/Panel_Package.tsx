/*
 * Shows the bag: tabs, a grid of items, a button for combining items, and a card about the chosen
 * item. The card and the full-screen box under it start hidden and belong together. A notice for
 * an empty list lies over the grid.
 */
import {
  Box,
  Card,
  Empty,
  Image,
  List,
  living,
  MainButton,
  Page,
  RedDot,
  Skeleton,
  swing,
  TabStrip,
  Text,
} from '../kit';

/**
 * Fits whole cells of 160 by 180: four across and four down.
 */
const grid = { x: 40, y: 420, width: 640, height: 720 };

/**
 * itemInfoClickBox must stay after the list and before itemInfo: it covers the whole page but has
 * to leave the card's own button on top.
 */
export default (
  <Page
    title="背包"
    back="btn_return"
    backdrop="res/Image/Package/dressingRoom.jpg"
    animations={[living('living', swing(1, 'y', -6, 6, 3))]}
  >
    <Box var="behindTrunk" width={720} height={324}>
      <Skeleton url="res/DragonBones/Package/dresser.sk" x={580} y={636} />
    </Box>
    <Image compId={1} skin="res/Image/Package/belongings.png" width={520} height={260} />
    <TabStrip var="tabBar" labels="道具,礼物,碎片,设备,材料" x={40} y={352} width={640} />
    <List var="itemList" {...grid} repeatX={4} vScrollBarSkin="">
      <Box width={160} height={180} />
    </List>
    <Image skin="res/Image/Package/btn_hecheng.png" x={196} y={1160} width={104} height={104} />
    <MainButton var="btnHeCheng" label="道具合成" x={300} y={1174} width={240} height={80}>
      <RedDot var="imgRedPoint" x={216} y={-4} />
    </MainButton>
    <Empty var="empty" textVar="listtip" x={180} y={620} />

    <Box var="itemInfoClickBox" width={720} height={1280} visible={false} />
    <Card var="itemInfo" x={40} y={1020} width={640} visible={false}>
      <Image name="imgCost" x={30} y={40} width={40} height={40} />
      <Text name="labCost" x={80} y={46} />
      <MainButton name="btnUse" label="使用" x={386} y={25} />
    </Card>
  </Page>
);
