/*
 * Leads from a type of contest to a group, to one contest, and on to its actions. A type tab asks
 * the server and blocks taps; `matchInfoUpdate` receives the answer, builds the groups and selects
 * a group tab, whose handler fills the list and settles on a row through `select`. `wanted`
 * carries a contest across that wait. Once a second the moments in `changes` are held against the
 * server clock. Listeners and timer live from `onShow` to `onHide`.
 */
import { bus } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Sex } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { selectTab } from '../../Common/tabs/selectTab';
import { TabExComponet } from '../../Common/tabs/TabExComponet';
import { showRules } from '../../Common/texts/showRules';
import { config } from '../../Config/ConfigManager';
import { globalRow } from '../../Config/globalRow';
import { rowsOf } from '../../Config/rowsOf';
import type { match, match_type } from '../../Config/Tables';
import { mainUi } from '../../MainUI/MainUiManager';
import { team } from '../../Team/TeamManager';
import { PanelTeamInfo } from '../../Team/View/PanelTeamInfo';
import { showMember } from '../../Team/View/showMember';
import { obstacleTo, offerEntry, tryToEnter } from '../entry';
import { MatchType } from '../enums';
import { matches } from '../MatchManager';
import { matchRow } from '../rows';
import { PanelMatchInfoItem } from './PanelMatchInfoItem';

/** Added to the id of a type, they give its row of `MainUI`, and the row of `global` with its rules. */
const [featureRows, rulesRows] = [500, 146];

/**
 * Goes by level alone; other obstacles are left to `obstacleTo`.
 */
const isWithinReach = (row: match) => row.limit_level <= Global.level;

/** Where a contest is chosen and entered: types, their groups, and the contests of one group. */
export class PanelMatchSelect extends ui.Match.Panel_MatchSelectUI {
  /**
   * Narrows the type of an inherited member. `declare` creates no field, so the list the base
   * class holds is not overwritten.
   */
  declare matchInfoList: ListOf<PanelMatchInfoItem>;
  selected: match | null = null;
  private typeTabs = new TabExComponet(this.matchNameTab, 130, 160, 3);
  private groupTabs = new TabExComponet(this.matchInfoSelect, 190, 220, 3);
  private types: match_type[] = [];
  /** The type that shows. It follows its tab when the server has answered; until then, nothing takes taps. */
  private type: match_type | null = null;
  /**
   * In the order of the group tabs, so a tab's index finds its rows.
   */
  private groups: match[][] = [];
  /** To be selected as soon as its type shows. */
  private wanted: match | null = null;
  /** The server time at which each contest that shows next opens or closes. */
  private changes = new Map<match, number>();

  override onInit(_matchId?: number) {
    // The panel passes itself on as the `Selection` that its cells read and call.
    BaseItemRender.setListHandler(this.matchInfoList, PanelMatchInfoItem, this);
    this.typeTabs.selectHandler = index => this.onChangeMatchType(index);
    this.groupTabs.selectHandler = index => this.onTabMatchDetailType(index);
    this.showDetailBtn.on('click', this, this.showRule);
    for (const seat of [this.teamBox1, this.teamBox2]) seat.on('click', this, () => views().popView(PanelTeamInfo));
    const actions = [
      [this.rankRewardBtn, (row: match) => matches().getRankInfo(row)],
      [this.focusMatchBtn, (row: match) => matches().matchFocusTos(row)],
      [this.addTimeBtn, offerEntry],
      [this.startMatchBtn, tryToEnter],
    ] as const;
    // The contest is read at the tap, so the listeners need no renewal when the selection changes.
    // Without a selection the buttons do nothing.
    for (const [button, act] of actions) button.on('click', this, () => this.selected && act(this.selected));
  }

  override onShow(matchId?: number) {
    // A contest named by the caller comes first. The remembered one is used otherwise, and then
    // forgotten, so it leads here once.
    const id = matchId || matches().preMatchId;
    if (!matchId) matches().preMatchId = 0;
    this.wanted = id ? matchRow(id) : null;
    this.types = openTypes();
    // Makes the first answer count as a new type. If the old one stayed, `matchInfoUpdate` would
    // put the earlier selection in the place of an empty `wanted`.
    this.type = null;
    // In place before a tab is selected, because selecting one sends the request whose answer
    // arrives by event.
    this.listen();
    this.typeTabs.labels = this.types.map(({ name }) => name);
    // With no contest wanted, or one whose type is not listed, the search gives -1, which becomes
    // the first tab.
    selectTab(
      this.typeTabs,
      Math.max(
        0,
        this.types.findIndex(type => type.id === this.wanted?.type),
      ),
    );
    this.mainUpdateTeamInfo();
    this.matchRedPointUpdate();
    this.living.play(0, true);
    this.timer.every(1000, this, this.secondStep);
  }

  override onHide() {
    bus().offCallers(new Set([this]));
    this.living.stop();
    this.timer.stop(this, this.secondStep);
  }

  /** On a new day there are new entries. */
  renewEntries() {
    // Goes through the tab's own handler, so the answer rebuilds the groups while the player's
    // contest stays selected.
    this.onChangeMatchType(this.typeTabs.selectedIndex);
  }

  select(row: match) {
    this.selected = row;
    this.mainUpdateDetailInfo(row);
    this.matchFocusUpdate();
  }

  private listen() {
    bus().on(CommonEnum.EventKey_MatchInfoUpdate, this, this.matchInfoUpdate);
    bus().on(CommonEnum.EventKey_MatchFocusUpdate, this, this.matchFocusUpdate);
    bus().on(CommonEnum.EventKey_MatchTimeUpdate, this, this.matchTimeUpdate);
    bus().on(CommonEnum.EventKey_MatchTeamUpdate, this, this.mainUpdateTeamInfo);
    bus().on(CommonEnum.EventKey_MatchRedPointUpdate, this, this.matchRedPointUpdate);
    bus().on(CommonEnum.EventKey_RoleLevUp, this, () => this.selected && this.mainUpdateDetailInfo(this.selected));
  }

  // Types and groups

  private onChangeMatchType(index: number) {
    const type = this.types[index];
    if (!type) return;
    // Taps stay off until `matchInfoUpdate` accepts an answer, so no action can hit a contest of
    // the previous type.
    this.content.mouseEnabled = false;
    matches().getNowMatchInfo(type.id);
  }

  private matchInfoUpdate(id: number) {
    const type = this.types.find(one => one.id === id);
    // Skips a type that has no tab here, and waits while a request is still unanswered.
    if (!type || !matches().askedTypes.isAnswered) return;
    this.content.mouseEnabled = true;
    // The player goes on looking at the same contest.
    if (type === this.type) this.wanted ??= this.selected;
    this.type = type;
    // Each entry pairs a suffix for the tab with contest ids. Ids without a row drop out, so a
    // group may be shorter than its list, or empty.
    this.groups = type.match_list.map(([, ids]) => ids.flatMap(one => matchRow(one) ?? []));
    this.showPartsOf(type.id);
    // Must follow the change of `type`, whose `rewards_num` goes into the total.
    this.matchTimeUpdate();
    this.groupTabs.labels = type.match_list.map(([suffix]) => type.name + suffix);
    // Gives -1 when nothing is wanted. The choice then falls to the last group with a contest
    // within reach: if groups 0 and 1 have one and group 2 has none, tab 1 is selected. If none
    // has one, it is the first.
    const wantedGroup = this.groups.findLastIndex(rows => rows.some(row => row === this.wanted));
    const highestGroup = this.groups.findLastIndex(rows => rows.some(isWithinReach));
    selectTab(this.groupTabs, wantedGroup < 0 ? Math.max(0, highestGroup) : wantedGroup);
  }

  private showPartsOf(type: MatchType) {
    this.content.visible = true;
    this.teamTxt.visible = type === MatchType.regular;
    this.specialTxt.visible = this.noRewardNumTxt.visible = type === MatchType.special;
    this.rewardNumLayer.visible = type !== MatchType.special;
    this.personTxt.visible = type === MatchType.personal;
    this.teamLayer.visible = this.rankInfoLayer.visible = type !== MatchType.personal;
  }

  private onTabMatchDetailType(index: number) {
    const rows = this.groups[index] ?? [];
    // The wanted contest goes first, then the last one within reach, then the first of all. With
    // limits of 10, 20 and 30, a player of level 25 gets the one of 20.
    const choice = rows.find(row => row === this.wanted) ?? rows.findLast(isWithinReach) ?? rows[0];
    // Used up here, so that changing group by hand later falls back on the player's level.
    this.wanted = null;
    this.changes = new Map(rows.map(row => [row, nextChange(row)]));
    this.matchInfoList.array = rows;
    // An empty group leaves the earlier selection and its details standing.
    if (!choice) return;
    this.select(choice);
    this.matchInfoList.scrollTo(rows.indexOf(choice));
  }

  /** When a contest opens or closes, the player's last result in it no longer counts. */
  private secondStep() {
    // Setting a key that is already in the map keeps its place, so renewing a moment does not
    // disturb the loop.
    for (const [row, change] of this.changes) {
      if (Global.GetServerTime() < change) continue;
      // Renewed at once, otherwise the same change would be handled again on the next second.
      this.changes.set(row, nextChange(row));
      matches().removeJoinData(row.id);
      // The details on screen belong to the selected contest, so other rows need no redrawing
      // there.
      if (row !== this.selected) continue;
      this.mainUpdateRankInfo(row);
      this.showObstacle();
    }
    // Updates the countdowns in place, which is less work than refreshing the whole list each
    // second.
    for (const cell of this.matchInfoList.cells) if (cell.visible) cell.renderScript?.refreshLeftTime();
  }

  // The selected contest

  private mainUpdateDetailInfo(row: match) {
    loadPicture(this.poster, `res/Image/Match/poster_${row.id}.jpg`);
    this.matchNameTxt.text = row.name;
    this.matchLevelTxt.text = `Lv.${row.level}`;
    this.needLevelTxt.text = row.limit_level;
    this.needLevelTxt.color = isWithinReach(row) ? '#6cf47f' : '#ff4d4d';
    this.advisePowerTxt.text = row.advise_power;
    // Following is offered for contests within the player's level, and not for personal ones,
    // whose status does not depend on the time.
    this.focusMatchBtn.visible = isWithinReach(row) && row.type !== MatchType.personal;
    this.startMatchBtn.label = row.limit_vip > 0 ? `vip${row.limit_vip}参赛` : '前往参赛';
    const rewards = Global.role_base.sex === Sex.man ? row.show_reward_boy : row.show_reward_girl;
    this.matchRewardList.show(rewards, { marksSex: true });
    this.mainUpdateRankInfo(row);
    this.showObstacle();
  }

  private mainUpdateRankInfo({ id }: match) {
    const rank = matches().getMatchRank(id);
    // A rank of 0 or below is shown as none.
    this.myMatchRank.text = rank > 0 ? rank : '无';
  }

  private showObstacle() {
    // The button turns gray but still takes taps, which go to `tryToEnter`.
    this.startMatchBtn.gray = !!this.selected && !!obstacleTo(this.selected);
  }

  private matchFocusUpdate() {
    const isFollowed = !!this.selected && matches().judgeFocusMatch(this.selected.id);
    this.focusMatchBtn.skin = isFollowed ? 'Match/quguang.png' : 'Match/guangzhu.png';
    // Redraws the cells for the follow mark, and also for the selection mark, since `select`
    // relies on this call.
    this.matchInfoList.refresh();
  }

  // The player

  private mainUpdateTeamInfo() {
    this.teamTotalPower.text = team().getTeamTotalPower();
    showMember(this.teamBox1, team().getLeaderInfo());
    showMember(this.teamBox2, team().getTeammateInfo());
    // Whether the contest can be entered is worked out again with the team as it now stands.
    this.showObstacle();
  }

  private matchTimeUpdate() {
    // The total is never shown below what is left. With 2 given and 1 bought it is 3; if 4 are
    // usable, it reads 4/4 instead of 4/3.
    const { usable, bought } = matches();
    this.addTimeTxt.text = usable;
    // Entries for a ticket are not among those that are bought.
    this.totalTimeTxt.text = `/${Math.max(usable, bought + (this.type?.rewards_num ?? 0))}`;
  }

  private matchRedPointUpdate() {
    // Contests whose reward waits to be collected; ids without a row are passed over.
    const waiting = matches().award.flatMap(id => matchRow(id) ?? []);
    // The type tabs cover every type listed, while the group tabs below can show just the groups
    // of the type on screen.
    for (const [index, { id }] of this.types.entries()) {
      this.typeTabs.showRedPoint(
        index,
        waiting.some(row => row.type === id),
      );
    }
    for (const [index, rows] of this.groups.entries()) {
      this.groupTabs.showRedPoint(
        index,
        waiting.some(row => rows.includes(row)),
      );
    }
  }

  private showRule() {
    const type = this.types[this.typeTabs.selectedIndex];
    if (type) showRules(globalRow(rulesRows + type.id)?.global_string);
  }
}

/** A link may lead here before any is open; then the first can be looked at. */
function openTypes(): match_type[] {
  const all = rowsOf('match_type');
  // The feature row is found by adding the id: type 2 looks up row 502. A type without such a row
  // counts as not open.
  const open = all.filter(({ id }) => {
    const feature = config().GetConfigByIdAync('MainUI', featureRows + id);
    return feature && mainUi().judgeIsOpen(feature);
  });
  // Slicing instead of indexing gives an empty list, not a list holding undefined, if the table
  // has no rows.
  return open.length ? open : all.slice(0, 1);
}

function nextChange(row: match) {
  const [, seconds] = matches().judgeMatchTime(row);
  // Zero seconds means no change is ahead, so the moment becomes Infinity and `secondStep` never
  // reaches it. At server time 1000 with 90 seconds left it is 1090.
  return Global.GetServerTime() + (seconds || Infinity);
}
