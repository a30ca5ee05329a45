import { lettering, numbered, pictures, piece, sign } from '../declare';
import { wordPicture } from '../fonts';
import { badge } from '../icons';
import { kit } from '../kit';
import { medal } from '../ornaments';
import { colour } from '../palette';
import * as insignia from './GrowSys/insignia';
import { fittingRoom, hall, penthouse } from './GrowSys/rooms';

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
    'res/Image/GrowSys/renown_bottom_001.png': piece('panel'),
    'res/Image/GrowSys/renown_ribbon.png': piece('ribbon_rose'),
    'res/Image/GrowSys/title_base.png': piece('title'),
    'res/Image/GrowSys/tscg.png': lettering('提升成功', 'gold'),
  },
  numbered(
    skills.length,
    n => `GrowSys/skill_${n}.png`,
    n => medal(skills[n - 1][0], skills[n - 1][1]),
  ),
  numbered(
    5,
    n => `Renown/emblem_num_0${n}.png`,
    n => wordPicture('一二三四五'[n - 1], 'gold', 34),
  ),
  numbered(
    5,
    n => `Renown/emblem_bottom_0${n}.png`,
    n => badge('★', n + 1, 180),
  ),
  numbered(
    5,
    n => `Renown/emblem_name_bottom_0${n}.png`,
    n => kit[`ribbon_${['grey', 'sky', 'grape', 'gold', 'rose'][n % 5]}`](),
  ),
);
