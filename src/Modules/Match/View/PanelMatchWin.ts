/*
 * Fills the pop-up of a win from the server's reply and starts its animations and sound; `prize`
 * decides which of two headings shows. Closing goes through `leaveResult`.
 */
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import type { p_awards } from '../../Net/Proto';
import { sounds } from '../../Sound/SoundManager';
import { Prize } from '../enums';
import { matchRow } from '../rows';
import { endedContest, leaveResult } from './results';

interface Reply {
  match_id: number;
  awards: p_awards[];
  rank?: number;
}

/** The awards of a contest that is won, or of the rank in it. */
export class PanelMatchWin extends ui.Match.Panel_MatchBattleWinUI {
  override concludes = endedContest;

  override onShow({ match_id, awards, rank }: Reply, prize: Prize) {
    this.rankName1.visible = prize === Prize.contest;
    this.rankName2.visible = prize === Prize.rank;
    // A missing row gives an empty name, and a rank that is absent or 0 adds nothing; rank 3 adds
    // ` · 第3名`.
    this.summary.text = (matchRow(match_id)?.name ?? '') + (rank ? ` · 第${rank}名` : '');
    this.itemList.show(awards, { marksSex: true });
    this.closeBtn.on('click', this, leaveResult);
    this.arrive.play();
    this.turning.play(0, true);
    sounds().PlaySound(EnumSoundType.StageWin);
  }
}
