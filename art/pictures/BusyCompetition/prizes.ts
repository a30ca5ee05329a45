/** What the contest is fought for, and how a duel may end. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  outlined,
  oval,
  path,
  place,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import { bust } from '../../figures/figure';
import { wreath } from '../../honours';
import { fanned, golden } from '../../opponents';
import { deep, type Gloss, gloss, veil } from '../../palette';
import { stranger } from '../../people';
import { skyline, stars } from '../../scenes';
import { all, bothSides, halo, turned, twinkle } from '../../shapes';
import { firework } from '../../stage';
import { crow, dog, peel, puff, star, wing } from '../BusyCompetitionDuel/things';
import { cup, sized } from './lobby';

/**
 * The order matters: `milestone` takes its tone by number, from mint for 1 to gold for 4, while
 * `confetti` goes round the list.
 */
const tones: Gloss[] = ['mint', 'sky', 'rose', 'gold'];
const coin = (x: number, y: number) =>
  oval(x, y + 3, 16, 7, '#c47a0c') + oval(x, y, 16, 7, golden, outlined('#c47a0c', 1.2));
/**
 * Stacks upwards from (x, y), lowest first, so that a later coin covers the one below. Five coins
 * put the top one at y - 28, and the sideways 2 keeps the pile from looking ruled.
 */
const coins = (x: number, y: number, count: number) => all(count, i => coin(x + (i % 2) * 2, y - i * 7));

/**
 * Scatters `count` scraps, used behind other things as well as for a picture of its own.
 */
function confetti(width: number, height: number, count: number) {
  const next = random(`confetti ${count}`);
  const scrap = (i: number) => rect(-7, -3, 14, 7, gloss[tones[i % 4]][i % 3 ? 0 : 1], 2);
  // Draws three numbers for a scrap, in the order x, y and turn. The margin of 12 exceeds half a
  // scrap's diagonal, about 8, so none is cut off: on a width of 680 the centres lie between 12
  // and 668.
  return all(count, i => turned(12 + next() * (width - 24), 12 + next() * (height - 24), next() * 180, scrap(i)));
}

/** A briefcase on (0, 0). The more `notes`, the less it shuts. */
export function briefcase(tone: Gloss, notes: number) {
  const [light, main, dark] = gloss[tone];
  const rim = outlined(deep(dark, 0.4), 2.5);
  // Its lower end at -16 lies within the case, and its head rises above the lid as the fan turns
  // it about a point at y -36.
  const note = () =>
    rect(-13, -66, 26, 50, down('#e0ffe8', '#6fd8a0'), 3, outlined('#12946a', 1.5)) + circle(0, -52, 6, '#12946a66');
  // The notes go first, so that the case hides their lower ends. The handle appears when `notes`
  // is 0, as a truthy count leaves it out.
  return (
    turned(0, -36, 0, fanned(notes, 22, note)) +
    (notes ? '' : stroke('M-18 -70 V-80 Q-18 -86 -12 -86 H12 Q18 -86 18 -80 V-70', deep(dark, 0.4), 7)) +
    rect(-52, -70, 104, 70, down(main, dark), 12, rim) +
    path('M-52 -58 Q-52 -70 -40 -70 H40 Q52 -70 52 -58 V-42 Q0 -24 -52 -42Z', down(light, main), rim) +
    bothSides(rect(28, -70, 10, 70, '#ffffff40') + rect(26, -44, 14, 14, golden, 3, outlined('#a8620a', 1.5))) +
    turned(0, -32, 0, star(13))
  );
}

/**
 * Takes n from 1 to 4. Number 1 is the shut case at a scale of 0.86, number 4 one with five notes
 * at 1.04, so a later milestone looks both larger and fuller.
 */
export const milestone = (n: number) =>
  drawing(
    120,
    120,
    halo(60, 64, 56, gloss[tones[n - 1]][0], 0.7) +
      sized(60, 114, 0.8 + n * 0.06, briefcase(tones[n - 1], [0, 2, 3, 5][n - 1])),
  );

/**
 * The cup sits inside the wreath's group and moves with it; its lower end comes to 122 + 104 =
 * 226. The coins are placed on the canvas itself and would have to be moved separately.
 */
export const grandPrize = () =>
  drawing(
    260,
    260,
    halo(130, 124, 124, '#fff3b0', 0.7) +
      turned(130, 122, 0, wreath(96) + turned(0, 104, 0, cup(1, 200))) +
      [coins(52, 240, 4), coins(86, 248, 2), coins(204, 240, 5), coins(172, 248, 2), twinkle(44, 40, 12)].join(''),
  );

const hostess = stranger('prize hostess', false, {
  hair: 'wavy',
  outfit: 'gown',
  main: '#e0457f',
  accent: '#ffd76a',
  pose: 'wave',
  mood: 'laugh',
});

/**
 * Serves twice, as the painted back and as the clip for the rays, so both keep the same edge. It
 * closes at y 280, 10 below the canvas, which keeps the lower line of its outline out of the
 * picture.
 */
const arch = 'M14 280 V150 Q14 4 340 4 T666 150 V280Z';

/** It stands on the upper edge of a window. */
export const prizeTable = () =>
  drawing(
    680,
    270,
    path(arch, down('#3a2088', '#a84fc0'), outlined('#ffd76a', 5)) +
      clip(
        path(arch, '#000'),
        turned(
          340,
          270,
          0,
          fanned(13, 14, () => path('M0 0 L-22 -360 H22Z', '#ffe9a82e')),
        ) + halo(340, 170, 170, '#fff3b0', 0.7),
      ) +
      confetti(680, 200, 36) +
      place(bust(hostess, 460, 400, 470), 196, 20, 288) +
      [sized(130, 264, 1.4, briefcase('rose', 5)), sized(560, 266, 1, cup(1, 190))].join('') +
      [coins(36, 254, 5), coins(228, 256, 4), coins(460, 256, 6), coins(642, 256, 3)].join(''),
  );

/** The night behind the podium. */
export function podiumSky() {
  // Stars first, then the skyline: both draw on this generator, so their order decides what each
  // gets. The confetti makes its own.
  const next = random('podium');
  // The first cup stands in the middle and highest, its lower end at 214, the second to the left
  // at 258, the third to the right at 278. They come last, in front of wreath and confetti.
  return drawing(
    680,
    400,
    rect(0, 0, 680, 400, down('#1a1048', '#5a2fa8 60', '#d86aa8')) +
      stars(next, 50, 240) +
      skyline(next, 400, 190, '#4a2a98', '#ffe9a8', 56) +
      turned(340, 0, 0, bothSides(path('M330 0 H350 L60 400 H-170Z', down('#fff6cf59', '#fff6cf00')))) +
      [firework(110, 70, 56, '#ff9cc8'), firework(580, 84, 62, '#8fe0ff'), halo(340, 130, 170, '#fff3b0', 0.7)].join(
        '',
      ) +
      turned(340, 122, 0, wreath(92)) +
      confetti(680, 260, 30) +
      [turned(340, 214, 0, cup(1, 190)), turned(124, 258, 0, cup(2, 140)), turned(556, 278, 0, cup(3, 126))].join(''),
  );
}

/**
 * The arrowhead is not derived from the line: its place and turn must be kept in step with the end
 * of `way` by hand. In `won` the last leg climbs 110 over a run of 110, which is 45 degrees, and
 * the head is turned by 44.
 */
const price = (way: string, tone: Gloss, [x, y, turn]: number[]) =>
  stroke(way, veil(gloss[tone][1], 0.3), 24) +
  stroke(way, gloss[tone][0], 9) +
  turned(x, y, turn, path('M0 -28 L22 12 H-22Z', gloss[tone][0]));
/**
 * The same oval twice, the darker one 10 lower, which gives the disc its thickness. What stands on
 * it has its foot between about 346 and 358.
 */
const ground = (tone: Gloss) =>
  oval(360, 356, 250, 30, down(gloss[tone][2], deep(gloss[tone][2], 0.6))) +
  oval(360, 346, 250, 28, down(gloss[tone][1], gloss[tone][0]));

/**
 * The ground is laid over the price line and under cup, coins and briefcase, so the order of the
 * terms is the order of depth.
 */
const won = () =>
  halo(360, 190, 190, '#fff3b0', 0.7) +
  price('M50 310 L150 220 L200 260 L480 130 L540 170 L650 60', 'rose', [654, 56, 44]) +
  [firework(110, 90, 62, '#ffe184'), firework(640, 250, 46, '#8fe0ff')].join('') +
  ground('rose') +
  turned(360, 180, 0, wreath(138)) +
  turned(360, 352, 0, cup(1, 320)) +
  [coins(200, 346, 7), coins(238, 356, 4), coins(164, 350, 3), sized(520, 358, 0.95, briefcase('gold', 5))].join('');

/** The cup lies where the peel has left it, and a crow has moved in. */
const lost = () =>
  halo(360, 220, 170, '#7c8dff', 0.7) +
  price('M50 70 L150 160 L200 120 L480 230 L540 190 L650 300', 'sky', [654, 304, 136]) +
  ground('grey') +
  oval(270, 350, 110, 12, '#5f8fe8a6') +
  stroke(
    all(22, i => `M${236 + ((i * 67) % 200)} ${168 + ((i * i * 29) % 110)} l-7 24`),
    '#a8d8ffcc',
    3.5,
  ) +
  sized(360, 94, 3.3, puff.replaceAll(down('#ffffff', '#e6dcff'), down('#a8a4cc', '#5f5a90'))) +
  turned(
    360,
    98,
    0,
    bothSides(stroke('M14 -6 q12 10 24 0', '#2a1a4f', 4)) + stroke('M-12 26 q12 -14 24 0', '#2a1a4f', 4),
  ) +
  turned(460, 284, -94, cup(2, 200)) +
  sized(456, 212, 0.85, crow + wing) +
  sized(540, 320, 0.8, peel);

/**
 * Everything balances about x 360: the pans hang at 190 and 530, 170 to either side, at the same
 * height and with three notes apiece.
 */
function drawn() {
  // The bowl follows the briefcase because its rim at 248 has to cover the foot of the case at
  // 250. The cords end 76 from the middle, inside the rim, which reaches 84.
  const pan = (x: number, tone: Gloss) =>
    stroke(`M${x - 76} 250 L${x} 90 L${x + 76} 250`, '#ffe9a8', 3) +
    sized(x, 250, 1, briefcase(tone, 3)) +
    path(`M${x - 84} 248 h168 q-20 36 -84 36 t-84 -36Z`, golden, outlined('#a8620a', 2.5));
  return (
    halo(360, 190, 190, '#8fe0ff', 0.7) +
    ground('sky') +
    path(
      'M350 70 H370 L376 310 Q420 320 424 348 H296 Q300 320 344 310Z',
      across('#d98a10', '#fff3b0 40', '#c47a0c'),
      outlined('#a8620a', 2.5),
    ) +
    [pan(190, 'rose'), pan(530, 'sky')].join('') +
    rect(176, 80, 368, 16, golden, 8, outlined('#a8620a', 2.5)) +
    turned(360, 78, 0, star(42))
  );
}

/** A win, a loss, a draw. */
export const outcome = (n: number) => drawing(720, 390, [won, lost, drawn][n - 1]());

/**
 * Nothing is painted behind the scraps, so the picture can lie over another.
 */
export const confettiRain = () => drawing(720, 640, confetti(720, 640, 70), { scale: 1 });

/** The watchdog would rather the player stayed. */
export const exit = () =>
  drawing(
    520,
    220,
    rect(0, 0, 520, 220, down('#3a2088', '#7a45b8 78', '#b88ad8 78', '#8f62cc'), 18) +
      halo(380, 110, 110, '#fff3b0', 0.7) +
      path('M330 172 H430 L470 220 H230Z', down('#fff3b0cc', '#fff3b01a')) +
      rect(330, 44, 100, 128, down('#fffbe6', '#ffd9a0'), 0, outlined('#ffd76a', 5)) +
      path('M430 44 L474 30 V190 L430 172Z', across('#a8623a', '#e8a868'), outlined('#6a3a1f', 2)) +
      circle(464, 116, 4, golden) +
      rect(346, 8, 68, 28, '#12946a', 6, outlined('#8bf0c9', 2)) +
      text(380, 29, '出口', 20, '#ffffff') +
      oval(190, 202, 130, 10, '#24104f59') +
      turned(300, 196, 14, stroke('M-50 -52 L-84 -72', '#ffd76a', 7) + briefcase('rose', 0)) +
      sized(
        116,
        140,
        1,
        turned(-50, -10, 0, dog.tail) +
          [-34, 28].map(x => turned(x, 22, -24, dog.leg('#ee9a2e'))).join('') +
          turned(0, 0, -6, dog.body) +
          turned(62, -44, 8, turned(8, 16, 2, dog.jaw) + dog.head),
      ) +
      stroke('M148 40 l-8 -14 M130 56 l-14 -8 M236 50 l8 -14', '#8fe0ff', 4),
  );
