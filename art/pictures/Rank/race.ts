/** The race for the first places: a rocket on its way to the cup. */
import {
  across,
  circle,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  slant,
  text,
  times,
} from '../../drawing';
import { trophy, wreath } from '../../honours';
import { medal } from '../../ornaments';
import { gloss } from '../../palette';
import { cloud, stars } from '../../scenes';
import { all, sparkle } from '../../shapes';
import { firework } from '../../stage';

/**
 * Paints the race for the top of the rankings: the rocket, the sky that it flies through with the
 * event's title, and a poster for each ranking. The sky and the posters draw their scatter from
 * named random sequences, while the rocket is fixed. Flames, fins and nozzle go in before the
 * hull, which hides where they join it.
 */
const fin = down(gloss.rose[0], gloss.rose[2]);

/** It points upwards. */
export const rocket = () =>
  drawing(
    140,
    300,
    path('M48 190 C36 236 58 262 70 298 C82 262 104 236 92 190Z', down('#ffe184', '#ff7a45', '#ff5fa200')) +
      path('M57 190 C52 216 64 232 70 252 C76 232 88 216 83 190Z', down('#ffffff', '#ffe184')) +
      path('M38 122 C10 142 4 176 8 208 L46 178Z M102 122 C130 142 136 176 132 208 L94 178Z', fin) +
      rect(46, 176, 48, 20, across('#7784b8', '#e8edff', '#7784b8'), 6) +
      path('M70 4 C112 44 116 120 98 182 H42 C24 120 28 44 70 4Z', across('#c4b0f5', '#ffffff 35', '#b79bff')) +
      path(
        'M70 4 C84 17 94 35 100 56 Q70 66 40 56 C46 35 56 17 70 4Z',
        across(gloss.rose[1], gloss.rose[0], gloss.rose[2]),
      ) +
      circle(70, 98, 21, slant(gloss.sky[0], gloss.sky[2]), outlined('#ffc83d', 6)) +
      sparkle(64, 92, 9) +
      rect(65, 140, 10, 66, fin, 5),
  );

export function raceSky() {
  const next = random('race');
  // Made before the drawing begins, so the clouds take the first random numbers even though they
  // are painted after the stars. Moving this into the drawing would give both another scatter.
  // Even and odd clouds differ in height and colour.
  const clouds = times(7, i =>
    cloud(i * 124 - 10, 372 + (i % 2) * 22, 1.2 + next() * 0.4, i % 2 ? '#ffffff' : '#ffd9ec'),
  );
  // The cup is 150 wide and placed at 521, which puts its middle at 596, in line with the glow and
  // the wreath. The title is written twice: a dark copy a little lower and to the right gives it
  // depth, and the bright one goes on top.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#2a1a6f', '#6a3fd6 16', '#ff8fc0 31', '#c9a8fa 40')) +
      stars(next, 50, 300) +
      firework(60, 130, 36, '#8fe0ff') +
      circle(596, 220, 170, radial('#fff6d9e6', '#ffd0a800')) +
      group('translate(596 212)', wreath(86, 8)) +
      place(trophy(1), 521, 136, 150) +
      clouds.join('') +
      group(
        'rotate(-5 190 220)',
        text(192, 226, '冲榜活动', 76, '#35188f', { rim: '#35188f', rimWidth: 16 }) +
          text(190, 220, '冲榜活动', 76, down('#ffffff', '#ffe184 55', '#ffab1f'), { rim: '#8a2a7a', rimWidth: 10 }) +
          rect(48, 248, 284, 44, across(gloss.rose[2], gloss.rose[1], gloss.rose[2]), 22, outlined('#ffe184', 2)) +
          text(190, 279, '冲上榜首  赢取大奖', 26, '#ffffff'),
      ),
  );
}

/** What each race is about, by its ranking. */
const themes: Record<number, { emblem: string; ground: [string, string, string] }> = {
  1: { emblem: 'glowing-star', ground: ['#8a5bff', '#5a2fc0 55', '#b0429f'] },
  2: { emblem: 'fire', ground: ['#ff7ab0', '#b8307f 55', '#5a2fc0'] },
  5: { emblem: 'clapper-board', ground: ['#3fb4f5', '#2f62cf 55', '#5a2fc0'] },
};

/** Invites to the race up a ranking. */
export function poster(rankId: number) {
  // A ranking without a theme of its own borrows that of ranking 1. The sparkles still go by its
  // own `rankId`.
  const { emblem, ground } = themes[rankId] ?? themes[1];
  const next = random(`poster${rankId}`);
  // Each bar starts 34 higher and is 34 taller than the one before, so all four end at 230: the
  // first spans 190 to 230, the last 88 to 230.
  const bar = (i: number) => rect(34 + i * 52, 190 - i * 34, 46, 40 + i * 34, down('#ffffff73', '#ffffff14'), 8);
  return drawing(
    656,
    250,
    rect(2, 2, 652, 246, slant(...ground), 28, outlined('#ffd76a', 4)) +
      oval(130, 120, 116, 116, radial('#fff0c299', '#fff0c200')) +
      all(4, bar) +
      place(trophy(1), 34, 26, 170) +
      place(medal(emblem, ground[0]), 156, 140, 92) +
      all(6, () => sparkle(470 + next() * 160, 16 + next() * 44, 3 + next() * 6, '#fff6d9')),
  );
}
