/*
 * Ties the paths of pictures and animations to the functions that draw them, and exports them as
 * one set. Two groups are derived from the list of gift ids, a still icon and an animated one for
 * each id; the rest is written out by hand, so a new id gains its icons here but no large effect.
 */
import { each, pictures } from '../declare';
import { carShow } from './WebCastGift/carShow';
import { castleShow } from './WebCastGift/castleShow';
import { fanRoom } from './WebCastGift/fanRoom';
import * as furniture from './WebCastGift/furniture';
import { giftIcon, giftIds } from './WebCastGift/gifts';
import { rocketShow } from './WebCastGift/rocketShow';
import * as small from './WebCastGift/smallGifts';
import { thanks } from './WebCastGift/thanks';

/**
 * Entries hold functions, not finished drawings. Where a drawing needs an argument, an arrow
 * function supplies it, so one function serves two paths, as with the niche when it is off and on.
 */
export default pictures(
  each(
    giftIds,
    id => `res/Image/goods/icon_${id}.png`,
    id => giftIcon(id, 150),
  ),
  each(giftIds, id => `res/DragonBones/live_gift/icon_effects_${id}.sk`, small.onShelf),
  {
    'res/DragonBones/live_gift/effects_3001.sk': small.glowSticks,
    'res/DragonBones/live_gift/effects_3002.sk': small.roses,
    'res/DragonBones/live_gift/effects_3003.sk': small.cheer,
    'res/DragonBones/live_gift/effects_3004.sk': small.balloons,
    'res/DragonBones/live_gift/effects_3005.sk': carShow,
    'res/DragonBones/live_gift/effects_3006.sk': rocketShow,
    'res/DragonBones/live_gift/effects_3007.sk': castleShow,
    'res/DragonBones/live_gift/effects_3008.sk': small.surprise,

    'Match/jn_001.png': furniture.chatter,
    'Match/jn_002.png': furniture.fullChest,
    'res/Image/LiveGift/fanRoom.png': fanRoom,
    'res/Image/LiveGift/thanks.png': thanks,
    'LiveGift/niche.png': () => furniture.niche(false),
    'LiveGift/niche_on.png': () => furniture.niche(true),
    'LiveGift/garland.png': furniture.garland,
    'LiveGift/send.png': () => furniture.sendButton('rose'),
    'LiveGift/send_combo.png': () => furniture.sendButton('gold'),
    'LiveGift/emptyBag.png': furniture.emptyBag,
    'res/DragonBones/LiveGift/chest.sk': furniture.chest,
    'res/Image/LiveGift/supporters.png': furniture.supporters,
    'res/Image/LiveGift/onAir.png': furniture.onAir,
  },
);
