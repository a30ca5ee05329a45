/*
 * Ties the path of each upkeep picture to the function that draws it and hands the whole set to
 * pictures. Single pictures stand in one table, families whose paths differ by a number go through
 * numbered, and two short effects are built as films. The drawing itself is done in the four
 * imported modules; where a drawing needs arguments, an arrow supplies them when the entry is
 * called. A path changed here must also change wherever the picture is loaded.
 */
import { numbered, pictures } from '../declare';
import { both, burst, type Effect, film, sky, sparkling } from '../films';
import * as laboratory from './EquipmentUpkeep/laboratory';
import * as refinery from './EquipmentUpkeep/refinery';
import * as slots from './EquipmentUpkeep/slots';
import * as workshop from './EquipmentUpkeep/workshop';

/**
 * The order is the numbering of the emblem files: kind 1 takes the workshop's, kind 2 a chip of
 * type 1 and level 4, kind 3 the refinery's.
 */
const emblems = [workshop.emblem, () => laboratory.chip(1, 4), refinery.emblem];
/**
 * Hands the effect a smaller width and height but the same time, so the film keeps its own size:
 * 126 with a part of 0.7 becomes 88.2 for the burst.
 */
const smaller =
  (effect: Effect, part: number): Effect =>
  (t, w, h) =>
    effect(t, w * part, h * part);

/**
 * A chip's id is split by arithmetic: 305 gives type 3 and level 5, and 1203 gives type 2 and
 * level 3, since the thousands are dropped. Lead files count from 1 but sockets from 0, hence slot
 * - 1.
 */
export default pictures(
  {
    'EquipmentIcon/socket.png': slots.socket,
    'EquipmentIcon/chosen.png': slots.chosen,
    'EquipmentIcon/levelPlate.png': slots.levelPlate,
    'EquipmentIcon/noPart.png': slots.noPart,
    'EquipmentIcon/chevrons.png': slots.chevrons,
    'Upkeep/namePlate.png': slots.namePlate,
    'Upkeep/console_sky.png': () => slots.pane('#6fd0ff', '#101a4f'),
    'Upkeep/console_gold.png': () => slots.pane('#ffc94d', '#240a38'),
    'Upkeep/flare.png': () => refinery.flare('#ffe184'),

    'res/Image/Upkeep/workshop.jpg': workshop.workshop,
    'res/Image/Upkeep/bench.png': workshop.bench,
    'res/DragonBones/Upkeep/mechanic.sk': workshop.mechanic,
    'res/DragonBones/Upkeep/foam.sk': workshop.foam,
    'res/Image/goods/icon_6.png': workshop.emblem,
    'Upkeep/sprayArm.png': workshop.sprayArm,
    'Upkeep/maintained.png': () => workshop.verdict('保养成功'),

    'res/Image/Upkeep/laboratory.jpg': laboratory.laboratory,
    'res/Image/Equipment/equip_bg.png': laboratory.circuitBoard,
    'res/Image/Equipment/equip_under_loop.png': laboratory.upgradeStage,
    'res/Image/Upkeep/desk.png': laboratory.desk,
    'res/Image/Upkeep/selection.png': laboratory.selection,
    'res/DragonBones/Upkeep/engineer.sk': laboratory.engineer,
    'EquipmentIcon/equip_13.png': laboratory.plus,
    'Upkeep/chipSocket.png': laboratory.socket,
    'Upkeep/textPlate.png': laboratory.textPlate,
    'Upkeep/markBed.png': laboratory.markBed,
    // The type in the hundreds, then the level.
    'res/Image/goods/chip_#.png': id => laboratory.chip(Math.floor(id / 100) % 10, id % 100),

    'res/Image/Upkeep/refinery.jpg': refinery.refinery,
    'res/Image/Upkeep/runes.png': refinery.runes,
    'res/DragonBones/Upkeep/keeper.sk': refinery.keeper,
    'res/Image/goods/icon_1002501.png': refinery.emblem,
    'Upkeep/refined.png': () => workshop.verdict('精炼成功'),
  },
  numbered(8, part => `EquipmentIcon/equip_icon_00${part}.png`, slots.outline),
  numbered(
    6,
    slot => `res/Image/Upkeep/lead_${slot}.png`,
    slot => laboratory.litLead(slot - 1),
  ),
  numbered(
    3,
    kind => `Upkeep/emblem_${kind}.png`,
    kind => emblems[kind - 1](),
  ),
  film('Equipment/spray', 126, 126, both(smaller(burst(sky, 8), 0.7), smaller(workshop.lather, 0.8)), 1),
  film('Equipment/shine', 300, 300, smaller(both(burst(sky), workshop.lather, sparkling('#ffffff', 10)), 0.75), 1),
);
