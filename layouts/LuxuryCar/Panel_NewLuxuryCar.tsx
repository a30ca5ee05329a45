/*
 * Lays out the screen that shows a car on a turntable above two tabbed pages for improving it. The
 * constants build fragments, and the default export stacks them in one `Page`, later siblings
 * drawn over earlier ones. Nodes carry `var` and `name` as handles for the code that fills them,
 * while the motions find theirs by `compId`, taken from `moving` on both sides. Both pages call
 * `totals`, so its names occur twice and a lookup has to start from `item0` or `item1`.
 */
import { gloss } from '../../art/palette';
import { range } from '../../tables/make';
import {
  Box,
  Caption,
  DarkCard,
  DarkRow,
  GainButton,
  GoldText,
  Image,
  keys,
  LightNote,
  LightText,
  List,
  motion,
  Page,
  Pages,
  Piece,
  PillTabs,
  RedDot,
  skin,
  springFrom,
} from '../kit';
import { hall, Locked, moving, NameSign, OnShow, Turntable } from './parts/showroom';

const tuning = motion('tuning', { [moving.charm]: springFrom(1.35, 0.4) });
/**
 * The keys are pairs of time and value: the rays fade in by 0.15, are gone at 1.3 and turn 70
 * degrees meanwhile. The words stay opaque until 1, then fade while they climb from y 340 to 300.
 * Rays and words rest at alpha 0 in the layout, so without this motion neither is seen.
 */
const rising = motion('rising', {
  [moving.charm]: springFrom(1.35, 0.4),
  [moving.rays]: { alpha: keys(0, 0, 0.15, 1, 1.3, 0), rotation: keys(0, 0, 1.3, 70) },
  [moving.words]: { ...springFrom(0.4, 0.35), alpha: keys(0, 1, 1, 1, 1.3, 0), y: keys(0, 340, 1.3, 300) },
});

const line = { height: 38, valign: 'middle' } as const;

/** Left what the level and the parts give, right what the skills give. */
const totals = (withGains: boolean) => [
  <DarkRow width={656} height={128} />,
  ...range(1, 3).flatMap(n => {
    // Gives 7, 45 and 83, so the last line of 38 ends at 121 and leaves the same 7 below as above
    // in the row of 128.
    const y = 38 * n - 31;
    // Each turn fills one line with entry n on the left and n + 3 on the right, 1 beside 4 for
    // example. The arrow is 26 high and starts 6 lower, which puts its centre at y + 19, that of
    // the text.
    return [
      <LightNote name={`effectName${n}`} x={26} y={y} fontSize={24} {...line} />,
      <LightText name={`effectValue${n}`} x={86} y={y} bold {...line} />,
      withGains && <Piece kind="up" name={`upImg${n}`} x={196} y={y + 6} width={24} height={26} />,
      withGains && <LightText name={`effectAddValue${n}`} x={226} y={y} color={gloss.mint[0]} {...line} />,
      <LightNote name={`effectName${n + 3}`} x={372} y={y} fontSize={24} {...line} />,
      <GoldText name={`effectValue${n + 3}`} x={482} y={y} {...line} />,
    ];
  }),
];

const page = { width: 656, height: 466 };

/**
 * Three skill cells fill the width exactly: 3 × 214 + 2 × 7 = 656. In a cell the shutter has the
 * icon's own rectangle and must follow it, with the lock and the level after both. `maxImg` starts
 * hidden because it overlaps the item nodes and the button.
 */
const upgrade = (
  <Box name="item0" {...page}>
    {totals(true)}
    <List name="skillList" y={140} width={656} height={104} repeatY={1} spaceX={7}>
      <Box width={214} height={104} solid>
        <DarkRow width={214} height={104} />
        <Image name="img_skillIcon" x={8} y={12} width={80} height={80} />
        <LightText name="txt_name" x={96} y={34} width={112} height={36} valign="middle" bold />
        <Image name="img_mask" skin="LuxuryCar/shutter.png" x={8} y={12} width={80} height={80} />
        <Piece kind="lock" name="img_lock" x={31} y={22} width={34} height={38} />
        <Caption name="txt_lockLevel" x={8} y={62} width={80} align="center" fontSize={22} />
      </Box>
    </List>
    <Box name="box_upgrade" y={260} width={656} height={206}>
      <GoldText name="txt_curLevel" width={120} height={44} align="center" valign="middle" fontSize={34} />
      <Piece kind="money" x={124} y={5} width={528} height={34} />
      <Box name="img_expPb" x={128} y={9} width={520} height={26}>
        <Image name="bar" {...skin('bar_rose')} height={26} />
      </Box>
      <Caption name="txt_exp" x={128} width={520} height={44} align="center" valign="middle" fontSize={22} />
      {range(1, 3).map(n => (
        <Box name={`itemNode${n}`} x={130 * n - 128} y={66} scaleX={0.96} scaleY={0.96} />
      ))}
      <GainButton name="btn_upgrade" label="一键升级" x={412} y={88} width={236} height={82}>
        <RedDot name="redPoint" x={212} y={-4} />
      </GainButton>
      <Image name="maxImg" skin="LuxuryCar/topLevel.png" x={148} y={66} width={360} height={120} visible={false} />
    </Box>
  </Box>
);

/**
 * Two columns of 324 and a gap of 8 make 656, and two rows of 142 make 292, which ends at 432,
 * just above the hint at 440. `attrList` takes no mouse input, so a press on the attributes still
 * counts for the part's cell.
 */
const parts = (
  <Box name="item1" {...page}>
    {totals(false)}
    <List name="componentList" y={140} width={656} height={292} repeatX={2} repeatY={2} spaceX={8} spaceY={8}>
      <Box width={324} height={142} solid>
        <DarkRow width={324} height={142} />
        <Box name="sp_item" x={8} y={12} scaleX={0.9} scaleY={0.9} />
        <LightText name="txt_name" x={134} y={16} width={180} fontSize={26} bold />
        <List name="attrList" x={134} y={56} width={180} height={36} repeatX={1} mouseEnabled={false}>
          <Box width={180} height={36}>
            <LightNote name="txt_key" fontSize={24} />
            <GoldText name="txt_value" x={60} />
          </Box>
        </List>
        <LightNote name="maxTip" x={134} y={98} width={184} color={gloss.rose[0]} />
        <RedDot name="img_redPoint" x={290} y={6} />
      </Box>
    </List>
    <LightNote text="点击部件改装一级，长按可选择级数" y={440} width={656} align="center" />
  </Box>
);

/**
 * The tab labels and the children of `pageStack` must keep the same order, since both are chosen
 * by index. The red dots come last to lie over the tabs and the skin button, and their box ignores
 * the mouse so that taps reach what is beneath.
 */
export default (
  <Page title="豪车中心" back="btn_close" backdrop={hall} animations={[rising, tuning]}>
    <Turntable list="carImgList" back="btn_last2" on="btn_next2" />
    <NameSign />
    <OnShow />
    <Locked var="lockSp" textVar="lockTxt" />
    <Box var="btn_skin" x={596} y={104} width={108} height={124} solid>
      <Image skin="LuxuryCar/paintShop.png" width={108} height={108} />
      <Caption text="外观" y={90} width={108} align="center" fontSize={26} />
    </Box>
    <Image
      skin="LuxuryCar/levelUp.png"
      compId={moving.words}
      x={360}
      y={320}
      anchorX={0.5}
      anchorY={0.5}
      alpha={0}
      mouseEnabled={false}
    />

    <DarkCard x={14} y={742} width={692} height={528} />
    <PillTabs var="tab_nav" labels="升级,改装" x={170} y={714} width={380} height={60} labelSize={28} />
    <Pages var="pageStack" x={32} y={790} {...page} selectedIndex={0}>
      {[upgrade, parts]}
    </Pages>
    <Box var="box_navRedPoint" mouseEnabled={false}>
      <RedDot name="img_redPoint0" x={330} y={708} />
      <RedDot name="img_redPoint1" x={524} y={708} />
      <RedDot name="img_redPoint2" x={676} y={104} />
    </Box>
  </Page>
);
