import { bus, StringUtil } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { call, clock, type Fn, pointer, SkeletonPlayer, set } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { config } from '../../Config/ConfigManager';
import type { mission } from '../../Config/Tables';
import { PanelRenownBtn } from '../../GrowSys/View/PanelRenownBtn';
import { mainUi } from '../../MainUI/MainUiManager';
import type { p_mission } from '../../Net/Proto';
import { EnumCardListUIState } from '../../Order/enums';
import { orders } from '../../Order/OrderManager';
import { PanelOrderProduct } from '../../Order/View/PanelOrderProduct';
import { Counting, MissionState } from '../enums';
import { missions } from '../MissionManager';
import { MainTaskView } from './MainTaskView';
import { MissionNew } from './MissionNew';

/** Between two taps, in ms. */
const pause = 700;
const leastWidth = 320;
const fontSize = 24;
/** Around the text. */
const margin = 50;
/** How wide the light around the bar is drawn. */
const effectWidth = 265;
/** The animations of the light. */
const running = 0;
const claimable = 1;
const renown = 5;

/** The bar that tells the main task, and leads there. A screen adds it as a node of its own. */
export class MainTaskBarView extends ui.MainUI.MainTaskBarUI {
  /** Something stands right beside the bar: a long text gets smaller instead of the bar longer. */
  isNarrow = false;
  private _init = false;
  private _curTime = 0;
  private _clickType = 1;
  private _clickBtnFunc: Fn | null = null;
  private renownBtn: PanelRenownBtn | null = null;
  private newEffect = new SkeletonPlayer();

  constructor() {
    super();
    this.onInit();
  }

  override onInit() {
    if (this._init) return;
    this._init = true;
    set(this.lab_mainTask, { fontSize, color: '#ffffff', wordWrap: false, mouseThrough: true });
    for (const part of [this.mainTaskBg, this.mainTaskBtn, this.mainTaskBtn2])
      part.on('click', this, this.OnClickMainTask);
    this.showSmall(false);
    this.Boxmain.addChild(this.newEffect);
    set(this.newEffect, { blendMode: 'lighter', scaleX: 1.2, scaleY: 1.2, x: this.mainTaskBg.x, y: 46 });
    this.newEffect.load('res/DragonBones/task/renwutubiao.sk', () => this.light());
  }

  override onShow() {
    bus().on(CommonEnum.EventKey_UpdtMainTask, this, this.UpdtMainTaskBar);
    this.UpdtMainTaskBar();
    this.renownBtn?.onShow();
  }

  override onHide() {
    bus().off(CommonEnum.EventKey_UpdtMainTask, this, this.UpdtMainTaskBar);
    this.newEffect.stop();
    this.renownBtn?.onHide();
  }

  override onDispose() {
    this.onHide();
    this.renownBtn = null;
  }

  set ClickType(type: number) {
    this._clickType = type;
  }

  SetClickBtnCB(callback: Fn) {
    this._clickBtnFunc = callback;
  }

  UpdtMainTaskBar() {
    const manager = missions();
    const task = manager.GetMainTask();
    const row = task && manager.GetMissionCfgById(task.id);
    if (!isCovered()) this.visible = true;
    // The rank above it stays: nothing else in the city leads to the promotion.
    this.Boxmain.visible = !!row;
    if (!row) return;
    const text = set(this.lab_mainTask, { fontSize, innerHTML: describe(task, row) });
    this.light();
    const fit = (leastWidth - margin) / text.contentWidth;
    if (this.isNarrow && fit < 1) text.fontSize = Math.floor(fontSize * fit);
    // As wide as the text needs.
    const width = Math.max(text.contentWidth + margin, leastWidth);
    this.mainTaskBg.width = width;
    this.newEffect.scaleX = width / effectWidth;
    this.mainTaskBtn.visible = manager.finishNew;
    this.mainTaskBtn2.visible = !manager.finishNew;
  }

  /** Calls for the awards when they wait. */
  private light() {
    const isDone = missions().GetMainTask()?.state === MissionState.done;
    this.newEffect.play(isDone ? claimable : running);
  }

  private OnClickMainTask() {
    if (clock.now - this._curTime < pause) return;
    this._curTime = clock.now;
    if (this._clickType >= 2 && this.mainTaskBtn.containsPoint(pointer.x, pointer.y)) call(this._clickBtnFunc);
    else missions().OnClickMainTaskIcon();
  }

  /** Adds the button of the player's rank once that is open, or brings it up to date. */
  showRenownBtn() {
    if (this.renownBtn) return this.renownBtn.onShow();
    const row = config().GetConfigByIdAync('MainUI', renown);
    if (!row || !mainUi().judgeIsOpen(row)) return;
    this.renownBtn = this.addChild(set(new PanelRenownBtn(0, -90), { name: 'renownBar' }));
  }

  showSmall(isSmall = true) {
    this.BoxSmall.visible = isSmall;
    this.Boxmain.visible = !isSmall;
  }

  showMain() {
    views().popView(MainTaskView);
  }

  showNew() {
    views().popView(MissionNew);
  }

  onStage() {
    if (missions().finishNew) this.showMain();
    else this.showNew();
  }
}

/** The list of employees lies over the bar. */
function isCovered(): boolean {
  const isProducing = views().curView instanceof PanelOrderProduct;
  return isProducing && orders().orderCardUIState === EnumCardListUIState.Max;
}

function describe({ state, cur, need }: p_mission, { name, specialPercent }: mission): string {
  const title = GameStringUtil.HtmlStrDecode(name);
  if (state === MissionState.done) return StringUtil.Str2ColorCode(`<#88ff4e>${title}(领奖)</>`);
  const isOver = state > MissionState.done;
  const progress = specialPercent === Counting.once ? `${isOver ? 1 : 0}/1` : `${cur}/${need}`;
  return StringUtil.Str2ColorCode(`<#faf751>${title}(${progress})</>`);
}
