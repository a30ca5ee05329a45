import { Box, Image, RichText } from './engine';
import { Piece } from './pieces';
import { Caption, Text } from './texts';

interface LevelProps {
  box: string;
  level: string;
  rights: string;
  x: number;
}
/** A VIP level, and what it allows. */
const Level = ({ box, level, rights, x }: LevelProps) => (
  <Box var={box} x={x} width={210} height={130}>
    <Piece kind="card_gold" width={210} height={80} />
    <Piece kind="vip" x={28} y={18} />
    <Caption var={level} x={118} height={80} valign="middle" fontSize={36} color="#b5640a" strokeColor="#ffffff" />
    <Text var={rights} x={105} y={92} anchorX={0.5} width={260} align="center" fontSize={20} />
  </Box>
);

/** For `showVipLevels`: a question about a purchase over two VIP levels, 592 × 316. */
export const VipOffer = () => (
  <Box>
    <Piece kind="card_jewel" x={16} y={10} width={560} height={150} />
    <Piece kind="sheen_3" x={22} y={16} width={548} height={120} />
    <RichText
      var="txt_content"
      x={28}
      y={10}
      width={536}
      height={150}
      color="#ffffff"
      fontSize={26}
      align="center"
      valign="middle"
      leading={10}
      wordWrap
    />
    <Box x={-64} y={186} width={720} height={130}>
      <Level box="box_curVip" level="curVipTxt" rights="txt_curVip" x={112} />
      <Image var="img_arrow" skin="Common/btn_right.png" x={332} y={10} width={56} height={60} />
      <Level box="box_nextVip" level="nextVipTxt" rights="txt_nextVip" x={398} />
    </Box>
  </Box>
);
