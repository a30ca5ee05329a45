/*
 * Sets a rich text on a jewelled card above two VIP cards with an arrow between them. `VipOffer`
 * draws both through `Level` and gives each its own set of names, by which the screen can reach
 * the parts.
 */
import { Box, Image, RichText } from './engine';
import { Piece } from './pieces';
import { Caption, Text } from './texts';

/**
 * The four strings become `var` names in one layout, so they must differ between the two cards.
 */
interface LevelProps {
  box: string;
  card: string;
  level: string;
  rights: string;
  /**
   * Counted within a row that itself starts at -64: 96 and 394 land at 32 and 330, which centres
   * the pair on 592 and leaves 6 on each side of the arrow.
   */
  x: number;
}
/** The card of a VIP level, and what it allows. */
const Level = ({ box, card, level, rights, x }: LevelProps) => (
  <Box var={box} x={x} width={230} height={178}>
    <Image var={card} width={230} height={150} />
    <Caption var={level} x={128} y={100} width={84} align="right" fontSize={30} color="#fff6c9" strokeColor="#7a3d00" />
    <Text var={rights} x={115} y={150} anchorX={0.5} width={280} align="center" fontSize={22} bold />
  </Box>
);

/** For `showVipLevels`: a question about a purchase over two VIP levels, 592 × 328. */
export const VipOffer = () => (
  <Box>
    <Piece kind="card_jewel" x={16} y={4} width={560} height={128} />
    <Piece kind="sheen_3" x={22} y={10} width={548} height={100} />
    <RichText
      var="txt_content"
      x={28}
      y={4}
      width={536}
      height={128}
      color="#ffffff"
      fontSize={26}
      align="center"
      valign="middle"
      leading={10}
      wordWrap
    />
    <Box x={-64} y={140} width={720} height={178}>
      <Level box="box_curVip" card="curVipCard" level="curVipTxt" rights="txt_curVip" x={96} />
      <Image var="img_arrow" skin="Common/btn_right.png" x={332} y={46} width={56} height={60} />
      <Level box="box_nextVip" card="nextVipCard" level="nextVipTxt" rights="txt_nextVip" x={394} />
    </Box>
  </Box>
);
