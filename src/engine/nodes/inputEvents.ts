import type { Rect } from '../base/geometry';
import type { Sprite } from './Sprite';

/** What a pointer does to a node. A `click` is a press and a release on one node without scrolling in between. */
export type PointerType = 'press' | 'release' | 'click' | 'move' | 'over' | 'out';

/** The events of every node. */
export type TapEvents = Record<PointerType, [e: TapEvent]>;

/** The names of all pointer and key events. */
export const EngineEvent = {
  PRESS: 'press',
  RELEASE: 'release',
  CLICK: 'click',
  MOVE: 'move',
  OVER: 'over',
  OUT: 'out',
  KEY_DOWN: 'keydown',
  KEY_UP: 'keyup',
} as const;

/** A pointer event on its way from the tapped node up to the stage. */
export class TapEvent {
  /** The node whose listeners run now. */
  currentTarget: Sprite;
  stopped = false;

  /** `target` is the node that took the tap: the one with the listener, never a picture inside it. */
  constructor(
    readonly type: PointerType,
    readonly target: Sprite,
    readonly stageX: number,
    readonly stageY: number,
  ) {
    this.currentTarget = target;
  }

  /** Goes no further up. */
  stop() {
    this.stopped = true;
  }
}

/** A key, sent to the stage. */
export class KeyEvent {
  constructor(
    readonly type: 'keydown' | 'keyup',
    readonly keyCode: number,
    readonly altKey = false,
  ) {}
}

/** Where the pointer is on the stage, and what it drags. */
export const finger = {
  x: 0,
  y: 0,
  drag: null as { node: Sprite; area: Rect | null; x: number; y: number } | null,
};
