/*
 * Shows the ranking that the activity manager holds, with the player's own row apart from the
 * list. While the window is shown it listens for changes and redraws in full; `onHide` takes the
 * listener off again.
 */
import { bus } from '../../../Common';
import type { List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { p_rank_row } from '../../Net/Proto';
import { activities } from '../ActivityManager';
import { EventRankListChange } from '../events';

type Cell = ui.Activity.MagUI_WholeCollectRankUI.ListRank;

const medals = 3;
const scoreOf = ({ elements }: p_rank_row) => elements?.[0] ?? 0;

function drawRank(cell: Cell, rank: p_rank_row) {
  // Ranks 1 to 3 get a medal picture. For others the skin is empty, which in turn makes the number
  // visible.
  cell.medal.skin = rank.row >= 1 && rank.row <= medals ? `Activity/place_${rank.row}.png` : '';
  cell.TxtRank.text = String(rank.row);
  cell.TxtRank.visible = !cell.medal.skin;
  cell.TxtName.text = rank.name;
  cell.TxtInte.text = GameStringUtil.GetMoneyFormatZh(scoreOf(rank));
}

/** Who has brought most to the collection. */
export class MsgUI_WholeCollectRank extends ui.Activity.MagUI_WholeCollectRankUI {
  static readonly EventRankListChange = EventRankListChange;

  declare ListRank: List<p_rank_row, Cell>;

  override onInit() {
    this.BtnClose.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.ListRank, drawRank);
  }

  override onShow() {
    bus().on(EventRankListChange, this, this.UpdateView);
    this.UpdateView();
  }

  override onHide() {
    bus().off(EventRankListChange, this, this.UpdateView);
  }

  UpdateView() {
    const { rows, self } = activities().serverCollectRanks ?? {};
    // `toSorted` returns a new array, so the manager's own rows keep their order. Before any
    // ranking has come, the list is empty and the own row hidden.
    this.ListRank.array = rows?.toSorted((a, b) => a.row - b.row) ?? [];
    this.empty.visible = !rows?.length;
    this.own.visible = !!self;
    if (!self) return;
    // A row of 0 or less means that the player isn't ranked.
    this.TxtRank.text = self.row > 0 ? String(self.row) : '未上榜';
    this.TxtName.text = self.name;
    this.TxtInte.text = String(scoreOf(self));
  }
}
