/** What moves on the stage of a story. Its origin lies 620 below the lower edge of the screen, in the middle. */
import type { Key } from '../../../src/engine';
import { down, drawing, edged, oval, random, stroke, times } from '../../drawing';
import type { Look } from '../../figures/look';
import { figureSkeleton, type Skeleton } from '../../skeletons/figure';

const floor = 620;
const high = 1280 + floor;

export const actorHeight = 1250;

export const actor = (look: Look) => closeBy(figureSkeleton(look, actorHeight, 2));

/** Puts a figure on the stage so that the screen ends at its knees. */
export function closeBy(made: Skeleton): Skeleton {
  const [figure, ...bones] = made.file.bones;
  return { ...made, file: { ...made.file, bones: [{ ...figure, y: 170 - floor }, ...bones] } };
}

const sheet = 800;

/** Drops that fall over and over: what leaves a sheet below enters it above. */
function drops(seed: string, count: number, long: number, width: number) {
  const next = random(seed);
  const lines = times(count, () => {
    const [x, y] = [Math.round(next() * 1000), Math.round(next() * sheet)];
    return `M${x} ${y} v${long} M${x} ${y - sheet} v${long}`;
  });
  return drawing(1000, sheet, stroke(lines.join(' '), '#d8e8ff8c', width), { scale: 1 });
}

const splash = drawing(
  90,
  30,
  oval(45, 18, 40, 8, 'none', edged('#d8e8ffb3', 3)) + stroke('M30 14 L24 3 M60 14 L66 3 M45 12 V0', '#d8e8ff', 3),
  { scale: 1.5 },
);

const light = drawing(96, 96, `<circle cx="48" cy="48" r="48" fill="${down('#ffd0e8b3', '#ff8fd080')}"/>`);

/** Falls again and again within a clip. */
const falling = (ms: number, clip: number): Key[] =>
  times(Math.round(clip / ms), i => [[i * ms, 0] as Key, [(i + 1) * ms, sheet] as Key]).flat();

/** Rain over the whole screen, and a neon letter that can't make up its mind. */
export function rain(): Skeleton {
  const length = 4200;
  const layers = { near: 420, far: 700 };
  const next = random('splashes');
  const splashes = times(9, i => ({
    name: `splash${i}`,
    x: next() * 700 - 350,
    y: 1010 - high + next() * 230,
    at: next() * 3400,
  }));
  return {
    pieces: { near: drops('near', 44, 74, 4), far: drops('far', 80, 40, 2.5), splash, light },
    file: {
      box: [-360, -high, 720, 1280],
      bones: [
        { name: 'wind', y: -high, rotation: 9 },
        ...Object.keys(layers).map(name => ({ name, parent: 'wind' })),
        ...splashes.map(({ name, x, y }) => ({ name, x, y })),
        { name: 'letter', x: 99, y: 276 - high },
      ],
      slots: [
        { name: 'letter', bone: 'letter', lighter: true, skins: { own: { frame: 'light' } } },
        ...splashes.map(({ name }) => ({ name, bone: name, skins: { own: { frame: 'splash' } } })),
        ...Object.keys(layers).flatMap(name =>
          times(3, i => ({
            name: `${name}${i}`,
            bone: name,
            skins: { own: { frame: name, x: 100, y: (i - 0.5) * sheet } },
          })),
        ),
      ],
      clips: [
        {
          name: 'stand_daiji',
          ms: length,
          bones: Object.fromEntries(Object.entries(layers).map(([name, ms]) => [name, { y: falling(ms, length) }])),
          slots: {
            letter: {
              alpha: [0, 900, 960, 1100, 1160, 1220, 1300, 2900, 2960, 3050].map(
                (ms, i) => [ms, i % 2 ? 0.05 : 0.5] as Key,
              ),
            },
            ...Object.fromEntries(
              splashes.map(({ name, at }) => [
                name,
                {
                  alpha: [
                    [0, 0],
                    [at, 0],
                    [at, 1],
                    [at + 380, 0],
                  ] as Key[],
                },
              ]),
            ),
          },
        },
      ],
    },
  };
}
