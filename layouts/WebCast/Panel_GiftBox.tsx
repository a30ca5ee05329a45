/*
 * Lays out the gift box popup: a chest over a dark frame, a storage bar, a grid of three columns
 * of gifts and a button to collect them. The grid, a gain text and an empty notice share one
 * paper, and the last two start unseen.
 */
import {
  Bar,
  Box,
  Caption,
  DarkPaper,
  Frame,
  GainButton,
  GoldText,
  giftCell,
  Image,
  LightNote,
  LightText,
  Mask,
  Niches,
  Piece,
  RoundButton,
  Rows,
  rim,
  Skeleton,
  View,
} from '../kit';

/**
 * Three cells with gaps of 8 make 3 × 184 + 2 × 8 = 568, the width of the list. The height comes
 * from the kit's gift cell and changes with it.
 */
const cell = { width: 184, height: giftCell.height };
/**
 * "as const" keeps align a literal instead of a plain string.
 */
const line = { width: cell.width, align: 'center' } as const;

/**
 * gainTxt starts at alpha 0 and comes after the list, so it appears over the gifts once it is
 * faded in. Its middle anchor keeps it in place if it is scaled.
 */
export default (
  <View width={720} height={1280}>
    <Mask alpha={0.7} />
    <Frame x={30} y={400} width={660} height={740}>
      <Piece kind="popup_dark" width={660} height={740} />
      <Skeleton var="chest" url="res/DragonBones/LiveGift/chest.sk" x={330} y={-90} />
      <Piece kind="ribbon_rose" x={140} y={-6} width={380} height={76} />
      <Caption
        text="礼物箱"
        x={200}
        width={260}
        height={52}
        align="center"
        valign="middle"
        fontSize={32}
        strokeColor={rim('rose')}
      />
      <RoundButton var="btnClose" x={608} y={-18} />
      <Bar var="storageBar" textVar="giftNumTxt" back="money" x={40} y={88} width={580} height={36} />
      <DarkPaper x={30} y={142} width={600} height={456}>
        <Niches var="niches" x={16} y={16} columns={3} cell={cell} />
        <Rows var="giftList" x={16} y={16} width={568} height={424} repeatX={3} spaceX={8} spaceY={8}>
          <Box {...cell}>
            <Image skin="LiveGift/niche.png" {...cell} />
            <Image var="iconImg" x={36} y={10} width={112} height={112} />
            <LightText var="nameTxt" {...line} y={124} bold />
            <GoldText var="numTxt" {...line} y={156} fontSize={20} />
          </Box>
        </Rows>
        <Caption
          var="gainTxt"
          x={300}
          y={210}
          fontSize={60}
          stroke={9}
          color="#ffe27a"
          strokeColor="#a3450a"
          anchorX={0.5}
          anchorY={0.5}
          alpha={0}
        />
        <Box var="noGiftImg" y={70} visible={false}>
          <Image skin="LiveGift/emptyBag.png" x={170} width={260} height={240} />
          <LightNote text="还没有礼物，观众正在赶来的路上" y={260} width={600} align="center" fontSize={24} />
        </Box>
      </DarkPaper>
      <GainButton var="getGiftBtn" label="收取礼物" x={180} y={618} width={300} height={84} />
    </Frame>
  </View>
);
