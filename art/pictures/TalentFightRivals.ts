/*
 * Pairs two path patterns with drawers that take the id, building flat picture and skeleton from
 * the same challenger(id).
 */
import { pictures } from '../declare';
import { fullFigure } from '../figures/figure';
import { challenger } from '../people';
import { figureSkeleton, heights } from '../skeletons/figure';

export default pictures({
  'res/Image/prestige_npc/image_#.png': id => fullFigure(challenger(id), false),
  'res/DragonBones/prestige_npc/animation_#.sk': id => figureSkeleton(challenger(id), heights.fight, 1.5),
});
