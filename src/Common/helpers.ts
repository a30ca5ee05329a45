import { type EventData, Point, type Sprite } from '../engine';
import { EventDispatcher } from './Event/EventDispatcher';
import type { EventKey } from './Event/eventKey';
import { getInstance } from './Utils/Singleton';

/** Where a node stands on the stage. */
export function GetChildGlobalPos(child: Sprite): Point {
  return child.parent.toStage(new Point(child.x, child.y));
}

/** On the stage. */
export const middleOf = (node: Sprite): Point => node.toStage(new Point(node.width / 2, node.height / 2));

export function AddEventDispatch<P extends unknown[], C>(
  key: EventKey<P>,
  caller: C,
  func: NoInfer<(this: C, ...values: P) => void>,
) {
  getInstance(EventDispatcher).on(key as EventKey, caller, func as () => void);
}

export function RemoveEventDispatch(key: EventKey, caller: unknown, func: Function) {
  getInstance(EventDispatcher).off(key, caller, func);
}

/** Sends an event on the bus. */
export function tell<P extends unknown[]>(key: EventKey<P>, ...[data]: NoInfer<EventData<P>>) {
  getInstance(EventDispatcher).event(key as EventKey, data);
}

/** Where the first of several items goes, `dis` apart, so that their row is centred on `mid`. */
export function ListCenterStartPos(mid: number, dis: number, count: number): number {
  return mid - ((count - 1) * dis) / 2;
}
