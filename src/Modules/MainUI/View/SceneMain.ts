/*
 * Builds the scrolling city and keeps it in step with the player's progress. onInit sets up
 * scrolling, then makes a sign for each row of the table and skeletons where the row has effects,
 * all keyed by OnlyName. The scroll bar's value is shared state: its handler shifts the rear
 * layers and hides far skeletons, and the frame callback reads it to decide whether the billboard
 * needs its pictures. The billboard itself runs as a chain of timer and tween, started by onShow
 * and stopped by onHide. Taps end in onBuilding, which checks the lock before passing the name on.
 */
import { bus, Dictionary, ViewUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { type Box, files, Label, Picture, SkeletonPlayer, set, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { slots } from '../../Billboard/BillboardManager';
import { citySlots } from '../../Billboard/enums';
import { CommonEnum } from '../../Common/CommonEnum';
import { Sex, ShopType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { icons } from '../../Common/links/icons';
import { config } from '../../Config/ConfigManager';
import { commonValue } from '../../Config/commonValue';
import { globalRow } from '../../Config/globalRow';
import type { MainUI } from '../../Config/Tables';
import type { p_occupy_show } from '../../Net/Proto';
import { stages } from '../../PVE/PVEManager';
import { RolePrimpInfo } from '../../RoleInfo/View/RolePrimpInfo';
import { Tips } from '../../TipAlert/Tips';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { mainUi } from '../MainUiManager';
import { MainBgCloudCtrl } from './MainBgCloudCtrl';
import { PanelMainUI } from './PanelMainUI';
import { SceneBtn } from './SceneBtn';
import { StreetLife } from './StreetLife';

/** `Pos` of the buildings in the table `MainUI`. */
const cityPlace = 100;

/**
 * Measured inside the billboard's box, which is scaled by 0.45: a step of 431 is about 194 pixels
 * in the skeleton that carries it.
 */
const slotWidth = 431;
/** Further left the billboard is out of sight. */
const billboardFrom = 805;

const screenWidth = 720;
/** How far a finger can pull the street beyond its ends. */
const wayOut = 60;

const shipTop = 330;
const shipBottom = 360;

const houses = () => config().GetConfigListByIdAync('MainUI', cityPlace, 'Pos');

/** The picture of whoever holds a slot of the billboard. */
function figureOf(holder: p_occupy_show | null): string | null {
  // Null for a vacant slot, a holder without a name or a fashion that the table does not know.
  // Callers then fall back to the slot's own picture.
  const fashion = holder?.name && config().GetConfigByIdAync('fashion', holder.fashion);
  if (!fashion) return null;
  return `res/Image/Role/${holder.sex === Sex.man ? fashion.manFigure : fashion.girlFigure}.png`;
}

/** The city: a wide street of buildings, each the way to a feature. Those that are still closed stay dark. */
export class SceneMain extends ui.MainUI.Scene_MainUI {
  static instance: SceneMain | null = null;

  /** The figures of the houses load with the scene, so that they stand there from the first moment. */
  static override get UiRes() {
    // Each skeleton needs the picture beside it as well: a path ending in "walk.sk" adds the same
    // path ending in "walk.png". Rows without effects add nothing.
    const figures = houses().flatMap(({ effects }) => effects?.map(([path]) => path) ?? []);
    return [...super.UiRes, ...figures.flatMap(path => [path, path.replace(/sk$/, 'png')])];
  }

  buildingCfg: Record<string, MainUI> = {};
  btnArr = new Dictionary<SceneBtn>();
  skArr = new Dictionary<SkeletonPlayer[]>();
  /** How much slower than the street the layers behind it scroll, from 0 to 1. */
  midSpeedRate: number;
  bgSpeedRate: number;
  /** Pixels a frame; below 0 upwards. */
  shipMove = 0.3;

  /**
   * Every skeleton of the billboard house is kept here, while the layer with the slots hangs on
   * the first alone. billboardItem and billboardInfo run parallel to citySlots, so one index
   * serves all three.
   */
  billboardSk: SkeletonPlayer[] = [];
  billboardItem: RolePrimpInfo[] = [];
  billboardInfo: (p_occupy_show | null)[] = [];
  /** The slot in view. */
  billboardCount = 0;
  /** Milliseconds for each slot. */
  billboardShowTime: number;
  billboardBox: Box;
  billboardLayer: Box | null = null;
  billboardText: Label;

  private sky: MainBgCloudCtrl;
  private life: StreetLife;

  override onInit() {
    // The table counts in seconds; without the row, 5 becomes 5000 milliseconds.
    this.billboardShowTime = (globalRow(514)?.global_number ?? 5) * 1000;
    this.btnItem.visible = false;
    this.bgSK.blendMode = 'lighter';
    this.initScroll();
    this.initBuildings();
    SceneMain.instance = this;
    loadPicture(this.sunImg, 'res/Image/MainUI/qt_yangguang_00001.png');
    this.sunImg.visible = false;
    bus().on(CommonEnum.EventShopInfoUpdate, this, this.onShopInfo);
    bus().on(CommonEnum.EventKey_BillboardFirstOccupyList, this, this.updatePrimpInfo);
    this.sky = new MainBgCloudCtrl(this.clouds);
    this.life = new StreetLife(this.street, this.scrollView.hScrollBar);
    this.living.play(0, true);
  }

  override onShow() {
    views().closeAllOpenViews();
    views().OpenSceneMainUI(PanelMainUI);
    const hud = upperPanel();
    hud.ShowUpSystemBtnsUI(true);
    // The icons hang over the street.
    hud.UpBtnsUI!.scrolls = this.scrollView;
    this.updateRed();
    this.timer.everyFrames(1, this, this.update);
    this.updateLev();
    this.startMovePrimpInfo();
    hud.ShowBottomSystemBtnUI(true);
    hud.UpdateSystemBtnShow();
    this.sky.OnShow();
    this.life.start();
  }

  override onHide() {
    // Inside this method the name means the HUD's view and hides the imported table of icon names.
    const icons = upperPanel().UpBtnsUI;
    if (icons) icons.scrolls = null;
    this.sky.OnHide();
    this.life.stop();
    this.stopMovePrimpInfo();
    this.setBillboardInSight(false);
  }

  override onDispose() {
    bus().off(CommonEnum.EventShopInfoUpdate, this, this.onShopInfo);
    bus().off(CommonEnum.EventKey_BillboardFirstOccupyList, this, this.updatePrimpInfo);
    this.timer.stopAll(this);
  }

  private update() {
    this.ship.y += this.shipMove;
    // Only the limit ahead is tested. A ship that has just passed 360 turns to -0.3 and is then
    // measured against 330, so it cannot flip back and forth at the edge. One way takes about 100
    // frames.
    if (this.shipMove > 0 ? this.ship.y > shipBottom : this.ship.y < shipTop) this.shipMove = -this.shipMove;
    // onHide does not take this callback off the timer, so visible is part of the test; otherwise
    // a hidden scene could load the slots' pictures again.
    this.setBillboardInSight(this.visible && this.scrollView.hScrollBar.value >= billboardFrom);
  }

  // Scrolling

  static setOffX(x: number) {
    if (SceneMain.instance) SceneMain.instance.scrollView.hScrollBar.value = x;
  }

  private initScroll() {
    const bar = this.scrollView.hScrollBar;
    set(bar, { visible: false, mouseEnabled: false, wheel: false, rollRatio: 0.9 });
    // The layers are wider than the street, so that no edge shows when it is pulled beyond its ends.
    bar.max = this.btnCon.width - this.scrollView.width;
    // The first number is unused. With [1, 0.75, 0.5] the rates become 0.25 and 0.5, so at value
    // 400 the middle layer is shifted by 100 and the back one by 200. The fallback gives 0 for
    // both, and the layers stay where they are within the street.
    const [, middle, back] = JSON.parse(commonValue(22) ?? '[1,1,1]');
    this.midSpeedRate = 1 - middle;
    this.bgSpeedRate = 1 - back;
    bar.changeHandler = value => {
      this.MiddleImg.x = value * this.midSpeedRate;
      this.BackImg.x = value * this.bgSpeedRate;
      this.hideFar(value);
    };
    // Put off because onInit sets instance only after this method; at once, the call could not
    // reach this scene. 800 lies just short of billboardFrom, so this position alone does not load
    // the billboard's pictures.
    this.timer.later(this, () => SceneMain.setOffX(800));
  }

  /** Houses out of sight cost nothing. */
  private hideFar(value: number) {
    for (const { value: list } of this.skArr.getEntrys()) {
      // At value 800 a skeleton shows if its right edge lies beyond 740 and its left edge before
      // 1580.
      for (const sk of list) sk.visible = sk.x + sk.width > value - wayOut && sk.x < value + screenWidth + wayOut;
    }
  }

  // Buildings

  private initBuildings() {
    for (const row of houses()) {
      const { OnlyName } = row;
      this.buildingCfg[OnlyName] = row;
      const box: Box = ViewUtil.CloneViewComp(ui.MainUI.Scene_MainUI, 'btnItem');
      const button = new SceneBtn(box.findChild('btn'), row);
      this.btnArr.set(OnlyName, button);
      // Before the box is added, so that the sign lies above its own skeletons.
      this.initSkeletons(button);
      this.btnCon.addChild(box);
      // The red point depends on the button's width, which is known only once the picture has
      // arrived.
      loadPicture(button.btn, row.Icon, () => button.placeRedPoint());
      set(box, { name: OnlyName, visible: true });
      if (row.coord) [box.x, box.y] = row.coord;
      box.on('click', this, this.onBuilding, [OnlyName]);
      // The tutorial looks for the box as a member of the scene.
      Object.assign(this, { [`${OnlyName}Box`]: box });
    }
  }

  private initSkeletons(button: SceneBtn) {
    const { OnlyName, effects, pos } = button.cfg;
    // Such a house gets no entry in skArr and consists of its sign alone; playBuilding copes with
    // the gap.
    if (!effects || !pos?.length) return;
    const list: SkeletonPlayer[] = [];
    this.skArr.set(OnlyName, list);
    // Only the first area counts. All skeletons of the house share it and lie on one another in
    // the order of the table.
    const [x, y, width, height] = pos[0];
    for (const [path, isLighter] of effects) {
      const sk = this.btnCon.addChild(new SkeletonPlayer());
      // The name is more than a label: onSkeleton uses it to find the building's row.
      set(sk, { name: OnlyName, x, y, width, height });
      if (isLighter) sk.blendMode = 'lighter';
      if (OnlyName === icons.Icon_Billboard) this.initBillboard(sk);
      sk.on('click', this, this.onSkeleton, [sk]);
      sk.load(path, () => {
        // First the button, since playBuilding picks the clip by its visibility. This also catches
        // up for a skeleton that was not ready when updateLev ran.
        button.update();
        this.playBuilding(button);
      });
      list.push(sk);
    }
  }

  /** Its lights are on while it is open; `isNew`: they go on now. */
  private playBuilding({ cfg: { OnlyName }, visible }: SceneBtn, isNew = false) {
    const open = OnlyName === icons.Icon_Billboard ? 'play1' : 'play';
    for (const sk of this.skArr.get(OnlyName) ?? []) {
      // The lasting clip waits for the end of the opening one. If play gives no success, a
      // skeleton that is ready goes straight to the clip for its state.
      if (isNew && sk.play('open', false)) sk.once('stopped', sk, () => sk.play(open));
      else if (sk.ready) sk.play(visible ? open : 'idle');
    }
  }

  updateLev() {
    for (const { value: button } of this.btnArr.getEntrys()) {
      // Read before update overwrites it. Only the change from hidden to visible counts as new, so
      // repeated calls do not replay the opening.
      const wasOpen = button.visible;
      button.update();
      const isNew = button.visible && !wasOpen;
      this.playBuilding(button, isNew);
      if (isNew) Tween.from(button.btn, { scaleX: 0, scaleY: 0 }, 500, { ease: 'backOut' });
    }
  }

  private onShopInfo(shopId: number) {
    if (shopId === ShopType.secretShop) this.updateLev();
  }

  private onSkeleton(sk: SkeletonPlayer) {
    if (sk.ready) this.onBuilding(sk.name);
  }

  private onBuilding(name: string) {
    const { condition, LockTip, OnlyName } = this.buildingCfg[name];
    // Kind 1 asks for a level, kind 2 for a stage. With [1, 30] a player at level 29 gets the
    // LockTip and at level 30 the feature. A missing condition or another kind locks nothing.
    const [kind, value] = condition ?? [0, 0];
    const isLocked = (kind === 1 && Global.level < value) || (kind === 2 && !stages().GetStageStatusById(value));
    if (isLocked) Tips.ShowTip(LockTip);
    else mainUi().OnClickIcon(OnlyName);
  }

  // Red points

  static updateBtn() {
    SceneMain.instance?.updateRed();
  }

  updateRed() {
    for (const { key } of this.btnArr.getEntrys()) mainUi().CheckShowRedPoint(key);
  }

  ShowIconRedPoint(onlyName: string, bol: boolean) {
    const button = this.btnArr.get(onlyName);
    // A closed building shows no point, whatever the caller asks for.
    if (button) button.redPoint.visible = bol && button.isOpen();
  }

  // The billboard: who holds the recommendation slots

  private initBillboard(sk: SkeletonPlayer) {
    this.billboardSk.push(sk);
    // Called once for each effect of the house; the slots are built only the first time.
    if (this.billboardLayer) return;
    const box: Box = ViewUtil.CloneViewComp(ui.WebCastActivity.WebCastActivityItemUI, 'billBoardBox');
    this.billboardBox = sk.addChild(set(box, { x: 98, y: 61, scaleX: 0.45, scaleY: 0.45 }));
    const layer = box.findChild<Box>('billboardLayer');
    this.billboardLayer = layer;
    layer.visible = false;
    citySlots.forEach((_, i) => {
      const item = new RolePrimpInfo(layer, i * slotWidth, 0);
      const picture = (name: string, x: number, y: number, scale: number) =>
        item.primpInfo.addChild(set(new Picture(), { name, x, y, scaleX: scale, scaleY: scale }));
      picture('bgImage', 0, 0, 2.5);
      picture('roleImage', 70, 20, 0.6);
      this.billboardItem.push(item);
    });
    const look = { x: 172, y: 17, width: 110, height: 50, color: '#ffffff', fontSize: 18 };
    this.billboardText = sk.addChild(set(new Label(), look, { align: 'center', valign: 'middle' }));
    // The holders may have been reported before the layer existed, and updatePrimpInfo ignores
    // them until then.
    this.updatePrimpInfo();
  }

  private updatePrimpInfo() {
    if (!this.billboardLayer) return;
    this.billboardInfo = citySlots.map(id => slots().getOccupyShowById(id));
    this.billboardInfo.forEach((holder, i) => {
      if (holder) this.billboardItem[i].setPrimpVisible(!!figureOf(holder));
    });
    // Out of sight nothing is loaded here; setBillboardInSight does it when the layer comes into
    // view.
    if (this.billboardLayer.visible) this.loadSlotPictures();
    this.startMovePrimpInfo();
  }

  /** The slots' pictures are large: they take memory only while the player looks this way. */
  private setBillboardInSight(isInSight: boolean) {
    const layer = this.billboardLayer;
    // Asked every frame, so it must return at once unless the state has changed. Otherwise the
    // pictures would be loaded again and again.
    if (!layer || layer.visible === isInSight) return;
    layer.visible = isInSight;
    if (isInSight) this.loadSlotPictures();
    else layer.forEachChildren(node => node instanceof Picture && node.skin && files.rest(node.skin));
  }

  private loadSlotPictures() {
    this.billboardInfo.forEach((holder, i) => {
      const item = this.billboardItem[i];
      const figure = figureOf(holder);
      if (holder && figure) item.updatePrimp(holder.dresses);
      // The two names were given in initBillboard. Without a figure the slot shows its own picture
      // from the global table: row 516 for the first slot, 517 for the second.
      const image: Picture = item.primpInfo.findChild(figure ? 'roleImage' : 'bgImage');
      loadPicture(image, figure ?? globalRow(516 + i)?.global_string ?? null);
    });
  }

  /** From the first slot on. */
  private startMovePrimpInfo() {
    // New holders can also arrive while the scene is hidden. No timer starts then, because onShow
    // calls this again.
    if (!this.billboardLayer || !this.visible) return;
    // Ends a chain that is still running; two at once would move the layer twice.
    this.stopMovePrimpInfo();
    this.billboardItem.forEach((item, i) => {
      // Undoes the shifts that onSlotMoved has added during earlier rounds.
      item.primpInfo.x = i * slotWidth;
    });
    this.billboardLayer.x = 0;
    this.billboardCount = 0;
    this.showHolder('play1');
  }

  private stopMovePrimpInfo() {
    // The chain is either waiting or moving, so both the timer and the tween have to be stopped.
    this.timer.stop(this, this.showNextSlot);
    Tween.stopAll(this.billboardLayer);
  }

  private showNextSlot() {
    const layer = this.billboardLayer!;
    Tween.to(layer, { x: layer.x - slotWidth }, 1000, { done: () => this.onSlotMoved() });
  }

  private onSlotMoved() {
    // The slot that has just left on the left joins the end of the row. With three slots the first
    // goes from 0 to 1293 while the layer stands at -431, so the row never runs out. This has to
    // use the old count, before the next line advances it.
    this.billboardItem[this.billboardCount].primpInfo.x += slotWidth * citySlots.length;
    this.billboardCount = (this.billboardCount + 1) % citySlots.length;
    this.showHolder(`play${this.billboardCount + 1}`);
  }

  private showHolder(clip: string) {
    const holder = this.billboardInfo[this.billboardCount];
    this.billboardText.text = holder?.name || '虚位以待';
    // A vacant slot leaves the skeletons on their current clip, but the timer below still moves on
    // to the next one.
    if (holder) for (const sk of this.billboardSk) if (sk.ready) sk.play(clip);
    this.timer.after(this.billboardShowTime, this, this.showNextSlot);
  }

  /** A ray of sun that turns and fades. */
  sunny() {
    set(this.sunImg, { visible: true, rotation: 0, alpha: 1 });
    Tween.to(this.sunImg, { rotation: -30 }, 3000);
    const hide = () => {
      this.sunImg.visible = false;
    };
    // Fading starts after 2 seconds and takes 1, so it ends together with the turn of 3 seconds,
    // and the image is then hidden.
    Tween.to(this.sunImg, { alpha: 0.2 }, 1000, { delay: 2000, done: hide });
  }
}
