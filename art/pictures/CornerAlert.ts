/*
 * Draws four alert tabs from one shape, differing only in sign, words and tone; each entry is a
 * function, so building the table draws nothing.
 */
import { pictures } from '../declare';
import { down, drawing, edged, icon, path, text } from '../drawing';
import { type Gloss, gloss } from '../palette';

/** Leans on the right edge of the screen. */
const cornerSign = (thing: string, words: string, tone: Gloss) => {
  const [light, main, dark] = gloss[tone];
  // x is the leftmost point of the round end: 6 runs to 42, then bulges back by 36. The right side
  // at 112 lies beyond the 110 wide picture.
  const plate = (x: number, y: number) => `M112 ${y} H${x + 36} a36 36 0 0 0 0 72 H112Z`;
  return drawing(
    110,
    87,
    path(plate(6, 11), dark) +
      path(plate(6, 6), down(light, main), edged('#fff', 4)) +
      icon(thing, 38, 1, 50) +
      text(64, 70, words, 23, '#fff', { rim: dark }),
  );
};

export default pictures({
  'CornerAlert/bt_collapse.png': () => cornerSign('dizzy', '倒下', 'grape'),
  'CornerAlert/bt_cooperation.png': () => cornerSign('trophy', '结算', 'gold'),
  'CornerAlert/bt_hit.png': () => cornerSign('collision', '遇袭', 'rose'),
  'CornerAlert/bt_order.png': () => cornerSign('bell', '订单', 'sky'),
});
