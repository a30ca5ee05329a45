/*
 * Holds two vehicles, a forklift with a small load bar above it and an order truck, both placed
 * from the frames of their pictures.
 */
import { frames } from '../../art/pictures/Products/sizes';
import { Box, Image, Piece, View } from '../kit';

/**
 * The forklift's box keeps its own origin: a frame x of -20 becomes a pivot of 20, which draws the
 * picture from -20. The truck's box has the picture's size, so the frame's offset is undone
 * instead.
 */
const { forklift, truck } = frames;

export default (
  <View width={720} height={1280}>
    <Box name="carBox">
      <Image name="icon" skin="ProductCar/chache00_2.png" y={forklift.y} pivotX={-forklift.x} />
      <Piece name="loadProcess" kind="name_plate" x={-26} y={-76} width={52} height={10}>
        <Piece name="processBar" kind="bar_mint" width={52} height={10} />
      </Piece>
    </Box>
    <Box name="orderCarBox" y={200} width={truck.width} height={truck.height}>
      <Image name="icon" skin="ProductCar/dingdankong_5_00000.png" x={-truck.x} y={-truck.y} />
    </Box>
  </View>
);
