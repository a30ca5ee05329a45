/** Plates, tags and signs of the card screens. */
import {
  across,
  circle,
  down,
  drawing,
  edged,
  group,
  icon,
  outlined,
  path,
  place,
  radial,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { dusk, kit } from '../../kit';
import { deep, type Gloss, gloss, shade } from '../../palette';
import { all, gilt, sparkle } from '../../shapes';
import { gem } from './frames';

/** Hangs beside a streamer, with her name, her aptitude and her stars. */
export const pennant = () =>
  drawing(
    150,
    420,
    path(
      'M8 10 H142 V160 L104 184 V388 L75 412 46 388 V184 L8 160Z',
      down('#2a1858f0', '#3a1a7ad9'),
      outlined('#ffcf4d'),
    ) +
      stroke('M24 118 H126', '#ffe18466', 2) +
      rect(0, 3, 150, 12, gilt, 6),
  );

export const powerPlate = () =>
  drawing(
    400,
    76,
    rect(0, 12, 400, 54, across('#1f114200', '#1f1142f0 18', '#1f1142f0 82', '#1f114200')) +
      [11, 64].map(y => rect(0, y, 400, 3, across('#ffcf4d00', '#ffe184', '#ffcf4d00'))).join('') +
      icon('fire', 62, 8, 52) +
      text(148, 49, '人气', 28, down('#ffffff', '#ffe184')),
  );

/** The line over the cards of one kind. */
export const heading = () => {
  const wing = rect(0, 23, 170, 4, across('#ffcf4d00', '#ffe184'), 2) + gem(168, 25, 10, '#ff5fa2');
  return drawing(
    640,
    50,
    wing + group('translate(640 0) scale(-1 1)', wing) + rect(186, 3, 268, 44, dusk, 22, edged('#ffcf4d', 2.5)),
  );
};

export const department = (name: string, sign: string, tone: Gloss) => () => {
  const [light, main, dark] = gloss[tone];
  return drawing(
    132,
    48,
    rect(14, 6, 116, 36, down(main, dark), 18, edged('#fff', 2.5)) +
      circle(24, 24, 22, down('#ffffff', light), edged(dark, 2)) +
      icon(sign, 9, 9, 30) +
      text(86, 32, name, 22, '#fff', { rim: deep(dark, 0.4) }),
  );
};

/** Two rings that hold each other. */
export const rings = (left: string, right: string) => () => {
  const ring = (x: number, tone: string) => circle(x, 20, 11, 'none', edged(tone, 5));
  return drawing(44, 40, ring(15, left) + ring(29, right) + stroke('M15 9 a11 11 0 0 1 11 11', left, 5));
};

/** From before to after. */
export const onwards = () =>
  drawing(
    84,
    56,
    all(3, i => path(`M${4 + i * 24} 6 h14 l16 22 -16 22 h-14 l16 -22Z`, gilt, `opacity="${0.4 + i * 0.3}"`)),
  );

/** Laurels around words, for what can't rise any further. */
export const summit = (words: string) => () => {
  const branch = all(6, i =>
    group(
      `translate(74 52) rotate(${-38 + i * 19}) translate(-50 0) rotate(-20)`,
      path('M0 10 C-12 2 -10 -12 0 -20 C8 -10 10 2 0 10Z', gilt),
    ),
  );
  return drawing(
    400,
    110,
    branch +
      group('translate(400 0) scale(-1 1)', branch) +
      text(200, 68, words, 38, gilt, { rim: '#5a2a00' }) +
      sparkle(74, 30, 9, '#fff6c9') +
      sparkle(330, 82, 7, '#fff6c9'),
  );
};

/** A piece of a puzzle, as fragments are. */
export const fragment = () =>
  drawing(
    36,
    36,
    path(
      'M6 11 h7 a5 5 0 1 1 7 0 h7 v7 a5 5 0 1 1 0 7 v7 h-21 v-7 a4.500 4.500 0 1 0 0 -7Z',
      down('#ffd6ec', '#ff5fa2'),
      outlined('#fff', 2),
    ),
  );

export const trainingBadge = () =>
  drawing(
    104,
    128,
    circle(52, 50, 46, deep(gloss.grape[2], 0.4)) +
      circle(52, 47, 44, down(shade(gloss.sky[0], 0.5), gloss.sky[1]), edged('#ffe184', 5)) +
      icon('graduation-cap', 22, 10, 60) +
      text(52, 90, '培训', 26, '#fff', { rim: '#35188f', rimWidth: 6 }) +
      rect(12, 98, 80, 28, dusk, 14, edged('#ffcf4d', 2)),
  );

/** Sparks that fly from the middle. */
export const burst = () =>
  drawing(
    320,
    320,
    circle(160, 160, 160, radial('#fffbe0cc', '#ffe58a66 50', '#ffe58a00')) +
      all(18, i => {
        const far = i % 2 ? 140 : 104;
        return sparkle(160 + far * Math.cos(i * 0.349), 160 + far * Math.sin(i * 0.349), 7 + (i % 3) * 4, '#fffbe0');
      }),
    { scale: 1.5 },
  );

/** Dims a streamer's stage around her, and still more beneath her. */
export const limelight = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, radial('#170c3300 30', '#170c33d9 95')) +
      rect(0, 640, 720, 640, down('#170c3300', '#170c33f2 55')),
    { scale: 0.5 },
  );

/** What a streamer wins: a star, or a badge for her next stage. */
const prize = (svg: string) =>
  drawing(
    240,
    240,
    circle(120, 120, 118, radial('#fffbe0e6', '#ffe58a80 45', '#ffe58a00')) +
      svg +
      sparkle(44, 70, 20, '#ffffff') +
      sparkle(200, 52, 14, '#ffffff') +
      sparkle(192, 186, 18, '#ffffff'),
  );
export const newStar = () => prize(place(kit.star_on(), 34, 30, 172));
export const newStage = () => {
  const chevron = (y: number) =>
    path(`M120 ${y} L166 ${y + 42} V${y + 70} L120 ${y + 30} 74 ${y + 70} V${y + 42}Z`, gilt);
  return prize(
    path('M120 40 L190 66 V128 Q186 176 120 204 Q54 176 50 128 V66Z', gilt, edged('#a85c00', 3)) +
      path('M120 54 L177 76 V128 Q172 166 120 189 Q68 166 63 128 V76Z', down('#ff7fb5', '#c22a78')) +
      chevron(74) +
      chevron(108),
  );
};

/** The place of a star that is still to come, on a dark ground. */
export function dimStar() {
  const points = times(10, i => {
    const far = i % 2 ? 10.5 : 20;
    return `${(24 + far * Math.sin(i * 0.6283)).toFixed(1)} ${(25 - far * Math.cos(i * 0.6283)).toFixed(1)}`;
  });
  return drawing(48, 48, path(`M${points.join(' ')}Z`, '#120a2e', outlined('#7a62c0')));
}
