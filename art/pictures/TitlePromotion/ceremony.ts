/** Where titles are shown and handed over. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  group,
  icon,
  outlined,
  oval,
  path,
  place,
  radial,
  rect,
  stroke,
} from '../../drawing';
import { laurel } from '../../honours';
import { all, at, darkBrass, glow, mirrored, sparkle, star } from '../../shapes';
import { bulb, glitter, podium } from '../../stage';
import { emblem, stars } from '../GrowSys/renown';

/**
 * Shared by the folds of drape, so both curtained scenes keep one red.
 */
const velvet = across('#7a1248', '#e8426a', '#8a1440');

/** Three titles share a crest, and count their stars; the last stands alone, under a crown. */
export function titleEmblem(level: number, isLast: boolean) {
  // Levels 1 to 3 give tier 1, 4 to 6 tier 2. The last level is counted the same way: as level 10
  // it has tier 4 to itself, as level 9 it would share the crest of 7 and 8.
  const tier = Math.ceil(level / 3);
  // The wreath starts with level 4.
  const wreath = tier > 1 ? at(110, 112, laurel(), 1.75) : '';
  // The remainder restarts the stars in each tier: level 5 gives (4 % 3) + 1, two stars.
  const sign = isLast ? icon('crown', 76, 62, 68) : place(stars(((level - 1) % 3) + 1), 74, 64, 72);
  return drawing(220, 200, wreath + place(emblem(tier), 0, 0, 220) + sign, { scale: 2.5 });
}

/**
 * Twelve wedges turned by 30 degrees each close a full circle of rays around 145 176. The rod
 * comes after the cloth, whose upper edge at 12 it covers.
 */
export const banner = () =>
  drawing(
    290,
    640,
    path('M8 12 H282 V584 L145 636 L8 584Z', down('#6a3fd6', '#43248f 50', '#2f1a72'), outlined('#ffd76a', 4)) +
      path('M16 24 H274 V578 L145 626 L16 578Z', 'none', outlined('#ffd76a59', 1.5)) +
      all(12, i => at(145, 176, path('M0 0 L-13 -124 H13Z', down('#ffffff00', '#ffffff3d')), 1, i * 30)) +
      rect(8, 272, 274, 50, across('#a81f5c', '#ff4f97', '#a81f5c'), 0, outlined('#ffd76a', 3)) +
      rect(36, 330, 218, 114, '#15083359', 14) +
      mirrored(145, stroke('M40 465 H92', '#ffd76a80', 2)) +
      rect(0, 4, 290, 16, darkBrass, 8, outlined('#c9862b', 2)) +
      sparkle(145, 598, 14, '#ffd76a'),
  );

/**
 * Draws the left curtain; callers mirror it. Heights are shares of bottom, so the band at 0.67
 * stays on the pinch at 0.68 for 790 as for 760. Lower down the folds move closer together, from
 * 30 apart to 16.
 */
const drape = (bottom: number) =>
  all(4, i =>
    path(
      `M${96 - i * 30} 0 h36 Q${116 - i * 28} ${bottom * 0.5} ${46 - i * 13} ${bottom * 0.68} L${62 - i * 16} ${bottom} h-32 Q${70 - i * 26} ${bottom * 0.5} ${96 - i * 30} 0Z`,
      velvet,
    ),
  ) + rect(-6, bottom * 0.67, 58, 16, darkBrass, 8);

/**
 * Six bows of 120 fill the width of 720. Each sags to 67, since a curve reaches half the depth of
 * its control point: 34 + 66 / 2.
 */
const valance = () =>
  all(6, i => path(`M${i * 120} 0 v34 q60 66 120 0 V0Z`, down('#8a1440', '#e8426a'), outlined('#ffd76a', 4)));

/**
 * The turns of -18 and -8 lean both left beams towards the middle; the mirror adds the right pair.
 */
const beams = () =>
  mirrored(
    360,
    all(2, i =>
      at(70 + i * 110, 0, path('M-10 0 H10 L110 860 H-110Z', down('#fff6d066', '#fff6d000')), 1, -18 + i * 10),
    ),
  );

/**
 * The runner widens from 260 to 600 to give depth. Callers start it a little above the end of
 * their wall, 776 against 780 in hall, and the brass strip covers the seam.
 */
const carpet = (top: number, bottom: number) =>
  rect(0, top, 720, bottom - top, down('#4a2a9a', '#1c1040')) +
  oval(360, top + 20, 380, 60, radial('#ffd76a59', '#ffd76a00')) +
  path(`M230 ${top} H490 L660 ${bottom} H60Z`, down('#b82452', '#5a0f3a'), outlined('#ffd76a', 4)) +
  rect(0, top - 4, 720, 8, darkBrass);

export function hall() {
  // One shape serves as clip and as both rims, so they cannot drift apart.
  const outline = (fill: string, more = '') => rect(12, 6, 696, 1078, fill, 36, more);
  // The bulbs grow from 4 to 7 and step outwards by 46 for every 84 down, which keeps them just
  // outside the runner's slanting edge.
  const inside =
    rect(0, 0, 720, 780, down('#1c1058', '#4a2aa8', '#b060c0')) +
    beams() +
    glitter('hall', 26, 120, 760) +
    carpet(776, 1090) +
    mirrored(360, drape(790) + all(4, i => bulb(206 - i * 46, 800 + i * 84, 4 + i))) +
    valance() +
    icon('trophy', 540, 884, 120);
  // The rims lie outside the clip, which would cut off the outer half of their strokes. The light
  // line of 4 over the dark one of 9 leaves 2.5 dark on either side.
  return drawing(
    720,
    1090,
    clip(outline('#ffffff'), inside) +
      outline('none', outlined('#c9862b', 9)) +
      outline('none', outlined('#ffe9a0', 4)),
  );
}

/**
 * The marks are all drawn at 360 190, the top of the ring (520 - 330), and then turned about its
 * centre. Steps of 13 degrees run from -117 to 117, leaving the ring bare at the bottom; both ends
 * are stars.
 */
export const ceremony = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 760, down('#1c1058', '#5a2fc0', '#e878b8')) +
      glow(400, 450, 380, '#ffe9a0', 0.55) +
      circle(360, 520, 330, 'none', outlined('#ffd76a66', 10)) +
      all(19, i =>
        group(`rotate(${(i - 9) * 13} 360 520)`, i % 2 ? bulb(360, 190, 6) : star(360, 190, 13, darkBrass)),
      ) +
      beams() +
      glitter('ceremony', 30, 160, 720) +
      carpet(740, 1280) +
      mirrored(360, drape(760)) +
      valance() +
      podium(225, 770, 150, '#ffab1f') +
      icon('bouquet', 500, 664, 110) +
      icon('trophy', 408, 650, 120),
  );
