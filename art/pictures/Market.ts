/*
 * Ties the market's picture paths to the functions that draw them. Scenery and furniture come from
 * one module, signs and tags from the other, and each entry hands over a function. Tab icons are
 * added as a numbered series.
 */
import { numbered, pictures, sign } from '../declare';
import * as fittings from './Market/fittings';
import * as street from './Market/street';

/**
 * Drawings with two states are wrapped in arrows to fix their flag. The number is not padded: the
 * tenth tab icon is icon_tabs_0010.png.
 */
export default pictures(
  {
    'res/Image/Market/street.jpg': street.nightMarket,
    'res/DragonBones/Market/trader.sk': street.trader,
    'res/Image/Market/lantern.png': street.lantern,
    'res/Image/Market/market07.png': street.emptyStall,
    'res/Image/Market/crates.png': street.crates,
    'res/Image/Market/canopy.png': street.canopy,

    'res/Image/Market/row.png': () => fittings.row(false),
    'res/Image/Market/rowPicked.png': () => fittings.row(true),
    'res/Image/Market/counter.png': fittings.counter,
    'res/Image/Market/booth.png': fittings.booth,
    'res/Image/Market/shutter.png': fittings.shutter,
    'res/Image/Market/deal.png': fittings.deal,
    'res/Image/Market/strongbox.png': fittings.strongbox,
    'Market/left_tabs_common.png': () => fittings.signboard(false),
    'Market/left_tabs_highlight.png': () => fittings.signboard(true),
    'Market/priceTag.png': fittings.priceTag,
    'Market/mine.png': fittings.ownMark,
    'Market/padlock.png': fittings.padlock,
    'Market/clock.png': fittings.clock,
    'Market/refresh.png': fittings.refresh,
    'Market/crown.png': sign('crown', 40),
  },
  numbered(10, n => `Market/icon_tabs_00${n}.png`, fittings.tabIcon),
);
