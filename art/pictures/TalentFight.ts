import { pictures } from '../declare';
import { head } from '../figures/figure';
import { banner, medal } from '../ornaments';
import { quality } from '../palette';
import { challenger } from '../people';
import { nameOf } from '../rows';
import { figureSkeleton, heights } from '../skeletons/figure';

const talents = [
  '',
  'microphone',
  'brain',
  'high-voltage',
  'handshake',
  'money-with-wings',
  'flexed-biceps',
  'glowing-star',
];

const clubs = ['', 'hot-beverage', 'video-game', 'guitar', 'dress', 'cocktail-glass', 'performing-arts'];

const clubPlaces = ['', 'cafe', 'darkStudio', 'night', 'showroom', 'ballroom', 'stage'];

export default pictures({
  'res/Image/Talent/img_#.png': id => medal(talents[id] ?? 'star', quality[1 + (id % 6)], 110),
  'res/Image/talent_fight/bgRes_#.png': id =>
    banner(clubPlaces[id] ?? 'stage', [clubs[id] ?? 'star'], 640, 220, nameOf('talent_fight', id)),
  'res/Image/talent_fight/headIcon_#.png': id => head(challenger(20 + id), 112),
  'res/DragonBones/talent_fight/skRes_#.sk': id => figureSkeleton(challenger(20 + id), heights.fight),
});
