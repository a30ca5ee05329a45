import { AwardRow, Box, Image, RichText } from '../kit';

/** What a race asks for, and its awards. */
export default (
  <Box width={546} height={172}>
    <Image skin="Common/common2_006.png" sizeGrid="30,30,32,30" width={546} height={172} />
    <Image skin="Common/common2_016.png" sizeGrid="26,26,26,26" x={12} y={52} width={522} height={108} />
    <Image skin="Common/common2_017.png" sizeGrid="10,74,10,74" x={73} y={6} width={400} />
    <AwardRow var="awardList" x={18} y={60} width={510} cellSize={91} align="center" />
    <RichText
      var="text"
      innerHTML="1231"
      x={73}
      y={6}
      width={400}
      height={46}
      fontSize={22}
      align="center"
      valign="middle"
    />
  </Box>
);
