/** The calling card of a streamer, and the places where they show what they have. */
import {
  across,
  circle,
  clip,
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
  slant,
  stroke,
  text,
  times,
} from '../../drawing';
import { wreath } from '../../honours';
import { gloss, veil } from '../../palette';
import { skyline, stars } from '../../scenes';
import { all, roundHeart, sparkle } from '../../shapes';

/**
 * One gold for the rims of the calling card and the fame plate, the salon's arch and rail, and the
 * pots of the roses, so a change here shows in each of them.
 */
const gilt = slant('#fff6c2', '#ffc83d', '#fff0a8', '#d98f14');
const love = (x: number, y: number, size: number) =>
  roundHeart(x, y, size, down(gloss.rose[0], gloss.rose[1]), outlined('#ffffff', 6));

/**
 * Outline, header and recess are drawn in that order. The dark recess near the end measures 443 ×
 * 588, the very size of `broadcast`, so the two must change together.
 */
export function callingCard() {
  const next = random('calling card');
  // Its black never shows: it only lends its outline to `clip`, which keeps the header and the
  // lower band inside the round corners.
  const shape = rect(4, 4, 672, 902, '#000', 36);
  // Four slanting streaks that thin out from 40 to 16. The last begins at 582 and runs up to 688,
  // past the card's edge at 676, and counts on the clip to end it.
  const foil = (i: number) => path(`M${330 + i * 84} 180 l90 -180 h${40 - i * 8} l-90 180Z`, '#ffffff1a');
  // The gilt rim is drawn after the clip and outside it. Its line of 6 runs from 1 to 7 around the
  // edge at 4, and the clip would cut off the outer half.
  return drawing(
    680,
    910,
    clip(
      shape,
      rect(0, 0, 680, 910, down('#4a2a9c', '#2a1a5f')) +
        path('M0 0 H680 V150 Q340 196 0 160Z', across('#6a3fe0', '#a347d1 55', '#e0509c')) +
        all(4, foil) +
        stroke('M0 160 Q340 196 680 150', '#ffd76a', 3) +
        circle(100, 88, 110, radial('#fff0c280', '#fff0c200')) +
        group('translate(590 82)', wreath(44, 6) + sparkle(0, -2, 26, '#fff6c2')) +
        all(10, () => sparkle(200 + next() * 460, 12 + next() * 22, 2 + next() * 5)) +
        rect(0, 790, 680, 120, '#1d125066'),
    ) +
      rect(4, 4, 672, 902, 'none', 36, outlined(gilt, 6)) +
      rect(22, 190, 443, 588, '#150c3a', 26),
  );
}

/** Lies over the picture of the room: a desk with its microphone, and the rim of a screen. */
export const broadcast = () =>
  drawing(
    443,
    588,
    rect(6, 506, 431, 76, down('#8457e2', '#4f2da6')) +
      rect(6, 496, 431, 16, down('#fff3f9', '#f2a3cb')) +
      oval(84, 502, 34, 6, '#3d2288') +
      stroke('M84 500 V458 M60 426 v8 a24 24 0 0 0 48 0 v-8', '#ffd36b', 6) +
      rect(67, 384, 34, 66, across('#7784b8', '#ffffff 40', '#8f9bcc'), 17) +
      stroke('M71 402 h26 M69 411 h30', '#5b6699', 2) +
      rect(66, 420, 36, 8, gloss.rose[1], 3) +
      all(4, i => love(404 - (i % 2) * 22, 150 - i * 36, 17 - i * 2.5)) +
      rect(22, 22, 96, 36, across(gloss.rose[1], gloss.rose[2]), 18) +
      circle(41, 40, 6, '#ffffff') +
      text(79, 48, 'LIVE', 21, '#ffffff') +
      rect(5, 5, 433, 578, 'none', 20, outlined('#150c3a', 10)) +
      rect(2, 2, 439, 584, 'none', 24, outlined('#b79bff', 3)),
  );

/** Holds the fight point under a flame. */
export const fame = () =>
  drawing(
    184,
    204,
    rect(2, 2, 180, 200, down('#7a2f9c', '#35188f'), 22, outlined(gilt, 3)) +
      circle(92, 62, 60, radial('#ffb82e99', '#ffb82e00')) +
      group('translate(92 58)', wreath(42, 6)) +
      icon('fire', 60, 22, 64),
  );

/** A rounded view of 640 × 700. */
const view = (content: string) =>
  drawing(
    640,
    700,
    clip(rect(0, 0, 640, 700, '#000', 24), content) + rect(1, 1, 638, 698, 'none', 24, outlined('#b79bff', 2)),
    { scale: 1 },
  );

/**
 * A beam 20 wide at the top and 260 wide at its foot, `footX` being the middle of the foot. It
 * fades to nothing at 660, so it needs no edge on the floor.
 */
const cone = (x: number, footX: number, tone: string) =>
  path(`M${x - 10} 0 h20 L${footX + 130} 660 h-260Z`, down(veil(tone, 0.5), veil(tone, 0)));

/**
 * From the bottom up: a halo, a gold disc set 16 lower that reads as the thickness, the top, and a
 * ring on it. Heights follow from the radius: 150 gives a top 28.5 high from its middle to its
 * edge.
 */
const turntable = (y: number, radius: number, tone: string) =>
  oval(320, y + 16, radius * 1.3, radius * 0.3, radial(veil(tone, 0.7), veil(tone, 0))) +
  oval(320, y + 16, radius, radius * 0.19, across('#a8660a', '#ffe184 35', '#a8660a')) +
  oval(320, y, radius, radius * 0.19, down('#d9c6ff', '#ffffff')) +
  oval(320, y, radius * 0.86, radius * 0.15, 'none', outlined(tone, 3));

export function salon() {
  // The stars and both skylines draw from this one source in turn, so moving or adding one changes
  // what those after it get.
  const next = random('salon');
  // Leaves `inset` free on both sides. The radius is half the width and shrinks with it: 0 gives
  // 340 and 170, 8 gives 324 and 162, which makes the gilt frame 8 wide all round.
  const arch = (inset: number) =>
    `M${150 + inset} 580 V200 a${170 - inset} ${170 - inset} 0 0 1 ${340 - 2 * inset} 0 V580Z`;
  // The two panels stand at 12 and 504, so each leaves 14 between itself and the arch, which spans
  // 150 to 490.
  const panel = (x: number) => rect(x, 18, 124, 548, down('#ffffff14', '#ffffff05'), 16, outlined('#ffd76a4d', 2));
  return view(
    rect(0, 0, 640, 580, down('#35208a', '#6a3fd0')) +
      panel(12) +
      panel(504) +
      path(arch(0), gilt) +
      clip(
        path(arch(8), '#000'),
        rect(150, 30, 340, 550, down('#3d2aa8', '#a45fe0 50', '#ffb0c8 85', '#ffe0b8')) +
          stars(next, 70, 330) +
          circle(428, 150, 60, radial('#fff3c999', '#fff3c900')) +
          circle(428, 150, 22, '#fff6d9') +
          skyline(next, 580, 220, '#9a6be0', null, 44) +
          skyline(next, 590, 140, '#6a44c4', '#ffe9a0', 52),
      ) +
      rect(0, 576, 640, 124, down('#8a63e8', '#40269c')) +
      stroke(times(9, i => `M${320 + (i - 4) * 80} 580 L${320 + (i - 4) * 150} 700`).join(' '), '#ffffff1f', 2) +
      rect(0, 574, 640, 5, gilt) +
      cone(170, 320, '#ffe9f5') +
      cone(470, 320, '#ffe9f5') +
      turntable(640, 150, gloss.rose[0]),
  );
}

export function garage() {
  const next = random('garage');
  // Three gates, one inside the other, that stand for depth: each is 58 further in, thinner and
  // fainter than the one before.
  const hoop = (i: number) => {
    const [inset, tone] = [24 + i * 58, i % 2 ? gloss.rose[0] : gloss.sky[0]];
    // The right leg lands as far from the edge as the left. With an inset of 24 the line climbs at
    // 24, runs along the top from 94 to 546 and comes down at 616, which is 640 - 24.
    const line = `M${inset} 470 V${120 + inset * 0.7} l70 -70 H${570 - inset} l70 70 V470`;
    // The same line twice: a wide faint stroke for the shine, and a narrow bright one on it for
    // the tube.
    return stroke(line, veil(tone, 0.16), 20 - i * 3) + stroke(line, veil(tone, 0.95 - i * 0.18), 6 - i);
  };
  // The floor comes after the hoops and covers their feet. Its cross lines lie 34, 56 and 84
  // apart, wider towards the front, to match the lines that fan out from the middle.
  return view(
    rect(0, 0, 640, 470, down('#150c3a', '#2f1c7a 55', '#8a45c4')) +
      stars(next, 40, 300) +
      skyline(next, 470, 190, '#35208a', '#8fe0ff', 48) +
      all(3, hoop) +
      rect(0, 468, 640, 232, down('#4a2a9c', '#150c3a')) +
      stroke(times(11, i => `M${320 + (i - 5) * 62} 470 L${320 + (i - 5) * 170} 700`).join(' '), '#8fe0ff33', 2) +
      stroke('M0 470 H640 M0 504 H640 M0 560 H640 M0 644 H640', '#8fe0ff33', 2) +
      cone(60, 260, '#bfe9ff') +
      cone(580, 380, '#ffd0e6') +
      turntable(560, 296, gloss.sky[1]),
  );
}

/** Roses along the salon's walls, for a soul mate's visit. */
export function roses() {
  const next = random('roses');
  // Works around 0,0 and lets the group turn, scale and then move it. Five petals at 72 degrees
  // close the circle, and the leaves come first so that the petals cover their inner ends. Each
  // bloom takes one draw for its turn.
  const bloom = (x: number, y: number, size: number, tone: string) =>
    group(
      `translate(${x} ${y}) scale(${size}) rotate(${Math.round(next() * 360)})`,
      oval(-24, 10, 17, 8, gloss.mint[2]) +
        oval(22, -14, 15, 7, gloss.mint[1]) +
        all(5, i => group(`rotate(${i * 72})`, circle(0, -11, 13, down('#ffe3f0', tone)))) +
        circle(0, 0, 12, tone) +
        stroke('M0 0 a3 3 0 1 1 5 2 a7 7 0 1 1 2 -9', '#a82462', 1.8),
    );
  const tones = [gloss.rose[1], gloss.rose[0], '#ff7a8c'];
  // Follows the gilt frame of `salon`: a radius of 168 lies between the frame's 162 and 170, so
  // the two must be changed together.
  const onArch = (i: number) => {
    // Fifteen blooms have fourteen gaps, hence 14: the first and the last stand at the two ends of
    // the half circle.
    const angle = (Math.PI * i) / 14;
    // The sine is subtracted because y grows downwards: bloom 7 sits at the top, at 320, 34.
    return bloom(320 + 168 * Math.cos(angle), 202 - 168 * Math.sin(angle), 0.75 + (i % 2) * 0.25, tones[i % 3]);
  };
  // Rows of three, three and one. The factor `+(i < 6)` is 0 for the seventh bloom and puts it in
  // the middle, where its column would have been the left one.
  const bush = (x: number) =>
    path(`M${x - 26} 590 h52 l-10 66 h-32Z`, across('#b79bff', '#ffffff 40', '#9a78ea')) +
    rect(x - 30, 650, 60, 10, gilt, 4) +
    all(7, i => bloom(x + ((i % 3) - 1) * 32 * +(i < 6), 576 - Math.floor(i / 3) * 30, 1, tones[i % 3]));
  // Made before the blooms though they lie on top, so they take the first sixteen draws. Even ones
  // float at the left, odd ones at the right.
  const hearts = times(8, i => love((i % 2 ? 540 : 50) + next() * 50, 90 + i * 52, 13 + next() * 12));
  // Has the size and scale of `view`, so its places match those of the salon beneath.
  return drawing(640, 700, all(15, onArch) + bush(76) + bush(564) + hearts.join(''), { scale: 1 });
}
