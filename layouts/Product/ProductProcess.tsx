/*
 * Provides the pieces that show production at work: a heap of up to five boxes, a title with a
 * progress bar and product icon, and a bubble for an order. The heap's icons and the bubble start
 * hidden.
 */
import { frames } from '../../art/pictures/Products/sizes';
import { spot } from '../../src/Modules/Products/yardPlan';
import { Box, Image, Piece, View } from '../kit';
import { BuildingTitle, moved } from '../kit/yard';

/** Four on the ground from the back to the front, and one on top. */
const heap = [spot(-10, -10), spot(10, -10), spot(-10, 10), spot(10, 10), spot(0, 0, 17)];

/**
 * The icons are drawn in heap order, so nearer boxes cover farther ones and the fifth, raised by
 * 17, covers the rest. The progress bar starts 8 wide on a background of 112.
 */
export default (
  <View width={720} height={1280}>
    <Box name="materialHeap">
      {heap.map(({ x, y }, i) => (
        <Image name={`icon${i + 1}`} {...moved(frames.box, x, y)} visible={false} />
      ))}
    </Box>
    <BuildingTitle name="buildingTitle2" width={112}>
      <Piece name="img_progressBg" kind="name_plate" y={35} width={112} height={16}>
        <Piece name="img_progressBar" kind="bar_mint" width={8} height={16} />
      </Piece>
      <Image name="img_production" x={114} y={6} width={46} height={46} />
    </BuildingTitle>
    <Box name="orderPop" width={84} height={76} visible={false}>
      <Piece kind="bubble" sizeGrid="" x={-10} width={104} height={78} />
      <Image name="icon" x={19} y={10} width={46} height={46} />
    </Box>
  </View>
);
