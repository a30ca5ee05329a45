import type { Sprite } from '../../../engine';
import { OpenDoorAni } from '../Ani/OpenDoorAni';

/** The store building. Its door's timers end with its node. */
export class StorePartItem {
  private doorAni: OpenDoorAni;

  constructor(nodeItem: Sprite) {
    this.doorAni = new OpenDoorAni(nodeItem.findChild('box_Door'));
  }

  playDoorAni() {
    this.doorAni.openForAWhile();
  }
}
