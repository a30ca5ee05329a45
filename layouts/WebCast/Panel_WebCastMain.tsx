import { colour } from '../../art/palette';
import { giftInvitationVip } from '../../src/Modules/WebCast/rules';
import {
  Bar,
  Box,
  Caption,
  Card,
  centredText,
  DarkCard,
  GainButton,
  Image,
  Input,
  LightText,
  living,
  MainButton,
  Mask,
  Note,
  Piece,
  Popup,
  RedDot,
  RoundButton,
  Skeleton,
  swing,
  Text,
  View,
} from '../kit';
import {
  ComboCard,
  Counter,
  Door,
  GuestBanner,
  GuestHeads,
  HostHeader,
  LeaveButton,
  Marquee,
  Messages,
  RoomScene,
  Speech,
} from '../kit/live';
import { spotlights } from '../kit/shows';

const middle = { anchorX: 0.5, anchorY: 0.5 };
const unseen = { mouseEnabled: false, overlaps: true };
const overBar = { height: 26, valign: 'middle', fontSize: 20, bold: true } as const;

const [light, giveButton, collectCall, firstSpecks] = [1, 2, 3, 4];

/** The owner's controls are placed from here, the task bar's line. */
const ownerY = 872;

const Income = ({ icon, textVar, x }: { icon: string; textVar: string; x: number }) => (
  <Box x={x} y={12}>
    <Image skin={icon} width={32} height={32} />
    <LightText var={textVar} x={35} height={32} valign="middle" fontSize={20} bold />
  </Box>
);

const LevelCard = () => (
  <Box var="levelCard" x={8} y={126} width={480} height={104}>
    <Image skin="WebCast/levelCard.png" x={40} y={2} width={440} height={100} />
    <Image skin="WebCast/levelMedal.png" y={-4} width={108} height={112} />
    <Caption var="myLv" y={4} width={108} height={88} fontSize={38} stroke={7} strokeColor="#b3246b" {...centredText} />
    <Income icon="Common/token_goldcoin.png" textVar="moneyTxt" x={112} />
    <Income icon="WebCast/jiangyan.png" textVar="expTxt" x={294} />
    <LightText text="贡献" x={116} y={43} {...overBar} color={colour.lilac} />
    <Box x={-163} y={43}>
      <LightText var="curExpTxt" {...overBar} />
      <LightText var="maxExpTxt" {...overBar} />
    </Box>
    <Bar var="expBar" tone="gold" back="money" x={112} y={70} width={244} height={22} />
    <GainButton var="upBtn" label="升级" dot="upRedPoint" x={364} y={46} width={108} height={52} labelSize={24} />
    <Image var="maxImg" skin="WebCast/max.png" x={368} y={48} width={100} height={46} visible={false} />
    <Box var="needBox" x={240} y={100} visible={false}>
      <Piece kind="name_plate" width={226} height={28} />
      <LightText var="needLv" width={226} height={28} fontSize={18} color="#ffb3c7" {...centredText} />
    </Box>
  </Box>
);

const Skill = ({ number, label, x }: { number: number; label: string; x: number }) => (
  <Box var={`skillInfo${number}`} x={x} width={88} height={116}>
    <Image name="skillImg" skin={`WebCast/skill${number}.png`} width={88} height={88} />
    <Caption text={label} x={-6} y={66} width={100} align="center" fontSize={20} stroke={5} />
    <Counter name="skillCDLayer" textName="skillCD" y={90} />
  </Box>
);

/** The screen moves it, and the income, by their y. */
const GiftBox = () => (
  <Box var="giftBox" x={552} y={-615} pivotY={-743}>
    <Box var="giftBoxBtn" width={160} height={164}>
      <Skeleton var="giftEffect1" x={80} y={118} mouseEnabled={false} />
      <Skeleton var="giftEffect2" x={80} y={118} blendMode="lighter" mouseEnabled={false} />
      <Box x={5} y={132} scaleX={150 / 90} scaleY={150 / 90}>
        <Piece kind="name_plate" width={90 * 2} height={36} scaleX={0.5} scaleY={0.5} />
        <Image var="giftBar" skin="WebCast/boxFill.png" sizeGrid="0,7,0,7" x={2} y={2} width={0} height={14} />
      </Box>
      <Caption text="礼物箱" y={102} width={160} align="center" fontSize={22} stroke={6} strokeColor="#9a1450" />
      <Caption
        var="giftNumTxt"
        x={5}
        y={133}
        width={150}
        height={28}
        fontSize={19}
        strokeColor={colour.night}
        {...centredText}
      />
      <Box
        var="presentRedPoint"
        compId={collectCall}
        x={12}
        y={-24}
        width={136}
        height={58}
        visible={false}
        solid
        overlaps
      >
        <Image skin="WebCast/call.png" />
        <Caption text="点我收礼" y={2} width={136} height={42} strokeColor="#b3122f" {...centredText} />
      </Box>
    </Box>
  </Box>
);

const Owner = () => (
  <Box var="myContainer" y={ownerY}>
    <Box y={-ownerY}>
      <LevelCard />
      <Door var="webCastGiftBtn" icon="WebCast/door_gifts.png" label="礼物" x={526} y={164} />
      <Door var="rankBtn" icon="WebCast/door_rank.png" label="周榜" x={622} y={164} />
      <Box var="roomRankBox" x={648} y={158} visible={false} mouseEnabled={false}>
        <Piece kind="name_plate" width={66} height={28} />
        <Image var="rankGiftIcon" x={2} y={-2} width={30} height={30} />
        <LightText
          var="roomRankTxt"
          x={28}
          width={34}
          height={28}
          fontSize={18}
          bold
          color="#ffe27a"
          {...centredText}
        />
      </Box>
      <Box var="inviteBtnBox" x={622} y={616}>
        <Door var="inviteBtn" icon="WebCast/door_invite.png" label="邀请" />
        <Counter textVar="inviteNumTxt" x={10} y={95} width={68} />
      </Box>
      <Box var="skillBox" x={456} y={922}>
        <Skill number={1} label="暖场" x={0} />
        <Box y={124}>
          <Skill number={2} label="互动" x={0} />
        </Box>
      </Box>
    </Box>
    <Box var="earningsBox" x={456} y={-706} pivotY={-330} {...unseen}>
      <Skeleton var="coinsSK" url="res/DragonBones/WebCast/coins.sk" x={100} y={150} visible={false} />
      <Box var="earningsView" y={-30} />
    </Box>
    <GiftBox />
  </Box>
);

const Visitor = () => (
  <Box var="otherContainer" visible={false}>
    <HostHeader x={12} y={8} />
    <LeaveButton />
    <Box var="otherPlate" x={360} y={196} height={40} anchorX={0.5}>
      <Piece var="otherBg" kind="money" height={40} />
      <Image skin="WebCast/levelMedal.png" x={-6} y={-7} width={54} height={56} />
      <Caption
        var="otherLv"
        x={-6}
        y={-3}
        width={54}
        height={44}
        fontSize={20}
        strokeColor="#b3246b"
        {...centredText}
      />
      <LightText var="otherName" x={52} height={40} valign="middle" bold />
    </Box>
    <Box var="roomTitleTips" y={500} alpha={0} {...unseen}>
      <Piece kind="tip" width={720} height={124} />
      <LightText text="欢迎来到直播间" y={14} width={720} align="center" fontSize={22} color={colour.lilac} />
      <Caption var="roomNameTxt" y={48} width={720} align="center" fontSize={52} color="#ffe27a" stroke={6} />
    </Box>
    <Box var="danMuContainer" x={12} y={1092}>
      <Input var="inputDanmuTxt" y={4} width={400} prompt="点击输入...." maxLength={30} padding="0,70,0,0" />
      <Image skin="Common/token_diamond.png" x={324} y={17} width={30} height={30} mouseEnabled={false} />
      <Text var="danMuPrice" x={356} y={4} height={56} valign="middle" fontSize={20} bold mouseEnabled={false} />
      <MainButton var="sendBtn" label="发送" x={408} y={2} width={132} height={62} />
    </Box>
    <Box var="giveGiftBtn" x={564} y={1010} width={144} height={152}>
      <Image compId={giveButton} skin="WebCast/door_give.png" x={72} y={72} width={144} height={144} {...middle} />
      <Caption text="送礼物" y={118} width={144} align="center" fontSize={28} stroke={6} strokeColor="#b3246b" />
      <RedDot var="giveGiftBtnRedImg" x={108} y={8} />
    </Box>
  </Box>
);

/** The screen sets each chest to the height of its score. */
const Chest = ({ tier }: { tier: number }) => (
  <Box var={`inviteBox${tier}`} x={-60} width={132} height={52} anchorY={0.5}>
    <Image name="inviteGiftImg" x={96} y={24} width={68} height={68} {...middle} />
    <Skeleton name="inviteSK" x={96} y={24} mouseEnabled={false} />
    <Piece kind="name_plate" y={13} width={62} height={26} />
    <LightText name="inviteGiftNum" y={13} width={62} height={26} fontSize={18} bold color="#ffe27a" {...centredText} />
  </Box>
);

const FirePower = () => (
  <Box var="specialInviteLayer" x={632} y={230} visible={false}>
    <Image skin="WebCast/fireScale.png" x={18} y={96} width={36} height={426} />
    <Image
      var="inviteGiftBar"
      skin="WebCast/fireFill.png"
      x={26}
      y={508}
      width={20}
      height={400}
      anchorY={1}
      scaleY={0}
    />
    <Box x={-92} y={28}>
      <Piece kind="money" x={14} y={8} width={110} height={38} />
      <Image skin="WebCast/flame.png" y={-4} width={48} height={54} />
      <Caption
        var="inviteScoreNum"
        x={42}
        y={8}
        width={78}
        height={38}
        color="#ffe27a"
        strokeColor="#a3260a"
        {...centredText}
      />
    </Box>
    {[5, 4, 3, 2, 1].map(tier => (
      <Chest tier={tier} />
    ))}
    <RoundButton var="firePowerDetail" kind="help" x={36} y={28} width={48} height={51} />
  </Box>
);

const Choice = (props: { var: string; picture: string; name: string; note: string; x: number }) => (
  <Card var={props.var} kind="card_mist" x={props.x} y={10} width={258} height={330}>
    <Image skin={props.picture} x={14} y={14} width={230} height={180} />
    <Text text={props.name} y={206} width={258} align="center" fontSize={30} bold />
    <Note text={props.note} y={252} width={258} align="center" />
  </Card>
);

const gains = [
  { icon: 'Common/token_goldcoin.png', last: 'lastGoldTxt', now: 'curGoldTxt', y: 236 },
  { icon: 'WebCast/jiangyan.png', last: 'lastExpTxt', now: 'currExpTxt', y: 292 },
];

/** A template: each level-up shows a copy. */
const LevelUp = () => (
  <Box name="upLvView" x={360} y={730} width={600} height={380} visible={false} {...middle} {...unseen}>
    <Piece kind="card_jewel" y={50} width={600} height={320} />
    <Image skin="WebCast/levelUp.png" x={300} y={44} {...middle} />
    <Caption name="lastLvTxt" x={60} y={128} width={180} height={84} align="right" valign="middle" fontSize={40} />
    <Piece kind="up" x={292} y={170} width={52} height={52} rotation={90} {...middle} />
    <Caption
      name="curLvTxt"
      x={432}
      y={168}
      fontSize={72}
      color="#ffe27a"
      stroke={8}
      strokeColor="#b35a00"
      {...middle}
    />
    {gains.map(({ icon, last, now, y }) => [
      <Piece kind="row_dark" x={28} y={y - 2} width={544} height={50} />,
      <Image skin={icon} x={42} y={y + 3} width={40} height={40} />,
      <LightText name={last} x={92} y={y} height={46} valign="middle" color={colour.lilac} />,
      <Piece kind="up" x={292} y={y + 23} width={30} height={30} rotation={90} {...middle} />,
      <LightText name={now} x={336} y={y} height={46} valign="middle" fontSize={28} bold color="#7dffb0" />,
    ])}
  </Box>
);

const beams = spotlights([70, -60, -18], [650, -60, 18]);
/** They wander over the walls in turns. */
const specks = [1, 2].map((number, i) => ({ number, compId: firstSpecks + i }));
const partyMotions = [
  ...beams.motions,
  ...specks.flatMap(({ compId }, i) => [
    swing(compId, 'x', i ? 0 : -80, i ? -80 : 0),
    swing(compId, 'alpha', i ? 0.2 : 1, i ? 1 : 0.2, 4),
  ]),
];

/** The room during a party. For fire power it stands in flames. */
const Party = () => (
  <Box var="partyScene" visible={false} {...unseen}>
    <Image skin="res/Image/WebCast/partyNight.png" width={720} height={1280} />
    {specks.map(({ number, compId }) => (
      <Image compId={compId} skin={`res/Image/WebCast/partySpecks${number}.jpg`} blendMode="lighter" />
    ))}
    <Image skin="WebCast/mirrorBall.png" x={500} anchorX={0.5} />
    {beams.nodes}
    <Skeleton var="blazeSK" x={360} y={1040} />
  </Box>
);

export default (
  <View
    width={720}
    height={1280}
    animations={[
      living(
        'living',
        swing(light, 'alpha', 0.55, 1, 2),
        swing(giveButton, 'rotation', -5, 5, 6),
        swing(collectCall, 'y', -24, -34, 6),
        ...partyMotions,
      ),
    ]}
  >
    <RoomScene var="scene" />
    <Image var="dengguang" compId={light} skin="res/Image/WebCast/dengguang.png" blendMode="lighter" {...unseen} />
    <Party />
    {/* Lines pass behind the streamer, whose face stays free. */}
    <Box var="barrageContainer" y={308} {...unseen} />
    <Mask var="dimmer" alpha={0} {...unseen} />
    <Skeleton var="lvSK" url="res/DragonBones/WebCast/levelUp.sk" x={360} y={520} blendMode="lighter" {...unseen} />
    <Box var="playerView" x={360} y={1040} pivotX={383} pivotY={1000} scaleX={2.6} scaleY={2.6} {...unseen} />
    <Image skin="res/Image/WebCast/desk.png" y={1156} {...unseen} />
    <Skeleton url="res/DragonBones/WebCast/likes.sk" x={640} y={1040} {...unseen} />

    <Box var="controls">
      <Box var="generalContainer" x={10} y={916}>
        <Messages y={-20} />
      </Box>
      <Marquee x={112} y={88} />
      <GuestHeads x={488} y={92} />
      <Image var="gmBtn" skin="WebCast/door_gm.png" x={424} y={80} width={46} height={46} />
      <Door var="primpBtn" icon="WebCast/door_dress.png" label="装扮" dot="primpRedPoint" x={622} y={746} />
      <Door var="activityBtn" icon="WebCast/door_shows.png" label="活动" dot="activityRedPoint" x={622} y={850} />
      <Owner />
      <Visitor />
      <Box var="inviteTimeContainer" x={10} y={262} visible={false} mouseEnabled={false}>
        <Image skin="WebCast/partyTime.png" width={276} height={40} />
        <Caption var="inviteTimeName" x={6} height={40} valign="middle" fontSize={20} strokeColor="#8f1d4a" />
        <Caption var="inviteTimeCD" x={186} height={40} valign="middle" color="#fff3a6" strokeColor="#8f1d4a" />
      </Box>
      <FirePower />
    </Box>

    <Speech textVar="bubbleTxt" x={272} y={410} width={256} />
    <GuestBanner y={750} />
    <Box var="comboView" y={648} mouseEnabled={false} />
    <ComboCard />
    <LevelUp />

    <Box var="inviteGiftInfoContainer" visible={false}>
      <Box var="inviteGiftInfoBg" width={720} height={1280} />
      <DarkCard var="inviteGiftInfo" x={366} width={200} height={146} pivotY={163} solid>
        <LightText var="inviteGiftName" y={14} width={200} align="center" fontSize={22} bold color="#ffe27a" />
        <Box var="inviteGiftItem" x={61} y={50} />
      </DarkCard>
    </Box>
    <Box var="inviteContainer" visible={false}>
      <Mask var="inviteContainerBg" />
      <Popup title="邀请观众" close="inviteCloseBtn" width={580} height={430}>
        <Choice
          var="danMuInviteBtn"
          picture="WebCast/invite_barrage.png"
          name="弹幕邀请"
          note={'喊全服的朋友\n来直播间聊天'}
          x={2}
        />
        <Choice
          var="giftInviteBtn"
          picture="WebCast/invite_gift.png"
          name="礼物邀请"
          note={`观众送礼更踊跃\nVIP${giftInvitationVip}可用`}
          x={272}
        />
      </Popup>
    </Box>
  </View>
);
