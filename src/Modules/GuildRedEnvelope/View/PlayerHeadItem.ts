import { loadPicture } from '../../../Core/Loader/ImgLoader';
import * as ui from '../../../ui';
import { player } from '../../Player/PlayerManager';

/** A player's head in a ring, 88 × 88, with the VIP level on its rim. */
export class PlayerHeadItem extends ui.GuildRedEnvelope.PlayerHeadItemUI {
  setData(heroId: number, vip: number | null = null) {
    this.showHeadWithVip(player().GetRoleHeadByHeroId(heroId), vip);
  }

  showHeadWithVip(picture: string | null, vip: number | null = null) {
    this.vipLevel.visible = !!vip;
    this.vipLevel.text = `V${vip ?? 0}`;
    if (picture) loadPicture(this.imgHead, picture);
  }
}
