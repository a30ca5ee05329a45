/*
 * Lays out the screen for choosing a match and entering it. Tabs at the top pick a match, and the
 * content below follows from that choice: a poster with its facts, the cards of single contests,
 * the awards, and the team or solo panel beside the start button. The content starts hidden, so
 * code fills it and then shows it. Several places hold two alternatives on the same spot, of which
 * code is to show one.
 */
import {
  AwardRow,
  Box,
  Button,
  Caption,
  centred,
  centredText,
  DarkPaper,
  GoldText,
  IconButton,
  Image,
  LightNote,
  LightText,
  List,
  living,
  MainButton,
  Page,
  Piece,
  RedDot,
  RoundButton,
  ScrollTabs,
  swing,
} from '../kit';
import { gold, scenery } from '../kit/shows';
import { MemberSeat } from '../kit/team';

/**
 * Links the glow on the poster to its swing animation through compId.
 */
const glint = 1;
/**
 * Two columns and two rows fill the contest list exactly: 2 * 338 + 12 = 688 and 2 * 104 + 10 =
 * 218.
 */
const card = { width: 338, height: 104 };
/**
 * Two notes share this spot, teamTxt showing first and specialTxt hidden, so swap them as a pair.
 * The right edge, 372 + 332 = 704, is also that of the poster.
 */
const hint = { x: 372, y: 1128, width: 332, align: 'center' } as const;

/**
 * Value is the var under which code reaches the figure, not the text shown. Box is optional and
 * gives the whole line a var, so that label, plate and figure can be hidden together, as is done
 * for the player's rank.
 */
const Fact = ({ label, value, y, box }: { label: string; value: string; y: number; box?: string }) => (
  <Box var={box} x={24} y={y}>
    <Piece kind="pill_night" width={250} height={42} />
    <LightNote text={label} x={18} height={42} valign="middle" fontSize={22} />
    <GoldText var={value} x={120} height={42} valign="middle" fontSize={26} />
  </Box>
);

/**
 * The picture has no skin here and gets it from code. Frame and glow come before the texts, so the
 * texts stay readable on top. The facts step by 52, which leaves 10 between plates of 42, and the
 * last ends at 316 within the 350.
 */
const Poster = () => (
  <Box x={16} y={186} width={688} height={350}>
    <Image var="poster" width={688} height={350} />
    <Image skin="res/Image/Match/posterFrame.png" x={-12} y={-12} {...scenery} />
    <Piece
      compId={glint}
      kind="glow"
      x={480}
      y={250}
      width={190}
      height={190}
      blendMode="lighter"
      {...centred}
      {...scenery}
    />
    <Piece kind="tag" x={24} y={24} width={84} height={34} />
    <LightText var="matchLevelTxt" x={24} y={24} width={84} height={34} fontSize={22} bold {...centredText} />
    <Caption var="matchNameTxt" x={24} y={72} fontSize={52} stroke={8} {...gold} />
    <Fact label="参赛等级" value="needLevelTxt" y={170} />
    <Fact label="推荐人气" value="advisePowerTxt" y={222} />
    <Fact label="我的排名" value="myMatchRank" y={274} box="rankInfoLayer" />
    <Button var="focusMatchBtn" skin="Match/guangzhu.png" x={548} y={16} width={126} height={52} />
    <IconButton var="rankRewardBtn" icon="Match/cup_1.png" label="排名" x={590} y={238} />
  </Box>
);

/**
 * One template for the contest cards. The award (10 to 98 across) covers the emblem (12 to 92)
 * when it is shown, and its red dot is on for good because it is hidden along with its parent. The
 * selection frame, the bell and the completed stamp do not start hidden, so the code that fills a
 * card has to set each of them both ways, or a reused card would keep the marks of the contest it
 * showed before.
 */
const Contests = () => (
  <List
    var="matchInfoList"
    x={16}
    y={622}
    width={688}
    height={218}
    repeatX={2}
    spaceX={12}
    spaceY={10}
    vScrollBarSkin=""
  >
    <Box {...card}>
      <Image skin="Match/card.png" {...card} />
      <Image var="img_select" skin="Match/selected.png" {...card} />
      <Image var="emblem" x={12} y={12} width={80} height={80} />
      <Box var="rewardItem" x={10} y={8} width={88} height={88} visible={false}>
        <Image skin="Match/prize.png" width={88} height={88} />
        <RedDot x={62} visible />
      </Box>
      <LightText var="matchName" x={104} y={18} fontSize={28} bold />
      <GoldText var="matchLevel" x={254} y={24} fontSize={20} />
      <LightText var="matchTime" x={104} y={60} fontSize={22} bold />
      <Image var="focusImage" skin="Match/bell.png" x={300} y={4} width={34} height={34} />
      <Image var="alreadyComplete" skin="Match/completed.png" x={8} y={58} />
    </Box>
  </List>
);

/**
 * The count of tries and the text for matches that cost none take the same place at x 440, so show
 * one at a time. The tries left are aligned right and end at x 80, while the total begins at 82,
 * so the two read as one figure however many digits the first has.
 */
const Rewards = () => (
  <DarkPaper x={16} y={852} width={688} height={140}>
    <GoldText text="获胜奖励" x={20} y={10} fontSize={22} />
    <AwardRow var="matchRewardList" x={18} y={42} width={400} cellSize={88} />
    <Box var="rewardNumLayer" x={440}>
      <LightNote text="今日剩余次数" y={26} width={228} align="center" fontSize={22} />
      <Piece kind="pill_night" x={14} y={64} width={190} height={54} />
      <GoldText var="addTimeTxt" x={24} y={64} width={56} height={54} align="right" valign="middle" fontSize={34} />
      <LightText var="totalTimeTxt" x={82} y={66} height={54} valign="middle" fontSize={28} />
      <RoundButton var="addTimeBtn" kind="plus" x={160} y={58} />
    </Box>
    <GoldText
      var="noRewardNumTxt"
      text="不消耗次数"
      x={440}
      width={228}
      height={140}
      fontSize={28}
      {...centredText}
      visible={false}
    />
  </DarkPaper>
);

/**
 * The name is 112 wide on a seat of 92, and the x of -10 centres it.
 */
const Seat = ({ number, x }: { number: number; x: number }) => (
  <MemberSeat var={`teamBox${number}`} x={x} y={20} width={92}>
    <LightText name="nameTxt" x={-10} y={100} width={112} align="center" fontSize={20} />
  </MemberSeat>
);

/**
 * Has a team state, which shows first, and a solo state. They overlap, so switching means changing
 * both boxes.
 */
const Team = () => (
  <DarkPaper x={16} y={1002} width={350} height={152}>
    <Box var="teamLayer">
      <Seat number={1} x={22} />
      <Seat number={2} x={134} />
      <LightNote text="队伍人气" x={234} y={44} width={108} align="center" />
      <GoldText var="teamTotalPower" x={234} y={76} width={108} align="center" />
    </Box>
    <Box var="personTxt" visible={false}>
      <Image skin="Match/solo.png" x={18} y={22} width={108} height={108} />
      <GoldText text="个人挑战" x={142} y={38} fontSize={30} />
      <LightNote text="全天开放，独自登台" x={142} y={86} />
    </Box>
  </DarkPaper>
);

/**
 * The empty places are drawn before the cards, on the same grid of 350 by 114, so a card covers
 * the place it takes. Counting starts at 1 because the upper left place gets none: place 1 goes to
 * x 366, y 622, place 2 to 16, 736 and place 3 to 366, 736. They are not part of the list, so they
 * stay put when it scrolls, and a change to the card size or spacing has to be repeated here.
 */
export default (
  <Page
    hud="role"
    help="showDetailBtn"
    backdrop="res/Image/Match/stadium.jpg"
    animations={[living('living', swing(glint, 'alpha', 0, 0.5, 4))]}
  >
    <Image skin="Match/dusk.png" y={110} width={720} height={1170} />
    <ScrollTabs var="matchNameTab" x={24} y={122} />
    <Box var="content" visible={false}>
      <Poster />
      <ScrollTabs var="matchInfoSelect" x={30} y={552} tabWidth={220} />
      <Image skin="Match/rule.png" x={16} y={610} width={688} height={4} />
      {[1, 2, 3].map(place => (
        <Image skin="Match/vacancy.png" x={16 + (place % 2) * 350} y={622 + Math.floor(place / 2) * 114} />
      ))}
      <Contests />
      <Rewards />
      <Team />
      <MainButton var="startMatchBtn" x={382} y={1018} width={320} height={96} />
      <LightNote var="teamTxt" text="单人、组队都能参加" {...hint} />
      <LightNote var="specialTxt" text="难度较高，建议组队参加" {...hint} visible={false} />
    </Box>
  </Page>
);
