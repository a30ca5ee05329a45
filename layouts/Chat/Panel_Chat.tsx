/*
 * Lays out the chat: a rooftop scene on top, three channel tabs, the messages and a bar for
 * writing. The player messages and the system list take the same place, as do the writing bar and
 * the note that replaces it, so switching channels means switching what is visible. Two drawers,
 * for bubbles and for faces, open above the bar. The patterns for a line, a system line and a
 * bubble cell are built first and then put in their lists.
 */
import { bubbleGrid } from '../../src/Modules/Chat/enums';
import {
  Badge,
  Box,
  Button,
  Caption,
  Frame,
  Image,
  Input,
  LightNote,
  List,
  living,
  MainButton,
  Mask,
  Note,
  Panel,
  Piece,
  RedDot,
  RichText,
  RoundButton,
  Rows,
  rim,
  Skeleton,
  swing,
  TabStrip,
  Text,
  View,
} from '../kit';
import { barTop, Drawer, FaceButton, Faces } from './parts/faces';

/**
 * Runs down to the bar, 1168 - 354 = 814 high. The system list uses it with 8 less at the top and
 * bottom.
 */
const lines = { x: 20, y: 354, width: 680, height: barTop - 354 };
/**
 * Shared by the strip and by the marks over it, which take no mouse so that taps reach the strip.
 */
const tabs = { x: 24, y: 290, width: 672, height: 64 };
/**
 * Three tabs with two gaps of 6 fill the strip: 3 * 220 + 2 * 6 = 672.
 */
const tabWidth = 220;

/**
 * It starts out as somebody else's message, with the head on the left and bgSelfImg hidden. That
 * bubble is mirrored by scaleX -1, so x 601 is its right edge and a greater width grows to the
 * left. The grid keeps the corners of a stretched bubble in shape. JobName and labName both begin
 * at x 104, so the name has to move aside when the job is shown.
 */
const line = (
  <Box name="ChatMsgRender" width={lines.width} height={120}>
    <Image
      name="bgOtherImg"
      skin="Chat/chat_bubble_001.png"
      sizeGrid={bubbleGrid}
      x={72}
      y={20}
      width={150}
      height={102}
    />
    <Image
      name="bgSelfImg"
      skin="Chat/chat_bubble_me_001.png"
      sizeGrid={bubbleGrid}
      x={601}
      y={20}
      width={150}
      height={102}
      scaleX={-1}
      visible={false}
    />
    <RichText name="labMsg" x={132} y={57} width={400} fontSize={24} leading={6} wordWrap overlaps />
    {/* No round mask: each would cost passes of its own in every frame of a fling. */}
    <Box name="headBg" y={12} width={88} height={88} solid>
      <Image name="headImg" x={7} y={7} width={74} height={74} />
      <Image skin="Chat/headFrame.png" width={88} height={88} />
    </Box>
    <Image name="imgVipLevelIcon" skin="Chat/vip.png" y={89} width={88} height={26} mouseEnabled={false}>
      <Text name="vipLevel" width={88} height={26} align="center" valign="middle" fontSize={20} color="#6b3400" bold />
    </Image>
    <Text name="JobName" x={104} y={10} width={66} align="center" fontSize={20} color="#c2256b" bold visible={false} />
    <Text name="labName" x={104} y={9} width={190} fontSize={22} color="#6a4c9c" />
  </Box>
);

/**
 * Here labName holds a fixed word, unlike in a player's line; the message goes in sysMsg.
 */
const systemLine = (
  <Box width={lines.width} height={92}>
    <Piece kind="card" width={lines.width} height={92} />
    <Image skin="Chat/horn.png" x={18} y={6} width={56} height={56} />
    <Text name="labName" text="系统" x={12} y={58} width={68} align="center" fontSize={20} bold />
    <RichText name="sysMsg" x={92} width={570} height={88} fontSize={22} leading={5} valign="middle" wordWrap bold />
  </Box>
);

/**
 * Three cells and two gaps of 10 fill the list: 3 * 216 + 20 = 668. The lock covers the sample,
 * but the two badges come after it and stay in sight. They share one place, so show one at a time.
 * The drawer's mask is called bgMskImg too; look each up through its own parent.
 */
const bubble = (
  <Box width={216} height={176}>
    <Piece kind="card_mist" name="bg" width={216} height={176} solid />
    <Image name="imgBubble" sizeGrid={bubbleGrid} x={-6} y={22} width={230} height={102} mouseEnabled={false} />
    <Text name="labSample" text="你好呀～" x={40} y={59} width={140} align="center" />
    <Text name="labBubble" y={126} width={216} align="center" bold />
    <Image name="bgMskImg" skin="res/Image/Chat/locked.png" width={216} height={176} visible={false} solid />
    <Badge name="iconUse" text="使用中" kind="tag" x={114} y={4} width={98} visible={false} mouseEnabled={false} />
    <Badge name="imgActive" text="可解锁" x={114} y={4} width={98} visible={false} mouseEnabled={false} />
  </Box>
);

/**
 * Steps of 226 match the strip's tabs, so item1 begins at x 226. The badge ends 4 short of the
 * tab's right edge and rises 10 above it. The index follows the order of the strip's labels, from
 * 0.
 */
const tabMark = (index: number) => (
  <Box name={`item${index}`} x={index * (tabWidth + 6)}>
    <Image name="gray" skin="Chat/closedTab.png" width={tabWidth} height={tabs.height} visible={false} />
    <Box name="readNum" x={tabWidth - 66} y={-10} visible={false}>
      <Piece kind="badge" width={62} height={34} />
      <Caption name="readNumLab" width={62} height={34} align="center" valign="middle" fontSize={20} stroke={0} />
    </Box>
  </Box>
);

/**
 * The y given here is also where the swing for the same compId begins; move both together.
 */
const floating = (compId: number, face: string, x: number, y: number) => (
  <Image compId={compId} skin={`ChatFace/${face}_10001.png`} x={x} y={y} />
);

/**
 * Both skeletons come before the parapet and the wallpaper, which hide their lower parts, so they
 * seem to stand behind the wall. The frame lets the mouse through, and the solid pictures catch it
 * from y 56 down, which leaves the strip above to bgimg. The drawers come last to cover the
 * messages. The tip about new messages ends at 1156, 12 above the bar.
 */
export default (
  <View
    width={720}
    height={1280}
    animations={[living('living', swing(1, 'y', 96, 84, 4), swing(2, 'y', 176, 190, 3), swing(3, 'y', 196, 184, 5))]}
  >
    <Mask var="bgimg" />
    <Frame width={720} height={1280} solid={false} mouseThrough>
      <Image skin="res/Image/Chat/rooftop.png" y={56} width={720} height={300} solid />
      <Skeleton url="res/DragonBones/Chat/caller.sk" x={128} y={572} scaleX={0.8} scaleY={0.8} />
      <Skeleton url="res/DragonBones/Chat/listener.sk" x={566} y={580} scaleX={-0.8} scaleY={0.8} />
      {floating(1, '18', 452, 96)}
      {floating(2, '02', 268, 176)}
      {floating(3, '21', 396, 196)}
      <Image skin="Chat/parapet.png" sizeGrid="20,4,4,4" y={276} width={720} height={80} solid />
      <Image skin="res/Image/Chat/wallpaper.jpg" y={352} width={720} height={barTop - 352} solid />
      <Image skin="Chat/bar.png" sizeGrid="8,4,4,4" y={barTop} width={720} height={1280 - barTop} solid />
      <RoundButton var="btnClose" x={646} y={66} />
      <TabStrip var="tabChannel" labels="世界,公会,系统" {...tabs} labelSize={28} />
      <Box var="tabMarks" {...tabs} mouseEnabled={false}>
        {[0, 1, 2].map(tabMark)}
      </Box>

      <Panel var="chatMsgPanel" {...lines} vScrollBarSkin="">
        {line}
      </Panel>
      <Rows var="systemMsgList" {...lines} y={lines.y + 8} height={lines.height - 16} spaceY={5} visible={false}>
        {systemLine}
      </Rows>
      <Box var="noLines" y={590} visible={false}>
        <Image skin="res/Image/Chat/silence.png" x={230} width={260} height={190} />
        <Note text="还没有人说话，来开个头吧" y={204} width={720} align="center" fontSize={26} />
      </Box>
      <Box var="newMsgTip" x={250} y={barTop - 64} width={220} height={52} visible={false} solid overlaps>
        <Piece kind="btn_rose" width={220} height={52} />
        <Caption text="下面有新消息" width={220} height={48} align="center" valign="middle" strokeColor={rim('rose')} />
      </Box>

      <LightNote
        var="systemNote"
        text="这里只播报消息，去世界频道聊天吧"
        y={barTop}
        width={720}
        height={108}
        align="center"
        valign="middle"
        fontSize={24}
        visible={false}
      />
      <Box var="BottomBox" y={barTop} width={720} height={112}>
        <Button var="btnBubble" skin="Chat/bubbles.png" x={14} y={20} width={68} height={70} />
        <RedDot var="redIcon" x={58} y={14} />
        <FaceButton x={90} />
        <Input var="inputMsg" prompt="说点什么吧…" x={168} y={22} width={392} height={66} fontSize={26} />
        <MainButton var="btn_send" label="发送" x={570} y={20} width={138} />
      </Box>
      <Drawer var="panelBubble" title="聊天气泡" mask={{ name: 'bgMskImg' }} height={450}>
        <List
          name="bubbleList"
          x={26}
          y={barTop - 380}
          width={668}
          height={372}
          repeatX={3}
          spaceX={10}
          spaceY={10}
          vScrollBarSkin=""
        >
          {bubble}
        </List>
      </Drawer>
      <Faces panel="panelFace" list="FaceList" />
    </Frame>
  </View>
);
