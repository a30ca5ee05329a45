import { colour } from '../../art/palette';
import { range } from '../../tables/make';
import {
  AwardRow,
  Badge,
  Box,
  Caption,
  Countdown,
  centred,
  GainButton,
  Goal,
  goalLine,
  Image,
  LightNote,
  living,
  Mask,
  Note,
  Page,
  Piece,
  Popup,
  RedDot,
  Rows,
  Skeleton,
  swing,
  TabStrip,
  Text,
  TopUpNote,
} from '../kit';

const bar = { x: 30, y: 1214, width: 630 };
const tabs = { x: 34, y: 526, step: 164 };

const Day = ({ day }: { day: number }) => (
  <Image name={`btnDay${day}`} skin="SevenDayGoal/qrmb_04.png" x={100 * day - 86} width={92} height={116} solid>
    <Caption
      text={`第${day}天`}
      y={12}
      width={92}
      height={30}
      align="center"
      valign="middle"
      fontSize={21}
      stroke={0}
    />
    <Image name="iconImg" x={16} y={45} width={60} height={60} />
    <RedDot name="btnRedPoint" x={70} y={-4} />
  </Image>
);

const ScoreBox = ({ box }: { box: number }) => (
  <Box var={`giftBox${box}`} x={bar.x + (bar.width * box) / 5} y={bar.y + 9}>
    <Piece kind="star_on" width={32} height={32} {...centred} />
    <Image name="giftImg" y={-52} width={84} height={84} {...centred} />
    <Skeleton name="giftBone" y={-52} scaleX={1.25} scaleY={1.25} visible={false} />
    <LightNote name="textCount" x={-40} y={20} width={80} align="center" fontSize={22} bold />
    <Box name="clickArea" x={-50} y={-96} width={100} height={146} solid />
  </Box>
);

/** A target, or an offer of the day's shop. */
const row = (
  <Goal goal="t1" awards="box1" width={664} height={156}>
    <Caption var="t2" {...goalLine} fontSize={22} color="#ffe184" />
    <Box var="boxPrice" x={136} y={80} width={170} height={36} visible={false}>
      <Note text="原价" height={36} valign="middle" fontSize={24} color={colour.ink} />
      <Image var="priceIcon" x={54} y={1} width={34} height={34} />
      <Text var="opriceTxt" x={92} height={36} valign="middle" />
      <Piece kind="bar_rose" x={-4} y={17} width={146} height={3} sizeGrid="" />
    </Box>
    <GainButton var="btn1" x={484} y={46} width={160} height={66} labelSize={28} />
    <Image var="nowPrice" x={498} y={59} width={36} height={36} mouseEnabled={false} visible={false} />
    <TopUpNote x={392} y={116} />
    <RedDot var="redImg" x={622} y={40} />
    <Badge var="freeMark" text="免费" x={526} y={10} width={76} visible={false} />
    <Image var="t4Img" x={564} y={78} {...centred} visible={false} />
  </Goal>
);

export default (
  <Page
    title="七日目标"
    back="btnReturn"
    backdrop="res/Image/Activity/7days_bg.png"
    animations={[living('living', swing(1, 'y', 92, 108, 2), swing(2, 'y', 300, 282, 3))]}
  >
    <Image compId={1} skin="SevenDayGoal/airshipRose.png" x={640} y={92} width={66} height={86} />
    <Image compId={2} skin="SevenDayGoal/airshipGold.png" x={352} y={300} width={50} height={65} />
    <Skeleton url="res/DragonBones/SevenDayGoal/guide.sk" x={528} y={730} />
    <Image skin="SevenDayGoal/headline.png" x={14} y={108} />
    <Caption text="天天有新目标，积分赢时装" x={24} y={236} width={372} align="center" fontSize={28} stroke={6} />
    <Countdown textVar="labDay" x={30} y={296} width={316} />
    <Image skin="res/Image/SevenDayGoal/board.png" y={380} width={720} height={900} />

    <Box var="TopUI" y={400}>
      {range(1, 7).map(day => (
        <Day day={day} />
      ))}
    </Box>
    <TabStrip var="tabBar" x={tabs.x} y={tabs.y} width={4 * tabs.step - 6} />
    {range(1, 4).map(tab => (
      <RedDot var={`redTabImg${tab}`} x={tabs.x + tab * tabs.step - 32} y={tabs.y - 4} />
    ))}
    <Rows var="targetList" x={28} y={596} width={664} height={486} spaceY={8}>
      {row}
    </Rows>

    <Piece kind="money" x={bar.x - 4} y={bar.y - 4} width={bar.width + 8} height={26} />
    <Piece kind="bar_gold" var="Progress" {...bar} height={18} />
    <Image skin="SevenDayGoal/scoreStar.png" x={12} y={1120} />
    <Caption var="labScore" x={12} y={1150} width={92} align="center" fontSize={26} strokeColor="#a85400" stroke={5} />
    <LightNote text="我的积分" x={8} y={1243} width={100} align="center" fontSize={22} />

    <Box var="awardView" width={720} height={1280} visible={false}>
      <Mask var="bgImg" />
      <Popup name="look" titleVar="titleLabel" width={520} height={250} y={800}>
        <AwardRow var="itemList1" y={10} width={472} cellSize={116} align="center" showNames />
      </Popup>
    </Box>
    {range(1, 5).map(box => (
      <ScoreBox box={box} />
    ))}
  </Page>
);
