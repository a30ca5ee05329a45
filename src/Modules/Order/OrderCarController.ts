import { tell } from '../../Common';
import { clock, Point } from '../../engine';
import { CommonEnum } from '../Common/CommonEnum';
import { ProductManager, setting, yard } from '../Products/ProductManager';
import { Setting } from '../Products/settings';
import { PathKind } from '../Products/yardPlan';
import { orders } from './OrderManager';
import { ProductOrder } from './ProductOrder';
import type { p_order } from './records';

export enum OrderCarState {
  Done = 0,
  Load = 1,
  Go = 2,
}

export const carIdOf = ({ type, id }: ProductOrder) => `${type}_${id}`;

/** The truck that loads an order's product and drives it out of the yard. */
export class OrderCarController {
  readonly curOrder: ProductOrder;
  orderCarState = OrderCarState.Done;
  /** When the leg that it drives began, and how long it takes. */
  orderCarStartTime = 0;
  orderCarTime = 0;
  /** The node that it heads for. */
  curPosIndex = 0;
  pathNode: Point[] = [];

  constructor(record: p_order) {
    this.curOrder = new ProductOrder(record);
  }

  get id() {
    return carIdOf(this.curOrder);
  }

  start() {
    this.orderCarState = OrderCarState.Load;
    const loading = setting(Setting.OrderCarLoad);
    if (loading > 0) clock.after(loading, this, this.onCarGo);
    else this.onCarGo();
    tell(CommonEnum.EventKey_OrderCarStart, [this.id]);
  }

  getCurOrder() {
    return this.curOrder;
  }

  getCurState() {
    return this.orderCarState;
  }

  /** Of the current leg; a little above 1 until the next begins. */
  getCurPercent() {
    return this.orderCarTime > 0 ? (clock.now - this.orderCarStartTime) / this.orderCarTime : 1;
  }

  getStartPos() {
    return this.pathNode[this.curPosIndex - 1];
  }

  getEndPos() {
    return this.pathNode[this.curPosIndex];
  }

  onDispose() {
    clock.stopAll(this);
  }

  private onCarGo() {
    this.orderCarState = OrderCarState.Go;
    this.pathNode = [];
    const road = Math.random() < 0.5 ? PathKind.OrderWest : PathKind.OrderEast;
    const nextNode = () => yard().getPathNode(this.pathNode.length, road);
    for (let node = nextNode(); node; node = nextNode()) this.pathNode.push(new Point(node.x, node.y));
    this.carMove();
  }

  /** Without a speed each leg takes one frame, so that the car still arrives. */
  private carMove() {
    const [from, to] = this.pathNode.slice(this.curPosIndex);
    if (!to) return this.onCarGoComplete();
    const pace = setting(Setting.OrderCarSpeed);
    this.orderCarTime = pace > 0 ? (ProductManager.calDistanceByPoint(from, to) / pace) * 1000 : 0;
    this.orderCarStartTime = clock.now;
    this.curPosIndex++;
    clock.after(this.orderCarTime, this, this.carMove);
  }

  private onCarGoComplete() {
    this.orderCarState = OrderCarState.Done;
    this.orderCarTime = this.orderCarStartTime = this.curPosIndex = 0;
    this.pathNode = [];
    tell(CommonEnum.EventKey_OrderCarDone, [this.id]);
    orders().finishOrderAni(this.curOrder);
  }
}
