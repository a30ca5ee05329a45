/** What the live room and its shows have in common. The classes in src/Modules/WebCast/Crowd drive these pieces. */
import { colour } from '../../art/palette';
import { live_dress } from '../../tables/liveRoom';
import { RoundButton } from './buttons';
import { Rows } from './controls';
import { Box, type BoxProps, centredText, Image, Label, List, type ListProps, Panel } from './engine';
import { Piece } from './pieces';
import { RedDot } from './signs';
import { Caption, LightText, Text } from './texts';

const middle = { anchorX: 0.5, anchorY: 0.5 };

/** Dress types from back to front: background, curtain, wall picture, lamp, ornament, bed, toy. */
const backToFront = [1, 4, 5, 7, 6, 2, 3];

/** A room with its first furniture, as large as the stage. `furnish` puts other dresses in. */
export const RoomScene = (box: BoxProps) => (
  <Box width={720} height={1280} mouseEnabled={false} {...box}>
    {backToFront.map(type => {
      const { resources, pos } = live_dress.filter(row => row.type === type)[0];
      return (
        <Box name={`primp${type}`}>
          <Image name="icon" skin={resources} x={pos[0][0]} y={pos[0][1]} />
        </Box>
      );
    })}
  </Box>
);

const Portrait = ({ size, ...image }: { size: number; var?: string; name?: string; x: number; y: number }) => (
  <Image width={size} height={size} {...image} round />
);

/** For `MessageList`. */
export const Messages = ({ width = 440, ...list }: ListProps) => (
  <Rows var="msgList" width={width} height={267} spaceY={5} {...list}>
    <Box width={width} height={34}>
      <Image var="rowBg" skin="WebCast/message.png" sizeGrid="0,18,0,18" height={34} />
      <Image var="titleImg" x={5} y={5} width={58} height={24} />
      <LightText var="lvTxt" x={24} y={5} width={36} height={24} fontSize={16} bold {...centredText} />
      <LightText var="nameTxt" x={70} y={6} fontSize={20} color="#9fe6ff" />
      <LightText var="numTxt" y={6} fontSize={20} />
      <Image var="giftImg" y={1} width={32} height={32} />
    </Box>
  </Rows>
);

/** The template for `ComboCards`. Its place is that of its right edge. */
export const ComboCard = (box: BoxProps) => (
  <Box name="comboContainer" width={435} height={88} pivotX={435} visible={false} overlaps {...box}>
    <Image name="ground" skin="WebCast/combo_rose.png" width={380} height={88} />
    <Box name="head" x={4} y={4}>
      <Portrait name="giveHeadImg" x={7} y={7} size={66} />
      <Piece kind="avatar" width={80} height={80} />
    </Box>
    <Caption name="giveNameTxt" x={94} y={14} width={170} strokeColor="#5a1f66" />
    <Caption name="giveGiftName" x={94} y={48} fontSize={20} color="#fff3b0" strokeColor="#5a1f66" />
    <Caption name="giveGiftTxt" y={48} fontSize={20} strokeColor="#5a1f66" />
    <Image name="giveGiftIcon" x={316} y={36} width={96} height={96} {...middle} />
    <Caption
      name="giveGiftNum"
      x={364}
      y={44}
      anchorY={0.5}
      fontSize={52}
      italic
      color="#ffe14d"
      stroke={10}
      strokeColor="#d4237a"
    />
  </Box>
);

/** For `SpeechBubble`. It grows out of its tail, on the right; the place is that of the tail. */
export const Speech = ({
  textVar,
  textName,
  width = 250,
  ...box
}: BoxProps & { textVar?: string; textName?: string }) => (
  <Image
    var="bubbleTips"
    skin="WebCast/speech.png"
    sizeGrid="24,44,32,26"
    width={width}
    height={60}
    anchorX={1}
    anchorY={1}
    mouseEnabled={false}
    overlaps
    {...box}
  >
    <Text var={textVar} name={textName} x={20} y={15} width={width - 50} fontSize={22} bold wordWrap leading={4} />
  </Image>
);

/** For `addPlayerTips`. */
export const GuestBanner = (box: BoxProps) => (
  <Box var="enterView" width={380} height={44} alpha={0} mouseEnabled={false} overlaps {...box}>
    <Image skin="WebCast/welcome.png" width={380} height={44} />
    <Caption var="nameTipsTxt" x={60} height={44} valign="middle" fontSize={22} strokeColor="#1c4fa8" />
  </Box>
);

/** For `AudienceHeadItemRender`: three seats, and the button `playerBtn` beside them. */
export const GuestHeads = (box: BoxProps) => (
  <Box width={228} height={60} {...box}>
    <Piece kind="pill_night" x={-4} y={-3} width={232} height={66} />
    <List var="playerList" width={180} height={60} repeatX={3} repeatY={1}>
      <Box width={60} height={60}>
        <Image var="defaultBg" skin="WebCast/Live26.png" x={3} y={3} width={54} height={54} />
        <Portrait var="imgHead" x={6} y={6} size={48} />
        <Piece var="headBg" kind="avatar" x={1} y={1} width={58} height={58} />
        <Caption var="vipLabel" y={44} width={60} align="center" fontSize={16} color="#ffe27a" strokeColor="#7a3d00" />
      </Box>
    </List>
    <Box var="playerBtn" x={180} width={48} height={60}>
      <Image skin="WebCast/more.png" x={10} y={16} width={22} height={28} />
    </Box>
  </Box>
);

/** For `startMarquee`: the sign that the room is on air, with its status beside it. */
export const Marquee = (box: BoxProps) => (
  <Box width={296} height={30} mouseEnabled={false} {...box}>
    <Image skin="WebCast/message.png" sizeGrid="0,18,0,18" width={296} height={30} />
    <Panel x={82} width={202} height={30} hScrollBarSkin="" overlaps>
      <LightText var="otherRoomDetail" text="正在直播中..." y={5} fontSize={18} />
    </Panel>
    <Image skin="WebCast/onAir.png" width={80} height={30} />
  </Box>
);

/** For `showHost`: whose room this is. */
export const HostHeader = (box: BoxProps) => (
  <Box width={400} height={72} {...box}>
    <Piece kind="pill_night" x={10} y={6} width={390} height={60} />
    <Image skin="WebCast/host.png" width={72} height={72} />
    <Caption var="otherRoomName" x={84} y={21} fontSize={28} padding="0,10,0,0" />
    <Box var="otherRoomLvBox" y={21}>
      <Piece kind="tag" width={72} height={30} />
      <LightText text="Lv." x={8} height={30} valign="middle" fontSize={16} bold />
      <LightText var="otherRoomLevel" x={32} width={36} height={30} fontSize={20} bold {...centredText} />
    </Box>
  </Box>
);

export const LeaveButton = (box: BoxProps) => <RoundButton var="closeRoomBtn" x={644} y={14} {...box} />;

interface DoorProps extends BoxProps {
  /** With its disc: 88 × 88. */
  icon: string;
  label: string;
  dot?: string;
}
/** A round button that stands in the scene, with its name on it. */
export const Door = ({ icon, label, dot, width = 88, ...box }: DoorProps) => (
  <Box width={width} height={width + 8} solid {...box}>
    <Image name="icon" skin={icon} width={width} height={width} />
    <Caption text={label} x={-10} y={width - 18} width={width + 20} align="center" fontSize={21} stroke={5} />
    {dot && <RedDot var={dot} x={width - 26} />}
  </Box>
);

/** A short number on a dark plate. */
export const Counter = ({
  textVar,
  textName,
  width = 88,
  ...box
}: BoxProps & { textVar?: string; textName?: string }) => (
  <Box width={width} height={26} mouseEnabled={false} {...box}>
    <Piece kind="name_plate" width={width} height={26} />
    <Label
      var={textVar}
      name={textName}
      width={width}
      height={26}
      fontSize={17}
      bold
      color={colour.white}
      {...centredText}
    />
  </Box>
);
