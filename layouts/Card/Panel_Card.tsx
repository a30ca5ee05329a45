/*
 * Puts together the card screen: a scrolling wall of cards, a detail page that starts hidden, and
 * the boxes that open above them. Later children are drawn over earlier ones, so the order wall,
 * detail, `TipLayer`, dialogs decides what covers what. The ids declared here link the pictures to
 * the one looping animation, and two of them are handed to the result boxes, which put them on
 * their rays.
 */
import {
  Box,
  Caption,
  Image,
  LightText,
  living,
  Panel,
  Piece,
  pageEdge,
  RedDot,
  RoundButton,
  swing,
  TabStrip,
  turning,
  View,
} from '../kit';
import { abilityBox, advanceResult, promoteBox, shareBox, starResult } from './parts/boxes';
import { Circles, gold, rimmed, roleInfo } from './parts/pieces';
import { advanceTab, jobTab, levelTab, starTab } from './parts/tabs';

/**
 * These must stay distinct within the view, because `motions` finds its targets by them. A result
 * built with another id would have rays that stand still.
 */
const [figureId, starRaysId, stageRaysId] = [1, 2, 3];
const stage = { width: 720, height: 1280 };
/**
 * The scroll view begins 6 above the lower edge of the 210 high marquee, which is drawn after it,
 * so cards slide under the marquee without a gap.
 */
const wallTop = 204;
/**
 * This leaves 1280 - 880 = 400 below it, the height of each page in `ViewStack`.
 */
const deskTop = 880;
const tabWidth = 228;

const heading = { width: 640, height: 50, align: 'center', valign: 'middle', bold: true } as const;

/**
 * `textNotGetBox` and `list2` have no y of their own here, and `list1` has no height. The pivot of
 * -18 puts the heading 18 below whatever y it is given.
 */
const wall = [
  <Image skin="res/Image/Card/hall.jpg" {...stage} />,
  <Panel
    var="scrollView"
    name="ScrollView"
    y={wallTop}
    width={720}
    height={pageEdge.bottomBar - wallTop}
    vScrollBarSkin=""
  >
    <Image skin="Card/heading.png" x={40} y={10}>
      <LightText var="textOwnCount" {...heading} color={gold} />
    </Image>
    <Box var="list1" x={22} y={60} width={676} />
    <Image var="textNotGetBox" name="Text2Box" skin="Card/heading.png" x={40} width={640} height={50} pivotY={-18}>
      <LightText text="等待招募" {...heading} />
    </Image>
    <Box var="list2" x={22} width={676} />
  </Panel>,
  <Image skin="res/Image/Card/marquee.png" width={720} height={210} />,
  <RoundButton kind="back" var="btnClose" x={16} y={122} clickSoundType={3} />,
];

const turner = (name: string, kind: 'left' | 'right', x: number) => (
  <Box name={name} x={x} y={620} width={76} height={80}>
    <RoundButton name="Btn" kind={kind} width={76} height={80} />
  </Box>
);

/**
 * The tab labels, the red dots and the pages in `ViewStack` follow one order, so a new tab needs
 * its place in each. `ImgRole` must come before the apron, which hides the figure below 880.
 */
const detail = (
  <Box var="cardOverView" {...stage} solid visible={false}>
    <Image name="ImgBg" {...stage} />
    <Image
      name="imgFlash"
      skin="res/Image/Card/burst.png"
      x={360}
      y={460}
      width={760}
      height={760}
      anchorX={0.5}
      anchorY={0.5}
      alpha={0}
      blendMode="lighter"
    />
    <Image name="ImgRole" compId={figureId} x={360} y={1080} width={500} height={1000} anchorX={0.5} anchorY={1} />
    <Box name="roleInfo" x={14} y={100} width={150} height={482}>
      {roleInfo(0, 0)}
    </Box>
    <Image name="btnTrain" skin="Card/training.png" x={596} y={104} width={104} height={128}>
      <LightText
        name="textTrainLevel"
        x={12}
        y={98}
        width={80}
        height={28}
        align="center"
        valign="middle"
        fontSize={20}
        bold
      />
    </Image>
    <Circles x={578} y={252} />
    {turner('BtnLastCard', 'left', 14)}
    {turner('BtnNextCard', 'right', 630)}
    <Image skin="Card/power.png" x={160} y={728} />
    <Caption
      name="textPower"
      {...rimmed}
      x={420}
      y={766}
      width={160}
      height={54}
      anchorX={0.5}
      anchorY={0.5}
      align="center"
      valign="middle"
      fontSize={38}
      color={gold}
    />
    <TabStrip
      name="Tab"
      labels="升级,突破,升星,转职"
      selectedIndex={0}
      x={12}
      y={deskTop - 64}
      width={4 * tabWidth + 18}
      height={66}
      labelSize={30}
    >
      {['ImgLevelUpRedPoint', 'ImgAdvanceRedPoint', 'ImgStarRedPoint', 'imgJobRedPoint'].map((name, i) => (
        <RedDot name={name} x={(i + 1) * (tabWidth + 6) - 36} y={-6} zOrder={1} />
      ))}
    </TabStrip>
    <Image skin="res/Image/Card/apron.jpg" y={deskTop} width={720} height={1280 - deskTop} />
    <Box name="ViewStack" y={deskTop} width={720} height={1280 - deskTop}>
      {[levelTab, advanceTab, starTab, jobTab]}
    </Box>
    <Piece kind="page_head" width={720} height={pageEdge.top} />
    <RoundButton kind="back" name="BtnReturn" x={8} y={6} clickSoundType={3} />
    <Caption text="朋友" x={78} y={6} height={64} valign="middle" fontSize={30} stroke={6} strokeColor="#35188f" />
  </Box>
);

/**
 * `turning` wraps its nodes, so they are unpacked to stand beside the one from `swing`. The figure
 * is anchored at its feet: at 1.012 its 1000 become 1012, and just the head rises, by 12.
 */
const motions = living(
  'living',
  swing(figureId, 'scaleY', 1, 1.012, 3),
  ...[starRaysId, stageRaysId].flatMap(id => turning(id, 12).nodes),
);

/** The wall of cards, the detail that covers it, and the boxes over both. */
export default (
  <View {...stage} animations={[motions]}>
    {wall}
    {detail}
    <Box name="TipLayer" {...stage}>
      {[starResult(starRaysId), advanceResult(stageRaysId), shareBox]}
    </Box>
    {abilityBox}
    {promoteBox}
  </View>
);
