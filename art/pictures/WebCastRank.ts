/*
 * Ties the ranking's picture paths to their drawings; the trophies and medals are made in numbered
 * series, where a medal's path adds 47 to its number, so that 1 gives Live48.png.
 */
import { numbered, pictures } from '../declare';
import { placeMedal, trophy } from '../honours';
import { beam, chosen, gala, plaque } from './WebCastRank/gala';
import { keeper, unclaimed } from './WebCastRank/vacancy';

export default pictures(
  {
    'res/Image/WebCast/live_rank_bg.png': gala,
    'res/Image/WebCastRank/plaque.png': plaque,
    'res/Image/WebCastRank/unclaimed.png': unclaimed,
    'res/DragonBones/WebCastRank/keeper.sk': keeper,
    'WebCastRank/beam.png': beam,
    'WebCastRank/chosen.png': chosen,
  },
  numbered(4, n => `WebCastRank/trophy_${n}.png`, trophy),
  numbered(3, n => `WebCast/Live${47 + n}.png`, placeMedal),
);
