import { pointer, type Rect, type Sprite, stage } from '../../../engine';

/** Lets the player drag a node, and tells where the finger let go. */
export class InputDragCtrl {
  private item: Sprite | null = null;
  private caller: unknown = null;
  private func: ((x: number, y: number) => void) | null = null;

  StartDrag(item: Sprite, area: Rect) {
    this.item = item;
    item.startDrag(area);
    stage.on('release', this, this.OnMouseUpCB);
  }

  StopDrag(isTrigger: boolean) {
    this.item?.stopDrag();
    if (isTrigger) this.func?.call(this.caller ?? this, pointer.x, pointer.y);
  }

  /** The function gets the place on the stage. */
  SetCallback(caller: unknown, func: (x: number, y: number) => void) {
    this.caller = caller;
    this.func = func;
  }

  OnMouseUpCB() {
    stage.off('release', this, this.OnMouseUpCB);
    this.StopDrag(true);
  }

  DelItem() {
    this.item?.destroy();
    this.item = null;
  }
}
