/*
 * Puts together a picture of the club's room, its host and the player's own figure, with a caption
 * and the awards below the same result. The message gives the club's id, the table row for that id
 * gives the room and the host's id, and that in turn leads to the host's row. The close button
 * leads back to the ladder.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { Rect } from '../../../engine';
import * as ui from '../../../ui';
import { PanelBattle } from '../../Battle/View/PanelBattle';
import { EnumSoundType } from '../../Common/enums';
import { config } from '../../Config/ConfigManager';
import { growth } from '../../GrowSys/GrowSysManager';
import type { m_club_result_toc } from '../../Net/Proto';
import { type AwardList, showAwards } from '../../Package/View/showAwards';
import { sounds } from '../../Sound/SoundManager';
import { TalentFightInfo } from '../TalentFightInfo';
import { backToClubs } from './backToClubs';

/** A snapshot of the player with the new friend, and the awards. */
export class PanelTalentWin extends ui.TalentFight.Panel_TalentBattleWinUI {
  declare itemList: AwardList;

  override concludes = () => [PanelBattle];

  override onInit() {
    // Cuts off what reaches beyond the frame of the photo.
    this.photo.clip = new Rect(0, 0, this.photo.width, this.photo.height);
    this.itemList.hScrollBar.wheel = false;
    this.closeBtn.on('click', this, () => backToClubs(this));
  }

  override onShow({ data, awards }: m_club_result_toc) {
    // The record or either row may be missing. The pictures concerned then get null and the
    // caption stays empty, while the awards show all the same.
    const club = data && TalentFightInfo.of(data.club_id)?.cfg;
    const host = club && config().GetConfigByIdAync('prestige_npc', club.npc_id);
    loadPicture(this.clubImg, club?.bgRes ?? null);
    loadPicture(this.hostImg, host?.image ?? null);
    loadPicture(this.myImg, growth().getMyFashionBodyUrl());
    this.caption.text = club && host ? `和${host.name}在${club.name}` : '';
    showAwards(this.itemList, awards);
    this.arrive.play(0, false);
    this.turning.play(0, true);
    sounds().PlaySound(EnumSoundType.StageWin);
  }
}
