/*
 * Shows one offer and tells its caller through a callback whether the player was rewarded.
 * `onShareResult` asks for the award after a successful share that names its group, and
 * `onGetShareAwards`, reached through `groupShareView`, ends the panel with `true`. The close
 * button and an unknown offer end it with `false`.
 */
import { getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { ShareResult } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { config } from '../../Config/ConfigManager';
import type { GroupShare } from '../../Config/Tables';
import { orders } from '../../Order/OrderManager';
import { shares } from '../ShareManager';
import { ShareModel } from '../ShareModel';

/** Rows of `GroupShare`: one whose gold grows with the player, and one whose amount stands in the layout. */
const goldOffer = 1;
const invitation = 8;
/** By the shares that were made for gold today. */
const goldFactors = [2, 5, 8, 10];

/** Offers what the player lacks, for a share to a group. */
export class GroupSharePanel extends ui.Share.PanelGroupShareUI {
  private offer: GroupShare | null = null;
  private callBack: ((isRewarded: boolean) => void) | null = null;
  private pId = 0;

  override onInit(id: number, callBack?: (isRewarded: boolean) => void, caller?: unknown, pId = 0) {
    this.offer = config().GetConfigByIdAync('GroupShare', id);
    this.callBack = callBack?.bind(caller) ?? null;
    this.pId = pId;
    this.btnClose.on('click', this, () => this.finish(false));
    this.btnShare.on('click', this, () => shares().doShare(this.onShareResult, this));
    shares().groupShareView = this;
  }

  override onShow() {
    const { offer } = this;
    // Without a row there is nothing to show, but the caller still hears `false`.
    if (!offer) return this.finish(false);
    this.titleImg.skin = offer.titleImg;
    this.img.skin = offer.img;
    this.itemImg.skin = offer.itemImg;
    this.textWord.text = `分享${offer.word}`;
    // For the invitation the text is left alone, as setting it would overwrite the amount from the
    // layout.
    if (offer.id !== invitation) this.textNum.text = offer.id === goldOffer ? goldOnOffer() : offer.itemNum;
  }

  override onDispose() {
    // Another panel may have registered itself since; its entry must stay.
    if (shares().groupShareView === this) shares().groupShareView = null;
  }

  onGetShareAwards(pType: number, _pId: number) {
    if (pType === this.offer?.pType) this.finish(true);
  }

  private onShareResult(result: ShareResult, groupId?: string) {
    if (result === ShareResult.success && groupId && this.offer)
      getInstance(ShareModel).WxShareDTakeTos(this.offer.pType, this.pId, groupId);
  }

  private finish(isRewarded: boolean) {
    const { callBack } = this;
    // Cleared before the panel closes, so that a second `finish` can't report again.
    this.callBack = null;
    this.close();
    callBack?.(isRewarded);
  }
}

function goldOnOffer(): string {
  // The count is capped at the last index: 0 shares give 2, and 3 or more give 10. After 1 share,
  // a capacity of 3 makes 3 * 1000 * 5 = 15000.
  const factor = goldFactors[Math.min(shares().getShareDcount(goldOffer), goldFactors.length - 1)];
  return GameStringUtil.GetMoneyFormatZh(orders().facCapacity * 1000 * factor);
}
