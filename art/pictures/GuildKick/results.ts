/** After a fight: the champion's belt, a glove that has had enough, and the wall of honour. */
import {
  circle,
  clip,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { trophy } from '../../honours';
import { gloss } from '../../palette';
import { cloud } from '../../scenes';
import { all, bothSides, brass, sparkle } from '../../shapes';
import { clash, gilt, glove, lantern, plaque, roof } from './gate';

/** Its pole stands at `pole`, 0 or 136. */
const pennant = (tone: readonly string[], word: string, pole: number) =>
  stroke(`M${pole} 0 V430`, '#c9820c', 9) +
  path('M4 14 H132 V250 L68 214 4 250Z', down(tone[0], `${tone[1]} 40`, tone[2]), gilt) +
  circle(68, 108, 46, '#fff8e1', gilt) +
  text(68, 129, word, 58, tone[2]) +
  stroke('M-8 14 H144', '#ffd76a', 8) +
  path(`M${pole} -34 l12 28 -12 12 -12 -12Z`, brass);

/** On both sides of the winner. */
export const pennants = () =>
  drawing(
    720,
    520,
    group('translate(50 84) rotate(-9)', pennant(gloss.rose, '威', 0)) +
      group('translate(670 84) rotate(9) translate(-136 0)', pennant(gloss.sky, '武', 136)),
  );

/**
 * The strap's halves meet at x 0, under the medallion. The step of 0.314 is close to a twentieth
 * of a full turn in radians, so twenty studs close the ring. They are painted before the
 * medallion, which hides their inner halves and leaves a scalloped rim.
 */
export const belt = () =>
  drawing(
    680,
    220,
    group(
      'translate(340 110)',
      bothSides(
        path(
          'M0 -62 Q170 -62 318 -34 Q334 0 318 40 Q170 66 0 66Z',
          down('#ff5f7e', '#a81f52'),
          outlined('#ffd76a', 5),
        ) +
          stroke('M110 -48 Q220 -42 306 -24 M110 52 Q220 46 306 30', '#ffd76a99', 2, 'stroke-dasharray="7 7"') +
          rect(160, -32, 66, 68, brass, 16, outlined('#b8700a')) +
          circle(193, 2, 19, down('#bff0ff', '#22aef5'), outlined('#ffffff')) +
          circle(272, 3, 20, brass, outlined('#b8700a')) +
          sparkle(272, 3, 12),
      ) +
        all(20, i => circle(Math.cos(i * 0.314) * 116, Math.sin(i * 0.314) * 88, 17, brass, outlined('#b8700a', 2))) +
        oval(0, 0, 118, 90, brass, outlined('#b8700a')) +
        oval(0, 0, 100, 73, radial('#8a5cf0', '#35188f'), outlined('#fff6c2')) +
        clash(62) +
        sparkle(88, -66, 22),
    ),
  );

/**
 * Centred on (0, 0), so a second one turned by 90 degrees about that point makes a cross.
 */
const plaster = rect(-34, -11, 68, 22, '#ffe2c9', 9, outlined('#d9a070', 2));

/** It sits in the rain in front of the gate. */
export function beatenGlove() {
  const next = random('rain');
  // Has to be called afresh for every drop, as each call takes two new numbers. Drops start
  // between 110 and 510 across and 110 and 370 down, and slant 8 to the left as they fall 26.
  const drop = () => `M${110 + next() * 400} ${110 + next() * 260} l-8 26`;
  // Uses the same origin as the glove, so both tilt together by -10 degrees. The glove is placed
  // 224 wide, 1.6 times its own size, and eyes and mouth centre on x -24, close to where the star
  // it goes without would have been.
  const face =
    stroke('M-62 -128 l22 12 -22 12 M14 -128 l-22 12 22 12 M-44 -76 q10 -12 20 0 q10 12 20 0', '#35188f', 6) +
    path('M-72 -98 q-14 24 0 28 q14 -4 0 -28Z', '#bff0ff') +
    group('translate(10 -186) rotate(35)', plaster + group('rotate(90)', plaster));
  // Back to front: the gate, the puddle, the glove, then the rain across all of them. The clouds
  // come after the rain so that the topmost drops seem to fall out from behind them. The posts are
  // mirrored about 310, the middle, and the roof goes over their crossbeam.
  return drawing(
    620,
    480,
    circle(310, 270, 210, radial('#6b7fe866', '#6b7fe800')) +
      group(
        'translate(310 0)',
        bothSides(rect(-222, 150, 26, 290, down('#8a4a8f', '#4a2a7c'))) +
          rect(-236, 150, 472, 30, '#7a3f88') +
          group('translate(0 104)', roof(290, 50)),
      ) +
      oval(310, 442, 280, 30, '#5a4ab8') +
      oval(330, 446, 170, 16, '#8fb8ff80') +
      group('translate(318 392) rotate(-10)', place(glove('#ff6f9c', false), -112, -228, 224) + face) +
      stroke(times(30, drop).join(' '), '#bfe0ffb3', 3) +
      cloud(190, 74, 1.2, '#9a94d8') +
      cloud(430, 62, 1.35, '#b3b0e8'),
  );
}

/** Above the list of those who have won most. */
export const wallOfHonour = () =>
  drawing(
    640,
    190,
    clip(
      rect(0, 0, 640, 190, '#000', 18),
      rect(0, 0, 640, 190, down('#6a2a9c', '#d4478f')) +
        circle(320, 110, 190, radial('#ffe184b3', '#ffe18400')) +
        group('translate(320 -6)', roof(400, 30)) +
        place(lantern('英'), 4, 26, 100) +
        place(lantern('雄'), 536, 26, 100) +
        group('translate(320 196)', plaque(680, 56)) +
        place(trophy(2), 142, 80, 92) +
        place(trophy(3), 406, 80, 92) +
        place(trophy(1), 250, 34, 140),
    ),
  );
