/*
 * Turns the state of the current monster or order into what the production screen shows: health,
 * time left, power, scenery and the panels of limited-time orders. Event handlers read the order
 * manager afresh and write to nodes that belong to the screen. A change of monster redraws nearly
 * everything, while health and power have lighter handlers of their own. Two clocks meet here,
 * server seconds and frame milliseconds, and end times are converted before they are compared with
 * the frame clock.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { clock } from '../../../engine';
import { FightScoreSlider } from '../../CardFight/CommonUse/FightScoreSlider';
import { Global } from '../../Common/Global';
import { MathUtil } from '../../Common/MathUtil';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { sounds } from '../../Sound/SoundManager';
import { isLimitOrder, LimitOrderState } from '../enums';
import type { MonsterInfo } from '../MonsterInfo';
import { orders } from '../OrderManager';
import { numbers } from '../settings';
import { LoopingFx } from './LoopingFx';
import type { PanelOrderProduct } from './PanelOrderProduct';

/** In the order of the row of `Common` that says which pictures each has. */
enum SceneType {
  Default = 1,
  MainOrder = 2,
  BossOrder = 3,
  DailyOrder = 4,
}

const scenePictures = 92;
/** By the type of an order, from 1 on. */
const sceneOfOrder = [SceneType.MainOrder, SceneType.DailyOrder, SceneType.BossOrder];
/** The daily orders and the breakthroughs. */
const timedTypes = [2, 3];
const timeEffect = 192;
const inspireEffect = 213;

/** How many seconds a fight has, and the second of the server at which they are over. */
type TimeLimit = [length: number, end: number];

/**
 * 2500 milliseconds ahead gives 2, and a moment that is past gives zero or less.
 */
const secondsUntil = (frameTime: number) => Math.trunc((frameTime - clock.now) / 1000);

/** What the production screen shows of the running fight. */
export class FightStatus {
  private readonly _sliderHp: FightScoreSlider;
  private readonly _sliderOrderLeftTime: FightScoreSlider;
  private readonly _animLeftTime: LoopingFx;
  private readonly _animInspire: LoopingFx;
  /**
   * One number for each scene type, so type 1 is found at index 0.
   */
  private readonly _orderSceneTypes = numbers(scenePictures);
  /** Whether the pictures are an order's; null while they are the layout's. */
  private _preAtkOrder: boolean | null = null;
  /** On the frame clock. */
  private _showOrderEndTime = 0;

  constructor(private readonly screen: PanelOrderProduct) {
    this._sliderHp = new FightScoreSlider(screen.SliderHp, 'ProgressFront', 324, 21);
    this._sliderOrderLeftTime = new FightScoreSlider(screen.SliderOrderLeftTimer, 'ProgressFront', 323, 17);
    this._animLeftTime = new LoopingFx(timeEffect, screen._nodeFx, { x: 186, y: 355 });
    this._animInspire = new LoopingFx(inspireEffect, screen.BtnInspire, { x: -50, y: -54 });
  }

  /** Stops what runs, until a monster is shown again. */
  rest() {
    // Null hides the row of the timer and takes its update off the screen's timer.
    this.ShowOrderLeftTime(null);
    this.ShowLeftTimerFx(false);
    this.ShowInspireAnim(false);
    this.screen._limitOrderTimerUI.stopTimer();
    this.screen._panel_Timer.StartTimer(-1);
  }

  /**
   * Draws all that depends on who is being fought. An idle monster brings the stage and
   * proficiency display, an order the stop button, and a limited-time order the inspire button in
   * its place. Without a monster the screen stays as it was.
   */
  EventOrderMonsterInfoUpdateCB() {
    const { screen } = this;
    const monster = orders().MonsterData;
    if (!monster) return;
    const { IsMonster, OrderImgPath } = monster;
    const isLimited = !!limitOrderId();
    screen._cardRoleView.ShowProficiencyUI(IsMonster);
    if (IsMonster) screen._cardRoleView.showStage(monster);
    else screen._cardRoleView.hideStage();
    this.showPower();
    screen.BtnStopOrder.visible = !IsMonster && !isLimited;
    screen.BtnInspire.visible = isLimited;
    this.ShowInspireAnim(isLimited && orders().CanOrderInspire(monster.pdOrder.id));
    if (isLimited) this.UpdateLimitOrderUI();
    else screen._limitOrderTimerUI.visible = false;
    this.changeScene(monster);
    if (OrderImgPath) loadPicture(screen.ImageOrderIcon, OrderImgPath);
    screen.TextOrderName.text = monster.Cfg?.name ?? '';
    // Only the maximum is set here; the present health comes with EventOrderMonsterHpUpdateCB.
    this._sliderHp.MaxNum = monster.MaxHp;
    this.ShowOrderLeftTime(timeLimitOf(monster));
    this.ShowLeftTimerFx(monster.IsMonsterBoss);
    screen._sceneAnimView.ShowArmSk(!IsMonster);
    screen._efficiencyUI.UpdateEfficiencyUI();
  }

  EventOrderMonsterHpUpdateCB() {
    const monster = orders().MonsterData;
    if (!monster) return;
    const { GetMoneyFormatZh } = GameStringUtil;
    this._sliderHp.Num = monster.Hp;
    this.screen.TextSliderHp.text = `${GetMoneyFormatZh(monster.Hp)}/${GetMoneyFormatZh(monster.MaxHp)}`;
  }

  EventCapacityUpdateCB() {
    // While the proficiency text is visible the whole display is drawn again, otherwise only the
    // power.
    if (this.screen._cardRoleView.TextProficiency.visible) this.EventOrderMonsterInfoUpdateCB();
    this.showPower();
  }

  private showPower() {
    const { MonsterData: monster, facCapacity } = orders();
    const list = this.screen._cardRoleView;
    list.TxtTotleExecPower = String(facCapacity);
    // The number above is written in every case, but the red point is touched only for idle
    // monsters that are no bosses.
    if (!monster?.IsMonster || monster.IsMonsterBoss) return;
    // The point lights up as soon as the capacity reaches the recommended one, equality included.
    // A monster without a row gets none.
    list.ShowStageUpRedPoint(!!monster.Cfg && facCapacity >= monster.Cfg.recommendExec);
  }

  // Time left

  private ShowOrderLeftTime(limit: TimeLimit | null) {
    const { screen } = this;
    const row = [screen.TextOrderLeftTimer, screen.ImgLeftTimeBg, screen.SliderOrderLeftTimer, screen.LeftTimeTip];
    for (const node of row) node.visible = !!limit;
    if (!limit) return screen.timer.stop(this, this.UpdateOrderLeftTime);
    const [length, end] = limit;
    this._sliderOrderLeftTime.MaxNum = length * 1000;
    // Moves the end from server seconds to the frame clock. With the clock at 50000, the server at
    // 990 and an end of 1000, it is 60000.
    this._showOrderEndTime = clock.now + (end - Global.GetServerTime()) * 1000;
    screen.timer.everyFrames(2, this, this.UpdateOrderLeftTime);
    // Drawn at once, or the nodes would show old values until the timer first fires.
    this.UpdateOrderLeftTime();
  }

  private UpdateOrderLeftTime() {
    // Never below zero, so an order that has run out shows an empty bar and stops the timer below.
    const left = Math.max(0, this._showOrderEndTime - clock.now);
    this._sliderOrderLeftTime.Num = left;
    this.screen.TextOrderLeftTimer.text = MathUtil.AccurateDecimalStr(left * 0.001, 1);
    if (!left) this.screen.timer.stop(this, this.UpdateOrderLeftTime);
  }

  private ShowLeftTimerFx(isShow: boolean) {
    this._animLeftTime.show(isShow);
  }

  // Scenes

  /** Idle monsters in a row keep their pictures and their music. */
  private changeScene({ IsMonster, pdOrder }: MonsterInfo) {
    // False means that the last scene was an idle one. Null, before the first scene, lets an idle
    // monster through, so the layout's pictures are replaced.
    if (!orders().CanChangeOrderSceneImg() || (IsMonster && this._preAtkOrder === false)) return;
    this._preAtkOrder = !IsMonster;
    // Order types count from 1: type 2 takes the second entry, the daily scene. A type outside the
    // list leaves the pictures as they are.
    const type = IsMonster ? SceneType.Default : sceneOfOrder[pdOrder.type - 1];
    if (!type) return;
    this.ChangeSceneImg(type);
    sounds().reviveMainMusic();
  }

  ChangeSceneImg(sceneType = SceneType.Default) {
    const { _bgCloudCtrl: clouds, _sceneAnimView: scene, Bg } = this.screen;
    // A scene type without a number in the settings falls back to set 1.
    const set = this._orderSceneTypes[sceneType - 1] ?? 1;
    const picture = (name: string, ending = '.png', n = set) => `res/Image/Order/${name}0${n}${ending}`;
    // Only sets above 3 have a sky of their own. Set 5 loads beijing05c.jpg, while sets 1 to 3
    // share beijing01c.jpg.
    clouds.CloudImg = picture('beijing', 'c.jpg', set > 3 ? set : 1);
    // Gets the number of the set and not that of the sky picture, so set 2 still brings the clouds
    // closer.
    clouds.ChangeSceneCloudType(set);
    loadPicture(Bg, picture('beijing', 'a.png'));
    scene.SetSceneImg(picture('beijing', 'b.png'), picture('kongzhitai'), picture('pingtai'), picture('shengjiang'));
  }

  // Limited-time orders

  UpdateLimitOrderUI() {
    const id = limitOrderId();
    if (!id) return;
    const { _limitOrderTimerUI: panel, _panel_Timer: countdown } = this.screen;
    const { limitOrderState, LimitOrderEndTimer } = orders();
    // The countdown and the panel take turns: one state starts the countdown and hides the panel,
    // the other does the reverse. Any other state changes neither.
    if (limitOrderState === LimitOrderState.Countdown) {
      countdown.StartTimer(secondsUntil(LimitOrderEndTimer));
      panel.visible = false;
      // The panel listens to the bus between onShow and onHide, so these are called by hand along
      // with the change of visibility.
      panel.onHide();
    } else if (limitOrderState === LimitOrderState.Fighting) {
      panel.visible = true;
      panel.onShow();
      const record = orders().GetP_OrderById(id);
      // The end of production is in server time and has to be moved to the frame clock before the
      // seconds are counted.
      if (record) panel.StartTimer(secondsUntil(Global.ServerTimeToFrameTime(record.prod_etime)));
      countdown.StartTimer(-1);
    }
  }

  EventLimitOrderAward() {
    this.screen._limitOrderTimerUI.UpdateShowInfo();
  }

  EventInspireChange(orderID: number) {
    // News about an order that is not being fought is ignored.
    if (orderID === limitOrderId()) this.ShowInspireAnim(orders().CanOrderInspire(orderID));
  }

  private ShowInspireAnim(isShow: boolean) {
    this._animInspire.show(isShow);
  }
}

/** Of the order that is being fought, if it is a limited-time one. */
export function limitOrderId() {
  const monster = orders().MonsterData;
  // Null for no monster, for an idle one and for an ordinary order, so callers need a single
  // check.
  return monster && !monster.IsMonster && isLimitOrder(monster.pdOrder.id) ? monster.pdOrder.id : null;
}

function timeLimitOf({ IsMonsterBoss, Cfg, pdOrder: { id, type, expire } }: MonsterInfo): TimeLimit | null {
  // A boss takes its length from its row and its end from the order data. Without a row the length
  // is 0.
  if (IsMonsterBoss) return [Cfg?.time_limit ?? 0, expire];
  // Limited-time orders are left out although their type may match, since LimitOrderTimerUI counts
  // their time.
  const record = timedTypes.includes(type) && !isLimitOrder(id) ? orders().GetP_OrderById(id) : null;
  // A start of 100 and an end of 160 give 60 seconds that end at 160. Without a record there is no
  // limit, and the timer stays hidden.
  return record && [record.prod_etime - record.prod_stime, record.prod_etime];
}
