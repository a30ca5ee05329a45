import { Box, Caption, Image, View } from '../kit';
import { SmallRoom } from '../kit/dresses';

/** Numbers that fly across the shows. */
const numbers = [
  { name: 'greatScoreBox', sign: 'WebCastActivity/heart.png', color: '#ffe14d', strokeColor: '#d4237a' },
  { name: 'badScoreBox', sign: 'WebCastActivity/bomb.png', color: '#ffffff', strokeColor: '#b3123f' },
  { name: 'goldBox', sign: 'Common/token_goldcoin.png', color: '#ffe14d', strokeColor: '#8a4a00' },
  { name: 'expBox', sign: 'WebCast/jiangyan.png', color: '#b8ffd9', strokeColor: '#0c6b4c' },
];

/** Parts that other screens copy. */
export default (
  <View width={720} height={1280}>
    <SmallRoom name="rolePrimpInfo" />
    <Box name="billBoardBox" width={431} height={576}>
      <Box name="billboardLayer" />
      <Image skin="Common/mask.png" width={431} height={576} renderType="mask" />
    </Box>
    {numbers.map(({ name, sign, ...paint }) => (
      <Box name={name} x={320} y={600} mouseEnabled={false} overlaps>
        <Image skin={sign} width={48} height={48} />
        <Caption name="scoreTxt" x={52} height={48} valign="middle" fontSize={40} stroke={7} {...paint} />
      </Box>
    ))}
  </View>
);
