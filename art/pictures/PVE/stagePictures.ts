/** What the pop-ups of the map show: the places of the stages, the curtain call, the sweep and the energy bar. */
import {
  across,
  circle,
  clip,
  crop,
  down,
  drawing,
  edged,
  group,
  outlined,
  path,
  place,
  random,
  rect,
  stroke,
  text,
  textWidth,
  times,
} from '../../drawing';
import { fullFigure } from '../../figures/figure';
import { kit } from '../../kit';
import { colour, gloss, veil } from '../../palette';
import { opponent, streamer } from '../../people';
import { rowOf } from '../../rows';
import { scene } from '../../scenes';
import { all, halo, sparkle, standing } from '../../shapes';
import { type Landscape, paint } from './props';

/**
 * The scene for a stage id; an id without an entry is shown at 'dusk'.
 */
const settings: Record<number, string> = {
  1001: 'office',
  1002: 'park',
  1003: 'room',
  1004: 'darkStudio',
  1005: 'office',
  2001: 'stage',
  2002: 'room',
  2003: 'dream',
  2004: 'night',
  2005: 'garden',
  3001: 'rooftop',
  3002: 'stage',
  3003: 'street',
  3004: 'rain',
  3005: 'ballroom',
};

/** Where a stage plays, and who waits there. */
export function stagePicture(id: number) {
  const [width, height] = [600, 320];
  // The stage's row leads to its character. If either is missing, there is no rival: a streamer
  // takes the place and the name tag is left out.
  const rival = rowOf('Character', rowOf('checkpoint', id)?.characterID ?? 0);
  // Painted from back to front. The figure is 344 wide from 268, so its middle is 440, the same as
  // that of the glow and the name tag; move all three together. The dark veil fades out at 58
  // percent, 348 of the 600, which keeps the left dim and most of the figure clear.
  const picture =
    scene(settings[id] ?? 'dusk', `stage ${id}`, width, height).svg +
    halo(440, 150, 200, '#ffffff', 0.55) +
    place(fullFigure(rival ? opponent(rival.id) : streamer(2001), false), 268, -10, 344) +
    rect(0, 0, width, height, across('#1d0f45d9', '#1d0f4500 58')) +
    (rival ? nameTag(rival.name) : '');
  const rim = rect(1.5, 1.5, width - 3, height - 3, 'none', 21, edged('#ffd76a', 3));
  // The rim is added outside the clip, so the rounded corners cut the picture but not the border.
  // The black of the clipping shape is never seen.
  return drawing(width, height, clip(rect(0, 0, width, height, '#000', 22), picture) + rim, { scale: 1.5 });
}

function nameTag(name: string) {
  // Measured from the name, with 20 to spare on either side, so a long name widens the tag around
  // its middle.
  const width = textWidth(name, 22) + 40;
  return standing(
    440,
    272,
    1,
    rect(-width / 2, 0, width, 36, veil(colour.night, 0.85), 18, edged('#ff9cc8', 2)) + text(0, 26, name, 22, '#fff'),
  );
}

/** The top of a chapter's painting, for the list of chapters. */
export const cover = (landscape: Landscape) =>
  drawing(
    620,
    190,
    clip(
      rect(0, 0, 620, 190, '#000', 22),
      crop(0, 0, 620, 190, standing(30, -158, 0.94, paint(landscape, 420))) +
        rect(0, 0, 620, 190, across('#2a1a4f', '#2a1a4fd9 22', '#2a1a4f00 62')),
    ) + rect(1.5, 1.5, 617, 187, 'none', 21, edged('#ffd76a', 3)),
  );

/** Two streamers take their bow. */
export function curtainCall() {
  // A fixed seed, so the confetti falls in the same places whenever this is drawn. A piece takes
  // three numbers in turn: x, y and its angle.
  const next = random('confetti');
  const tones = ['#ffd76a', '#ff9cc8', '#8fe0ff', '#ffffff'];
  const confetti = times(60, i =>
    group(
      `translate(${next() * 720} ${next() * 820}) rotate(${next() * 180})`,
      rect(-7, -3, 14, 6, veil(tones[i % 4], 0.8), 2),
    ),
  );
  // The dark foot goes over the confetti as well. It starts clear at 700 and reaches its full tone
  // at 40 percent of 580, so from 932 down the ground is even.
  return drawing(
    720,
    1280,
    scene('stage', 'curtain call').svg + confetti.join('') + rect(0, 700, 720, 580, down('#1d0f4500', '#1d0f45e6 40')),
  );
}

/**
 * Odd cards wave and even ones cheer, so an odd and an even card side by side differ. The pose and
 * mood come after the spread and replace those of the streamer.
 */
export const bow = (card: number) =>
  fullFigure({ ...streamer(card), pose: card % 2 ? 'wave' : 'cheer', mood: 'laugh' });

/** A broom that leaves stars behind. */
export const broom = () =>
  drawing(
    300,
    190,
    path('M150 128 C90 150 40 130 4 76 C30 170 100 190 170 168Z', across('#ffe08a00', '#ffe08acc')) +
      group(
        'translate(190 112) rotate(38)',
        rect(-6, -128, 12, 120, across('#e0a06a', '#a8623f'), 6) +
          path(
            'M-18 -6 H18 Q44 30 46 66 Q0 80 -46 66 Q-44 30 -18 -6Z',
            down('#fff1b8', '#ffab1f'),
            outlined('#c9780f'),
          ) +
          stroke('M-12 18 Q-24 44 -26 68 M0 20 V72 M12 18 Q24 44 26 68', '#d98f1f', 2.5) +
          rect(-23, -14, 46, 20, down(gloss.rose[0], gloss.rose[1]), 8, edged('#fff', 2.5)),
      ) +
      [
        [20, 84, 30],
        [62, 110, 42],
        [250, 130, 28],
      ]
        .map(([x, y, size]) => place(kit.star_on(), x, y, size))
        .join('') +
      sparkle(110, 84, 12) +
      sparkle(232, 104, 8),
  );

export function sweptStamp() {
  const ink = '#ff9cc8';
  const ring = (radius: number, width: number) => circle(0, 0, radius, 'none', edged(ink, width));
  // The middle star sits 8 higher than the outer two, so that the three follow the curve of the
  // ring.
  const stars = [-24, 0, 24].map(x => sparkle(x, x ? -20 : -28, 11, ink)).join('');
  // Everything is drawn around 0 0, then tilted and moved to the middle at once. The outer ring
  // reaches 62 with its border, which fits into the 64 on that side.
  return drawing(
    128,
    128,
    group('translate(64 64) rotate(-14)', ring(60, 4) + ring(52, 1.5) + stars + text(0, 24, '通关', 34, ink)),
  );
}

export const emptyHanded = () =>
  drawing(300, 44, rect(0, 0, 300, 44, colour.mist, 22) + text(150, 30, '未获得物品', 22, colour.soft));

const bolt = path('M8 -34 L-20 6 H-3 L-9 34 20 -8 H3Z', down('#fffbe0', '#ffc23d'), outlined('#d97f00', 2.5));

/** Around its middle, 180 high. */
function bottle() {
  // One outline serves three times: as the glass, as the clip for the liquid and as the edge.
  const body = 'M-18 -78 H18 V-52 C58 -36 66 4 60 30 C54 62 30 74 0 74 S-54 62 -60 30 C-66 4 -58 -36 -18 -52Z';
  // The liquid is drawn wider than the bottle and cut to its shape, and the edge covers the cut.
  // The cap ends at -74 and so hides the neck's top at -78. The remainders spread the bubbles
  // between 6 and 52, all below the surface.
  return (
    path(body, '#eefaff') +
    clip(path(body, '#000'), path('M-70 -14 Q-35 -30 0 -16 T70 -20 V80 H-70Z', down('#6fdcff', '#2f7ff0'))) +
    path(body, 'none', edged('#4f6fd8', 5)) +
    stroke('M-46 14 Q-48 -18 -24 -34', '#ffffffd9', 6) +
    rect(-24, -100, 48, 26, down(gloss.rose[0], gloss.rose[1]), 8, edged('#d42f78', 3)) +
    all(5, i => circle(-38 + i * 19, 52 - ((i * 23) % 50), 3 + (i % 3), '#ffffff99')) +
    standing(0, 24, 1, bolt)
  );
}

/**
 * The cap makes the bottle reach further up than down, from -100 to 74. At 0.52 that is -52 to 38,
 * so it is set at 54 rather than 48 to stay inside the 96.
 */
export const bottleIcon = () => drawing(96, 96, standing(48, 54, 0.52, bottle()));
