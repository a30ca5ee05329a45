import * as ui from '../../../../ui';
import { PanelBattle } from '../../../Battle/View/PanelBattle';
import { EnumSoundType } from '../../../Common/enums';
import type { m_guild_challenge_challenge_toc } from '../../../Net/Proto';
import { type AwardList, showAwards } from '../../../Package/View/showAwards';
import { sounds } from '../../../Sound/SoundManager';
import { closeResult } from './results';

/** A lost fight, and its consolation. */
export class GuildKickFail extends ui.Guild.Panel_GuildKickFailUI {
  declare itemList: AwardList;

  override concludes = () => [PanelBattle];

  override onInit({ award }: m_guild_challenge_challenge_toc) {
    showAwards(this.itemList, award);
    for (const area of [this.clickArea, this.clickArea1]) area.on('click', this, () => closeResult(this));
  }

  override onShow() {
    this.arriving.play();
    sounds().PlaySound(EnumSoundType.StageFail);
  }
}
