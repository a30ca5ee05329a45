/*
 * Draws the pieces of the selling screens and ties them to their paths. Each piece is a function
 * that builds its own drawing, and `gloss` gives the stamp its colours.
 */
import { pictures, sign } from '../declare';
import { across, circle, clip, down, drawing, edged, group, path, radial, rect, text, times } from '../drawing';
import { gloss } from '../palette';
import { all, sparkle } from '../shapes';

const ink = gloss.mint[2];

/**
 * Drawn around 0,0, then moved to the middle and tilted as one. The sparkles at -27 and 27 stay
 * clear of the band, which reaches from -18 to 18.
 */
const stamp = () =>
  drawing(
    124,
    104,
    group(
      'translate(62 52) rotate(-14)',
      circle(0, 0, 47, '#effff8d9', edged(ink, 4)) +
        circle(0, 0, 39, 'none', `stroke="${ink}" stroke-width="1.5" stroke-dasharray="4 4"`) +
        all(6, i => sparkle(((i % 3) - 1) * 15, i < 3 ? -27 : 27, i % 3 === 1 ? 7 : 5, ink)) +
        rect(-57, -18, 114, 36, down(gloss.mint[1], ink), 7, edged('#fff', 2)) +
        text(0, 9, '已领取', 26, '#ffffff'),
    ),
  );

/** A pennant, dark enough for white words all along. */
function goalBand() {
  // Taken twice, for the colour and for the shine, so that both keep the notch at the right end.
  const shape = (fill: string) => path('M18 0 H480 L466 21 L480 42 H0 V18 Q0 0 18 0Z', fill);
  return drawing(480, 42, shape(across('#6a3be8', '#9450ee 65', '#cc52c4')) + shape(down('#ffffff38', '#ffffff00 50')));
}

/** A lit recess, in which the emblem of a row stands. */
function niche() {
  const shape = (fill: string) => rect(0, 0, 120, 148, fill, 16);
  // Ten beams at 36 degrees make a full turn. Each is 110 long, more than the 97 to the farthest
  // corner, so `clip` must trim them.
  const beams = times(10, i => group(`translate(60 72) rotate(${i * 36})`, path('M0 0 L110 -14 v28Z', '#ffffff21')));
  return drawing(
    120,
    148,
    shape(down('#6a3be8', '#c26bf0')) +
      clip(shape('#000'), beams.join('')) +
      circle(60, 72, 58, radial('#fff3d6b3', '#fff3d600')),
  );
}

export default pictures({
  'Selling/stamp.png': stamp,
  'Selling/hourglass.png': sign('hourglass-not-done', 46),
  'Selling/goalBand.png': goalBand,
  'Selling/niche.png': niche,
  'Selling/trim.png': () =>
    drawing(16, 12, rect(0, 0, 16, 8, down('#fff1b8', '#f5b23d')) + rect(0, 8, 16, 4, '#2a1a4f40')),
});
