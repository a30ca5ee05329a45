import { getInstance, tell } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { CommonEnum } from '../Common/CommonEnum';
import { type ShareResult, ShareType } from '../Common/enums';
import { Global } from '../Common/Global';
import { config } from '../Config/ConfigManager';
import { commonValue } from '../Config/commonValue';
import { rowsOf } from '../Config/rowsOf';
import type { Share } from '../Config/Tables';
import { sdk } from '../GameSDK/SDKManager';
import { growth } from '../GrowSys/GrowSysManager';
import type { p_awards } from '../Net/Proto';
import { NewspaperPopView } from '../Newspaper/View/NewspaperPopView';
import { player } from '../Player/PlayerManager';
import { AwardsTip } from '../TipAlert/AwardsTip';
import { GiftType, ShareTopic } from './enums';
import type { GroupSharePanel } from './View/GroupSharePanel';
import type { PanelGift } from './View/PanelGift';
import type { SharePanel } from './View/SharePanel';

type ShareCallback = (result: ShareResult, groupId?: string) => void;

/** Shares the game on its platform. The server knows nothing of it yet: no share is counted, and none rewarded. */
export class ShareManager extends BaseManager {
  static shareType = ShareType.common;
  /** The row of `Share` that the platform's own menu shares. */
  static shareId = 0;
  /** The order scene shows a random gift. */
  static showBtn = false;

  shareCB: ShareCallback | null = null;

  giftType = GiftType.glod;
  /** The running totals of the gift types' weights. */
  readonly typeRate = [3, 7, 10];
  readonly typeAll = 10;
  /** Random gifts: seconds between two chances, the chance, how many a day, and from which level. */
  readonly timeRate = Number(commonValue(69));
  readonly rate = Number(commonValue(70));
  readonly maxCount = Number(commonValue(71));
  readonly openLev = Number(commonValue(79));

  /** Today's random gifts and shares to groups, and the numbers of shares whose awards are taken. */
  readonly shareACount: number = 0;
  readonly shareBCount: number = 0;
  readonly shareBtakes: readonly number[] = [];

  // Screens, while they are there.
  groupShareView: GroupSharePanel | null = null;
  giftView: PanelGift | null = null;
  shareView: SharePanel | null = null;

  /** A title with its picture, by chance. */
  static getShareCfg(): Share {
    const rows = rowsOf('Share');
    return rows[Math.floor(Math.random() * rows.length)];
  }

  /** Today's shares for an offer of `GroupShare`. */
  getShareDcount(_id: number): number {
    return 0;
  }

  doShare(callBack: ShareCallback, caller: unknown = null) {
    this.shareCB = callBack.bind(caller);
    sdk().share(1, ShareType.common);
  }

  /** The SDK tells how a share went. It ends here, as there is no award to claim for it. */
  shareCallBack(_res: ShareResult, _groupId?: string) {}

  /** Whether a feature offers a share to a player who runs short. */
  checkShareOpenById(id: number): boolean {
    return Number(config().GetConfigByIdAync('ShareSetting', id)?.Value) === 1;
  }

  ShowRedPoint() {
    return false;
  }

  /** `day` is written as 20260101. */
  isToday(day: number): boolean {
    const now = new Date(Global.GetServerTimeMs());
    return day === now.getFullYear() * 10_000 + (now.getMonth() + 1) * 100 + now.getDate();
  }

  // Random gifts

  /** One chance of a gift. */
  loop() {
    if (Global.level < this.openLev || this.shareACount >= this.maxCount || ShareManager.showBtn) return;
    if (Math.random() <= this.rate) this.showOrderShareBtn(true);
  }

  showOrderShareBtn(show: boolean) {
    const lot = Math.floor(Math.random() * this.typeAll);
    ShareManager.showBtn = show;
    this.giftType = this.typeRate.findIndex(total => total > lot);
    tell(CommonEnum.EventKey_showShare);
  }

  // Awards

  OnWxShareCTake(type: ShareTopic, _id: number, _mul: number, awards: p_awards[]) {
    if (type === ShareTopic.levelBox) return player().ShowAwardsTip(awards);
    if (type === ShareTopic.renown) growth().renownView?.update();
    if (type === ShareTopic.newspaper) NewspaperPopView.closeView();
    if (type in ShareTopic) AwardsTip.ShowPanel(awards);
  }

  OnWxShareDTake(type: number, id: number, awards: p_awards[]) {
    if (awards.length) {
      player().ShowAwardsTip(awards);
      tell(CommonEnum.EventKey_GetShareDAwards);
    }
    this.groupShareView?.onGetShareAwards(type, id);
  }

  override CleanData() {
    this.shareCB = null;
  }
}

export const shares = () => getInstance(ShareManager);
