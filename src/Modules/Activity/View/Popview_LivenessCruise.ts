/*
 * Plays a walk round a ring of 20 rafts. The server's travel record places the figure, and a
 * successful walk reply rolls the dice, whose end starts the walk. RoleWalkToNext and
 * RoleMoveOneGridCB then take turns, one raft at a time, until curGrid equals destination, with a
 * pause at raft 0 to show its item. Awards appear when the walk is over. Both showing and hiding
 * call halt, so no timer or tween carries over from an earlier visit.
 */
import { bus, eventKey } from '../../../Common';
import { SkeletonPlayer, Sprite, set, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { RegisterTimer, TimerType } from '../../BusyCompetition/Data/RegisterTimer';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { showNotOpen } from '../../Common/nodes/showNotOpen';
import { showRulesOf } from '../../Common/texts/showRules';
import { rowsById } from '../../Config/rowsById';
import { growth } from '../../GrowSys/GrowSysManager';
import { heldOf } from '../../Package/heldOf';
import { player } from '../../Player/PlayerManager';
import { tellClosed } from '../../TipAlert/tellClosed';
import { activities } from '../ActivityManager';
import { DesAnimItem } from '../Cruise/DesAnimItem';
import { Dice } from '../Cruise/Dice';
import { PathItem } from '../Cruise/PathItem';

const gridCount = 20;
const goal = 0;
const diceItem = 1080510;
const figureScale = 0.6;
/**
 * The refill delay is shorter than a step, so the pictures are back before the figure reaches the
 * first raft after the goal.
 */
const [stepTime, goalTime, refillDelay] = [500, 1700, 250];
const [rulesTitle, rulesText] = [225, 226];

/**
 * Brings any whole number into 0 to 19. The second remainder is for negatives: -3 gives -3, then
 * 17, and stays 17, while 23 gives 3 at once.
 */
const onBoard = (grid: number) => ((grid % gridCount) + gridCount) % gridCount;

/** A board game at sea: the dice rolls, and the role walks round a ring of rafts to where the server says. */
export class Popview_LivenessCruise extends ui.Activity.Popview_LivenessCruiseUI {
  static readonly EventTravelInfoChange = eventKey('Popview_LivenessCruise.EventTravelInfoChange');
  static readonly EventTravelWalk = eventKey('Popview_LivenessCruise.EventTravelWalk');

  readonly grids = this.Paths.children.map((node, gridID) => new PathItem(node, gridID, this.PathItems));
  readonly dice = new Dice(this, () => this.walkOn());
  /** Carries the figure. It is unseen until it has a field to stand on. */
  readonly role = set(new Sprite(), { visible: false, mouseEnabled: false });
  curGrid = 0;
  private figure = set(new SkeletonPlayer(), { scaleX: figureScale, scaleY: figureScale });
  private desAnim = new DesAnimItem(this.DesItemAnim);
  private timers = new RegisterTimer(this);
  private destination = 0;
  /** Whether the figure has been placed since the screen was opened: later records don't move it. */
  private isPlaced = false;

  override onInit() {
    // Takes the mask's own index, which puts the figure directly beneath the mask.
    this.addChildAt(this.role, this.getChildIndex(this.ClickMask)).addChild(this.figure);
    // The idle animation starts from the callback, once the skeleton has loaded.
    this.figure.load(growth().getMyFashionSKUrl(), () => this.RoleSkAni('idle'));
    this.grids[goal].ShowDesAnim(true);
    this.BtnWalk.on('click', this, this.OnWalkBtn);
    this.BtnIntro.on('click', this, () => showRulesOf(rulesTitle, rulesText));
    const { weekMidView } = activities();
    if (weekMidView) weekMidView.ChildView = this;
  }

  override onShow() {
    bus().on(Popview_LivenessCruise.EventTravelInfoChange, this, this.EventTravelInfoChange);
    bus().on(Popview_LivenessCruise.EventTravelWalk, this, this.EventTravelWalk);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.EventKey_PackageItem);
    this.timers.StartTimer('FrameUpdate', TimerType.frames, 1, this, this.FrameUpdate);
    // Must come before UpdateView: it clears isPlaced, which lets the record at hand set the
    // figure on its raft again.
    this.halt();
    this.UpdateView();
  }

  override onHide() {
    bus().off(Popview_LivenessCruise.EventTravelInfoChange, this, this.EventTravelInfoChange);
    bus().off(Popview_LivenessCruise.EventTravelWalk, this, this.EventTravelWalk);
    bus().off(CommonEnum.EventKey_PackageItem, this, this.EventKey_PackageItem);
    this.timers.Clear();
    this.halt();
  }

  UpdateView() {
    const rows = rowsById('WeekAct_CruiseItems');
    for (const grid of this.grids) grid.SetData(rows.get(grid.gridID) ?? null);
    this.EventTravelInfoChange();
    this.EventKey_PackageItem();
  }

  /** Ends a roll or a walk where it is. */
  private halt() {
    // A leaveGoal still pending would resume the walk after the halt, and a late ReShowAllItem
    // would bring pictures back.
    for (const step of [this.ReShowAllItem, this.leaveGoal]) this.timer.stop(this, step);
    Tween.stopAll(this.role);
    this.dice.putAway();
    this.desAnim.ShowAnim(false);
    for (const grid of this.grids) grid.StandAnim(false);
    this.RoleSkAni('idle');
    this.isPlaced = false;
  }

  /** The sea moves all that swims on it. */
  private FrameUpdate() {
    const phase = this.timer.now / 500;
    // Neighbouring rafts are one radian apart, so the swell runs round the ring. A full rise and
    // fall takes about 3.1 seconds, and the ship sways at half that pace.
    for (const grid of this.grids) grid.float(Math.sin(phase + grid.gridID));
    this.ship.rotation = 2 * Math.sin(phase / 2);
  }

  private EventKey_PackageItem() {
    const count = heldOf(diceItem);
    this.TxtDice.text = String(count);
    this.BtnWalk.disabled = count <= 0;
    this.showOpen();
  }

  private showOpen() {
    showNotOpen(this, !activities().travelInfoToc, this.BtnWalk);
  }

  private OnWalkBtn() {
    tellClosed();
  }

  EnableClick(isEnable: boolean) {
    this.ClickMask.visible = !isEnable;
  }

  // The walk

  private EventTravelInfoChange() {
    const info = activities().travelInfoToc;
    this.showOpen();
    if (this.isPlaced || !info) return;
    this.isPlaced = true;
    this.RoleSetToGrid(info.pos);
  }

  private RoleSetToGrid(gridID: number) {
    this.curGrid = onBoard(gridID);
    const grid = this.grids[this.curGrid];
    set(this.role, grid.GlobalRolePos, { visible: true });
    grid.WalkEnd();
  }

  private EventTravelWalk() {
    const walk = activities().travelWalkToc;
    // The difference is wrapped because a walk may pass the goal: from raft 18 to 2 it is -16,
    // which becomes 4 steps.
    if (walk?.succ) this.dice.roll(onBoard(walk.pos - this.curGrid));
  }

  private walkOn() {
    const walk = activities().travelWalkToc;
    if (walk) this.RoleWalkToGrid(walk.pos);
  }

  private RoleWalkToGrid(gridID: number) {
    // A walk can come before any record has placed the figure. It then starts from curGrid, which
    // is 0 at first.
    if (!this.role.visible) this.RoleSetToGrid(this.curGrid);
    this.grids[this.curGrid].StandAnim(false);
    this.RoleSkAni('walk');
    this.destination = onBoard(gridID);
    this.RoleWalkToNext();
  }

  private RoleWalkToNext() {
    const next = onBoard(this.curGrid + 1);
    // Mirrors the figure while it heads for rafts 18, 19 and 0 to 4, and turns it back for 5 to
    // 17.
    this.role.scaleX = next > 17 || next < 5 ? -1 : 1;
    Tween.to(this.role, this.grids[next].GlobalRolePos, stepTime, {
      replace: true,
      done: () => this.RoleMoveOneGridCB(),
    });
    // Leaving the goal begins a new lap, so the pictures hidden on the last one return.
    if (this.curGrid === goal) this.timer.after(refillDelay, this, this.ReShowAllItem);
  }

  private RoleMoveOneGridCB() {
    // Moves on when the step has ended, not when it starts, so during a step curGrid is still the
    // raft being left.
    this.curGrid = onBoard(this.curGrid + 1);
    const grid = this.grids[this.curGrid];
    if (this.curGrid === this.destination) {
      this.RoleSkAni('idle');
      grid.img.visible = false;
    } else grid.WalkPass();
    // The goal holds the walk up even when it is also the destination. There leaveGoal makes the
    // call to stopOrGoOn after the pause.
    if (this.curGrid !== goal) return this.stopOrGoOn();
    this.desAnim.ShowAnim(true, grid.iconPath);
    this.timer.after(goalTime, this, this.leaveGoal);
  }

  private leaveGoal() {
    this.desAnim.ShowAnim(false);
    this.stopOrGoOn();
  }

  private stopOrGoOn() {
    if (this.curGrid !== this.destination) return this.RoleWalkToNext();
    this.grids[this.curGrid].WalkEnd();
    const walk = activities().travelWalkToc;
    // Awards picked up on the way come first, then those of the final raft. Either list may be
    // missing, and with both empty no tip appears.
    const awards = [...(walk?.pass_awards ?? []), ...(walk?.awards ?? [])];
    if (awards.length) player().ShowAwardsTip(awards);
  }

  private ReShowAllItem() {
    // A raft without a configuration row has nothing to show and stays bare.
    for (const grid of this.grids) grid.img.visible = !!grid.cfg;
  }

  private RoleSkAni(actName: 'idle' | 'walk') {
    // The animation's name ends in the head id of the role's hero, so the skeleton must have both
    // idle and walk under that id.
    this.figure.play(`${actName}_${growth().getHeadByHeroId(Global.role_base.hero_id)}`);
  }
}
