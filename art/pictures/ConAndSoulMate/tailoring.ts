/** What the soul mates' bodies, hair and clothes are cut from. The middle is x 0, the feet stand at y 913. */
import { across, circle, clip, down, group, outlined, path, random, rect, stroke } from '../../drawing';
import { cloth, curve, type Point, trunk } from '../../figures/body';
import { deep, shade, veil } from '../../palette';
import { all, bothSides, sparkle } from '../../shapes';

export const gilt = '#f7c95c';

const edge = (tone: string) => outlined(veil(deep(tone, 0.55), 0.55), 1.4);

const lit = (tone: string) => across(shade(tone, 0.04), `${shade(tone, 0.18)} 28`, `${tone} 62`, deep(tone, 0.17));

/** A piece of cloth, lit from the left, with a pattern that ends at its edges. */
export const fabric = (shape: string, tone: string, pattern = '') =>
  path(shape, lit(tone)) + (pattern && clip(path(shape, '#000'), pattern)) + path(shape, 'none', edge(tone));

export const fold = (line: string, tone: string, width = 2) => stroke(line, veil(deep(tone, 0.55), 0.34), width);

export const buttons = (x: number, from: number, step: number, count: number, tone = gilt) =>
  all(count, i => circle(x, from + i * step, 3.6, tone, edge(tone)));

export function glitter(count: number, halfWidth: number, top: number, bottom: number) {
  const next = random(`glitter ${count}`);
  return all(count, i => {
    const [x, y] = [Math.round((next() * 2 - 1) * halfWidth), Math.round(top + next() * (bottom - top))];
    return i % 6 ? circle(x, y, 1 + (i % 3) * 0.5, '#ffffffb3') : sparkle(x, y, 7, '#fff3c4');
  });
}

// Above the waist

/** The outline of a top that ends at `hem`. */
export function top(man: boolean, hem: number, ease = 0) {
  const side = trunk(man, ease);
  const [width] = side.find(([, y]) => y >= hem - 14) ?? side[side.length - 1];
  return cloth([...side.filter(([, y]) => y < hem - 14), [width, hem]], 4);
}

export const neckline = (skin: string, width: number, depth: number) =>
  path(`M${-width} 279 C${-width * 0.8} ${285 + depth} ${width * 0.8} ${285 + depth} ${width} 279 L0 270Z`, skin);

export const shirtCollar = (tone: string) => bothSides(fabric('M0 296 L18 272 L29 286 L17 312Z', tone));

export const bowTie = (y: number, tone: string, size = 1, tails = 0) =>
  group(
    `translate(0 ${y}) scale(${size})`,
    bothSides(
      (tails ? fabric(`M1 2 Q10 ${tails * 0.6} 20 ${tails} L9 ${tails + 3} Q4 ${tails * 0.5} -1 6Z`, tone) : '') +
        fabric('M2 0 C10 -12 24 -15 27 -8 Q29 2 25 11 C16 12 8 7 2 0Z', tone),
    ) + rect(-5, -6, 10, 12, shade(tone, 0.2), 4),
  );

/** Sleeves hang down from the shoulder and from the elbow. */
export const longSleeves = (tone: string, trim: string, full = 0, stripe = '') => ({
  sleeve: fabric(
    `M-16 -4 C-17 -23 14 -23 16 -4 C${18 + full} 30 ${16 + full} 72 14 110 C14 128 -14 128 -14 110 C-16 72 -17 30 -16 -4Z`,
    tone,
    stripe && rect(5, -24, 7, 160, stripe),
  ),
  cuff:
    fabric(
      `M-14 0 C-15 30 ${-13 - full * 2} 66 -10 84 H10 C${13 + full * 2} 66 15 30 14 0`,
      tone,
      stripe && rect(4, -20, 7, 110, stripe),
    ) +
    path('M-13.4 1 C-14 -17 14 -17 13.4 1Z', lit(tone)) +
    fold('M-8 14 Q0 20 9 13 M-3 56 L-2 78', tone) +
    fabric('M-11 79 H11 V92 H-11Z', trim),
});

export const puffSleeve = (tone: string, trim: string) =>
  fabric('M-17 -4 C-20 -27 18 -27 22 -4 C31 20 28 42 15 50 H-14 C-26 40 -23 14 -17 -4Z', tone) +
  fold('M-7 -6 Q-12 20 -7 44 M8 -6 Q15 20 8 44', tone) +
  fabric('M-14 46 H16 V55 H-14Z', trim);

export const glove = (tone: string, from: number) =>
  fabric(
    `M-10 ${from} L-7.5 92 C-13 102 -16 112 -14 120 L-8 120 C-6 136 2 140 6 134 C10 124 9 108 7.5 92 L10 ${from}Z`,
    tone,
  );

// Below the waist

/** A skirt from the waist to a hem of waves; the wind carries it to the right by `wind`. */
export function skirt(hem: number, halfWidth: number, tone: string, pattern = '', wind = 0, waves = 7) {
  const hemAt = (i: number): Point => {
    const part = (2 * i) / waves - 1;
    return [Math.round(part * halfWidth + wind), Math.round(hem - 24 * part * part)];
  };
  const [[left, end], [right]] = [hemAt(0), hemAt(waves)];
  const waved = all(
    waves,
    i => `Q${(hemAt(i)[0] + hemAt(i + 1)[0]) / 2} ${(hemAt(i)[1] + hemAt(i + 1)[1]) / 2 + 14} ${hemAt(i + 1)}`,
  );
  const [hip, knee] = [44 + halfWidth * 0.28, 430 + (end - 430) * 0.62];
  const shape = `M-36 428 C${-hip} 470 ${left * 0.82} ${knee} ${left} ${end}${waved}C${right * 0.82} ${knee} ${hip} 470 36 428Z`;
  const pleats = all(waves - 1, i => {
    const [x, y] = hemAt(i + 1);
    const pleat = `M${x * 0.3} 440 Q${x * 0.76} ${knee - 40} ${x} ${y + 12} h${halfWidth * 0.12} Q${x * 0.8} ${knee - 40} ${x * 0.3} 440Z`;
    return path(pleat, veil(deep(tone, 0.6), 0.2));
  });
  return fabric(shape, tone, pleats + pattern);
}

/** Where knee and foot of the left and of the right leg are. */
export type Stance = [knee: number, foot: number][];

/** Half widths at hip, thigh, knee, calf and ankle. */
export const legWidths = { bare: [28, 24, 15, 16, 8], slim: [29, 26, 18, 18, 11], trousers: [29, 28, 23, 22, 19] };

function legShape([knee, foot]: Stance[number], side: number, widths: number[], end = 880) {
  const spine = [
    [side * 28, 505],
    [(side * 28 + knee) / 2 + side, 595],
    [knee, 695],
    [knee * 0.6 + foot * 0.4 + side, 765],
    [foot, end],
  ];
  const [outer, inner] = [1, -1].map(way => spine.map(([x, y], i): Point => [x + way * widths[i], y]));
  inner.reverse();
  // Above the hip it narrows to the waist.
  return `M${side * 19 + 19} 440 Q${outer[0][0] - side - 1} 470 ${outer[0]}${curve(outer)}L${inner[0]}${curve(inner)}Q${side * 27 - 27} 470 ${side * 19 - 19} 440Z`;
}

/** `detail` gets the x of knee and foot, and the side. */
export const legs = (
  stance: Stance,
  widths: number[],
  tone: string,
  detail: (knee: number, foot: number, side: number) => string = () => '',
) => stance.map((leg, i) => fabric(legShape(leg, 2 * i - 1, widths), tone, detail(...leg, 2 * i - 1))).join('');

/** Closes a pair of trousers from the waist down. */
export const hips = (man: boolean, tone: string) =>
  man
    ? fabric('M-54 486 H54 L57 530 Q30 560 0 568 Q-30 560 -57 530Z', tone)
    : fabric('M-36 430 H36 C44 460 56 480 57 512 Q24 522 4 552 H-4 Q-24 522 -57 512 C-56 480 -44 460 -36 430Z', tone);

/** The shoe is drawn for the right foot, with the ankle at (0, 0) and the sole at y 41. */
export const shod = (stance: Stance, shoe: string) =>
  stance.map(([, foot], i) => group(`translate(${foot} 872) scale(${2 * i - 1} 1)`, shoe)).join('');

export const shoes = {
  pump: (tone: string, skin: string) =>
    path('M-8 -4 H8 L14 26 H-9Z', skin) +
    fabric('M-10 12 Q0 30 12 17 C20 26 26 38 21 41 H-6 Q-13 30 -10 12Z', tone) +
    stroke('M-8 5 H9', tone, 3),
  boot: (tone: string, high: number, trim: string) =>
    fabric(`M-18 ${-high} H17 L13 4 C22 16 32 24 31 37 H-15 L-13 2Z`, tone) +
    rect(-19, -high - 3, 37, 10, trim, 4) +
    stroke('M-5 -6 h12 M-5 3 h13 M-3 12 h14', trim, 2.2) +
    rect(-16, 34, 48, 7, deep(tone, 0.5), 3),
  leather: (tone: string) =>
    fabric('M-16 2 H16 C22 16 36 24 35 38 H-17Z', tone) +
    stroke('M2 25 Q14 19 25 26', '#ffffff66', 2.5) +
    rect(-18, 36, 54, 5, deep(tone, 0.5), 2),
  sneaker: (tone: string) =>
    fabric('M-18 -10 H17 L19 8 C30 16 37 24 36 36 H-19Z', tone) +
    path('M4 33 Q14 14 33 24 L36 34Z', '#ffffff') +
    stroke('M-5 -2 h14 M-4 6 h15 M-2 14 h15', '#ffffff', 2.6) +
    rect(-20, 32, 58, 9, '#ffffff', 4, edge('#ffffff')),
};

// Hair, around the head of `face.ts`

/** A strand from its root to its tip; it is `width` wide, and bows to the right by `bow`. */
type Strand = [fromX: number, fromY: number, toX: number, toY: number, width: number, bow: number];

function strandShape([x, y, tipX, tipY, width, bow]: Strand) {
  const [long, middleX, middleY] = [Math.hypot(tipX - x, tipY - y), (x + tipX) / 2, (y + tipY) / 2];
  const [acrossX, acrossY] = [(tipY - y) / long, (x - tipX) / long];
  const flank = (by: number) => `${(middleX + acrossX * by).toFixed(1)} ${(middleY + acrossY * by).toFixed(1)}`;
  return `M${x} ${y} Q${flank(bow + width)} ${tipX} ${tipY} Q${flank(bow - width)} ${x} ${y}Z`;
}

/** Strands over a mass of hair, in one coat of colour from y `from` to y `to`. */
export function hair(mass: string, strands: Strand[], [light, main, dark]: string[], [from, to]: Point, shine = '') {
  const shapes = strands.map(strandShape);
  const line = outlined(down(veil(dark, 0), `${veil(dark, 0.15)} 30`, veil(deep(dark, 0.3), 0.8)), 1.5);
  return clip(
    [mass, ...shapes].map(shape => path(shape, '#000')).join(''),
    rect(-190, from, 380, to - from, down(light, `${main} 38`, dark)) +
      shapes.map((shape, i) => path(shape, down(veil(light, 0), veil(i % 2 ? light : dark, 0.3)), line)).join('') +
      shine,
  );
}

const crown = 'M-77 6 C-94 -66 -58 -116 0 -116 C58 -116 94 -66 77 6 C72 -30 50 -56 0 -60 C-50 -56 -72 -30 -77 6Z';

/** The top of the head and what falls over the face, with a ring of light. */
export const fringe = (strands: Strand[], tones: string[]) =>
  hair(
    crown,
    strands,
    tones,
    [-160, 200],
    all(11, i => {
      const x = (i - 5) * 12;
      const y = -78 + (x * x) / 190;
      return path(
        strandShape([x * 0.92, y - 9 - (i % 2) * 4, x * 1.06, y + 12 + (i % 3) * 3, 7, 0]),
        veil(shade(tones[0], 0.45), 0.5),
      );
    }),
  );

/** Behind the head, for those whose hair is short or tied. */
export const nape =
  'M-78 -4 C-92 -72 -56 -112 0 -112 C56 -112 92 -72 78 -4 C76 30 66 52 46 62 H-46 C-66 52 -76 30 -78 -4Z';
