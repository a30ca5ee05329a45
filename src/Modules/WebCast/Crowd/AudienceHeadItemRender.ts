import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import type { p_live_guest } from '../../Net/Proto';

/** A cell of the kit's `GuestHeads`. */
type HeadCell = ui.WebCast.Panel_WebCastMainUI['playerList']['cells'][number];

const rings = ['Common/avatar.png', 'Common/avatar_silver.png', 'Common/avatar_bronze.png'];
const seats = rings.length;

/** The first three of a list; a seat that nobody has taken is null. */
export const frontRow = (guests: readonly p_live_guest[]) =>
  Array.from({ length: seats }, (_, seat): p_live_guest | null => guests[seat] ?? null);

/** A guest's head, or an empty seat. */
export class AudienceHeadItemRender extends BaseItemRender<HeadCell> {
  SetData(guest: p_live_guest | null, index: number) {
    const { headBg, imgHead, defaultBg, vipLabel } = this.nodeItem;
    headBg.visible = imgHead.visible = vipLabel.visible = !!guest;
    defaultBg.visible = !guest;
    if (!guest) return;
    headBg.skin = rings[index] ?? 'Common/avatar_grape.png';
    vipLabel.text = guest.vip ? `V${guest.vip}` : '';
    loadPicture(imgHead, guest.head);
  }
}
