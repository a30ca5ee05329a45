import { friends, logoPlace } from '../../art/pictures/Login/plan';
import {
  Box,
  Button,
  Caption,
  Image,
  Input,
  MainButton,
  Mask,
  motion,
  Piece,
  Popup,
  Skeleton,
  SmallButton,
  skin,
  Text,
  View,
} from '../kit';

const { width, height } = logoPlace;
const logo = { x: -width / 2, y: -height / 2, width, height };
const [logoId, panelId, enterId, waitId] = [1, 2, 3, 4];

const pop: [number, number, string?][] = [
  [0, 1, 'sineInOut'],
  [0.25, 1.08, 'backOut'],
  [0.7, 1],
];

/** The name, which the loading page has shown already, takes a breath, and the buttons rise. */
const arrive = motion('arrive', {
  [logoId]: { scaleX: pop, scaleY: pop },
  [panelId]: {
    y: [
      [0, 320],
      [0.3, 320, 'quintOut'],
      [0.9, 0],
    ],
  },
});
const breath = [
  [0, 1, 'sineInOut'],
  [0.9, 1.045, 'sineInOut'],
  [1.8, 1],
] as [number, number, string?][];
const living = motion('living', {
  [enterId]: { scaleX: breath, scaleY: breath },
  [waitId]: {
    rotation: [
      [0, 0],
      [1.8, 360],
    ],
  },
});

export default (
  <View width={720} height={1280} animations={[arrive, living]}>
    <Image skin="res/Image/Login/login_loadingBg.jpg" width={720} height={1280} />
    <Skeleton var="lightSk" url="res/DragonBones/Login/lights.sk" />
    <Box var="friends">
      {friends.map(({ x, y }, i) => (
        <Skeleton url={`res/DragonBones/Login/friend_${i}.sk`} x={x} y={y} rate={0.8 + i * 0.1} />
      ))}
    </Box>
    <Skeleton url="res/DragonBones/Login/confetti.sk" />
    <Piece kind="shade" y={880} width={720} height={400} />

    <Box compId={logoId} x={logoPlace.x + width / 2} y={logoPlace.y + height / 2}>
      <Image var="wembLogo" skin="res/Image/Login/LoginLogo.png" {...logo} />
      <Image var="zefLogo" skin="res/Image/Login/logo.png" {...logo} />
    </Box>

    <Box compId={panelId}>
      <Button var="btn_server" {...skin('card_night')} x={110} y={936} width={380} height={72}>
        <Image var="serverIcon" x={22} y={20} width={32} height={32} />
        <Caption var="serverLabel" x={66} width={190} height={70} valign="middle" fontSize={28} />
        <Caption text="换区" x={264} width={70} height={70} valign="middle" align="right" color="#ffd76a" />
        <Piece kind="more" x={338} y={20} width={26} height={32} />
      </Button>
      <Button var="btn_account" {...skin('card_night')} x={502} y={936} width={108} height={72}>
        <Caption text="帐号" width={108} height={70} valign="middle" align="center" />
      </Button>
      <MainButton
        var="btn_enter"
        compId={enterId}
        label="进入游戏"
        x={360}
        y={1080}
        width={380}
        height={104}
        anchorX={0.5}
        anchorY={0.5}
      />
      <Caption
        var="labrz"
        text={
          '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。'
        }
        y={1156}
        width={720}
        align="center"
        fontSize={18}
        leading={8}
        alpha={0.85}
        stroke={3}
      />
      <Caption var="labVersion" x={500} y={1240} width={200} align="right" fontSize={18} stroke={3} alpha={0.7} />
    </Box>
    <SmallButton var="btnSwitchAcc" label="切换帐号" tone="sky" x={560} y={30} width={140} visible={false} />

    <Box var="AccountView" visible={false}>
      <Mask />
      <Popup title="登录帐号" close="btn_accClose" height={320}>
        <Text text="输入一个帐号名，最多10个字" y={14} width={532} align="center" />
        <Input var="input_acc" x={66} y={64} width={400} prompt="帐号" />
        <MainButton var="btn_accOk" label="确定" x={151} y={152} />
      </Popup>
    </Box>
    <Mask var="serverListCover" alpha={0.5} visible={false} />
    <Box var="coverMask" width={720} height={1280} solid visible={false}>
      <Piece kind="card_night" x={250} y={770} width={220} height={150} />
      <Piece compId={waitId} kind="spinner" x={360} y={828} anchorX={0.5} anchorY={0.5} />
      <Caption text="正在登录…" x={250} y={876} width={220} align="center" />
    </Box>
  </View>
);
