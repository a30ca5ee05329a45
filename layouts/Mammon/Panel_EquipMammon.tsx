/*
 * Lays out the treasury: a god with five settings around him, and below them a grid of spare
 * treasures with three filters. The settings and the filters get numbered vars from their place in
 * the arrays, so a change of order changes which one a number means.
 */
import { Box, DropDown, GainButton, Image, List, Piece } from '../kit';
import { EmptySign, Gilded, Inlay, Level, position, Setting, Shrine } from './parts/temple';

/**
 * Centres of the settings, clockwise from the top and mirrored about `x` 320: 540 and 100 both lie
 * 220 away.
 */
const places = [
  [320, 62],
  [540, 170],
  [510, 340],
  [130, 340],
  [100, 170],
];

/**
 * The filters stand at 0, 217 and 434, and the last ends at 640. They come after the grid, so they
 * are drawn over it.
 */
export default (
  <Shrine title="财神宝库" height={1180}>
    <Image skin="res/Image/Mammon/alcove.png" y={40} width={640} height={400} />
    <Image var="imgBase" x={195} y={346} width={250} height={83} />
    <Image var="imgIcon" x={205} y={124} width={230} height={253} />
    <Image var="imgName" x={172} y={-6} width={48} height={150} />
    {places.map(([x, y], i) => (
      <Setting var={`componentBox${i}`} x={x} y={y} size={108}>
        {position()}
        <Gilded name="textHint" y={90} width={130} align="center" fontSize={26} stroke={5} />
        <Piece kind="frame_select" name="imgSelected" x={-12} y={-13} width={154} height={154} />
      </Setting>
    ))}
    <Inlay y={504} width={640} height={424} />
    <List
      var="componentList"
      x={22}
      y={516}
      width={600}
      height={400}
      repeatX={5}
      spaceX={19}
      spaceY={10}
      vScrollBarSkin=""
    >
      <Box width={104} height={104} solid>
        <Level x={30} y={70} width={64} />
        <Piece kind="up" name="imgUp" x={2} y={64} width={36} height={36} />
      </Box>
    </List>
    <EmptySign text="这里还没有闲置的宝物" y={620} />
    <GainButton var="btnGetComps" label="获取宝物" x={195} y={942} width={250} />
    {[7, 4, 6].map((rows, i) => (
      <DropDown var={`filterBox${i}`} x={217 * i} y={438} width={206} rows={rows} />
    ))}
  </Shrine>
);
