import { clamp } from '../../../Common';
import { Picture, type Sprite, set, Tween } from '../../../engine';

type Board = Record<'piece_layer' | 'my_hand' | 'enemy_hand', Sprite>;

/** Column and row of each move, white first. Nobody wins. */
// biome-ignore format: ten moves a line
const moves = [
  [7, 6], [8, 7], [8, 6], [9, 6], [7, 8], [7, 7], [9, 7], [7, 5], [6, 7], [6, 6],
  [5, 6], [4, 5], [8, 9], [9, 10], [5, 8], [8, 5], [5, 5], [5, 7], [4, 8], [6, 8],
  [4, 9], [3, 10], [4, 7], [4, 6], [7, 9], [3, 5], [2, 4], [8, 4], [9, 3], [6, 9],
].map(([column, row]) => ({ x: 19 + 35 * column, y: 19 + 35 * row }));

const sides = [
  { hand: 'enemy_hand', stone: 'WebCastActivity/Live_hd_04.png', rest: { x: -100, y: -100 } },
  { hand: 'my_hand', stone: 'WebCastActivity/Live_hd_05.png', rest: { x: 650, y: 650 } },
] as const;

/** Milliseconds: a hand reaches out, sets its stone down, goes back as it came, and the other player thinks. */
const pace = { reach: 1000, setDown: 200, think: 2000 };
const moveTime = 2 * pace.reach + pace.setDown + pace.think;

const sideOf = (move: number) => sides[move % 2];

/** Two hands play the same game in every show, so the time alone tells where it stands. */
export class GomokuGame {
  constructor(private board: Board) {}

  /** Lays out what has been played by now, and plays on. */
  startChess(secondsPlayed: number) {
    const played = clamp(Math.floor((secondsPlayed * 1000) / moveTime), 0, moves.length);
    for (let move = 0; move < played; move++) this.addStone(move, moves[move]);
    this.startRound(played);
  }

  clear() {
    const { board } = this;
    board.piece_layer.timer.end();
    for (const stone of [...board.piece_layer.children]) stone.destroy();
    for (const { hand, rest } of sides) {
      Tween.stopAll(board[hand]);
      set(board[hand], rest);
    }
  }

  private startRound(move: number) {
    const point = moves[move];
    if (!point) return;
    const { hand, rest } = sideOf(move);
    Tween.to(this.addStone(move, rest), point, pace.reach);
    Tween.to(this.board[hand], point, pace.reach);
    Tween.to(this.board[hand], rest, pace.reach, { delay: pace.reach + pace.setDown });
    this.board.piece_layer.timer.after(moveTime, this, this.startRound, [move + 1]);
  }

  private addStone(move: number, place: { x: number; y: number }) {
    const stone = set(new Picture(sideOf(move).stone), { anchorX: 0.5, anchorY: 0.5 }, place);
    return this.board.piece_layer.addChild(stone);
  }
}
