/*
 * Fills and sorts the list of employees, switches the panel between closed, usual and maximised,
 * and shows how far the idle monster's stage has come. Sizes go through ChangeCardListUIType,
 * which notes the wish in the order manager and then moves panel and screen together. The stage
 * goes through showStage, which fills the bar and, once the count is reached, lets
 * UpdateMonsterBossState choose between the button and a notice about the level. What OnShow
 * subscribes to ends in OnHide, whereas EventStartStageUp is heard from construction until
 * OnDestroy.
 */
import { bus, eventKey, getInstance, tell } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { type Button, type Label, type List, type Picture, type Sprite, Tween } from '../../../engine';
import { CardManager } from '../../Card/CardManager';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';
import { Global } from '../../Common/Global';
import { CustomListBase } from '../../Common/lists/CustomListBase';
import { commonValue } from '../../Config/commonValue';
import { EquipmentManager } from '../../Equipment/EquipmentManager';
import { EnumDepartType } from '../../JobAppointment/enums';
import { company } from '../../JobAppointment/JobAppointManager';
import { Tips } from '../../TipAlert/Tips';
import { EnumCardListUIState } from '../enums';
import { EventRoleListUpdate, EventStartStageUp } from '../events';
import type { MonsterInfo } from '../MonsterInfo';
import { OrderManager, orders } from '../OrderManager';
import { CheckBtn } from './CheckBtn';
import { canRise, type EmployeeRow, hasTenLevels, ListCardRoleItem } from './ListCardRoleItem';
import { LoopingFx } from './LoopingFx';
import { MsgUI_StageUp } from './MsgUI_StageUp';
import { PanelOrderProduct } from './PanelOrderProduct';
import { PopViewAutoClickInfo } from './PopViewAutoClickInfo';
import { SliderWithGrid } from './SliderWithGrid';

const { None, Closed, Normal, Max } = EnumCardListUIState;

/** What the panel shows about the next stage. */
enum StageSign {
  Proficiency = 1,
  Button = 2,
  LevelLimit = 3,
}

const maximised = { y: 333, list: 739, background: 860 };
/** The row of `Common` with the level from which stages are taken automatically. */
const autoStageUpFrom = 170;
const barEffect = 186;

/** Those without a post come last. */
const rankOf = (department: EnumDepartType) => (department > 0 ? department : Number.MAX_SAFE_INTEGER);

/** A button on the corner of the panel. */
class CardListBtn extends CommonViewObj {
  readonly imgIcon: Picture = this.RootNode.findChild('Img');
  readonly imgRedPoint: Picture = this.RootNode.findChild('ImgRedPoint');

  constructor(button: Button, btnPath: string, iconPath: string) {
    super(button);
    button.skin = btnPath;
    this.imgIcon.skin = iconPath;
  }
}

/** The production screen's panel of employees, in its three sizes, and the way to the next stage. */
export class OrderCardRoleView extends CommonViewObj {
  static readonly EventCardUISizeChange = eventKey<[isBig: boolean]>('OrderCardRoleView.EventCardUISizeChange');
  static readonly EventRoleListUpdate = EventRoleListUpdate;
  static readonly EventStartStageUp = EventStartStageUp;

  BtnStopStageUp: Sprite | null = null;
  readonly TextProficiency: Label = this.part('TextProficiency');
  private readonly list = new CustomListBase(this.part<List>('ListRole'), ListCardRoleItem, false, '');
  private readonly sizeButton = new CardListBtn(this.part('Btn1'), 'Common/btn_ss2.png', 'Common/icon_ss.png');
  private readonly closeButton = new CardListBtn(this.part('Btn2'), 'Common/btn_ss.png', 'Common/icon_gb.png');
  private readonly bar = new SliderWithGrid(this.part('SliderProficiency'), 'ProgressFront', 266, 11);
  /**
   * Reads the position of the bar, so this field must stay below it: initialisers run from top to
   * bottom.
   */
  private readonly barFx = new LoopingFx(barEffect, this.part('NodeFx'), {
    x: this.bar.RootNode.x - 25,
    y: this.bar.RootNode.y - 71,
    scaleX: 0.93,
  });
  /**
   * Lies outside the panel's own root, so the root must already hang in the screen when this
   * object is made.
   */
  private readonly stageUpButton: Sprite = this.RootNode.parent.findChild('SceneAnimNode/BtnStageUp');
  private autoBox: CheckBtn | null = null;
  /** The panel at its usual size; `y` follows the layout step of the screen. */
  private readonly usual = { y: 865, list: 209, background: 436 };
  private state: EnumCardListUIState | null = None;
  /**
   * Tells SetMinUIRootPosY whether it may move the root, and explainEmptiness whether a notice is
   * due.
   */
  private isBig = false;

  constructor(rootNode: Sprite) {
    super(rootNode);
    this.stageUpButton.on('click', this, this.OnClickStageUpCB);
    this.closeButton.RootNode.on('click', this, this.OnBtnViewCloseCB);
    this.sizeButton.RootNode.on('click', this, this.OnClickChangeSizeCB);
    bus().on(EventStartStageUp, this, this.EventStartStageUpCB);
  }

  OnShow() {
    bus().on(CardManager.EventCardUpdate, this, this.EventCardUpdateCB);
    bus().on(EventRoleListUpdate, this, this.UpdateCardUI);
    bus().on(OrderManager.EventAutoStageUpChange, this, this.EventAutoStageUpChange);
    bus().on(EquipmentManager.EventRoleLvChange, this, this.EventRoleLvChangeCB);
    this.RootNode.timer.every(2000, this, this.ThreeSecondTimeLoopCB);
    // Run once by hand, since the timer's first tick is two seconds away.
    this.ThreeSecondTimeLoopCB();
    this.EventAutoStageUpChange();
  }

  OnHide() {
    this.RootNode.timer.stopAll(this);
    this.ShowProficiencyFx(false);
    bus().off(CardManager.EventCardUpdate, this, this.EventCardUpdateCB);
    bus().off(EventRoleListUpdate, this, this.UpdateCardUI);
    bus().off(OrderManager.EventAutoStageUpChange, this, this.EventAutoStageUpChange);
    bus().off(EquipmentManager.EventRoleLvChange, this, this.EventRoleLvChangeCB);
  }

  OnDestroy() {
    // OnHide may already have run by now, so whatever it does must bear a second call.
    this.OnHide();
    bus().off(EventStartStageUp, this, this.EventStartStageUpCB);
  }

  // Rows

  /** By department, and within one the newest first. */
  UpdateCardUI() {
    const jobs = company();
    // The sort works on the array that map has just made, so the manager's sortCardIds keeps its
    // own order. Each later key decides only when the one before gives 0: of two cards in
    // department 2 with times 100 and 200, the one with 200 comes first, and with equal times the
    // higher id does.
    this.list.ListArray = orders()
      .sortCardIds.map(
        ({ cardID, getTime }): EmployeeRow => [
          cardID,
          getTime,
          jobs.GetCardPostData(cardID)?.DepartType ?? EnumDepartType.None,
        ],
      )
      .sort(([idA, timeA, a], [idB, timeB, b]) => rankOf(a) - rankOf(b) || timeB - timeA || idB - idA);
  }

  EventCardUpdateCB(cardID: number) {
    const rows: EmployeeRow[] = this.list.ListArray;
    const index = rows.findIndex(([id]) => id === cardID);
    // The same tuple is put back, which redraws the row without moving it. A changed department
    // reaches the order of the rows only through UpdateCardUI.
    if (index >= 0) this.list.List.changeItem(index, rows[index]);
    orders().UpdateCardDataById(cardID);
  }

  ShowCardList(isShow: boolean) {
    this.list.Show(isShow);
    this.explainEmptiness();
  }

  CardListScrollTo(index: number) {
    this.list.List.scrollTo(index);
  }

  /** Every two seconds. */
  ThreeSecondTimeLoopCB() {
    for (const { value: item } of this.list.ItemDict.getEntrys()) {
      item.ShowBtnLv10(hasTenLevels());
      item.UpdateCardRedPoint();
    }
    // Looks through the whole card list, not just the rows that have a cell, so the point also
    // speaks for employees scrolled out of sight.
    const cards = getInstance(CardManager).GetCardList();
    this.sizeButton.imgRedPoint.visible = cards.some(({ id }) => canRise(id));
  }

  set TxtTotleExecPower(text: string) {
    this.part('TextExecPower').text = text;
  }

  // Sizes

  OnClickChangeSizeCB() {
    // From the closed or the maximised size the button leads to the usual one, and from anything
    // else to the maximised one.
    this.ChangeCardListUIType(this.state === Closed || this.state === Max ? Normal : Max);
  }

  OnBtnViewCloseCB() {
    this.ChangeCardListUIType(Closed);
  }

  /** If the production screen isn't the current view and isn't given, the size is only noted for later. */
  ChangeCardListUIType(state: EnumCardListUIState | null, screen = views().getCurrentView()) {
    orders().orderCardUIState = state;
    // Leaves this.state as it was when the screen isn't there, so a later call with the same state
    // still takes effect.
    if (state === this.state || !(screen instanceof PanelOrderProduct)) return;
    // Comes before the screen's own move, because it sets isBig, on which SetMinUIRootPosY
    // depends.
    if (state) this.ChangeViewSize(state === Max);
    if (state === Closed) screen.ChangeViewToStep(0, false);
    else if (state) screen.UpdateUIStepPosByLv(true);
    this.state = state;
  }

  ChangeViewSize(isBig: boolean) {
    const { y, list, background } = isBig ? maximised : this.usual;
    // A slide still under way would go on writing y over the value set next.
    Tween.stopAll(this.RootNode);
    this.RootNode.y = y;
    this.part('ImgBg').height = background;
    this.list.List.height = list;
    this.list.ClearItemDict();
    this.list.List.refresh();
    this.isBig = isBig;
    this.sizeButton.imgIcon.scaleY = isBig ? -1 : 1;
    this.explainEmptiness();
    tell(OrderCardRoleView.EventCardUISizeChange, [isBig]);
  }

  SetMinUIRootPosY(y: number, time = 0) {
    // While the panel is maximised the new place is just kept: with y 900 the root stays at 333,
    // and ChangeViewSize puts it at 900 on the way back.
    this.usual.y = y;
    if (!this.isBig) slide(this.RootNode, y, time);
  }

  ChangeViewBtnShowState(state: 0 | 1) {
    this.closeButton.Show(state > 0);
  }

  private explainEmptiness() {
    // Depends on the size and on whether the list shows, so both ChangeViewSize and ShowCardList
    // have to call this.
    this.part('NoRows').visible = this.isBig && !this.list.List.visible;
  }

  // The next stage

  /** How far the stage of an idle monster has come. */
  showStage({ pdOrder: { nth }, Cfg, IsMonsterBoss }: MonsterInfo) {
    // Here nth is the running order, so nth - 1 are done. With up_nth 10, nth 4 gives "3/10" and a
    // bar at 3, and nth 11 gives "10/10" and a full bar. A negative up_nth marks the last stage:
    // it has no text, and its bar is full.
    const needed = Cfg?.up_nth ?? 0;
    const isMastered = nth > needed;
    this.TxtProficiency = needed < 0 ? '' : `${Math.min(nth - 1, needed)}/${needed}`;
    // Set before ProficiencyNum, which reads MaxNum back for a full bar. The lower limit of 1
    // keeps the bar's maximum above zero when needed is 0 or negative.
    this.ProficiencyMax = Math.max(1, needed);
    this.ProficiencyNum = isMastered ? this.bar.MaxNum : nth - 1;
    // The plain count is the starting point. UpdateMonsterBossState may put the button or the
    // level notice in its place, and where it returns early the count stays.
    this.RightUpUIShow(StageSign.Proficiency);
    if (isMastered) this.UpdateMonsterBossState();
    this.ShowProficiencyFx(isMastered && needed > 0 && !IsMonsterBoss);
  }

  /** An order has taken the idle monster's place. */
  hideStage() {
    this.ShowProficiencyFx(false);
    // Goes through the setter, so the box for automatic stages disappears along with the button.
    this.BtnStageUpShow = this.part('TextState').visible = false;
    if (this.BtnStopStageUp) this.BtnStopStageUp.visible = false;
  }

  UpdateMonsterBossState() {
    // Takes the manager's monster, not the one given to showStage, so the manager must be up to
    // date before showStage is called.
    const monster = orders().MonsterData;
    if (!monster?.Cfg || !monster.IsMonster || monster.IsMonsterBoss) return;
    const { up_nth = 0, upConds } = monster.Cfg;
    if (monster.pdOrder.nth < up_nth) return;
    const level = upConds?.roleLv ?? 0;
    this.part('TextState').text = `需求主角\n达到${level}级`;
    // The required level itself is enough: 30 needed at level 30 shows the button, at 29 the
    // notice. Without a condition the level is 0.
    this.RightUpUIShow(level > Global.level ? StageSign.LevelLimit : StageSign.Button);
    // Must follow RightUpUIShow, which has just switched the button on for a stage that has no
    // successor.
    if (up_nth < 0) this.BtnStageUpShow = false;
  }

  RightUpUIShow(sign: StageSign) {
    this.BtnStageUpShow = sign === StageSign.Button;
    this.TextProficiency.visible = this.part('ImgProficiencyBg').visible = sign === StageSign.Proficiency;
    this.part('TextState').visible = sign === StageSign.LevelLimit;
  }

  set BtnStageUpShow(isShow: boolean) {
    this.stageUpButton.visible = isShow;
    // The box for automatic stages shows only beside a visible button, so each change of the
    // button has to judge it again.
    this.EventRoleLvChangeCB();
  }

  ShowStageUpRedPoint(isShow: boolean) {
    this.stageUpButton.findChild('ImgRedPoint').visible = isShow;
  }

  OnClickStageUpCB() {
    const monster = orders().MonsterData;
    // Checks the button too, as this method can also be called without a click on it. The open
    // dialog blocks a second one.
    if (!this.stageUpButton.visible || MsgUI_StageUp.StageUpView || !monster) return;
    if ((monster.Cfg?.up_nth ?? 0) < 0) Tips.ShowTip('已满阶, 不能再进阶了');
    else views().showMessageUI(MsgUI_StageUp, [monster.MonsterID]);
  }

  EventStartStageUpCB() {
    this.BtnStageUpShow = false;
  }

  OnClickStopStageUpCB() {
    orders().SendMonsterBossTimeout(false);
  }

  /** For when a boss fight can be stopped: no request does that yet. */
  StageUBtnShowOnceCB() {
    if (this.BtnStopStageUp && orders().MonsterData?.IsMonsterBoss) this.BtnStopStageUp.visible = true;
  }

  InitAutoStageUpBtn(node: Sprite) {
    this.autoBox = new CheckBtn(node);
    // Drops the click handlers that are on the node by now, so that a click goes through
    // OnClickAutoStageUpBtn alone.
    node.offAll('click').on('click', this, this.OnClickAutoStageUpBtn);
  }

  get IsAutoStageUp() {
    return this.autoBox?.isSelect ?? false;
  }

  OnClickAutoStageUpBtn() {
    // Flips what the box displays and stores it in the manager. The box itself changes when the
    // event arrives at EventAutoStageUpChange, so the manager's flag stays the one source.
    orders().autoStageUp = !this.IsAutoStageUp;
    tell(OrderManager.EventAutoStageUpChange);
  }

  EventAutoStageUpChange() {
    this.autoBox?.ChangeSelect(orders().autoStageUp);
  }

  EventRoleLvChangeCB() {
    this.autoBox?.Show(this.stageUpButton.visible && Global.level >= Number(commonValue(autoStageUpFrom)));
  }

  OnClickAutoInfo() {
    views().popView(PopViewAutoClickInfo);
  }

  // Proficiency

  set TxtProficiency(text: string) {
    this.TextProficiency.text = text;
  }

  set ProficiencyNum(kills: number) {
    this.bar.Num = kills;
  }

  set ProficiencyMax(kills: number) {
    this.bar.MaxNum = kills;
  }

  set ProficiencyBlockCount(count: number) {
    this.bar.GridCount = count;
  }

  get SliderProficiencyPos() {
    return this.bar.GetSliderRightPos();
  }

  ShowProficiencyUI(isShow: boolean) {
    for (const name of ['TxtProficiencyWord', 'TextProficiency', 'ImgProficiencyBg']) this.part(name).visible = isShow;
    this.bar.Show(isShow);
    // Takes the place of the count and the bar, so exactly one of the two is visible.
    this.part('Rush').visible = !isShow;
  }

  ShowProficiencyFx(isShow: boolean) {
    this.barFx.show(isShow);
  }

  private part<T extends Sprite = Label>(name: string): T {
    return this.RootNode.findChild(name);
  }
}

/** Without a time at once; a move that is under way ends either way. */
export function slide(node: Sprite, y: number, time: number) {
  Tween.stopAll(node);
  if (time) Tween.to(node, { y }, time);
  else node.y = y;
}
