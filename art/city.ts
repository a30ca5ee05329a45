/** The city at dusk, in layers: the sky, two rows of towers, the street, and what stands before it. */
import { ground, streetLength } from '../tables/mainUI';
import type { Pictures } from './declare';
import { circle, down, drawing, edged, oval, path, radial, random, rect, stroke, text } from './drawing';
import { mix, shade, veil } from './palette';
import { cloud, tree } from './scenes';
import { all } from './shapes';

/** The layers reach a little beyond the street on both sides, where it gives way to the finger. */
export const beyond = 80;
/** How long a layer is that moves at a part of the street's speed. */
const lengthAt = (speed: number) => 720 + (streetLength - 720) * speed + 2 * beyond;

/** The pavement covers all that lies below this y, so the layers behind it end here. */
const hidden = ground;
/** Where the layers begin. */
export const tops = { far: ground - 640, near: ground - 450, street: ground - 190, lamps: ground - 152 };

const along = (length: number, step: number, make: (x: number, i: number) => string) =>
  all(Math.ceil(length / step), i => make(i * step, i));

/** Drifts for ever: the right edge goes on with the left one. */
const sky = () => {
  const next = random('dusk');
  const streak = (x: number, y: number, w: number, h: number, tone: string) =>
    oval(x, y, w, h, radial(veil(tone, 0.85), `${veil(tone, 0.5)} 55`, veil(tone, 0)));
  return drawing(
    1440,
    930,
    rect(0, 0, 1440, 1280, down('#20145c', '#4a2aa8 17', '#8f45c9 34', '#e060a6 50', '#ff9a86 62', '#ffd59a 72')) +
      all(130, () => {
        const y = next() ** 1.6 * 420;
        return circle(next() * 1440, y, 0.7 + next() * 1.7, veil('#ffffff', (1 - y / 460) * (0.4 + next() * 0.6)));
      }) +
      all(9, i => {
        const x = 230 + (i % 5) * 250;
        const y = 470 + i * 38;
        return streak(x, y, 130 + next() * 90, 9 + next() * 8, i % 2 ? '#ffb0b8' : '#ff8fb8');
      }) +
      all(7, i => cloud(130 + i * 196, 210 + ((i * 137) % 330), 0.6 + (i % 3) * 0.28, i % 2 ? '#e59be8' : '#c987ea')),
    { scale: 1 },
  );
};

/** They come and go over the sky and over the towers; the houses keep their lights. */
const nightSky = () =>
  drawing(8, 220, rect(0, 0, 8, 220, down('#0d0a3d99', '#140f50e6 45', '#251a72e6')), { scale: 1 });
const nightTowers = () => drawing(8, 120, rect(0, 0, 8, 120, down('#1b125c00', '#1b125cd9 70')), { scale: 1 });

const windows = (x: number, y: number, w: number, h: number, next: () => number, lit: number, tone: string) => {
  let svg = '';
  for (let wy = y; wy < y + h - 12; wy += 21) {
    const late = next();
    for (let wx = x; wx < x + w - 9; wx += 17) {
      if (next() < lit * (0.5 + late)) svg += rect(wx, wy, 9, 12, veil(tone, 0.45 + next() * 0.55), 2);
    }
  }
  return svg;
};

/** Behind all towers, until it sets. */
export const eveningSun = { x: 640, y: 320, size: 620 };

const sunset = () =>
  drawing(
    eveningSun.size,
    eveningSun.size,
    circle(310, 310, 310, radial('#fff2c4e6', '#ffd08a80 35', '#ffb08a00')) +
      circle(310, 310, 92, down('#fffbe6', '#ffdf9a')),
    { scale: 0.75 },
  );

/** The ferris wheels turn before the setting sun: where, seen from the far towers' corner, and how large. */
export const wheels = [
  { x: 180, y: 420, size: 150 },
  { x: 733, y: 238, size: 232 },
  { x: 1180, y: 330, size: 190 },
];

const wheel = () =>
  drawing(
    200,
    200,
    `<circle cx="100" cy="100" r="86" fill="none" stroke="#a552bd" stroke-width="5"/>` +
      `<circle cx="100" cy="100" r="70" fill="none" stroke="#a552bd99" stroke-width="2.5"/>` +
      all(12, i => {
        const [dx, dy] = [Math.cos((i * Math.PI) / 6) * 86, Math.sin((i * Math.PI) / 6) * 86];
        const tone = ['#ffe9a8', '#ffb3d4', '#bfe6ff'][i % 3];
        return (
          stroke(`M100 100 L${100 + dx} ${100 + dy}`, '#a552bd99', 2) +
          circle(100 + dx, 100 + dy, 13, radial(veil(tone, 0.7), veil(tone, 0))) +
          circle(100 + dx, 100 + dy, 8, tone)
        );
      }) +
      circle(100, 100, 10, '#ffe9a8'),
    { scale: 1.25 },
  );

/** Ferris wheels, a television tower and a bridge, far away before the setting sun. */
const far = () => {
  const length = lengthAt(0.3);
  const next = random('far city');
  const base = hidden - tops.far + 60;
  const haze = '#d673b4';
  const tower = (x: number, w: number, h: number) =>
    path(
      `M${x} ${base} V${base - h} ${next() > 0.5 ? `l${w / 2} ${-w * 0.45}` : `h${w * 0.3} v-14 h${w * 0.4} v14`} H${x + w} V${base}Z`,
      down('#b863c8', haze, '#ff9f9a'),
    );
  const needle = (x: number) =>
    path(`M${x - 16} ${base} L${x - 5} 250 H${x + 5} L${x + 16} ${base}Z`, down('#a552bd', haze)) +
    oval(x, 260, 24, 11, '#a552bd') +
    oval(x, 258, 17, 4, '#ffe9a8') +
    stroke(`M${x} 250 V156`, '#a552bd', 4) +
    circle(x, 156, 5, '#ff5f7f');
  return drawing(
    length,
    hidden - tops.far,
    along(length, 58, x => tower(x, 40 + next() * 34, 90 + next() * 170)) +
      needle(980) +
      wheels
        .map(({ x, y, size }) =>
          stroke(`M${x} ${y} L${x - size * 0.3} ${base} M${x} ${y} L${x + size * 0.3} ${base}`, '#a552bd', 6),
        )
        .join('') +
      rect(0, base - 150, length, 150, down('#ffb08a00', '#ffb99cc0')),
    { scale: 1 },
  );
};

/** Towers behind the street, with people at home. */
const near = () => {
  const length = lengthAt(0.6);
  const next = random('near city');
  const base = hidden - tops.near + 40;
  const neon = ['#ff7fc4', '#6fe6ff', '#ffe08a', '#b99bff'];
  let svg = '';
  for (let x = -20, i = 0; x < length; i++) {
    const w = 84 + next() * 60;
    const h = 190 + next() * 230;
    const tone = mix('#5c3bb8', '#7d4acb', next());
    const top = base - h;
    const roof = i % 4;
    if (roof === 0) svg += stroke(`M${x + w / 2} ${top} v-52`, tone, 5) + circle(x + w / 2, top - 54, 4.5, '#ff5f7f');
    if (roof === 1) svg += rect(x + w * 0.2, top - 22, w * 0.6, 24, tone, 4);
    if (roof === 2) svg += path(`M${x + 6} ${top + 4} Q${x + w / 2} ${top - 62} ${x + w - 6} ${top + 4}Z`, tone);
    if (roof === 3) svg += path(`M${x} ${top + 2} L${x + w} ${top - 34} V${top + 2}Z`, tone);
    svg +=
      rect(x, top, w - 6, h + 20, down(shade(tone, 0.06), tone, '#a552b8'), 5) +
      rect(x, top, 7, h, veil('#ffb3c8', 0.3), 3) +
      windows(x + 15, top + 18, w - 32, h - 20, next, 0.5, next() > 0.25 ? '#ffe6a0' : '#bfe9ff');
    if (i % 3 === 1) svg += rect(x + w - 15, top + 26, 5, h * 0.45, neon[i % 4], 2.5);
    x += w;
  }
  return drawing(length, hidden - tops.near, svg, { scale: 1.25 });
};

/** The pavement, the road and the trees between the houses. Two of them make the street: the right edge goes on with the left one. */
const street = () => {
  const length = (streetLength + 2 * beyond) / 2;
  const next = random('street');
  const blossom = ['#5bb78f', '#f08fc0', '#6cc69c', '#ffa6cc'];
  const y = (below: number) => ground - tops.street + below;
  const bush = (x: number, size: number, tone: string) =>
    [x, x - length].map(at => circle(at, y(-8), size, tone)).join('');
  return drawing(
    length,
    1280 - tops.street,
    along(length, 46, x => bush(x + next() * 30, 26 + next() * 20, mix('#3f8f86', '#57ab8e', next()))) +
      along(length, length / 4, (x, i) => tree(x + 90, y(4), 0.78 + next() * 0.2, blossom[i])) +
      rect(0, y(-10), length, 70, down('#c9aef0', '#a98add')) +
      stroke(
        along(length, length / 20, x => `M${x + 16} ${y(-8)} l-14 66`),
        '#8f70c966',
        2.5,
      ) +
      rect(0, y(22), length, 2.5, '#8f70c94d') +
      rect(0, y(54), length, 11, down('#f2e6ff', '#b79be6')) +
      rect(0, y(65), length, 150, down('#54418f', '#43337a')) +
      along(length, length / 10, x => rect(x + 20, y(118), 84, 7, '#ffe9b8b3', 3.5)) +
      rect(0, y(212), length, 180, down('#f2e6ff', '#8f74c4 8', '#7a60b0')),
    { scale: 1.25 },
  );
};

/** How far the lamps stand from each other; the houses keep these places free. */
export const lampStep = 400;
/** From the middle of a lamp to the left edge of its picture. */
export const lampRoom = 62;

/** A lamp on the kerb, and the garland to the next one. */
const lamp = () => {
  const x = lampRoom;
  const bulbs = 13;
  const sag = (t: number) => 78 + 4 * t * (1 - t) * 52;
  return drawing(
    lampStep + 2 * lampRoom,
    222,
    stroke(`M${x} 78 Q${x + lampStep / 2} ${78 + 104} ${x + lampStep} 78`, '#40327a80', 2.5) +
      all(bulbs - 1, i => {
        const t = (i + 1) / bulbs;
        const tone = ['#ffe9a8', '#ffb3d4', '#bfe6ff'][i % 3];
        return (
          circle(x + t * lampStep, sag(t) + 9, 13, radial(veil(tone, 0.55), veil(tone, 0))) +
          circle(x + t * lampStep, sag(t) + 9, 4.5, tone)
        );
      }) +
      rect(x - 4, 72, 8, 138, down('#5b4a96', '#40327a'), 3) +
      rect(x - 11, 200, 22, 14, '#40327a', 5) +
      circle(x, 62, 62, radial('#fff0b8c0', '#ffe08a40 50', '#ffe08a00')) +
      circle(x, 62, 15, down('#ffffff', '#ffe6a0')),
    { scale: 1.25 },
  );
};

/** It carries the name of the game over the city. */
const airship = () =>
  drawing(
    300,
    150,
    path('M246 44 L292 14 V58 L292 104 L246 78Z', down('#ff9cc8', '#d42f78')) +
      oval(140, 60, 132, 50, down('#fff4fb', '#ffc4dc 45', '#c96fc4')) +
      path('M10 66 C60 96 220 96 270 66 C250 102 200 110 140 110 C80 110 30 102 10 66Z', '#9a4fc040') +
      path(
        'M28 34 C90 10 190 10 252 34',
        'none',
        'stroke="#ffffff" stroke-width="5" stroke-opacity="0.7" stroke-linecap="round"',
      ) +
      rect(56, 38, 168, 44, '#7b45d8', 22, edged('#ffffff', 3)) +
      text(140, 69, '星光直播', 28, '#fff3c0') +
      path('M96 108 H186 L176 134 H108Z', down('#7b5cd0', '#4f379e')) +
      all(4, i => rect(112 + i * 17, 114, 11, 9, '#ffe9a8', 3)) +
      stroke('M108 106 V100 M174 106 V100', '#4f379e', 4),
    { scale: 1.5 },
  );

export const city: Pictures = {
  'res/Image/Background/citysky.jpg': sky,
  'res/Image/MainUI/city_far.png': far,
  'res/Image/MainUI/city_near.png': near,
  'res/Image/MainUI/night_sky.png': nightSky,
  'res/Image/MainUI/night_towers.png': nightTowers,
  'res/Image/MainUI/sun.png': sunset,
  'MainUI/wheel.png': wheel,
  'res/Image/Background/bg_1.jpg': street,
  'res/Image/Background/bg_3.png': lamp,
  'res/Image/Background/airship.png': airship,
};
