/** What floats over the fighters and lies under them. */
import { down, drawing, outlined, oval, path, radial, rect, stroke } from '../../drawing';
import { type Gloss, gloss } from '../../palette';
import { all, turned } from '../../shapes';

/**
 * The paint in `barOf` repeats 110 and 10 as plain numbers, so a change made here alone alters the
 * canvas and not the bar drawn on it.
 */
export const barSize = { width: 110, height: 10 };

/**
 * The pale strip, inset by 4 at both ends, goes over whatever paint is handed in, so `bar` and
 * `trail` differ in their paint alone.
 */
const barOf = (paint: string) =>
  drawing(barSize.width, barSize.height, rect(0, 0, 110, 10, paint, 5) + rect(4, 1.5, 102, 2.5, '#ffffff70', 1.2));

/**
 * Yields a function that draws when it is called, the form that `trail` and `barBed` have already.
 */
export const bar = (tone: Gloss) => () => barOf(down(gloss[tone][0], gloss[tone][1]));
export const trail = () => barOf('#fff6d8');
/**
 * Larger than `barSize` by 6 both ways, so a bar centred on it leaves 3 of the bed showing at the
 * edges.
 */
export const barBed = () => drawing(116, 16, rect(1, 1, 114, 14, '#1c1040', 7, outlined('#ffe9c0b0', 1.5)));

export const targetFlag = () =>
  drawing(40, 32, path('M4 4 L20 11 36 4 20 29Z', down('#ff8a8a', '#f01f47'), outlined('#ffffff')));

/**
 * The four ticks cross the rim, which runs from x 6 to 174 and from y 5 to 59, and end 2 short of
 * the canvas edge.
 */
export const targetRing = () =>
  drawing(
    180,
    64,
    oval(90, 32, 84, 27, radial('#ff3f5f00', '#ff3f5f90'), outlined('#ffd0d8')) +
      stroke('M2 32 h22 M156 32 h22 M90 2 v9 M90 53 v9', '#ffffff', 4),
  );

/** Lies under the own role. */
export const ownRing = () =>
  drawing(
    180,
    64,
    oval(90, 32, 86, 29, radial('#7dffb000', '#7dffb030 60', '#7dffb0a0')) +
      oval(90, 32, 84, 27, 'none', outlined('#d8ffe8')),
  );

/** Points upwards. */
export const arrow = () =>
  drawing(36, 40, path('M18 3 L33 21 H24 V37 H12 V21 H3Z', down('#ffd76a', '#ff4f3f'), outlined('#ffffff', 2.5)));

/** Its tail points down, at the one who speaks. */
export const bubble = () =>
  drawing(
    184,
    92,
    path(
      'M18 2 H166 Q182 2 182 18 V46 Q182 62 166 62 H92 Q88 78 94 90 Q70 80 66 62 H18 Q2 62 2 46 V18 Q2 2 18 2Z',
      down('#ffffff', '#fff0f6'),
      outlined('#b08bff', 2.5),
    ),
  );

export const dropName = () => drawing(108, 28, rect(0, 0, 108, 28, '#140a30e0', 14));

/** The card that stands on the empty dais. */
export const placeCard = () =>
  drawing(
    320,
    250,
    rect(6, 6, 308, 238, down('#3a2080f0', '#1c1040f0'), 26, outlined('#f0c060', 4)) +
      rect(16, 16, 288, 218, 'none', 18, outlined('#f0c06060', 1.5)) +
      all(2, i => turned(60 + i * 200, 78, 45, rect(-4, -4, 8, 8, '#f0c060'))),
  );
