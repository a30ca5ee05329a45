/** The graphics of a contest's broadcast, and the small signs of its programme. */
import { heatBarWidth } from '../../../src/Modules/Match/enums';
import { across, circle, down, drawing, icon, outlined, path, place, rect, text } from '../../drawing';
import { trophy } from '../../honours';
import { deep, type Gloss, gloss } from '../../palette';
import { all, glow, heart, sparkle } from '../../shapes';
import { bulb, neon } from '../../stage';

/** Lies at y 84; the heat bar's opening at (124, 84) of it. */
export const scoreboard = () =>
  drawing(
    720,
    220,
    rect(0, 0, 720, 220, down('#1a0e3df2', '#241250e6 92', '#24125000')) +
      path('M130 12 H566 L550 70 H114Z', across('#4f24c9', '#a02a9a', '#4f24c9'), outlined('#ffd76a', 2.5)) +
      rect(12, 22, 94, 38, down('#ff5470', '#d4143c'), 10) +
      circle(30, 41, 7, '#ffffff') +
      text(71, 49, 'LIVE', 22, '#ffffff') +
      rect(590, 18, 120, 46, down(gloss.rose[1], gloss.rose[2]), 23, outlined(gloss.rose[0], 2)) +
      icon('stopwatch', 568, 20, 42) +
      rect(120, 80, heatBarWidth + 8, 44, '#0d0626', 22, outlined('#ffd76a', 3)) +
      glow(92, 100, 44, '#ff8a1f', 0.7) +
      icon('fire', 66, 72, 54) +
      text(36, 111, '热度', 24, '#ffe27a') +
      place(trophy(1), 604, 72, 60) +
      path('M8 142 H102 L94 210 H8Z', down('#ffe184', '#ffab1f')) +
      text(52, 172, '实时', 24, '#5a2a00') +
      text(52, 200, '排名', 24, '#5a2a00'),
  );

/**
 * As wide as the constant says, and 36 high. The scoreboard's opening is 8 larger both ways and
 * starts at (120, 80), so a bar laid at (124, 84) keeps a margin of 4 all round. The slanted
 * stripes do not follow the constant: there are 18 of them, 24 apart, the last starting at 22 + 17
 * * 24 = 430 and reaching 450. A bar of another length needs another count.
 */
export const heat = () =>
  drawing(
    heatBarWidth,
    36,
    rect(0, 0, heatBarWidth, 36, across('#ff4f97', '#ff7a3d', '#ffd04d'), 18) +
      all(18, i => path(`M${22 + i * 24} 36 l12 -36 h8 l-12 36Z`, '#ffffff26')) +
      rect(10, 4, heatBarWidth - 20, 9, '#ffffff59', 5),
  );

/**
 * The plate leans: its top edge runs from 9 to 199 and its bottom edge from 1 to 191. The darker
 * field at the left keeps the same lean of 8, so a change of one slope must be made in both. The
 * flag picks the colours and the rim, and adds the rocket, which lies on that darker field.
 */
export const placePlate = (isOwn: boolean) =>
  drawing(
    200,
    68,
    path(
      'M9 1 H199 L191 67 H1Z',
      isOwn ? across('#e0287a', '#a3175f') : across('#43288f', '#2e1a6b'),
      outlined(isOwn ? '#ffe184' : '#7c5fd0', 2),
    ) +
      path('M10 2 H62 L54 66 H2Z', '#12083066') +
      (isOwn ? icon('rocket', 12, 14, 40) : ''),
  );

/** Beneath the messages and the skills. */
export const desk = () =>
  drawing(
    720,
    330,
    rect(0, 0, 720, 330, down('#1a0e3d00', '#1a0e3dd9 8', '#241250')) +
      rect(462, 24, 250, 182, down('#43288f', '#2a1a5f'), 22, outlined('#7c5fd0', 2)) +
      neon('M490 24 H684', '#ff8fc4', 3) +
      all(2, i => bulb(476 + i * 222, 38, 3)),
  );

/**
 * The sign follows the tone and not the words: rose gives the bell, and any other tone gives the
 * bell with a slash. Match.ts therefore has to pass words and tone that belong together.
 */
export const followButton = (words: string, tone: Gloss) =>
  drawing(
    126,
    52,
    rect(2, 2, 122, 48, down(gloss[tone][1], gloss[tone][2]), 24, outlined('#ffffff', 3)) +
      icon(tone === 'rose' ? 'bell' : 'bell-with-slash', 13, 10, 32) +
      text(80, 35, words, 25, '#ffffff', { rim: deep(gloss[tone][2], 0.35) }),
  );

/**
 * A margin of 3 on both sides of the 28 wide bell fills the canvas of 34.
 */
export const bell = () => drawing(34, 34, icon('bell', 3, 3, 28));

/**
 * The pill is inset by 2, which leaves room for the outer half of its outline.
 */
export const completed = () =>
  drawing(
    88,
    32,
    rect(2, 2, 84, 28, down('#25c48d', '#12946a'), 14, outlined('#ffffff', 2)) + text(44, 23, '已完成', 20, '#ffffff'),
  );

/**
 * The words come last, because they overlap the foot of the gift, which reaches down to 68; the
 * dark rim keeps them readable there.
 */
export const prize = () =>
  drawing(
    88,
    88,
    glow(44, 44, 44, '#ffd76a', 1) +
      icon('wrapped-gift', 12, 4, 64) +
      sparkle(12, 18, 9) +
      text(44, 82, '领奖', 22, '#ffe27a', { rim: '#7a3d00' }),
  );

/**
 * Has the size of programmeCard and vacancy, 338 by 104, so it fits the same place. Half of the
 * outline, 2.5, falls outside the rectangle, and the inset of 3 keeps it on the canvas.
 */
export const selected = () =>
  drawing(
    338,
    104,
    rect(3, 3, 332, 98, across('#7a2a9a', '#241250 35'), 20, outlined('#ffd76a', 5)) + sparkle(324, 92, 10),
  );

/**
 * Fills its canvas to the edges, and at 344 is 6 wider than a card.
 */
export const rule = () => drawing(344, 4, rect(0, 0, 344, 4, across('#ff8fc4', '#ffe184', '#8fe0ff')));

/** Dims the stadium behind the programme. */
export const dusk = () =>
  drawing(8, 128, rect(-2, 0, 12, 128, down('#1a0e3d00', '#241250e6 36', '#241250d9 60', '#1a0e3d99')));

/**
 * With an inset of 1 and an outline of 2 the rim ends exactly at the edge of the canvas, so a
 * thicker outline would need a larger inset.
 */
export const programmeCard = () =>
  drawing(338, 104, rect(1, 1, 336, 102, across('#43288f', '#1d0f45 35'), 21, outlined('#7c5fd0', 2)));

/** Lies beneath the cards, and shows where a group has fewer. */
export const vacancy = () =>
  drawing(
    338,
    104,
    rect(4, 4, 330, 96, '#1a0e3d59', 18, `${outlined('#7c5fd080', 2)} stroke-dasharray="9 8"`) +
      text(169, 61, '更多赛事筹备中', 22, '#9a82d8'),
  );

/** Between the two stages of a team. */
export const seam = () =>
  drawing(
    64,
    560,
    neon('M32 8 V552', '#ffd76a', 3) +
      glow(32, 280, 32, '#ff8fc4', 1) +
      heart(32, 282, 22, '#ff5fa2', outlined('#ffffff', 2)),
  );
