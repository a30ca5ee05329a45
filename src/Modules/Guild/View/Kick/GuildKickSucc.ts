import * as ui from '../../../../ui';
import { PanelBattle } from '../../../Battle/View/PanelBattle';
import { EnumSoundType } from '../../../Common/enums';
import { fitList } from '../../../Common/lists/fitList';
import type { m_guild_challenge_challenge_toc } from '../../../Net/Proto';
import { type AwardList, showAwards } from '../../../Package/View/showAwards';
import { Figure } from '../../../Player/View/Figure';
import { sounds } from '../../../Sound/SoundManager';
import { closeResult } from './results';

const mostColumns = 4;
/** Where the belt hides the figure's end. */
const waist = 500;

/** The player with the champion's belt. */
export class GuildKickSucc extends ui.Guild.Panel_GuildKickSuccUI {
  declare itemList: AwardList;

  override concludes = () => [PanelBattle];

  override onInit({ award }: m_guild_challenge_challenge_toc) {
    const { itemList } = this;
    showAwards(itemList, award);
    fitList(itemList, mostColumns);
    this.winner.addChild(new Figure()).setMaskHeight(waist);
    this.bgImg.on('click', this, () => closeResult(this));
  }

  override onShow() {
    this.turning.play(0, true);
    this.arriving.play();
    sounds().PlaySound(EnumSoundType.StageWin);
  }
}
