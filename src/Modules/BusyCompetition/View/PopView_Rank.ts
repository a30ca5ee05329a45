/*
 * Fills the ranking list, the podium and the player's own line from the contest's state, on
 * showing and whenever the ranking changes. All three are written together in `UpdateView`, so
 * they always stem from the same moment.
 */
import { bus } from '../../../Common';
import type { Box, Label, List, Picture } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { BusyCompetitionManager, contest } from '../BusyCompetitionManager';
import type { RankEntry } from '../Data/records';

function drawEntry(cell: Box, { rank, name, guild_name, point }: RankEntry) {
  const texts = { TxtRank: rank, TxtName: name, TxtConsort: guild_name, TxtInte: point };
  for (const [node, text] of Object.entries(texts)) cell.findChild<Label>(node).text = text;
  const honours = { BgRank: `Rank/rank_under_${rank}.png`, ImgRank: `Rank/rank_icon${rank}.png` };
  for (const [node, skin] of Object.entries(honours)) {
    const image = cell.findChild<Picture>(node);
    // Only ranks 1 to 3 have pictures. Visibility is set both ways, since a cell may have shown
    // another rank before.
    image.visible = rank >= 1 && rank <= 3;
    if (image.visible) image.skin = skin;
  }
}

/** The contest's ranking, below a podium and above the player's own line. */
export class PopView_Rank extends ui.BusyCompetition.PopView_RankUI {
  declare ListRank: List<RankEntry, Box>;

  override onInit() {
    BaseItemRender.setListHandler(this.ListRank, drawEntry);
    this.BtnClose.on('click', this, this.close, [true]);
  }

  override onShow() {
    bus().on(BusyCompetitionManager.EventRankListChange, this, this.UpdateView);
    this.UpdateView();
  }

  UpdateView() {
    const { rankList, selfRole } = contest();
    // `sort` works in place, so the contest's own list is put in order too. With no list yet, the
    // view is empty.
    const entries = rankList?.sort((a, b) => a.rank - b.rank) ?? [];
    this.ListRank.array = entries;
    this.nobody.visible = !entries.length;
    this.podium.children.forEach((step, i) => {
      // Looked up by rank, not by position: if rank 2 is missing, the second step says that it is
      // vacant and the third still shows rank 3.
      step.findChild<Label>('TxtName').text = entries.find(({ rank }) => rank === i + 1)?.name ?? '虚位以待';
    });
    const rank = contest().GetSelfRank();
    this.TxtRank.text = rank > 0 ? rank : '未上榜';
    this.TxtName.text = selfRole?.name ?? Global.role_name;
    this.TxtConsort.text = selfRole?.bizUnit?.guild_name ?? '';
    this.TxtInte.text = selfRole?.bizUnit?.point ?? 0;
  }
}
