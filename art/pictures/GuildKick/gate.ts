/** The gate of the rival guild, and what hangs on it. */
import {
  across,
  circle,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { deep, shade } from '../../palette';
import { cloud, skyline, stars, sun } from '../../scenes';
import { all, bothSides, brass, sparkle } from '../../shapes';

/**
 * The bright band sits left of the middle, at 35, with darker edges to make a flat pillar look
 * round.
 */
export const lacquer = across('#a81f52', '#ff5f7e 35', '#e23462 65', '#8f1848');
/**
 * An outline, not a fill, so it goes where a shape takes its edge. The posters and results use it
 * too, and a new width would show on packets and pennants as well.
 */
export const gilt = outlined('#ffd76a', 3);

/** Tiles and upturned eaves, around x 0; the ridge lies at y 0. */
export function roof(half: number, height: number) {
  // Half the length of the ridge, and also of the straight part of the eaves; beyond it the curves
  // rise to the tips at `half`. For a half of 200 it is 144.
  const ridge = half * 0.72;
  // Left open on purpose, as it serves twice: as the lower part of the filled roof, and alone as
  // the gold line, which must not run over the ridge. For roof(200, 50) it starts at the tip
  // (-200, 22.5), dips to 50 at -144, runs level to 144 and climbs to (200, 22.5).
  const eaves = `M${-half} ${height * 0.45} Q${-half * 0.9} ${height} ${-ridge} ${height} H${ridge} Q${half * 0.9} ${height} ${half} ${height * 0.45}`;
  // Larger roofs get more tiles rather than wider ones: a ridge of 144 gives 14, about 22 apart.
  // The count must be 2 or more, as `tile` divides by count - 1; that holds as long as the ridge
  // is at least 15, or the half about 21.
  const count = Math.round(ridge / 10);
  // Spreads the indices evenly from -ridge to ridge. With a ridge of 144 and 14 tiles, tile 0 is
  // at -144, tile 1 near -121.8 and tile 13 at 144.
  const tile = (i: number) => ((2 * i) / (count - 1) - 1) * ridge;
  // Grooves lean outwards, from 0.96 of their place at the ridge to 1.1 at the eaves, and the
  // beads use the same 1.1 so that each closes a groove. Beads and ridge bar are painted after the
  // gold line to cover its edge. Callers need room beyond the given height: the beads hang 7 below
  // it, and the ridge ends curl 18 above y 0.
  return (
    path(
      `${eaves} Q${ridge + 14} ${height * 0.6} ${ridge} 0 H${-ridge} Q${-ridge - 14} ${height * 0.6} ${-half} ${height * 0.45}Z`,
      down('#1f6f9e', '#45d0c8'),
    ) +
    all(count, i =>
      stroke(`M${tile(i) * 0.96} 4 Q${tile(i)} ${height * 0.6} ${tile(i) * 1.1} ${height - 4}`, '#12457a73', 4),
    ) +
    stroke(eaves, '#ffd76a', 7) +
    all(count, i => circle(tile(i) * 1.1, height + 1, 6, brass, outlined('#c9820c', 1.5))) +
    bothSides(stroke(`M0 0 H${ridge} q18 0 16 -18`, '#ffd76a', 9) + circle(half, height * 0.42, 7, brass))
  );
}

/** The board for a name, around (0, 0). */
export const plaque = (width: number, height: number) =>
  rect(-width / 2, 6 - height / 2, width, height, '#1a0b3d66', 14) +
  rect(-width / 2, -height / 2, width, height, brass, 14, outlined('#b8700a', 2)) +
  rect(9 - width / 2, 9 - height / 2, width - 18, height - 18, down('#23135c', '#43239a'), 8) +
  bothSides(sparkle(width / 2 - 28, 0, 11, '#ffe184'));

/**
 * Each of the twelve hooks is 32 wide and starts 14 into its step of 60, which leaves 14 on the
 * other side and an even row over the 720. The gold rail ends at y + 48, two below the beam
 * itself.
 */
const beam = (y: number) =>
  rect(0, y, 720, 46, down('#3a2a9c', '#23135c')) +
  rect(0, y, 720, 12, '#1a0b3d4d') +
  all(12, i => stroke(`M${14 + i * 60} ${y + 36} v-14 h16 v8 h16 v-8`, '#ffd76ab3', 3)) +
  rect(0, y + 44, 720, 4, '#ffd76a');

/**
 * Drawn at the left, with negative x around the middle of the gate, and mirrored by `gate`. Moved
 * by 360, the shaft runs from -2 to 32, so it meets the picture's edge without a gap. The bracket
 * starts at 262, tucked under the beam that ends at 264.
 */
const pillar =
  rect(-362, 230, 34, 740, lacquer) +
  path('M-328 262 H-250 Q-256 284 -284 284 Q-290 310 -328 316Z', down('#45d0c8', '#1f6f9e'), gilt) +
  rect(-366, 930, 44, 40, down('#b9a8e8', '#6b58b0'), 8);

/**
 * Builds the gate from the sky forwards. The veil at 250 dims the town before the floor and
 * woodwork are painted, so these keep their full colour. The upper storey follows the lower roof:
 * its wall ends at 180 and hides the ridge at 168, and its own roof then covers the top of that
 * wall.
 */
export function gate() {
  // Stars and both skylines draw on this one sequence in turn. Adding a draw, or changing their
  // order, would alter all that come after it.
  const next = random('gate');
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 980, down('#2a1a6f', '#8a3fc0 22', '#ff8fa8 55', '#ffc98a')) +
      stars(next, 40, 220) +
      sun(84, 128, 26) +
      cloud(620, 140, 0.7, '#c99bf0') +
      skyline(next, 960, 620, '#6a3cb8', '#ffe9a0') +
      skyline(next, 960, 340, '#452592', '#ffd0e6') +
      rect(0, 250, 720, 720, down('#1a0b3d99', '#1a0b3d33 20', '#1a0b3d66')) +
      rect(0, 960, 720, 320, down('#4a2a9c', '#24155c')) +
      stroke(times(9, i => `M${360 + (i - 4) * 100} 962 L${360 + (i - 4) * 170} 1280`).join(' '), '#ffffff12', 3) +
      rect(0, 960, 720, 5, '#b79bff') +
      group('translate(360 0)', bothSides(pillar)) +
      beam(216) +
      group('translate(360 168)', roof(420, 48)) +
      rect(220, 140, 280, 40, down('#7a1445', '#d42f68')) +
      group('translate(360 108)', roof(226, 46)) +
      circle(360, 102, 13, radial('#ffffff', '#ff7fa8'), gilt) +
      group('translate(360 232)', plaque(392, 92)),
  );
}

/** It hangs from the middle of its upper edge. */
export const lantern = (word: string) =>
  drawing(
    110,
    130,
    circle(55, 58, 54, radial('#ffb35c99', '#ffb35c00')) +
      stroke('M55 0 V24 M55 92 V104', '#ffd76a', 3) +
      oval(55, 58, 38, 32, radial('#ffd08a', '#ff5470 70', '#d92a5c')) +
      stroke('M44 28 Q20 58 44 88 M66 28 Q90 58 66 88', '#b81f4d66', 2) +
      rect(39, 21, 32, 9, brass, 3) +
      rect(39, 86, 32, 9, brass, 3) +
      path('M51 102 H59 L63 128 H47Z', down('#ffd76a', '#ff5470')) +
      text(55, 69, word, 30, '#fff8e1', { rim: '#b81f4d', rimWidth: 4 }),
  );

/** It punches upwards. */
export function glove(tone: string, hasStar = true) {
  // One edge for cuff, fist and thumb, taken from the glove's own tone so that a glove of any
  // colour keeps a matching outline.
  const rim = outlined(deep(tone, 0.55), 4);
  // Cuff, fist and thumb overlap in that order: the fist ends at 126, over a cuff that starts at
  // 118. The fist has to stay at the top of the canvas, because `clash` sets the middle of the
  // upper edge on the point where the gloves meet. Without its star the front is bare, which
  // leaves room for the face in `beatenGlove`.
  return drawing(
    140,
    180,
    rect(34, 118, 70, 56, across('#d9c6ff', '#ffffff 40', '#cdb8f5'), 12, rim) +
      rect(36, 142, 66, 12, brass) +
      path(
        'M32 126 C8 96 4 60 14 36 C26 4 92 -4 108 30 C116 48 116 100 106 126Z',
        down(shade(tone, 0.4), `${tone} 45`, deep(tone, 0.25)),
        rim,
      ) +
      path(
        'M104 58 C132 48 142 80 126 104 C120 114 112 122 104 126 C84 112 82 70 104 58Z',
        down(shade(tone, 0.25), deep(tone, 0.2)),
        rim,
      ) +
      stroke('M28 52 Q34 24 62 20', '#ffffffb3', 8) +
      (hasStar ? sparkle(58, 84, 19, '#ffe9a8') : ''),
  );
}

/** Two gloves that meet at (0, 0), each as wide as `size`. */
export const clash = (size: number) =>
  path(
    `M${times(20, i => [Math.cos((i * Math.PI) / 10), Math.sin((i * Math.PI) / 10)].map(v => (v * size * (i % 2 ? 0.42 : 0.85)).toFixed(1))).join(' ')}Z`,
    radial('#ffffff', '#ffe184 55', '#ffab1f'),
  ) +
  group('rotate(72)', place(glove('#ff4f7e'), -size / 2, 0, size)) +
  group('scale(-1 1) rotate(72)', place(glove('#22aef5'), -size / 2, 0, size));

/** Around the room of a defender, with a board for the name below. */
export const booth = () =>
  drawing(
    326,
    324,
    rect(6, 200, 314, 46, down('#1a0b3d00', '#1a0b3d99')) +
      path('M6 240 H320 V304 Q320 318 306 318 H20 Q6 318 6 304Z', down('#43239a', '#23135c')) +
      rect(6, 238, 314, 4, brass) +
      rect(6, 6, 314, 312, 'none', 16, outlined('#8f1848', 11)) +
      rect(6, 6, 314, 312, 'none', 16, outlined('#ffd76a', 4)) +
      group(
        'translate(163 0)',
        bothSides(
          path(
            'M-157 52 V22 Q-157 6 -141 6 H-111 Q-113 24 -135 28 Q-139 50 -157 52Z',
            down('#ff5f7e', '#b8245a'),
            gilt,
          ),
        ),
      ),
  );

/** A seal on a defender who has been fought. */
export const seal = (words: string, tone: string) =>
  drawing(
    140,
    140,
    group(
      'rotate(-14 70 70)',
      all(18, i => group(`rotate(${i * 20} 70 70)`, circle(70, 14, 11, deep(tone, 0.3)))) +
        circle(70, 70, 57, down(shade(tone, 0.3), tone), outlined('#ffffff', 3)) +
        circle(70, 70, 48, 'none', `${outlined('#ffffffb3', 2)} stroke-dasharray="5 5"`) +
        all(3, i => sparkle(52 + i * 18, i === 1 ? 37 : 42, 7)) +
        text(70, 90, words, 40, '#ffffff', { rim: deep(tone, 0.5) }),
    ),
  );

/** A stud on the bar of the guild's progress. */
export const stud = (isReached: boolean) =>
  drawing(
    40,
    40,
    isReached
      ? circle(20, 20, 17, brass, outlined('#ffffff', 3)) + stroke('M12 20 l6 6 10 -12', '#b8500a', 4)
      : circle(20, 20, 14, down('#23135c', '#43239a'), outlined('#9a7be8', 3)) + circle(20, 20, 4, '#9a7be8'),
  );

/** The gate while there is nobody to fight. */
export const shutDoors = () =>
  drawing(
    400,
    400,
    group(
      'translate(200 0)',
      rect(-168, 70, 336, 310, '#23135c', 8) +
        bothSides(
          rect(-156, 80, 154, 300, down('#e23462', '#8f1848'), 4) +
            all(15, i => circle(-132 + (i % 3) * 36, 124 + Math.floor(i / 3) * 54, 7, brass)) +
            circle(-26, 226, 14, brass) +
            circle(-26, 250, 15, 'none', outlined('#ffd76a', 5)),
        ) +
        rect(-190, 376, 380, 20, down('#b9a8e8', '#6b58b0'), 6) +
        group('translate(0 30)', roof(192, 52)),
    ),
  );
