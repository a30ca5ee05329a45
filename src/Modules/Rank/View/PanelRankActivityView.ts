/*
 * Shows the races as posters and, once one is chosen, a page with its rows, text and links. Tabs
 * and posters are both filled from `rankIdList`, so an index means the same race in either. The
 * button on a poster therefore only selects a tab, and the tab's handler does the rest in
 * showRace.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { List } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { TabEx } from '../../Common/tabs/TabEx';
import { rowsOf } from '../../Config/rowsOf';
import type { RankActivity } from '../../Config/Tables';
import { RankState } from '../enums';
import { RankManager, rankings } from '../RankManager';
import { RankActivityItem } from './RankActivityItem';
import { RankGoItem } from './RankGoItem';
import { RankPop } from './RankPop';

/**
 * One cell of `raceList`, filled by showPoster.
 */
type Poster = ui.Rank.Panel_RankActivityUI.raceList;

/** The races for the first places: what each asks for and gives. None has started. */
export class PanelRankActivityView extends ui.Rank.Panel_RankActivityUI {
  declare raceList: List<RankActivity, Poster>;
  declare rankList: ListOf<RankActivityItem>;
  declare goList: ListOf<RankGoItem>;
  readonly tabBar = this.tabNode.addChild(new TabEx());
  /** The first row of each race. */
  private rankIdList = rankings().getRankActTab();

  override onInit() {
    this.btnReturn.on('click', this, this.close, [true]);
    this.tabBar.labels = this.rankIdList.map(({ title }) => title);
    this.tabBar.selectHandler = index => this.showRace(this.rankIdList[index]);
    BaseItemRender.setListHandler(this.rankList, RankActivityItem);
    BaseItemRender.setListHandler(this.goList, RankGoItem);
    BaseItemRender.setListHandler(this.raceList, (poster, race, index) => this.showPoster(poster, race, index));
    // Filled after the handler is set, so that the posters have something to draw them.
    this.raceList.array = this.rankIdList;
  }

  override onShow() {
    this.living.play(0, true);
  }

  override onHide() {
    this.living.stop();
  }

  private showPoster(poster: Poster, { rankId, title, award }: RankActivity, index: number) {
    // The file is found by the ranking's id, so a race with `rankId` 7 needs a `poster_7.png`.
    loadPicture(poster.picture, `res/Image/Rank/poster_${rankId}.png`);
    poster.raceName.text = title;
    poster.topAwards.show(award);
    poster.btnShow.on('click', this, this.selectTab, [index]);
    poster.btnRank.on('click', this, RankPop.showRankId, [rankId]);
  }

  private selectTab(index: number) {
    this.tabBar.selectedIndex = index;
  }

  private showRace(race: RankActivity) {
    const { rankId, textData, link } = race;
    this.overview.visible = false;
    this.race.visible = true;
    // `race` is only the first row of its race; the list takes all rows with the same `rankId`.
    // Three rows with one id thus make one tab and three lines.
    this.rankList.array = rowsOf('RankActivity').filter(row => row.rankId === rankId);
    // Otherwise the list could stay scrolled to where the player left the race before.
    this.rankList.scrollTo(0);
    this.textTime.text = RankManager.openState(race) === RankState.unStart ? '活动未开始' : '';
    this.textDataType.text = textData;
    this.goList.array = link;
  }
}
