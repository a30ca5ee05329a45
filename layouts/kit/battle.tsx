/*
 * Builds the node tree of a battle screen, 720 by 1280, with the two camps next to each other.
 * `BattlePage` places `Side` twice, camp 1 at x 0 and camp 2 one `sideWidth` further right, then
 * lays the heat bar, names, scores, messages and popups over them. Both halves use the same inner
 * names, such as "roleSk" and "skillList", so only the var of the half, `battleLayer1` or
 * `battleLayer2`, tells them apart. One animation on the root moves the spark and the fans, which
 * it finds by `compId`.
 */
import { colour } from '../../art/palette';
import { heatBarWidth, sideWidth } from '../../src/Modules/Battle/enums';
import {
  Box,
  Caption,
  DarkCard,
  GoldText,
  Image,
  LightNote,
  LightText,
  List,
  living,
  RoundButton,
  Rows,
  Skeleton,
  swing,
  View,
} from '.';
import { centred, centredText } from './engine';
import type { Children } from './jsx-runtime';
import { ComboCard, Speech } from './live';
import { Host, scenery } from './shows';

/**
 * Numbers by which the animation finds its nodes. The spark takes 1 and the fans 12 to 15, so
 * children that bring a `compId` of their own must keep clear of these.
 */
const [spark, firstFans] = [1, 10];
/**
 * Place of the heat bar, spread into both fills. The left fill grows from x 80; the right one
 * overrides x with 80 + `heatBarWidth` and anchors its right edge there. Each starts at half the
 * width, so they meet in the middle.
 */
const bar = { x: 80, y: 128, height: 40 };
/**
 * Heights of the two rows of fans within a half. The images and their swings both read them, so a
 * row moved here keeps its animation in step.
 */
const fansY = [706, 748];
/**
 * With camps 1 and 2 and rows 0 and 1 this gives 12, 13, 14 and 15, with no number used twice.
 */
const fansId = (camp: number, row: number) => firstFans + 2 * camp + row;

/**
 * Each row gets a swing in y and one in x. The y swings end in 13, 15, 14 and 16, a different
 * number for each row, so that the four don't bob in step. In x the rows of a camp run against
 * each other, one from -8 to -32 and the other from -32 to -8, around the -20 at which the images
 * are placed.
 */
const cheering = [1, 2].flatMap(camp =>
  fansY.flatMap((y, row) => [
    swing(fansId(camp, row), 'y', y, y + 10, 12 + 2 * row + camp),
    swing(fansId(camp, row), 'x', row ? -32 : -8, row ? -8 : -32, 5),
  ]),
);

/** For `BattleLayer`. */
const Side = ({ camp, tone }: { camp: number; tone: string }) => (
  <Box var={`battleLayer${camp}`} x={sideWidth * (camp - 1)} y={110} width={sideWidth} height={870}>
    <Image name="battleBg" skin={`res/Image/Battle/studio_${tone}.jpg`} y={90} width={sideWidth} height={780} />
    <Box name="skLayer">
      <Host name="roleSk" x={180} y={748} size={1.9} />
    </Box>
    {fansY.map((y, row) => (
      <Image compId={fansId(camp, row)} skin={`Battle/fans_${tone}${row + 1}.png`} x={-20} y={y} {...scenery} />
    ))}
    <Box name="effectLayer" alpha={0.9} {...scenery} />
    <Box name="comboView" x={-24} y={640} scaleX={0.8} scaleY={0.8} {...scenery} />
    <List name="skillList" x={camp === 1 ? 10 : 286} y={104} width={64} height={204} repeatX={1} spaceY={6}>
      <Box width={64} height={64}>
        <Image name="skillIcon" width={64} height={64} />
      </Box>
    </List>
  </Box>
);

/**
 * Shared by both names. At x 92 and 428 they lie evenly about the middle, 360, and leave 292 to
 * 428 free for the countdown.
 */
const name = { y: 28, width: 200, height: 50, fontSize: 26, strokeColor: colour.night, ...centredText };
/**
 * Takes y and height from `bar`, so the scores stay on it when it moves. Without `as const`,
 * "middle" would widen to a plain string, which `valign` does not accept.
 */
const score = { y: bar.y, width: 130, height: bar.height, valign: 'middle', fontSize: 28, stroke: 5 } as const;

/** A battle screen, as the root of a layout; `BattleStage` drives it. */
export const BattlePage = ({ children }: { children?: Children }) => (
  <View width={720} height={1280} animations={[living('living', swing(spark, 'scaleY', 0.9, 1.12, 20), ...cheering)]}>
    <Image skin="res/Image/Battle/backdrop.jpg" width={720} height={1280} />
    <Side camp={1} tone="rose" />
    <Side camp={2} tone="sky" />
    <Image skin="Battle/seam.png" x={340} y={200} {...scenery} />
    <Image skin="Battle/versus.png" x={360} y={232} width={130} height={130} {...centred} {...scenery} />

    <Caption var="hotName1" x={92} {...name} />
    <Caption var="hotName2" x={428} {...name} />
    <Caption
      var="cdLabel"
      x={315}
      y={28}
      width={90}
      height={60}
      fontSize={46}
      color="#ffe27a"
      strokeColor={colour.night}
      {...centredText}
    />
    <Image var="hotMask1" skin="Battle/heat_rose.png" {...bar} width={heatBarWidth / 2} />
    <Image
      var="hotMask2"
      skin="Battle/heat_sky.png"
      {...bar}
      x={bar.x + heatBarWidth}
      width={heatBarWidth / 2}
      anchorX={1}
    />
    <Image skin="Battle/heatFrame.png" y={bar.y - 20} />
    <Image
      var="hotSpark"
      compId={spark}
      skin="Battle/heatSpark.png"
      x={360}
      y={172}
      anchorX={0.5}
      anchorY={0.8}
      {...scenery}
    />
    <Caption var="myScore" x={98} strokeColor="#8f1257" {...score} />
    <Caption var="enemyScore" x={492} align="right" strokeColor="#0d4a8f" {...score} />
    <RoundButton var="closeBtn" x={648} y={18} />

    <Rows var="msgList" x={22} y={1002} width={470} height={264} spaceY={4}>
      <Box width={470} height={34}>
        <Image var="titleImg" y={3} width={60} height={28} />
        <LightText var="campTxt" y={3} width={60} height={28} fontSize={18} bold {...centredText} />
        <LightText var="nameTxt" x={68} y={5} fontSize={22} color={colour.lilac} />
        <LightText var="numTxt" y={5} fontSize={22} />
        <Image var="giftImg" width={34} height={34} />
      </Box>
    </Rows>

    <Speech var="remark" textVar="remarkTxt" x={548} y={1012} width={280} />
    <Box var="skillEffect" x={360} y={640} {...scenery} />
    <DarkCard var="buffInfoLayer" x={120} y={310} width={480} height={170} visible={false} solid>
      <Image var="buffIcon" x={24} y={34} width={100} height={100} />
      <GoldText var="buffName" x={144} y={26} fontSize={30} />
      <LightNote var="buffTime" x={144} y={72} fontSize={22} />
      <LightText var="buffContent" x={144} y={108} width={316} wordWrap />
      <RoundButton var="closeBuff" x={432} y={-18} />
    </DarkCard>
    <Skeleton var="_cdSk" url="res/DragonBones/Title/countdown.sk" x={360} y={58} visible={false} {...scenery} />

    <ComboCard />
    {children}
  </View>
);

/** Copied for each skill. */
export const SkillBanner = () => (
  <Box name="skillEffectBox" visible={false} {...scenery}>
    <Skeleton name="skillSk2" scaleX={1.7} scaleY={1.1} alpha={0.4} blendMode="lighter" />
    <Box name="sk1Layer" />
  </Box>
);
