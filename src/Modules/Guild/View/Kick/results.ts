/** What the pop-ups after a won and a lost fight share. */

import { getInstance, tell } from '../../../../Common';
import type { BaseView } from '../../../../Core/View/BaseView';
import { UIManager } from '../../../../Core/View/UIManager';
import type { Box, List } from '../../../../engine';
import { BaseItemRender, scriptOf } from '../../../../Manager/BaseItemRender';
import { PanelBattle } from '../../../Battle/View/PanelBattle';
import type { p_awards } from '../../../Net/Proto';
import { CommonItem } from '../../../Package/View/CommonItem';
import { GuildManager } from '../../GuildManager';

export type AwardList = List<p_awards, Box>;

export function showAwards(list: AwardList, awards: p_awards[]) {
  BaseItemRender.setListHandler(list, (cell, award) => {
    const item = scriptOf(cell, () => cell.addChild(Object.assign(new CommonItem(), { showSexBan: true })));
    item.setP_awards(award);
    item.setSexStatus();
  });
  list.array = awards;
}

export function closeResult(popup: BaseView) {
  getInstance(UIManager).closeView2(PanelBattle);
  popup.close();
  // Who has left the battle early sees the defenders already.
  tell(GuildManager.EventGuildKickChallengeInfoCmd);
}
