/** What the layouts of the factory yard share. */
import { door, hall } from '../../art/pictures/Products/sizes';
import { type Spot, spot } from '../../src/Modules/Products/yardPlan';
import { Box, type BoxProps, Image } from './engine';
import { Piece } from './pieces';
import { Caption } from './texts';

export const moved = <T extends Spot>(what: T, x: number, y: number): T => ({ ...what, x: what.x + x, y: what.y + y });

const leaf = door.width / 2;

/** For `OpenDoorAni`: in the front wall of a hall, from the middle of its lot. */
export function SlidingDoor({ at, ...box }: BoxProps & { at: number }) {
  const along = (by: number) => spot(at + by, hall.front, door.height);
  return (
    <Box name="box_Door" {...box}>
      <Image name="left_door" skin="Product/door.png" {...along(0)} />
      <Image name="right_door" skin="Product/door.png" {...along(leaf)} />
      <Box name="left_close" {...along(0)} />
      <Box name="right_close" {...along(leaf)} />
      <Box name="left_open" {...along(-15)} />
      <Box name="right_open" {...along(leaf + 15)} />
    </Box>
  );
}

/** For `BuildingTitleCom`. */
export const BuildingTitle = ({ width = 104, children, ...box }: BoxProps) => (
  <Box width={width} height={32} {...box}>
    <Piece kind="name_plate" width={width} height={32} alpha={0.88} />
    <Image skin="Product/level.png" x={-4} y={-2} />
    <Caption
      name="txt_buildLevel"
      x={-2}
      width={32}
      height={32}
      fontSize={20}
      strokeColor="#8a5200"
      align="center"
      valign="middle"
    />
    <Caption
      name="txt_buildName"
      x={30}
      width={width - 36}
      height={32}
      fontSize={20}
      stroke={0}
      align="center"
      valign="middle"
    />
    <Piece name="img_upgrade" kind="up" x={width - 8} y={-6} width={30} height={30} anchorX={0.5} anchorY={0.5} />
    {children}
  </Box>
);
