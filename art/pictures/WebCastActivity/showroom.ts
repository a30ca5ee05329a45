/** The car show: its hall, its car, and the pictures on its screen. */
import {
  across,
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
} from '../../drawing';
import { skyline, stars } from '../../scenes';
import { all, at, glow, mirrored, sparkle, star } from '../../shapes';
import { glitter, neon, podium, truss } from '../../stage';

/**
 * Paint, glass, carbon and edge are shared by the whole car and the close views, so that a change
 * of colour reaches every slide.
 */
const paint = down('#ff8fa0', '#f5284f 35', '#c4103f 70', '#7a0c38');
const glass = down('#bfeaff', '#3f5fb8 45', '#1c1f5c');
const carbon = '#1c1436';
const edge = outlined('#5c0a2e', 3);

/**
 * Drawn around 0 0 with a radius of 50, then moved and scaled as a whole. The 14 bolts are 25.7
 * degrees apart, which closes the circle to within a fraction of a degree, and the 5 spokes are 72
 * apart. The blue arc comes before the spokes so that they pass in front of it.
 */
const wheel = (x: number, y: number, scale = 1) =>
  at(
    x,
    y,
    circle(0, 0, 50, '#171128') +
      circle(0, 0, 45, 'none', outlined('#332a52', 2)) +
      circle(0, 0, 38, '#241c40', outlined('#ffe9b0', 3)) +
      circle(0, 0, 27, down('#9a94b5', '#4f486e')) +
      all(14, i => at(0, 0, circle(0, -21, 1.1, '#241c40'), 1, i * 25.7)) +
      stroke('M16 -21 A26 26 0 0 1 26 4', '#3fc1ff', 9) +
      all(5, i =>
        at(0, 0, path('M-4 -5 L-10 -36 H-5 L0 -15 5 -36 H10 L4 -5Z', down('#fff6d0', '#f0a92e')), 1, i * 72),
      ) +
      circle(0, 0, 9, carbon, outlined('#ffe184', 2)) +
      star(0, 0.4, 6, '#ffe184'),
    scale,
  );

export function sportsCar() {
  // Used twice, filled with paint and as a clip, so that the highlight, the sill and the dark
  // wheel arches end exactly at the body's edge.
  const body =
    'M12 170 C8 148 26 134 70 123 C110 110 150 104 184 100 C230 62 278 44 340 44 C410 44 470 66 530 90 L604 100 C624 104 631 124 628 150 L622 184 C620 192 612 196 600 196 H34 C22 196 14 186 12 170Z';
  // The car faces left. Its arches have a radius of 58 and the wheels one of 50 at the same x, 140
  // and 504, which leaves a dark gap around each tyre. The wheels are painted last and outside the
  // clip because they reach down to 228, well below the body, which ends at 196.
  return drawing(
    640,
    260,
    oval(322, 228, 318, 26, radial('#0c0826e6', '#0c082699 60', '#0c082600')) +
      path('M566 96 L580 66 H592 L590 100Z', carbon) +
      path('M540 62 L632 50 Q636 62 626 68 L556 74Z', paint, edge) +
      path(body, paint, edge) +
      clip(
        path(body, '#000'),
        path(
          'M20 142 C160 104 300 122 430 108 S580 104 632 116 V122 C560 112 500 112 430 118 S160 116 20 148Z',
          '#ffffff8c',
        ) +
          path('M0 182 H640 V200 H0Z', carbon) +
          [140, 504].map(x => circle(x, 176, 58, '#2e0620')).join(''),
      ) +
      path(
        'M208 103 C246 72 286 57 338 57 C386 57 426 69 460 88 C400 102 290 108 208 103Z',
        glass,
        outlined(carbon, 4),
      ) +
      path('M268 100 L306 62 H326 L288 101Z M300 101 L336 61 H343 L308 101Z', '#ffffff4d') +
      stroke('M384 62 L372 100', carbon, 6) +
      stroke('M222 110 C212 134 214 160 228 180 M372 106 C378 130 366 160 346 180 M330 124 h24', '#7a0c38', 3) +
      path('M388 132 L446 120 C436 136 432 152 432 168 L372 174Z', carbon) +
      stroke('M394 144 L434 137 M386 158 L428 153', '#5a4f85', 3) +
      path('M232 100 q-2 -16 18 -15 q14 2 10 14Z', paint, edge) +
      path('M14 164 L66 160 58 180 H20Z', carbon) +
      glow(48, 140, 44, '#bfeaff') +
      path('M26 144 C46 132 72 126 98 124 C84 138 58 146 26 148Z', '#f2fdff', outlined('#7fd8ff', 2)) +
      stroke('M588 120 L624 124', '#ffd0a0', 6) +
      stroke('M206 189 H438', '#ffd76a', 3) +
      wheel(140, 178) +
      wheel(504, 178),
  );
}

/**
 * The screen is 628 by 388, which is 14 more on each side than a slide of 600 by 360. The neon
 * lines are drawn for the left only and mirrored about 360. On the floor the cross lines lie at
 * 810 + 22 * i * i, that is 810, 832, 898, 1008 and 1162; the growing gaps, with the lines fanning
 * out from the horizon, give the depth. Every piece of that path starts with its own M, so the
 * pieces can be joined without a space.
 */
export const showroom = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 800, down('#0f0c33', '#1f2470 60', '#3a3fb0')) +
      skyline(random('showroom'), 790, 190, '#272a80', '#9fe6ff', 58) +
      glitter('showroom', 18, 600, 760) +
      mirrored(
        360,
        all(3, i =>
          neon(
            `M${14 + i * 16} ${600 + i * 26} v${70 - i * 8} l${40 - i * 4} 50 V790`,
            i % 2 ? '#ff5fa2' : '#3fc1ff',
            4,
          ),
        ),
      ) +
      truss(186) +
      rect(46, 212, 628, 388, '#120e30', 16) +
      neon('M62 212 H658 q16 0 16 16 V584 q0 16 -16 16 H62 q-16 0 -16 -16 V228 q0 -16 16 -16Z', '#3fc1ff', 5) +
      text(430, 668, '星光车展', 46, '#ffffff', { rim: '#ff5fa2', rimWidth: 7 }) +
      rect(0, 786, 720, 494, down('#2f2f8f', '#1a1650 45', '#100c30')) +
      stroke(
        all(13, i => `M${i * 60} 786 L${360 + (i - 6) * 200} 1280`) + all(5, i => `M0 ${810 + i * i * 22} H720`),
        '#7fd8ff2e',
        2,
      ) +
      neon('M0 786 H720', '#8f7fff', 4) +
      oval(420, 1040, 300, 70, radial('#f5284f59', '#f5284f00')),
  );

/**
 * At a width of 576 the car is 0.9 of its drawn size, so its tyres end at 228 * 0.9, about 205,
 * just below the podium's y of 200.
 */
export const carOnPodium = () => drawing(720, 340, podium(424, 200, 330, '#5f8fff') + place(sportsCar(), 140, 0, 576));

/**
 * The ribbon covers the lower right corner, from about x 350 and y 300, and is painted over the
 * picture, so nothing that matters should lie there.
 */
const slide = (caption: string, picture: string) =>
  drawing(
    600,
    360,
    picture + path('M370 300 H600 V346 H350Z', across('#ff4f97', '#7646ff')) + text(484, 334, caption, 30, '#ffffff'),
  );

/**
 * The bars of light on the water shrink by 14 and move right by 7 each time, so all stay centred
 * on 440, below the sun; the sea in turn hides the sun's lower part. The fading streaks begin at
 * the car's tail and run right, as the car drives left. They come before the car, which covers
 * their beginnings.
 */
const onTheCoast = () =>
  rect(0, 0, 600, 200, down('#6a4fe0', '#ff8fb8 65', '#ffd9a0')) +
  glow(440, 170, 150, '#fff3c9') +
  circle(440, 170, 52, '#fff6d6') +
  rect(0, 190, 600, 60, down('#ff9fb0', '#5f5fd8')) +
  all(5, i => rect(400 + i * 7, 196 + i * 9, 80 - i * 14, 3, '#fff6d6', 2)) +
  path('M0 190 V120 Q50 84 96 130 Q150 120 220 190Z', '#6a45b8') +
  rect(0, 240, 600, 120, down('#4a3a8f', '#241a52')) +
  stroke('M0 226 H600', '#ffe6f1', 5) +
  all(11, i => rect(i * 58, 226, 5, 16, '#ffe6f1')) +
  all(4, i => rect(i * 170, 326, 96, 6, '#ffffffb3', 3)) +
  all(4, i => rect(490 - i * 10, 200 + i * 22, 120, 3, across('#ffffffcc', '#ffffff00'))) +
  place(sportsCar(), 50, 128, 470);

/**
 * At 2.9 the wheel has a radius of 145 inside an arch of 166, which keeps a dark gap of 21.
 */
const wheelUpClose = () =>
  rect(0, 0, 600, 360, down('#241a52', '#120e30')) +
  path('M0 0 H600 V270 H0Z', paint) +
  path('M0 60 C200 -10 420 10 600 60 V78 C420 24 200 6 0 72Z', '#ffffff80') +
  rect(0, 252, 600, 34, carbon) +
  circle(250, 212, 166, '#2e0620', outlined('#ff8fa0', 3)) +
  wheel(250, 212, 2.9) +
  path('M470 130 L600 104 V226 L446 236Z', carbon) +
  stroke('M480 166 L600 146 M468 202 L600 188', '#5a4f85', 6) +
  sparkle(178, 132, 30) +
  sparkle(330, 280, 16);

/**
 * Tyre, mirror and lamp are drawn for the left side and repeated by mirroring about 300, the
 * middle: the tyre from 106 to 164 returns at 436 to 494. The lamps come last so that their glow
 * falls over the body.
 */
const headOn = () =>
  rect(0, 0, 600, 360, down('#120e3a', '#3a2f9f 65', '#120e30')) +
  skyline(random('night drive'), 240, 170, '#2a2478', '#ffe9a0', 50, 600) +
  rect(0, 240, 600, 120, down('#2a2266', '#120e30')) +
  oval(300, 292, 250, 22, '#0c0826cc') +
  mirrored(300, rect(106, 220, 58, 76, '#171128', 14) + path('M158 140 q-40 -16 -44 4 q10 14 44 10Z', paint, edge)) +
  path('M96 270 C84 200 110 168 160 152 C190 90 214 76 300 76 S410 90 440 152 C490 168 516 200 504 270Z', paint, edge) +
  path('M180 150 C204 100 222 92 300 92 S396 100 420 150 Q300 138 180 150Z', glass, outlined(carbon, 4)) +
  path('M232 144 L268 94 H292 L256 142Z', '#ffffff40') +
  path('M216 228 H384 L404 268 H196Z', carbon) +
  stroke('M216 242 H384 M208 255 H392', '#5a4f85', 3) +
  rect(90, 268, 420, 12, carbon, 6) +
  star(300, 204, 13, '#ffe184') +
  mirrored(
    300,
    stroke('M214 156 L250 214', '#ffffff66', 3) +
      path('M108 232 L184 238 170 264 H110Z', carbon) +
      glow(160, 200, 96, '#9fe6ff', 0.9) +
      path('M116 180 Q170 186 214 214 Q160 214 122 202Z', '#ffffff') +
      oval(160, 200, 140, 3, radial('#ffffff', '#9fe6ff00')),
  );

/**
 * The nine marks stand 30 degrees apart, from -120 to 120, with 0 straight up. `turn` is measured
 * in the same way, so a needle at 50 points between the marks for 30 and 60.
 */
const dial = (x: number, turn: number) =>
  at(
    x,
    196,
    circle(0, 0, 34, '#0c0826', outlined('#3fc1ff', 3)) +
      all(9, i => at(0, 0, rect(-1, -30, 2, 7, '#ffffff'), 1, i * 30 - 120)) +
      at(0, 0, stroke('M0 0 V-25', '#ff5470', 3), 1, turn),
  );

/**
 * Painted from far to near: sky and town, pillars and mirror, dashboard, then the steering wheel.
 * The dashboard has to follow the skyline to hide its foot. The dials at 150 and 230 lie evenly
 * about 190, the middle of the steering wheel, and are seen through its ring, which is why that
 * ring has no fill.
 */
const cockpit = () =>
  rect(0, 0, 600, 190, down('#1f1a6b', '#a85fd8')) +
  group('scale(0.83)', stars(random('cockpit'), 40, 150)) +
  skyline(random('ahead'), 170, 90, '#43309f', '#ffe9a0', 44, 600) +
  mirrored(300, path('M0 0 H84 L22 180 H0Z', carbon)) +
  rect(0, 0, 600, 20, carbon) +
  rect(262, 24, 76, 26, glass, 10, outlined(carbon, 5)) +
  path('M0 176 Q300 130 600 176 V360 H0Z', down('#43306f', '#171128')) +
  path('M0 246 Q300 216 600 246 V290 Q300 262 0 290Z', down('#f5284f', '#8f0c38')) +
  neon('M0 242 Q300 212 600 242', '#3fc1ff', 3) +
  dial(150, 50) +
  dial(230, -20) +
  rect(356, 166, 170, 104, down('#2a3fb0', '#151a5c'), 10, outlined('#9fe6ff', 3)) +
  stroke('M378 250 L416 222 452 232 496 196', '#8bf0c9', 5) +
  star(498, 192, 13, '#ffe184') +
  stroke('M92 262 H288 M190 262 V356', '#241c40', 26) +
  circle(190, 250, 104, 'none', outlined('#120e28', 26)) +
  circle(190, 250, 110, 'none', outlined('#5a4f85', 3)) +
  rect(183, 133, 14, 26, '#f5284f') +
  circle(190, 266, 36, '#241c40', outlined('#ffe184', 3)) +
  star(190, 267, 20, '#ffe184');

/**
 * The order decides which numbered picture shows which slide, so a new one belongs at the end.
 * Each entry is a function, and no slide is drawn until its entry is called.
 */
export const slides = [
  () => slide('流线车身', onTheCoast()),
  () => slide('锻造轮毂', wheelUpClose()),
  () => slide('星眸大灯', headOn()),
  () => slide('星空座舱', cockpit()),
];
