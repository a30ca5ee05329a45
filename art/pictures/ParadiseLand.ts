/*
 * Lists the pictures of the sea, its islands and its ships for one call of pictures. Besides the
 * fixed paths it goes through the table LuxuryShipModel twice, once per view, and puts each ship
 * in the folder its row names. View 1 hands true to ship and view 2 false. Sea tiles and the films
 * of light, animals and wakes follow as further arguments.
 */
import { tables } from '../../tables';
import { each, numbered, pictures, sign } from '../declare';
import { down, drawing, outlined, rect, text } from '../drawing';
import { film } from '../films';
import { gloss } from '../palette';
import { bossCard, land, restaurant } from './ParadiseLand/lands';
import { breaker, gull, leap, seaTile, sunGlints } from './ParadiseLand/sea';
import { dinghy, ship, wake } from './ParadiseLand/ships';

/**
 * A radius of 15 is half the height of 30, which makes the ends fully round.
 */
const freeMark = () =>
  drawing(
    96,
    32,
    rect(1, 1, 94, 30, down(...gloss.mint), 15, outlined('#ffffff', 2)) +
      text(48, 24, '空闲中', 20, '#ffffff', { rim: '#0c6a4c' }),
  );

export default pictures(
  {
    'ParadiseLand/island_buff.png': restaurant,
    'ParadiseLand/bossCard.png': bossCard,
    'ParadiseLand/free.png': freeMark,
    'ParadiseLand/dish.png': sign('lobster'),
    'ParadiseLand/dinghy.png': dinghy,
    'res/Image/BossIsland/res_#.png': land,
  },
  ...[1, 2].map(view =>
    each(
      tables.LuxuryShipModel,
      ({ dirAtlas }) => `${dirAtlas}/${view}.png`,
      ({ id }) => ship(id, view === 1),
    ),
  ),
  numbered(6, n => `res/Image/ParadiseLand/0${n}.png`, seaTile),
  film('Boss/Sea/light', 256, 400, sunGlints),
  film('Boss/Sea/dolphin', 256, 400, leap),
  film('Boss/Sea/wave', 256, 400, breaker),
  film('Boss/Sea/bird', 256, 400, gull),
  film('Boss/Wake/away', 600, 320, wake(true)),
  film('Boss/Wake/towards', 600, 320, wake(false)),
);
