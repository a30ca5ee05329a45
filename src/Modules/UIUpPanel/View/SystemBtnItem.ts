/*
 * Wraps one node of the layout so that it can stand for changing rows of `MainUI`:
 * `SetToMainUIBtn` gives it the type, picture and effect of a row. A click is announced with that
 * type, and the manager passes it on to open the feature. Once a second `loop` writes the button's
 * text, and asks the HUD to fill its columns again when a feature closes. Parts that a layout may
 * lack are null, and the methods pass over them.
 */
import { tell } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Box, Button, Label, Picture, Sprite } from '../../../engine';
import { Sequence, set } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import { AskIcon } from '../../Ask/AskIcon';
import { asks } from '../../Ask/AskManager';
import { contest } from '../../BusyCompetition/BusyCompetitionManager';
import { icons } from '../../Common/links/icons';
import { config } from '../../Config/ConfigManager';
import type { MainUI } from '../../Config/Tables';
import { room } from '../../WebCast/WebCastManager';
import { UIUpperPanelManager, upperPanel } from '../UIUpperPanelManager';

const red = '#ff0000';
const green = '#00ff00';

interface OpeningHours {
  openState(): AskIcon;
  getBtnTime(): string | null;
}

/** The features with opening hours, which tell the time left. */
const timed: Record<string, () => OpeningHours> = {
  // Functions, so that a manager is asked for at the tick and not when the module loads.
  [icons.Icon_Ask]: () => asks(),
  [icons.Icon_FirePower]: () => room(),
};

/** A button of the HUD, around its node. */
export class SystemBtnItem {
  readonly btn: Button;
  readonly popImg: Picture | null;
  readonly effctCon: Box | null;
  effect: Animator | null = null;
  private _imageRedPoint: Sprite;
  private _textBtnLabel: Label | null;
  private timePlate: Sprite | null;
  /**
   * Stays null on a button that never gets a row, such as the one to the city; its id is then -1.
   */
  private _mainUiCfg: MainUI | null = null;
  private _btnType = '';
  /** Of a feature with opening hours, a second ago. */
  private lastState?: AskIcon;
  /** The icon grows and shrinks while something waits there. */
  private breath: Sequence;

  constructor(
    private _rootNode: Box,
    btnType = '',
  ) {
    this.btn = _rootNode.findChild('iconBtn');
    this._imageRedPoint = _rootNode.findChild('imgRedPoint');
    this.popImg = _rootNode.childIfAny('popImg');
    this._textBtnLabel = _rootNode.childIfAny('labName');
    this.timePlate = _rootNode.childIfAny('timePlate');
    this.effctCon = _rootNode.childIfAny('effctCon');
    const background = _rootNode.childIfAny('iconBg');
    if (background) background.visible = false;
    _rootNode.visible = true;
    this.BtnType = btnType;
    this.btn.on('click', this, this.onClick);
    this.popImg?.on('click', this, this.onClick);
    this.breath = new Sequence()
      .to(this.btn, { scaleX: 1.08, scaleY: 1.08 }, 800, 'sineInOut')
      .to(this.btn, { scaleX: 1, scaleY: 1 }, 800, 'sineInOut');
    _rootNode.timer.every(1000, this, this.loop);
  }

  get rootNode() {
    return this._rootNode;
  }

  get BtnType() {
    return this._btnType;
  }
  set BtnType(type: string) {
    this._btnType = type;
    // The tutorial looks for it by this name.
    if (type === icons.Icon_Order) this._rootNode.name = type;
  }

  /**
   * The bubble goes even if the row is the same. Picture and effect are then kept, so filling the
   * columns again doesn't load them anew.
   */
  SetToMainUIBtn(row: MainUI) {
    if (this.popImg) this.popImg.visible = false;
    if (row === this._mainUiCfg) return;
    this._mainUiCfg = row;
    this.BtnType = row.OnlyName;
    this.BtnIcon = row.Icon;
    this.showEffect(row.effect);
  }

  GetFuncBtnId() {
    return this._mainUiCfg?.id ?? -1;
  }

  set BtnIcon(path: string) {
    loadPicture(this.btn, path);
  }

  /**
   * Takes the bubble away either way, so `ShowPopImgView` must come after this.
   */
  Show(visible: boolean) {
    this._rootNode.visible = visible;
    if (this.popImg) this.popImg.visible = false;
  }

  IsShow() {
    return this._rootNode.visible;
  }

  Pos(x = this._rootNode.x, y = this._rootNode.y) {
    if (x === this._rootNode.x && y === this._rootNode.y) return;
    set(this._rootNode, { x, y });
  }

  /**
   * Without the early return each check would start the breath anew. Stopping may leave the icon
   * at, say, 1.05, hence the reset to 1.
   */
  ShowRedPoint(visible: boolean) {
    if (visible === this._imageRedPoint.visible) return;
    this._imageRedPoint.visible = visible;
    this.breath.stop();
    this.btn.scaleX = this.btn.scaleY = 1;
    if (visible) this.breath.play(true);
  }

  ShowPopImgView(PopupRes: string) {
    if (!this.popImg) return;
    this.popImg.visible = true;
    loadPicture(this.popImg, PopupRes);
  }

  /**
   * Null or an empty text hides the plate and leaves a blank in the label.
   */
  set TextBtnLabel(text: string | null) {
    if (this._textBtnLabel) this._textBtnLabel.text = text || ' ';
    if (this.timePlate) this.timePlate.visible = !!text;
  }

  /**
   * Turning it on leaves the plate to `TextBtnLabel`, which shows it when there is a text.
   */
  ShowTextBtnLabel(visible: boolean) {
    if (this._textBtnLabel) this._textBtnLabel.visible = visible;
    if (this.timePlate && !visible) this.timePlate.visible = false;
  }

  /**
   * An effect already there changes its action instead of being made again; id 0 disposes of it.
   */
  private showEffect(id: number) {
    if (!id || !this.effctCon) {
      this.effect?.onDispose();
      this.effect = null;
    } else if (this.effect) this.effect.showActionById(id);
    else this.effect = this.effctCon.addChild(Animator.showEffectById(id, true, null, false));
  }

  private onClick() {
    tell(UIUpperPanelManager.Event_SystemBtnClick, this.BtnType);
    if (!this.popImg?.visible) return;
    const hud = upperPanel();
    const bubble = config().GetConfigByIdAync('MainUI', hud.lastShowPopId);
    // The click ends the bubble only if the row it was shown for belongs to this button.
    if (bubble?.OnlyName !== this.BtnType) return;
    hud.lastShowPopId = -1;
    this.popImg.visible = false;
  }

  /** Every second. */
  private loop() {
    const feature = timed[this.BtnType];
    const isContest = this.BtnType === icons.Icon_BusyCompetition;
    // Other buttons, and hidden ones, have their text and plate put out at each tick.
    const isTold = this.IsShow() && (!!feature || isContest);
    this.ShowTextBtnLabel(isTold);
    if (!isTold) return;
    if (isContest) {
      this.TextBtnLabel = contest().GetMainBtnTxt();
      return;
    }
    const hours = feature();
    const state = hours.openState();
    this.TextBtnLabel = hours.getBtnTime();
    if (this._textBtnLabel) this._textBtnLabel.color = state === AskIcon.ready ? red : green;
    // Holds for one tick at the change: ready then close fills the columns again, close then close
    // doesn't. On the first tick `lastState` is undefined, so a feature found closed counts too.
    const hasJustClosed = state === AskIcon.close && this.lastState !== state;
    this.lastState = state;
    if (hasJustClosed) upperPanel().UpdateSystemBtnShow();
  }
}
