/*
 * Lays out the membership page from small components that take no props and are stacked in the
 * default export. The upper area holds two alternative scenes, an offer and the member's own card,
 * both hidden at first along with the list of offered cards, so the screen has to reveal what
 * applies. Below them stand the privileges and the gift pack of a level, and a strip of levels
 * closes the page. The animations reach their nodes through the compId numbers shared at the top.
 */
import { gloss } from '../../art/palette';
import {
  Bar,
  Box,
  Button,
  Caption,
  Cropped,
  centred,
  GainButton,
  GoldText,
  Image,
  keys,
  LightNote,
  List,
  living,
  motion,
  OtherButton,
  Page,
  Piece,
  Price,
  RedDot,
  RichText,
  RoundButton,
  Rows,
  rim,
  Skeleton,
  springFrom,
  swing,
} from '../kit';

/**
 * Without "as const" both values would widen to string, which a prop typed as a union of literals
 * refuses.
 */
const middle = { align: 'center', valign: 'middle' } as const;
/**
 * These numbers are the link between the animations and the compId props below. They must stay
 * distinct, or a motion meant for one node would also claim another.
 */
const [card, rays, levelCard, glint] = [1, 2, 3, 4];

/**
 * The card's y swings around its laid-out 236, between 232 and 242, so moving the card in OwnCard
 * means moving this range too. "living" and "arrive" both drive the card, while "flip" touches
 * only scaleX of the level card and leaves its 7 degree tilt alone.
 */
const animations = [
  living(
    'living',
    swing(card, 'y', 232, 242, 3),
    swing(card, 'rotation', -4, -1, 2),
    swing(rays, 'rotation', -25, 25),
    swing(glint, 'alpha', 0, 1, 6),
  ),
  motion('arrive', { [card]: springFrom(0.5, 0.5) }),
  motion('flip', { [levelCard]: { scaleX: keys(0, 0.2, 0.16, 1) } }),
];

/**
 * Used by both Offer and OwnCard, so a change here shows in both scenes. The figure's origin at y
 * 790 lies below the 600 high crop, so what reaches past that edge is cut off.
 */
const Hostess = () => (
  <Cropped width={720} height={600}>
    <Skeleton url="res/DragonBones/Vip/hostess.sk" x={596} y={790} />
  </Cropped>
);

/**
 * Takes the same place as OwnCard, y 80 to 620, so only one of the two boxes should be visible at
 * a time.
 */
const Offer = () => (
  <Box var="vipBuyBox" visible={false}>
    <Image var="vipBgImg" skin="res/Image/Vip/event_bg_vip4.jpg" y={80} width={720} height={540} />
    <Hostess />
    <GainButton var="vipBtn" x={24} y={486} width={270} height={76} labelSize={29} />
    <OtherButton var="askBtn" label="求赠送" x={306} y={490} width={200} height={68} labelSize={23} />
  </Box>
);

/**
 * Two cards of 240 with a gap of 8 reach from x 16 to 504, and their bottom at 298 + 176 = 474
 * stays clear of the buy button at 486. The chosen frame is 256 by 192 at -8, a rim of 8 on all
 * sides. The price in "con" and the caption "des" overlap, so showing both would print one over
 * the other.
 */
const OfferedCards = () => (
  <List var="listVipTop" x={16} y={298} repeatX={2} repeatY={1} spaceX={8} visible={false}>
    <Box width={240} height={176}>
      <Image var="face" width={240} height={176} />
      <Image var="img2" skin="VipLounge/chosen.png" x={-8} y={-8} width={256} height={192} />
      <Caption var="txt" x={14} y={10} width={212} height={40} {...middle} fontSize={28} strokeColor="#2a1a4f" />
      <Box var="box" x={10} y={66} scaleX={0.85} scaleY={0.85} />
      <Box var="con" x={116} y={88}>
        <Price money="diamond" textVar="TextMoney" width={110} fontSize={28} color="#fff3c9" />
      </Box>
      <Caption var="des" x={96} y={88} width={140} height={40} {...middle} fontSize={20} strokeColor="#2a1a4f" />
      <RedDot var="red" x={210} y={2} />
    </Box>
  </List>
);

/**
 * The glint is a child of the card box, so it follows the card's sway and needs only its own alpha
 * swing. imgVipUn4 and imgVip4 lie on the same spot with the second hidden: they are meant to be
 * swapped, not shown together. The card spans y 86 to 386 around its centre, just above the bar at
 * 394.
 */
const OwnCard = () => (
  <Box var="boxVipInfo" visible={false}>
    <Image skin="res/Image/Vip/event_bg_vip6.jpg" y={80} width={720} height={540} />
    <Piece kind="shade" y={300} width={720} height={320} />
    <Piece compId={rays} kind="rays" x={250} y={240} width={560} height={560} {...centred} alpha={0.6} />
    <Hostess />
    <Box compId={card} x={250} y={236} width={460} height={300} {...centred}>
      <Image var="ownCard" width={460} height={300} />
      <Image var="vipImgLev" x={344} y={180} width={80} height={88} />
      <Caption var="holder" x={48} y={224} width={280} fontSize={26} strokeColor="#2a1a4f" />
      <Image compId={glint} skin="VipLounge/glint.png" x={418} y={42} {...centred} />
    </Box>
    <Image skin="VipLounge/barRim.png" x={36} y={390} />
    <Bar var="vipPro" textVar="vipProTxt" back="money" x={40} y={394} width={420} height={34} />
    <Image var="imgVipUn4" skin="res/Image/Vip/event_09.png" x={10} y={440} />
    <Image var="imgVip4" skin="res/Image/Vip/event_10.png" x={10} y={440} visible={false} />
    <GainButton var="vipBtnExtend" x={330} y={446} width={194} height={70} labelSize={26} />
    <RedDot var="vipBtnExtendRed" x={500} y={440} />
    <OtherButton var="askBtn2" label="求赠送" x={528} y={446} width={186} height={70} labelSize={22} />
  </Box>
);

/**
 * The ribbon and its caption are both centred on x 348, half of the 696 wide card behind them.
 * Five privilege rows take 5 × 38 + 4 × 3 = 202 of the 226 available; a sixth would need 243 and
 * run out of view.
 */
const Privileges = () => (
  <Box>
    <Piece kind="ribbon_gold" x={158} y={10} width={380} height={72} />
    <Caption var="vipT1" x={218} y={14} width={260} height={52} {...middle} fontSize={32} strokeColor={rim('gold')} />
    <RoundButton kind="left" var="vipbtnL" x={76} y={12} />
    <RoundButton kind="right" var="vipbtnR" x={556} y={12} />
    <Piece kind="glow" x={420} y={74} width={260} height={250} alpha={0.45} />
    <Image var="levelCard" compId={levelCard} x={550} y={200} width={260} height={170} {...centred} rotation={7} />
    <Rows var="listVipMiddle" x={28} y={90} width={390} height={226} spaceY={3}>
      <Box width={390} height={38}>
        <Image skin="VipLounge/right.png" width={390} height={38} />
        <RichText var="txt" x={44} y={5} width={340} color="#ffffff" fontSize={24} leading={2} />
      </Box>
    </Rows>
  </Box>
);

/**
 * The list is anchored by its middle at 332, half of the 664 wide tray, so it stays centred if its
 * width is changed. The strike image comes after the old price so that it is drawn across it.
 */
const Pack = () => (
  <Box x={16} y={326}>
    <Image skin="res/Image/Vip/tray.png" width={664} height={260} />
    <GoldText var="vipT2" y={10} width={664} height={42} {...middle} fontSize={28} />
    <List var="listVipBottom" x={332} y={58} width={586} height={110} anchorX={0.5} repeatY={1} hScrollBarSkin="">
      <Box width={125} height={110}>
        <Box var="con" x={9} />
      </Box>
    </List>
    <LightNote text="原价" x={136} y={200} fontSize={22} color="#ffe3f0" />
    <Price money="diamond" textVar="vipOldPrice" x={186} y={196} width={104} color="#ffe3f0" />
    <Image skin="VipLounge/struck.png" x={216} y={202} />
    <GainButton var="vipBtnItem" x={316} y={176} width={220} height={72}>
      <Image var="ImageIcon" skin="Common/token_diamond.png" x={34} y={14} width={40} height={40} />
    </GainButton>
    <RedDot var="vipBtnItemRed" x={512} y={172} />
  </Box>
);

/**
 * Seven cells of 82 fill the 574 wide list exactly. The link starts at x 66, under the button that
 * ends at 77, and is declared first so that the button covers its beginning. labelColors holds one
 * colour per button state, in order: the same gold twice, then white.
 */
const Levels = () => (
  <Box y={1186}>
    <RoundButton kind="left" var="vipbtnL2" x={6} y={8} />
    <List var="listVipLev" x={73} width={574} height={84} repeatY={1} hScrollBarSkin="">
      <Box width={82} height={84}>
        <Image var="line" skin="VipLounge/link.png" x={66} y={48} />
        <Button
          var="btn"
          skin="VipLounge/level.png"
          selectedSkin="VipLounge/levelChosen.png"
          x={5}
          y={6}
          width={72}
          height={78}
          labelSize={32}
          labelColors={`${gloss.gold[0]},${gloss.gold[0]},#ffffff`}
          labelStroke={4}
          labelStrokeColor="#4a1f6b"
        />
        <RedDot var="red" x={30} y={-6} width={24} height={24} />
      </Box>
    </List>
    <RoundButton kind="right" var="vipbtnR2" x={650} y={8} />
  </Box>
);

/**
 * Child order is drawing order: vipBox starts at 574 and has to come after the scenes, which reach
 * down to 620, to lie over their lower edge. It ends at 1174, which leaves 12 before the level
 * strip at 1186.
 */
export default (
  <Page title="会员" back="closeBtn" backdrop="res/Image/Vip/lounge.jpg" animations={animations}>
    <Offer />
    <OfferedCards />
    <OwnCard />
    <Box var="vipBox" x={12} y={574}>
      <Piece kind="card_jewel" var="vipbg" width={696} height={600} />
      <Privileges />
      <Pack />
      <Box var="vipBoxLong" y={592} visible={false}>
        <LightNote text="每充值1钻石获得1点经验，等级越高特权越多" width={696} height={30} {...middle} />
      </Box>
    </Box>
    <Levels />
  </Page>
);
