/** The posters of the slots, and the wall that they hang on. */
import {
  across,
  circle,
  clip,
  crop,
  down,
  drawing,
  icon,
  outlined,
  oval,
  path,
  place,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import { deep, type Gloss, gloss, veil } from '../../palette';
import { scene, skyline, stars } from '../../scenes';
import { all, at, glow, mirrored, sparkle, star } from '../../shapes';
import { bulb, confetti, fan, neon, podium, truss } from '../../stage';

/**
 * By the slot's id. The first entry is a key of gloss and the last names the scene behind the
 * stage. Both frame and vacant destructure the row, so an id without one throws.
 */
const themes: Record<number, [tone: Gloss, sign: string, place: string]> = {
  101: ['gold', 'crown', 'dusk'],
  102: ['rose', 'fire', 'stage'],
  103: ['sky', 'glowing-star', 'showroom'],
  201: ['grape', 'musical-notes', 'stage'],
  202: ['sky', 'video-game', 'darkStudio'],
  203: ['mint', 'camping', 'park'],
  204: ['gold', 'steaming-bowl', 'cafe'],
  301: ['rose', 'cityscape', 'street'],
  302: ['grape', 'crescent-moon', 'night'],
  303: ['gold', 'cat-face', 'garden'],
  304: ['mint', 'seedling', 'room'],
};

/** The first page has the large ones. The picture lies `inset` within its frame. */
export const posterSizes = { big: { width: 684, height: 330 }, small: { width: 338, height: 496 } };
/**
 * The side value counts for the left, the right and the foot. A large poster of 684 by 330 thus
 * holds a picture of 644 by 276.
 */
export const inset = { side: 20, top: 34 };

/**
 * Ids below 200 are the large ones: 103 gives 684 by 330, 201 gives 338 by 496.
 */
const sizeOf = (id: number) => (id < 200 ? posterSizes.big : posterSizes.small);

/** A frame of bulbs, with a plate for the slot's name at its top and one for its yield at its foot. */
export function frame(id: number) {
  const { width, height } = sizeOf(id);
  const [tone, sign] = themes[id];
  const [light, main, dark] = gloss[tone];
  // The middle line of the frame. Its widest stroke is 24, so it reaches in to x 25 and y 39,
  // which is 5 past the inset on each edge and lets the frame overlap the rim of the picture.
  const [left, top, right, bottom] = [13, 27, width - 13, height - 13];
  // Used twice, 24 wide in dark and then 19 wide in the gloss, which leaves a dark rim of 2.5 on
  // either side.
  const edge = (paint: string, thickness: number) =>
    rect(left, top, right - left, bottom - top, 'none', 14, outlined(paint, thickness));
  // Spaces lamps evenly at about 36 and leaves out both ends, so that the corners stay free.
  const along = (from: number, to: number, lamp: (place: number) => string) => {
    // The wide edge of a large poster runs from 13 to 671: 658 / 36 rounds to 18 gaps, hence 17
    // lamps, about 36.6 apart.
    const count = Math.round((to - from) / 36);
    return all(count - 1, i => lamp(from + ((to - from) * (i + 1)) / count));
  };
  // The plates come after the lamps and hide those beneath them. They carry just their icons; no
  // name or yield is written here.
  return drawing(
    width,
    height,
    edge(deep(dark, 0.6), 24) +
      edge(down(light, main, dark), 19) +
      along(left, right, x => bulb(x, top, 3.8) + bulb(x, bottom, 3.8)) +
      along(top, bottom, y => bulb(left, y, 3.8) + bulb(right, y, 3.8)) +
      rect(44, 4, 196, 50, down(main, deep(dark, 0.3)), 25, outlined('#ffffff', 3)) +
      circle(46, 31, 28, down('#ffffff', light), outlined(dark, 3)) +
      icon(sign, 25, 9, 42) +
      rect(width - 214, height - 46, 196, 42, down('#35187a', '#1a0e3d'), 21, outlined('#ffd76a', 3)) +
      icon('coin', width - 210, height - 43, 36),
  );
}

/** Behind the words of a large poster. */
export const shade = () => drawing(110, 16, rect(0, -2, 110, 20, across('#2a1268e6', '#4a1f8fb3 55', '#4a1f8f00')));

/**
 * Drawn about a point near its feet: the head reaches up to -184 and the body down to 20. Callers
 * place and scale it from there. Here sign is the colour of the question mark.
 */
const silhouette = (tone: string, sign: string) =>
  circle(0, -150, 34, tone, outlined('#ffffffb3', 3)) +
  path('M0 -112 C50 -112 58 -60 52 20 H-52 C-58 -60 -50 -112 0 -112Z', tone, outlined('#ffffffb3', 3)) +
  text(0, -22, '?', 78, sign);

/** A stage that waits for its star. */
export function vacant(id: number) {
  const size = sizeOf(id);
  // The picture is cut to what the inset leaves free, so a change to the inset changes both
  // numbers at once.
  const [width, height] = [size.width - 2 * inset.side, size.height - inset.side - inset.top];
  const [tone, , where] = themes[id];
  const [light, main, dark] = gloss[tone];
  // On a large poster the figure stands to the right, at 460 of 644, and leaves the left side
  // clear. On a small one it is centred.
  const [x, y, scale] = id < 200 ? [460, 210, 0.95] : [width / 2, 262, 1];
  // The scene is darkened before the lights go on, so that the beams and the figure stand out.
  // Both beams end on the same patch around x, whichever side they come from.
  return drawing(
    width,
    height,
    place(scene(where, id, width, height), 0, 0, width) +
      rect(0, 0, width, height, down('#1a0e3d59', '#1a0e3db3')) +
      [-110, 110]
        .map(lean => path(`M${x + lean} 0 L${x - 110} ${y + 20} H${x + 110}Z`, down('#fff6d099', '#fff6d00d')))
        .join('') +
      podium(x, y + 12, 104, main) +
      at(x, y - 6, silhouette(veil(deep(dark, 0.75), 0.92), light), scale) +
      sparkle(x + 78, y - 150, 16) +
      sparkle(x - 84, y - 96, 11),
  );
}

/** The side of a tower at night, with the street at its foot. */
export function wall() {
  // Stars, skyline and crowd take their numbers from this one sequence in the order they are
  // painted, so another count of stars alters the houses and the fans as well.
  const next = random('wall of posters');
  // Bricks lie in 26 rows of nine. Odd rows shift left by 45, and the nine, 810 wide, still cover
  // the right edge. The last row ends at y 1192, where the street, painted later from 1180, hides
  // it. Of twenty fans only the first four and the last four are drawn; at half size they stand up
  // to x 119 and from x 600, and the middle stays open.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#1d0f52', '#6a2aa8 16', '#2a1560 30', '#3a1a78')) +
      stars(next, 40, 170) +
      skyline(next, 190, 90, '#2f1a70', '#ffe9a0') +
      rect(0, 178, 720, 1010, down('#35207f', '#22114f')) +
      all(234, i =>
        rect(
          (i % 9) * 90 - (Math.floor(i / 9) % 2) * 45,
          182 + Math.floor(i / 9) * 39,
          86,
          35,
          i % 5 ? '#ffffff0f' : '#ffffff1f',
          3,
        ),
      ) +
      all(3, i => truss(172 + i * 334)) +
      mirrored(360, neon('M5 200 V1170', '#ff7fb8', 4)) +
      rect(0, 1180, 720, 100, down('#8a3fb8', '#35186f')) +
      neon('M0 1182 H720', '#7fe3ff', 4) +
      at(
        0,
        1180,
        all(20, i => (i > 3 && i < 16 ? '' : fan(i * 74 + 16, 130 + next() * 20, next, '#1a0e3d', false))),
        0.5,
      ),
  );
}

/**
 * Centred on the origin, so that it can be tilted about its own middle.
 */
const cardShape = () =>
  rect(-21, -28, 42, 56, down('#ff9cc8', '#d42f78'), 7, outlined('#ffffff', 3)) +
  rect(-15, -22, 30, 44, 'none', 4, outlined('#ffe27a', 1.5)) +
  star(0, -4, 13, down('#fffbe0', '#ffb82e')) +
  rect(-10, 13, 20, 4, '#ffffffcc', 2);

/**
 * Tilted by 12 degrees, the card with its outline takes up about 56 by 67, which the canvas just
 * holds.
 */
export const card = () => drawing(68, 72, at(34, 36, cardShape(), 1, -12));

/** Behind whoever holds a slot, in its dialog. */
export const showcase = () =>
  drawing(
    560,
    300,
    rect(2, 2, 556, 296, down('#6a2fc8', '#2a1560'), 22, outlined('#b79bff', 3)) +
      mirrored(280, path('M60 4 H90 L330 220 H150Z', down('#fff6d066', '#fff6d000'))) +
      glow(280, 100, 130, '#ff9cc8', 0.7) +
      confetti('showcase', 18, 560, 170) +
      mirrored(
        280,
        all(7, i => at(280, 104, at(0, 100, oval(0, 0, 17, 7, down('#fff1b8', '#f5b23d')), 1, -35), 1, 48 + i * 14)),
      ) +
      all(13, i => bulb(40 + i * 40, 14, 3.5)),
  );

/** Laid over it for a contest: the player's half, and the holder's. */
export function duel() {
  // Paints the whole 560 by 300 and then keeps only its own shape. The crop is needed because rays
  // 420 long reach far beyond the canvas.
  const half = (x: number, tone: Gloss, shape: string) => {
    const [light, main, dark] = gloss[tone];
    const inside =
      rect(0, 0, 560, 300, down(deep(dark, 0.5), main, deep(dark, 0.7))) +
      all(14, i => at(x, 104, path('M0 0 L-34 -420 H34Z', '#ffffff1c'), 1, i * 25.7)) +
      glow(x, 104, 130, light, 0.8);
    return clip(path(shape, '#000'), crop(0, 0, 560, 300, inside));
  };
  // Both shapes share the slant from x 300 at the top to 270 at the foot, so no gap opens, and the
  // neon line runs along it: 4 below the top that is 299.6. The outer rectangle and the bulbs
  // repeat those of the showcase so that the two match. The outline comes after the clip, which
  // would otherwise cut its outer half.
  return drawing(
    560,
    300,
    clip(
      rect(2, 2, 556, 296, '#000', 22),
      half(142, 'rose', 'M0 0 H300 L270 300 H0Z') + half(418, 'sky', 'M300 0 H560 V300 H270Z'),
    ) +
      neon('M299.6 4 L270.4 296', '#ffe9a0', 4) +
      confetti('duel', 14, 560, 200) +
      rect(2, 2, 556, 296, 'none', 22, outlined('#ffe9a0', 3)) +
      all(13, i => bulb(40 + i * 40, 14, 3.5)),
  );
}

/**
 * At 0.73 the figure reaches from about y 5 to 155 and so fits into the 160.
 */
export const nobody = () => drawing(140, 160, at(70, 140, silhouette('#241250', '#ffe27a'), 0.73));

/** A billboard on its posts, lit for the winner. */
export const trophy = () =>
  drawing(
    520,
    300,
    mirrored(260, stroke('M150 220 V296 M150 290 L210 226', '#8f7fd0', 10)) +
      rect(70, 30, 380, 200, across('#ff5fa2', '#7c4dff', '#3fc1ff'), 18, outlined('#ffd76a', 20)) +
      glow(260, 130, 120, '#fff6d0', 0.9) +
      all(10, i => bulb(89 + i * 38, 30, 5) + bulb(89 + i * 38, 230, 5)) +
      all(4, i => bulb(70, 70 + i * 40, 5) + bulb(450, 70 + i * 40, 5)) +
      icon('crown', 185, 48, 150) +
      mirrored(
        260,
        star(135, 130, 28, '#fff1b8') + icon('coin', 14, 226, 66) + icon('coin', 62, 246, 52) + sparkle(30, 60, 20),
      ),
  );
