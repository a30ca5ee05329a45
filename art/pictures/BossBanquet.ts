/*
 * Ties the paths of the banquet pictures to the functions that draw them, and exports the table
 * for the picture builder. Drawers that need no argument are passed as they are, while arrows fill
 * in a state or a colour for those that share one drawer, such as a tab on and off. The path with
 * a # hands its number to its function, which picks an island or a venue by it. Guests and gifts
 * are made from the list of tones, one picture of each kind per tone.
 */
import { each, pictures, sign } from '../declare';
import { gloss } from '../palette';
import { gulls } from '../seaside';
import * as harbour from './BossBanquet/harbour';
import { island } from './BossBanquet/islands';
import * as pieces from './BossBanquet/pieces';
import { riverBoat, riverfront } from './BossBanquet/riverfront';
import { venue } from './BossBanquet/venues';

/**
 * Ids from 500 to 599 are islands, and their last two digits are the island's number, counted from
 * 1: 503 draws island 3.
 */
const isIsland = (banquetId: number) => Math.floor(banquetId / 100) === 5;
/**
 * Constant, so that the names keep their literal types as keys of the gloss table. A tone added
 * here adds both a guest and a gift.
 */
const tones = ['rose', 'sky', 'gold'] as const;

export default pictures(
  {
    'res/Image/Boss/banquet_bg.jpg': harbour.harbour,
    'res/Image/Boss/banquet_005.png': harbour.drive,
    'res/Image/Boss/island_001.png': harbour.jetty,
    'res/Image/Boss/banquet_new_001.png': pieces.counter,
    'res/Image/Banquet/riverfront.jpg': riverfront,
    'res/Image/Banquet/guide.png': pieces.guide,
    'res/Image/Banquet/hostess.png': pieces.hostess,
    'res/Image/Banquet/emptyBerth.png': harbour.emptyBerth,
    'res/Image/Banquet/emptyTable.png': harbour.emptyTable,
    'res/Image/Banquet/invitation.png': pieces.invitation,
    'res/Image/BanquetInfo/sight_#.png': id => (isIsland(id) ? island(id % 100) : venue(id)),

    'Boss/banquet_new_004.png': () => pieces.heart(false),
    'Boss/banquet_new_005.png': () => pieces.heart(true),
    'Boss/banquet_new_007.png': () => pieces.headBack('#b79bff'),
    'Boss/banquet_new_008.png': () => pieces.headBack('#ffb82e'),

    'Banquet/liner.png': harbour.liner,
    'Banquet/riverBoat.png': riverBoat,
    'Banquet/tab_on.png': () => pieces.banquetTab(true),
    'Banquet/tab_off.png': () => pieces.banquetTab(false),
    'Banquet/sign_on.png': () => pieces.signboard(true),
    'Banquet/sign_off.png': () => pieces.signboard(false),
    'Banquet/speech.png': pieces.speech,
    'Banquet/gulls.png': gulls,
    'Banquet/divider.png': pieces.divider,
    'Banquet/flourish.png': pieces.flourish,
    'Banquet/plan.png': sign('love-letter'),
    'Banquet/record.png': sign('scroll'),
    'Banquet/noMate.png': pieces.noMate,
    'Banquet/noShip.png': pieces.noShip,
    'Banquet/noCar.png': pieces.noCar,
    'Banquet/berth.png': pieces.berth,
    'Banquet/toast.png': pieces.toastBadge,
  },
  each(
    tones,
    tone => `Banquet/guest_${tone}.png`,
    tone => pieces.placeCard(gloss[tone][1]),
  ),
  each(
    tones,
    tone => `Banquet/gift_${tone}.png`,
    tone => pieces.gift(gloss[tone][1]),
  ),
);
