export { Dictionary } from './DataStructure/Dictionary';
export { Entry } from './DataStructure/Entry';
export { ObjDictionary } from './DataStructure/ObjDictionary';
export { bus, EventDispatcher } from './Event/EventDispatcher';
export { type EventKey, eventKey } from './Event/eventKey';
export {
  AddEventDispatch,
  GetChildGlobalPos,
  ListCenterStartPos,
  middleOf,
  RemoveEventDispatch,
  tell,
} from './helpers';
export type { IEquals } from './Interface/IEquals';
export { Pool } from './Pool/Pool';
export { ArrayUtil } from './Utils/ArrayUtil';
export { Debug } from './Utils/Debug';
export { clamp, oneOf, sum, sumOf } from './Utils/numbers';
export { ObjectUtil } from './Utils/ObjectUtil';
export { put } from './Utils/put';
export { getInstance, hasInstance, Singleton } from './Utils/Singleton';
export { StringUtil } from './Utils/StringUtil';
export { Unique } from './Utils/Unique';
export { ViewUtil } from './Utils/ViewUtil';
