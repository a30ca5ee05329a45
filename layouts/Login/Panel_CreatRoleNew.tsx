import {
  Box,
  Button,
  Caption,
  Image,
  Input,
  List,
  MainButton,
  motion,
  Piece,
  RoundButton,
  Skeleton,
  skin,
  Text,
  View,
} from '../kit';

const [raysId, headId, panelId] = [1, 2, 3];

const arrive = motion('arrive', {
  [headId]: {
    y: [
      [0, -160, 'backOut'],
      [0.5, 0],
    ],
  },
  [panelId]: {
    y: [
      [0, 420],
      [0.1, 420, 'quintOut'],
      [0.7, 0],
    ],
  },
});
/** Light bursts out behind new clothes. */
const change = motion('change', {
  [raysId]: {
    rotation: [
      [0, 0],
      [0.7, 40],
    ],
    scaleX: [
      [0, 1, 'quintOut'],
      [0.7, 4.6],
    ],
    scaleY: [
      [0, 1, 'quintOut'],
      [0.7, 4.6],
    ],
    alpha: [
      [0, 0.9],
      [0.7, 0],
    ],
  },
});

const sexes = [
  ['bMan', 'bManSelImg', 'Login/dl_11.png', '男生'],
  ['bGril', 'bGrilSelImg', 'Login/dl_12.png', '女生'],
];

export default (
  <View width={720} height={1280} animations={[arrive, change]}>
    <Image skin="res/Image/Login/player_bg.png" width={720} height={1280} />
    <Skeleton url="res/DragonBones/Login/lights.sk" blendMode="lighter" alpha={0.7} />
    <Image skin="res/Image/Login/player_01.png" x={130} y={794} width={460} height={130} />
    <Piece kind="rays" compId={raysId} x={360} y={480} anchorX={0.5} anchorY={0.5} alpha={0} />
    <Box var="doll" x={360} y={864}>
      <Image var="skNode" anchorX={0.5} anchorY={0.97} width={409} height={800} />
      <Skeleton var="living" scaleX={2.82} scaleY={2.82} />
    </Box>

    <Box compId={headId}>
      <Piece kind="ribbon_grape" x={150} y={24} width={420} height={84} />
      <Caption
        text="创建你的角色"
        x={150}
        y={32}
        width={420}
        height={56}
        align="center"
        valign="middle"
        fontSize={34}
      />
    </Box>

    <Box compId={panelId}>
      <Piece kind="card" x={-4} y={936} width={728} height={400} />
      <Piece kind="segment_on" x={180} y={882} width={360} height={72} />
      <Caption var="skinName" x={250} y={882} width={220} height={70} fontSize={28} align="center" valign="middle" />
      <RoundButton var="vipbtnL" kind="left" x={188} y={886} width={60} height={64} />
      <RoundButton var="vipbtnR" kind="right" x={472} y={886} width={60} height={64} />

      <List var="skinList" x={24} y={968} width={512} height={122} repeatX={4} repeatY={1} spaceX={8}>
        <Box width={122} height={122} solid>
          <Piece kind="card_mist" x={3} y={3} width={116} height={116} />
          <Image var="skinIcon" x={9} y={9} width={104} height={104} />
          <Piece kind="frame_select" var="selectImg" width={122} height={122} />
        </Box>
      </List>
      {sexes.map(([name, mark, icon, label], i) => (
        <Button var={name} {...skin('card_mist')} x={548} y={968 + i * 63} width={148} height={59}>
          <Piece kind="card_on" var={mark} width={148} height={59} />
          <Image skin={icon} x={12} y={8} width={42} height={42} />
          <Text text={label} x={60} width={76} height={56} valign="middle" bold />
        </Button>
      ))}
      <Input
        var="input_name"
        x={110}
        y={1104}
        width={424}
        height={64}
        fontSize={28}
        align="center"
        maxLength={6}
        prompt="给自己起个名字"
      />
      {/* Beside the field, which covers whatever it lies over while somebody types. */}
      <Image var="img_radom" skin="Login/dice.png" x={546} y={1104} width={64} height={64} solid />
      <MainButton var="btn_create" label="开启星光之路" x={190} y={1182} width={340} height={84} />
    </Box>
  </View>
);
