/** The board of the cruise: a sea with islands, the rafts, the ship and the dice. */
import {
  across,
  blur,
  circle,
  crop,
  down,
  drawing,
  edged,
  fade,
  group,
  outlined,
  oval,
  path,
  place,
  random,
  rect,
  stroke,
  text,
} from '../../drawing';
import type { Effect } from '../../films';
import { dice } from '../../ornaments';
import { deep, gloss, shade } from '../../palette';
import { all, brass, twinkle } from '../../shapes';
import { stand } from '../../wares';
import { palm } from './banners';
import { berths, seaTop } from './berths';
import { hoard } from './things';

const island = (x: number, y: number, width: number) =>
  oval(x, y + 8, width * 1.3, width * 0.5, '#8ff0f080') +
  oval(x, y + 6, width * 1.1, width * 0.4, 'none', outlined('#ffffffb3', 3)) +
  oval(x, y + 5, width, width * 0.35, '#e8b872') +
  oval(x, y, width, width * 0.33, down('#fff6d6', '#ffe09c')) +
  path(
    `M${x - width * 0.72} ${y - 4} Q${x - width * 0.3} ${y - width * 0.52} ${x + width * 0.2} ${y - width * 0.36} T${x + width * 0.7} ${y - 4} Q${x} ${y + width * 0.2} ${x - width * 0.72} ${y - 4}Z`,
    down('#9cf0a8', '#35b878'),
  );

const lighthouse = (x: number, y: number) =>
  group(
    `translate(${x} ${y})`,
    path('M0 -92 L150 -122 V-66Z', across('#fff8c9b3', '#fff8c900')) +
      path('M-19 0 L-12 -80 H12 L19 0Z', across('#ffffff', '#d9dff5')) +
      path('M-17.6 -16 L-16 -34 H16 L17.6 -16Z M-14.6 -50 L-13 -68 H13 L14.6 -50Z', across('#ff6f80', '#d42f58')) +
      rect(-10, -102, 20, 20, '#fff3a0', 3, outlined('#27407f', 2)) +
      rect(-17, -84, 34, 6, '#27407f', 3) +
      path('M-15 -101 L0 -118 L15 -101Z', '#f0405f'),
  );

const whale = (x: number, y: number) =>
  group(
    `translate(${x} ${y})`,
    oval(6, 2, 52, 8, '#ffffff66') +
      path(
        'M-34 0 C-36 -38 14 -38 22 -10 Q32 -8 34 -22 L26 -32 L38 -29 L48 -34 Q48 -4 30 0Z',
        down('#7f8ff5', '#4f55c9'),
      ) +
      circle(-18, -12, 2.6, '#1f1a4f') +
      oval(-11, -6, 4.5, 2.5, '#ff9cc8') +
      stroke('M-8 -32 q0 -16 -12 -14 M-8 -32 q0 -20 12 -16', '#ffffff', 3),
  );

const gull = (x: number, y: number) => stroke(`M${x - 13} ${y} q7 -9 13 1 q6 -10 13 -1`, '#ffffff', 3);

/** Drawn in the coordinates of the stage. */
export function sea() {
  const next = random('sea');
  const ripple = () =>
    stroke(`M${Math.round(next() * 700)} ${Math.round(440 + next() * 700)} q7 -7 14 0 t14 0`, '#ffffff59', 2.5);
  const route = `M${berths.map(berth => berth.join(' ')).join(' L')}Z`;
  const view =
    rect(0, seaTop, 720, 726, down('#35b6e8', '#1c8fdc 45', '#1a58b8')) +
    all(70, ripple) +
    stroke(route, '#ffffff26', 74) +
    stroke(route, '#fff6d6', 5, 'stroke-dasharray="2 11"') +
    island(276, 712, 96) +
    lighthouse(252, 700) +
    palm(322, 706, 0.62) +
    island(492, 654, 56) +
    palm(516, 648, 0.55) +
    stand(hoard(4), 478, 664, 56) +
    whale(212, 858) +
    gull(392, 606) +
    gull(420, 626) +
    gull(176, 618);
  return drawing(720, 726, crop(0, 0, 720, 726, group(`translate(0 ${-seaTop})`, view)));
}

export function ship() {
  const deck = (x: number, y: number, width: number) =>
    rect(x, y, width, 24, down('#ffffff', '#dfe6fa'), 7, outlined('#a9b8e0', 1.5)) +
    all(Math.floor(width / 20) - 1, i => rect(x + 14 + i * 20, y + 7, 13, 9, '#3f9fe8', 3));
  const funnel = (x: number) =>
    path(`M${x} 50 l4 -30 h22 l2 30Z`, across('#ff8fb0', '#e02f6c')) + rect(x + 3, 18, 24, 8, '#27407f', 3);
  return drawing(
    250,
    160,
    oval(125, 140, 122, 15, '#ffffff66') +
      circle(136, 10, 8, '#ffffffb3') +
      funnel(96) +
      funnel(134) +
      deck(78, 46, 104) +
      deck(52, 68, 156) +
      path('M8 84 Q60 94 236 92 L224 140 H46 Q22 120 8 84Z', down('#ffffff', '#d6def5'), outlined('#a9b8e0', 2)) +
      path('M28 121 H228.5 L224 140 H46Z', down('#2f4fa8', '#1c2f70')) +
      stroke('M28 120 H228', '#ffc63f', 3) +
      text(130, 114, '星 光 号', 17, '#e02f6c') +
      stroke(`M22 140 ${'q9 -8 18 0 t18 0 '.repeat(6)}`, '#ffffff', 5),
  );
}

const raftTones = ['#e9f1ff', gloss.rose[0], '#ffd04f'];

/** A round float: white (1), rose (2), or the golden one of the goal (3). */
export function raft(kind: number) {
  const tone = raftTones[kind - 1];
  const float =
    oval(0, 14, 54, 29, '#ffffff59') +
    oval(0, 11, 46, 26, deep(tone, 0.35)) +
    oval(0, 0, 46, 26, down(shade(tone, 0.6), tone), outlined('#ffffff', 2)) +
    oval(0, 0, 40, 21.5, 'none', `${outlined(kind === 1 ? '#4fb2ff' : '#ffffff', 6)} stroke-dasharray="16.4"`) +
    oval(0, 0, 32, 16, down(deep(tone, 0.12), shade(tone, 0.4)));
  if (kind < 3) return drawing(112, 88, group('translate(56 44)', float));
  const sign =
    rect(-38, 30, 76, 30, down('#ff6f80', '#d42f58'), 10, outlined('#fff3b0', 2)) + text(0, 53, '终点', 21, '#ffffff');
  return drawing(156, 126, group('translate(78 63)', group('scale(1.4)', float) + sign));
}

/** The light on the raft on which the role stands. */
export const raftGlow = (kind: number) =>
  drawing(
    170,
    120,
    group(
      `translate(85 60) scale(${kind < 3 ? 1 : 1.3})`,
      blur(4, oval(0, 0, 50, 30, 'none', outlined('#fff08a', 12))) +
        oval(0, 0, 46, 26, '#fffbd699', outlined('#ffffff', 3)),
    ),
  );

export const diceCount = () => drawing(68, 42, rect(1, 1, 66, 40, '#7a1650', 20, edged(brass, 2)));

export const face = (pips: number) => drawing(90, 90, place(dice(pips), 0, 0, 90));

export const tumbling: Effect = t =>
  group(`rotate(${t * 360})`, place(dice([1, 4, 2, 6, 3, 5][Math.floor(t * 6)]), -38, -38, 76));

/** Light that rises from the goal, near the frame's lower edge. */
export const fountainOfLight: Effect = (t, _, h) =>
  fade(
    +(1 - t ** 3).toFixed(2),
    path(`M-20 44 L-34 ${-h} H34 L20 44 Q0 54 -20 44Z`, down('#fff3b000', '#fff3b0d9')) +
      all(7, i => twinkle((i - 3) * 9, Math.round(40 - ((t + i * 0.37) % 1) * 96), 5)),
  );
