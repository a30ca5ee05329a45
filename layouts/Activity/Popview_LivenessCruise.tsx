import { berths, seaTop } from '../../art/pictures/ActivityWeek/berths';
import { Banner, Box, Caption, Image, MainButton, NotOpen, RoundButton, rim, View, weekPage } from '../kit';

const middle = { anchorX: 0.5, anchorY: 0.5 };

/** The goal is golden; every fifth raft gives its item to whoever passes. */
const raftOf = (grid: number) => `Activity/event_brick_${grid ? (grid % 5 ? 1 : 2) : 3}.png`;

/** The dice leaves the button, and bounces over the water. */
const diceWay = [
  [360, 930],
  [300, 800],
  [230, 690],
  [370, 610],
  [470, 730],
  [360, 810],
];

export default (
  <View width={720} height={1280}>
    <Image skin="res/Image/Week/sea.jpg" y={seaTop} />
    <Banner
      y={weekPage.top}
      picture="res/Image/Week/harbour.jpg"
      figure="res/DragonBones/Week/captain.sk"
      headline="res/Image/Activity/event_txt_xyxy.png"
      text="掷出骰子，环游宝藏群岛"
    />
    <Image var="ship" skin="res/Image/Week/ship.png" x={420} y={850} anchorX={0.5} anchorY={0.85} />
    <Box var="Paths">
      {berths.map(([x, y], grid) => (
        <Box x={x} y={y}>
          <Image skin={raftOf(grid)} {...middle} />
        </Box>
      ))}
    </Box>
    <Box var="PathItems" />
    <MainButton var="BtnWalk" x={235} y={892} width={250} height={84}>
      <Image skin="Activity/sz_ting_00005.png" x={16} y={10} width={58} height={58} />
      <Caption text="出发" x={80} height={78} valign="middle" fontSize={34} strokeColor={rim('rose')} />
      <Image skin="Activity/diceCount.png" x={160} y={18} />
      <Caption var="TxtDice" x={160} y={18} width={68} height={42} align="center" valign="middle" />
    </MainButton>
    <NotOpen y={600} />
    <RoundButton kind="help" var="BtnIntro" x={14} y={298} />
    <Box var="DicePaths">
      {diceWay.map(([x, y]) => (
        <Box x={x} y={y} />
      ))}
    </Box>
    <Box var="ClickMask" width={720} height={1280} solid overlaps visible={false} />
    <Box var="FxLayer" mouseEnabled={false}>
      <Box var="DesItemAnim" x={berths[0][0]} y={berths[0][1]} visible={false}>
        <Image name="ImgItem" {...middle} />
      </Box>
    </Box>
  </View>
);
