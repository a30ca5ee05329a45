/** The slots of the pages that strengthen a part; `PartSlot` and `PartRack` drive them. */
import { colour, gloss } from '../../../art/palette';
import { Box, type BoxProps, Caption, Image, RedDot } from '../../kit';

type Place = (index: number) => { x: number; y: number };

/** A slot around the middle of its cell. `PartSlot` puts the cell in. */
const slotAround = (x: number, y: number, size: number, part?: number) => {
  const square = (side: number) => ({ x: x - side / 2, y: y - side / 2, width: side, height: side });
  const plate = { x: x - 34, y: y + size / 2 - 9, width: 68, height: 28 };
  return [
    <Image name="defaultBg" skin="EquipmentIcon/socket.png" {...square(size * 0.94)} />,
    <Image
      name="defaultEquipment"
      skin={`EquipmentIcon/${part ? `equip_icon_00${part}` : 'noPart'}.png`}
      {...square(size * 0.66)}
    />,
    <Image name="ImgSelect" skin="EquipmentIcon/chosen.png" {...square(size * 1.28)} visible={false} />,
    <Image name="levelPlate" skin="EquipmentIcon/levelPlate.png" {...plate} visible={false} />,
    <Caption
      name="TxtMaintain"
      {...plate}
      align="center"
      valign="middle"
      fontSize={20}
      color={gloss.gold[0]}
      strokeColor={colour.night}
      stroke={2}
      overlaps
    />,
    <Image name="suitLevel" x={x + size / 2 - 38} y={y + size / 2 - 48} width={36} height={36} visible={false} />,
    <RedDot name="img_redPoint" x={x + size / 2 - 20} y={y - size / 2 - 8} />,
  ];
};

/** Four down each side of the stage; they end at y 752. */
const flanks: Place = i => ({ x: i < 4 ? 22 : 594, y: 208 + (i % 4) * 136 });

/** The eight parts, 104 × 132 each, by the names "1" to "8". */
export const PartSlots = ({ place = flanks, ...box }: BoxProps & { place?: Place }) => (
  <Box var="EquipSlots" {...box}>
    {[1, 2, 3, 4, 5, 6, 7, 8].map((part, i) => (
      <Box name={`${part}`} {...place(i)} width={104} height={132}>
        {slotAround(52, 60.5, 104, part)}
        <Box name="Click" width={104} height={132} />
      </Box>
    ))}
  </Box>
);

/** The chosen part on the workbench, placed by the middle of its cell, which is 130 wide at scale 1. */
export const LargeSlot = ({ scale = 1.5, ...box }: BoxProps & { scale?: number }) => (
  <Box var="SelectEquip" width={134} height={162} pivotX={67} pivotY={77} scaleX={scale} scaleY={scale} {...box}>
    {slotAround(67, 77, 130)}
  </Box>
);
