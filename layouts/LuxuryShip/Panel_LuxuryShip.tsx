/*
 * Lays out the pier screen: a swaying list of large ship pictures, a name board, a strip of small
 * ship cells and three tabbed pages for upgrading, refitting and stars. The constants hold the
 * fragments and the default export stacks them, later siblings over earlier ones. `swell` and
 * `rising` find their nodes through the `compId`s in `moving`. Several places hold alternatives
 * that share one area, of which some start hidden, so whatever shows one has to hide the other.
 * Names such as `box_upgrade` and `effectName1` recur between pages and need a lookup that starts
 * from the page's own box.
 */
import { range } from '../../tables/make';
import {
  Box,
  Caption,
  Card,
  centredText,
  Empty,
  GainButton,
  GoldText,
  Image,
  keys,
  List,
  ListRow,
  living,
  MainButton,
  motion,
  Note,
  NotOpen,
  Page,
  Pages,
  Paper,
  Piece,
  RedDot,
  RichText,
  RoundButton,
  ScaleList,
  Skeleton,
  type SpriteProps,
  skin,
  springFrom,
  swing,
  TabStrip,
  Text,
} from '../kit';

/**
 * These numbers tie an animation to a node, so each must be unique on this screen. They are
 * separate from the car screen's table, where the rays have 1 and not 3.
 */
const moving = { water: 1, gulls: 2, rays: 3, charm: 4 };
/**
 * The first bound of each swing is the node's laid-out position, y 176 for the ships and x 20 for
 * the gulls. The animation writes these properties itself, so a change of place in the layout has
 * to be made here as well.
 */
const swell = living('swell', swing(moving.water, 'y', 176, 184, 3), swing(moving.gulls, 'x', 20, 70));
/**
 * The rays have alpha 0 in the layout and show only while this plays: full at 0.15, gone at 1.3,
 * turned by 70 degrees over the same time.
 */
const rising = motion('rising', {
  [moving.charm]: springFrom(1.35, 0.4),
  [moving.rays]: { alpha: keys(0, 0, 0.15, 1, 1.3, 0), rotation: keys(0, 0, 1.3, 70) },
});

const navy = '#2a3258';
const blue = '#0b62b0';
/**
 * Used by the three pages and by the stack that holds them. From y 816 it ends at 1262, inside the
 * card that ends at 1274.
 */
const page = { width: 656, height: 446 };
const line = { height: 36, valign: 'middle' } as const;

/**
 * Names run from `first`, so the default gives `star1` to `star5`, while the stars on the name
 * board count from 0. The box is spread last and can override the computed width, but the stars
 * themselves still follow `size`.
 */
const StarRow = ({ first = 1, size = 40, ...box }: SpriteProps & { first?: number; size?: number }) => (
  <Box width={5 * size} height={size} {...box}>
    {range(0, 4).map(i => (
      <Image name={`star${first + i}`} skin="Common/start_no.png" x={i * size} width={size} height={size} />
    ))}
  </Box>
);

/**
 * Called once for each of the first two pages, which gives each its own set of nodes. The
 * right-hand entries, 4 to 6, have a further `descValue` that the left ones lack.
 */
const attributes = () => [
  <Paper width={656} height={120} />,
  ...range(1, 3).flatMap(n => {
    // Gives 6, 42 and 78. The last line of 36 ends at 114, leaving 6 on the paper of 120.
    const y = 36 * n - 30;
    return [
      <Text name={`effectName${n}`} x={18} y={y} color={navy} {...line} />,
      <Text name={`effectValue${n}`} x={74} y={y} color={blue} bold {...line} />,
      <Text name={`effectName${n + 3}`} x={212} y={y} color={navy} {...line} />,
      <Text name={`effectValue${n + 3}`} x={316} y={y} color={blue} bold {...line} />,
      <RichText name={`descValue${n + 3}`} x={414} y={y} color={navy} fontSize={22} wordWrap={false} {...line} />,
    ];
  }),
];

/**
 * `box_upgrade` and `box_getway` take the same lower part of the page, and the layout starts with
 * the second. Inside that one, `img_top` lies on the place of `itemNode3` and `btn_active` on that
 * of `txt_getway`, so they too are swapped through `visible`. Both buttons have a child called
 * `redPoint`, which must be sought from the button.
 */
const upgrade = (
  <Box name="item0" {...page}>
    {attributes()}
    <List name="skillList" y={130} width={656} height={132} repeatY={1} spaceX={7}>
      <Box width={214} height={132} solid>
        <ListRow width={214} height={132} />
        <Image name="img_skillIcon" x={67} y={10} width={80} height={80} />
        <Image
          name="img_mask"
          skin="LuxuryCar/shutter.png"
          x={67}
          y={10}
          width={80}
          height={80}
          alpha={0.55}
          visible={false}
        />
        <Piece kind="lock" name="img_lock" x={90} y={20} width={34} height={38} visible={false} />
        <Caption name="txt_lockLevel" x={67} y={60} width={80} align="center" fontSize={22} />
        <RichText name="txt_desc" x={6} y={95} width={202} color={navy} fontSize={20} align="center" />
      </Box>
    </List>
    <Box name="box_upgrade" y={272} width={656} height={174} visible={false}>
      <Text name="txt_curLevel" width={70} height={44} color={navy} bold {...centredText} />
      <Piece kind="bar_back" x={70} y={6} width={511} height={32} />
      <Box name="img_expPb" x={73} y={9} width={505} height={26}>
        <Image name="bar" {...skin('bar_sky')} height={26} />
      </Box>
      <Caption name="txt_exp" x={73} width={505} height={44} fontSize={22} strokeColor={navy} {...centredText} />
      <Text name="txt_nextLevel" x={583} width={73} height={44} color={blue} bold {...centredText} />
      {range(1, 2).map(n => (
        <Box name={`itemNode${n}`} x={136 * n - 70} y={54} scaleX={0.92} scaleY={0.92} />
      ))}
      <GainButton name="btn_upgrade" label="一键升级" x={352} y={72} width={230} height={80}>
        <RedDot name="redPoint" x={206} y={-4} />
      </GainButton>
    </Box>
    <Box name="box_getway" y={274} width={656} height={172}>
      <Image skin="LuxuryShip/pass.png" width={656} height={172} />
      <Box name="itemNode3" x={34} y={24} />
      <Image name="img_top" skin="LuxuryShip/helm.png" x={34} y={24} width={124} height={124} visible={false} />
      <Text name="txt_getway" x={210} y={70} width={430} height={72} color={navy} fontSize={28} bold {...centredText} />
      <MainButton name="btn_active" label="激活" x={305} y={68} width={240} height={80} visible={false}>
        <RedDot name="redPoint" x={216} y={-4} />
      </MainButton>
    </Box>
  </Box>
);

/**
 * Two rows of 136 and a gap of 8 make 280, so the list ends at 410, above the hint at 420. The
 * inner `attrList` ignores the mouse to leave presses to the cell around it.
 */
const components = (
  <Box name="item1" {...page}>
    {attributes()}
    <List name="componentList" y={130} width={656} height={280} repeatX={2} repeatY={2} spaceX={8} spaceY={8}>
      <Box width={324} height={136} solid>
        <ListRow width={324} height={136} />
        <Box name="sp_item" x={8} y={12} scaleX={0.88} scaleY={0.88} />
        <Text name="txt_name" x={126} y={32} width={194} bold />
        <List name="attrList" x={126} y={74} width={180} height={36} repeatX={1} mouseEnabled={false}>
          <Box width={180} height={36}>
            <Text name="txt_key" color={navy} />
            <Text name="txt_value" x={58} color={blue} bold />
          </Box>
        </List>
        <RedDot name="img_redPoint" x={292} y={4} />
      </Box>
    </List>
    <Note text="点击部件改装一级，长按可选择级数" y={420} width={656} align="center" />
  </Box>
);

/**
 * `column` becomes part of each name: `cur` gives `txt_curTitle`, `box_curStar`, `txt_curKey1` and
 * so on, so it must match what the filling code looks up. Five stars of 44 are 220 wide, and the
 * offset of 35 centres them in 290. The lines fall at y 120, 164 and 208, the last ending at 244
 * on paper of 262.
 */
const starColumn = (column: string, title: string, x: number, color: string) => [
  <Paper x={x} width={290} height={262} />,
  <Text
    name={`txt_${column}Title`}
    text={title}
    x={x}
    y={12}
    width={290}
    height={40}
    color={navy}
    fontSize={26}
    bold
    {...centredText}
  />,
  <StarRow name={`box_${column}Star`} x={x + 35} y={58} size={44} />,
  ...range(1, 3).flatMap(n => [
    <Text name={`txt_${column}Key${n}`} x={x + 70} y={76 + 44 * n} color={navy} fontSize={26} {...line} />,
    <Text name={`txt_${column}Value${n}`} x={x + 150} y={76 + 44 * n} color={color} fontSize={26} bold {...line} />,
  ]),
];

/**
 * The second column starts at 366 to end at 656, the page's edge, and the arrow sits in the gap of
 * 76 with 8 free on each side. `txt_max` is a box, not a text. It covers the area of
 * `box_upgrade`, so it starts hidden, and the picture behind them is a sibling that stays under
 * either.
 */
const stars = (
  <Box name="item2" {...page}>
    {starColumn('cur', '当前星级', 0, blue)}
    <Image skin="LuxuryShip/onward.png" x={298} y={110} width={60} height={44} />
    {starColumn('next', '下一星级', 366, '#12794f')}
    <Image skin="LuxuryShip/pass.png" y={274} width={656} height={172} />
    <Box name="box_upgrade" y={274} width={656} height={172}>
      <Box name="itemNode" x={34} y={24} />
      <GainButton name="btn_upgrade" label="升星" x={305} y={68} width={240} height={80}>
        <RedDot name="img_redPoint" x={216} y={-4} />
      </GainButton>
    </Box>
    <Box name="txt_max" y={274} width={656} height={172} visible={false}>
      <Image skin="LuxuryShip/helm.png" x={34} y={24} width={124} height={124} />
      <Text
        text="游艇星级已满"
        x={210}
        y={70}
        width={430}
        height={72}
        color={navy}
        fontSize={28}
        bold
        {...centredText}
      />
    </Box>
  </Box>
);

/**
 * The rays come first so that they shine from behind the ships, and the arrows come after the list
 * so that they stay on top of it. The sway moves the list as a whole, carrying the ships and both
 * effect nodes along, while the captain and the arrows stand still.
 */
const water = [
  <Piece
    kind="rays"
    compId={moving.rays}
    x={360}
    y={400}
    width={720}
    height={720}
    anchorX={0.5}
    anchorY={0.5}
    alpha={0}
  />,
  <ScaleList var="shipImgList" compId={moving.water} y={176} width={720} height={400} hScrollBarSkin="">
    <Box width={720} height={400}>
      <Box name="box_content" x={60} y={56} width={600} height={320}>
        <Box name="aniNode1" x={300} y={284} />
        <Image name="img_curShipImg" width={600} height={320} />
        <Box name="aniNode2" x={300} y={284} />
      </Box>
    </Box>
  </ScaleList>,
  <Skeleton url="res/DragonBones/Week/captain.sk" x={76} y={598} scaleX={0.29} scaleY={0.29} />,
  <RoundButton kind="left" var="btn_last2" x={8} y={350} />,
  <RoundButton kind="right" var="btn_next2" x={648} y={350} />,
];

/**
 * The board reaches down to y 226, over the ship list that begins at 176, and ignores the mouse so
 * that it does not block swipes there. The origin of `box_charm` is the middle of its pill, which
 * lets the spring scale it from the centre. The pill ends at x 358 and the stars begin at 366,
 * both at y 83.
 */
const nameBoard = (
  <Box y={96} width={720} height={130} mouseEnabled={false}>
    <Image skin="LuxuryShip/nameBoard.png" x={160} width={400} height={80} />
    <Caption
      var="txt_curShipName"
      x={220}
      width={280}
      height={78}
      fontSize={36}
      strokeColor="#12306b"
      {...centredText}
    />
    <Box var="box_charm" compId={moving.charm} x={254} y={104}>
      <Piece kind="pill_night" x={-104} y={-21} width={208} height={42} />
      <Caption text="魅力" x={-88} y={-21} height={42} valign="middle" strokeColor="#a35200" />
      <GoldText var="txt_curCharm" x={-36} y={-21} width={130} height={42} fontSize={30} {...centredText} />
    </Box>
    <Box var="box_starList" x={366} y={83} width={208} height={42}>
      <Piece kind="pill_night" width={208} height={42} />
      {range(0, 4).map(i => (
        <Image name={`star${i}`} skin="Common/start_no.png" x={19 + 34 * i} y={3} width={34} height={34} />
      ))}
    </Box>
  </Box>
);

/**
 * Four cells of 121 with gaps of 10 fill the 514 exactly. `img_bg` is anchored at the middle of
 * its lower edge, so a change of scale or height grows upwards from y 151 and leaves the name at
 * 156 clear.
 */
const pier = [
  <List var="shipList" x={103} y={560} width={514} height={192} repeatY={1} spaceX={10} hScrollBarSkin="">
    <Box width={121} height={192} solid>
      <Image name="img_bg" skin="Common/k_4.png" x={60} y={151} width={121} height={121} anchorX={0.5} anchorY={1}>
        <Image name="img_icon" x={5} y={26} width={111} height={62} />
        <Caption name="txt_desc" y={86} width={121} align="center" fontSize={22} strokeColor={navy} />
      </Image>
      <Image name="img_flag" skin="LuxuryShip/ship_title_2.png" width={84} height={28} />
      <Caption name="txt_name" y={156} width={121} align="center" strokeColor="#5a2f14" />
      <RedDot name="img_redPoint" x={92} y={28} />
    </Box>
  </List>,
  <RoundButton kind="left" var="btn_last" x={32} y={628} width={56} height={60} />,
  <RoundButton kind="right" var="btn_next" x={632} y={628} width={56} height={60} />,
];

/**
 * `box_ships` gathers the ship views, tabs and pages, so hiding that one box leaves the backdrop,
 * the card and `box_empty`. It spans the whole screen, and `mouseThrough` keeps its empty areas
 * from catching taps. Labels, pages and red dots follow one order: index 1 is 改装, `components` and
 * `img_redPoint1` at x 380.
 */
export default (
  <Page
    title="游艇码头"
    back="btn_close"
    backdrop="res/Image/Background/bg50_youting01.jpg"
    animations={[swell, rising]}
  >
    <Image skin="LuxuryShip/gulls.png" compId={moving.gulls} x={20} y={190} width={130} height={70} />
    <Card x={14} y={802} width={692} height={472} />
    <Box var="box_ships" width={720} height={1280} mouseThrough>
      {water}
      {nameBoard}
      {pier}
      <TabStrip var="tab_nav" labels="升级,改装,升星" x={40} y={752} width={552} height={54} />
      <Pages var="pageStack" x={32} y={816} {...page} selectedIndex={0}>
        {[upgrade, components, stars]}
      </Pages>
      <Box var="box_navRedPoint" mouseEnabled={false}>
        {range(0, 2).map(i => (
          <RedDot name={`img_redPoint${i}`} x={194 + 186 * i} y={748} />
        ))}
      </Box>
    </Box>
    <NotOpen y={440} />
    <Empty var="box_empty" text="码头上还没有游艇" x={180} y={910} />
  </Page>
);
