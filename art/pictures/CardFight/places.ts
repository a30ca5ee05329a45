/** The two halves of a fight: where the opponent waits, and the player's studio of each chapter. */
import {
  circle,
  clip,
  crop,
  down,
  drawing,
  group,
  icon,
  outlined,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import { colour, deep, shade, veil } from '../../palette';
import { bulbs, places, windowView } from '../../scenes';
import { all, halo, standing, turned, twinkle } from '../../shapes';
import { bunting } from '../PVE/props';

/** Around its middle. */
const board = (words: string, tone: string, size = 34, ink = '#ffffff') => {
  // The width allows a full square of the type size for each character, which suits Chinese
  // script, and adds 22 of margin on either side. '星光直播' at size 38 gives 4 * 38 + 44 = 196. A
  // space counts as a full character too. The height is twice the type size, so the origin lies in
  // the centre and the board can be tilted about it.
  const width = words.length * size + 44;
  return (
    rect(-width / 2, -size, width, size * 2, down(shade(tone, 0.15), deep(tone, 0.15)), 12, outlined('#ffffffd9')) +
    text(0, size * 0.36, words, size, ink)
  );
};
/**
 * Unlike the board, this has its origin on the baseline of the words, so the glow is lifted by
 * about a third of the type size to sit behind the middle of the letters. The glow's radii grow
 * with the text: '星光大赏' at 54 gets 172.8 by 81, and a rim of 9. The glow comes first, or it would
 * veil the letters.
 */
const neon = (words: string, tone: string, size: number) =>
  oval(0, -size * 0.35, words.length * size * 0.8, size * 1.5, radial(veil(tone, 0.55), veil(tone, 0))) +
  text(0, 0, words, size, '#ffffff', { rim: tone, rimWidth: size / 6 });
/**
 * The origin is at the middle of the foot, with the box rising 150 above it. Speakers of different
 * scale therefore stand on one floor when given the same y, as the pair at 540 in the third studio
 * does. The pairs hold the height and radius of the two cones, and the dot in a cone takes a third
 * of its radius.
 */
const speaker = (tone: string) =>
  rect(-52, -150, 104, 150, down('#4a3f78', '#241a4a'), 12, outlined(tone, 3)) +
  [
    [-112, 20],
    [-50, 36],
  ]
    .map(([y, r]) => circle(0, y, r, radial('#8a7fc0', '#1a1238'), outlined(tone, 3)) + circle(0, y, r / 3, tone))
    .join('');
/**
 * The origin is the left end of the desk top. The front begins at 14, inside the 22 of the slab
 * that is painted over it, so no gap can show between them. It reaches down to 234: a desk put at
 * 490 ends at 724, well past the 650 of a haunt, and the crop hides its lower edge.
 */
const desk = (width: number, tone: string) =>
  rect(12, 14, width - 24, 220, down(deep(tone, 0.2), deep(tone, 0.5))) +
  rect(0, 0, width, 22, down(shade(tone, 0.4), tone), 8);
/**
 * Drawn around its middle, so that it can hang askew without leaving its spot. In haunt 3003 six
 * of them hang in three columns 109 apart; at 92 wide they keep 17 between them, which is enough
 * for tilts from -4 to 4 degrees.
 */
const record = () =>
  rect(-46, -52, 92, 104, '#3a2a58', 6, outlined('#ffd76a', 5)) +
  circle(0, -6, 34, down('#fff3b0', '#e0a020')) +
  circle(0, -6, 22, 'none', outlined('#b8740f66', 2)) +
  circle(0, -6, 10, '#e0385f');
/**
 * Fifteen people, 52 apart, run from -6 to 722 and so fill the full width of 720. Height, lean and
 * colour come from the index, not from chance, and a row looks the same on each call. A body ends
 * 180 below its y: with a row at 470, even a person with no offset reaches 650, the bottom edge. A
 * smaller y would leave feet hanging in the air.
 */
const crowd = (y: number, tone: string) =>
  all(15, i =>
    standing(
      i * 52 - 6,
      y + ((i * 37) % 26),
      1,
      stroke(`M14 10 l${(i % 3) * 8 - 4} -76`, ['#ff8fd0', '#8fe0ff', '#ffe08a'][i % 3], 8) +
        circle(0, 0, 22, tone) +
        rect(-32, 20, 64, 160, tone, 26),
    ),
  );

/** A part of one of the usual places, from this height down, and what the opponent has brought there. */
type Haunt = [place: string, top: number, things: () => string];

/**
 * Keyed by the id passed to haunt. The first entry must be a key of the shared places; the second
 * is how much of that place is cut off above. The things use the coordinates of the finished 720 ×
 * 650 picture, not those of the place, so changing the height moves the ground but not them. They
 * are functions, drawn when their haunt is asked for, and later parts cover earlier ones: in 3002
 * the board stands between two rows of the crowd. In 2005 the even-odd rule punches the round
 * opening into the wall, through which the garden shows.
 */
const haunts: Record<number, Haunt> = {
  1002: [
    'park',
    380,
    () =>
      standing(10, 130, 1, bunting(700, ['#ff5f8a', '#ffd76a', '#5fc8ff'])) +
      standing(90, 540, 1, speaker('#ffd76a')) +
      icon('musical-notes', 130, 330, 70) +
      turned(260, 490, -5, board('广场舞天团', '#e0385f', 28, '#fff1a8')),
  ],
  1003: [
    'room',
    330,
    () =>
      rect(350, 110, 340, 560, '#a8694f', 10) +
      rect(372, 132, 296, 540, down('#fff6cf', '#ffc878')) +
      path('M372 132 L290 96 V660 H372Z', down('#c98a5a', '#8a5238'), outlined('#7a4630')) +
      circle(306, 420, 9, '#ffd76a') +
      turned(
        96,
        380,
        -6,
        rect(-62, -70, 124, 150, '#fffaf0', 4) +
          text(0, -22, '催租单', 32, '#e0385f') +
          stroke('M-42 4 H42 M-42 26 H42 M-42 48 H10', '#c9b8a8', 5) +
          circle(0, -66, 7, '#7c4dff'),
      ),
  ],
  1004: [
    'darkStudio',
    250,
    () =>
      rect(0, 0, 720, 650, '#0f2a3fb3') +
      halo(520, 300, 320, '#5ff0d0', 0.45) +
      all(3, i =>
        turned(
          90 + i * 150,
          470 - (i % 2) * 20,
          i * 4 - 4,
          rect(-68, -50, 136, 96, down('#1f4f6a', '#12283f'), 8, outlined('#6ff0e0', 3)) +
            stroke('M-50 -28 h60 M-38 -8 h80 M-38 12 h44', ['#7ff0b0', '#ff8fc4', '#ffe08a'][i], 6),
        ),
      ) +
      ['就这？', '我上我也行', '懂的都懂', '取关了']
        .map((words, i) => text(110 + ((i * 170) % 300), 190 + i * 58, words, 32, '#8ff0e0b3'))
        .join(''),
  ],
  1005: [
    'office',
    200,
    () =>
      standing(-10, 490, 1, desk(400, '#7a62c9')) +
      ['3', '2', '4']
        .map((mark, i) =>
          turned(
            70 + i * 112,
            410,
            i * 8 - 8,
            stroke('M0 30 V80', '#8a5a3a', 9) +
              circle(0, 0, 44, '#ffffff', outlined('#e0385f', 6)) +
              text(0, 19, mark, 54, '#e0385f'),
          ),
        )
        .join('') +
      standing(190, 220, 1, board('考核中 请肃静', '#30365f', 30)),
  ],
  2001: [
    'stage',
    300,
    () =>
      halo(520, 420, 360, '#ff8a2f', 0.8) +
      all(3, i =>
        standing(
          100 + i * 110,
          560,
          1,
          all(4 - (i % 2), k =>
            rect(-50, -38 - k * 38, 100, 36, down('#ffe2a8', '#d99f5a'), 9, outlined('#a8703f', 2.5)),
          ) + stroke(`M-14 ${(i % 2) * 38 - 166} q-14 -18 0 -34 t0 -34 m30 68 q-14 -18 0 -34`, '#ffffff99', 7),
        ),
      ) +
      standing(200, 230, 1, neon('新人挑战赛', '#ff7a2f', 46)),
  ],
  2003: [
    'dream',
    300,
    () =>
      rect(0, 0, 720, 650, down('#241466e6', '#5a2fb0b3')) +
      halo(520, 320, 340, '#bfe8ff') +
      circle(520, 320, 190, down('#ffffff', '#c9d8ff')) +
      all(5, i =>
        stroke(`M-10 ${400 + i * 16} C160 ${280 + i * 16} 300 ${560 + i * 16} 730 ${380 + i * 16}`, '#d9c6ff80', 2.5),
      ) +
      all(4, i => text(50 + i * 86, 420 + ((i * 47) % 70), '♪', 64, '#ffe08a')) +
      all(14, i => twinkle((i * 173) % 720, 130 + ((i * 97) % 260), 6 + (i % 3) * 4)) +
      standing(190, 240, 1, neon('粉丝100万', '#3fc1ff', 44)),
  ],
  2004: [
    'night',
    330,
    () =>
      halo(520, 340, 330, '#ffc23d', 0.55) +
      stroke('M110 300 V520 M280 300 V520', '#2a1a4f', 14) +
      rect(30, 160, 330, 170, down('#3a1f78', '#1d1245'), 14, outlined('#ffd76a', 6)) +
      icon('shark', 44, 190, 110) +
      standing(254, 262, 1, neon('金鲨传媒', '#f0901f', 42)) +
      all(6, i =>
        all(2 + ((i * 5) % 6), k =>
          oval(30 + i * 62, 580 - k * 20, 38, 14, down('#fff0a8', '#ffb52e'), outlined('#c97a10', 3)),
        ),
      ),
  ],
  2005: [
    'garden',
    250,
    () =>
      path(
        'M0 110 H720 V650 H0Z M260 400 a250 250 0 1 0 500 0 a250 250 0 1 0 -500 0Z',
        down('#fff8ee', '#ead8d0'),
        'fill-rule="evenodd"',
      ) +
      circle(510, 400, 250, 'none', outlined('#8a5260', 16)) +
      rect(70, 150, 96, 250, '#fffaf0', 4, outlined('#b8805a', 6)) +
      [...'以和为贵'].map((sign, i) => text(118, 212 + i * 54, sign, 46, colour.ink)).join('') +
      standing(-10, 500, 1, desk(280, '#a8623f')) +
      icon('teapot', 50, 404, 104) +
      icon('teacup-without-handle', 170, 450, 56),
  ],
  3002: [
    'stage',
    240,
    () =>
      crowd(470, '#4a2488') +
      turned(170, 330, -7, stroke('M-90 0 V150 M90 0 V150', '#ffe08a', 7) + board('星光我爱你', '#ff4f97', 38)) +
      crowd(540, '#24124f') +
      icon('balloon', 20, 150, 96) +
      icon('sparkling-heart', 280, 170, 76),
  ],
  3003: [
    'street',
    400,
    () =>
      rect(20, 150, 350, 420, down('#7a3f6a', '#4a2450'), 14, outlined('#e0b85a', 8)) +
      all(6, i => turned(86 + (i % 3) * 109, 320 + Math.floor(i / 3) * 124, ((i * 7) % 9) - 4, record())) +
      turned(195, 206, -3, board('全是我写的', '#b8405f', 32, '#fff1a8')),
  ],
  3004: [
    'rain',
    330,
    () =>
      halo(220, 300, 300, '#d0e8ff') +
      stroke('M250 130 L180 290 240 300 140 520 M206 232 L120 270 90 350', '#fff6b0', 12) +
      stroke('M250 130 L180 290 240 300 140 520', '#ffffff', 5) +
      all(9, i => circle(i * 90, 110 + ((i * 31) % 50), 80, down('#2f3468', '#59619f'))) +
      turned(290, 430, 50, icon('umbrella', -50, -50, 100)),
  ],
  3005: [
    'ballroom',
    260,
    () =>
      halo(520, 330, 320, '#fff0b8', 0.7) +
      all(5, i =>
        standing(
          46 + i * 72,
          500 - (2 - Math.abs(i - 2)) * 34,
          1,
          rect(-33, 0, 66, 220, down('#fff6ea', '#c9a8d8'), 5) + icon('trophy', -37, -72, 74),
        ),
      ) +
      standing(190, 250, 1, neon('星光大赏', '#e09a1f', 54)),
  ],
};

/** Where an opponent waits, 720 × 650. The right half stays free for the figure. */
export function haunt(id: number) {
  // An id without an entry still gets a complete picture: the dusk from 300 down, with nothing
  // added. The empty string matters there, since the result is joined to the ground as text.
  const [place, top, things] = haunts[id] ?? ['dusk', 300, () => ''];
  // Moving the ground up by its cut brings that height to the top edge: for 1003 the room is
  // shifted by -330, and its part from 330 to 980 fills the picture. The id is in the seed, so
  // 2001 and 3002, both on the stage, do not share one.
  const ground = group(`translate(0 ${-top})`, places[place](random(`stage ${id}`)));
  // The crop cuts off what the things let hang over the edges. The veil comes last and so darkens
  // ground and things alike, at the top and the bottom, while the stretch from 30 to 70 percent
  // stays clear.
  return drawing(
    720,
    650,
    crop(0, 0, 720, 650, ground + things()) +
      rect(0, 0, 720, 650, down('#1d0f4580', '#1d0f4500 30', '#1d0f4500 70', '#1d0f4566')),
  );
}

/**
 * The origin is the middle of the ring. The stand ends 330 below it, so at y 370 it reaches 700
 * and leaves the 690 of the studio with no visible foot. The white ring is 8 narrower than the
 * warm one beneath, which leaves a warm edge of 4 inside and out. The studio paints this light
 * over whichever room the chapter picks. Chapters count from 1 and start over after the last room:
 * chapter 4 gives (4 - 1) % 3 = 0, the first one again.
 */
const ringLight = (x: number, y: number) =>
  standing(
    x,
    y,
    1,
    halo(0, 0, 150, '#fff6e0', 0.7) +
      stroke('M0 60 V330', '#3a2a68', 9) +
      circle(0, 0, 62, 'none', outlined('#ffd9a8', 22)) +
      circle(0, 0, 62, 'none', outlined('#ffffff', 14)) +
      stroke('M0 52 V26', '#3a2a68', 6) +
      rect(-17, -30, 34, 58, '#2a1a4f', 7) +
      circle(0, -18, 4, '#ff5470'),
  );
/**
 * Here y is the floor, and the box rises from it by its size and is 1.2 times as wide. The tape
 * starts at 0.5 and is 0.2 wide, so its middle is at 0.6, half the width. The carton of 130 at x
 * 590 would end at 746 and is cut at the edge of the picture.
 */
const carton = (x: number, y: number, size: number) =>
  rect(x, y - size, size * 1.2, size, down('#f0c088', '#c98f58'), 5, outlined('#a8703f', 2)) +
  rect(x + size * 0.5, y - size, size * 0.2, size * 0.45, '#fff1d0');

/** The company grows: a rented room, a studio, a stage. */
const studios = [
  () =>
    rect(0, 0, 720, 690, down('#bfe0ff', '#b0a0f0')) +
    all(9, i => rect(i * 84, 0, 42, 690, '#ffffff30')) +
    windowView(30, 130, 170, 200, places.dusk(random('garret'))) +
    bulbs(140, 50, random('bulbs')) +
    turned(520, 230, 4, stroke('M-70 -34 L0 -76 70 -34', '#8a5a3a', 3) + board('星光直播', '#d99f5a', 38)) +
    carton(480, 540, 100) +
    carton(590, 540, 130) +
    icon('potted-plant', 620, 316, 100),
  () =>
    rect(0, 0, 720, 690, down('#2f4fb0', '#2a1f78')) +
    all(48, i =>
      rect(
        (i % 8) * 90 + 5,
        Math.floor(i / 8) * 90 + 5,
        80,
        80,
        (i + Math.floor(i / 8)) % 2 ? '#ffffff0d' : '#8fe0ff1f',
        12,
      ),
    ) +
    halo(180, 300, 320, '#5fd0ff') +
    standing(530, 240, 1, neon('星光直播', '#22aef5', 58)) +
    all(12, i =>
      rect(480 + i * 19, 440 - 20 - ((i * 53) % 110), 13, 120 + ((i * 53) % 110), down('#ff8fd0', '#5fd0ff'), 6),
    ),
  () =>
    rect(0, 0, 720, 690, down('#1d2a78', '#6a3fc0')) +
    all(14, i => turned(180, 320, i * 25.7, path('M0 0 L-60 -700 H60Z', '#8fe0ff1f'))) +
    halo(180, 300, 300, '#ffe9a8') +
    all(26, i => twinkle((i * 197) % 720, 60 + ((i * 89) % 440), 5 + (i % 4) * 3, '#fff1a8')) +
    standing(530, 240, 1, neon('星光直播', '#f0a01f', 62)) +
    standing(650, 540, 1, speaker('#8fe0ff')) +
    standing(540, 540, 0.8, speaker('#ff8fd0')),
];

/** The lower half. Its upper edge slants, and cuts the opponent off at the hips. */
export const studio = (chapter: number) =>
  drawing(
    720,
    690,
    clip(
      path('M0 0 L720 116 V690 H0Z', '#000'),
      crop(0, 0, 720, 690, studios[(chapter - 1) % studios.length]() + ringLight(410, 370)),
    ),
  );
