/*
 * Places the moving parts of a factory in three variants, AniNode1 to AniNode3, which share one
 * origin. The chimneys alone depend on the size; the door, lights, belt and arm repeat unchanged.
 * Ground coordinates pass through spot to become screen positions.
 */
import { belt, chimneys, door, frames, hall } from '../../art/pictures/Products/sizes';
import { spot } from '../../src/Modules/Products/yardPlan';
import { Box, Image, View } from '../kit';
import { moved, SlidingDoor } from '../kit/yard';

/**
 * Takes a distance along the belt at the belt's height. The shift of (-14, -21) is applied after
 * the projection, so it is in screen units.
 */
const onBelt = (v: number) => moved(spot(belt.u, v, belt.height), -14, -21);
/**
 * Both lights sit on the hall's front and differ just in position along it and height.
 */
const lightAt = (u: number, h: number) => moved(spot(u, hall.front, h), -15, -15);

/** The machines of a factory of each size, from the middle of its lot. */
export default (
  <View width={720} height={1280}>
    {[1, 2, 3].map(size => (
      <Box name={`AniNode${size}`}>
        {chimneys(size).map(({ u, v, h }, i) => (
          <Box name={`smokeNode${i + 1}`} {...moved(spot(u, v, h), -20, -92)} />
        ))}
        <SlidingDoor at={door.factory} />
        <Box name="blueLight" {...lightAt(belt.u, 45)} />
        <Box name="redLight" {...lightAt(door.factory + door.width / 2, 54)} />
        <Image skin="Product/conveyor.png" {...frames.conveyor} />
        <Box name="boxStart" {...onBelt(belt.from - 4)} />
        <Box name="boxEnd" {...onBelt(hall.front + 2)} />
        <Box name="arm" {...spot(44, 14)} zOrder={1} />
      </Box>
    ))}
  </View>
);
