/*
 * Declares the pictures and films for the yachts and their marina. Fixed paths and `#` paths stand
 * in one record, while the goods icons are read from two tables, so a new row brings its own icon
 * path. Scenery comes from `marina`, tickets and parts from the supplies, and the films combine a
 * tone with the height of the water.
 */
import { tables } from '../../tables';
import { each, pictures } from '../declare';
import { down, drawing, place } from '../drawing';
import { film, gold } from '../films';
import { gulls } from '../seaside';
import { yacht } from '../yachts';
import * as marina from './LuxuryShip/marina';
import { components, ticket } from './LuxuryShip/supplies';

/**
 * Used for the silver wake and its sparkles, which keeps the two films in one tone.
 */
const silver = '#eaf6ff';

/**
 * Ids in `LuxuryShipComponet` have to be 1 to 4: `components[id - 1]` is called at once and would
 * throw for another id. The helm also appears under a path of its own.
 */
export default pictures(
  {
    'LuxuryShip/ship_title_1.png': () => marina.flag('可激活', down('#ffe98a', '#ffb82e'), '#6b3200'),
    'LuxuryShip/ship_title_2.png': () => marina.flag('未拥有', down('#35508f', '#1c2a5a'), '#ffffff'),
    'LuxuryShip/nameBoard.png': marina.nameBoard,
    'LuxuryShip/gulls.png': gulls,
    'LuxuryShip/pass.png': marina.pass,
    'LuxuryShip/onward.png': marina.onward,
    'LuxuryShip/helm.png': components[0],
    'res/Image/Background/bg50_youting01.jpg': marina.marina,
    'res/Image/LuxuryShip/icon_#.png': id => drawing(160, 90, place(yacht(id), 2, 2, 156)),
    'res/Image/LuxuryShip/img_#.png': id => yacht(id),
  },
  each(
    tables.LuxuryShip,
    ({ itemId }) => `res/Image/goods/icon_${itemId}.png`,
    ({ id }) => ticket(id),
  ),
  each(
    tables.LuxuryShipComponet,
    ({ item }) => `res/Image/goods/icon_${item}.png`,
    ({ id }) => components[id - 1](),
  ),
  // The water lies at the pivot that the carousel gives each film.
  film('Ship/wake_silver', 256, 190, marina.wake(silver, 159), 0.8),
  film('Ship/sparkle_silver', 256, 285, marina.glints(silver, 275), 1),
  film('Ship/wake_gold', 256, 256, marina.wake(gold, 225), 0.8),
  film('Ship/sparkle_gold', 256, 310, marina.glints(gold, 300), 1),
);
