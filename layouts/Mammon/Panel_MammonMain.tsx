/*
 * Lays out the main screen of the gods: the chosen god in the middle, five treasure settings in a
 * ring around him, his effects and the action buttons below, and a row of gods to choose from at
 * the bottom. Two points of reference tie it together: `places` sets the ring, and `heart` is the
 * point that the effects of the ring face.
 */
import {
  Badge,
  Box,
  type BoxProps,
  centred,
  centredText,
  GainButton,
  GoldText,
  Image,
  LightText,
  List,
  living,
  NotOpen,
  OtherButton,
  Page,
  RedDot,
  RoundButton,
  swing,
} from '../kit';
import { cream, Gilded, green, Inlay, Plus, position, Setting } from './parts/temple';

/**
 * Moves the two large effect containers and turns the ring's effects. The god's own pictures have
 * fixed coordinates and don't follow it.
 */
const heart = { x: 360, y: 490 };
/**
 * The second and third entries are the centre of the setting. The order gives the numbers
 * `componentBox0` to `componentBox4`, clockwise from the top.
 */
const places: [name: string, x: number, y: number][] = [
  ['貔貅', 360, 176],
  ['聚宝盆', 630, 420],
  ['玉如意', 612, 636],
  ['元宝', 108, 636],
  ['方孔圆钱', 90, 420],
];
/**
 * Ids of this screen alone, apart from the `moving` in the temple parts.
 */
const moving = { god: 1, carp: 2 };
const floating = living('floating', swing(moving.god, 'y', 0, -10, 3), swing(moving.carp, 'rotation', -8, 8, 4));

/**
 * The box is 168 high to take in the name plate, and an `anchorY` of 65 / 168 keeps the centre of
 * the 130 square on the given point. `movieContainer` turns about that centre to face `heart`:
 * from (360, 176) the angle is 90, straight down, and from (90, 420) it is 15. The negative
 * `pivotX` starts the effect 66 units out along that direction, and `zOrder` -1 puts it behind the
 * setting.
 */
const boxes = places.map(([name, x, y], i) => (
  <Setting var={`componentBox${i}`} x={x} y={y} size={114} height={168} anchorY={65 / 168}>
    <Box
      name="movieContainer"
      x={65}
      y={65}
      pivotX={-66}
      pivotY={15}
      zOrder={-1}
      rotation={Math.round((Math.atan2(heart.y - y, heart.x - x) * 180) / Math.PI)}
    />
    {position()}
    <Plus x={84} y={78} />
    <Inlay x={1} y={128} width={256} height={80} scaleX={0.5} scaleY={0.5} />
    <LightText text={name} y={128} width={130} height={40} color={cream} fontSize={25} bold {...centredText} />
  </Setting>
));

/**
 * `box` is spread last, so a caller adds `var` and `x` and may also override the place or size
 * given here.
 */
const Entry = ({ icon, label, ...box }: BoxProps & { icon: string; label: string }) => (
  <Box y={954} width={96} height={104} solid {...box}>
    <Image skin={`Mammon/${icon}.png`} x={4} width={88} height={88} />
    <Gilded text={label} y={74} width={96} align="center" />
  </Box>
);

/**
 * Where a larger size is wanted, `fontSize` has to follow the spread, or this 22 would win.
 */
const line = { height: 38, valign: 'middle', fontSize: 22 } as const;

/**
 * Order sets the depth: `guangMovieContainer` lies behind the ring and the god,
 * `baoMovieContainer` above everything, with the mouse off so that it blocks no button.
 * `mammonList` shows five gods at once, since 5 × 136 + 4 × 4 = 696.
 */
export default (
  <Page title="财神赐福" back="btnReturn" help="btnHelp" backdrop="res/Image/Mammon/hall.jpg" animations={[floating]}>
    <Box var="guangMovieContainer" x={heart.x - 330} y={heart.y - 350} scaleX={2.2} scaleY={2.2} />
    {boxes}
    <Box compId={moving.god} mouseEnabled={false}>
      <Image var="imgBase" x={160} y={650} width={400} height={133} />
      <Image var="imgIcon" x={166} y={272} width={388} height={427} />
    </Box>
    <NotOpen y={620} />
    <Image var="imgName" x={62} y={100} width={80} height={250} />

    <Inlay x={478} y={96} width={162} height={76} />
    <Image skin="res/Image/Mammon/carp.png" compId={moving.carp} x={484} y={134} width={84} height={84} {...centred} />
    <LightText text="护佑锦鲤" x={528} y={102} width={104} color={cream} fontSize={22} align="center" />
    <GoldText var="textSlot" x={528} y={130} width={104} fontSize={30} align="center" />
    <RoundButton kind="plus" var="btnUnlockSlot" x={596} y={156} width={56} height={60} />

    <Inlay x={14} y={782} width={692} height={168} />
    <List var="effectList" x={34} y={790} width={660} height={152} repeatX={2} spaceX={12} vScrollBarSkin="">
      <Box width={324} height={38}>
        <LightText name="textName" color={cream} {...line} />
        <GoldText name="textNum" x={104} {...line} fontSize={24} />
        <LightText name="textNum2" x={204} color={green} bold {...line} fontSize={24} />
      </Box>
    </List>

    <Entry var="btnPackage" icon="chest" label="宝库" x={14} />
    <OtherButton var="btnUnequipAll" label="一键卸下" x={124} y={972} width={206} />
    <GainButton var="btnActivate" label="激活庇护" dot="imgActivateRedPoint" x={344} y={966} width={250} height={80} />
    <Entry var="btnCompose" icon="tripod" label="合成" x={610} />

    <List var="mammonList" x={12} y={1064} width={696} height={210} repeatY={1} spaceX={4} hScrollBarSkin="">
      <Box width={136} height={210} solid>
        <Image name="imgBase" skin="Mammon/niche.png" width={136} height={210} />
        <Image name="selectImg" skin="Mammon/niche_lit.png" width={136} height={210} />
        <Image name="imgIconBase" x={14} y={116} width={108} height={36} />
        <Image name="imgIcon" x={18} y={19} width={100} height={110} />
        <Image name="imgName" x={7} y={36} width={18} height={56} />
        <LightText name="textName" y={150} width={136} color={cream} fontSize={22} bold align="center" />
        <LightText text="评分" x={18} y={177} color={cream} fontSize={20} />
        <GoldText name="textScore" x={60} y={177} width={62} fontSize={20} align="center" />
        <Badge name="activeBox" text="庇护中" x={26} y={118} width={84} height={32} />
        <RedDot name="imgRedPoint" x={106} y={16} />
      </Box>
    </List>
    <Box var="baoMovieContainer" x={0} y={heart.y - 360} scaleX={2.4} scaleY={2.4} mouseEnabled={false} />
  </Page>
);
