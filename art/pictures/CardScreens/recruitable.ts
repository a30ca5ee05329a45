/** What shows on a card whose fragments are enough. The origin of both is the middle of the card. */
import { down, drawing, rect, text, times } from '../../drawing';
import { sparkle } from '../../ornaments';
import { assemble, both, clip, pulse } from '../../skeletons/things';

const ms = 1200;
/**
 * Leaves 16 around the card, more than the 13 by which the widest stroke reaches out.
 */
const rim = (width: number, tone: string) =>
  rect(16, 16, 156, 220, 'none', 15, `stroke="${tone}" stroke-width="${width}"`);

export function recruitGlow() {
  // times returns a list, so it is joined before the thin bright line is added on top.
  const glow = times(5, i => rim(26 - 5 * i, '#ffb82e2e')).join('') + rim(3, '#fff6c9');
  const sparks = [
    [14, 70],
    [174, 40],
    [176, 150],
    [12, 190],
    [120, 14],
  ]
    .map(([x, y]) => sparkle(x, y, 12))
    .join('');
  // Glow and sparks pulse against each other over the same time, so one is bright while the other
  // is dim.
  return assemble(
    [-94, -126, 188, 252],
    [
      { name: 'glow', drawing: drawing(188, 252, glow), lighter: true },
      { name: 'sparks', drawing: drawing(188, 252, sparks), lighter: true },
    ],
    [clip('play', ms, {}, { glow: { alpha: pulse(ms, 1, 0.45) }, sparks: { alpha: pulse(ms, 0.2, 1) } })],
  );
}

/**
 * The pill is 114 by 38, set 3 in from the edges of its canvas, which leaves room for the outer
 * half of its white border.
 */
export function recruitSign() {
  const sign =
    rect(3, 3, 114, 38, down('#ff9cc8', '#ff4f97'), 19, 'stroke="#fff" stroke-width="3"') +
    text(60, 31, '可招募', 24, '#fff', { rim: '#b0205f' });
  return assemble(
    [-60, -6, 120, 44],
    [{ name: 'sign', drawing: drawing(120, 44, sign), y: 16 }],
    [clip('play', ms, { sign: both(pulse(ms, 1, 1.08)) })],
  );
}
