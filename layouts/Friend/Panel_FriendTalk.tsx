/*
 * Lays out a private chat as one page: a scrolling message panel, a hint for a talk with no
 * messages, an input bar at barTop and the face picker. The message panel holds a single sample
 * line that carries both speakers' bubbles, told apart by name. Faces comes last, so it is drawn
 * above the bar that holds its FaceButton.
 */
import { barTop, FaceButton, Faces } from '../Chat/parts/faces';
import { Box, Caption, Image, Input, LightNote, living, MainButton, Page, Panel, RichText, swing } from '../kit';

/**
 * The panel's height is barTop - top, so moving either edge resizes the messages and they still
 * end where the bar begins.
 */
const top = 316;
/**
 * imgMyBubble spreads this and then sets its own sizeGrid, which wins only because it follows the
 * spread. The side insets add up to 76 in both bubbles (34 + 42 and 24 + 52), inside the width of
 * 78.
 */
const bubble = { sizeGrid: '42,34,42,42', y: 8, width: 78, height: 90 };

/**
 * imgMyBubble is anchored at its right edge, so a wider bubble grows leftwards from 578, while the
 * other grows rightwards from 122. The swings start from 270 and 204, the picture's own x and y;
 * change them together or it jumps when the animation starts.
 */
export default (
  <Page
    title="私聊"
    titleVar="textName"
    back="btnClose"
    hud="none"
    backdrop="res/Image/Chat/windows.jpg"
    animations={[living('living', swing(1, 'x', 270, 412, 2), swing(1, 'y', 204, 192, 4))]}
  >
    <Image compId={1} skin="ChatFace/18_10001.png" x={270} y={204} />
    <Panel var="msgPanel" y={top} width={720} height={barTop - top} vScrollBarSkin="">
      <Box name="TalkItemRender" width={720} height={116}>
        <Image name="imgOtherBubble" skin="Chat/whisper.png" {...bubble} x={122} />
        <Image
          name="imgMyBubble"
          skin="Chat/whisper_me.png"
          {...bubble}
          sizeGrid="42,24,42,52"
          x={578}
          anchorX={1}
          visible={false}
        />
        <RichText name="labMsg" x={163} y={44} width={380} fontSize={28} leading={8} wordWrap overlaps />
        <Image name="imgHead" x={24} y={19} pivotX={-11} width={80} height={80} />
        <Image name="imgHeadBase" skin="Chat/headFrame.png" x={28} y={12} width={94} height={94} />
        <Caption
          name="vipLevel"
          x={-7}
          y={10}
          width={78}
          align="center"
          fontSize={22}
          color="#ffe184"
          strokeColor="#7a3c00"
          overlaps
        />
      </Box>
    </Panel>
    <Box var="noLines" y={600} visible={false}>
      <Image skin="res/Image/Chat/firstWord.png" x={260} width={200} height={150} />
      <LightNote text="线已经牵好了，说句悄悄话吧" y={166} width={720} align="center" fontSize={26} />
    </Box>
    <Box y={barTop} width={720} height={112}>
      <Image skin="Chat/bar.png" sizeGrid="8,4,4,4" width={720} height={112} />
      <FaceButton x={14} />
      <Input var="textInput" prompt="只有你们两个看得到…" x={94} y={22} width={466} height={66} fontSize={26} />
      <MainButton var="btnSend" label="发送" x={570} y={20} width={138} />
    </Box>
    <Faces panel="faceBox" list="faceList" />
  </Page>
);
