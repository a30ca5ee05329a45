/*
 * Runs the page of the server-wide collection: two bars, a ball that mirrors the personal one, and
 * a wheel. UpdateView reads the current record, finds its config row and redraws everything from
 * the two. A refresh sets the personal bar directly, unless a commit tap has raised
 * `animatesNextRefresh`; then the timed sequence `growth` moves bar and ball, and ends by showing
 * the awards that wait. Taps first cut a running sequence short, so that they start from settled
 * values.
 */
import { AddEventDispatch, Debug, eventKey, getInstance, RemoveEventDispatch, ViewUtil } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { TimeSequenceManager } from '../../../Manager/TimeSequenceManager';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { showNotOpen } from '../../Common/nodes/showNotOpen';
import { showRulesOf } from '../../Common/texts/showRules';
import type { WeekAct_WholeCollect } from '../../Config/Tables';
import type { p_awards } from '../../Net/Proto';
import { heldOf } from '../../Package/heldOf';
import { RankId } from '../../Rank/enums';
import { RankModel } from '../../Rank/RankModel';
import { AwardsTip } from '../../TipAlert/AwardsTip';
import { tellClosed } from '../../TipAlert/tellClosed';
import { activities } from '../ActivityManager';
import { AwardCondSlider } from '../Collection/AwardCondSlider';
import { Ball } from '../Collection/Ball';
import { Wheel } from '../Collection/Wheel';
import { EnumSliderType, EnumWeekendActType } from '../enums';
import { EventAwardGetClick } from '../events';
import { periodText } from '../period';
import type { CollectInfo } from '../records';
import { weekendActivity } from '../rewards';
import { MsgUI_WeekendCommitAlert } from './MsgUI_WeekendCommitAlert';
import { MsgUI_WholeCollectRank } from './MsgUI_WholeCollectRank';

const [rulesTitle, rulesText] = [237, 238];
const [barTime, flightTime] = [500, 500];
/**
 * The key under which `draws` asks how many turns of the wheel are available.
 */
const fullBar = 0;

const markOf = (name: string) => ViewUtil.GetCompByName(ui.Activity.Pv_WeekendWholeCollectionUI, name);

/** The whole server collects: each commit fills a personal bar and a common one, and a full bar turns the wheel. */
export class Pv_WeekendWholeCollection extends ui.Activity.Pv_WeekendWholeCollectionUI {
  static readonly EventCollectInfoChange = eventKey('Pv_WeekendWholeCollection.EventCollectInfoChange');
  static readonly EventAwardGetClick = EventAwardGetClick;
  static readonly EventHuntGetAward = eventKey<[awards: p_awards[]]>('Pv_WeekendWholeCollection.EventHuntGetAward');
  static readonly EventCommitGetItem = eventKey<[awards: p_awards[]]>('Pv_WeekendWholeCollection.EventCommitGetItem');
  /** The level that picks the row of `WeekAct_WholeCollect`, and the activity's `level_type`. */
  static ActLv = 0;
  static ActLvType = 0;

  readonly person = new AwardCondSlider(this.PersonSlider, markOf('PersonCondFab'), EnumSliderType.Person);
  readonly server = new AwardCondSlider(this.ServerSlider, markOf('ServerCondFab'), EnumSliderType.Server);
  readonly ball = new Ball(this);
  private wheel = new Wheel(this.Items, this.BallArrow);
  private commitButtons = [
    { button: this.BtnOnce, times: 1 },
    { button: this.BtnTen, times: 10 },
  ];
  /** Null until a record has been shown. */
  private row: WeekAct_WholeCollect | null = null;
  /** How often each personal award could be claimed at the last refresh. */
  private awardCounts = new Map<number, number>();
  /**
   * True when the last refresh raised the count of a personal award; it picks the kind of ball
   * that flies.
   */
  private hasNewAward = false;
  /**
   * Raised by a commit tap and lowered by the next refresh that draws the personal bar.
   */
  private animatesNextRefresh = false;
  /**
   * The nodes of `growth` run later, without arguments, and read the score from here.
   */
  private targetScore = 0;
  /** They show when the ball has filled. */
  private waitingAwards: p_awards[] = [];

  /** The bar grows, its gain flies to the ball, and the ball fills. */
  private growth = getInstance(TimeSequenceManager)
    .CreateTimeSequence()
    .AddTimeNodeMilSecond(0, () => this.person.showScore(this.targetScore, barTime))
    .AddTimeNodeMilSecond(500, () => this.flyToBall())
    .AddTimeNodeMilSecond(1000, () => this.ball.ShowBallAnim(this.fillRate(this.targetScore)))
    .AddTimeNodeMilSecond(1400, () => this.PersonSliderAnimEnd());

  override onInit() {
    for (const { button, times } of this.commitButtons) button.on('click', this, () => this.commit(times));
    this.ImgBallBg.on('click', this, this.OnClickDraw);
    this.BtnRank.on('click', this, this.OnClickRank);
    this.BtnIntro.on('click', this, this.OnClickIntro);
    const { weekendView } = activities();
    // The page enters itself in the weekend screen, if there is one.
    if (weekendView) weekendView.ChildView = this;
  }

  override onShow() {
    this.listen(AddEventDispatch);
    this.ball.ShowBallMaxAnim(false);
    this.BallArrow.rotation = 0;
    this.UpdateView();
    // UpdateView returns early when there is no record or no running activity, so the buttons and
    // the count of owned items are also refreshed here.
    this.UpdateCommitBtns();
  }

  override onHide() {
    // Stops all that could still touch the page while it is hidden: events, the wheel, the
    // sequence, the bar and the ball.
    this.listen(RemoveEventDispatch);
    this.wheel.StartRotate(false);
    this.growth.RemoveTimer();
    this.person.halt();
    this.ball.rest();
  }

  override onDispose() {
    // The sequence and the bar stop before the ball is destroyed, since nodes of `growth` call the
    // ball.
    this.growth.RemoveTimer();
    this.person.halt();
    this.ball.destroy();
  }

  /**
   * Takes either the adding or the removing function, so one list serves both. Handlers are passed
   * as plain references because removal has to name the same ones.
   */
  private listen(change: typeof AddEventDispatch) {
    change(Pv_WeekendWholeCollection.EventCollectInfoChange, this, this.UpdateView);
    change(Pv_WeekendWholeCollection.EventHuntGetAward, this, this.EventHuntGetAward);
    change(Pv_WeekendWholeCollection.EventCommitGetItem, this, this.EventCommitGetItem);
    change(EventAwardGetClick, this, tellClosed);
    change(CommonEnum.EventKey_PackageItem, this, this.UpdateCommitBtns);
  }

  // The page and its bars

  UpdateView() {
    const info = activities().collectInfo;
    // Called with either answer and before the return below, so a record that arrives later also
    // reaches it.
    showNotOpen(this, !info, this.BtnOnce, this.BtnTen);
    const running = info && weekendActivity(EnumWeekendActType.WholeCollection, '全服集物');
    if (!running) return;
    const { id, level } = running.activity;
    const { level_type } = running.row;
    // Types 1 and 2 use the level kept with the activity, others the player's current one. With an
    // activity level of 40 and a `Global.level` of 55, type 1 looks up the row for 40 and type 3
    // the row for 55.
    Pv_WeekendWholeCollection.ActLv = level_type === 1 || level_type === 2 ? level : Global.level;
    Pv_WeekendWholeCollection.ActLvType = level_type;
    const row = activities().GetNowColloctCfg(Pv_WeekendWholeCollection.ActLv, id);
    // Without a row for this level, the former row and whatever is drawn from it stay.
    if (!row) return Debug.logError(`周末活动  全服集物(WeekAct_WholeCollect.csv) 未配置  活动ID=${id}  未配置`);
    this.row = row;
    this.wheel.show(row.items);
    this.showPersonal(info, row);
    this.showCommon(info, row);
    this.ImgBallBg.mouseEnabled = this.draws > 0;
    this.TxtDraw.text = `x${this.draws}`;
    this.TxtTime.text = `活动时间: ${periodText(running.row)}`;
    this.UpdateCommitBtns();
  }

  private showPersonal({ score, can_get }: CollectInfo, row: WeekAct_WholeCollect) {
    // Compared before the next line overwrites the counts. A key seen for the first time is
    // compared with itself and so is not new: going from 2 to 3 counts as a gain, a first 3 does
    // not.
    this.hasNewAward = can_get.some(({ key, value }) => value > (this.awardCounts.get(key) ?? value));
    for (const { key, value } of can_get) this.awardCounts.set(key, value);
    // Set before the score is shown, because `fillRate` divides by it.
    this.person.MaxNum = row.personMaxVal;
    this.person.segments = row.personSliderVals ?? [];
    this.person.showAwards(can_get, row.personSliderItems, score);
    this.PersonSlider.findChild('ImgMax').visible = true;
    if (this.animatesNextRefresh) this.ShowPersonSliderAnim(score);
    else this.SetPersonSliderNum(score);
    this.animatesNextRefresh = false;
  }

  private showCommon({ world_score, world_can_get }: CollectInfo, row: WeekAct_WholeCollect) {
    this.server.MaxNum = row.serverMaxVal;
    this.server.segments = row.serverSliderVals ?? [];
    this.server.showAwards(world_can_get, row.serverSliderItems, world_score);
    this.server.showScore(world_score);
  }

  /**
   * Puts bar and ball straight into their final state; used by plain refreshes and to cut the
   * animation short.
   */
  private SetPersonSliderNum(score: number) {
    this.person.showScore(score);
    this.ball.ShowBallMaxAnim(this.draws > 0);
    this.ball.setRate(this.fillRate(score));
  }

  private UpdateCommitBtns() {
    for (const { button, times } of this.commitButtons) {
      // The red point means that the bag covers the commit. CommitNeedMoney also returns 0 while
      // there is no row, hence the separate test.
      button.findChild('ImgRedPoint').visible = !!this.row && !this.CommitNeedMoney(times);
    }
    if (this.row) this.TxtWordCount.text = String(ownedOf(this.row));
  }

  private get draws() {
    return activities().HasSliderCanGetAward(fullBar);
  }

  private fillRate(score: number) {
    const { MaxNum } = this.person;
    // The ball shows progress towards the next full bar. With a MaxNum of 100, a score of 250
    // gives 50 / 100 = 0.5. A score of 200 would give 0, but while a draw is waiting the ball
    // stays full at 1.
    return this.draws > 0 ? 1 : (score % MaxNum) / MaxNum;
  }

  // Animations

  private ShowPersonSliderAnim(score: number) {
    this.targetScore = score;
    this.growth.StartTimer();
  }

  private flyToBall() {
    // The flight starts at the right end of the bar's filled part, so it has to come after the bar
    // has grown.
    const from = this.person.GetSliderRightPos();
    if (this.hasNewAward) this.ball.ShowBestFlyBall(from);
    else this.ball.ShowNormalFlyBall(from, flightTime);
  }

  private PersonSliderAnimEnd() {
    // Asks for the rate and the draws afresh, so the ball ends on the state of this moment.
    this.ball.setRate(this.fillRate(this.targetScore));
    this.ball.ShowBallMaxAnim(this.draws > 0);
    if (this.waitingAwards.length) AwardsTip.ShowPanel(this.waitingAwards);
    // A new array, so the one handed to the panel is not emptied and the next sequence does not
    // show these awards again.
    this.waitingAwards = [];
  }

  private skipGrowth() {
    this.growth.RemoveTimer();
    // Reads the score from the record and not from `targetScore`, so the bar lands on the latest
    // value. Without a record or a row, only the timer stops.
    const info = activities().collectInfo;
    if (info && this.row) this.SetPersonSliderNum(info.score);
  }

  private EventCommitGetItem(awards: p_awards[]) {
    // Stored before the refresh, since that may start the sequence which shows them at its end.
    this.waitingAwards = awards;
    this.UpdateView();
  }

  private EventHuntGetAward(awards: p_awards[]) {
    this.wheel.spinTo(awards);
  }

  /** Spins to an angle, with nothing to win. */
  TestRotate(angle: number) {
    this.wheel.turn(angle, []);
  }

  // Taps. The protocol has no requests for a commit, a draw or a claim.

  private commit(times: number) {
    this.animatesNextRefresh = true;
    this.skipGrowth();
    const price = this.CommitNeedMoney(times);
    // The dialog opens only when diamonds are needed and its `AutoShowCheckBtn` is on.
    if (!this.row || !price || !MsgUI_WeekendCommitAlert.AutoShowCheckBtn) return void tellClosed();
    // The arguments form one flat array: price and times come after all of `commitItem`, so their
    // positions depend on its length.
    views().showMessageUI(MsgUI_WeekendCommitAlert, [...this.row.commitItem, price, times]);
  }

  /** The diamonds that stand in for what the bag lacks. */
  private CommitNeedMoney(times: number) {
    // `commitItem[1]` is the price of one missing item. For 10 times with 7 owned at a price of
    // 20, 3 × 20 = 60; with 12 owned the difference is negative and is cut to 0.
    return this.row ? Math.max(0, times - ownedOf(this.row)) * this.row.commitItem[1] : 0;
  }

  private OnClickDraw() {
    this.skipGrowth();
    tellClosed();
  }

  private OnClickRank() {
    getInstance(RankModel).rankListTos(RankId.Collection, 1);
    views().showMessageUI(MsgUI_WholeCollectRank);
  }

  private OnClickIntro() {
    showRulesOf(rulesTitle, rulesText);
  }
}

/**
 * The first element of `commitItem` is the type id that is counted in the bag. The constant stands
 * below the class, which works because methods read it only when they run.
 */
const ownedOf = ({ commitItem: [typeId] }: WeekAct_WholeCollect) => heldOf(typeId);
