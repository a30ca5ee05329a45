import { colour, gloss } from '../../art/palette';
import { quiz } from '../../src/Modules/Ask/rules';
import {
  Badge,
  Bar,
  Box,
  Bubble,
  Caption,
  centredText,
  DarkCard,
  Image,
  keys,
  LightText,
  living,
  MainButton,
  motion,
  OtherButton,
  Piece,
  RoundButton,
  Rows,
  Skeleton,
  springFrom,
  swing,
  Text,
  View,
} from '../kit';

/** The `compId`s of what moves. */
const [leftBeam, rightBeam, bulbs, crowd, alarm, verdict, confetti, options] = [1, 2, 3, 4, 5, 6, 7, 8];

const animations = [
  living(
    'living',
    swing(leftBeam, 'rotation', -48, -8, 2),
    swing(rightBeam, 'rotation', 46, 6, 3),
    swing(bulbs, 'alpha', 0, 1, 12),
    swing(crowd, 'y', 1134, 1142, 12),
    swing(alarm, 'alpha', 0.3, 1, 12),
  ),
  motion('judging', { [verdict]: springFrom(2.2, 0.35) }),
  motion('cheering', { [confetti]: { y: keys(0, -300, 1.8, 260), alpha: keys(0, 1, 1.2, 1, 1.8, 0) } }),
  motion('reveal', { [options]: { alpha: keys(0, 0, 0.3, 1) } }),
];

const beam = { skin: 'Ask/beam.png', y: 10, anchorX: 0.5, blendMode: 'lighter', alpha: 0.6 } as const;
const screen = <Image skin="res/Image/Ask/screen.png" x={20} y={476} width={680} height={190} />;

const Digit = (props: { var: string; x: number }) => (
  <Caption
    {...props}
    text="0"
    y={17}
    width={60}
    height={76}
    {...centredText}
    fontSize={60}
    stroke={0}
    color={gloss.gold[0]}
  />
);

const option = (
  <Box width={640} height={76}>
    <Box var="face" x={320} y={38} width={640} height={76} anchorX={0.5} anchorY={0.5}>
      <Image skin="Ask/option.png" />
      <Image var="right" skin="Ask/optionRight.png" visible={false}>
        <Piece kind="tick" x={530} y={16} />
      </Image>
      <Image var="error" skin="Ask/optionWrong.png" visible={false}>
        <Piece kind="cross" x={534} y={16} />
      </Image>
      <Caption var="t1" x={90} width={430} height={76} valign="middle" fontSize={30} strokeColor="#150a45" />
    </Box>
  </Box>
);

const marker = (
  <Box var="Box1" width={76} height={132} anchorX={0.5}>
    <Piece kind="frame_3" width={76} height={76} />
    <Image name="iconLogo" x={10} y={8} width={56} height={56} />
    <Caption name="numTxt" y={50} width={68} align="right" fontSize={20} strokeColor={colour.ink} />
    <Piece kind="tick" name="Icon" x={-12} y={-10} width={44} height={37} />
    <Piece kind="star_on" x={23} y={77} width={30} height={30} />
    <Caption name="Text" y={106} width={76} align="center" fontSize={20} strokeColor="#150a45" />
  </Box>
);

export default (
  <View width={720} height={1280} animations={animations}>
    <Image skin="res/Image/Ask/studio.jpg" width={720} height={500} solid />
    <Image compId={leftBeam} x={40} {...beam} />
    <Image compId={rightBeam} x={680} {...beam} />
    <Skeleton url="res/DragonBones/Ask/host.sk" x={530} y={790} />
    <Image skin="res/Image/Ask/floor.jpg" y={480} width={720} height={800} solid />
    <Image skin="Ask/sign.png" x={120} />
    <Image compId={bulbs} skin="Ask/bulbs.png" x={120} blendMode="lighter" />
    <Bubble textVar="hostLine" text="欢迎来到现场！" side="bubble_right" x={170} y={164} width={260} height={112} />

    <Box var="boxAsk" visible={false}>
      <Image var="alarm" compId={alarm} skin="Ask/alarm.png" x={55} y={292} visible={false} />
      <Image skin="Ask/clock.png" x={100} y={350}>
        <Digit var="timeTxt2" x={22} />
        <Digit var="timeTxt3" x={102} />
        <Digit var="timeTxt4" x={168} />
      </Image>
      {screen}
      <Text
        var="title"
        x={64}
        y={506}
        width={592}
        height={130}
        valign="middle"
        fontSize={32}
        leading={8}
        bold
        wordWrap
      />
      <Badge textVar="indexTxt" kind="tag" x={296} y={636} width={128} height={42} />
      <Rows var="list" compId={options} x={40} y={688} width={640} height={328} spaceY={6} vScrollBarSkin={undefined}>
        {option}
      </Rows>
    </Box>

    <Box var="boxDes">
      <Image skin="Ask/trophy.png" x={140} y={304} width={190} height={190} />
      {screen}
      <Text
        text={`${quiz.questions}道题，你能答对几道？`}
        x={44}
        y={516}
        width={632}
        align="center"
        fontSize={44}
        bold
      />
      <Text
        text={`每日 ${quiz.opens}:00 - ${quiz.closes}:00 开播`}
        x={44}
        y={586}
        width={632}
        align="center"
        fontSize={26}
        bold
        color={gloss.rose[2]}
      />
      <DarkCard x={40} y={688} width={640} height={196}>
        <LightText var="des" x={28} width={584} height={196} valign="middle" leading={12} wordWrap />
      </DarkCard>
      <MainButton var="btnStart" label="开始答题" x={190} y={908} width={340} height={92} />
    </Box>

    <Image compId={crowd} skin="res/Image/Ask/audience.png" y={1134} width={720} height={150} />
    <Bar var="ProgressBar" tone="gold" back="bar_grape" x={67} y={1110} width={586} height={24} />
    <Box var="markers" x={70} y={1030}>
      {marker}
    </Box>
    <OtherButton var="btnChat" label="求助公会" x={20} y={1190} width={200} />
    <Piece kind="card_dusk" x={240} y={1192} width={240} height={64} />
    <LightText text="积分" x={270} y={1192} height={64} valign="middle" bold />
    <Caption
      var="scoreTxt"
      text="0"
      x={326}
      y={1192}
      width={136}
      height={64}
      {...centredText}
      fontSize={44}
      color={gloss.gold[0]}
    />
    <OtherButton var="btnRank" label="排行榜" x={500} y={1190} width={200} />

    <Image compId={confetti} skin="res/Image/Ask/confetti.png" width={720} height={500} alpha={0} />
    <Image var="verdict" compId={verdict} x={226} y={322} anchorX={0.5} anchorY={0.5} rotation={-5} visible={false} />
    <RoundButton var="btnReturn" x={640} y={36} />
    <Box var="boxTip" />
  </View>
);
