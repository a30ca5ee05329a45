/*
 * Draws what goes with sharing: gifts, a banner, headlines and the offers for a chat group. An
 * offer's three pictures, its scene, its icon and its title, look up the same row of `offers` by
 * the id in their path, so they agree with each other. The scene is built up from `friend` and
 * `paperPlane` through `groupChat`, and the banner reuses those two.
 */
import { pictures } from '../declare';
import { circle, clip, down, drawing, group, icon, outlined, path, place, rect, stroke } from '../drawing';
import { head } from '../figures/figure';
import { wordPicture } from '../fonts';
import { iconPicture } from '../icons';
import { colour, gloss } from '../palette';
import { stranger, streamer } from '../people';
import { scene } from '../scenes';
import { festival, presenter } from '../selling';
import { all, sparkle } from '../shapes';
import { chest, present } from '../wares';

/** By the row of `GroupShare`: its headline, and what it gives. */
const offers: Record<number, [title: string, icon: string]> = {
  1: ['金币不够？', 'money-bag'],
  4: ['想认识TA？', 'love-letter'],
  6: ['还想约会？', 'heart-with-ribbon'],
  7: ['体力不足？', 'high-voltage'],
  8: ['邀请好友', 'pink-gem'],
};

/**
 * The white frame reaches 4 beyond the head on each side, so neighbours need that much more room.
 * The number picks the name given to `stranger`.
 */
const friend = (n: number, x: number, y: number, size: number) =>
  rect(x - 4, y - 4, size + 8, size + 8, '#ffffff', size * 0.2) + place(head(stranger(`friend ${n}`)), x, y, size);

/**
 * The fold is laid over the white wing, and the dotted trail ends behind the plane.
 */
const paperPlane = (x: number, y: number) =>
  group(
    `translate(${x} ${y})`,
    stroke('M-70 56 Q-30 64 -4 36', '#ffffff', 3, 'stroke-dasharray="2 9"') +
      path('M0 18 L64 0 36 48 22 30Z', '#ffffff') +
      path('M22 30 L64 0 20 46Z', colour.lilac),
  );

/** A phone whose chat group passes a thing around. */
const groupChat = (thing: string) =>
  group(
    'translate(270 176) rotate(-5)',
    rect(-92, -146, 184, 320, colour.night, 28, outlined('#ffffff', 4)) +
      rect(-82, -136, 164, 300, down('#ffffff', '#eadcff'), 20) +
      all(2, i => friend(i, -70, -112 + i * 50, 34) + rect(-26, -108 + i * 50, 90 - i * 26, 26, colour.lilac, 13)) +
      rect(-56, -8, 126, 116, down(gloss.gold[0], gloss.gold[1]), 18) +
      icon(thing, -36, 6, 86),
  ) +
  friend(2, 44, 70, 92) +
  friend(3, 70, 196, 72) +
  friend(4, 416, 168, 92) +
  paperPlane(440, 62);

/**
 * The id must have a row in `offers`; for 2, say, there is none and the lookup throws. `festival`
 * returns a whole drawing, so its `svg` is taken out to be clipped to round corners.
 */
const offer = (id: number) =>
  drawing(
    540,
    300,
    clip(rect(0, 0, 540, 300, '#000', 24), festival(['#5b6cf0', '#9fe6ff'], groupChat(offers[id][1]), 540, 300).svg),
  );

/**
 * Takes a finished drawing and returns a function, as the list below wants. The gift itself is
 * thus made as the module loads, and the enlarging waits for the call.
 */
const enlarged = (thing: ReturnType<typeof present>) => () => drawing(300, 300, place(thing, 0, 0, 300));

/**
 * Where a path holds `#`, the function takes an id. The last entry goes round three scenes: 3
 * gives the room, 4 the night, 5 the office, each with its own key.
 */
export default pictures({
  'res/Image/Share/djlb.png': enlarged(chest(colour.grape, 'glowing-star')),
  'res/Image/Share/sjlb.png': enlarged(present(colour.rose, colour.gold, sparkle(28, 70, 8) + sparkle(68, 76, 6))),
  'res/Image/Share/share_banner.jpg': () =>
    festival(
      ['#5b6cf0', '#9fe6ff'],
      all(4, i => friend(i, 48 + i * 86, 232 + (i % 2) * 14, 64)) + paperPlane(396, 214),
      720,
      340,
    ),
  'res/Image/Share/fxtc_ditu.png': () =>
    drawing(
      540,
      120,
      rect(2, 2, 536, 116, down('#fffbe6', '#ffe9b8'), 24, outlined('#ffd06a')) + circle(160, 60, 50, '#ffffff'),
    ),
  'res/DragonBones/Share/presenter.sk': () => presenter(streamer(2003)),
  'Share/headline.png': () => wordPicture('分享有礼', 'gold', 84),
  'Share/gift.png': () => wordPicture('惊喜礼包', 'gold', 76),
  'Share/levelBox.png': () => wordPicture('等级礼包', 'gold', 76),
  'res/Image/GroupShare/img_#.png': offer,
  'res/Image/GroupShare/itemImg_#.png': id => iconPicture(offers[id][1]),
  'res/Image/GroupShare/titleImg_#.png': id => wordPicture(offers[id][0], 'gold', 64),
  'res/Image/Share/img_#.jpg': id => scene(['room', 'night', 'office'][id % 3], `share ${id}`, 500, 400),
});
