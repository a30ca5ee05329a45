/** The mystery shop: a seer's tent. */
import {
  circle,
  clip,
  down,
  drawing,
  edged,
  icon,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { colour, gloss } from '../../palette';
import { all, brass, mirrored, sparkle } from '../../shapes';
import { figureSkeleton } from '../../skeletons/figure';
import { chest, flask, shiny, stand } from '../../wares';

/**
 * Used both to clip the scene and to draw the gold rim, so the two cannot drift apart. It is
 * symmetrical around 340.
 */
const outline = 'M8 460 V130 Q200 96 340 6 Q480 96 672 130 V460Z';

/**
 * The cord starts at 130 whatever the lantern's height; the scalloped roof, drawn later, covers
 * its upper end.
 */
const lantern = (x: number, y: number) =>
  stroke(`M${x} 130 V${y - 20}`, '#ffd76a', 2) +
  circle(x, y, 50, radial('#ffd76a99', '#ffd76a00')) +
  icon('glowing-star', x - 22, y - 22, 44);

/**
 * Only the left curtain and lantern are described; they are mirrored around 340 for the right
 * side.
 */
export function tent() {
  // Each of the forty sparkles takes three numbers in turn: across, down and size.
  const next = random('tent');
  // The cloth is narrowest near 326, where the brass band from 316 to 330 ties it.
  const drape =
    path('M8 120 H190 C176 230 110 300 50 326 C66 370 70 420 68 460 H8Z', shiny('#8a2fb8')) +
    stroke('M60 130 Q58 250 26 320 M124 130 Q110 250 38 322 M34 340 V460', '#3a146659', 6) +
    rect(4, 316, 58, 14, brass, 7);
  // Ten wedges share the tip at 340, 0 and are 68 wide at the bottom, which adds up to 680. The
  // scallops hang to 158. This is a list, hence the join when it is used.
  const roof = times(10, i =>
    path(
      `M340 0 L${i * 68} 136 a34 22 0 0 0 68 0Z`,
      i % 2 ? down('#5a2fc9', '#7646ff') : down('#2a1a6f', '#3d2288'),
      edged('#ffd76a', 2),
    ),
  );
  // The roof is last inside the clip, so it covers the tops of curtains and cords, and the outline
  // trims its outer wedges. The rim and name board lie outside the clip, since the rim would
  // otherwise lose its outer half.
  return drawing(
    680,
    460,
    clip(
      path(outline, '#000'),
      rect(0, 0, 680, 460, down('#160c38', '#3d1f85')) +
        all(40, () => sparkle(next() * 680, 150 + next() * 260, 2 + next() * 5, '#ffffffb3')) +
        circle(340, 290, 190, radial('#b06bff99', '#b06bff00')) +
        circle(340, 280, 128, 'none', 'stroke="#ffd76a80" stroke-width="3" stroke-dasharray="3 12"') +
        mirrored(340, drape + lantern(196, 226)) +
        roof.join(''),
    ) +
      stroke(outline, '#ffd76a', 5) +
      rect(210, 56, 260, 68, down('#2a1a6f', '#160c38'), 34, edged('#ffd76a', 4)) +
      text(340, 104, '神秘商店', 40, '#fff1b8', { rim: '#8a2fb8' }),
  );
}

/** Its cloth hangs down behind the goods. */
export const table = () =>
  drawing(
    680,
    870,
    rect(8, 120, 664, 746, down('#35188f', '#1c0f45'), 24, edged('#ffd76a', 5)) +
      all(17, i => circle(28 + i * 39, 192, 6, brass)) +
      rect(2, 112, 676, 76, down('#5a1f8f', '#3a1466'), 14, edged('#ffd76a', 3)) +
      rect(0, 104, 680, 26, down('#c06bf0', '#8a2fb8'), 13) +
      path('M142 92 H204 L216 118 H130Z', brass) +
      circle(173, 52, 48, radial('#ffffff', '#9fe0ff 45', '#8a5cf5'), edged('#e9e2ff', 2)) +
      oval(156, 26, 16, 8, '#ffffffb3') +
      sparkle(176, 56, 20) +
      icon('candle', 60, 48, 70) +
      stand(chest('#3f8ff0', 'crescent-moon'), 516, 118, 104) +
      stand(flask(colour.rose), 604, 118, 70),
  );

/**
 * A ground without words or figure: the glow marks the left end, and the dotted line starts at
 * 154, clear of it.
 */
export const tarot = () =>
  drawing(
    620,
    146,
    rect(2, 2, 616, 142, down('#2a1763', '#1d1048'), 16, edged('#c99a4a', 2.5)) +
      circle(78, 73, 70, radial('#b06bff80', '#b06bff00')) +
      sparkle(600, 20, 8, gloss.gold[0]) +
      stroke('M154 128 H420', '#c99a4a66', 2, 'stroke-dasharray="2 9"'),
  );

/**
 * Described by a look like the shop's other keepers, with a crown and gown to suit the tent.
 */
export const seer = () =>
  figureSkeleton(
    {
      hair: 'wavy',
      hairColor: '#d9d2f5',
      eye: '#e0a02f',
      outfit: 'gown',
      main: '#4a27ad',
      accent: '#ffd76a',
      mood: 'calm',
      extra: 'crown',
    },
    540,
  );
