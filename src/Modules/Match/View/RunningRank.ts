import { getInstance } from '../../../Common';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { TimeUtil } from '../../Common/TimeUtil';
import type { match } from '../../Config/Tables';
import type { p_match_rank } from '../../Net/Proto';
import { shorten } from '../../WebCast/Crowd/shorten';
import { MatchManager } from '../MatchManager';

type Board = ui.Match.Panel_MatchBattleUI['rankList'];

interface Place {
  rank: number;
  name: string;
  time: string;
  isOwn: boolean;
}

const placesShown = 3;

/** Where the player would finish at the pace so far, between the two neighbours in the contest's ranking. */
export class RunningRank {
  private row: match | null = null;
  private rivals: p_match_rank[] | null = null;
  private places: Place[] = [];
  /** In seconds; infinite while there is no pace yet. */
  private forecast = Infinity;

  constructor(private board: Board) {
    BaseItemRender.setListHandler(board, (cell, _, index) => showPlace(cell, this.places[index]));
  }

  start(row: match) {
    this.row = row;
    this.rivals = null;
    this.board.array = [];
    getInstance(MatchManager).getRankInfo(row, ({ data, self }) => {
      if (this.row !== row || this.board.destroyed) return;
      this.rivals = data.filter((_, index) => index + 1 !== self);
      this.draw();
    });
  }

  /** `share`: of the heat that is needed. */
  update(share: number, secondsGone: number) {
    this.forecast = share > 0 && secondsGone > 0 ? Math.ceil(secondsGone / Math.min(1, share)) : Infinity;
    this.draw();
  }

  private draw() {
    const { row, rivals, forecast } = this;
    if (!row || !rivals) return;
    const ahead = rivals.filter(({ consume }) => consume <= forecast).length;
    const own = {
      name: '我方',
      time: forecast > row.limit_time ? '加油中' : `预计${TimeUtil.toTime(forecast)}`,
      isOwn: true,
    };
    const all = rivals
      .map(({ leader, consume }) => ({ name: leader, time: TimeUtil.toTime(consume), isOwn: false }))
      .toSpliced(ahead, 0, own)
      .map((place, index) => ({ ...place, rank: index + 1 }));
    const first = Math.max(0, Math.min(ahead - 1, all.length - placesShown));
    this.board.array = this.places = all.slice(first, first + placesShown);
  }
}

function showPlace(cell: Board['cells'][number], { rank, name, time, isOwn }: Place) {
  cell.plate.skin = isOwn ? 'Match/place_own.png' : 'Match/place.png';
  cell.rankTxt.text = rank;
  cell.timeTxt.text = time;
  shorten(cell.nameTxt, name, cell.nameTxt.width);
}
