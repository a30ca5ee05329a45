/*
 * Draws one entry in the list of sweep results: the number of the pass, experience and gold, then
 * the items won. noGetImg lies across the awards' heading, so the two are alternatives. The root
 * is 235 high, while the award list reaches 214 + 95 = 309, so the root's height does not take in
 * the whole list.
 */
import { Box, Caption, Image, List, Piece, Text } from '../kit';

/**
 * amount is not a number but the var name under which the text is filled in. The two cards stand
 * 14 apart: 38 + 276 = 314, and the next begins at 328.
 */
const Gain = ({ x, caption, icon, amount }: { x: number; caption: string; icon: string; amount: string }) => (
  <Box x={x} y={76} width={276} height={84}>
    <Piece kind="card_mist" width={276} height={84} />
    <Image skin={icon} x={14} y={13} width={56} height={56} />
    <Text text={caption} x={78} height={80} valign="middle" />
    <Text var={amount} x={148} width={120} height={80} valign="middle" fontSize={28} bold />
  </Box>
);

/** What one pass through a stage has brought. */
export default (
  <Box width={642} height={235}>
    <Image var="imgBg1" skin="Common/common2_011.png" sizeGrid="30,30,32,30" x={12} width={618} height={334} />
    <Piece kind="title" x={111} y={16} width={420} height={46} />
    <Piece kind="pill_night" x={241} y={16} width={160} height={46} />
    <Caption var="textTimes" x={241} y={16} width={160} height={46} align="center" valign="middle" />
    <Gain x={38} caption="经验：" icon="Common/token_exp.png" amount="textExp" />
    <Gain x={328} caption="金币：" icon="Common/token_goldcoin.png" amount="textGold" />
    <Box var="awardTitle" x={44} y={176}>
      <Text text="获得物品" fontSize={22} bold />
      <Image skin="PVENew/sweptStamp.png" x={432} y={4} />
    </Box>
    <List var="awardList" x={40} y={214} width={438} height={95} repeatX={4} spaceX={5}>
      <Box width={91} height={91} />
    </List>
    <Image var="noGetImg" skin="PVENew/pve_whd.png" x={171} y={174} />
  </Box>
);
