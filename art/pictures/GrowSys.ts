/*
 * Collects the pictures of the growth pages: insignia, rooms, and a numbered set of skill medals.
 * Most entries pass on a drawing function as it is; the winged band is wrapped because it needs
 * its words, style and icon.
 */
import { numbered, pictures, piece, sign } from '../declare';
import { medal } from '../ornaments';
import { colour } from '../palette';
import * as insignia from './GrowSys/insignia';
import { fittingRoom, hall, penthouse } from './GrowSys/rooms';

/**
 * The position is the number in the file name: the heart is skill_1 and the money bag skill_7. Add
 * new skills at the end, or the later medals change their names.
 */
const skills = [
  ['sparkling-heart', colour.rose],
  ['microphone', colour.sky],
  ['clapper-board', colour.gold],
  ['handshake', colour.mint],
  ['chart-increasing', colour.grape],
  ['megaphone', colour.sky],
  ['money-bag', colour.gold],
];

export default pictures(
  {
    'GrowSys/fullStars.png': () => insignia.wingedBand('已满星', 'gold', 'glowing-star'),
    'GrowSys/glitter.png': insignia.glitter,
    'GrowSys/hanger.png': insignia.hanger,
    'GrowSys/plaque.png': insignia.plaque,
    'GrowSys/plaqueWorn.png': insignia.plaqueWorn,
    'GrowSys/rail.png': insignia.rail,
    'GrowSys/stripe.png': insignia.stripe,
    'GrowSys/titles.png': sign('military-medal'),
    'res/DragonBones/GrowSys/presenter.sk': insignia.presenter,
    'res/Image/Background/bg50.jpg': fittingRoom,
    'res/Image/Background/player_07.png': penthouse,
    'res/Image/GrowSys/hall.jpg': hall,
    'res/Image/GrowSys/title_base.png': piece('title'),
  },
  numbered(
    skills.length,
    n => `GrowSys/skill_${n}.png`,
    n => medal(skills[n - 1][0], skills[n - 1][1]),
  ),
);
