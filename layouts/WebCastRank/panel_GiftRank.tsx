import {
  Box,
  Button,
  Caption,
  Crowned,
  crowning,
  DarkCard,
  GoldText,
  Image,
  LightNote,
  LightText,
  List,
  living,
  Page,
  Piece,
  PillTabs,
  type Place,
  Podium,
  RankRow,
  Rows,
  Skeleton,
  SmallButton,
  skin,
  swing,
} from '../kit';

const beams = [
  { compId: 1, x: 40, from: -34, to: -12 },
  { compId: 2, x: 680, from: 14, to: 36 },
];
const sweeping = beams.map(({ compId, from, to }) => swing(compId, 'rotation', from, to, 2));

/** They stand in the gaps of the countdown. */
const units = { 天: 26, 时: 110, 分: 188, 秒: 265 };

const front = (place: Place) => [
  <GoldText var={`no${place}Txt`} text="---" y={6} width={200} align="center" fontSize={32} />,
  <LightNote text="助力" x={12} y={48} />,
  <LightText var={`no${place}BestName`} text="--" x={58} y={48} width={132} align="right" fontSize={20} />,
  <LightNote text="赠送" x={12} y={76} />,
  <LightText var={`no${place}GiftNum`} text="--" x={58} y={76} width={132} align="right" fontSize={20} />,
];

const thisWeek = (
  <Box var="thisWeek">
    <List var="giftList" x={20} y={166} width={680} height={68} spaceX={10} hScrollBarSkin="">
      <Box width={220} height={68}>
        <Button
          var="btn"
          {...skin('pill_night')}
          selectedSkin="WebCastRank/chosen.png"
          width={220}
          height={68}
          labelSize={24}
          labelColors="#ffffff"
        />
        <Image var="giftIcon" x={10} y={8} width={50} height={50} />
      </Box>
    </List>
    <Podium x={24} y={254} front={front} vars={place => ({ head: `no${place}Head`, name: `no${place}NameTxt` })} />

    <DarkCard x={14} y={680} width={692} height={492}>
      <LightNote text="距离结算" x={146} y={20} fontSize={24} />
      <Box x={262} y={20} overlaps>
        <GoldText var="timeTxt" />
        {Object.entries(units).map(([unit, x]) => (
          <LightNote text={unit} x={x} fontSize={24} />
        ))}
      </Box>
      <Box var="empty" y={150} visible={false}>
        <Image skin="WebCastRank/trophy_4.png" x={276} width={140} height={140} />
        <LightNote text="收到这种礼物就能上榜" y={166} width={692} align="center" fontSize={24} />
      </Box>
      <Rows var="rankList" x={14} y={66} width={664} height={414} spaceY={8}>
        <RankRow place="rankTxt" head="imgHead" width={664}>
          <LightText var="nameTxt" y={18} fontSize={26} bold />
          <LightNote var="bestNameTxt" y={60} fontSize={22} />
          <GoldText var="totalTxt" x={280} y={19} width={184} align="right" />
          <LightNote var="bestGiveTxt" x={280} y={60} width={184} align="right" fontSize={22} />
        </RankRow>
      </Rows>
    </DarkCard>

    <Box x={14} y={1182}>
      <Piece kind="card_jewel" width={692} height={86} />
      <LightText text="我的排名" x={36} height={86} valign="middle" fontSize={26} />
      <GoldText var="myRoomRankTxt" x={158} height={86} valign="middle" fontSize={34} />
      <LightText text="本周收到" x={390} height={86} valign="middle" fontSize={26} />
      <GoldText var="totalTxt" x={512} height={86} valign="middle" fontSize={34} />
    </Box>
  </Box>
);

const lastWeek = (
  <Rows var="lastWeekList" x={20} y={200} width={680} height={1060} spaceY={20} visible={false}>
    <Box width={680} height={326}>
      <Image skin="res/Image/WebCastRank/plaque.png" width={680} height={326} />
      <Image var="giftIcon" x={50} y={34} width={190} height={190} />
      <Caption var="giftNameTxt" x={35} y={252} width={220} align="center" fontSize={32} />
      <Crowned place={1} head="headImg" x={296} y={84} width={128} />
      <GoldText text="上周冠军" x={446} y={96} />
      <LightText var="nameTxt" x={446} y={136} fontSize={32} bold />
      <LightNote text="收到" x={306} y={236} fontSize={22} />
      <GoldText var="contributionTxt" x={306} y={266} fontSize={28} />
      <LightNote text="最佳助力" x={446} y={236} fontSize={22} />
      <LightText var="bestNameTxt" x={446} y={267} fontSize={26} />
    </Box>
  </Rows>
);

export default (
  <Page
    title="礼物周榜"
    back="closeBtn"
    help="tipsBtn"
    hud="none"
    backdrop="res/Image/WebCast/live_rank_bg.png"
    animations={[living('living', ...sweeping), crowning]}
  >
    {beams.map(({ compId, x }) => (
      <Image
        skin="WebCastRank/beam.png"
        compId={compId}
        x={x}
        y={60}
        width={300}
        height={760}
        anchorX={0.5}
        blendMode="lighter"
      />
    ))}
    <PillTabs var="tab" labels="本周榜单,上周冠军" x={20} y={98} width={400} />
    <SmallButton var="weekAwardBtn" tone="sky" label="排名奖励" x={530} y={97} width={170} />
    {thisWeek}
    {lastWeek}
    <Box var="noRank" visible={false} mouseEnabled={false}>
      <Image var="unclaimed" x={-40} y={360} />
      <Skeleton var="keeper" x={540} y={1110} />
      <Piece kind="ribbon_grape" x={150} y={1150} width={420} height={84} />
      <Caption
        text="上周还没有冠军"
        x={150}
        y={1150}
        width={420}
        height={64}
        align="center"
        valign="middle"
        fontSize={30}
      />
    </Box>
  </Page>
);
