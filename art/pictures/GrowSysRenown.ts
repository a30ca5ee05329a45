/*
 * Maps the file names of the renown, training and talent screens to the functions that draw them.
 * Most pictures have one name and one function; stars, emblems and name ribbons come in numbered
 * series whose number is handed to the drawing. The emblem series is as long as the prestige table
 * demands: 21 rows give 20 / 5 = 4 tiers, 22 rows give 5.
 */
import { tables } from '../../tables';
import { each, lettering, numbered, pictures } from '../declare';
import { medal } from '../ornaments';
import { quality } from '../palette';
import { wingedBand } from './GrowSys/insignia';
import * as renown from './GrowSys/renown';
import * as training from './GrowSys/training';

/** The first rank has no emblem of its own; then five share one. */
const tiers = Math.ceil((tables.prestige.length - 1) / 5);

/** By the entries of `Strengthen`, from the fifth row on. */
const advice = [
  'sparkling-heart',
  'racing-car',
  'microphone',
  'military-medal',
  'clapper-board',
  'office-building',
  'handshake',
  'graduation-cap',
  'headphone',
  'wrench',
  'gem-stone',
  'floppy-disk',
];

/**
 * Advice entries are counted from 0 but named from 5, so the twelve end at `entry_16`. Their
 * medals use qualities 1 to 6 and then start again; index 0 is left out. A new thing belongs at
 * the end of the list, or the later names shift.
 */
export default pictures(
  {
    'Renown/badge.png': renown.badge,
    'Renown/onward.png': renown.onward,
    'res/Image/GrowSys/renown_bottom_001.png': renown.banner,
    'res/Image/GrowSys/renown_ribbon.png': renown.grandRibbon,
    'res/Image/GrowSys/renown_wreath.png': renown.wreath,
    'res/Image/GrowSys/tscg.png': lettering('提升成功', 'gold'),

    'res/Image/Strengthen/studio.jpg': training.studio,
    'res/DragonBones/Strengthen/coach.sk': training.coach,
    'Strengthen/row.png': training.row,

    'res/Image/Talent/sky.jpg': training.sky,
    'Talent/setting.png': training.setting,
    'Talent/plate.png': training.plate,
    'Talent/point.png': training.point,
    'Talent/mastered.png': () => wingedBand('已满级', 'gold', 'glowing-star'),
  },
  numbered(5, n => `Renown/emblem_num_0${n}.png`, renown.stars),
  numbered(tiers, n => `Renown/emblem_bottom_0${n}.png`, renown.emblem),
  numbered(tiers, n => `Renown/emblem_name_bottom_0${n}.png`, renown.nameRibbon),
  each(
    [...advice.entries()],
    ([i]) => `Strengthen/entry_${i + 5}.png`,
    ([i, thing]) => medal(thing, quality[1 + (i % 6)]),
  ),
);
