/*
 * Draws the pictures for recruiting streamers and binds them, with the stages from the Draw
 * folder, to their paths. Two posters share one layout and differ in name, promise, colours and
 * the streamers shown. The tickets come from a function that returns a drawing function, so they
 * fit straight into the table and can also be drawn inside the recruiting card.
 */
import { pictures } from '../declare';
import {
  across,
  circle,
  crop,
  down,
  drawing,
  edged,
  outlined,
  oval,
  path,
  place,
  radial,
  rect,
  stroke,
  text,
  times,
} from '../drawing';
import { wordPicture } from '../fonts';
import { rays } from '../kit';
import { cardBack } from '../ornaments';
import { type Gloss, gloss, shade } from '../palette';
import { streamer } from '../people';
import { all, at, iconAt, sparkle } from '../shapes';
import { wholeFigure } from './Card/portrait';
import { portraitOf } from './Card/portraits';
import { auditions } from './Draw/auditions';
import { tier } from './Draw/tiers';

/** An audition's poster: who may come, beside its name. */
function poster(name: string, promise: string, tone: Gloss, ground: string[], cards: number[]) {
  // Each further figure stands 170 to the right and 10 higher, and overlaps the one before. The
  // second spans 370 to 690, so the crop at 680 trims it slightly.
  const figures = cards.map((id, i) =>
    place(wholeFigure(streamer(id), portraitOf(id)), 200 + i * 170, 14 - i * 10, 320),
  );
  // Bulbs sit at 9 and 531, the middle lines of the frame's upper and lower bars, which are 18
  // thick.
  const bulbs = times(22, i => circle(25 + i * 30, 9, 4.5, '#fffbe0') + circle(25 + i * 30, 531, 4.5, '#fffbe0'));
  // The dark fade comes after the figures, so their lower halves sink into it, and before the name
  // and promise, which stay bright. Frame and bulbs are outside the crop and cover its border. The
  // sparkles are scattered by multiplying and wrapping, so they fall alike each time.
  return drawing(
    680,
    540,
    crop(
      0,
      0,
      680,
      540,
      rect(0, 0, 680, 540, down(...ground)) +
        place(rays(gloss[tone][0], 320, 18), 0, -270, 900) +
        all(16, i => sparkle((i * 173) % 680, 30 + ((i * 97) % 320), 6 + (i % 4) * 4, '#ffffffaa')) +
        figures.join('') +
        rect(0, 300, 680, 240, down('#1f114200', '#1f1142f2 42', '#1f1142')) +
        place(wordPicture(name, tone, 52), 20, 34, 240) +
        rect(18, 122, 250, 40, across('#1f1142cc', '#1f114200')) +
        text(34, 150, promise, 22, '#fff3b0', { at: 'start' }),
    ) +
      rect(9, 9, 662, 522, 'none', 0, edged('#e8a020', 18)) +
      rect(18, 18, 644, 504, 'none', 0, outlined('#fff0b0', 2)) +
      bulbs.join(''),
  );
}

/**
 * The half circles of radius 6 bite into both short sides. The dotted tear line at 14 leaves the
 * larger left part for the sign.
 */
const ticket = (tone: Gloss, sign: string) => () =>
  drawing(
    64,
    64,
    at(
      32,
      32,
      path(
        'M-28 -18 H28 V-6 a6 6 0 0 0 0 12 V18 H-28 V6 a6 6 0 0 0 0 -12Z',
        down(gloss[tone][0], gloss[tone][1]),
        outlined('#ffffff', 2.5),
      ) +
        stroke('M14 -13 V13', shade(gloss[tone][0], 0.6), 2, 'stroke-dasharray="2 5"') +
        iconAt(sign, -5, 0, 26),
      1,
      -16,
    ),
  );

/** A theatre's wall, where the posters hang. */
const lobby = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#2a1260', '#5a2488', '#2a1260')) +
      all(12, i => rect(i * 60, 0, 60, 1280, across('#12063355', '#ff7fd022', '#12063355'))) +
      [130, 360, 590].map(x => oval(x, 150, 150, 110, radial('#ffe08a88', '#ffe08a00'))).join(''),
  );

/** The way to new streamers, as a card among theirs. */
const recruitCard = () =>
  drawing(
    130,
    213,
    place(cardBack(3, 156, 220), 0, 0, 130, 213) +
      place(ticket('gold', 'microphone')(), 13, 36, 104) +
      text(65, 170, '招聘主播', 26, '#fff', { rim: gloss.grape[2] }),
  );

/**
 * Entries that call poster or tier are wrapped because those draw at once; ticket already gives
 * back a function.
 */
export default pictures({
  'res/Image/Draw/auditions.png': auditions,
  'Card/kaipaizhaopin.png': recruitCard,
  'res/Image/Draw/gaojiliepin.jpg': () =>
    poster('高级猎聘', '十连必得SSR', 'gold', ['#3c1478', '#c2408c', '#ffb070'], [2007, 2008]),
  'res/Image/Draw/lobby.jpg': lobby,
  'res/Image/Draw/tier_gold.png': () => tier('gold', 'crown'),
  'res/Image/Draw/tier_rose.png': () => tier('rose', 'glowing-star'),
  'res/Image/Draw/tier_grape.png': () => tier('grape', 'microphone'),
  'res/Image/Draw/zhuanchangzhaopin.jpg': () =>
    poster('专场招聘', '十连必得SR', 'sky', ['#2a5ad0', '#5ab8f5', '#c8f5e6'], [2001, 2003]),
  'res/Image/Package/ck_1.png': ticket('sky', 'microphone'),
  'res/Image/Package/ck_2.png': ticket('gold', 'crown'),
});
