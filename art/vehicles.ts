/** Cars and yachts, seen from the side. */
import { across, circle, clip, type Drawing, down, drawing, oval, path, rect, stroke, times } from './drawing';
import { deep, mix, shade, veil } from './palette';

interface Car {
  body: string;
  trim: string;
  shape: 'city' | 'coupe' | 'super';
  glow?: string;
}

const cars: Record<number, Car> = {
  1: { body: '#5fc3e8', trim: '#ffffff', shape: 'city' },
  2: { body: '#8a6bf0', trim: '#e4d8ff', shape: 'coupe' },
  3: { body: '#d5dbea', trim: '#3fc1ff', shape: 'super' },
  11: { body: '#ff9cc4', trim: '#ffffff', shape: 'coupe', glow: '#ffc9de' },
  12: { body: '#39305f', trim: '#6ff0e0', shape: 'super', glow: '#6ff0e0' },
  13: { body: '#ffc94a', trim: '#fff3c4', shape: 'super', glow: '#ffe08a' },
};

const shapes = {
  city: {
    body: 'M52 236 C40 200 48 176 84 168 L128 160 C150 112 184 92 250 92 H318 C372 92 404 122 424 160 L512 174 C546 182 554 206 548 236 C546 246 540 250 528 250 H72 C60 250 54 246 52 236Z',
    glass: 'M150 160 C166 122 190 108 236 108 H270 V160Z M284 108 H318 C360 108 384 130 400 160 H284Z',
  },
  coupe: {
    body: 'M40 232 C30 204 44 182 92 174 L166 162 C204 118 242 100 304 100 C366 100 404 126 440 162 L532 178 C562 186 570 208 562 234 C560 246 552 250 540 250 H62 C48 250 42 244 40 232Z',
    glass: 'M190 162 C222 128 250 116 290 115 V162Z M304 115 C352 114 384 132 412 162 H304Z',
  },
  super: {
    body: 'M22 230 C22 208 42 198 104 190 L206 176 C256 148 296 136 344 138 C396 140 436 154 480 178 L552 186 C576 192 584 212 576 234 C573 246 564 250 552 250 H46 C28 250 22 244 22 230Z M486 178 L566 146 L580 156 L532 188Z',
    glass: 'M232 176 C270 154 300 147 336 147 V176Z M348 148 C392 149 420 160 448 177 L348 176Z',
  },
};

const wheel = (x: number, trim: string) =>
  circle(x, 246, 45, '#2c2546') +
  circle(x, 246, 32, down('#ffffff', '#b4abc9')) +
  times(
    5,
    i =>
      `<rect x="${x - 4}" y="216" width="8" height="30" rx="4" fill="#6e6590" transform="rotate(${i * 72} ${x} 246)"/>`,
  ).join('') +
  circle(x, 246, 8, trim);

export function car(id: number, shadow = true): Drawing {
  const { body, trim, shape, glow } = cars[id] ?? cars[(id % 3) + 1];
  const { body: outline, glass } = shapes[shape];
  const paint = down(shade(body, 0.45), `${body} 45`, deep(body, 0.3));
  return drawing(
    600,
    320,
    (glow ? oval(300, 292, 280, 22, veil(glow, 0.5)) : '') +
      (shadow ? oval(300, 294, 250, 14, '#2a1a4f59') : '') +
      path(outline, paint, `stroke="${deep(body, 0.45)}" stroke-width="3" stroke-linejoin="round"`) +
      clip(
        path(outline, '#000'),
        path('M0 190 C200 172 420 178 600 196 V206 C420 190 200 186 0 204Z', veil('#ffffff', 0.55)) +
          path('M0 232 H600 V260 H0Z', deep(body, 0.4)),
      ) +
      path(glass, down('#d8f4ff', '#6f9fd8'), `stroke="${deep(body, 0.4)}" stroke-width="4" stroke-linejoin="round"`) +
      clip(
        path(glass, '#000'),
        path('M230 158 L262 116 H276 L246 158Z M350 158 L352 118 H364 L364 158Z', '#ffffff80'),
      ) +
      stroke('M278 168 C284 200 284 220 276 240 M300 186 H322', deep(body, 0.4), 3.5) +
      path('M40 196 C58 188 78 188 88 192 C84 208 64 212 42 210Z', down('#fffbe0', '#ffd86a')) +
      path('M560 192 C546 190 534 190 526 194 C530 206 546 208 564 206Z', '#ff5b70') +
      rect(220, 238, 160, 7, trim, 3.5) +
      wheel(146, trim) +
      wheel(454, trim),
    { scale: 1.5 },
  );
}

export function yacht(id: number): Drawing {
  const tone = ['#5f7bea', '#ff7fb0', '#2fb8a8', '#8a5cf0'][id % 4];
  const hull = 'M30 214 H574 C560 262 526 288 480 290 H130 C84 288 44 256 30 214Z';
  const svg =
    path('M150 214 L186 158 H470 L520 214Z', down('#ffffff', '#dfe3f6')) +
    path('M216 158 L244 112 H410 L444 158Z', down('#ffffff', '#e6e9f8')) +
    rect(268, 84, 110, 28, '#f4f6ff', 8) +
    stroke('M322 84 V40 M300 56 H346', '#aeb4d6', 6) +
    path('M206 200 L222 174 H462 L480 200Z M258 148 L270 126 H394 L410 148Z', down('#a8e0ff', '#4f8fd8')) +
    path('M326 40 L372 50 326 62Z', tone) +
    path(hull, down('#ffffff', '#e3e6f7 45', tone)) +
    path('M36 230 H568 L560 246 H46Z', tone) +
    times(7, i =>
      circle(130 + i * 56, 264, 8, '#fff6c9', `stroke="${mix(tone, '#2a1a4f', 0.4)}" stroke-width="3"`),
    ).join('') +
    path(
      'M40 282 C120 262 180 300 260 284 C340 268 400 300 480 284 C520 276 556 280 580 288 V316 H20Z',
      across('#ffffff00', '#ffffffcc 20', '#ffffffcc 80', '#ffffff00'),
    );
  return drawing(600, 320, svg, { scale: 1.5 });
}
