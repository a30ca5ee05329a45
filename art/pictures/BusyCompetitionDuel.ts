/*
 * Ties the output path of each duel picture to the code that draws it. Single pictures are listed
 * by name, while the corner plates, crowds, item icons and joke skeletons are generated from
 * lists, and the signs come from effects turned into films. The numbered ones count from 1 and
 * read their list at one less, so the order of `corners` and `icons` decides which picture gets
 * which file name. The jokes take their path from the game's own `propPath`, so generator and
 * fight view share one naming rule.
 */
import { propPath } from '../../src/Modules/BusyCompetition/View/fight/jokes';
import { each, lettering, numbered, pictures } from '../declare';
import { circle, down, drawing, group, outlined, radial, rect, text } from '../drawing';
import { film } from '../films';
import { gloss } from '../palette';
import { centred, turned } from '../shapes';
import { arena, beam, type Corner, cornerPlate, fans, portraitFrame, scoreboard } from './BusyCompetitionDuel/arena';
import { stagedJokes } from './BusyCompetitionDuel/jokes';
import { heartBreaks, heartSwells, swordBurns, swordWilts, wingsOpen } from './BusyCompetitionDuel/signs';
import * as things from './BusyCompetitionDuel/things';

/**
 * The order is part of the file names: rose becomes `fans_1.png` and sky `fans_2.png`. The names
 * themselves go into `corner_rose.png` and `corner_sky.png`.
 */
const corners: Corner[] = ['rose', 'sky'];

/** By the rows of `BusyComp_Items`, with the scale at which each fills an icon. */
const icons: [svg: string, scale: number][] = [
  [turned(0, 6, -8, things.peel), 0.7],
  [turned(0, 2, 0, things.penguin) + turned(40, -44, 0, circle(0, 0, 19, '#5fc0ff') + things.snowflake), 0.74],
  [turned(-6, 14, 0, turned(8, 16, 18, things.dog.jaw) + things.dog.head), 0.8],
  [turned(0, 3, 16, things.can), 0.76],
  [turned(-4, -10, 0, things.drum) + turned(52, -42, 14, things.note('#ff4f97')), 0.62],
  [turned(0, -2, -10, things.amulet), 0.7],
];

/**
 * An icon's scale is applied around its whole group, so offsets inside a row shrink with it. In
 * the second row the blue disc sits at x 40 with radius 19; at 0.74 its right edge comes to about
 * 44, inside the 48 that a 96 wide icon has on either side of its middle. An offset or scale
 * raised without this sum can cut the picture off.
 */
export default pictures(
  {
    'res/Image/Boss/BusyComp.jpg': arena,
    'res/Image/Duel/beam.png': beam,
    'res/Image/Duel/scoreboard.png': scoreboard,
    'BusyCompetition/pvp_state_1.png': lettering('准备中', 'sky', 52),
    'BusyCompetition/pvp_state_2.png': lettering('对战中', 'rose', 52),
    'BusyCompetition/portraitFrame.png': portraitFrame,
    'BusyCompetition/tip.png': () => drawing(64, 64, rect(2, 2, 60, 60, '#1a0f3c', 20, outlined('#ffd76a', 3))),
    'BusyCompetition/hpBed.png': () => drawing(206, 28, rect(1, 1, 204, 26, '#160c38', 7, outlined('#ffffff80', 1.5))),
    'BusyCompetition/hp.png': () =>
      drawing(24, 22, rect(0, 0, 24, 22, down(...gloss.mint), 4) + rect(2, 2, 20, 6, '#ffffff59', 2)),
    'BusyCompetition/strategy.png': () =>
      drawing(
        104,
        104,
        rect(2, 2, 100, 100, down('#9b7bff', '#5a35c0'), 22, outlined('#ffe184', 3)) +
          circle(52, 50, 46, radial('#ffffff99', '#ffffff00')),
      ),
    'BusyCompetition/used.png': () =>
      drawing(
        84,
        36,
        rect(2, 2, 80, 30, down(...gloss.mint), 12, outlined('#ffffff', 2)) +
          text(42, 25, '已使用', 20, '#ffffff', { rim: '#0a6040' }),
      ),
  },
  each(corners, corner => `BusyCompetition/corner_${corner}.png`, cornerPlate),
  numbered(
    corners.length,
    n => `res/Image/Duel/fans_${n}.png`,
    n => fans(corners[n - 1]),
  ),
  numbered(
    icons.length,
    id => `res/Image/BusyComp_Items/icon_${id}.png`,
    id => centred(96, 96, group(`scale(${icons[id - 1][1]})`, icons[id - 1][0])),
  ),
  each(
    stagedJokes,
    ({ prop }) => propPath(prop),
    ({ skeleton }) => skeleton(),
  ),
  film('Duel/Signs/health_down', 80, 80, heartBreaks, 2.5),
  film('Duel/Signs/health_up', 80, 80, heartSwells, 2.5),
  film('Duel/Signs/attack_down', 40, 80, swordWilts, 2.5),
  film('Duel/Signs/attack_up', 40, 80, swordBurns, 2.5),
  film('Duel/Revive/revive', 256, 256, wingsOpen, 1),
);
