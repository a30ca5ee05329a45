/** What stories are told with. */
import { across, type Drawing, down, drawing, rect, stroke } from './drawing';
import { colour, gloss } from './palette';

const text = { width: 680, height: 300 };

/** Somebody speaks: a sheet of paper with a place for the name. */
const dialog = () =>
  drawing(
    text.width,
    text.height,
    rect(6, 40, 668, 256, '#3a1d7859', 36) +
      rect(4, 34, 672, 254, down('#ffffff', '#f6eeff'), 36, `stroke="${colour.lilac}" stroke-width="5"`) +
      rect(14, 44, 652, 234, 'none', 28, 'stroke="#eadcff" stroke-width="3"') +
      rect(28, 8, 218, 62, gloss.rose[2], 31) +
      rect(28, 4, 218, 60, down(gloss.rose[0], gloss.rose[1]), 30, 'stroke="#ffffff" stroke-width="4"') +
      rect(50, 11, 174, 17, '#ffffff59', 8.5),
  );

/** Nobody speaks: the story itself. */
const narration = () =>
  drawing(
    text.width,
    text.height,
    rect(0, 40, 680, 236, across('#1c0f3800', '#1c0f38d9 16', '#1c0f38d9 84', '#1c0f3800')) +
      stroke('M60 46 H620 M60 270 H620', across('#ffd76a00', '#ffd76a', '#ffd76a00'), 2.5),
  );

export const storyPictures: Record<string, () => Drawing> = {
  'Opera/dialog': dialog,
  'Opera/narration': narration,
};
