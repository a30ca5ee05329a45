/*
 * Lays out a sheet with two tabs and a ranked list of supporters, and a hidden popup with the
 * details of one of them. The popup is handed to the sheet as its upper layer and shows the
 * person's head, level, popularity and a grid of gifts. The list and the popup reuse some names,
 * such as vipLabel and roleName, so a lookup has to start from the right one.
 */
import {
  Avatar,
  Box,
  Caption,
  DarkPaper,
  Garland,
  GoldText,
  Image,
  LightNote,
  LightText,
  Mask,
  Niches,
  Piece,
  PillTabs,
  Popup,
  RankRow,
  Rows,
  Sheet,
  SmallButton,
} from '../kit';

/**
 * Shared by the popup and the rows; a row sets fontSize after the spread, so its 22 replaces the
 * 24.
 */
const vip = { fontSize: 24, italic: true, color: '#fff3a6', strokeColor: '#a35a00' };
/**
 * Four tiles with gaps of 8 make 4 × 130 + 3 × 8 = 544, the list's width. The niches behind use
 * the same cell and origin so that both grids coincide.
 */
const tile = { width: 130, height: 148 };

const detail = (
  <Box var="contributionDetail" visible={false}>
    <Mask />
    <Popup title="贡献详情" close="btnCloseContribution" width={640} height={620} dark>
      <Piece kind="glow" x={-16} y={-20} width={210} height={210} alpha={0.5} />
      <Avatar pictureVar="imgHead" x={20} y={16} width={136} />
      <Caption var="vipLabel" x={100} y={122} width={64} align="right" {...vip} />
      <LightText var="roleName" x={184} y={20} fontSize={32} bold />
      <LightNote var="roleLv" x={470} y={28} width={100} align="right" fontSize={24} />
      <GoldText var="contributionNum" x={184} y={74} fontSize={26} />
      <LightNote text="人气：" x={184} y={118} fontSize={24} />
      <LightText var="renqiTxt" x={258} y={118} />
      <DarkPaper x={8} y={180} width={576} height={344}>
        <Niches x={16} y={18} cell={tile} />
        <Rows var="giftList" x={16} y={18} width={544} height={308} repeatX={4} spaceX={8} spaceY={8}>
          <Box {...tile}>
            <Image skin="LiveGift/niche.png" {...tile} />
            <Image var="iconImg" x={17} y={8} width={96} height={96} />
            <GoldText var="numTxt" y={110} width={tile.width} align="center" />
          </Box>
        </Rows>
      </DarkPaper>
    </Popup>
  </Box>
);

/**
 * The "empty" box lies over the list's area and starts hidden, to be shown when there are no rows.
 */
export default (
  <Sheet top={380} behind="closeBg" above={detail}>
    <Garland />
    <Image skin="res/Image/LiveGift/supporters.png" x={80} y={-196} width={560} height={260} />
    <PillTabs var="navTab" labels="贡献榜,在线观众" x={130} y={76} width={460} />
    <Rows var="itemList" x={20} y={148} width={680} height={740} spaceY={8}>
      <RankRow place="rankText" medal="rankImg" head="imgHead" width={680}>
        <Caption var="vipLabel" x={-62} y={68} width={56} align="right" {...vip} fontSize={22} />
        <LightText var="roleName" y={18} fontSize={26} bold />
        <LightNote var="roleLv" x={230} y={22} width={100} align="right" fontSize={22} />
        <GoldText var="roleContribution" y={58} fontSize={22} />
        <SmallButton var="roleDetail" tone="sky" label="详情" x={352} y={24} />
      </RankRow>
    </Rows>
    <Box var="empty" y={300} visible={false}>
      <Image skin="Rank/noCup.png" x={260} y={30} width={200} height={200} />
      <LightNote text="还没有人上榜，榜首虚位以待" y={260} width={720} align="center" fontSize={24} />
    </Box>
  </Sheet>
);
