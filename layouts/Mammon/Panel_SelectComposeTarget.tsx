/*
 * Lays out the pop-up for choosing what to make: quality tabs above a grid of targets.
 */
import { Box, centredText, Image, List, skin, Text } from '../kit';
import { Inlay, Shrine } from './parts/temple';

/**
 * Three columns take 3 × 130 + 2 × 60 = 510 of the 530. The grid's cells are empty boxes, to be
 * filled from outside the layout.
 */
export default (
  <Shrine title="合成目标" height={680}>
    <List var="qualityList" y={8} width={640} height={56} repeatY={1} spaceX={8} hScrollBarSkin="">
      <Box width={136} height={56} solid>
        <Image name="imgBg" {...skin('segment_off')} width={136} height={56} />
        <Text name="textName" width={136} height={56} bold {...centredText} />
      </Box>
    </List>
    <Inlay y={80} width={640} height={432} />
    <List var="compList" x={65} y={108} width={530} height={392} repeatX={3} spaceX={60} spaceY={24} vScrollBarSkin="">
      <Box width={130} height={172} solid />
    </List>
  </Shrine>
);
