/*
 * Keeps the order building in step with the order manager: a progress bar for the order being made
 * and a truck for each car under way. On show it first catches up with the cars that already
 * exist, then events add and retire trucks while a frame timer moves them and refreshes the bar.
 * Retired trucks wait in a cache with their nodes and are given a new controller when reused.
 * Hiding retires them all, so that the next show can rebuild the set from the manager.
 */
import { AddEventDispatch, Dictionary, RemoveEventDispatch, ViewUtil } from '../../../Common';
import { type Sprite, set } from '../../../engine';
import * as ui from '../../../ui';
import type { Animator } from '../../Animation/Animator';
import { CommonEnum } from '../../Common/CommonEnum';
import { CompanyLevelUpManager } from '../../Company/LevelUp/CompanyLevelUpManager';
import { EnumCompanyType } from '../../Company/LevelUp/EnumCompanyType';
import { type OrderCarController, OrderCarState } from '../../Order/OrderCarController';
import { orders } from '../../Order/OrderManager';
import { OrderCarLoadAni } from '../Ani/OrderCarLoadAni';
import { OrderPopCom } from '../Component/OrderPopCom';
import { ProductProcessCom } from '../Component/ProductProcessCom';
import { yard } from '../ProductManager';
import { addEffect, firstProductOf, productIcon } from '../pieces';
import type { SceneProduct } from '../View/SceneProduct';
import { PathKind } from '../yardPlan';
import { OrderCarItem } from './OrderCarItem';

const billboardRow = 100;
/** Milliseconds into the loading. */
const loadShowsAfter = 300;

/** The order building: what is being made, and the trucks that take it away. */
export class OrderController {
  /**
   * Trucks now in use, keyed by the id of their order car.
   */
  readonly orderCarItemDic = new Dictionary<OrderCarItem>();
  readonly orderPop: OrderPopCom;
  /**
   * Hidden trucks ready for another car; an item is either here or in orderCarItemDic, not in
   * both.
   */
  private orderCarItemCache: OrderCarItem[] = [];
  private building: Sprite;
  private orderProgress: ProductProcessCom;
  private orderCarLoadAni: OrderCarLoadAni | null = null;
  private billBoardAni: Animator | null = null;
  private isInProduct = false;
  private isAniShow = false;

  constructor(private view: SceneProduct) {
    this.building = view.box_content.findChild('order');
    this.orderProgress = new ProductProcessCom(this.building.findChild('title2'));
    this.orderProgress.setLevel(1);
    this.orderProgress.setName(CompanyLevelUpManager.DepartTypeToStr(EnumCompanyType.Order));
    this.orderPop = new OrderPopCom(this.building.findChild('pop'));
    this.orderPop.setVisible(false);
  }

  onShow() {
    this.onProductStart();
    for (const car of orders().orderCarAniDic.values()) this.onCarStart(car.id);
    this.listen(AddEventDispatch);
    this.view.timer.everyFrames(1, this, this.update);
  }

  /** Cars arrive unheard from now on, so the next show begins without any. */
  onHide() {
    this.listen(RemoveEventDispatch);
    this.view.timer.stop(this, this.update);
    // The trucks are kept for reuse, not disposed; onShow takes them out again for whatever cars
    // exist by then.
    for (const { key } of this.orderCarItemDic.getEntrys()) this.onCarDone(key);
  }

  onDispose() {
    this.view.timer.stopAll(this);
    // Cached trucks are included because a delayed box may still be pending on them.
    for (const item of [...this.orderCarItemDic.values(), ...this.orderCarItemCache]) item.onDispose();
    this.billBoardAni?.onDispose();
    this.orderCarLoadAni?.onDispose();
  }

  update() {
    for (const item of this.orderCarItemDic.values()) item.update();
    if (this.isInProduct) this.showProgress();
  }

  showBillBoardAni(isShow: boolean) {
    // As isAniShow starts false, a first call with false ends here, and the animation is not
    // created until it is to be seen.
    if (isShow === this.isAniShow) return;
    this.isAniShow = isShow;
    // On the first show there is no animation yet, so this restarts one kept from an earlier show.
    if (isShow) this.billBoardAni?.play(0);
    else this.billBoardAni?.stop();
    this.billBoardAni ??= addEffect(this.building.findChild('billBoard'), billboardRow);
    this.billBoardAni.visible = isShow;
  }

  /**
   * Takes either the adding or the removing function, so that both work through the same list of
   * events. The parameter hides the imported `set` within this method.
   */
  private listen(set: typeof AddEventDispatch) {
    set(CommonEnum.EventKey_OrderCarStart, this, this.onCarStart);
    set(CommonEnum.EventKey_OrderCarDone, this, this.onCarDone);
    set(CommonEnum.EventKey_PdOrderGet, this, this.onProductStart);
  }

  private onProductStart() {
    const monster = orders().MonsterData;
    // A monster proper carries no order to show; then the icon is cleared and the bar stands at 0.
    const order = monster && !monster.IsMonster ? monster.pdOrder : null;
    this.isInProduct = !!order;
    this.orderProgress.setIcon(order && productIcon(firstProductOf(orders().getOrderCfgByTypeId(order.type_id))));
    this.showProgress();
  }

  private showProgress() {
    // The remaining health counts down while the bar counts up: with 0.25 left, the bar shows
    // 0.75.
    this.orderProgress.setProcess(this.isInProduct ? 1 - orders().getMonsterHpPercent() : 0);
  }

  private onCarStart(id: string) {
    const car = orders().orderCarAniDic.get(id);
    if (!car) return;
    // A repeated start for the same id retires the old truck first; overwriting its entry would
    // leave it visible and out of reach of the cache.
    this.onCarDone(id);
    const item = this.takeItem(car);
    this.orderCarItemDic.set(id, item);
    // A car that is past loading, as may happen when the scene is shown late, needs just its
    // truck; update does the rest.
    if (car.getCurState() !== OrderCarState.Load) return;
    this.orderCarLoadAni ??= new OrderCarLoadAni(this.building.findChild('loadAniNode'));
    this.orderCarLoadAni.setVisible(true);
    // One animation node serves all cars, and it hides itself when the play ends.
    this.orderCarLoadAni.play(firstProductOf(car.getCurOrder().cfg), 0, () => this.orderCarLoadAni?.setVisible(false));
    // takeItem has just hidden the box, so it appears 300 ms into the loading unless a reset comes
    // first.
    item.showBoxDelay(true, loadShowsAfter);
  }

  private onCarDone(id: string) {
    const item = this.orderCarItemDic.remove(id);
    if (!item) return;
    item.visible = false;
    // A delayed box may still fire while the truck waits here; resetDir takes it away again on
    // reuse.
    this.orderCarItemCache.push(item);
  }

  private takeItem(car: OrderCarController) {
    const item = this.orderCarItemCache.pop() ?? new OrderCarItem(this.addCarBox(), car);
    const start = yard().getPathNode(0, PathKind.OrderWest);
    // A truck from the cache still holds its last car's controller, whose state would drive it
    // wrongly on the next update.
    item.controller = car;
    item.visible = true;
    item.resetDir();
    // Without a start node the truck stays where it was until its first drive places it.
    if (start) item.pos(start.x, start.y);
    return item;
  }

  private addCarBox() {
    const node: Sprite = ViewUtil.CloneViewComp(ui.Product.ProductCarUI, 'orderCarBox');
    return this.view.orderCarNode.addChild(set(node, { name: 'orderCar', anchorX: 0.5, anchorY: 0.5 }));
  }
}
