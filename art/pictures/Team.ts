/*
 * Pairs the paths of the team pictures with functions that draw them.
 */
import { pictures, sign } from '../declare';
import { down, drawing, outlined, rect, stroke, text } from '../drawing';
import { gloss } from '../palette';
import { freeSpot } from './Team/freeSpot';

/**
 * Returns a function, so nothing is drawn until it is called. Fold and unfold differ in the arrow
 * alone, which is painted last, below the character.
 */
const handle = (arrow: string) => () =>
  drawing(
    46,
    68,
    rect(3, 1, 41, 66, down(gloss.grape[1], gloss.grape[2]), 14, outlined(gloss.grape[0], 2)) +
      text(23.5, 29, '队', 22, '#ffffff') +
      stroke(arrow, '#ffe27a', 4),
  );

export default pictures({
  'res/Image/Team/freeSpot.png': freeSpot,
  'Team/bar.png': () => drawing(286, 68, rect(1, 1, 284, 66, '#241250d9', 33, outlined('#b79bff', 2))),
  'Team/fold.png': handle('M20 40 l8 8 -8 8'),
  'Team/unfold.png': handle('M27 40 l-8 8 8 8'),
  'Team/flame.png': sign('fire'),
});
