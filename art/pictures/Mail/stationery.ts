/** Envelopes, paper and seals. */
import {
  circle,
  clip,
  down,
  drawing,
  edged,
  group,
  icon,
  path,
  place,
  random,
  rect,
  stroke,
  text,
  times,
} from '../../drawing';
import { colour, gloss, mix, shade, veil } from '../../palette';
import { all, sparkle } from '../../shapes';

/**
 * One paper tone serves the default envelope, the stamp's dotted border, the watermark's windows
 * and the gradients of the sheet and the slip, so a change here shifts them together.
 */
export const cream = '#fffaf0';

/**
 * The outline is drawn about its own origin with its tip 9 units below, and size / 20 is the
 * scale. For the envelope's size 24 that is 1.2, so the tip lands at 36 + 10.8 = 46.8.
 */
const heart = (x: number, y: number, size: number, fill: string) =>
  group(`translate(${x} ${y}) scale(${size / 20})`, path('M0 9 C-15 -1 -9 -13 0 -5 C9 -13 15 -1 0 9Z', fill));

/** Sealed with a heart. */
export const envelope = (paper = cream) =>
  drawing(
    90,
    62,
    rect(1, 1, 88, 60, down(paper, mix(paper, colour.rose, 0.14)), 8, edged(mix(paper, '#b0508f', 0.45), 2)) +
      stroke('M5 57 L34 30 M85 57 L56 30', mix(paper, '#b0508f', 0.25), 2) +
      path('M4 4 H86 L50 37 Q45 41 40 37Z', shade(paper, 0.4), edged(mix(paper, '#b0508f', 0.45), 2)) +
      heart(45, 36, 24, gloss.rose[1]),
  );

/** The slanted stripes of air mail, over a whole rectangle. */
const airMail = (width: number, height: number, step = 28) =>
  all(Math.ceil((width + height) / step / 2) + 1, i =>
    path(`M${2 * i * step} 0 h${step} l${-height} ${height} h${-step}Z`, i % 2 ? '#6cc4f5' : '#ff86b8'),
  );

// A letter

const postmark = (x: number, y: number, words: string, ink: string) =>
  group(
    `translate(${x} ${y}) rotate(-14)`,
    circle(0, 0, 40, 'none', edged(ink, 3)) +
      circle(0, 0, 33, 'none', `stroke="${ink}" stroke-width="1.5" stroke-dasharray="4 4"`) +
      text(0, 9, words, 25, ink),
  );

/**
 * The border has dashes of length 0, which show only because their round caps turn each into a dot
 * 8 wide. The outline is 2 * (84 + 100) = 368 long, and 368 / 11.5 is exactly 32 dots, so changing
 * the size or the gap alone leaves an uneven spot where the outline closes.
 */
const stamp = (x: number, y: number) =>
  group(
    `translate(${x} ${y}) rotate(5)`,
    rect(
      0,
      0,
      84,
      100,
      '#ffc9e0',
      0,
      `stroke="${cream}" stroke-width="8" stroke-dasharray="0 11.5" stroke-linecap="round"`,
    ) +
      rect(10, 10, 64, 80, down('#7d5be8', '#f59fd0'), 4) +
      icon('glowing-star', 17, 17, 50) +
      text(42, 84, '星光', 16, '#fff'),
  );

/** The city, printed faintly on the lower half of the sheet. */
function watermark() {
  // Houses and stars take their numbers from this one generator: one per house, then two per star.
  // Another call in between shifts the numbers of everything after it.
  const next = random('watermark');
  const ink = '#fbe6e6';
  const house = (i: number) => {
    // The last house, i = 10, starts at 532 and ends at 578, still on the cream panel, whose right
    // edge is 586.
    const [x, top] = [22 + i * 51, 600 + Math.round(next() * 100)];
    // n % 2 picks the column and n >> 1 the row: window 5 stands in column 1, row 2, at x + 26 and
    // top + 58.
    const windows = times(6, n => rect(x + 10 + (n % 2) * 16, top + 14 + (n >> 1) * 22, 9, 12, cream, 2));
    // The height is whatever is left down to 826, the panel's lower edge (14 + 812), so roofs
    // differ but the houses share one ground line.
    return rect(x, top, 46, 826 - top, ink, 6) + windows.join('');
  };
  const star = (i: number) => sparkle(70 + i * 76, 470 + next() * 100, 8 + next() * 10, ink);
  return all(11, house) + all(7, star);
}

/**
 * The stripes run 840 to the left on their way down, so they have to start as far out as 600 + 840
 * = 1440 and are then clipped to the rounded sheet. The cream panel covers all but a border of 14,
 * and what belongs on the paper has to follow it.
 */
export function sheet() {
  // Each wave is 3 * 24 = 72 long and ends at 492, past the stamp's left edge at 462. The lines
  // are therefore joined in after the stamp, to run across it.
  const cancelled = times(3, i => stroke(`M420 ${104 + i * 12} q12 -8 24 0 t24 0 t24 0`, veil(colour.soft, 0.55), 2.5));
  return drawing(
    600,
    840,
    clip(rect(0, 0, 600, 840, '#000', 16), rect(0, 0, 600, 840, '#fff') + airMail(600, 840)) +
      rect(14, 14, 572, 812, down(cream, '#fff3ec'), 8) +
      watermark() +
      stamp(462, 40) +
      cancelled.join('') +
      stroke('M48 158 H552', '#f0c6d6', 3, 'stroke-dasharray="2 10"'),
  );
}

/** Only its shoulders show beside the sheet. */
export const envelopeBack = () =>
  drawing(660, 140, path('M0 110 L120 0 H540 L660 110 V140 H0Z', down('#ffa8cf', '#d9538f')), { scale: 1 });

/**
 * The veiled shape starts 6 units above the pink one and so leaves a thin edge along the fold. The
 * heart stays outside the clip and comes last, on top of the flap.
 */
export const envelopeFront = () =>
  drawing(
    660,
    250,
    clip(
      path('M0 0 H660 V226 q0 24 -24 24 H24 q-24 0 -24 -24Z', '#000'),
      path('M0 4 L330 124 660 4 V250 H0Z', veil(gloss.rose[2], 0.25)) +
        path('M0 10 L330 130 660 10 V250 H0Z', down('#ff9cc8', '#f573ae')) +
        path('M0 250 L290 76 Q330 54 370 76 L660 250Z', down('#ffd0e6', '#ffa3cc')) +
        stroke('M40 240 L296 88 Q330 70 364 88 L620 240', '#ffffffb3', 3, 'stroke-dasharray="10 10"'),
    ) + heart(330, 108, 30, gloss.rose[1]),
  );

// A row of the mailbox

export const slip = () =>
  drawing(
    640,
    126,
    rect(1, 6, 638, 119, '#b9a3e3', 18) +
      clip(
        rect(1, 1, 638, 119, '#000', 18),
        rect(0, 0, 640, 120, '#fff') + airMail(20, 120, 14) + rect(17, 0, 623, 120, down('#ffffff', cream)),
      ),
  );

/**
 * The sheet is painted between the back and the front pocket, which makes it look tucked in.
 */
export const openedLetter = () =>
  drawing(
    96,
    92,
    path('M6 40 L48 6 90 40 V84 H6Z', '#b9a3e3') +
      rect(17, 16, 62, 56, '#fff', 4, edged(colour.line, 2)) +
      stroke('M27 29 H69 M27 39 H69 M27 49 H55', colour.line, 3) +
      path('M6 40 L48 66 90 40 V80 q0 8 -8 8 H14 q-8 0 -8 -8Z', down('#e6d9fb', '#cdb9f0')) +
      stroke('M10 84 L38 61 M86 84 L58 61', '#b9a3e3', 2),
  );

/** A seal of wax on two ribbons. */
export const newSeal = () =>
  drawing(
    66,
    76,
    path('M18 46 L10 74 22 68 28 76 33 50 38 76 44 68 56 74 48 46Z', down('#ffe184', gloss.gold[1])) +
      all(10, i => group(`rotate(${i * 36} 33 32)`, circle(33, 9, 8, gloss.rose[1]))) +
      circle(33, 32, 24, down(gloss.rose[0], gloss.rose[1]), edged('#fff', 2)) +
      text(33, 42, '新', 27, '#fff', { rim: gloss.rose[2] }),
  );

/**
 * At width 88 the envelope's middle falls close to (48, 48), the point it is turned about, so the
 * tilt does not move it sideways.
 */
export const sealedLetter = () => drawing(96, 92, group('rotate(-6 48 48)', place(envelope('#ffe9a8'), 4, 18, 88)));

export const readMark = () => drawing(104, 92, postmark(56, 46, '已读', '#9178c2'));

export const dottedLine = () => drawing(310, 4, stroke('M2 2 H308', colour.line, 3, 'stroke-dasharray="1 8"'));
