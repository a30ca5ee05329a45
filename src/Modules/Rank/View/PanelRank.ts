/*
 * Shows one ranking at a time, with its podium, its list, the player's own row and the worship
 * button. Choosing a tab sets `curRankId`, empties the list and asks for a page; the manager hands
 * the reply to SetRankListData through the static `Instance`. Worship goes out through RankModel,
 * and the manager's event then brings up the closing window if the same ranking is still open.
 */
import { bus, getInstance, oneOf } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import type { List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { makeSpringy } from '../../Common/lists/springy';
import { TabEx } from '../../Common/tabs/TabEx';
import type { m_rank_list_toc, p_rank_row } from '../../Net/Proto';
import { profiles } from '../../RoleInfo/RoleInfoManager';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { RankId } from '../enums';
import { RankManager, rankings, rankRow } from '../RankManager';
import { RankModel } from '../RankModel';
import { PanelWorshipComplete } from './PanelWorshipComplete';
import { PodiumPlace } from './PodiumPlace';
import { RankItemRender } from './RankItemRender';
import { RankPages } from './RankPages';

/** The hall of fame: a tab for each ranking, whose list grows page by page while the player scrolls. */
export class PanelRank extends ui.Rank.Panel_RankUI {
  static Instance: PanelRank | null = null;

  declare rankList: List<p_rank_row, ui.Rank.Panel_RankUI.rankList>;
  readonly tabBar = this.tabNode.addChild(new TabEx());
  curRankId: number = RankId.Level;
  private index = 0;
  /**
   * Takes a function and not the id, because `curRankId` changes with the tab while the pages
   * object stays the same.
   */
  private pages: RankPages = new RankPages(this.rankList, () => this.curRankId);
  private ownRow = new RankItemRender(this.rankSelf);
  private places = [1, 2, 3].map(place => new PodiumPlace(this.podium.findChild(`place${place}`)));

  override onInit(_rankId?: number) {
    PanelRank.Instance = this;
    this.btnReturn.on('click', this, this.close, [true]);
    this.btnWorship.on('click', this, this.worship);
    this.tabBar.labels = rankings().cfgRankList.map(({ name }) => name);
    this.tabBar.selectHandler = index => this.changeTab(index);
    BaseItemRender.setListHandler(this.rankList, RankItemRender);
    makeSpringy(this.rankList);
    bus().on(RankManager.EventGetWorshipAwards, this, this.onWorshipped);
  }

  override onShow(rankId?: number) {
    // Without an id the last tab stays chosen; an id that has no tab leads to the first one.
    if (rankId) this.index = rankings().rankId2index(rankId) ?? 0;
    // A page that came while the screen was hidden is lost, and must be asked for again.
    if (this.tabBar.selectedIndex !== this.index) this.tabBar.selectedIndex = this.index;
    else if (!this.pages.count) this.changeTab(this.index);
    this.pages.rewind();
    this.showWorship();
    upperPanel().ShowBottomSystemBtnUI(false);
    this.living.play(0, true);
  }

  override onHide() {
    this.living.stop();
  }

  override onDispose() {
    // Checked, so that disposing of an old panel can't unset a newer one that has taken its place.
    if (PanelRank.Instance === this) PanelRank.Instance = null;
  }

  // The list

  SetRankListData(toc: m_rank_list_toc) {
    if (toc.rank_id === this.curRankId) this.take(toc);
    else this.clearRank();
    this.labTip.visible = !this.rankList.array.length;
    this.worshipBox.visible = rankings().offersWorship(toc.rank_id);
    this.showWorship();
  }

  private take(toc: m_rank_list_toc) {
    if (this.pages.take(toc)) {
      this.showPodium();
      // Only the first page plays this, so that scrolling on to further pages doesn't repeat it.
      if (toc.page_num === 1) this.crowning.play();
    }
    this.ownRow.SetData(toc.self);
    this.rankSelf.visible ||= !!toc.self;
  }

  private changeTab(index: number) {
    this.index = index;
    // Must be set before `askNext`, since the pages read the current ranking through their
    // function and would otherwise ask for the old one.
    this.curRankId = rankings().index2rankId(index);
    this.clearRank();
    this.valName.text = rankings().cfgRankList[index].valName;
    this.pages.askNext();
  }

  private clearRank() {
    // Emptied before the podium is drawn, because the podium takes its rows from the same list.
    this.pages.clear();
    this.showPodium();
  }

  private showPodium() {
    // Places beyond the end of the list get undefined: with two rows, the third place is shown
    // without one.
    for (const [index, place] of this.places.entries()) place.show(this.rankList.array[index]);
  }

  // Worship

  showWorship() {
    // The button needs three things: no worship yet, no request still waiting for its reply, and
    // at least one row in the list. The red points of all tabs are renewed too, since the worship
    // info covers every ranking.
    const isDone = rankings().hasWorship(this.curRankId);
    const isUnderWay = rankings().worshipIds.includes(this.curRankId);
    this.btnWorship.label = isDone ? '已膜拜' : '膜拜';
    this.enableWorship(!isDone && !isUnderWay && this.rankList.array.length > 0);
    for (const [index, { id }] of rankings().cfgRankList.entries()) {
      this.tabBar.showRedPoint(index, rankings().checkRedPointByRankId(id));
    }
  }

  private enableWorship(isEnabled: boolean) {
    this.btnWorship.disabled = !isEnabled;
    this.worshipRedPoint.visible = isEnabled;
  }

  private worship() {
    const { curRankId } = this;
    if (!rankRow(curRankId)?.worship || rankings().hasWorship(curRankId)) return;
    getInstance(RankModel).Worship(curRankId);
    // Switched off at once and not when the reply comes, so that a second click sends nothing.
    // Until then the id waits in `worshipIds`, which keeps showWorship from enabling the button
    // again.
    this.enableWorship(false);
    this.tabBar.showRedPoint(this.index, false);
  }

  /** One of the leaders answers. */
  private onWorshipped(rankId: number) {
    // The player may have changed tabs before the reply came; the window then stays away.
    if (rankId !== this.curRankId) return;
    // With a `showInfoRange` of 3, one of the first three rows answers. If the row of the ranking
    // is missing, the end is undefined and the whole list counts.
    const leaders = this.rankList.array.slice(0, rankRow(rankId)?.showInfoRange);
    // If there is no leader to pick, the player's own profile is shown.
    const idol = oneOf(leaders)?.role_id ?? Global.role_id;
    profiles().GetRoleInfo(idol, info => views().popView(PanelWorshipComplete, [rankId, info]));
  }
}
