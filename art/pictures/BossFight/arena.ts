/** The ballroom for a free fight: a ring of light, a trophy on the dais, and guests behind the ropes. */
import { across, circle, down, group, icon, outlined, path, radial, random, rect, stroke, times } from '../../drawing';
import { ground } from '../../figures/body';
import { person } from '../../figures/figure';
import { polar } from '../../films';
import { veil } from '../../palette';
import { stranger } from '../../people';
import { all, standing, turned, twinkle } from '../../shapes';
import { post } from '../BossBallroom/hall';
import { brassTone, champagneTable, type Decor, furnished, step } from './ballroom';
import { room, usual } from './floorPlan';

const middle = room.width / 2;
const radius = 470;

/**
 * One of 32 wedges, each a sixteenth of π wide, lying between the radii 170 and 400. Odd and even
 * wedges take different tints.
 */
function slice(i: number) {
  const [from, to] = [i, i + 1].map(edge => (edge * Math.PI) / 16);
  const corners = [polar(from, 400), polar(to, 400), polar(to, 170), polar(from, 170)];
  return path(`M${corners.map(corner => corner.join(' ')).join(' L')}Z`, i % 2 ? '#ffffff1c' : '#ff9cf01c');
}

/**
 * 44 steps of π/22 make one full turn. The bulbs sit 24 inside the edge, on the band outside the
 * pink circle.
 */
const bulbs = times(44, i => {
  const [x, y] = polar((i * Math.PI) / 22, radius - 24);
  return circle(x, y, 20, radial('#ffe9a8c0', '#ffe9a800')) + circle(x, y, 8, '#fffbe0');
});

/**
 * Drawn as true circles and then flattened to 0.46 of their height, so that the ring seems to lie
 * on the floor. The dark disc set 14 lower shows below the edge as its thickness.
 */
const ring = turned(
  middle,
  942,
  0,
  group(
    'scale(1 .46)',
    circle(0, 0, radius + 90, radial('#ff9cf066', '#8f6fff00')) +
      circle(0, 14, radius, '#1a0f4a') +
      circle(0, 0, radius, radial('#8f5fe8', '#5a3fc8', '#33228f'), outlined(brassTone, 9)) +
      circle(0, 0, radius - 48, 'none', outlined('#ff8fe0', 6)) +
      all(32, slice) +
      circle(0, 0, 160, radial('#ffe9a8a0', '#ffb0f010'), outlined(veil(brassTone, 0.8), 6)) +
      all(10, i => turned(0, 0, i * 36, path('M0 0 L-20 -52 0 -150 20 -52Z', veil(brassTone, 0.55)))) +
      bulbs.join(''),
  ),
);

/**
 * The cup's picture ends at y = 370, a little below the column's cap at 364, so it doesn't float.
 */
const trophy =
  circle(middle, 310, 170, radial('#fff3b0b3', '#fff3b000')) +
  rect(middle - 27, 372, 54, 260, across('#7a5a90', '#f0dcf0 35', '#b898c0 60', '#5a3f78')) +
  rect(middle - 40, 364, 80, 18, down('#fff3b0', '#c98a20'), 6) +
  icon('trophy', middle - 66, 238, 132) +
  twinkle(middle + 52, 254, 20) +
  twinkle(middle - 58, 296, 12);

/** Guests in evening dress on one side of the dais, in two rows behind a rope. */
function guests(from: number, name: string) {
  const next = random(name);
  const line = (y: number, scale: number, count: number) =>
    all(count, i => {
      const pose = (['cheer', 'relaxed', 'wave'] as const)[(i + count) % 3];
      // The seed joins side, row and place, so a guest keeps the same look from one drawing to the
      // next.
      const look = stranger(`${name} ${y} ${i}`, (i + count) % 2 === 0, { outfit: 'gown', mood: 'laugh', pose });
      // Guests stand in the middle of equal shares of 290, with a slight random shift. With six in
      // a row a share is about 48, and the first stands about 24 from the start.
      const x = from + ((i + 0.5) * 290) / count + next() * 14 - 7;
      return standing(x, y + next() * 8 - scale * ground, scale, person(look));
    });
  const posts = times(4, i => from + i * 97);
  // The control points at y = 682 pull the rope down to 661 halfway between two posts.
  const rope = `M${posts[0]} 640 ${posts
    .slice(1)
    .map(x => `Q${x - 48} 682 ${x} 640`)
    .join(' ')}`;
  // The back row comes first, then the larger front row, then the rope and posts that stand before
  // them.
  return (
    line(636, 0.165, 6) +
    line(692, 0.185, 5) +
    stroke(rope, '#7a1238', 9) +
    stroke(rope, '#ff4f7a', 5) +
    posts.map(x => post(x, 726, 0.85)).join('')
  );
}

/**
 * The last post is 291 from the first, so starting at room.width - 303 leaves the same margin of
 * 12 on the right as on the left.
 */
export const arena = (decor: Decor) =>
  furnished(
    decor,
    guests(12, 'left') +
      guests(room.width - 303, 'right') +
      ring +
      step(usual.boss.x, usual.boss.y + 10, 164, '#8a1f68') +
      step(usual.boss.x, usual.boss.y - 4, 128, decor.velvet) +
      trophy +
      champagneTable(110, 1420, 1.6) +
      champagneTable(970, 1420, 1.6),
  );
