/** The pictures of the start: the name, and the page that greets the player. */
import {
  circle,
  type Drawing,
  down,
  drawing,
  group,
  path,
  place,
  radial,
  random,
  rect,
  slant,
  stroke,
  text,
  times,
} from './drawing';
import { person } from './figures/figure';
import { player, streamers } from './people';
import { scene } from './scenes';

const sparkle = (x: number, y: number, s: number, tone = '#ffffff') =>
  path(
    `M${x} ${y - s} Q${x + s * 0.14} ${y - s * 0.14} ${x + s} ${y} Q${x + s * 0.14} ${y + s * 0.14} ${x} ${y + s} Q${x - s * 0.14} ${y + s * 0.14} ${x - s} ${y} Q${x - s * 0.14} ${y - s * 0.14} ${x} ${y - s}Z`,
    tone,
  );

/** "星光直播" with its star and waves. */
export function logo(): Drawing {
  const words = (dy: number, fill: string, rim: string, width: number) =>
    [...'星光直播']
      .map((c, i) => text(92 + i * 122, 168 + dy + [6, -8, -8, 6][i], c, 128, fill, { rim, rimWidth: width }))
      .join('');
  return drawing(
    560,
    250,
    group(
      'translate(280 34)',
      times(3, i =>
        stroke(
          `M${-44 - i * 24} ${-8 - i * 5} q-12 22 0 44 M${44 + i * 24} ${-8 - i * 5} q12 22 0 44`,
          ['#ff8fc4', '#c79bff', '#8fd8ff'][i],
          8,
        ),
      ).join(''),
    ) +
      words(12, '#3d1a86', '#3d1a86', 40) +
      words(0, '#ff5fa2', '#ffffff', 34) +
      words(0, down('#fffdf0', '#ffe58a 40', '#ff9f3d'), '#d42f78', 15) +
      path(
        'M280 0 L291 25 318 28 298 46 304 73 280 59 256 73 262 46 242 28 269 25Z',
        slant('#fff9c4', '#ffb52e'),
        'stroke="#ffffff" stroke-width="6" stroke-linejoin="round"',
      ) +
      sparkle(508, 62, 22) +
      sparkle(42, 74, 16, '#ffe9a8') +
      rect(136, 204, 288, 40, down('#9a72ff', '#6238e0'), 20, 'stroke="#fff" stroke-width="4"') +
      text(280, 233, '人人都是发光体', 24, '#fff'),
  );
}

/** Five friends on the stage of their city. */
export function loadingPicture(): Drawing {
  const next = random('start');
  const stand = (look: Parameters<typeof person>[0], x: number, y: number, s: number) =>
    group(`translate(${x} ${y}) scale(${s})`, person(look));
  return drawing(
    720,
    1280,
    place(scene('dusk', 'start'), 0, 0, 720, 1280) +
      times(
        9,
        i =>
          `<path d="M360 700 L320 -260 H400Z" fill="${down('#ffffff00', '#ffffff2e')}" transform="rotate(${(i - 4) * 20} 360 700)"/>`,
      ).join('') +
      circle(360, 640, 420, radial('#fff0d0b0', '#ffd0ea59 50', '#ffd0ea00')) +
      `<ellipse cx="360" cy="1196" rx="470" ry="130" fill="#ffd76a"/><ellipse cx="360" cy="1206" rx="470" ry="130" fill="${down('#b28cff', '#5a34c0')}"/>` +
      stand({ ...streamers[2004], pose: 'pocket' }, 118, 400, 0.78) +
      group('translate(604 396)', stand({ ...streamers[2007], pose: 'relaxed' }, 0, 0, 0.78)) +
      stand({ ...streamers[2003], pose: 'wave' }, 232, 408, 0.83) +
      stand({ ...player(true, 5), mood: 'smile', pose: 'hip' }, 500, 384, 0.86) +
      stand({ ...streamers[2008], pose: 'hip', extra: 'crown' }, 362, 372, 0.92) +
      times(46, i =>
        group(
          `translate(${Math.round(next() * 720)} ${Math.round(next() * 1180)}) rotate(${Math.round(next() * 180)})`,
          rect(-6, -3, 12 + next() * 6, 7, ['#ffe08a', '#ff8fc4', '#8fe0ff', '#ffffff', '#b59bff'][i % 5], 2),
        ),
      ).join('') +
      times(14, () => sparkle(next() * 720, next() * 700, 6 + next() * 12, '#ffffffd9')).join('') +
      rect(0, 980, 720, 300, down('#3a1d7800', '#2a1560e6')),
    { scale: 1.5 },
  );
}
