/*
 * Mirrors the production loop on the screen without steering it. Each frame, update walks the
 * loop's transports, creates a forklift for one not met before and lets it follow its transport;
 * load and unload events start the matching animations at the depots, factories and forklifts.
 * Forklifts are kept by transport id and factories by number. The event list and the frame timer
 * last from show to hide, whereas the upgrade listener lasts from init to disposal.
 */
import { AddEventDispatch, bus, Dictionary, getInstance, RemoveEventDispatch, ViewUtil } from '../../../Common';
import { type Sprite, set } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { EnumCompanyType } from '../../Company/LevelUp/EnumCompanyType';
import { ProductLoop } from '../ProductLoop';
import { setting } from '../ProductManager';
import { Setting } from '../settings';
import { type Transport, TransportState } from '../Transport';
import type { SceneProduct } from '../View/SceneProduct';
import { FactoryItem } from './FactoryItem';
import { fullLoad, PurchaseCarItem, StoreCarItem } from './forklifts';
import { PurchasePartItem } from './PurchasePartItem';
import { StorePartItem } from './StorePartItem';

/**
 * Reads both settings at the moment of the call and returns them in the order in which the
 * animation methods take them: interval, then delay.
 */
const pace = (interval: Setting, delay: Setting) => [setting(interval), setting(delay)] as const;

/** Shows the production loop: the factories, the two depots, and the forklifts between them. */
export class ProductBuildingController {
  /**
   * Keyed by factory id, which starts at 1.
   */
  readonly factoryDic = new Dictionary<FactoryItem>();
  readonly purchaseCarDic = new Dictionary<PurchaseCarItem>();
  readonly storeCarDic = new Dictionary<StoreCarItem>();
  readonly purchasePart: PurchasePartItem;
  readonly storePart: StorePartItem;

  constructor(private view: SceneProduct) {
    // The first child has index 0 but factory id 1. Its counterpart on the map is found by the
    // same node name.
    for (const [i, node] of numberedChildren(view.box_content, 'factory').entries()) {
      this.factoryDic.set(i + 1, new FactoryItem(node, view.box_map.findChild(node.name), i + 1));
    }
    this.purchasePart = new PurchasePartItem(view.box_content.findChild('purchase'));
    this.storePart = new StorePartItem(view.box_content.findChild('store'));
  }

  onInit() {
    // Stays registered while the scene is hidden, which is why onUpgrade checks visibility itself.
    bus().on(CommonEnum.EventKey_UpgradeBuilding, this, this.onUpgrade);
  }

  onShow() {
    for (const factory of this.factoryDic.values()) factory.onShow();
    // If the loop has not started yet, its start event calls showLevel later.
    if (getInstance(ProductLoop).isStart()) this.showLevel();
    this.listen(AddEventDispatch);
    this.view.timer.everyFrames(1, this, this.update);
  }

  onHide() {
    this.view.timer.stop(this, this.update);
    this.listen(RemoveEventDispatch);
    // Forklifts and factories stay in their dictionaries; hiding merely pauses them, and the next
    // update finds them again.
    for (const item of this.items) item.onHide();
  }

  onDispose() {
    bus().off(CommonEnum.EventKey_UpgradeBuilding, this, this.onUpgrade);
    // The purchase building is added by hand because `items` leaves it out, and its porters have
    // timers and animations to end.
    for (const item of [...this.items, this.purchasePart]) item.onDispose();
  }

  update() {
    const loop = getInstance(ProductLoop);
    // Before the start there are no transports, and the factories stand still too.
    if (!loop.isStart()) return;
    for (const car of loop.getPurchaseCarList().values()) {
      // The item is created on first sight and updated in the same frame, so it is placed at once.
      (this.purchaseCarDic.get(car.id) ?? this.meetPurchaseCar(car)).update();
    }
    for (const car of loop.getStoreCarList().values())
      (this.storeCarDic.get(car.id) ?? this.meetStoreCar(car)).update();
    for (const factory of this.factoryDic.values()) factory.update();
  }

  /** Hidden factories catch up at the next show. */
  onUpgrade(type: EnumCompanyType) {
    // While hidden nothing is lost: onShow reads the level anew once the loop runs.
    if (type === EnumCompanyType.Plant && this.view.visible) this.showLevel();
  }

  createPurchaseCar(transport: Transport) {
    const item = new PurchaseCarItem(transport, this.addCarBox('purchaseCar'));
    // Registered at once, since the load and unload handlers look the forklift up by this id.
    this.purchaseCarDic.set(transport.id, item);
    return item;
  }

  createStoreCar(transport: Transport) {
    const item = new StoreCarItem(transport, this.addCarBox('storeCar'));
    this.storeCarDic.set(transport.id, item);
    return item;
  }

  private get items() {
    return [...this.purchaseCarDic.values(), ...this.storeCarDic.values(), ...this.factoryDic.values()];
  }

  private listen(set: typeof AddEventDispatch) {
    // The same five events are added on show and removed on hide; a handler listed here needs no
    // second entry elsewhere.
    set(CommonEnum.EventKey_ProductLoopStart, this, this.showLevel);
    set(CommonEnum.EventKey_PurcaseCarLoad, this, this.onPurchaseLoad);
    set(CommonEnum.EventKey_PurcaseCarUnLoad, this, this.onPurchaseUnload);
    set(CommonEnum.EventKey_StoreCarLoad, this, this.onStoreLoad);
    set(CommonEnum.EventKey_StoreCarUnLoad, this, this.onStoreUnload);
  }

  private addCarBox(name: string) {
    const node: Sprite = ViewUtil.CloneViewComp(ui.Product.ProductCarUI, 'carBox');
    return this.view.carNode.addChild(set(node, { name }));
  }

  /** A transport may be first seen in the middle of its trip. */
  private meetPurchaseCar(transport: Transport) {
    const item = this.createPurchaseCar(transport);
    const state = transport.getCurState();
    // Replays the loading from its beginning with an empty forklift. This works because
    // createPurchaseCar has already put the item into the dictionary that onPurchaseLoad searches.
    if (state === TransportState.load) this.onPurchaseLoad(transport.id);
    else if (state === TransportState.move || state === TransportState.unload) {
      // The missed loading is made up for by count: empty on a leg marked as backtracking,
      // otherwise the full three boxes.
      item.showBox(item.checkLastFactory() ? 0 : fullLoad);
    }
    return item;
  }

  private meetStoreCar(transport: Transport) {
    const item = this.createStoreCar(transport);
    // Unlike a purchase forklift, one met while loading skips the animation and is full at once.
    if (transport.getCurState() === TransportState.load) item.showBox(fullLoad);
    return item;
  }

  /** Opens and enlarges the factories, which all show the level of the one production line. */
  private showLevel() {
    for (const factory of this.factoryDic.values()) factory.onUpgrade();
  }

  private onPurchaseLoad(carId: number) {
    this.purchasePart.playLoadAni(...pace(Setting.PorterInterval, Setting.PorterDelay));
    // The forklift may not have been met by update yet; then just the porters move here.
    this.purchaseCarDic.get(carId)?.playLoadAni(...pace(Setting.PurchaseLoadInterval, Setting.PurchaseLoadDelay));
  }

  private onPurchaseUnload(carId: number, factoryId: number) {
    this.factoryDic.get(factoryId)?.playUnLoadAni(...pace(Setting.MaterialAddInterval, Setting.MaterialAddDelay));
    const car = this.purchaseCarDic.get(carId);
    // At earlier stops the factory receives material but the forklift keeps its boxes; they come
    // off when the transport's leg is marked as backtracking.
    if (car?.checkLastFactory())
      car.playUnLoadAni(...pace(Setting.PurchaseUnloadInterval, Setting.PurchaseUnloadDelay));
  }

  private onStoreLoad(carId: number, factoryId: number) {
    // Factory and forklift run side by side, each at its own pace; neither waits for the other.
    this.factoryDic.get(factoryId)?.playLoadAni(...pace(Setting.ProductTakeInterval, Setting.ProductTakeDelay));
    this.storeCarDic.get(carId)?.playLoadAni(...pace(Setting.StoreLoadInterval, Setting.StoreLoadDelay));
  }

  private onStoreUnload(carId: number) {
    this.storePart.playDoorAni();
    // The door and the forklift's boxes start together on the one event.
    this.storeCarDic.get(carId)?.playUnLoadAni(...pace(Setting.StoreUnloadInterval, Setting.StoreUnloadDelay));
  }
}
