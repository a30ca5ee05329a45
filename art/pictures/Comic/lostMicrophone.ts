/** The comic "消失的麦克风". */
import { circle, crop, down, drawing, outlined, oval, path, radial, rect, stroke, text, times } from '../../drawing';
import type { Look } from '../../figures/look';
import { streamer } from '../../people';
import { all, at, bothSides, iconAt, sparkle } from '../../shapes';
import { type Pose, posed } from '../Card/portrait';
import { portraitOf } from '../Card/portraits';
import { microphone } from '../Card/portraits/rare';
import { dots, ink, inked, noise, panel, rush } from './ink';

// Faces, around the middle of a head

const sweat = (x: number, y: number, turn = 0) =>
  at(x, y, path('M0 -20 C8 -6 13 2 13 9 A13 13 0 0 1 -13 9 C-13 2 -8 -6 0 -20Z', '#9fe0ff', inked(2.5)), 1, turn);
/**
 * A mouth alone, shared by `shocked` and `weeping`, which add what belongs around the eyes.
 */
const scream =
  path('M-22 60 Q0 46 22 60 Q26 96 0 96 Q-26 96 -22 60Z', '#8a1e3c', inked(3)) + oval(0, 87, 13, 7, '#ff8fa3');
/**
 * The pupils sit at 29 in eyes centred at 31, a little towards the nose. The drops are placed
 * singly, since the two sides differ in height and tilt.
 */
const shocked =
  bothSides(circle(31, 22, 22, '#ffffff', inked(3.5)) + circle(29, 22, 4, ink)) +
  scream +
  sweat(96, -40, 40) +
  sweat(-98, -20, -50);
/**
 * A thin white line within each broad blue one makes the tears shine. The mouth comes after them
 * and lies on top.
 */
const weeping =
  bothSides(stroke('M40 38 Q48 70 44 104', '#8fd8ff', 13) + stroke('M38 42 Q44 66 41 90', '#ffffff', 3)) + scream;
/**
 * Left uneven on purpose of the joke: two dabs on one side and one on the other, so nothing here
 * is mirrored.
 */
const smeared =
  circle(22, 66, 8, '#ffffff') + circle(31, 60, 6, '#ffffff') + circle(-18, 72, 5, '#ffffff') + sweat(78, -14);
/**
 * The hearts take the same middle as the eyes in `shocked`, (31, 22). At 52 wide they reach from 5
 * to 57 and leave a gap of 10 between them.
 */
const smitten = bothSides(iconAt('red-heart', 31, 22, 52));

/**
 * Fields in `look` win over those of the streamer, and the result is a new object. The portrait's
 * own `onHead` doesn't come along: a pose that wants it has to add it.
 */
const person = (id: number, pose: Pose, look: Partial<Look> = {}) => posed({ ...streamer(id), ...look }, pose);
/** From the waist up, to stand on the lower edge of a panel. */
const cutOut = (width: number, height: number, content: string) =>
  drawing(width, height, crop(0, 0, width, height, content), { scale: 1.5 });

export const kaiShocked = () =>
  cutOut(340, 340, at(170, -10, person(2002, { left: [118, 92], right: [118, 92], tilt: -4, onHead: shocked }), 0.84));

export function tangCaught() {
  // The portrait's headwear, fetched here because `person` passes on nothing but the streamer's
  // look and the pose.
  const hat = portraitOf(2003).onHead;
  // In `onHead` the later part lies on top, so the smears come after the hat. The third entry of
  // `left` is a drawing, the cake.
  const pose: Pose = {
    left: [22, 146, iconAt('shortcake', 0, -34, 90)],
    right: [26, 140],
    tilt: 8,
    onHead: hat + smeared,
  };
  return cutOut(290, 290, at(150, 12, person(2003, pose), 0.68));
}

export function maoWronged() {
  const { onHead } = portraitOf(2004);
  // The other way round from `tangCaught`: the tears go first, so that the portrait's headwear
  // lies over them.
  const pose: Pose = { left: [20, 130], right: [20, 130], tilt: -7, onHead: weeping + onHead };
  return cutOut(290, 280, at(145, -10, person(2004, pose), 0.7));
}

/**
 * The figures stand 130 units apart. The middle one is painted last and set 16 lower, so it comes
 * out in front of the two beside it.
 */
export const allSmitten = () =>
  cutOut(
    420,
    230,
    at(
      80,
      6,
      person(2004, { left: [9, -4], right: [9, -4], tilt: 8, onHead: portraitOf(2004).onHead + smitten }),
      0.56,
    ) +
      at(340, 6, person(2002, { left: [9, -4], right: [14, 158], tilt: -8, onHead: smitten }), 0.56) +
      at(210, 22, person(2003, { left: [8, -166], right: [8, -166], onHead: smitten }), 0.56),
  );

// Panels

export const title = () =>
  drawing(
    680,
    90,
    path('M24 12 H672 L656 82 H8Z', ink) +
      path('M18 5 H666 L650 74 H2Z', '#ff5fa2', inked()) +
      text(92, 50, '星光日常', 26, '#ffffff') +
      noise(368, 58, '消失的麦克风', 50, '#fff36b', -1) +
      at(590, 60, microphone, 0.62, 24),
  );

/**
 * Painted from the back wall to the sound word. The stand is drawn solid, but the microphone is
 * just a dashed red line in a glow, which shows where it should have been. The dots start small at
 * y 200 and grow towards the ceiling.
 */
export const studio = () =>
  panel(
    680,
    400,
    rect(0, 0, 680, 400, down('#6a4ae0', '#ff8fbd')) +
      dots(680, 200, 0, '#40249a') +
      rush(190, 220, 150, '#ffffff99') +
      path('M350 340 H680 V400 H320Z', '#ffcf8a', inked()) +
      oval(500, 366, 54, 12, '#4a3a7a', inked(3)) +
      stroke('M500 364 V312 M480 296 Q500 330 520 296', ink, 8) +
      circle(500, 280, 70, radial('#ffffffdd', '#ffffff00')) +
      stroke('M490 306 V268 A20 20 0 1 1 510 268 V306', '#e8263c', 4, 'stroke-dasharray="5 8"') +
      noise(600, 330, '空!', 58, '#8fe0ff', 12),
  );

/**
 * The lean of 36 puts the right edge at x 356 on top and 320 below. The left edge of `corridor`
 * runs from 40 to 4, so the two slants are parallel and the panels fit side by side; change both
 * leans together.
 */
export const kitchen = () =>
  panel(
    360,
    400,
    rect(0, 0, 360, 400, '#c8f5e6') +
      stroke(times(8, i => `M${i * 50} 0 V400 M0 ${i * 50} H360`).join(' '), '#ffffff', 3) +
      dots(360, 220, 400, '#7fdcc0') +
      rect(0, 220, 360, 10, '#ffcf8a', 0, inked(3)) +
      iconAt('cupcake', 36, 194, 52) +
      iconAt('birthday-cake', 300, 188, 64),
    [0, 36],
  );

/**
 * The streaks have lengths worked out from their index: 120, 173, 226, then 149, as 3 * 53 = 159
 * leaves 29 after 130. They look uneven but need no random numbers. Thirty of them, 12 apart,
 * cover the width of 346.
 */
export const corridor = () =>
  panel(
    346,
    400,
    rect(0, 0, 346, 400, down('#27357f', '#7f9ae8')) +
      all(30, i => stroke(`M${i * 12} 0 V${120 + ((i * 53) % 130)}`, '#141a52', 3)) +
      path('M150 0 H210 L340 400 H20Z', down('#fffbe0dd', '#fffbe044')) +
      noise(296, 220, '冤', 56, '#ffffff', 14),
    [36, 0],
  );

/**
 * The height of a toe follows from its distance to the middle: the outer ones lie at y -6, the
 * inner ones at -10, which makes the arch. Without a turn the toes point up.
 */
const paw = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    oval(0, 5, 11, 8, '#6e3a1c') +
      [-12, -4, 4, 12].map(toe => circle(toe, Math.abs(toe) / 2 - 12, 4, '#6e3a1c')).join(''),
    1,
    turn,
  );

/**
 * The prints climb by 11 at each step, and the odd ones sit 26 lower, like left and right feet:
 * (380, 170), (432, 185), (484, 148). The lens is filled, so it hides the small print at (536,
 * 163) beneath it, and a large one is drawn in its place. The handle comes before the lens, whose
 * rim covers the joint.
 */
export const trail = () =>
  panel(
    680,
    270,
    rect(0, 0, 680, 270, down('#3a2a6e', '#5a3f8a')) +
      stroke(times(6, i => `M0 ${i * 50 + 10} H680 M${(i * 190) % 680} ${i * 50 + 10} v50`).join(' '), '#241a3c88', 3) +
      path('M96 196 L680 40 V270 H330Z', '#ffe9a0cc') +
      stroke(
        'M0 110 C120 100 180 250 290 220 C380 190 310 130 290 170 C270 230 480 260 560 190 S650 140 690 150',
        ink,
        7,
      ) +
      all(6, i => paw(380 + i * 52, 170 - i * 11 + (i % 2) * 26, 74)) +
      at(
        70,
        200,
        rect(-80, -15, 84, 30, '#ff5470', 6, inked()) + path('M0 -15 L30 -26 V26 L0 15Z', '#ffd76a', inked()),
        1,
        -4,
      ) +
      stroke('M586 196 L640 256', ink, 24) +
      stroke('M600 212 L640 256', '#c9743a', 15) +
      circle(540, 150, 62, '#fff6d6', inked(16)) +
      circle(540, 150, 62, 'none', outlined('#ffcf4d', 8)) +
      at(540, 152, paw(0, 0, 74), 2.4) +
      stroke('M498 132 Q506 110 528 104', '#8fe0ff', 6),
  );

/**
 * The sofa is one half mirrored about x 340. The dark gap from y 170 to 274 is painted before it,
 * and the eyes at y 228 come later, so that they glow out of the gap between the legs.
 */
export const sofa = () =>
  panel(
    680,
    330,
    rect(0, 0, 680, 330, down('#2a1a5f', '#171038')) +
      rect(0, 262, 680, 70, down('#3a2a6e', '#7a5aa8')) +
      rect(70, 170, 540, 104, '#0a0620') +
      at(
        340,
        0,
        bothSides(
          rect(2, -20, 240, 120, '#b8407c', 26, inked()) +
            rect(2, 84, 250, 60, '#e05a98', 20, inked()) +
            path('M244 180 h36 l-6 96 h-22z', '#8a5a34', inked()) +
            rect(236, 30, 66, 150, '#c94a88', 28, inked()),
        ),
      ) +
      rect(60, 138, 560, 48, '#a03470', 14, inked()) +
      at(
        340,
        228,
        bothSides(
          circle(34, 0, 44, radial('#fff36b77', '#fff36b00')) +
            path('M12 6 Q30 -22 58 -8 Q44 20 12 6Z', '#fff36b') +
            oval(35, -1, 4, 12, ink),
        ),
      ) +
      dots(680, 110, 0, '#171038') +
      noise(170, 290, '呼噜…', 46, '#c9b0ff', -8) +
      noise(520, 280, '呼噜噜…', 52, '#c9b0ff', 7),
  );

/**
 * Shared by body, tail, ears and head, so that they pass for one coat. The tail is two strokes, 40
 * wide in ink and 30 in fur, which leaves an outline of 5 like that of the other parts. The
 * microphone is painted after the head and the paws after the microphone, so the paws seem to hold
 * it.
 */
const fur = '#ffb866';
/** Curled up around the microphone. */
const sleeper =
  oval(70, 30, 130, 82, down('#ffc98a', fur), inked(5)) +
  stroke('M70 -50 q12 20 0 42 M112 -46 q12 20 0 42 M152 -30 q8 18 -4 36', '#e08430', 10) +
  stroke('M184 56 C200 120 110 124 60 112', ink, 40) +
  stroke('M184 56 C200 120 110 124 60 112', fur, 30) +
  at(
    -66,
    0,
    bothSides(path('M22 -62 L84 -104 88 -16Z', fur, inked(5)) + path('M46 -58 L74 -80 76 -40Z', '#ffb8c0')) +
      oval(0, 0, 96, 76, down('#ffd29a', fur), inked(5)) +
      oval(0, 34, 46, 32, '#fff6e8') +
      stroke('M0 -70 V-44 M-24 -66 V-46 M24 -66 V-46', '#e08430', 8) +
      bothSides(
        stroke('M24 4 Q42 22 60 4 M0 28 Q8 46 24 36', ink, 5) +
          stroke('M72 24 L116 16 M72 36 L112 44', ink, 3) +
          oval(58, 30, 14, 8, '#ff8f9f99'),
      ) +
      path('M-9 18 H9 L0 29Z', '#ff7f9f', inked(2)),
    1,
    -12,
  ) +
  at(-30, 100, microphone, 1.7, -82) +
  oval(-70, 84, 24, 18, '#fff6e8', inked()) +
  oval(-6, 80, 24, 18, '#fff6e8', inked());

/**
 * Twelve rays, 30 degrees apart and about 15 wide, leave gaps of nearly their own width. They
 * reach 520 units from (330, 260); the farthest corner is about 436 away, so their ends stay out
 * of sight.
 */
export const kitten = () =>
  panel(
    680,
    440,
    rect(0, 0, 680, 440, '#ffe9a0') +
      all(12, i => at(330, 260, path('M0 0 L-70 -520 H70Z', '#ffc2da'), 1, i * 30)) +
      circle(330, 260, 270, radial('#ffffff', '#ffffff00')) +
      dots(680, 340, 440, '#ff9cc4') +
      oval(350, 384, 240, 30, '#d9709a77') +
      at(320, 256, sleeper, 1.1) +
      [
        [70, 200, 24],
        [610, 300, 28],
        [90, 370, 16],
        [590, 190, 14],
      ]
        .map(([x, y, size]) => sparkle(x, y, size))
        .join('') +
      noise(130, 130, 'Z z z', 56, '#8fe0ff', -16),
  );

/**
 * Phone, screen, sleeper and messages form one group and tilt together by -7. At 0.38 the sleeper,
 * some 360 units long, takes up about 138 of the screen's 164. The hearts rise beside it in steps
 * of 58, swaying by 22 and growing from 30 to 45.
 */
export const show = () =>
  panel(
    680,
    390,
    rect(0, 0, 680, 390, down('#8fe0ff', '#c9b0ff')) +
      rush(130, 230, 130, '#ffffff88') +
      dots(680, 270, 390, '#a080f0') +
      at(
        132,
        250,
        rect(-92, -156, 184, 320, ink, 24) +
          rect(-82, -146, 164, 300, down('#ffd6ec', '#fff3c9'), 16) +
          at(-8, 6, sleeper, 0.38) +
          rect(-72, -134, 144, 34, '#ff3355', 17) +
          text(0, -109, '在线 30000', 22, '#ffffff') +
          ['太可爱了', '嘘——小声点']
            .map((words, i) => text(-72, 92 + i * 26, words, 19, '#7646ff', { at: 'start' }))
            .join(''),
        1,
        -7,
      ) +
      all(4, i => iconAt('sparkling-heart', 236 + (i % 2) * 22, 300 - i * 58, 30 + i * 5, i * 12 - 20)) +
      noise(620, 160, '完', 54, '#fff36b', 10),
  );
