/*
 * Lists the pictures of the equipment page under their resource paths, mostly by pointing at
 * drawing functions of the modules beside it. Functions are handed over uncalled, while sign and
 * piece are called here with the name of what they show. Families of pictures that differ in a
 * number or a colour come from numbered and each, which take one function for the path and one for
 * the drawing.
 */
import { each, numbered, pictures, piece, sign } from '../declare';
import { down, drawing } from '../drawing';
import { both, burst, film, glowing, gold, violet } from '../films';
import { chip, features } from '../icons';
import { quality } from '../palette';
import * as tryOut from './Equipment/booth';
import { device } from './Equipment/devices';
import * as fittings from './Equipment/fittings';
import { showroom, tabRail } from './Equipment/showroom';
import { emblem as crystals } from './EquipmentUpkeep/refinery';
import { emblem as spray } from './EquipmentUpkeep/workshop';

/**
 * White at the top runs into the tone below, so one shape serves for all four jewels.
 */
const gem = (tone: string) =>
  drawing(
    32,
    32,
    `<path d="M16 3 L28 12 16 29 4 12Z" fill="${down('#ffffff', tone)}" stroke="#fff" stroke-width="2.5" stroke-linejoin="round"/>`,
  );

/**
 * The keys become part of the file names, as in Jewel_tiny_green, so renaming one renames its
 * picture.
 */
const jewels = { green: quality[1], blue: quality[2], purple: quality[3], golden: quality[4] };

/**
 * For the devices, id 304 splits into part 3 and stage 4. The hundreds must be 1 to 8 and the rest
 * at least 1, as device looks both up by position.
 */
export default pictures(
  {
    'res/Image/Background/equip_bg_01.png': showroom,
    'res/Image/Equipment/tabRail.png': tabRail,
    'res/Image/Equipment/beam.png': fittings.beam,
    'res/Image/Equipment/desk.png': fittings.desk,
    'res/Image/Equipment/showcase.png': fittings.showcase,
    'res/Image/Equipment/emptyCase.png': fittings.emptyCase,
    'res/Image/Equipment/booth.png': tryOut.booth,
    'res/DragonBones/Equipment/technician.sk': tryOut.technician,
    'Equipment/velvet.png': fittings.velvet,
    // The part in the hundreds, then the stage.
    'res/Image/goods/device_#.png': id => device(Math.floor(id / 100), id % 100),
    'EquipmentIcon/wornSocket.png': fittings.socket,
    'Equipment/halo.png': fittings.halo,
    'EquipmentIcon/maintain.png': spray,
    'EquipmentIcon/chips.png': () => chip(1),
    'EquipmentIcon/refine.png': crystals,
    'EquipmentIcon/suit.png': sign('crown'),
    'EquipmentIcon/recycle.png': sign('recycling-symbol'),
    'EquipmentIcon/bag.png': sign(features.Package),
    'Equipment/Jewel.png': sign('pink-gem'),
    'Equipment/equip_btn_01.png': piece('segment_on'),
    'Equipment/equip_btn_01_1.png': piece('segment_off'),
  },
  numbered(5, color => `Equipment/pz_${color}.png`, fittings.tipHead),
  numbered(6, color => `Equipment/light_${color}.png`, fittings.qualityLight),
  each(
    Object.entries(jewels),
    ([name]) => `Equipment/Jewel_tiny_${name}.png`,
    ([, tone]) => gem(tone),
  ),
  film('Equipment/compose', 256, 256, both(glowing(violet), burst(gold))),
);
