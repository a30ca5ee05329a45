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
  View,
} from '../kit';

const [figureId, raysId, headId, panelId] = [1, 2, 3, 4];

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
/** The figure breathes, standing on its feet. */
const living = motion('living', {
  [figureId]: {
    scaleY: [
      [0, 1, 'sineInOut'],
      [1.6, 1.012, 'sineInOut'],
      [3.2, 1],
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
  <View width={720} height={1280} animations={[arrive, living, change]}>
    <Image skin="res/Image/Login/player_bg.png" width={720} height={1280} />
    <Skeleton url="res/DragonBones/Login/lights.sk" blendMode="lighter" alpha={0.7} />
    <Image skin="res/Image/Login/player_01.png" x={130} y={836} width={460} height={130} />
    <Piece kind="rays" compId={raysId} x={360} y={520} anchorX={0.5} anchorY={0.5} alpha={0} />
    <Box compId={figureId} x={360} y={906}>
      <Image var="skNode" anchorX={0.5} anchorY={0.97} width={409} height={800} />
    </Box>
    <RoundButton var="vipbtnL" kind="left" x={24} y={470} width={84} height={90} />
    <RoundButton var="vipbtnR" kind="right" x={612} y={470} width={84} height={90} />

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
      <Piece kind="page" y={950} width={720} height={340} />
      <Piece kind="card_night" x={260} y={922} width={200} height={48} />
      <Caption var="skinName" x={260} y={922} width={200} height={46} align="center" valign="middle" stroke={0} />
      <List var="skinList" x={24} y={982} width={432} height={100} repeatX={4} repeatY={1} spaceX={8}>
        <Box name="render" width={100} height={100} solid>
          <Piece kind="frame_empty" width={100} height={100} />
          <Image var="skinIcon" x={8} y={8} width={84} height={84} />
          <Piece kind="frame_select" var="selectImg" x={-3} y={-3} width={106} height={106} />
        </Box>
      </List>
      {sexes.map(([name, mark, icon, label], i) => (
        <Button var={name} {...skin('card_mist')} x={476 + i * 112} y={982} width={104} height={100}>
          <Piece kind="card_on" var={mark} width={104} height={100} />
          <Image skin={icon} x={30} y={12} width={44} height={44} />
          <Caption text={label} y={62} width={104} align="center" fontSize={22} stroke={3} />
        </Button>
      ))}
      <Input
        var="input_name"
        x={110}
        y={1098}
        width={410}
        height={64}
        fontSize={28}
        align="center"
        prompt="给自己起个名字"
      />
      <Image var="img_radom" skin="Login/dice.png" x={536} y={1094} width={72} height={72} solid />
      <MainButton var="btn_create" label="开启星光之路" x={190} y={1178} width={340} height={84} />
    </Box>
  </View>
);
