/*
 * Lays out the sheet for giving gifts: tabs and money at the top, a shelf of gifts in the middle,
 * and the amount and send button below. Gifts and bag are two shelves over the same niches, the
 * bag hidden at first, so a change of tab has to swap them.
 */
import {
  Box,
  Button,
  Caption,
  DropDown,
  Garland,
  GoldText,
  giftCell,
  Image,
  Input,
  LightNote,
  LightText,
  Money,
  Piece,
  PillTabs,
  RedDot,
  rim,
  Sheet,
  Shelf,
  ShelfNiches,
  Skeleton,
  shelfTop,
} from '../kit';
import type { Children } from '../kit/jsx-runtime';

const line = { width: giftCell.width, align: 'center' } as const;
/** The send button is laid out small and shown large: the screen moves its mask from 134 to 0. */
const send = { width: 134, height: 52 };
/**
 * The button becomes 134 × 1.5 = 201 wide on the sheet. Its caption stands outside the scaled box,
 * so it multiplies by the same factor to span the button while its font keeps its size.
 */
const sendScale = 1.5;

/**
 * Common cell of both shelves; the child adds what differs, a price with its icon or a plain
 * count. Children come last and are therefore drawn over the effect.
 */
const Choice = ({ children }: { children: Children }) => (
  <Box {...giftCell}>
    <Image skin="LiveGift/niche.png" {...giftCell} />
    <Image var="selectImg" skin="LiveGift/niche_on.png" {...giftCell} visible={false} />
    <Skeleton var="effView" x={83} y={66} blendMode="lighter" />
    <LightText var="giftName" {...line} y={124} bold />
    {children}
  </Box>
);

/**
 * giveBtnMask is anchored at its right edge, so its x is where the visible part of the combo
 * picture ends: 134 shows all of it, 67 the left half, 0 nothing. It has no x here, so the combo
 * picture starts out of sight. The typed amount takes digits only, four at the most, so it cannot
 * pass 9999.
 */
export default (
  <Sheet top={shelfTop} behind="closeBg" dim={0.05}>
    <Garland />
    <PillTabs var="tab_nav" labels="礼物,背包" x={16} y={38} width={260} />
    <RedDot var="bagRedPoint" x={254} y={32} />
    <Box var="moneyBox" x={304} y={43}>
      <Money money="boundDiamond" textVar="bindMoneyTxt" add="addBindMoneyBtn" width={196} />
      <Money money="diamond" textVar="moneyTxt" add="addMoneyBtn" x={204} width={196} />
    </Box>

    <ShelfNiches var="niches" />
    <Shelf var="giftList">
      <Choice>
        <Image var="moneyIcon" skin="Common/token_diamond_b.png" x={42} y={153} width={30} height={30} />
        <GoldText var="numTxt" x={76} y={153} width={84} height={30} valign="middle" fontSize={22} />
      </Choice>
    </Shelf>
    <Shelf var="bagList" visible={false}>
      <Choice>
        <GoldText var="numTxt" {...line} y={156} fontSize={20} />
      </Choice>
    </Shelf>
    <Box var="bagTips" x={160} y={170} visible={false}>
      <Image skin="LiveGift/emptyBag.png" x={70} width={260} height={240} />
      <LightNote text="背包里还没有礼物" y={256} width={400} align="center" fontSize={26} />
    </Box>
    <Box var="pagePointView" y={499} />

    <Box var="giveInputContainer" y={536}>
      <Piece kind="line" x={60} y={-14} width={600} alpha={0.25} />
      <LightNote var="sumTxt" text="长按看详情" x={18} height={78} valign="middle" fontSize={20} />
      <DropDown var="selectSumView" x={302} y={11} rowHeight={44} up />
      <Box var="inputView" x={172} y={11} visible={false}>
        <Input var="inputTxt" width={310} fontSize={22} allow="0-9" maxLength={4} />
      </Box>
      <Box x={498} scaleX={sendScale} scaleY={sendScale}>
        <Button var="giveBtn" skin="LiveGift/send.png" {...send}>
          <Image skin="LiveGift/send_combo.png" {...send}>
            <Image var="giveBtnMask" skin="Common/mask.png" renderType="mask" anchorX={1} {...send} />
          </Image>
        </Button>
      </Box>
      <Caption
        var="giveBtnTxt"
        text="赠送"
        x={498}
        width={send.width * sendScale}
        height={72}
        align="center"
        valign="middle"
        fontSize={32}
        strokeColor={rim('rose')}
      />
    </Box>
  </Sheet>
);
