/** The four tabs under a streamer's stage. */
import { colour } from '../../../art/palette';
import {
  Bar,
  Box,
  Caption,
  GainButton,
  Image,
  LightNote,
  LightText,
  List,
  MainButton,
  Note,
  Piece,
  RedDot,
  SmallButton,
  type SpriteProps,
  Text,
} from '../../kit';
import { Comparison, columnHead, Glass, gold, rimmed, StarRow } from './pieces';

/**
 * The four tabs share one place and start hidden, so whatever switches tabs has to show one and
 * hide the one before, or they would overlap. The height equals what the detail page leaves below
 * its desk line.
 */
const page = { width: 720, height: 400, visible: false };
const middle = { valign: 'middle' } as const;
/** The main action of a tab. */
const action = { x: 446, y: 284, width: 250, height: 84 };
/**
 * Derived from `action`, so the dot stays on the button's upper right when that moves: 446 + 226 =
 * 672 and 284 - 4 = 280.
 */
const actionDot = { x: action.x + 226, y: action.y - 4 };
/**
 * Where the picture for a finished course stands. It takes the same strip as the buttons, y 268 to
 * 378 against 284 to 368 for `action`, so the two should not be visible together.
 */
const summit = { x: 160, y: 268, width: 400, height: 110 };

/** A price in gold, over the button that pays it. */
const Offer = ({ price, children, ...box }: SpriteProps & { price: string }) => (
  <Box y={256} width={290} height={128} {...box}>
    <Piece kind="panel_dark" x={50} width={190} height={56} />
    <Image skin="Common/token_goldcoin.png" x={62} y={5} width={34} height={34} />
    <LightText name={price} x={96} width={128} height={44} align="center" {...middle} bold />
    {children}
  </Box>
);
/**
 * Counted from the corner of `Offer`. The button starts at 44 while the price panel is 56 high, so
 * it covers the panel's lowest 12; this works because children are drawn after the panel.
 */
const offerButton = { y: 44, width: 290, height: 80 };

/**
 * Three bands share the page: level and bar on top, `Property` from 82 to 242, and the offers from
 * 256. The attribute rows are 52 high in steps of 54, and their names count from 1.
 * `fetterClickBox` is the last child of `Property` and spans the heading and the list, so both lie
 * under one click area.
 */
export const levelTab = (
  <Box name="item1" {...page}>
    <Box name="Exp" width={720} height={400}>
      <LightNote text="等级" x={30} y={16} height={56} {...middle} fontSize={24} />
      <Caption
        name="TextLevel"
        {...rimmed}
        x={80}
        y={14}
        width={84}
        height={56}
        align="right"
        {...middle}
        fontSize={42}
        color={gold}
      />
      <LightNote text="/" x={168} y={18} height={56} {...middle} fontSize={26} />
      <LightNote name="TextMaxLevel" x={182} y={18} width={56} height={56} {...middle} fontSize={26} />
      <Bar name="ProgressBar" tone="gold" back="money" x={244} y={28} width={450} height={34} />
      <Offer name="LevelUp10Box" price="TextGold10" x={50}>
        <GainButton name="BtnUpgrade10" label="升10级" {...offerButton} />
      </Offer>
      <Offer name="LevelUpBox" price="TextGold" x={380}>
        <MainButton name="BtnUpgrade" label="升级" {...offerButton} />
        <RedDot name="imgRedPoint" x={264} y={40} />
      </Offer>
      <Image name="maxImg" skin="res/Image/Card/topLevel.png" {...summit} />
    </Box>
    <Box name="Property" y={82} width={720} height={160}>
      {[0, 1, 2].map(i => [
        <Glass x={24} y={54 * i} width={330} height={52} />,
        <Image name={`ImgSkill${i + 1}`} x={28} y={54 * i} width={52} height={52} />,
        <LightNote name={`TextName${i + 1}`} x={90} y={54 * i} width={130} height={52} {...middle} fontSize={25} />,
        <LightText
          name={`TextValue${i + 1}`}
          x={180}
          y={54 * i}
          width={150}
          height={52}
          align="right"
          {...middle}
          fontSize={27}
          bold
        />,
      ])}
      <Image skin="Card/ties.png" x={366} />
      <Text text="羁绊" x={388} y={12} fontSize={26} bold />
      <Note text="查看详情" x={536} y={17} width={106} align="right" />
      <Piece kind="btn_right" x={648} y={12} width={32} height={34} />
      <List name="fetterList" x={382} y={54} width={298} height={98} repeatX={1} spaceY={4} vScrollBarSkin="">
        <Box width={298} height={46}>
          <Piece kind="card_mist" width={298} height={48} />
          <Image name="fetterImg" x={12} y={3} width={44} height={40} />
          <Text name="textName" x={64} width={180} height={44} {...middle} bold />
          <Image name="imgActive" skin="Card/heart.png" x={250} y={6} width={34} height={34} />
        </Box>
      </List>
      <Box name="fetterClickBox" x={366} width={330} height={164} />
    </Box>
  </Box>
);

/**
 * The two numbers meet in the middle of a 112 wide cell: the first is aligned right and ends at
 * 58, the second starts at 59, so they read as a pair whatever their length.
 */
const amount = { ...rimmed, y: 76, height: 28, fontSize: 24 };

/**
 * `titleBox` is a child of the comparison, so its places count from that box, unlike those in
 * `itemBox`, which count from the page. With `cap` the comparison is 236 high and ends at 18 + 236
 * = 254, just above the glass at 262. `maxStageBox` stands outside `Info`, so `Info` can be hidden
 * as a whole while the picture stays.
 */
export const advanceTab = (
  <Box name="item2" {...page}>
    <Box name="Info" width={720} height={400}>
      <Comparison name="detBox" y={18} cap>
        <Box name="titleBox" y={4} width={672} height={56}>
          <Caption name="curLvTxt" {...columnHead} x={18} />
          <LightNote text="突破" x={286} width={100} height={56} align="center" {...middle} fontSize={24} />
          <Caption name="nextLvText" {...columnHead} x={466} color={gold} />
        </Box>
      </Comparison>
      <Box name="itemBox" width={720} height={400}>
        <Glass x={24} y={262} width={408} height={128} />
        <List name="List" x={36} y={270} width={228} height={112} repeatY={1} spaceX={4} hScrollBarSkin="">
          <Box width={112} height={112}>
            <Caption name="textNum" {...amount} width={58} align="right" />
            <Caption name="textNeedNum" {...amount} x={59} width={52} />
          </Box>
        </List>

        <LightNote text="需要等级" x={264} y={292} width={164} align="center" />
        <LightText name="TextLevel" x={272} y={324} width={66} align="right" fontSize={30} bold />
        <LightText name="TextNeedLevel" x={340} y={324} width={80} fontSize={30} bold />
        <MainButton name="BtnAdvance" label="突破" {...action} clickSoundType={102} />
        <RedDot name="imgAdvaneRedPoint" {...actionDot} />
      </Box>
    </Box>
    <Image name="maxStageBox" skin="res/Image/Card/topStage.png" {...summit} />
  </Box>
);

/**
 * `curStarList` has its left edge at 59 - 20 = 39, because the pivot is taken off x. `wnBox`
 * stands beside `upBox`, not in it, so hiding one leaves the other on the page. The empty check
 * mark has no name and stays put; `checkImg2` lies exactly over it, so showing or hiding that one
 * node is enough to tick or clear the choice.
 */
export const starTab = (
  <Box name="item3" {...page}>
    <Comparison name="infoBox" y={26} />
    <StarRow name="curStarList" x={59} y={36} pivotX={20} />
    <StarRow name="nextStarList" x={490} y={36} />
    <Glass name="Icon" x={24} y={254} width={408} height={132} />
    <Box name="upBox" width={720} height={400}>
      <List name="List" x={36} y={264} width={112} height={112} repeatY={1} spaceX={4} hScrollBarSkin="">
        <Box width={112} height={112} />
      </List>
      <MainButton name="BtnStarUp" label="升星" {...action} clickSoundType={103} />
      <RedDot name="starUpRedImg" {...actionDot} />
    </Box>
    <Box name="wnBox" x={160} y={264} width={264} height={112}>
      <Image name="wnIcon" x={8} y={4} width={44} height={44} />
      <LightText text="万能碎片" x={62} y={4} height={44} {...middle} fontSize={22} />
      <LightText name="txtCount" x={152} y={4} width={110} height={44} {...middle} color={gold} bold />
      <Box name="checkImg1" y={52} width={264} height={60}>
        <Piece kind="check_off" x={8} y={6} width={46} height={46} />
        <Piece kind="check_on" name="checkImg2" x={8} y={6} width={46} height={46} />
        <LightNote text="不足时自动使用" x={62} height={58} {...middle} fontSize={22} />
      </Box>
    </Box>
    <Image name="textMaxStar" skin="res/Image/Card/topStar.png" {...summit} />
  </Box>
);

/**
 * One size for each job's box. `Branch` takes half of it to find a middle, and the selection frame
 * adds a margin to it.
 */
const side = 80;
/** The corners of the seven jobs: a tree that grows to the right. */
const jobs = [
  [40, 160],
  [156, 70],
  [156, 250],
  [272, 25],
  [272, 115],
  [272, 205],
  [272, 295],
];

/** From the job before to the one at this index. */
function Branch({ index, kind, name }: { index: number; kind: string; name?: string }) {
  // The jobs are stored like a binary heap: 1 and 2 hang from 0, 3 and 4 from 1, 5 and 6 from 2.
  // Index 0 has no parent; it would look up -1 and fail on unpacking, so callers start at 1.
  // Reordering `jobs` changes who descends from whom.
  const [fromX, fromY] = jobs[Math.floor((index - 1) / 2)];
  // Corner to corner gives the same distance as middle to middle, since the boxes are of equal
  // size.
  const [dx, dy] = [jobs[index][0] - fromX, jobs[index][1] - fromY];
  // The bar turns about the middle of its left end, so that end stays on the parent. From job 0 to
  // job 1 the step is (116, -90), which gives -38 degrees; y grows downwards, so a negative angle
  // points up.
  const turned = { anchorY: 0.5, rotation: Math.round((Math.atan2(dy, dx) * 180) / Math.PI) };
  // For that same step the bar starts at (80, 200) and is 147 long. It runs from middle to middle,
  // so both ends reach under the job boxes, which `jobTab` draws later.
  return (
    <Piece
      kind={kind}
      name={name}
      x={fromX + side / 2}
      y={fromY + side / 2}
      width={Math.round(Math.hypot(dx, dy))}
      height={10}
      {...turned}
    />
  );
}

/**
 * Each gold bar lies exactly over a grey one, and hiding it uncovers the grey. Mind the counting:
 * `skill_1` leads to `jobBox2`, because the boxes are numbered from index 0 plus one. `selectImg`
 * gets no place here and comes before the boxes, so just its margin can show around one.
 * `promoteBox` and `textSwitchHint` start at the same point and would overlap if both were
 * visible.
 */
export const jobTab = (
  <Box name="item4" {...page}>
    <Glass x={24} y={14} width={346} height={372} />
    {[1, 2, 3, 4, 5, 6].map(i => [
      <Branch index={i} kind="bar_grey" />,
      <Branch index={i} kind="bar_gold" name={`skill_${i}`} />,
    ])}
    <Piece kind="frame_select" name="selectImg" width={side + 16} height={side + 18} />
    {jobs.map(([x, y], i) => (
      <Box name={`jobBox${i + 1}`} x={x} y={y} width={side} height={side}>
        <Image name="ImgSkill" width={side} height={side} />
        <Piece kind="pill_night" name="ImgMask" width={side} height={side} alpha={0.8} />
        <Piece kind="lock" name="ImgLock" x={48} y={44} width={32} height={36} />
        <RedDot name="imgRedPoint" x={58} y={-4} />
      </Box>
    ))}
    <Glass x={380} y={14} width={316} height={372} />
    <Caption name="jobTxt" {...rimmed} x={400} y={28} width={276} fontSize={30} color={gold} />
    <LightText name="TextName" x={400} y={74} width={276} bold />
    <LightNote name="descTxt" x={400} y={110} width={276} height={60} wordWrap color={colour.lilac} fontSize={22} />
    <Box name="jobInfoBox" x={380} y={170} width={316} height={216}>
      <List name="itemList" x={16} width={284} height={100} repeatY={1} spaceX={4} hScrollBarSkin="">
        <Box width={100} height={100} />
      </List>
      <Box name="promoteBox" x={20} y={104} width={276} height={32}>
        <LightNote text="需要" height={32} {...middle} fontSize={22} />
        <LightText name="textNeedAdvance" x={54} width={200} height={32} {...middle} fontSize={22} bold />
      </Box>
      <LightNote
        name="textSwitchHint"
        text="已学会，可以切换回来"
        x={20}
        y={104}
        height={32}
        {...middle}
        fontSize={22}
      />
      <SmallButton name="btnPromote" label="转职" x={48} y={140} width={220} height={66} />
    </Box>
  </Box>
);
