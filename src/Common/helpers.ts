import { Point, type Sprite } from '../engine';
import { EventDispatcher } from './Event/EventDispatcher';
import { getInstance } from './Utils/Singleton';

/** Where a node stands on the stage. */
export function GetChildGlobalPos(child: Sprite): Point {
  return child.parent.toStage(new Point(child.x, child.y));
}

export function AddEventDispatch(eventName: string, caller: any, func: (...values: any[]) => void) {
  getInstance(EventDispatcher).on(eventName, caller, func, null);
}

export function RemoveEventDispatch(eventName: string, caller: any, func: (...values: any[]) => void) {
  getInstance(EventDispatcher).off(eventName, caller, func);
}

/** Where the first of several items goes, `dis` apart, so that their row is centred on `mid`. */
export function ListCenterStartPos(mid: number, dis: number, count: number): number {
  return mid - ((count - 1) * dis) / 2;
}
