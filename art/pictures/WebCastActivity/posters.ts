/** The shows as the programme and the result picture them. */
import { across, clip, crop, type Drawing, down, drawing, outlined, place, rect } from '../../drawing';
import { fullFigure } from '../../figures/figure';
import type { Look } from '../../figures/look';
import { wordPicture } from '../../fonts';
import { streamer, streamers } from '../../people';
import { nameOf } from '../../rows';
import { at, glow, heart } from '../../shapes';
import { podium } from '../../stage';
import { showroom, sportsCar } from './showroom';
import { arena, crowd, fansStage } from './stages';
import { board, stoneAt, teaHouse } from './teaHouse';

/**
 * Keys that are whole numbers come out in ascending order, so `star(0, …)` is the streamer with
 * the lowest number. A new streamer with a lower number would shift the cast of every poster.
 */
const cast = Object.keys(streamers).map(Number);

/** A streamer, placed by the middle of the top of the head. */
const star = (number: number, x: number, y: number, width: number, pose: Look['pose']) =>
  place(fullFigure({ ...streamer(cast[number]), pose, mood: 'laugh' }, false), x - width / 2, y, width);

const [width, height] = [628, 184];
/**
 * Points of the board lie 35 apart, the first at 19. These five run diagonally from 194 89 to 334
 * 229, the finished row of five.
 */
const line = [5, 6, 7, 8, 9].map(n => stoneAt(19 + n * 35, 19 + (n - 3) * 35, false));
/**
 * The other player's stones, as column and row. The row above holds the points whose column is 3
 * more than their row, and none of these may fall on it.
 */
const others = [
  [6, 2],
  [6, 4],
  [8, 3],
  [7, 5],
  [9, 5],
  [8, 6],
].map(([x, y]) => stoneAt(19 + x * 35, 19 + y * 35, true));

/** Wide pictures, with their subject on the right. */
const scenes = [
  () =>
    place(fansStage(), 0, -420, width) +
    glow(480, 90, 130, '#fff3dc') +
    star(0, 490, 0, 170, 'cheer') +
    place(crowd(1), 230, 100, 400) +
    heart(372, 48, 18, '#ff4f97', outlined('#ffffff', 1.4)) +
    heart(590, 40, 13, '#ffd76a', outlined('#ffffff', 1.4)),
  () =>
    place(showroom(), 0, -664, width) +
    glow(470, 100, 150, '#9fe6ff') +
    podium(474, 150, 200, '#5f8fff') +
    place(sportsCar(), 376, 66, 250) +
    star(4, 358, 6, 180, 'wave'),
  () =>
    place(teaHouse(), -200, -270, 828) +
    star(3, 352, 4, 200, 'wave') +
    at(420, -8, board() + line.join('') + others.join(''), 0.62, 8),
  () => place(arena(), 0, -330, width) + star(1, 400, 0, 200, 'cheer') + star(0, 540, 0, 200, 'wave'),
];

const framed = (w: number, h: number, picture: string): Drawing =>
  drawing(w, h, clip(rect(0, 0, w, h, '#000', 16), crop(0, 0, w, h, picture)), { scale: 1.5 });

/**
 * Shows count from 1. The dark veil thins out to nothing at 62 per cent, about x 389, so the left
 * is calm enough for a name and the subject on the right stays bright.
 */
const scene = (show: number) =>
  scenes[show - 1]() + rect(0, 0, width, height, across('#241250e6', '#24125099 40', '#24125000 62'));

export const poster = (show: number) => framed(width, height, scene(show));

export function namedPoster(show: number) {
  const name = wordPicture(nameOf('live_type', show), 'gold', 52);
  // The name is placed at its own width and so keeps its size, however long it is.
  return framed(width, height, scene(show) + place(name, 22, 50, name.width));
}

/**
 * Taller than the shows' posters, with its veil at the top instead of the left. The crowd is
 * painted after the two streamers and hides their lower ends from y 610 down.
 */
export const teamPoster = () =>
  framed(
    width,
    790,
    place(arena(), 0, -110, width) +
      star(1, 160, 170, 250, 'cheer') +
      star(0, 468, 170, 250, 'wave') +
      place(crowd(1), -10, 610, 650) +
      rect(0, 0, width, 220, down('#150d3ae6', '#150d3ab3 60', '#150d3a00')),
  );
