/*
 * Keeps the lobby alive: an avatar for each role that the contest knows, walks by tap for the
 * player, random walks for the others, and a board with score and countdown. The state is read
 * once on showing, and bus events bring the changes after that. Of the two frame timers one sends
 * the others to new places when their time has come, while the other moves the figures and lets
 * the scene follow the player. Hiding and disposal share `rest`, which undoes all of this.
 */
import { bus } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { clock, Handler, Point, set, type TapEvent } from '../../../engine';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { UIUtil } from '../../Common/nodes/UIUtil';
import { showRulesOf } from '../../Common/texts/showRules';
import { commonNumber, commonValue } from '../../Config/commonValue';
import { BusyCompetitionManager, contest } from '../BusyCompetitionManager';
import { RegisterTimer, TimerType } from '../Data/RegisterTimer';
import type { RoleData } from '../Data/RoleData';
import { EventClickRole, EventRoleMoveEnd } from './avatarEvents';
import { BusySkillExec } from './BusySkillExec';
import { RoleTipBtns } from './hall/RoleTipBtns';
import { WalkArea } from './hall/WalkArea';
import { MsgUI_Award } from './MsgUI_Award';
import { MsgUI_QuitAlert } from './MsgUI_QuitAlert';
import { Panel_Shop } from './Panel_Shop';
import { PhaseClock } from './PhaseClock';
import { PopView_Rank } from './PopView_Rank';

const msPerPixel = 5;

/** The lobby in which the players stroll about between their duels. It is wider than the screen. */
export class Panel_Hall extends ui.BusyCompetition.Panel_HallUI {
  /**
   * By role id. What stands in the scene is the performer's `roleView`; the performer itself goes
   * back to the pool when the role leaves.
   */
  readonly roleItems = new Map<number, BusySkillExec>();

  private readonly _roleBtns = new RoleTipBtns(this.RoleTipBtns);
  private readonly walkArea = new WalkArea(this.AreaWalk);
  private readonly _registerTimer = new RegisterTimer(this);
  /** When each of the others strolls on, by the frame clock. */
  private readonly _roleNextMoveTime = new Map<number, number>();
  /**
   * Counted in the unit of the frame clock, as it is added to `clock.now`.
   */
  private readonly _roleRandomMoveTime = commonNumber(198);
  private readonly countdown = new PhaseClock(this.TxtTime);

  override onInit() {
    UIUtil.HidehScrollBar(this.Panel);
    this.Panel.hScrollBar.wheel = false;
    loadPicture(this.ImgBg, 'res/Image/BusyCompetition/pvp_under_bg.jpg');
    this.BtnClose.on('click', this, this.OnClickClose);
    this.AreaWalk.on('click', this, this.OnClickPanelArea);
    this.ImgIntro.on('click', this, () => showRulesOf(205, 206));
    this.ImgShop.on('click', this, () => views().popView(Panel_Shop));
    this.BtnRabk.on('click', this, () => views().popView(PopView_Rank));
    this.BtnAwards.on('click', this, () => views().popView(MsgUI_Award));
  }

  override onShow() {
    const { view } = contest();
    if (view) view.ChildView = this;
    bus().on(EventClickRole, this, this.EventClickRole);
    bus().on(EventRoleMoveEnd, this, this.followSelf);
    bus().on(BusyCompetitionManager.EventRoleInfoChange, this, this.EventRoleInfoChange);
    bus().on(BusyCompetitionManager.EventRankListChange, this, this.UpdateSelfTxtInfo);
    this.Panel.hScrollBar.touchScroll = true;
    this._roleNextMoveTime.clear();
    this._roleBtns.Show(false);
    this._registerTimer.StartTimer('PerFrameTimer', TimerType.frames, 1, this, this.PerFrameTimer);
    this._registerTimer.StartTimer('RoleRandomMove', TimerType.frames, 2, this, this.RoleRandomMoveTimer);
    this.UpdateView();
    // By then the panel knows how far it scrolls.
    this.timer.afterFrames(2, this, this.ViewShowSelf);
    this.living.play(0, true);
  }

  override onHide() {
    this.rest();
  }

  override onDispose() {
    this.rest();
    const { view } = contest();
    if (view?.ChildView === this) view.ChildView = null;
  }

  UpdateView() {
    for (const role of contest().roleDatas.values()) this.AddNewRole(role);
    this.UpdateSelfTxtInfo();
    this.UpdateAwardBtnRedPoint();
    this.startCountdown();
  }

  /**
   * Runs on hiding and again on disposal; the second time there are no avatars left.
   */
  private rest() {
    bus().offCallers(new Set([this]));
    this._registerTimer.Clear();
    // The scroll that waits for two frames must not come after the page has been hidden.
    this.timer.stop(this, this.ViewShowSelf);
    this.countdown.stop();
    this.living.stop();
    // A Map lets the key being visited be deleted during the loop, so no copy is needed.
    for (const roleID of this.roleItems.keys()) this.RemoveRole(roleID);
  }

  // Avatars

  private get ownAvatar() {
    return this.roleItems.get(Global.role_id)?.roleView;
  }

  /** Adds an avatar. One who is here already is moved to a new place; only the player stays. */
  private AddNewRole(roleData: RoleData | null) {
    if (!roleData) return;
    const { roleID } = roleData;
    const isSelf = roleID === Global.role_id;
    const known = this.roleItems.get(roleID);
    const performer = known ?? BusySkillExec.CreateFromPool();
    const avatar = this.PlayerNode.addChild(performer.roleView);
    // A known performer may still be busy with something, which ends before the role's data are
    // set again.
    known?.rest();
    avatar.SetRoleData(roleData);
    performer.PlaySKAni('idle', null, true);
    avatar.visible = true;
    this.roleItems.set(roleID, performer);
    // The player who is known already is the one case without a new place, so a change of data
    // doesn't make the own avatar jump. The depth is the y, so whoever stands lower covers those
    // behind.
    if (!known || !isSelf) {
      const { x, y } = this.walkArea.RoleAreaRandomPos();
      set(avatar, { x, y, zOrder: y });
    }
    // The first walk of each of the others falls at a random point of the interval, or they would
    // all set off together. The player never enters this map and so never strolls alone.
    if (isSelf) this.followSelf(roleID);
    else this._roleNextMoveTime.set(roleID, clock.now + Math.random() * this._roleRandomMoveTime);
  }

  private RemoveRole(roleID: number) {
    this.roleItems.get(roleID)?.ToPool();
    this.roleItems.delete(roleID);
    this._roleNextMoveTime.delete(roleID);
    // Matters only when the player's own avatar went: with none left, the scene can be dragged
    // again.
    this.followSelf(roleID);
  }

  private RoleWalkTo(roleID: number, to: Point) {
    const performer = this.roleItems.get(roleID);
    // A tap may come while the player has no avatar.
    if (!performer) return;
    const avatar = performer.roleView;
    performer.PlaySKAni('walk', null, true);
    // The time grows with the distance, so all walk at the same speed: 300 across and 400 down are
    // 500 pixels, which take 2500 ms.
    avatar.WalkToPos(to, Math.hypot(to.x - avatar.x, to.y - avatar.y) * msPerPixel);
  }

  private RoleRandomMoveTimer() {
    for (const [roleID, time] of this._roleNextMoveTime) {
      if (clock.now < time) continue;
      this.RoleWalkTo(roleID, this.walkArea.RoleAreaRandomPos());
      // The interval counts from the start of a walk, not from its end. If the walk takes longer,
      // the next one begins from wherever the figure is. Setting a key that exists adds no entry,
      // so the loop still ends.
      this._roleNextMoveTime.set(roleID, clock.now + this._roleRandomMoveTime);
    }
  }

  private PerFrameTimer() {
    for (const { roleView } of this.roleItems.values()) roleView.UpdateMovePos();
    // The last step already clears `InMove`, so this line misses it. The event sent at the end of
    // the walk calls `followSelf` once more, and that gives dragging back.
    if (this.ownAvatar?.InMove) this.followSelf(Global.role_id);
  }

  /** The scene goes with the player's avatar, and can't be dragged while it walks. */
  private followSelf(roleID: number) {
    if (roleID !== Global.role_id) return;
    this.Panel.hScrollBar.touchScroll = !this.ownAvatar?.InMove;
    this.ViewShowSelf();
  }

  private ViewShowSelf() {
    const { ownAvatar, Panel } = this;
    // Puts the avatar in the middle of the panel: at x 1000 in a panel 700 wide, the scroll value
    // is 650.
    if (ownAvatar) Panel.hScrollBar.value = ownAvatar.x - Panel.width / 2;
  }

  private OnClickPanelArea({ stageX, stageY }: TapEvent) {
    // The tap comes in stage coordinates, but the avatars stand in those of `PlayerNode`, which
    // scrolls with the scene.
    const point = this.PlayerNode.fromStage(new Point(stageX, stageY));
    if (!this.walkArea.InWalkArea(point)) return;
    this.RoleWalkTo(Global.role_id, point);
    this._roleBtns.Show(false);
  }

  private EventClickRole(roleData: RoleData, x: number, y: number) {
    if (roleData.roleID === Global.role_id) return;
    const height = this.roleItems.get(roleData.roleID)?.roleView.clickAreaWH.y ?? 0;
    this._roleBtns.SetClickRole(roleData);
    // The avatar's y is at its feet, so half the height of its click area leads to the middle of
    // the body: 105 up for 210. If the avatar has just left, the place is the feet.
    this._roleBtns.placeAt(x, y - height / 2);
  }

  private EventRoleInfoChange(isAdded: boolean, roleID: number) {
    // An added role may be here already; `AddNewRole` then refreshes it, and does nothing if the
    // contest has no data for the id.
    if (isAdded) this.AddNewRole(contest().roleDatas.get(roleID));
    else this.RemoveRole(roleID);
    if (roleID !== Global.role_id) return;
    this.UpdateSelfTxtInfo();
    this.UpdateAwardBtnRedPoint();
  }

  // The board

  private UpdateSelfTxtInfo() {
    const { selfRole, biz_state_toc, WholeActLoopTimes } = contest();
    this.TxtMatchTime.text = `${biz_state_toc?.nthloop ?? 0} / ${WholeActLoopTimes}`;
    // The loop count needs no unit and is written first. Without a unit the other texts stay as
    // they are.
    if (!selfRole?.bizUnit) return;
    const { point, win_count, pk_count } = selfRole.bizUnit;
    const rank = contest().GetSelfRank();
    this.TxtRank.text = `${point}（${rank > 0 ? `第${rank}名` : '未上榜'}）`;
    this.TxtWinTimes.text = `${win_count}/${pk_count}`;
  }

  private UpdateAwardBtnRedPoint() {
    this.ImgRedPoint.visible = !!contest().selfRole?.bizUnit?.pk_award_ids?.length;
  }

  private startCountdown() {
    // A second has gone by on the way here.
    const left = contest().GetHallLeftTime() - 1;
    if (left > 0) this.countdown.start(left, contest()._hallTimerMaxTime);
    else this.countdown.stop();
  }

  private OnClickClose() {
    const quit = new Handler(contest(), contest().QuitFight, null, true);
    // The answers stand in the order right, left, close. Only the left button quits; the other two
    // just close the question.
    views().popView(MsgUI_QuitAlert, [null, quit, null, commonValue(219) ?? '']);
  }
}
