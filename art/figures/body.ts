import { down, group, path, stroke } from '../drawing';
import { mix } from '../palette';
import { bothSides } from '../shapes';

export type Point = [x: number, y: number];

/** A smooth line through points, as path commands after the first point. */
export function curve(points: Point[]) {
  let d = '';
  for (let i = 0; i < points.length - 1; i++) {
    const [a, b, c, e] = [
      points[Math.max(0, i - 1)],
      points[i],
      points[i + 1],
      points[Math.min(points.length - 1, i + 2)],
    ];
    const n = (v: number) => +v.toFixed(1);
    d += `C${n(b[0] + (c[0] - a[0]) / 6)} ${n(b[1] + (c[1] - a[1]) / 6)} ${n(c[0] - (e[0] - b[0]) / 6)} ${n(c[1] - (e[1] - b[1]) / 6)} ${c[0]} ${c[1]}`;
  }
  return d;
}

/** A symmetrical piece of clothing by its right side, top to bottom; `dip` rounds the hem. */
export function cloth(side: Point[], dip = 8) {
  const left = side.map(([x, y]): Point => [-x, y]).reverse();
  const [x, y] = side[side.length - 1];
  return `M${side[0]}${curve(side)}Q0 ${y + dip * 2} ${-x} ${y}${curve(left)}Z`;
}

/** Clothes are drawn for long legs, with feet at y 965, and worn a little shorter. */
export const shorten = (svg: string) => group('translate(0 60) scale(1 .88)', svg);
/** Where the feet stand. */
export const ground = 913;

/** Where things are, for women and men. */
export const build = {
  woman: {
    head: { y: 161, scale: 1.02 },
    neck: 13,
    shoulder: [51, 314] as Point,
    arm: 1,
    shoulderWidth: 56,
    waist: 35,
    hip: 56,
  },
  man: {
    head: { y: 157, scale: 0.94 },
    neck: 17,
    shoulder: [67, 318] as Point,
    arm: 1.22,
    shoulderWidth: 74,
    waist: 51,
    hip: 55,
  },
};
export const buildOf = (man?: boolean) => (man ? build.man : build.woman);

/** Half the width of the upper body at its shoulders, chest, waist, and hips. */
export const trunk = (man: boolean | undefined, ease = 0): Point[] =>
  man
    ? [
        [20, 282],
        [50, 290],
        [72, 303],
        [68 + ease, 352],
        [57 + ease, 420],
        [52 + ease, 460],
        [55 + ease, 520],
      ]
    : [
        [16, 284],
        [36, 292],
        [53, 302],
        [49 + ease, 350],
        [40 + ease, 394],
        [35 + ease, 430],
        [46 + ease, 476],
        [57 + ease, 520],
      ];

/** Shoulders and chest, which many clothes leave free. */
export const chest = (man: boolean | undefined, skin: string) => path(cloth(trunk(man, -3).slice(0, 5)), skin);

export function neck(man: boolean | undefined, skin: string) {
  const w = buildOf(man).neck;
  const dark = mix(skin, '#d9657a', 0.34);
  return (
    path(
      `M${-w} 225 V268 C${-w} 282 ${-w * 2.4} 288 ${-w * 3} 292 L0 345 L${w * 3} 292 C${w * 2.4} 288 ${w} 282 ${w} 268 V225Z`,
      skin,
    ) +
    path(`M${-w} 236 V262 C${-w * 0.4} 272 ${w * 0.7} 268 ${w} 254 V236Z`, dark, 'opacity=".75"') +
    stroke(
      `M${-w * 2} 297 Q${-w} 302 ${-w * 0.5} 299 M${w * 2} 297 Q${w} 302 ${w * 0.5} 299`,
      dark,
      1.8,
      'opacity=".7"',
    )
  );
}

export const legs = (skin: string) =>
  bothSides(
    path(
      'M3 520 C3 600 7 660 11 718 C8 760 13 830 17 900 L18 935 H33 L34 900 C42 840 46 780 41 728 C50 670 60 600 57 520Z',
      down(skin, skin, mix(skin, '#ffb9ad', 0.25)),
    ) + stroke('M18 722 C24 730 32 729 36 723', mix(skin, '#d9657a', 0.35), 2, 'opacity=".6"'),
  );

/** Arms hang down from (0, 0): the upper arm to the elbow at y 112, the lower arm with its hand from there. */
export const elbow = 112;
export const upperArm = (skin: string) =>
  path('M-13 -4 C-14 -19 12 -19 13 -4 C14 30 11 72 10 110 C10 122 -10 122 -10 110 C-12 72 -13 30 -13 -4Z', skin);
export const lowerArm = (skin: string) =>
  path('M-10 0 C-11 30 -8 66 -6.5 92 L6.5 92 C9 66 11 30 10 0 C10 -12 -10 -12 -10 0Z', skin) +
  path('M-6.5 88 C-10 98 -10 112 -7 124 C-5 134 1 138 5 133 C9 126 9 110 6.5 88Z', skin) +
  path('M-6 96 C-12 102 -15 112 -13 119 C-11 122 -8 119 -7 113Z', skin) +
  stroke('M-2 121 L-1 132 M3 120 L3.5 131', mix(skin, '#c9566a', 0.45), 1.4);

export const poses = {
  relaxed: [9, -4],
  hip: [36, -96],
  pocket: [17, -34],
  wave: [42, 128],
  cheer: [128, 34],
  carry: [20, -88],
} as const;

/** A whole arm on the right side of the picture; `turn` swings outwards at shoulder and elbow. */
export function arm(
  man: boolean | undefined,
  [shoulder, fore]: readonly [number, number],
  upper: string,
  lower: string,
) {
  const { shoulder: at, arm: width } = buildOf(man);
  return group(
    `translate(${at}) rotate(${-shoulder})`,
    group(`translate(0 ${elbow}) rotate(${-fore}) scale(${width} 1)`, lower) + group(`scale(${width} 1)`, upper),
  );
}
