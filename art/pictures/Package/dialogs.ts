/** What the dialogs of the bag stand in front of. */
import {
  circle,
  clip,
  down,
  drawing,
  edged,
  group,
  icon,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import { bust } from '../../figures/figure';
import { colour, gloss } from '../../palette';
import { stranger } from '../../people';
import { all, brass, edge, sparkle } from '../../shapes';
import { bow, present, shiny } from '../../wares';

/**
 * Drawn for the left side; showcase mirrors it for the right with x → 532 - x. The brass band
 * starts at -4, so its rounded end falls outside the stage and is clipped away.
 */
const curtain =
  path('M0 0 H120 C112 70 70 120 30 140 C44 170 48 200 46 220 H0Z', shiny(gloss.rose[1])) +
  stroke('M36 0 Q36 80 14 136 M76 0 Q70 80 22 138 M20 150 V220', '#a3175c59', 5) +
  rect(-4, 132, 44, 12, brass, 6);

const hostess = stranger('showcase', false, {
  hair: 'wavy',
  hairColor: '#c9793f',
  eye: '#3fa08a',
  outfit: 'party',
  main: '#5fc8f0',
  accent: '#ffe08a',
  mood: 'laugh',
  pose: 'wave',
  extra: 'flower',
});

/** A little stage for one item, and she who shows it. */
export const showcase = () =>
  drawing(
    532,
    220,
    clip(
      rect(0, 0, 532, 220, '#000', 22),
      rect(0, 0, 532, 220, down('#3d2288', '#a04fd8 70', '#ff8fc4')) +
        all(9, i => rect(70 + i * 46, 0, 22, 170, '#ffffff0d')) +
        rect(0, 168, 532, 52, down('#5a34b8', '#38207d')) +
        group('translate(532 0) scale(-1 1)', curtain) +
        curtain +
        path('M226 0 H306 L390 186 H142Z', down('#fff6c9a6', '#fff6c91f')) +
        circle(106, 110, 110, radial('#fff0d0a6', '#fff0d000')) +
        place(bust(hostess, 290, 230, 400), -40, 4, 290) +
        oval(266, 190, 126, 24, '#c9821c') +
        oval(266, 182, 126, 24, down('#fff3f9', '#ffc9e0'), edged('#ffd76a', 4)) +
        place(present(colour.grape, colour.gold), 386, 132, 76) +
        place(present(colour.rose, '#ffffff'), 440, 152, 60) +
        sparkle(376, 92, 14, gloss.gold[0]) +
        sparkle(356, 34, 7) +
        sparkle(414, 60, 8),
    ),
  );

/**
 * The box comes after the treasures, so the gem, which reaches down to y = 156, and the coin, down
 * to 160, seem to rise out of it behind the edge at 140. Band and bow are in one group with the
 * lid and tilt along with it.
 */
export const openGift = () =>
  drawing(
    340,
    280,
    path('M86 150 L30 20 H310 L254 150Z', down('#fff6c900', '#fff6c9cc')) +
      icon('gem-stone', 88, 84, 72) +
      icon('glowing-star', 132, 48, 84) +
      icon('coin', 192, 98, 62) +
      rect(70, 140, 200, 140, shiny(colour.grape), 12, edge(colour.grape, 4)) +
      rect(72, 142, 196, 14, '#ffffff40', 6) +
      rect(150, 140, 40, 140, shiny(colour.rose)) +
      group(
        'rotate(32 270 80)',
        rect(190, 64, 150, 34, shiny('#9b74ff'), 9, edge(colour.grape, 4)) +
          rect(250, 64, 30, 34, shiny(colour.rose)) +
          group('translate(193 18) scale(1.5)', bow(colour.rose)),
      ),
  );

/**
 * Flakes go through all four tones, but a curl takes entry n - 1: gold for the first picture and
 * rose for the third.
 */
const partyTones = [colour.gold, colour.sky, colour.rose, colour.mint];

/** A paper streamer in its confetti. */
export function streamer(n: number) {
  // The number is part of the seed, so that each of the pictures has a scatter of its own.
  const next = random(`streamer ${n}`);
  const flake = (i: number) => {
    // The position is kept because it is needed twice, as the centre of the turn and for the
    // rectangle; a flake thus spins on the spot instead of swinging around the corner of the
    // canvas. x stays within 14 to 184 and y within 14 to 144.
    const [x, y] = [14 + next() * 170, 14 + next() * 130];
    return group(`rotate(${Math.round(next() * 180)} ${x} ${y})`, rect(x - 6, y - 3, 13, 7, partyTones[i % 4], 2));
  };
  const curl = stroke(
    'M170 150 C150 90 96 96 110 122 C126 146 150 70 92 60 C50 54 56 96 76 84 C96 70 60 22 22 26',
    partyTones[n - 1],
    8,
  );
  // The first picture has the curl as drawn, the second only flakes, and the third a mirrored
  // curl, whose start at x = 170 moves to 30.
  return drawing(
    200,
    160,
    all(12, flake) + (n === 2 ? '' : group(n === 1 ? '' : 'translate(200 0) scale(-1 1)', curl)),
  );
}

/**
 * Without as const, values such as 'comma' would widen to plain strings, and a parameter that asks
 * for particular words would refuse the object.
 */
const barista = {
  man: true,
  hair: 'comma',
  hairColor: '#7a4a2f',
  eye: '#8a5a2f',
  outfit: 'smart',
  main: '#2fb98a',
  accent: '#ffd76a',
  mood: 'smile',
} as const;

/** The bonuses are written on its blackboard. */
export const drinksBar = () =>
  drawing(
    640,
    380,
    clip(
      rect(0, 0, 640, 380, '#000', 20),
      rect(0, 0, 640, 380, down('#ffe3c9', '#ffc9dc')) +
        all(16, i => rect(i * 40 + 6, 0, 18, 380, '#ffffff40')) +
        stroke('M556 0 V44', '#a8662f', 3) +
        circle(556, 84, 80, radial('#fff6c9', '#fff6c900')) +
        path('M524 72 Q556 16 588 72Z', shiny(colour.rose)) +
        rect(20, 18, 446, 280, shiny('#d9924a'), 16) +
        rect(32, 30, 422, 256, down('#38207d', '#2a1a4f'), 8) +
        text(243, 70, '今日加成', 26, '#ffc9e0') +
        stroke('M70 62 H170 M316 62 H416', '#ffc9e080', 3, 'stroke-dasharray="2 9"') +
        place(bust(barista), 440, 96, 220) +
        rect(0, 336, 640, 44, down('#c97f45', '#a8662f')) +
        rect(0, 326, 640, 16, down('#fff3e0', '#f2c794')) +
        icon('bubble-tea', 440, 264, 68) +
        icon('shortcake', 60, 282, 52) +
        icon('doughnut', 120, 292, 42),
    ),
  );
