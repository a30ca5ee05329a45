/*
 * Takes one plot from locked to running and keeps its heaps moving. init() opens it once the level
 * allows; after that, timers on nodeItem use up material and add products, while playUnLoadAni()
 * and playLoadAni() refill the one and empty the other. The two heaps are not coupled: a box that
 * leaves one does not cause a box in the other. update() belongs in the frame loop, since it adds
 * up clock.delta.
 */
import { getInstance, ViewUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { clock, type Label, type Picture, type Sprite } from '../../../engine';
import * as ui from '../../../ui';
import type { Animator } from '../../Animation/Animator';
import { config } from '../../Config/ConfigManager';
import { MaterialHeap, ProductionHeap } from '../Component/heaps';
import { ProductLoop } from '../ProductLoop';
import { setting, yard } from '../ProductManager';
import { addEffect, afterDelay } from '../pieces';
import { Setting } from '../settings';
import { FactoryAniController } from './FactoryAniController';

const workerRow = 122;

/** A factory: a locked plot at first, then a building that turns its heap of material into a heap of products. */
export class FactoryItem {
  /** It has opened. The heaps and the worker exist from then on. */
  isInit = false;
  materialHeap: MaterialHeap;
  productionHeap: ProductionHeap;
  private operator: Animator | null = null;
  private aniController: FactoryAniController | null = null;
  /** The part of the layout that its machines are a copy of. */
  private aniNodeName = '';
  private factoryImg: Picture;
  private boxLock: Sprite;
  /** Milliseconds since the last product, and from one to the next. */
  private timer = 0;
  private loopTimer = setting(Setting.ProductPeriod);

  constructor(
    private nodeItem: Sprite,
    private di: Sprite,
    readonly factoryId: number,
  ) {
    di.visible = false;
    this.factoryImg = nodeItem.findChild('building');
    this.boxLock = nodeItem.findChild('boxLock');
  }

  /** Opens it, if the production line's level allows. */
  init() {
    if (this.isInit) return;
    if (!yard().checkFactoryLock(this.factoryId)) return this.refreshSkin(true);
    // isInit is set last, so loadAniNode() does not start the machines here. playMaterialAni()
    // below does so, together with the worker and the material timer.
    this.loadAniNode();
    this.initCom();
    this.di.visible = true;
    this.refreshSkin(false);
    this.playMaterialAni();
    this.isInit = true;
  }

  onUpgrade() {
    // A plot that is still locked may open with this upgrade.
    if (!this.isInit) return this.init();
    this.refreshSkin(false);
    this.loadAniNode();
  }

  update() {
    if (!this.isInit) return;
    this.timer += clock.delta;
    if (this.timer < this.loopTimer) return;
    // The rest is carried over, so no time is lost: with a period of 3000, a timer at 3016 goes on
    // from 16. One call makes one product at most, so a long gap is worked off over the following
    // updates.
    this.timer -= this.loopTimer;
    this.playProductAni();
  }

  /** Material arrives. */
  playUnLoadAni(interval: number, delay = 0) {
    afterDelay(this.nodeItem, delay, this, this._playUnLoadAni, interval);
  }

  /** Products leave. */
  playLoadAni(interval: number, delay = 0) {
    afterDelay(this.nodeItem, delay, this, this._playLoadAni, interval);
  }

  /** Stands still while nobody sees it. */
  onHide() {
    // Ends any filling or emptying under way too. onShow() starts only the use of material again;
    // the product heap waits for the next product.
    this.nodeItem.timer.stopAll(this);
    this.operator?.stop();
    this.aniController?.stopMaterialAni();
  }

  onShow() {
    if (this.isInit) this.playMaterialAni();
  }

  onDispose() {
    this.operator?.destroy();
    this.aniController?.onDestroy();
    this.nodeItem.timer.stopAll(this);
  }

  /**
   * Reads the level of factory 1 whatever the own factoryId is, so the factories change their
   * looks together. Users of the row allow for a missing one.
   */
  private get row() {
    return config().GetConfigByIdAync('pd_Factory', getInstance(ProductLoop).getFactory(1).level);
  }

  private refreshSkin(isLocked: boolean) {
    this.boxLock.visible = isLocked;
    this.factoryImg.visible = !isLocked;
    if (isLocked) {
      const level = yard().getUnlockLevel(this.factoryId);
      this.boxLock.findChild<Label>('tip').text = level === null ? '' : `生产线${level}级解锁`;
      return;
    }
    const res = this.row?.res;
    if (!res?.length) return;
    // Neighbours share a picture, and the list starts over at its end: with 2 factories per skin
    // and 3 pictures, 1 and 2 take index 0, 5 and 6 take index 2, and 7 takes 0 again.
    const index = Math.floor((this.factoryId - 1) / setting(Setting.FactoriesPerSkin)) % res.length;
    loadPicture(this.factoryImg, `res/Image/Product/${res[index]}`);
  }

  /** The machines stay while the level names the same ones, or none that exist. */
  private loadAniNode() {
    const name = this.row?.aniNode;
    if (!name || name === this.aniNodeName) return;
    const node: Sprite | null = ViewUtil.CloneViewComp(ui.Product.FactoryItemUI, name);
    if (!node) return;
    // The old machines go only after the new layout has been cloned, so a name without a layout
    // leaves them running.
    this.aniController?.destroy();
    this.aniNodeName = name;
    this.aniController = new FactoryAniController(this.nodeItem.findChild<Sprite>('aniNode').addChild(node));
    if (this.isInit) this.aniController.playMaterialAni();
  }

  private initCom() {
    this.materialHeap = new MaterialHeap(this.di.findChild('leftNode1'));
    this.materialHeap.setNum(1);
    this.productionHeap = new ProductionHeap(this.nodeItem.findChild('rightNode1'));
  }

  private playMaterialAni() {
    this.nodeItem.timer.every(setting(Setting.MaterialUse), this, this.materialReduce);
    // At the first call there is no worker yet and this does nothing; the next line makes one.
    // Later calls start the same worker again.
    this.operator?.play(this.operator.index);
    this.operator ??= addEffect(this.di.findChild('operator'), workerRow);
    this.aniController?.playMaterialAni();
  }

  private playProductAni() {
    // One product period starts a run of boxes, which goes on until the heap is full or products
    // begin to leave.
    if (!this.productionHeap.isFull) this.nodeItem.timer.every(setting(Setting.ProductAdd), this, this.productionAdd);
    this.aniController?.playProductAni();
  }

  private _playUnLoadAni(interval: number) {
    // Checked after the delay, not at the request, because the heap may have filled up or the
    // factory opened meanwhile.
    if (this.isInit && !this.materialHeap.isFull) this.nodeItem.timer.every(interval, this, this.materialAdd);
  }

  private _playLoadAni(interval: number) {
    if (this.isInit && this.productionHeap.curNum > 0) this.nodeItem.timer.every(interval, this, this.productionReduce);
  }

  private productionAdd() {
    // Adding and taking shut each other out: whichever timer ticks first stops the other, so the
    // heap does not waver between them.
    this.nodeItem.timer.stop(this, this.productionReduce);
    this.productionHeap.setNum(this.productionHeap.curNum + 1);
    if (this.productionHeap.isFull) this.nodeItem.timer.stop(this, this.productionAdd);
  }

  private productionReduce() {
    this.nodeItem.timer.stop(this, this.productionAdd);
    this.productionHeap.setNum(this.productionHeap.curNum - 1);
    if (this.productionHeap.curNum <= 0) this.nodeItem.timer.stop(this, this.productionReduce);
  }

  private materialAdd() {
    // Material is used during the filling as well, so it can take more ticks than there are boxes
    // missing.
    this.materialHeap.setNum(this.materialHeap.curNum + 1);
    if (this.materialHeap.isFull) this.nodeItem.timer.stop(this, this.materialAdd);
  }

  private materialReduce() {
    // Use stops at one box, whereas the product heap can run empty.
    this.materialHeap.setNum(Math.max(1, this.materialHeap.curNum - 1));
  }
}
