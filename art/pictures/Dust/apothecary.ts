/** The dust shop: stardust in jars, under a window to the night. */
import { circle, clip, down, drawing, edged, icon, oval, path, radial, random, rect, stroke } from '../../drawing';
import { colour } from '../../palette';
import { all, brass, sparkle } from '../../shapes';
import { figureSkeleton } from '../../skeletons/figure';
import { flask, jar, stand } from '../../wares';

/**
 * The counter shows the first colour, the shelf the other four, and the loose dust cycles through
 * them all. The shelf reads up to index 4, so five are needed.
 */
const dusts = ['#8fd4ff', '#ff9cc8', '#ffe184', '#8bf0c9', '#c9a8ff'];

export function apothecary() {
  const next = random('apothecary');
  // A square sky of 300, larger than the round window of radius 136 that it is clipped to, so no
  // corner shows.
  const night =
    rect(420, 90, 300, 300, down('#160c48', '#4a5fd6')) +
    all(26, () => sparkle(430 + next() * 290, 100 + next() * 240, 2 + next() * 5)) +
    icon('crescent-moon', 640, 150, 54);
  // Six rows of eight bricks, odd rows moved left by 50. The gold ring is drawn after the clipped
  // sky and covers its cut edge. Shelf before jars, so that the jars stand in front of it.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#2c2a86', '#5a55c9 28')) +
      all(48, i =>
        rect((i % 8) * 100 - (Math.floor(i / 8) % 2) * 50, 88 + Math.floor(i / 8) * 46, 94, 40, '#ffffff0f', 6),
      ) +
      clip(circle(574, 240, 136, '#000'), night) +
      circle(574, 240, 136, 'none', edged('#ffd76a', 8)) +
      rect(-10, 240, 270, 12, brass, 6) +
      all(4, i => stand(jar(dusts[i + 1]), 34 + i * 62, 241, 72)),
  );
}

/**
 * The slab begins at 142; the space above stays empty except for the wares, so whatever lies
 * behind shows through.
 */
export const counter = () =>
  drawing(
    720,
    1080,
    rect(0, 160, 720, 920, down('#33298f', '#1f1657')) +
      rect(0, 160, 720, 48, down('#4a3fb8', '#33298f')) +
      rect(0, 142, 720, 20, down('#e9f0ff', '#a9b4f0')) +
      stand(jar(dusts[0]), 360, 148, 150) +
      icon('balance-scale', 166, 62, 88) +
      icon('books', 24, 82, 68) +
      stand(flask(colour.rose), 122, 148, 64) +
      rect(0, 972, 720, 108, down('#2c2280', '#1a1148')) +
      rect(0, 972, 720, 4, brass),
  );

export function stardust() {
  const next = random('stardust');
  // Motes narrow as they descend: the first may lie 100 to either side of the middle at y 14, the
  // last only 40 at y 104.
  const mote = (i: number) =>
    sparkle(110 + (next() - 0.5) * (200 - i * 8), 14 + i * 6, 4 + next() * 8, dusts[i % dusts.length]);
  return drawing(220, 150, all(16, mote));
}

/** Each of the goods lies under glass. */
export const bellJar = () =>
  drawing(
    220,
    246,
    path('M14 214 V70 Q14 6 80 6 H140 Q206 6 206 70 V214Z', down('#8fb8ff40', '#8fb8ff14'), edged('#b8ccff99', 2.5)) +
      oval(110, 90, 90, 80, radial('#8fd4ff59', '#8fd4ff00')) +
      stroke('M26 110 V72 Q26 42 42 28', '#ffffff8c', 4) +
      rect(4, 206, 212, 36, down('#6b5fe0', '#3d318f'), 12) +
      rect(4, 204, 212, 7, brass, 3),
  );

/**
 * The accent repeats the gold of the shop's window ring.
 */
export const keeper = () =>
  figureSkeleton(
    {
      man: true,
      hair: 'curly',
      hairColor: '#a9c4f5',
      eye: '#3f6fd6',
      outfit: 'campus',
      main: '#3d4fb8',
      accent: '#ffd76a',
      mood: 'smile',
      extra: 'glasses',
    },
    550,
  );
