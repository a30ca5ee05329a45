import { colour } from '../../art/palette';
import { kickBar } from '../../src/Modules/Guild/kickRules';
import { guild_lv } from '../../tables/guild';
import {
  AwardRow,
  Box,
  Caption,
  centred,
  DarkCard,
  GoldText,
  Image,
  LightNote,
  LightText,
  List,
  living,
  Mask,
  OtherButton,
  Page,
  Piece,
  RoundButton,
  Skeleton,
  SmallButton,
  swing,
  TopUpNote,
} from '../kit';

const bar = { x: 32, y: 1094 };
const thresholds = guild_lv[0].progress_reward.map(([threshold]) => threshold);
const lanterns = [
  { compId: 1, skin: 'GuildKick/lanternLeft.png', x: 96 },
  { compId: 2, skin: 'GuildKick/lanternRight.png', x: 624 },
];
const seal = { x: 182, y: 176, width: 140, height: 140, visible: false };

const Target = () => (
  <Box width={326} height={324}>
    <Box name="room" x={8} y={8} width={310} height={234} mouseEnabled={false}>
      <Box var="primpBox" scaleX={0.48} scaleY={0.48} />
      <Box var="roleSkContainer" x={33} y={-6} scaleX={0.78} scaleY={0.78} />
      <Image skin="Common/mask.png" width={310} height={234} renderType="mask" />
    </Box>
    <Image skin="GuildKick/booth.png" />
    <Box name="nameBg" x={22} y={250}>
      <LightText var="labName" width={170} bold />
      <GoldText var="labRq" y={32} width={170} fontSize={21} />
    </Box>
    <SmallButton var="btn_enter" label="挑战" x={194} y={250} width={116} height={58} />
    <Image var="successImg" skin="GuildKick/won.png" {...seal} />
    <Image var="failImg" skin="GuildKick/lost.png" {...seal} />
  </Box>
);

/** By its place on the bar. */
const Chest = ({ index }: { index: number }) => (
  <Box var={`box${index + 1}`} x={bar.x + (kickBar.width * thresholds[index]) / kickBar.full} y={bar.y + 10}>
    <Image name="giftImg" y={-66} width={92} height={92} {...centred} />
    <Skeleton name="giftBone" y={-66} scaleX={1.35} scaleY={1.35} visible={false} />
    <Image name="stateImg" width={40} height={40} {...centred} />
    <LightNote name="labNeed" x={-40} y={22} width={80} align="center" fontSize={22} bold />
    <Box name="clickArea" x={-50} y={-114} width={100} height={160} solid />
  </Box>
);

const Prize = ({ name, title, x }: { name: string; title: string; x: number }) => (
  <Box x={x} y={84}>
    <AwardRow var={name} width={220} cellSize={120} align="center" />
    <LightNote text={title} y={130} width={220} align="center" fontSize={24} />
  </Box>
);

export default (
  <Page
    title="公会踢馆"
    back="btn_close"
    backdrop="res/Image/GuildKick/gate.jpg"
    animations={[living('living', ...lanterns.map(({ compId }) => swing(compId, 'rotation', -6, 6, 3 + compId)))]}
  >
    {lanterns.map(lantern => (
      <Image {...lantern} y={178} anchorX={0.5} />
    ))}
    <Caption
      var="textName"
      x={204}
      y={196}
      width={312}
      height={72}
      align="center"
      valign="middle"
      fontSize={34}
      color="#ffe184"
      strokeColor={colour.night}
    />
    <List var="listView" x={30} y={304} width={660} height={656} repeatX={2} spaceX={8} spaceY={8} vScrollBarSkin="">
      <Target />
    </List>
    <Box var="textNoPk" x={160} y={440} visible={false}>
      <Image skin="res/Image/GuildKick/shutDoors.png" width={400} height={400} />
      <Piece kind="pill_night" x={-30} y={420} width={460} height={56} />
      <LightText
        text="暂时没有可以挑战的公会"
        y={420}
        width={400}
        height={56}
        align="center"
        valign="middle"
        fontSize={28}
      />
    </Box>

    <OtherButton var="rankBtn" label="踢馆排行" x={30} y={1180} width={260} height={80} />
    <LightNote text="公会进度" x={290} y={1178} width={140} align="center" fontSize={22} />
    <GoldText var="textJd" x={290} y={1206} width={140} align="center" fontSize={50} />
    <OtherButton var="btn_ref" x={430} y={1180} width={260} height={80}>
      <Caption
        var="textRfName"
        width={260}
        height={74}
        align="center"
        valign="middle"
        fontSize={32}
        strokeColor="#1c5ca3"
      />
      <Image var="refreshMoney" x={122} y={17} width={42} height={42} />
      <TopUpNote y={66} />
    </OtherButton>
    <RoundButton kind="help" var="ImgIntro" x={648} y={90} />

    <Box var="awardView" visible={false}>
      <Mask var="bgImg" />
      <DarkCard x={100} y={690} width={520} height={270} solid>
        <GoldText var="awardLabel" y={26} width={520} align="center" fontSize={32} />
        <Prize name="itemList1" title="每位成员" x={30} />
        <Prize name="itemList2" title="会长额外获得" x={270} />
      </DarkCard>
    </Box>

    <DarkCard x={10} y={976} width={700} height={188} />
    <Piece kind="money" x={bar.x - 4} y={bar.y - 4} width={kickBar.width + 8} height={28} />
    <Piece kind="bar_gold" var="Progress" {...bar} width={0} height={20} />
    {thresholds.map((_, index) => (
      <Chest index={index} />
    ))}
  </Page>
);
