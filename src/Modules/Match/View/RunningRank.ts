/*
 * Sorts the player's elapsed time into the times of a contest's ranking and shows the places
 * around it. `start` asks for the ranking and `update` recounts with each new time. Times that
 * come before the reply are kept in `secondsGone`, so the reply can draw at once.
 */
import { clamp } from '../../../Common';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { match } from '../../Config/Tables';
import type { p_match_rank } from '../../Net/Proto';
import { shorten } from '../../WebCast/Crowd/shorten';
import { matches } from '../MatchManager';

type Board = ui.Match.Panel_MatchBattleUI['rankList'];

interface Place {
  /** The player has none before the result. */
  rank: number | null;
  name: string;
  note: string;
}

const placesShown = 3;

/** The player's clock in the contest's ranking: behind the times that it has passed, before the next one to beat. */
export class RunningRank {
  private row: match | null = null;
  private ranking: p_match_rank[] | null = null;
  private places: Place[] = [];
  private secondsGone = 0;

  constructor(private board: Board) {
    BaseItemRender.setListHandler(board, (cell, _, index) => showPlace(cell, this.places[index]));
  }

  start(row: match) {
    this.row = row;
    this.ranking = null;
    this.board.array = [];
    matches().getRankInfo(row, ({ data }) => {
      // A reply may come after another contest has started or the board is gone; it is dropped
      // then.
      if (this.row !== row || this.board.destroyed) return;
      this.ranking = data;
      this.update(this.secondsGone);
    });
  }

  update(secondsGone: number) {
    const { ranking } = this;
    this.secondsGone = secondsGone;
    if (!ranking) return;
    // The count doubles as the index for the insertion, so `ranking` must run from the shortest
    // time up. An equal time counts as ahead.
    const ahead = ranking.filter(({ consume }) => consume <= secondsGone).length;
    const own = { rank: null, name: `我方 ${TimeUtil.toTime(secondsGone)}`, note: `冲击第${ahead + 1}名` };
    const all = ranking
      .map(({ leader, consume }, index): Place => ({ rank: index + 1, name: leader, note: TimeUtil.toTime(consume) }))
      .toSpliced(ahead, 0, own);
    // Keeps the window inside the list. With 10 ranked and 4 ahead it starts at 3: place 4, the
    // player, place 5. With none ahead it starts at 0, with the player on top.
    const first = clamp(ahead - 1, 0, all.length - placesShown);
    this.board.array = this.places = all.slice(first, first + placesShown);
  }
}

function showPlace(cell: Board['cells'][number], { rank, name, note }: Place) {
  cell.plate.skin = rank ? 'Match/place.png' : 'Match/place_own.png';
  cell.rankTxt.text = rank ?? '';
  cell.noteTxt.text = note;
  shorten(cell.nameTxt, name, cell.nameTxt.width);
}
