import { type Sprite, Tween } from '../../../engine';
import { setting } from '../ProductManager';
import { place, spotOf } from '../pieces';
import { Setting } from '../settings';
import type { Spot } from '../yardPlan';

/** A door of two sliding leaves. It always opens from fully closed, and closes from fully open. */
export class OpenDoorAni {
  private leaves: { node: Sprite; open: Spot; close: Spot }[];
  private duration = setting(Setting.DoorMove);

  constructor(private doorBox: Sprite) {
    this.leaves = ['left', 'right'].map(side => ({
      node: doorBox.findChild(`${side}_door`),
      open: spotOf(doorBox.findChild(`${side}_open`)),
      close: spotOf(doorBox.findChild(`${side}_close`)),
    }));
  }

  setVisible(visible: boolean) {
    this.doorBox.visible = visible;
  }

  setOpen() {
    for (const { node, open } of this.leaves) place(node, open);
  }

  setClose() {
    for (const { node, close } of this.leaves) place(node, close);
  }

  openDoor() {
    this.setClose();
    this.slide('open');
  }

  closeDoor() {
    this.setOpen();
    this.slide('close');
  }

  /** Each opening is followed by its own closing, also when they overlap. */
  openForAWhile() {
    this.openDoor();
    this.doorBox.timer.another(setting(Setting.DoorOpen), this, this.closeDoor);
  }

  private slide(to: 'open' | 'close') {
    for (const leaf of this.leaves) Tween.to(leaf.node, leaf[to], this.duration, { replace: true });
  }
}
