import { bus } from '../../../../Common';
import { views } from '../../../../Core/View/UIManager';
import { BaseItemRender, type ListOf } from '../../../../Manager/BaseItemRender';
import * as ui from '../../../../ui';
import { CommonEnum } from '../../../Common/CommonEnum';
import { needsTopUp } from '../../../Common/money/needsTopUp';
import { payAtOnce } from '../../../Common/money/payInDiamonds';
import { showRules } from '../../../Common/texts/showRules';
import { globalRow } from '../../../Config/globalRow';
import { canPay } from '../../../Dust/purchaseCount';
import { bag } from '../../../Package/PackageManager';
import { Tips } from '../../../TipAlert/Tips';
import { GuildManager, guilds } from '../../GuildManager';
import { kickBar, kickSettings } from '../../kickRules';
import { levelRow } from '../../rows';
import { GuildKickItem } from '../Render/GuildKickItem';
import { model } from '../shared';
import { GuildKickAwardItem } from './GuildKickAwardItem';
import { GuildKickRankView } from './GuildKickRankView';

const ownLevel = () => levelRow(guilds().GetGuildLevel());
const refreshPrice = () => ownLevel()?.refresh_consume[0];

function canPayRefresh() {
  const price = refreshPrice();
  return !price || canPay(...price);
}

/** The gate of today's rival guild: its defenders, and the chests that the whole guild fights for. */
export class GuildKickView extends ui.Guild.Panel_GuildKickViewUI {
  declare listView: ListOf<GuildKickItem>;
  private awardViews: GuildKickAwardItem[] = [];

  override onInit() {
    const boxes = [this.box1, this.box2, this.box3, this.box4, this.box5];
    this.awardViews = boxes.map((box, index) => new GuildKickAwardItem(box, index, () => this.showPrizes(index)));
    BaseItemRender.setListHandler(this.listView, GuildKickItem);
    this.btn_close.on('click', this, this.close, [true]);
    this.rankBtn.on('click', this, () => views().popView(GuildKickRankView));
    this.btn_ref.on('click', this, this.refreshBtnHd);
    this.ImgIntro.on('click', this, this.showIntro);
    this.bgImg.on('click', this, this.hidePrizes);
    bus().on(GuildManager.EventGuildKickChallengeInfoCmd, this, this.redraw);
    bus().on(GuildManager.EventGuildKickChallengeMemberInfo, this, this.updateView);
    bus().on(GuildManager.EventGuildLeft, this, this.dismiss);
    bus().on(CommonEnum.EventKey_MoneyUpdt, this, this.updateView);
  }

  override onShow() {
    this.hidePrizes();
    this.redraw();
    this.showObstacles();
    this.timer.every(1000, this, this.showObstacles);
    this.living.play(0, true);
  }

  override onHide() {
    this.timer.stop(this, this.showObstacles);
    this.living.stop();
  }

  /** Ends the screen, even if it lies beneath a battle, or is closed and only kept for the next time. */
  private dismiss() {
    views().closeView3(this);
  }

  private redraw() {
    this.updateView();
    this.updateKickList();
  }

  private updateView() {
    for (const box of this.awardViews) box.updateItem();
    const info = guilds().GuildKickChallengeInfo;
    if (!info) return;
    const price = refreshPrice();
    if (price) {
      this.textRfName.text = `刷新       ${price[1]}`;
      this.refreshMoney.skin = bag().GetMoneyIcon(price[0]);
      this.topUpNote.visible = canPay(price[0], price[1]) && needsTopUp(price[0], price[1]);
    }
    this.textName.text = info.target_guild_name || '暂无对手';
    this.textJd.text = info.challenge_progress;
    this.Progress.width = Math.min(kickBar.width, Math.floor((kickBar.width * info.challenge_progress) / kickBar.full));
  }

  /** The gate is closed in the small hours. */
  private showObstacles() {
    const isClosed = !guilds().isOpenTime();
    for (const cell of this.listView.cells) cell.btn_enter.gray = isClosed;
    this.btn_ref.gray = isClosed || !canPayRefresh();
  }

  private updateKickList() {
    const targets = guilds().GetGuildKickChanllengeTargetList();
    const hasTargets = targets.length > 0;
    this.textNoPk.visible = !hasTargets;
    this.listView.visible = hasTargets;
    this.listView.array = targets;
    this.btn_ref.visible = hasTargets && !guilds().HasChallengeGuild();
  }

  private refreshBtnHd() {
    if (!guilds().isOpenTime(true)) return;
    const refresh = () => model().SendGuildChallengeRefresh();
    if (guilds().HasChallengeGuild()) Tips.ShowTip('您已经挑战过该公会成员，不能刷新');
    else if (canPayRefresh()) payAtOnce(refreshPrice, refresh);
    else Tips.ShowTip('您的钻石不足');
  }

  private showIntro() {
    const rules = globalRow(kickSettings.rules)?.global_string ?? '';
    showRules(rules);
  }

  /** What a chest holds for every member, and for the leader. */
  private showPrizes(index: number) {
    const row = ownLevel();
    if (!row) return;
    const [threshold, award] = row.progress_reward[index];
    this.awardView.visible = true;
    this.awardLabel.text = `${threshold}进度奖励：`;
    this.itemList1.show([award]);
    this.itemList2.show([row.leader_progress_reward[index][1]]);
  }

  private hidePrizes() {
    this.awardView.visible = false;
  }
}
