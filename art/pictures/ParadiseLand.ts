import { tables } from '../../tables';
import { each, numbered, pictures, sign } from '../declare';
import { drawing, place } from '../drawing';
import { iconPicture } from '../icons';
import { scene } from '../scenes';
import { yacht } from '../yachts';

/** A ship on the island's sea, heading up or down to the right; without a ship it is a float. */
const sailing = (id: number, away: boolean) => {
  if (!id) return iconPicture('ring-buoy', 200);
  const ship = place(yacht(id), 15, 26, 330);
  return drawing(360, 230, `<g transform="rotate(${away ? -9 : 9} 180 115)">${ship}</g>`);
};

export default pictures(
  {
    'ParadiseLand/island_buff.png': sign('coconut'),
  },
  each(
    tables.LuxuryShipModel,
    ship => `${ship.dirAtlas}/1.png`,
    ({ id }) => sailing(id, true),
  ),
  each(
    tables.LuxuryShipModel,
    ship => `${ship.dirAtlas}/2.png`,
    ({ id }) => sailing(id, false),
  ),
  numbered(
    6,
    n => `res/Image/ParadiseLand/0${n}.png`,
    n => scene('sea', `ParadiseLand/0${n}`),
  ),
);
