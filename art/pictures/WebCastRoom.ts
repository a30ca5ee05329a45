/*
 * Ties the paths of the live room's pictures and skeletons to what draws them, and works out which
 * dress an id means. Paths with a # stand for a whole family, whose functions get the id: they go
 * through dressPicture, straight or by way of dressInSquare, which trims tall dresses for icons.
 * Numbered series and badge tones are added as further groups after the main table.
 */
import { each, lettering, numbered, pictures } from '../declare';
import { crop, type Drawing, drawing, place } from '../drawing';
import { head } from '../figures/figure';
import { fitted, plate } from '../ornaments';
import { colour } from '../palette';
import { player } from '../people';
import { collection } from './WebCastRoom/collection';
import * as controls from './WebCastRoom/controls';
import { furniture } from './WebCastRoom/furniture';
import * as party from './WebCastRoom/party';
import { desk, rooms, studioLight } from './WebCastRoom/rooms';
import { coins, giftBox, giftBoxLight, levelUp, likes, readyChest } from './WebCastRoom/skeletons';

/** A dress as it stands in the room. Its id is 100 × its type, and its number among those of the type. */
export function dressPicture(id: number): Drawing {
  // For 302 the type is 3 and the number 2, which is index 1. Furniture comes first and the
  // collection carries on the count, so a piece added to the furniture of a type shifts the ids of
  // that type's collection. A type without furniture takes the rooms instead. A number of 0, as in
  // 300, or one past the end finds no function and throws.
  const type = Math.floor(id / 100);
  return [...(furniture[type] ?? rooms), ...(collection[type] ?? [])][(id % 100) - 1]();
}

/** A dress in a square; of what is very tall, the part that tells most. */
function dressInSquare(id: number, size: number): Drawing {
  const whole = dressPicture(id);
  const { width, height } = whole;
  // Up to one and a half times as tall as wide, a dress is shown whole.
  if (height < width * 1.5) return fitted(whole, size, size);
  const isHanging = height > width * 2;
  // The cut is a square as wide as the dress. A hanging one shows its lowest part: 100 by 300
  // gives 200 to 300. Others start a little below the top: 100 by 180 gives 30 to 130. As these
  // are at least 1.5 times as tall as wide, the square never runs past the bottom.
  const top = isHanging ? height - width : width * 0.3;
  const part = drawing(width, width, crop(0, 0, width, width, place(whole, 0, -top, width)));
  return fitted(part, size, size);
}

/**
 * The order counts: a tone's place is added to 34 to give its file, so mint is Live34.png and gold
 * Live37.png. A new tone belongs at the end.
 */
const badgeTones = ['mint', 'sky', 'grape', 'gold'] as const;

/**
 * Most entries are functions that wait to be called, but the one for levelUp.png is the result of
 * calling lettering while the module loads. The icon and image families share one square drawing;
 * the latter copies it and sets its scale to 4. The series of 3…001 files shows the first dress of
 * each type, since 100 × type + 1 has the number 1.
 */
export default pictures(
  {
    'Login/201.png': () => head(player(false), 128),
    'WebCast/Live18.png': () => controls.barrage(colour.night),
    'WebCast/Live26.png': controls.emptySeat,
    'WebCast/barrage_grape.png': () => controls.barrage('#6a35f0'),
    'WebCast/barrage_own.png': controls.ownBarrage,
    'WebCast/barrage_rose.png': () => controls.barrage('#e62577'),
    'WebCast/barrage_sky.png': () => controls.barrage('#0f7fd9'),
    'WebCast/boxFill.png': controls.boxFill,
    'WebCast/combo_gold.png': () => controls.combo('#f0541f', '#ffab1f'),
    'WebCast/combo_grape.png': () => controls.combo('#5a2fe0', '#c25fff'),
    'WebCast/combo_rose.png': () => controls.combo('#e62577', '#ff6fae'),
    'WebCast/door_dress.png': () => controls.door('mint', 'couch-and-lamp'),
    'WebCast/door_gifts.png': () => controls.door('grape', 'rose'),
    'WebCast/door_give.png': controls.giveButton,
    'WebCast/door_gm.png': () => controls.door('grey', 'hammer-and-wrench'),
    'WebCast/door_invite.png': () => controls.door('gold', 'love-letter'),
    'WebCast/door_rank.png': () => controls.door('grape', 'trophy'),
    'WebCast/door_shows.png': () => controls.door('grape', 'party-popper'),
    'WebCast/fireFill.png': controls.fireFill,
    'WebCast/fireScale.png': controls.fireScale,
    'WebCast/flame.png': controls.flame,
    'WebCast/host.png': () => controls.door('rose', 'microphone'),
    'WebCast/invite_barrage.png': controls.barrageInvitation,
    'WebCast/invite_gift.png': controls.giftInvitation,
    'WebCast/jiangyan.png': controls.experience,
    'WebCast/levelCard.png': controls.levelCard,
    'WebCast/levelMedal.png': controls.levelMedal,
    'WebCast/levelUp.png': lettering('直播间升级', 'gold', 84),
    'WebCast/mirrorBall.png': party.mirrorBall,
    'WebCast/max.png': () => plate('满级', 'gold'),
    'WebCast/message.png': controls.message,
    'WebCast/more.png': controls.more,
    'WebCast/onAir.png': controls.onAir,
    'WebCast/partyTime.png': controls.partyTime,
    'WebCast/call.png': controls.call,
    'WebCast/skill1.png': controls.barrageSkill,
    'WebCast/skill2.png': controls.giftSkill,
    'WebCast/speech.png': controls.speech,
    'WebCast/welcome.png': controls.welcome,
    'res/Image/WebCast/dengguang.png': studioLight,
    'res/Image/WebCast/desk.png': desk,
    'res/Image/WebCast/partyNight.png': party.night,
    'res/Image/WebCast/partySpecks1.jpg': () => party.specks(1),
    'res/Image/WebCast/partySpecks2.jpg': () => party.specks(2),
    'res/Image/live_dress/icon_#.png': id => dressInSquare(id, 112),
    'res/Image/live_dress/image_#.png': id => ({ ...dressInSquare(id, 112), scale: 4 }),
    'res/Image/live_dress/resources_#.png': dressPicture,
    'res/DragonBones/Effect/liwuxiang_1.sk': giftBox,
    'res/DragonBones/Effect/liwuxiang_2.sk': giftBoxLight,
    'res/DragonBones/Guild/huolibaoxiang.sk': readyChest,
    'res/DragonBones/WebCast/coins.sk': coins,
    'res/DragonBones/WebCast/levelUp.sk': levelUp,
    'res/DragonBones/WebCast/likes.sk': likes,
  },
  numbered(
    7,
    type => `res/Image/LiveDress/3${type}001.png`,
    type => dressPicture(100 * type + 1),
  ),
  numbered(
    5,
    tier => `Guild/lw_${tier}.png`,
    tier => controls.chest(tier),
  ),
  numbered(
    5,
    tier => `Guild/lw_k_${tier}.png`,
    tier => controls.chest(tier, true),
  ),
  each(badgeTones, tone => `WebCast/Live${34 + badgeTones.indexOf(tone)}.png`, controls.viewerBadge),
);
