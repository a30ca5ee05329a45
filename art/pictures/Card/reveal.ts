/** The reveal of a new streamer. */
import type { Key } from '../../../src/engine';
import { revealTurnsAt as turnsAt } from '../../../src/Modules/Card/enums';
import {
  across,
  blur,
  circle,
  type Drawing,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  slant,
  stroke,
  text,
  times,
} from '../../drawing';
import { wordPicture } from '../../fonts';
import { rays } from '../../kit';
import { fitted, rank, rankColor, rankTone } from '../../ornaments';
import { deep, shade, veil } from '../../palette';
import { all, at, bothSides, gilt, sparkle } from '../../shapes';
import type { Skeleton } from '../../skeletons/figure';
import { assemble, both, clip, light, type Piece, ring, stars, turn } from '../../skeletons/things';
import { gem } from '../CardScreens/frames';

/**
 * The qualities that get pictures and skins. The first, 2, is also the one the skeleton shows
 * until another skin is chosen.
 */
const qualities = [2, 3, 4, 5];
/**
 * Has to outlast the latest key, which is the fading of the sparks 1600 after the turn.
 */
const ms = turnsAt + 2400;
/** The middle of the card. */
const y = -140;

/** A card of 560 × 840 around (0, 0), with room for its ornaments, at half its size. */
const card = (svg: string) => drawing(340, 480, at(170, 240, svg, 0.5));
/**
 * The edge of the card moved inwards, or outwards if inset is negative: -12 gives 584 × 864. The
 * corner radius changes along with it, so nested outlines stay parallel, but never drops below 8.
 * card() leaves 60 on each side for what sticks out.
 */
const outline = (inset: number, fill: string, more = '') =>
  rect(-280 + inset, -420 + inset, 560 - 2 * inset, 840 - 2 * inset, fill, Math.max(8, 14 - inset), more);
/**
 * Takes something drawn at the upper left and mirrors it down and then across, so that it appears
 * in all four corners.
 */
const corners = (svg: string) => bothSides(svg + group('scale(1 -1)', svg));
const flourish = (paint: string) =>
  stroke(
    'M-262 -310 C-270 -380 -240 -410 -170 -402 M-262 -310 c30 0 36 -34 14 -36 M-170 -402 c0 30 -34 36 -36 14',
    paint,
    7,
  );

/**
 * The sparkles form a grid of 6 columns and 9 rows at steps of 90. The 16 rays alternate between
 * long and short, and the round plate after them covers their feet, which start at its radius of
 * 150.
 */
const back = () =>
  card(
    outline(-12, gilt) +
      outline(0, down('#5a2fc0', '#24125c')) +
      all(54, i => sparkle(-225 + (i % 6) * 90, -360 + Math.floor(i / 6) * 90, i % 2 ? 9 : 15, '#ffffff22')) +
      outline(22, 'none', outlined('#ffcf4d', 3)) +
      corners(at(16, 16, flourish('#ffcf4d'))) +
      circle(0, 0, 250, radial('#ff7fd099', '#ff7fd000')) +
      all(16, i => at(0, 0, path(`M-12 -150 L0 ${i % 2 ? -196 : -240} 12 -150Z`, gilt), 1, i * 22.5)) +
      circle(0, 0, 150, down('#35188f', '#170c45'), outlined('#ffcf4d', 9)) +
      circle(0, 0, 128, 'none', `${outlined('#ffcf4d88', 3)} stroke-dasharray="3 12"`) +
      text(0, 66, '?', 190, gilt) +
      gem(0, -330, 26, '#ff5fa2') +
      gem(0, 330, 26, '#3fc1ff'),
  );

/**
 * Five feathers from one root at the lower left, each smaller (1.2 down to 0.4) and turned further
 * out (2 to -34 degrees) than the one before. The caller mirrors them for the right side.
 */
const wing = (tone: string) =>
  all(5, i =>
    at(
      -284,
      330,
      path('M0 0 C-30 -40 -26 -130 -4 -190 C22 -120 24 -50 0 0Z', down('#ffffff', tone), outlined('#ffffff', 2)),
      1.2 - i * 0.2,
      2 - i * 9,
    ),
  );

/** Each quality adds to the ornaments of the one below. */
function frame(quality: number) {
  // Three tones: pale for the wings, main for the gems, dark for the outer rim.
  const [pale, main, dark] = rankColor(quality);
  // Quality 5 gets a metal of many colours; the others shine in their own tones.
  const metal =
    quality === 5 ? slant('#ffd6ec', '#ff5fa2', '#ffd76a', '#8fe0ff', '#ff7fd0') : slant(pale, main, '#ffffff', main);
  // The order is the ladder of ornaments: the slice below takes the first quality - 1 entries, so
  // 2 gets the corner gems and 5 gets everything. The crown reaches up to -476, and the picture
  // ends at -480.
  const ornaments = [
    corners(gem(-280, -420, 22, main)),
    corners(flourish('#ffffff')) + bothSides(gem(-286, 0, 26, main)),
    path('M-70 -416 L-84 -462 -38 -440 0 -476 38 -440 84 -462 70 -416Z', gilt, outlined('#a85c00')) +
      gem(0, -436, 15, '#ff3355'),
    bothSides(wing(pale) + sparkle(-300, -250, 30) + sparkle(-306, -160, 16)),
  ];
  // The metal stroke of 19 lies on a dark one of 26 along the same line, which leaves a dark rim
  // of 3.5 on both sides. Ornaments come last, to lie on the metal.
  return card(
    outline(-7, 'none', outlined(deep(dark, 0.5), 26)) +
      outline(-7, 'none', outlined(metal, 19)) +
      outline(3, 'none', outlined('#ffffffcc', 2.5)) +
      ornaments.slice(0, quality - 1).join(''),
  );
}

/** By slot: what differs with the quality. */
const marks: Record<string, (quality: number) => Drawing> = {
  // The words differ in length, so they are fitted into one box; the four skins of a slot share
  // its place and scale.
  pingji_01: quality => fitted(wordPicture(rank[quality], rankTone[quality], 92), 220, 138),
  // The last number grows with the quality: 12 for 2, 21 for 5.
  pingji_02: quality => drawing(240, 240, blur(0.8, rays(rankColor(quality)[0], 240, 6 + quality * 3).svg)),
  pingji_03: frame,
  pingji_04: quality => light(rankColor(quality)[1], 120),
};

/**
 * Lies at the same y as the blank for the name. The larger sparkles stand at ±150, where that
 * blank of 300 ends.
 */
const ribbon = () =>
  drawing(
    640,
    100,
    rect(0, 6, 640, 88, across('#1a0c4000', '#1a0c40f2 25', '#1a0c40f2 75', '#1a0c4000')) +
      [4, 92].map(top => rect(0, top, 640, 4, across('#ffcf4d00', '#ffe9a8', '#ffcf4d00'))).join('') +
      at(320, 50, bothSides(sparkle(150, 0, 18, '#ffe08a') + sparkle(186, 0, 9, '#ffe08a'))),
  );

/** Takes the place of a picture that is put in for each card. */
const blank = (name: string, width: number, height: number, y: number): Piece => ({
  name,
  drawing: drawing(width / 10, height / 10, ''),
  y,
  scale: 10,
});

/** Times count from the turn of the card. */
const keys = (...list: Key[]): Key[] => list.map(([time, ...rest]) => [turnsAt + time, ...rest]);
/**
 * Grows with an overshoot within 400 of the given time: pop(800) runs from 800 to 1200 after the
 * turn.
 */
const pop = (time: number, from = 0) => keys([time, from, 'backOut'], [time + 400, 1]);
/**
 * Takes 160 where pop takes 400, so a thing is fully visible while it is still growing.
 */
const appear = (time: number) => ({ alpha: keys([time, 0], [time + 160, 1]) });

/** Three heartbeats, each stronger. */
const beats = (rest: number, by: number): Key[] =>
  [1, 2, 3].flatMap(n =>
    keys([n * 330 - 1400, rest], [n * 330 - 1310, rest + by * n, 'sineInOut'], [n * 330 - 1100, rest]),
  );
/**
 * Swings to alternate sides, further each time, up to 3.2 degrees at i = 20. The last key sets 0
 * at -205, so the card hangs straight before it turns.
 */
const tremble = keys(...times(22, (i): Key => [-1150 + i * 45, i === 21 ? 0 : (i % 2 ? 1 : -1) * i * 0.16]));
/**
 * Shared by the setting and the frame, which have to open as one. They start from no width at the
 * moment the back has closed to none.
 */
const turned = { scaleX: keys([0, 0, 'backOut'], [320, 1]) };

/**
 * The first record moves things, the second sets their alpha. The drop of the back counts from the
 * start of the clip, the other keys from the turn; the earliest lies at -1300, so turnsAt must not
 * be smaller than 1300. The beats peak at -980, -650 and -320 and end at -110, where the back
 * starts to narrow. It has no alpha: its width of 0 keeps it out of sight after the turn, while
 * the flash at its brightest covers the change.
 */
const play = () =>
  clip(
    'play',
    ms,
    {
      back: {
        y: [
          [0, -900, 'backOut'],
          [480, 0],
        ],
        rotation: tremble,
        scaleX: [...beats(0.62, 0.035), ...keys([-110, 0.7], [0, 0])],
        scaleY: [...beats(0.62, 0.035), ...keys([0, 1])],
      },
      gathering: { rotation: turn(turnsAt, 200), ...both(keys([-1300, 1.8], [0, 0.3])) },
      pingji_04: both([...beats(0.6, 0.14), ...keys([200, 1.3])]),
      pingji_02: { rotation: turn(ms, 70), ...both(keys([-600, 0.3], [0, 0.6, 'quintOut'], [600, 1])) },
      setting: turned,
      pingji_03: turned,
      hero: both(pop(140, 0.8)),
      wave: both(keys([0, 0.2, 'quintOut'], [900, 2])),
      sparks: { rotation: turn(ms, -50), ...both(keys([0, 0.2, 'quintOut'], [1400, 1.2])) },
      pingji_01: both(keys([560, 4, 'quintOut'], [900, 1])),
      ribbon: { scaleX: pop(800) },
      namePic: both(pop(920)),
      desc: both(pop(1100)),
    },
    {
      gathering: { alpha: keys([-1300, 0], [-700, 1], [0, 1], [1, 0]) },
      pingji_04: { alpha: keys([-1200, 0], [-300, 1], [400, 1], [1400, 0.45]) },
      pingji_02: { alpha: keys([-600, 0], [0, 1], [400, 1], [1400, 0.55]) },
      hero: appear(140),
      wave: { alpha: keys([0, 0], [1, 1], [900, 0]) },
      sparks: { alpha: keys([0, 0], [1, 1], [900, 1], [1600, 0]) },
      flash: { alpha: keys([-120, 0], [0, 1], [450, 0]) },
      pingji_01: appear(560),
    },
  );

/** Her pictures and the marks of her quality are put in for each card; the light tells the quality before the turn. */
export function reveal(): Skeleton {
  // Starts each mark with the picture of quality 2 at the card's middle; whatever stands in more
  // wins, as for the y of pingji_01.
  const mark = (name: string, more: Partial<Piece>): Piece => ({ name, drawing: marks[name](2), y, ...more });
  // Listed from back to front. The hero comes after the frame and is taller than the card, 960 to
  // 840, so she can reach beyond it. Cards are drawn at half size, hence the scale of 2. The flash
  // is last and measures 900 × 1600, enough to cover the whole area.
  const skeleton = assemble(
    [-360, -640, 720, 1280],
    [
      mark('pingji_04', { scale: 11, lighter: true }),
      mark('pingji_02', { scale: 7, lighter: true }),
      { name: 'gathering', drawing: stars('#ffe08a', 240), y, scale: 4, lighter: true },
      { name: 'back', drawing: back(), y, scale: 2 },
      blank('setting', 560, 840, y),
      mark('pingji_03', { scale: 2 }),
      blank('hero', 480, 960, y + 98),
      { name: 'wave', drawing: ring('#fff3c9', 200), y, scale: 4, lighter: true },
      { name: 'sparks', drawing: stars('#ffe08a', 240), y, scale: 3.6, lighter: true },
      { name: 'ribbon', drawing: ribbon(), y: 440 },
      blank('namePic', 300, 100, 440),
      blank('desc', 360, 50, 514),
      mark('pingji_01', { x: -226, y: -540 }),
      { name: 'flash', drawing: drawing(9, 16, rect(0, 0, 9, 16, '#fffaf0')), scale: 100 },
    ],
    [play()],
  );
  // Gives each mark's slot one picture per quality in place of the single one it was assembled
  // with.
  for (const slot of skeleton.file.slots.filter(({ name }) => marks[name])) {
    // Built from the last character of the slot's name: pingji_03 at quality 5 becomes pz3_5.
    // Names of marks therefore have to differ in that character.
    const skinOf = (quality: number) => `pz${slot.name.at(-1)}_${quality}`;
    delete skeleton.pieces[slot.name];
    for (const quality of qualities) skeleton.pieces[skinOf(quality)] = marks[slot.name](quality);
    // Each skin bears the name of the picture it shows.
    slot.skins = Object.fromEntries(qualities.map(skinOf).map(skin => [skin, { frame: skin }]));
    slot.skin = skinOf(2);
  }
  return skeleton;
}

/** A dark stage under the stars. */
export function revealStage() {
  // Every star takes four numbers in a fixed order: x, y, size and tone. The stars end at y 960,
  // and their sizes run from 2 to 8.
  const next = random('reveal');
  const star = () => sparkle(next() * 720, next() * 960, 2 + next() * 6, veil(shade('#b79bff', next()), 0.8));
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#0c0626', '#241058', '#3c1878 75', '#120830')) +
      all(90, star) +
      oval(360, 1050, 520, 130, radial('#b06bff88', '#b06bff00')) +
      oval(360, 1062, 310, 62, down('#4a28a8', '#1c0e4a')) +
      oval(360, 1036, 310, 58, down('#3a1f8a', '#7c54e0'), outlined('#ffcf4d', 4)) +
      oval(360, 1034, 240, 40, radial('#ffffff66', '#ffffff00'), outlined('#ffffff44', 2)),
  );
}

/** A searchlight that stands at the bottom of its picture. */
export const beam = () =>
  drawing(120, 400, path('M57 400 L0 0 H120 L63 400Z', down('#c9b0ff00', '#c9b0ff77')), { scale: 1 });
