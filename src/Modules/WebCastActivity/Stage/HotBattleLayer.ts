import { tell } from '../../../Common';
import type { Label, SkeletonPlayer, Sprite } from '../../../engine';
import * as ui from '../../../ui';
import { globalRow } from '../../Config/globalRow';
import { growth } from '../../GrowSys/GrowSysManager';
import type { p_role } from '../../Net/Proto';
import { MadeUpCrowd } from '../../WebCast/Crowd/MadeUpCrowd';
import { room } from '../../WebCast/WebCastManager';
import { WebCastActivityEvent } from '../WebCastActivityEvent';
import { shows } from '../WebCastActivityManager';
import { highestViewerLevel } from './ShowFrame';

/** The row of the table `global` with the milliseconds between two viewers. */
const intervalRow = 133;

/** One member's half of the team show, with a made-up crowd of its own. */
export class HotBattleLayer {
  private crowd: MadeUpCrowd;
  private roleSk: SkeletonPlayer;
  private enterLiveBtn: Sprite;

  constructor(private box: Sprite) {
    this.crowd = new MadeUpCrowd(box, ui.Title.Panel_TitleBattleUI);
    this.roleSk = box.findChild('skLayer/roleSk');
    this.enterLiveBtn = box.findChild('enterLiveBtn');
  }

  /** Without a member, this half of the stage is empty. */
  show(member: p_role | undefined) {
    const { box } = this;
    box.visible = !!member;
    if (!member) return;
    this.roleSk.url = growth().getFashionSKUrl(member.fashion, member.sex);
    box.findChild<Label>('roleName').text = member.name;
    this.offerRoomOf(member);
    const interval = globalRow(intervalRow)?.global_number;
    if (interval) box.timer.every(interval, this, this.showGiftEffect);
  }

  clearAll() {
    this.box.timer.end();
    this.enterLiveBtn.offAll('click');
    this.crowd.clear();
    this.roleSk.url = '';
  }

  /** A visitor may go on to the room of the host's partner. */
  private offerRoomOf({ id }: p_role) {
    const host = room().otherWebCastInfo;
    const isOffered = !shows().isMyRoom && !!id && !!host && id !== host.role_id;
    this.enterLiveBtn.visible = this.box.findChild('nameBg2').visible = isOffered;
    this.box.findChild('nameBg1').visible = !isOffered;
    this.enterLiveBtn.on('click', this, () => room().goToRoomOf(id));
  }

  private showGiftEffect() {
    tell(WebCastActivityEvent.CHANGE_HOT_GIFT_INFO, [this.crowd.act(highestViewerLevel)]);
  }
}
