/*
 * Lays out the welfare centre, a page with seven sections of equal size: sign-in, level gifts,
 * notice, seven days, total payment, meals and gift code. Each section is built once as a constant
 * and handed to Pages in the order of its item number. Many pictures and texts are left empty or
 * hidden here and are reached by var or name when the screen fills them. Motions are declared
 * apart from the sections and find their nodes by compId, so ids and resting positions have to
 * agree on both sides.
 */
import { colour, gloss } from '../../art/palette';
import {
  Banner,
  Box,
  Button,
  Caption,
  ClaimButton,
  Countdown,
  Cropped,
  centredText,
  DarkCard,
  GainButton,
  GoalCard,
  GoalRow,
  GoldText,
  Image,
  Input,
  Label,
  LightText,
  List,
  living,
  Note,
  Page,
  Pages,
  Panel,
  Piece,
  RedDot,
  RichText,
  Rows,
  Skeleton,
  swing,
  Text,
  turning,
  VerticalListEx,
} from '../kit';

/**
 * The pages start at y 152, and 152 + 1128 = 1280 reaches the bottom of the screen.
 */
const page = { width: 720, height: 1128 };
const middle = { anchorX: 0.5, anchorY: 0.5 };
const hostess = 'res/DragonBones/Weal/hostess.sk';
/**
 * firstMeal is the start of a run: the three meals take 3, 4 and 5. A new animated node needs an
 * id from 6 up, and more still if places grows.
 */
const [rays, prize, firstMeal] = [1, 2, 3];

/**
 * The picture needs its folder and extension, the words only a bare name: "Weal/signBanner.jpg"
 * and "signWords" become "res/Image/Weal/signBanner.jpg" and "WealNew/signWords.png". Callers
 * spread the result first, so a prop written after it wins, as the height in totalPay does.
 */
const banner = (picture: string, words: string) => ({
  picture: `res/Image/${picture}`,
  headline: `WealNew/${words}.png`,
  figure: hostess,
  height: 230,
});

/**
 * Template for one day of the calendar. The states are layered images that start hidden: today's
 * leaf lies beneath the award, the passed leaf and the signed mark above it, so their order
 * matters. The glow is scaled for an effect 120 wide: 102 is the cell's 94 plus 4 on both sides.
 */
const calendarDay = (
  <Box width={94} height={112} solid>
    <Image skin="WealNew/leaf.png" />
    <Image var="lit" skin="WealNew/leafToday.png" visible={false} />
    <Box var="box1" x={5} y={25} />
    <Image var="img4" skin="WealNew/leafPassed.png" y={26} visible={false} />
    <Text var="day" x={3} y={2} width={28} height={25} {...centredText} fontSize={20} bold />
    <Image var="img1" skin="WealNew/double.png" x={30} y={1}>
      <LightText var="v1" width={64} height={24} {...centredText} fontSize={17} bold />
    </Image>
    <Image var="img2" skin="WealNew/signed.png" x={11} y={30} visible={false} />
    <Box var="glow" x={-4} y={-4} scaleX={102 / 120} scaleY={1} />
    <RedDot var="dot" x={66} y={22} />
  </Box>
);

/**
 * Template for one award of the sign-in count. img4 and the stamp come after the award box so that
 * they cover it once shown. The glow, brought from 120 down to 112, leaves 8 on both sides of the
 * 128 wide cell.
 */
const signCount = (
  <Box width={128} height={144} solid>
    <Box var="box1" x={11} y={2} />
    <Piece kind="card_night" var="img4" x={14} y={4} width={100} height={100} visible={false} />
    <Image var="img1" skin="Selling/stamp.png" x={8} y={8} width={112} height={94} visible={false} />
    <Box var="glow" x={8} y={-2} scaleX={112 / 120} scaleY={112 / 120} />
    <RedDot var="dot" x={96} />
    <RichText var="html" y={112} width={128} height={30} align="center" fontSize={22} color="#aadaff" />
  </Box>
);

/**
 * Seven cells of 94 with gaps of 4 make 682, the width of the list. The weekday texts use the same
 * step of 98 and the same x of 19, so they stand over their columns; change both together. Five
 * rows take 568 of 572. With 31 cells the last row ends at x 309, which leaves room for the hint
 * at 316; a further cell would run under it.
 */
const signIn = (
  <Box name="item0" {...page}>
    <Banner {...banner('Weal/signBanner.jpg', 'signWords')}>
      <Piece kind="money" x={94} y={132} width={284} height={48} />
      <RichText var="signhtml" x={94} y={141} width={284} height={34} align="center" fontSize={26} color="#ffffff" />
      <Label var="signt1" />
    </Banner>
    <Image skin="res/Image/Weal/calendar.png" x={8} y={228} width={704} height={720} />
    <Caption var="month" x={260} y={254} width={200} height={54} {...centredText} fontSize={30} strokeColor="#9e2672" />
    <Box var="weekdays" x={19} y={312}>
      {Array.from({ length: 7 }, (_, i) => (
        <Text x={i * 98} width={94} height={34} {...centredText} fontSize={20} bold color="#b81f62" />
      ))}
    </Box>
    <Rows var="listSign1" x={19} y={350} width={682} height={572} repeatX={7} spaceX={4} spaceY={2}>
      {calendarDay}
    </Rows>
    <Text var="signHint" x={316} y={812} width={250} height={104} {...centredText} leading={8} fontSize={22} bold />
    <DarkCard x={8} y={954} width={704} height={168}>
      <List var="listSign2" x={16} y={14} width={672} height={144} repeatY={1} spaceX={8} hScrollBarSkin="">
        {signCount}
      </List>
    </DarkCard>
  </Box>
);

/**
 * GoalRow receives the names of its inner parts as strings, so the screen finds them in a row as
 * t1, t3, box1, btn1 and t4Img. The list ends at 246 + 882 = 1128, the page height.
 */
const levels = (
  <Box name="item1" {...page}>
    <Banner {...banner('Weal/levelBanner.jpg', 'levelWords')} text="每升十级，都有一份礼物" />
    <Rows var="listLev" x={14} y={246} width={692} height={882}>
      <GoalRow width={692} height={174} goal="t1" progress="t3" awards="box1" button="btn1" stamp="t4Img" />
    </Rows>
  </Box>
);

/**
 * The text wraps at 580, the width of both the box and the panel around it, so a long notice grows
 * downwards and scrolls within the panel's height of 112. noticeBoard has no skin here and stays
 * blank until one is set.
 */
const notice = (
  <Box name="item2" {...page}>
    <Banner {...banner('Weal/signBanner.jpg', 'noticeWords')} text="读完公告，别忘了领奖励" />
    <Box x={20} y={254}>
      <Image var="noticeBoard" width={680} height={720} />
      <GoldText var="noticeTitle" y={42} width={680} align="center" fontSize={34} />
      <Piece kind="divider" x={90} y={94} width={500} />
      <Panel var="noticePanel" x={50} y={124} width={580} height={112} vScrollBarSkin="">
        <Box var="noticeBox" width={580}>
          <RichText var="noticeHtml" wordWrap width={580} fontSize={22} leading={12} color="#ffffff" />
        </Box>
      </Panel>
      <List var="listNotice" x={340} y={532} anchorX={0.5} height={130} repeatY={1} hScrollBarSkin="">
        <Box width={130} height={130}>
          <Box var="box1" x={12} y={12} />
        </Box>
      </List>
    </Box>
    <GainButton var="noticeB1" x={210} y={1004} width={300} height={84} />
  </Box>
);

/**
 * Seven cells of 100 fill the list. The line at x 88 is 24 wide and so crosses into the next cell:
 * it bridges the gap between one button's end at 92 and the next one's start at 108. The prize's y
 * of 326 is also the start of its swing in life, so move both together.
 */
const sevenDays = (
  <Box name="item3" {...page}>
    <Image skin="res/Image/Weal/event_bg_7days.png" {...page} />
    <List var="list71" x={10} y={14} width={700} height={116} repeatY={1} hScrollBarSkin="">
      <Box width={100} height={116} solid>
        <Piece kind="bar_gold" var="imgLine" x={88} y={42} width={24} height={8} sizeGrid="" />
        <Button var="btn" skin="WealNew/dayOff.png" selectedSkin="WealNew/dayOn.png" x={8} y={4} width={84} height={88}>
          <Label var="t1" width={84} height={82} {...centredText} fontSize={40} bold />
        </Button>
        <LightText var="status" y={92} width={100} align="center" fontSize={20} />
        <RedDot var="dot" x={68} y={2} />
      </Box>
    </List>
    <Piece kind="rays" compId={rays} x={360} y={540} width={520} height={520} {...middle} />
    <Image var="d7t1" x={360} y={212} {...middle} />
    <Image var="d7logo" x={360} y={280} {...middle} />
    <Image var="d7icon" compId={prize} x={150} y={326} width={420} height={420} />
    <Countdown textVar="d7LeftTime" x={190} y={788} />
    <DarkCard x={110} y={838} width={500} height={150}>
      <List var="list72" x={250} y={14} anchorX={0.5} height={124} repeatY={1}>
        <Box width={124} height={124}>
          <Box var="box1" x={9} y={9} />
        </Box>
      </List>
    </DarkCard>
    <GainButton var="d7b1" dot="d7dot" x={210} y={1010} width={300} height={88} />
  </Box>
);

/**
 * The height of 280 follows the spread and replaces the banner's 230, which is why the list starts
 * at 296 rather than 246. Five awards of 104 fill the inner list's 520, and its height shows one
 * row; a sixth award would start a second row out of view.
 */
const totalPay = (
  <Box name="item4" {...page}>
    <Banner {...banner('Background/event_bg_cjqhl.png', 'payWords')} height={280} text="充得越多，礼物越丰厚">
      <Label var="txt_payLeftTime" />
    </Banner>
    <VerticalListEx var="totalPayList" x={8} y={296} width={704} height={832} spaceY={12} vScrollBarSkin="">
      <Box width={704} height={154}>
        <GoalCard width={704} height={154} />
        <Caption var="txt_payValue" x={50} y={6} width={480} height={40} valign="middle" />
        <List var="commonItemList" x={12} y={47} width={520} height={104} repeatX={5} spaceY={4}>
          <Box width={104} height={104} />
        </List>
        <ClaimButton button="btn_get" dot="img_redPoint" stamp="img_done" x={534} y={52} />
      </Box>
    </VerticalListEx>
  </Box>
);

/**
 * The order counts: position i gives the node name, the meal picture and the animation id, so the
 * third entry becomes Energy3, meal3.png and id 5. The length of the name sets the tag's width:
 * two characters give 2 × 24 + 28 = 76, three give 100.
 */
const places = [
  { name: '午餐', x: 190, y: 350 },
  { name: '下午茶', x: 14, y: 708 },
  { name: '夜宵', x: 366, y: 708 },
];

/**
 * The three places repeat the same inner names, such as btnGet and imgStatus, so these have to be
 * looked up inside Energy1 to Energy3 and not from the page. The food, its cover, the status, the
 * gain and the button start hidden. The button reaches 40 below its 260 high picture, to 650 in
 * the upper place, still clear of the lower two at 708.
 */
const meals = (
  <Box var="item5" {...page}>
    <Image name="bg" {...page} />
    <Cropped width={720} height={330}>
      <Skeleton url="res/DragonBones/Weal/cook.sk" x={560} y={690} />
    </Cropped>
    <Image skin="WealNew/mealWords.png" x={230} y={124} {...middle} />
    <Piece kind="pill_night" x={56} y={192} width={348} height={46} />
    <LightText text="按时吃饭领体力，错过可补领" x={56} y={192} width={348} height={46} {...centredText} bold />
    {places.map(({ name, x, y }, i) => (
      <Image name={`Energy${i + 1}`} skin="res/Image/Weal/repast_001.png" x={x} y={y} width={340} height={260}>
        <Image name="imgFood" compId={firstMeal + i} skin="res/Image/Weal/repast_002.png" visible={false}>
          <Image skin={`WealNew/meal${i + 1}.png`} />
        </Image>
        <Image name="imgCover" skin="res/Image/Weal/repast_003.png" visible={false} />
        <Image name="imgStatus" visible={false} />
        <Piece kind="tag" x={4} y={38} width={name.length * 24 + 28} height={40} />
        <LightText text={name} x={4} y={38} width={name.length * 24 + 28} height={40} {...centredText} bold />
        <Image name="gain" skin="WealNew/energyGain.png" x={170} {...middle} visible={false} />
        <GainButton name="btnGet" clickSoundType={4} x={75} y={232} width={190} height={68} visible={false}>
          <Box name="payGetInfo" x={40} y={72} width={110} height={40}>
            <Piece kind="money" width={110} height={40} />
            <Image skin="Common/token_diamond_b.png" x={16} y={4} width={32} height={32} />
            <Text name="LabDiamond" x={48} width={52} height={40} {...centredText} bold color={gloss.gold[0]} />
          </Box>
          <RedDot name="dot" x={166} y={-4} />
        </GainButton>
      </Image>
    ))}
  </Box>
);

/**
 * The voucher, input and button share the centre line x 360, so a new width needs a new x: the
 * button has 360 - 280 / 2 = 220.
 */
const giftCode = (
  <Box name="item6" {...page}>
    <Banner {...banner('Weal/codeBanner.jpg', 'codeWords')} text="一串口令，一份惊喜" />
    <Image skin="res/Image/Weal/voucher.png" x={20} y={262} width={680} height={820} />
    <Input
      var="inputCdKey"
      prompt="在这里输入兑换码"
      x={100}
      y={770}
      width={520}
      height={80}
      fontSize={32}
      align="center"
    />
    <GainButton var="btnCdkey" label="兑换" x={220} y={882} width={280} height={84} />
    <Note text="每个兑换码只能使用一次" y={994} width={720} align="center" fontSize={22} color={colour.ink} />
  </Box>
);

/**
 * The food swings from y 0, its resting place inside its picture, up to -6. The last argument
 * grows with i, 5, 6 and 7, so the three do not move in step.
 */
const life = living(
  'living',
  swing(prize, 'y', 326, 316, 4),
  ...places.map((_, i) => swing(firstMeal + i, 'y', 0, -6, 5 + i)),
);

/**
 * The array order follows item0 to item6; a section that is moved or added needs its number
 * changed to match. The turning rays are a separate animation beside life.
 */
export default (
  <Page title="福利中心" back="closeBtn" backdrop="res/Image/Weal/hall.jpg" animations={[life, turning(rays, 24)]}>
    <Pages var="viewPage" y={152} {...page}>
      {[signIn, levels, notice, sevenDays, totalPay, meals, giftCode]}
    </Pages>
    <Box var="tabNode" x={6} y={93} />
  </Page>
);
