/*
 * Draws a gold-rimmed violet board that hangs by a cord from one nail and carries an hourglass and
 * a line of text. The parts are joined from back to front, because later shapes cover earlier
 * ones: shadow, cord, nested boards, then rings and nail over the ends of the cord.
 */
import { across, circle, down, drawing, icon, oval, rect, stroke, text } from '../../drawing';
import { colour, gloss } from '../../palette';

const [width, height] = [430, 150];
const board = { x: 15, y: 52, width: 400, height: 88 } as const;
const nail = { x: width / 2, y: 13 } as const;
/**
 * The two holes at 72 and 358 mirror each other about the nail at 215, and cord and rings share
 * them at y 66.
 */
const eyes = [72, width - 72];

/** A board on a cord, as shops hang it into their doors. */
export const notOpen = () =>
  drawing(
    width,
    height,
    oval(width / 2, 143, 190, 6, '#1c0f3855') +
      eyes.map(x => stroke(`M${nail.x} ${nail.y} L${x} 66`, '#8a5a1d', 6)).join('') +
      eyes.map(x => stroke(`M${nail.x} ${nail.y} L${x} 66`, '#f3c877', 2.5)).join('') +
      rect(board.x, board.y, board.width, board.height, down(...gloss.gold), 24) +
      rect(board.x + 5, board.y + 5, board.width - 10, board.height - 10, down('#5a35c8', '#35188f'), 20) +
      rect(board.x + 9, board.y + 9, board.width - 18, 30, across('#ffffff33', '#ffffff14'), 15) +
      rect(
        board.x + 12,
        board.y + 12,
        board.width - 24,
        board.height - 24,
        'none',
        14,
        'stroke="#ffe18499" stroke-width="2" stroke-dasharray="1 9" stroke-linecap="round"',
      ) +
      eyes.map(x => circle(x, 66, 5, colour.gold) + circle(x, 66, 2.5, '#8a5a1d')).join('') +
      circle(nail.x, nail.y, 11, down(...gloss.gold)) +
      circle(nail.x - 3, nail.y - 3, 3.5, '#fff6d8') +
      icon('hourglass-not-done', 40, 70, 52) +
      text(246, 110, '功能暂未开放', 38, colour.white, { rim: '#2a1173', rimWidth: 6 }),
  );
