/*
 * Pairs part pictures with their drawers; the fixed 00 before the part number suits the single
 * digits up to 8.
 */
import { numbered, pictures } from '../declare';
import * as slots from './Upkeep/slots';

export default pictures(
  {
    'EquipmentIcon/socket.png': slots.socket,
    'EquipmentIcon/chosen.png': slots.chosen,
    'EquipmentIcon/levelPlate.png': slots.levelPlate,
    'EquipmentIcon/noPart.png': slots.noPart,
  },
  numbered(8, part => `EquipmentIcon/equip_icon_00${part}.png`, slots.outline),
);
