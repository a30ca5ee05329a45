import { colour } from '../../art/palette';
import {
  Box,
  Button,
  Caption,
  GainButton,
  GoldText,
  Image,
  LightNote,
  LightText,
  List,
  living,
  motion,
  Page,
  Piece,
  PillTabs,
  RedDot,
  RichText,
  SmallButton,
  springFrom,
  swing,
  Text,
} from '../kit';
import { FavourBar, StarSlots, wine } from '../kit/soulMates';

const [dateButton, bubble, firstMote] = [1, 2, 10];

/** Specks of light that drift through her place. */
const motes = [
  [90, 420, 30],
  [200, 760, 20],
  [520, 300, 24],
  [560, 660, 34],
  [60, 880, 22],
].map(([x, y, size], i) => ({ compId: firstMote + i, x, y, width: size, height: size }));

const drift = motes.flatMap(({ compId, y }, i) => [
  swing(compId, 'y', y, y - 60, 1 + (i % 2)),
  swing(compId, 'alpha', i % 2, 1 - (i % 2), 2 + (i % 3)),
]);

const Glass = (box: { y: number; width: number; height: number }) => (
  <Image skin="SoulMate/glass.png" sizeGrid="30,30,30,30" x={10} solid {...box} />
);

const entries = [
  ['BtnStory', '故事', 'SoulMate/story.png'],
  ['BtnWish', '心愿', 'SoulMate/wish.png'],
  ['BtnFashion', '时装', 'SoulMate/fashion.png'],
  ['BtnCatchDoll', '娃娃机', 'SoulMate/dollMachine.png'],
  ['BtnWishShop', '心愿商店', 'SoulMate/wishShop.png'],
].map(([name, label, skin], i) => (
  <Button var={name} skin={skin} x={608} y={104 + i * 122} width={100} height={100}>
    <Caption text={label} x={-10} y={82} width={120} align="center" fontSize={22} strokeColor={wine} stroke={5} />
    <RedDot name="ImagePointRed" x={72} y={0} />
  </Button>
));

const namePlate = (
  <Box x={8} y={94}>
    <Image skin="SoulMate/namePlate.png" width={256} height={164} />
    <Caption var="textLevel" x={12} y={24} width={68} align="center" fontSize={28} strokeColor={wine} />
    <Text var="TextName" x={88} y={20} width={150} fontSize={40} bold />
    <StarSlots var="StarNode" x={22} y={76} />
    <Text text="魅力" x={26} y={120} fontSize={22} />
    <Text var="TextCharm" x={80} y={116} width={150} fontSize={28} color={wine} bold />
  </Box>
);

const date = (
  <Box var="dateNode" x={510} y={772} width={204} height={252}>
    <Button
      compId={dateButton}
      name="BtnDate"
      skin="SoulMate/date.png"
      x={102}
      y={88}
      width={184}
      height={172}
      anchorX={0.5}
      anchorY={0.5}
    />
    <Caption
      name="TextSpirit"
      y={102}
      width={204}
      align="center"
      fontSize={20}
      strokeColor={wine}
      mouseEnabled={false}
    />
    <RedDot name="ImagePointRed" x={158} y={14} />
    <Image skin="SoulMate/glass.png" sizeGrid="30,30,30,30" y={176} width={204} height={76} />
    <LightText text="约会体力" x={16} y={186} fontSize={22} />
    <GoldText name="TextCurSpirit" x={106} y={184} width={36} align="right" />
    <LightText name="TextTotleSpirit" x={143} y={186} width={56} fontSize={22} />
    <LightNote name="TextTime" y={216} width={204} align="center" />
  </Box>
);

const attributes = { x: 30, y: 1100, width: 400, height: 96, repeatX: 1 };

const favour = (
  <Box name="tabContent0">
    <Glass y={1036} width={700} height={170} />
    <LightText text="好感" x={30} y={1056} bold />
    <FavourBar var="sliderExp" x={94} y={1060} width={288} height={22} />
    <Caption var="textExpSlider" x={94} y={1059} width={288} align="center" fontSize={20} strokeColor={colour.night} />
    <Box var="canUpgradeBox">
      <List var="effectList" {...attributes}>
        <Box width={400} height={32}>
          <LightNote var="textName" width={56} fontSize={22} />
          <LightText var="textValue" x={56} width={90} fontSize={22} />
          <Image skin="SoulMate/arrow.png" x={152} y={3} width={34} height={20} />
          <LightNote var="textName2" x={212} width={56} fontSize={22} />
          <LightText var="textNextValue" x={268} width={100} fontSize={22} color="#8bf0c9" bold />
        </Box>
      </List>
    </Box>
    <Box var="maxLevelBox" visible={false}>
      <List var="maxEffectList" {...attributes}>
        <Box width={400} height={32}>
          <LightNote var="textName" width={56} fontSize={22} />
          <GoldText var="textValue" x={64} width={120} fontSize={22} />
        </Box>
      </List>
      <Image skin="SoulMate/bond.png" x={220} y={1098} width={150} height={96} />
    </Box>
    <List var="costList" x={462} y={1046} width={196} height={94} repeatY={1} spaceX={8}>
      <Box width={94} height={94} />
    </List>
    <GainButton var="btnGift" label="赠送礼物" x={450} y={1142} width={220} height={58}>
      <RedDot name="ImagePointRed" x={198} y={-4} />
    </GainButton>
  </Box>
);

const skills = (
  <Box name="tabContent1" visible={false}>
    <Glass y={728} width={494} height={478} />
    <Box var="skillNode" x={22} y={742}>
      <Box name="SkillFabItem" width={470} height={86}>
        <Piece kind="row_dark" width={470} height={86} />
        <Image name="ImageSkillIcon" x={6} y={5} width={76} height={76} />
        <Piece name="ImageLock" kind="lock" x={54} y={50} width={30} height={30} />
        <GoldText name="TextSkillLevel" x={92} y={7} width={200} />
        <LightNote name="TextSkillStar" x={300} y={10} width={156} align="right" color="#ffb8d8" />
        <RichText
          name="TextSkillDetail"
          x={92}
          y={38}
          width={368}
          height={44}
          fontSize={20}
          leading={0}
          wordWrap
          color={colour.white}
        />
      </Box>
    </Box>
  </Box>
);

export default (
  <Page
    title="知己"
    back="BtnClose"
    backdrop="res/Image/SoulMate/bg_01.jpg"
    backdropVar="Bg"
    animations={[
      living('living', swing(dateButton, 'rotation', -4, 4, 5), ...drift),
      motion('speaking', { [bubble]: springFrom(0.4, 0.3) }),
    ]}
  >
    <Box var="SmRoleSk" y={-256} width={720} height={1280} />
    {motes.map(mote => (
      <Image skin="SoulMate/mote.png" {...mote} />
    ))}
    {namePlate}
    {entries}
    {date}
    <Box compId={bubble} var="WordNode" x={290} y={340} pivotX={282} pivotY={60} visible={false} mouseEnabled={false}>
      <Piece kind="bubble_right" width={282} height={150} />
      <Text var="TextWord" x={22} y={10} width={228} height={122} valign="middle" leading={6} wordWrap />
    </Box>
    <Box var="tabContentBox">
      {favour}
      {skills}
    </Box>
    <PillTabs var="tabBar" labels="好感,技能" x={14} y={1214} width={340} height={58} />
    <SmallButton var="btnCloseTabs" tone="sky" label="收起" x={574} y={1214} />
    <SmallButton var="btnOpenTabs" tone="sky" label="展开" x={574} y={1214} visible={false} />
  </Page>
);
