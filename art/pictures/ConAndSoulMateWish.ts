/*
 * Ties the paths of the wish pictures to the functions that draw them, and adds a film in which a
 * burst of roses and rising hearts play together.
 */
import { pictures, sign } from '../declare';
import { both, burst, film, rise, rose } from '../films';
import { boudoir, easel } from './ConAndSoulMateWish/boudoir';
import { lantern, lanternNight, stall, wishCoin, wishTag } from './ConAndSoulMateWish/lanterns';

/**
 * The drawing functions are handed over uncalled.
 */
export default pictures(
  {
    'res/Image/SoulMate/beauty_bg.jpg': lanternNight,
    'res/Image/Wish/tag.png': wishTag,
    'res/Image/Wish/stall.png': stall,
    'res/Image/Wish/boudoir.jpg': boudoir,
    'res/Image/Wish/easel.png': easel,
    'res/Image/goods/icon_25.png': wishCoin,
    'Wish/lantern.png': lantern,
    'Wish/turn.png': sign('dress'),
  },
  film('SoulMate/hd_qian', 120, 120, both(burst(rose), rise('red-heart', 9))),
);
