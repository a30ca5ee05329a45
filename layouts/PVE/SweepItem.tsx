import { Box, Caption, Image, List, Text } from '../kit';

const gain = { y: 66, height: 40, valign: 'middle' } as const;

/** What one pass through a stage has brought. */
export default (
  <Box width={642} height={235}>
    <Image var="imgBg1" skin="Common/common2_011.png" sizeGrid="30,30,32,30" x={12} width={618} height={334} />
    <Image skin="Card/py031.png" sizeGrid="21,30,21,30" x={221} y={12} width={200} height={42} />
    <Image skin="Common/token_goldcoin.png" x={364} y={66} width={40} height={40} />
    <Image skin="Common/token_exp.png" x={120} y={66} width={40} height={40} />
    <Text var="textGold" text="99999" {...gain} x={410} width={160} />
    <Text var="textExp" text="99999" {...gain} x={166} width={120} />
    <List var="awardList" x={102} y={126} width={438} height={95} repeatX={4} spaceX={5}>
      <Box name="render" width={91} height={91} />
    </List>
    <Image skin="Common/ty007.png" sizeGrid="10,74,10,74" x={212} y={10} width={190} scaleX={-1} />
    <Image skin="Common/ty007.png" sizeGrid="10,74,10,74" x={430} y={10} width={190} />
    <Caption var="textTimes" text="第一次" x={221} y={12} width={200} height={42} align="center" valign="middle" />
    <Text text="经验：" {...gain} x={46} />
    <Text text="金币：" {...gain} x={290} />
    <Image var="noGetImg" skin="PVENew/pve_whd.png" x={205} y={128} />
  </Box>
);
