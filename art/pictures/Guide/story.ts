/** The newspaper and the keepsakes with which lessons tell their story. */
import { car } from '../../cars';
import {
  blur,
  circle,
  clip,
  type Drawing,
  down,
  drawing,
  group,
  icon,
  outlined,
  path,
  place,
  radial,
  random,
  rect,
  slant,
  stroke,
  text,
  times,
} from '../../drawing';
import { bust } from '../../figures/figure';
import { colour, gloss } from '../../palette';
import { streamer } from '../../people';
import { scene } from '../../scenes';
import { sparkle } from '../../shapes';

/** A small article: its heading, and lines too fine to read. */
function column(heading: string, index: number) {
  // The heading itself is the key of the generator, so a changed heading may also change the
  // lengths of its lines.
  const next = random(heading);
  const x = 50 + index * 200;
  // Five lines of 164 to 180 and a last one of 60 to 120, like the end of a paragraph. Columns
  // stand 200 apart, so even the longest line stops 10 short of the rule before the next.
  const lines = times(6, i => rect(x, 822 + i * 17, i === 5 ? 60 + 60 * next() : 164 + 16 * next(), 7, '#c9bcc9', 3));
  // The rule stands to the left of its column, so the first column, index 0, has none.
  const rule = index ? stroke(`M${x - 10} 784 V916`, '#c9bcc9', 1.5) : '';
  return text(x, 804, heading, 22, colour.ink, { at: 'start' }) + lines.join('') + rule;
}

/**
 * Two more sheets lie beneath, turned slightly in opposite directions, so that their corners peek
 * out. `map` hands `column` the heading and its index, which sets the place; with steps of 200,
 * three columns fill the page.
 */
export const frontPage = () =>
  drawing(
    680,
    980,
    group('rotate(1.6 340 490)', rect(22, 22, 640, 936, '#d8ccd6', 6)) +
      group('rotate(-1.2 340 490)', rect(18, 20, 640, 936, '#ebe1e2', 6)) +
      rect(20, 20, 640, 930, slant('#fffdf6', '#f6ecdf'), 6) +
      rect(50, 58, 92, 92, down(gloss.rose[1], gloss.rose[2]), 12) +
      text(96, 118, '号外', 36, colour.white) +
      text(334, 132, '星光日报', 80, colour.ink) +
      rect(526, 58, 104, 92, 'none', 10, outlined(colour.soft, 2)) +
      text(578, 90, '本期售价', 20, colour.soft) +
      stroke('M50 172 H630', colour.ink, 6) +
      stroke('M50 184 H630', colour.ink, 1.5) +
      ['今夜多云转流星', '夜宵摊排起长队', '招聘：会笑就行'].map(column).join(''),
    { scale: 1.25 },
  );

const portrait = (card: number, x: number) => place(bust(streamer(card)), x, 200, 324);

/** By template: where the photo was taken, and what is on it. */
const photos: [where: string, subject: () => string][] = [
  [
    'darkStudio',
    () =>
      path('M580 170 L60 330 L200 560 H440Z', '#fff3b055') + portrait(2005, 128) + icon('flashlight', 460, 190, 100),
  ],
  ['office', () => icon('potted-plant', 130, 215, 340) + place(bust(streamer(2005)), 410, 400, 150)],
  ['rooftop', () => place(car(11), 10, 290, 560) + icon('zzz', 330, 260, 90)],
  ['rain', () => portrait(2001, 220) + icon('studio-microphone', 90, 380, 180)],
];

/** The band of the headline, and a photo beneath it. */
export function headline(template: number): Drawing {
  // Templates count from 1, the list from 0. A template without an entry fails here, since there
  // is nothing to unpack.
  const [where, subject] = photos[template - 1];
  // The subject's coordinates are those of the whole sheet, not of the photo, so it has to be
  // placed below 186 to be seen.
  const photo = place(scene(where, `Newspaper/${template}`, 580, 374), 0, 186, 580) + subject();
  const band = rect(0, 0, 580, 176, slant('#4f24c9', colour.night), 8) + rect(0, 168, 580, 8, colour.rose);
  // Only the photo is clipped, to its rounded frame: subjects may run over the edge, but never
  // into the band. Between the band and the photo a gap of 10 stays empty.
  return drawing(580, 560, band + clip(rect(0, 186, 580, 374, '#000', 8), photo), { scale: 1.25 });
}

/** The company's neon sign: two of its four characters still shine. */
function brokenSign() {
  // Letters stand at 72, 144, 216 and 288, evenly about the middle, 180. The second and third are
  // dark and return early, without rim or glow; the glow of the others is painted beneath the
  // letter.
  const letters = [...'星光直播'].map((letter, i) => {
    const x = 72 + 72 * i;
    if (i === 1 || i === 2) return text(x, 218, letter, 64, '#5d4a86');
    const lit = text(x, 218, letter, 64, colour.white, { rim: colour.rose, rimWidth: 6 });
    return circle(x, 194, 54, radial('#ff5fa2cc', '#ff5fa200')) + lit;
  });
  // Nine bulbs above and nine below; the second of every three is out, so 1, 4 and 7 are dark in
  // both rows.
  const bulbs = times(9, i =>
    [136, 254].map(y => circle(44 + 34 * i, y, 5, i % 3 === 1 ? '#5d4a86' : gloss.gold[0])).join(''),
  );
  const board = rect(20, 116, 320, 158, down('#3d2775', colour.night), 20, outlined(colour.gold, 7));
  // The plaster is turned about its own middle, (320, 262), so a shift of its strips needs the
  // same shift of that point.
  const plaster = group(
    'rotate(-35 320 262)',
    rect(288, 250, 64, 24, '#ffd9b0', 10) + rect(310, 250, 20, 24, '#f2b984'),
  );
  const hanger = stroke('M80 116 L180 48 L280 116', colour.lilac, 5) + circle(180, 48, 11, colour.gold);
  // The hanger comes first, so that the board covers the ends of its cords; the plaster comes
  // last, across the corner.
  return group('rotate(-6 180 180)', hanger + board + bulbs.join('') + letters.join('') + plaster);
}

function umbrella() {
  const dome =
    'M30 180 C30 90 100 46 180 46 C260 46 330 90 330 180 Q292 152 255 180 Q217 152 180 180 Q142 152 105 180 Q68 152 30 180Z';
  // Two of the four panels, cut along the same curves as the dome's outline. If the dome changes,
  // these must follow, or the stripes will not meet its edge.
  const stripes =
    'M180 46 C130 70 105 120 105 180 Q142 152 180 180Z M180 46 C260 46 330 90 330 180 Q292 152 255 180 C255 120 230 70 180 46Z';
  // The dome is painted twice: first filled, then, after the stripes, as a bare outline, because
  // the stripes would cover the inner half of its border.
  return group(
    'rotate(16 180 180)',
    stroke('M180 28 V290', colour.lilac, 8) +
      stroke('M180 270 V300 A24 24 0 0 1 132 300', colour.gold, 15) +
      path(dome, down(gloss.rose[0], gloss.rose[1])) +
      path(stripes, down('#ffffff', '#ffdcec')) +
      path(dome, 'none', outlined(gloss.rose[2], 5)) +
      blur(2, stroke('M58 128 Q74 88 112 72', '#ffffffaa', 7)) +
      sparkle(216, 122, 18, colour.gold),
  );
}

/**
 * Only id 1 gets the sign; every other id gets the umbrella.
 */
export const keepsake = (id: number) =>
  drawing(360, 360, (id === 1 ? brokenSign() : umbrella()) + sparkle(40, 70, 16) + sparkle(326, 310, 12));
