import { getInstance, oneOf, tell } from '../../Common';
import type { BaseView } from '../../Core/View/BaseView';
import { keepPlace } from '../../Core/View/keepPlace';
import { ifStillHere, views } from '../../Core/View/UIManager';
import { set } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { OpenQuestions } from '../../Manager/OpenQuestions';
import { CommonEnum } from '../Common/CommonEnum';
import { Global } from '../Common/Global';
import { icons } from '../Common/links/icons';
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import { rowsOf } from '../Config/rowsOf';
import type { match } from '../Config/Tables';
import type * as proto from '../Net/Proto';
import { closeIdlePopUps, isBusy } from '../Player/otherBusiness';
import { PlayerManager } from '../Player/PlayerManager';
import { teamSize } from '../Team/rules';
import { team } from '../Team/TeamManager';
import { Alert } from '../TipAlert/Alert';
import { Tips } from '../TipAlert/Tips';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { type BuyWay, ExitReason, Finish, MatchType, Prize } from './enums';
import { MatchModel } from './MatchModel';
import { Reminders } from './Reminders';
import { matchRow, titleOf } from './rows';
import { type Opening, openingAt } from './timeSlots';
import { PanelBuyTicket } from './View/PanelBuyTicket';
import { PanelMatchBattle } from './View/PanelMatchBattle';
import { PanelMatchCheck } from './View/PanelMatchCheck';
import { PanelMatchFocus } from './View/PanelMatchFocus';
import { PanelMatchLose } from './View/PanelMatchLose';
import { PanelMatchRank } from './View/PanelMatchRank';
import { PanelMatchSelect } from './View/PanelMatchSelect';
import { PanelMatchTime } from './View/PanelMatchTime';
import { PanelMatchWin } from './View/PanelMatchWin';

const exitTexts: Record<number, string> = {
  [ExitReason.leftContest]: '退出赛事，赛事挑战失败。',
  [ExitReason.leftTeam]: '退出队伍，赛事挑战失败。',
  [ExitReason.removed]: '被请离队伍，赛事挑战失败。',
};

const model = () => getInstance(MatchModel);

export const leaveContest = () => model().m_match_exit_tos();

/** The contests: the player's entries, ranks and awards, those that are followed, and the one that runs. */
export class MatchManager extends BaseManager {
  /** The type that was asked for last, with its entries: those left, and those bought today. */
  nowMatchType = MatchType.regular;
  usable = 0;
  bought = 0;
  /** Completed contests, with the rank in each. */
  joins: proto.p_kvi[] = [];
  /** Contests whose rank award waits. */
  award: number[] = [];
  focus: number[] = [];
  hasFocusTip = true;

  /** Above 0 while a contest runs. */
  nowScore = 0;
  nowMatchCfg: match | null = null;
  nowMatchRoles: number[] = [];
  nowMatchTime = 0;
  /** The contest that was entered last; the selection returns to it once. */
  preMatchId = 0;

  /** These replies don't say what they are about: each answers the oldest request of its kind. */
  readonly askedTypes = new OpenQuestions<MatchType>();
  private boughtType = MatchType.regular;
  private askedFocus = new OpenQuestions<{ id: number; follows: boolean; explain: () => void }>();
  private askedRanks = new OpenQuestions<(toc: proto.m_match_rank_toc) => void>();

  private reminders = new Reminders(
    row => this.remind(row),
    () => tell(CommonEnum.EventKey_MatchFocusUpdate),
  );

  // Questions

  judgeMatchTime(row: match): Opening {
    return openingAt(row, Global.GetServerDate().getTime() / 1000);
  }

  /** Whether a contest runs in which a team can play. */
  onMatchStatus() {
    return this.nowScore > 0 && !!this.nowMatchCfg && this.nowMatchCfg.type !== MatchType.personal;
  }

  checkRedPoint() {
    return this.award.length > 0;
  }

  judgeAwardMatch(id: number) {
    return this.award.includes(id);
  }

  judgeFocusMatch(id: number) {
    return this.focus.includes(id);
  }

  judgeCompleteMatch(id: number) {
    return this.joins.some(({ key }) => key === id);
  }

  /** -1 for a contest that isn't completed. */
  getMatchRank(id: number) {
    return this.joins.find(({ key }) => key === id)?.value ?? -1;
  }

  removeJoinData(id: number) {
    this.joins = this.joins.filter(({ key }) => key !== id);
  }

  // Entries

  getNowMatchInfo(type: MatchType) {
    this.askedTypes.ask(type);
    model().m_match_query_tos(type);
  }

  analysisMatchInfo({ usable, bought, joins, award, focus, match, score, roles, start }: proto.m_match_query_toc) {
    set<MatchManager>(this, { usable, bought, joins, award });
    this.nowMatchType = this.askedTypes.answer() ?? this.nowMatchType;
    this.nowScore = score;
    this.nowMatchRoles = roles;
    this.nowMatchTime = start;
    if (score > 0 && match) this.nowMatchCfg = matchRow(match);
    this.follow(focus);
    tell(CommonEnum.EventKey_MatchInfoUpdate, [this.nowMatchType]);
    updateRedPoints();
  }

  /** The selection asks by itself when it shows. */
  dailyUpdate() {
    const selection = views().getView(PanelMatchSelect);
    if (selection?.IsActive()) selection.renewEntries();
  }

  addMatchTime({ type }: match, way: BuyWay) {
    if (model().m_match_times_tos(type, way)) this.boughtType = type;
  }

  updateMatchTime({ bought, usable }: proto.m_match_times_toc) {
    // On a slow line the player may look at another type by now.
    if (this.boughtType === this.nowMatchType) set<MatchManager>(this, { bought, usable });
    Tips.ShowTip('购买成功');
    tell(CommonEnum.EventKey_MatchTimeUpdate);
  }

  // Following

  matchFocusTos({ id }: match) {
    const follows = !this.judgeFocusMatch(id);
    this.askedFocus.ask({ id, follows, explain: ifStillHere(() => views().popView(PanelMatchFocus)) });
    model().m_match_focus_tos(id, follows);
  }

  updateFocusInfo({ succ }: proto.m_match_focus_toc) {
    const asked = this.askedFocus.answer();
    if (!succ || !asked) return;
    const others = this.focus.filter(id => id !== asked.id);
    this.follow(asked.follows ? [...others, asked.id] : others);
    if (asked.follows && this.hasFocusTip) asked.explain();
    tell(CommonEnum.EventKey_MatchFocusUpdate);
  }

  private follow(ids: number[]) {
    this.focus = ids;
    this.reminders.watch(ids.flatMap(id => matchRow(id) ?? []));
  }

  private remind(row: match) {
    if (this.nowScore > 0) return;
    Alert.ShowAlert(`${titleOf(row)}即将开赛，是否立即前往？`, () => views().openView(PanelMatchSelect, [row.id]));
  }

  // Starting

  startMatch({ id }: match) {
    return model().m_match_enter_tos(id);
  }

  showCheckInfo(toc: proto.m_match_check_toc) {
    if (toc.succ && toc.checks.length >= teamSize) views().popView(PanelMatchCheck, [toc]);
    else closeQuestions();
  }

  /**
   * Accepting also closes the last contest and its result, which the player may still be looking at. False for a tap that
   * was meant for something else.
   */
  answerCheck({ match_id, leader }: proto.m_match_check_toc, choice: boolean) {
    const ended = [PanelMatchBattle, PanelMatchWin, PanelMatchLose, PanelMatchTime];
    const isSent = model().m_match_sure_tos(match_id, leader, choice);
    if (isSent && choice) for (const view of ended) views().closeView2(view);
    return isSent;
  }

  matchSureInfo() {
    closeQuestions();
  }

  startMatchToc({ match_id, roles }: proto.m_match_enter_toc) {
    closeQuestions();
    closeIdlePopUps();
    this.nowMatchRoles = roles;
    this.nowMatchCfg = matchRow(match_id);
    this.nowMatchTime = Global.GetServerTime();
    this.preMatchId = match_id;
    views().closeView2(PanelMatchSelect);
    views().openView(PanelMatchBattle);
  }

  // Running and ending

  updateScore(toc: proto.m_match_score_toc) {
    this.nowScore += toc.score;
    tell(CommonEnum.EventKey_MatchScoreUpdate, [toc]);
  }

  /** Draws one of the skills of a type for the player. */
  getMatchSkill(skillType: number) {
    const skill = oneOf(rowsOf('skill').filter(({ type }) => type === skillType));
    if (!skill) return;
    const player = { role_id: Global.role_id, sex: Global.role_base.sex };
    const time = Global.GetServerTime() + skill.cd;
    tell(CommonEnum.EventKey_MatchSkillInfo, [{ ...player, skill_type: skill.type, skill_id: skill.id, time }]);
  }

  showMatchResult(toc: proto.m_match_result_toc) {
    if (toc.finish === Finish.won) showPrize(toc, Prize.contest);
    else if (toc.finish === Finish.failed) views().popView(PanelMatchLose);
    else if (toc.finish === Finish.timedOut) views().popView(PanelMatchTime);
    this.endMatch();
  }

  exitMatchBattle({ name, tips }: proto.m_match_exit_toc) {
    const isAlone = team().getTeamMemberCount() < teamSize;
    const text = tips === ExitReason.leftContest && isAlone ? null : exitTexts[tips];
    if (text) Alert.ShowSingleBtnAlert(GameStringUtil.asWritten(name + text));
    const isWatched = views().getView(PanelMatchBattle)?.IsActive();
    this.endMatch();
    views().closeView2(PanelMatchBattle);
    if (isWatched && !isBusy()) views().openView(PanelMatchSelect);
  }

  /** Without a row, the contest's screen closes when the player comes back to it. */
  private endMatch() {
    this.nowScore = 0;
    this.nowMatchCfg = null;
    Alert.Withdraw(leaveContest);
  }

  // Ranks and their awards

  /** Without `onRanks`, the reply opens the ranking. */
  getRankInfo(row: match, onRanks?: (toc: proto.m_match_rank_toc) => void) {
    this.askedRanks.ask(onRanks ?? ifStillHere(toc => views().popView(PanelMatchRank, [row, toc])));
    model().m_match_rank_tos(row.id);
  }

  updateRankInfo(toc: proto.m_match_rank_toc) {
    const onRanks = this.askedRanks.answer();
    if (toc.succ) onRanks?.(toc);
  }

  updateMatchFinish({ match_id, rank }: proto.m_match_finish_toc) {
    if (rank <= 0) return;
    this.award.push(match_id);
    tell(CommonEnum.EventKey_MatchFocusUpdate);
    updateRedPoints();
  }

  matchRewardTos(id: number) {
    model().m_match_award_tos(id);
  }

  updateRewardInfo(toc: proto.m_match_award_toc) {
    const claimed = this.award.indexOf(toc.match_id);
    this.award = this.award.filter((_, index) => index !== claimed);
    showPrize(toc, Prize.rank);
    tell(CommonEnum.EventKey_MatchFocusUpdate);
    updateRedPoints();
  }

  override CleanData() {
    this.follow([]);
    this.hasFocusTip = true;
    this.endMatch();
    this.preMatchId = this.usable = this.bought = 0;
    this.joins = [];
    this.award = [];
    this.askedTypes.forget();
    this.askedFocus.forget();
    this.askedRanks.forget();
  }
}

/** While another prize is being looked at, its awards are told as any others are. */
function showPrize(toc: proto.m_match_result_toc | proto.m_match_award_toc, prize: Prize) {
  if (views().isOpenOrComing(PanelMatchWin)) getInstance(PlayerManager).ShowAwardsTip(toc.awards);
  else views().popView(PanelMatchWin, [toc, prize]);
}

function closeQuestions() {
  for (const question of [PanelMatchCheck, PanelBuyTicket]) {
    keepPlace(views().getView<BaseView>(question));
    views().closeView2(question);
  }
}

function updateRedPoints() {
  tell(CommonEnum.EventKey_MatchRedPointUpdate);
  upperPanel().updateBottomBtnRedPointByType(icons.Icon_Boss);
}

export const matches = () => getInstance(MatchManager);
